/*
 * Shows one act's episodes in a scroll list and plays the act's title voice. OnAwake wires the
 * filter button and starts the list, SetList picks the act, and RefreshList rebuilds
 * m_scrollViewItemList, from which makeItem fills a row by index. While the tutorial flag is set,
 * the list holds just the episode that the tutorial wants. Each row receives inDialogExp, to call
 * when its episode needs more experience.
 */
using K7.Engine.Audio;
using MainStoryInfo = K7.Game.AppSceneStory.MainStoryInfo;

namespace K7.Game;

/// <summary>The page with an act's episodes, as far as the first that is locked.</summary>
public sealed class StoryCtrlMain02 : StoryEpisodePage<MainStoryInfo>
{
    private readonly KeptDialog<UIDialog> m_uIDialogExp = new(() =>
    {
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Caution, SysString.GetStory(FixedStringAppStringStory.ID.St_Dialog_Title02),
            SysPath.Prefab.UI.Story.Path_DialogContM_StoryOpen, UIDialog.Button.S_Po, SysString.OK,
            StorySelectDialogManager.Close, App.UI.Front, AppSceneStory.TagName);
        dialog.Object.Name = "appDialogExp";
        return dialog;
    });

    private StoryCtrlSortBtnMain02 m_storyCtrlSortBtnMain02 = null!;
    private string? m_titleVoiceCueName;
    private bool m_filterFlag;
    private int m_actId;

    public delegate void inDialogExpDelegate(string title, string message, long currentExp, long needExp);

    public void OnAwake(StoryCtrlSortBtnMain02 bar)
    {
        m_storyCtrlSortBtnMain02 = bar;
        bar.disp.SetDelegate(() =>
        {
            m_filterFlag = !m_filterFlag;
            RefreshList(true);
        });
        StartList(ScrollViewCamera, SysPath.Prefab.UI.Story.Path_Story_Main02_Item);
    }

    /// <summary>
    /// The filter starts from the tutorial flag on each call, so a choice made for one act does not
    /// carry over to the next.
    /// </summary>
    public void SetList(int actId)
    {
        (m_filterFlag, m_actId) = (Scene.storyTutorialInfo.tutorialFlag, actId);
        SetTexture(Scene.storyUtil.storyPanelTexture(actId));
        RefreshList(true);
    }

    public void RefreshList(bool resetPos)
    {
        m_storyCtrlSortBtnMain02.disp.SetSprite(GetFilterSpriteName(m_filterFlag));
        var episodes = Scene.mMainStoryInfo.GetValueOrDefault(m_actId) ?? [];
        if (Scene.storyTutorialInfo is { tutorialFlag: true, episodeId: var wanted })
        {
            // Find returns the very object that mMainStoryInfo holds, so the flags set below
            // change it there as well. If the act lacks the wanted episode, a blank one keeps the
            // list at one row.
            var episode = episodes.Find(episode => episode.episodeId == wanted) ?? new(0, 0, 0, 0, 0);
            (episode.openFlag, episode.readFlag, episode.hideFlag) = (true, false, false);
            m_scrollViewItemList = [episode];
        }
        else
        {
            // With the filter on, episodes that are not new are hidden and the second test fails
            // for all of them. The episode read last is therefore looked for only in the
            // unfiltered list.
            Fill(UpToFirstLocked(episodes), episode => m_filterFlag && !episode.IsNew,
                episode => !m_filterFlag && Scene.WasReadLast(AppSceneStory.StoryPageType.Main02, m_actId, episode.episodeId));
        }
        Show(ScrollViewCamera, resetPos);
    }

    public override void makeItem(int index, SceneObject item)
    {
        var episode = m_scrollViewItemList[index];
        Named<StoryMain02ItemMain>(item, $"Main{episode.actId}_{episode.episodeId}").setMainItem02(episode, inDialogExp);
    }

    /// <summary>Somebody calls out the act's name, and cuts short whoever called the last one.</summary>
    public void PlayTitleVoice(int actId)
    {
        if (Scene.appCueSheetTitleVoice is not { } sheet)
            return;
        if (m_titleVoiceCueName is { } last && sheet.getCueState(last) == PlaybackState.Playing)
            sheet.forceStop(last);
        // Cue names count from zero: act 3 plays cue "2". The name is kept so that the next call
        // can stop it.
        m_titleVoiceCueName = $"{actId - 1}";
        sheet.playVoice(m_titleVoiceCueName);
    }

    public void inDialogExp(string title, string message, long currentExp, long needExp)
    {
        var dialog = m_uIDialogExp.Dialog;
        // One dialog serves all episodes, so its text and both numbers are set again before it
        // shows.
        dialog.ui!.GetComponent<DialogContMStoryOpen>()!.Init(message, currentExp, needExp);
        dialog.SetTitleText(title);
        dialog.In();
    }
}
