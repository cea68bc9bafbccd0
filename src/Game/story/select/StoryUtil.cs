using K7.Engine.Graphics;
using static K7.Game.StorySelectUtil;
using Common = K7.Game.FixedStringAppStringCmn.ID;
using Text = K7.Game.FixedStringAppStringStory.ID;

namespace K7.Game;

/// <summary>
/// What the pages share and the scene keeps: the pictures of groups, the choices of one out of a few, the time line.
/// </summary>
public sealed class StoryUtil : Component
{
    private const string Tag = AppSceneStory.TagName;

    private readonly StoryChoiceDialog m_uiDialogBtn6 =
        new(UIDialog.Window.Middle, SysPath.Prefab.UI.Dialog.Path_DialogContM_FilterBtn6);

    private readonly StoryChoiceDialog m_uiDialog =
        new(UIDialog.Window.Small, SysPath.Prefab.UI.Dialog.Path_DialogContS_FilterBtn3);

    private readonly KeptDialog<UIDialog> m_dialogCompany = new(() => UIDialogManager.Create(
        UIDialog.Window.Wide, UIDialog.Icon.Info, Say(Text.St_CompanyFootstep), SysPath.Prefab.UI.Story.Path_DialogContW_TimeAxis,
        UIDialog.Button.S_Mi, SysString.Close, StorySelectDialogManager.Close, App.UI.Front, Tag));

    public enum StoryFilterType
    {
        None,
        Main,
        Cross,
        Event,
        Mini,
        Back,
    }

    // The filters' buttons by their numbers. A number that is left out is an empty place.

    public Dictionary<int, FilterBtn6Class> FilterBtn6Back { get; } = new()
    {
        [1] = new(1, SysString.GetRarityName(1)),
        [2] = new(2, SysString.GetRarityName(2)),
        [4] = new(3, SysString.GetRarityName(3)),
        [5] = new(4, SysString.GetRarityName(4)),
        [6] = new(null, SysString.GetCommon(Common.All), btnDefault: true),
    };

    public Dictionary<int, FilterBtn6Class> FilterBtn6Event { get; } = Years();

    public Dictionary<int, FilterBtn6Class> FilterBtn6Mini { get; } = Years();

    public Dictionary<int, FilterBtn6Class> FilterBtn6Main { get; } = new()
    {
        [1] = new(1, Say(Text.St_Part01), btnDefault: true),
        [2] = new(2, Say(Text.St_Part02)),
        [3] = new(3, Say(Text.St_Part03)),
    };

    public static string ActPanel(int actId) => $"Img/StoryPanel01/StoryPanel01_{actId:000}.png";

    public static string MemberPanel(int charaId) => $"Img/StoryPanel02/StoryPanel02_{charaId:000}.png";

    public static string EnsemblePanel(int teamType) => $"Img/StoryPanel02/StoryPanel02_Class_{teamType:000}.png";

    public static string EventPanel(int eventStoryId) => $"Img/StoryPanel03/StoryPanel03_{eventStoryId:000}.png";

    public Texture? storyPanelTexture(int actId) => Load(ActPanel(actId));

    public Texture? storyPanelEventTexture(int eventStoryId) => Load(EventPanel(eventStoryId));

    public Texture? GetDefaultTextureStoryPanelEvent() => Load(EventPanel(0));

    public Texture? storyEnsembleTexture(int teamType) => Load(EnsemblePanel(teamType));

    public Texture? storyBackTexture(int charaId) => Load(MemberPanel(charaId));

    public Texture? storyMiniTexture(int charaId) => Load(MemberPanel(charaId));

    /// <summary>The picture of a button in a group's row: a member's, or in the ensemble a team's.</summary>
    public Texture? PortraitOf(int groupId, int id) =>
        groupId < AppSceneStory.ensembleId ? storyBackTexture(id) : storyEnsembleTexture(id);

    /// <summary>An event is shown by the picture of its first story.</summary>
    public Texture? PanelOfEvent(int eventId) =>
        (AppSceneStory.Instance!.mEventStorInfoList.GetValueOrDefault(eventId) is [var first, ..]
            ? storyPanelEventTexture(first.eventStoryId) : null) ?? GetDefaultTextureStoryPanelEvent();

    public int GetDefaultBtnStoryFilter(StoryFilterType filterType) =>
        TableOf(filterType).FirstOrDefault(button => button.Value.btnDefault).Key;

    /// <summary>Whether the button <paramref name="selectValue"/> leaves out a story with this value.</summary>
    public bool CheckHideStory(StoryFilterType filterType, int selectValue, int chkValue) =>
        TableOf(filterType).GetValueOrDefault(selectValue)?.btnValue is { } wanted && wanted != chkValue;

    public void InDialogSortBack(int value, Action<int>? action) =>
        m_uiDialogBtn6.In(value, FilterBtn6Back, Say(Text.St_Dialog_Title04), action);

    public void InDialogSortEvent(int value, Action<int>? action) =>
        m_uiDialogBtn6.In(value, FilterBtn6Event, Say(Text.St_Dialog_Title04), action);

    public void InDialogSortMini(int value, Action<int>? action) =>
        m_uiDialogBtn6.In(value, FilterBtn6Mini, Say(Text.St_Dialog_Title05), action);

    public void InDialogSortMain(int value, Action<int>? action) =>
        m_uiDialog.In(value is 2 or 3 ? value : 1, FilterBtn6Main, Say(Text.St_Dialog_Title01), action);

    public void InCompany() => m_dialogCompany.In();

    private static Texture? Load(string path) => AppResourceManager.Load<Texture>(path, Tag);

    private static Dictionary<int, FilterBtn6Class> Years() => new()
    {
        [1] = new(2019, Say(Text.Year01)),
        [2] = new(2020, Say(Text.Year02)),
        [3] = new(null, SysString.GetCommon(Common.All), btnDefault: true),
    };

    private Dictionary<int, FilterBtn6Class> TableOf(StoryFilterType filterType) => filterType switch
    {
        StoryFilterType.Main => FilterBtn6Main,
        StoryFilterType.Event => FilterBtn6Event,
        StoryFilterType.Mini => FilterBtn6Mini,
        StoryFilterType.Back => FilterBtn6Back,
        _ => [],
    };

    /// <param name="btnValue">What a story must have to stay in the list; nothing for all stories.</param>
    /// <param name="btnDefault">Whether it is the choice at first.</param>
    public sealed record FilterBtn6Class(int? btnValue, string btnLabel, bool btnDefault = false);
}
