using System.Collections;
using static K7.Game.UIDialog;
using Category = K7.Game.FixedStringAppCategory.ID;
using Reward = K7.Game.MenuTitleListData.Reward;

namespace K7.Game;

/// <summary>
/// Tells the player of a title that they have earned. A screen adds it to its scene, and calls <see cref="Download"/>,
/// <see cref="LoadString"/> and <see cref="UnLoadString"/> in its own steps. A title earned later is for the next screen.
/// </summary>
public sealed class MenuTitleAnnounceManager : Component
{
    private static readonly PerGame<MenuTitleAnnounceManager?> s_instance = new();
    private static readonly Category[] m_StringCategory =
        [Category.D_Title, Category.D_Music, Category.Dialog, Category.Mypage, Category.Event, Category.D_Event];

    private int? m_getTitleId;
    private UIDialog? m_dialog;

    /// <summary>The newest. While one screen gives way to the next, that is the next one's: a scene keeps its own.</summary>
    public static MenuTitleAnnounceManager? Instance { get => s_instance.Value; private set => s_instance.Value = value; }

    public bool isGetTitle => m_getTitleId is not null;

    private MTitleObject? Title => m_getTitleId is { } id ? SysMaster.GetTitleObject(id) : null;

    private ItemEventInfoObject? FirstReward => Title?.reward?.item_event_info?.FirstOrDefault();

    public void Download(string tagName)
    {
        if (FirstReward is { } reward)
            SysDownload.DownloadItemEventInfo(reward, tagName);
        else if (m_getTitleId is { } id)
            SysDownload.Download([SysPath.GetTitle(id)], tagName);
    }

    public IEnumerator LoadString()
    {
        if (!isGetTitle)
            yield break;
        var loading = SysString.LoadCategory(m_StringCategory);
        while (loading.MoveNext())
            yield return loading.Current;
        yield return true;
    }

    public void UnLoadString()
    {
        if (isGetTitle)
            SysString.UnloadCategory(m_StringCategory);
    }

    public void Announce(Action? closeAction, Action? moveAction, string tagName) => announce(closeAction, moveAction, tagName);

    public void Announce(Action? closeAction, string tagName) => announce(closeAction, null, tagName);

    /// <param name="closeAction">Runs at once when there is no title to tell of.</param>
    /// <param name="moveAction">Leads to the list of titles; without one the dialog only closes.</param>
    public void announce(Action? closeAction, Action? moveAction, string tagName)
    {
        if (!isGetTitle)
        {
            closeAction?.Invoke();
            return;
        }
        const string Content = "Prefab/UI/Dialog/DialogContM_Reward_Msg";
        var heading = SysString.GetMypage(FixedStringAppStringMypage.ID.Mp_Dialog_Title01);
        m_dialog = moveAction is null
            ? UIDialogManager.Create(
                Window.Middle, Icon.Reward, heading, Content, Button.S_Mi, SysString.Close, _ => announceDown(closeAction),
                App.UI.Front, tagName)
            : UIDialogManager.Create(
                Window.Middle, Icon.Reward, heading, Content, Button.S_Mi_Po, SysString.Close, _ => announceDown(closeAction),
                SysString.GetMypage(FixedStringAppStringMypage.ID.Mp_ToTitle), _ => announceDown(moveAction),
                App.UI.Front, tagName);
        Fill(m_dialog.ui!.GetComponent<UIDialogRewardItem>()!);
        m_dialog.In();
    }

    protected override void Wake()
    {
        Instance = this;
        m_getTitleId = SysUser.Instance.u_mypage_announce?.last_get_title_id;
    }

    private void Fill(UIDialogRewardItem content)
    {
        var name = Title is { } title ? SysString.GetD_Title(title.title_name_id) : "";
        content.label?.Write(SysString.Format(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Title_Text01), name));
        var reward = FirstReward;
        content.labelItem.Write(
            reward is null ? Reward.kNoItem : Reward.GetRewardName(reward.type, reward.option_id, reward.num));
        // One that brings nothing else shows itself.
        m_dialog!.Celebrate(reward is null
            ? Win.Title(m_getTitleId!.Value)
            : Win.Of([new(reward.type, reward.num, reward.option_id)]));
    }

    private void announceDown(Action? then) =>
        SysRequestAnnounce.Down(MypageDialogManager.OnceCleared(() => m_dialog!.Out(_ => then?.Invoke())));
}
