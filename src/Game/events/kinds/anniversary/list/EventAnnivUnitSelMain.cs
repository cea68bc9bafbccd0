/*
 * Shows the anniversary's members in a scroll view, narrowed by team and by whether they were
 * given points, in master order or reversed. Initialize runs once the server has answered: it
 * writes the header, wires the buttons, restores the last choices and starts the view. Each change
 * of filter rebuilds m_itemList through itemSortFilter and then tells the view the new count. The
 * choices are written to AppGlobalManager by SetGlobalData on leaving and read back by
 * RestoreList.
 */
using static K7.Game.AppSceneEventAnnivUnitSel;
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The list of the anniversary's members. How it is narrowed down and ordered outlasts a visit to a room.</summary>
public sealed class EventAnnivUnitSelMain : MonoAutoHierarchy
{
    /// <summary>
    /// The scroll view receives this list in OnStart and later just a count, so it is changed in
    /// place and not replaced.
    /// </summary>
    private readonly List<int> m_itemList = [];

    [Authored] private Animator[] m_parts = [];
    [Part("Label_Num")] private Label m_labelNum = null!;
    [Part("Label_Limit")] private Label m_labelLimit = null!;
    [Part("Label_BlankText")] private Label m_labelBlankText = null!;
    [Part("Table")] private Table m_table = null!;
    [Part("Btn_Howto")] private CommonButton m_btnHowto = null!;
    [Part("Btn_Main")] private CommonButton m_btnMain = null!;
    [Part("Btn_Sub")] private CommonButton m_btnSub = null!;
    [Part("Btn_Disp")] private CommonButton m_btnDisp = null!;
    [Part] private CommonCamScrollView m_camScrollView = null!;
    private List<Enum> m_filterList = [Sys.Filter.Class.All];
    private bool m_reverse;
    private bool m_isConsume;
    private bool m_isBlank;

    private static AppSceneEventAnnivUnitSel Scene => AppSceneEventAnnivUnitSel.Instance!;

    private static EventAnnivUnitSelDialogManager Dialogs => EventAnnivUnitSelDialogManager.Instance!;

    public override void Reset()
    {
        base.Reset();
        m_parts = Array.ConvertAll(["Ctrl_InfoPt", "Ctrl_List", "Ctrl_Info", "Ctrl_SortBtn"], Object.Part<Animator>);
    }

    public void Initialize()
    {
        // Once the event has ended, the label shows ed_date in place of event_ed_date, and the
        // help button is hidden. A missing event record leaves the label untouched and counts as
        // not ended.
        var shown = SysMaster.GetEventObjectPassEventId(Scene.eventId);
        var isEnded = shown?.event_ed_flag == 1;
        if (shown is not null)
            m_labelLimit.Text = SysString.Format(
                SysString.GetEvent(isEnded ? Ev_InfoSet18 : Ev_ExchangeLimit00),
                Comm.Utils.ToLocalString(isEnded ? shown.ed_date : shown.event_ed_date, "M/d H:mm"));
        settingHasTrackPoint();
        m_btnHowto.SetActive(!isEnded);
        m_table.LayOut();
        SetTitleBar(isEnded);
        StaticMenu.SetLeaving(endAnimation);

        m_btnMain.SetDelegate(_ => Dialogs.InFilterDialog(m_filterList, onFilter));
        m_btnSub.SetDelegate(_ => itemReverse());
        m_btnHowto.SetDelegate(_ => Dialogs.InHowToDialog(Scene.eventId));
        m_btnDisp.SetDelegate(_ => itemFilter());

        // Fills m_itemList before OnStart hands it to the scroll view.
        RestoreList();
        m_camScrollView.OnStart(PathItem, m_itemList, kTagName);
        AppUICollider.While(this, done => PlayAll("In", done));
    }

    /// <summary>
    /// Renews the owned points and passes the view the unchanged count. The list is not filtered
    /// again, so its members and their order stay as they are.
    /// </summary>
    public void Refresh()
    {
        settingHasTrackPoint();
        m_camScrollView.OnFilter(m_itemList.Count, false);
    }

    /// <summary>
    /// The switches are stored as 1 or 0 and the filter as an object; RestoreList must read the
    /// same keys in the same form.
    /// </summary>
    public void SetGlobalData()
    {
        AppGlobalManager.SetObject(kEventAnnivUnitSel_FilterList, m_filterList);
        AppGlobalManager.SetInt(kEventAnnivUnitSel_Reverse, m_reverse ? 1 : 0);
        AppGlobalManager.SetInt(kEventAnnivUnitSel_Consume, m_isConsume ? 1 : 0);
        AppGlobalManager.SetInt(kEventAnnivUnitSel_Blank, m_isBlank ? 1 : 0);
    }

    private static bool isConsumedTrackPoint(int charaId) => Scene.PointsOf(charaId) != 0;

    private static void SetTitleBar(bool isEnded) => StaticMenu.Instance?.SetTitleBarText(SysString.GetEvent(Ev_Title12),
        SysString.GetEvent(isEnded ? Ev_Title12_FlowText04 : Ev_Title12_FlowText01),
        SysString.GetEvent(isEnded ? Ev_Title12_FlowText05 : Ev_Title12_FlowText02),
        isEnded ? null : SysString.GetEvent(Ev_Title12_FlowText03));

    /// <summary>A list that was left empty begins afresh.</summary>
    private void RestoreList()
    {
        m_isBlank = AppGlobalManager.GetInt(kEventAnnivUnitSel_Blank, 0) == 1;
        if (m_isBlank)
        {
            // The stored order and filter are not read here, so the fields' starting values apply:
            // all teams, members without points included, not reversed.
            itemSortFilter(m_filterList, m_isConsume);
        }
        else
        {
            m_reverse = AppGlobalManager.GetInt(kEventAnnivUnitSel_Reverse, 0) == 1;
            m_isConsume = AppGlobalManager.GetInt(kEventAnnivUnitSel_Consume, 0) == 1;
            // The order and the points switch are set first because onFilter already builds the
            // list with them. A missing or differently typed stored filter falls back to All.
            onFilter(AppGlobalManager.GetObject(kEventAnnivUnitSel_FilterList, null) as List<Enum> ?? m_filterList);
        }
        ShowSwitches();
    }

    private void settingHasTrackPoint()
    {
        var owned = SysUser.GetTrackEventPoint(Scene.eventId);
        // Tells a balance that was spent from one that never was: 0 points with a stage record
        // shows 0, while 0 points without any record shows a dash.
        var hasHadAny = owned != 0 || SysUser.Instance.u_event_anniv2nd_stage is { Length: > 0 };
        m_labelNum.Text = SysString.Format(SysString.GetCommon(FixedStringAppStringCmn.ID.NumPt),
            hasHadAny ? $"{owned:#,0}" : "- ");
    }

    private void itemSortFilter(List<Enum> filterList, bool isConsume)
    {
        // The view is told of zero rows before the list is emptied, so that it holds no count
        // larger than the list while this is rebuilt.
        m_camScrollView.OnFilter(0, true);
        m_itemList.Clear();
        // A member must pass both tests: points given, if that switch is on, and the team filter,
        // where an unknown member counts as team 0.
        m_itemList.AddRange(Scene.Stages.Select(stage => stage.chara_id).Where(charaId =>
            (!isConsume || isConsumedTrackPoint(charaId))
            && TeamFilter.Lets(filterList, SysMaster.GetCharaObject(charaId)?.team_type ?? 0)));
        // The list is rebuilt in master order each time, so the reversal has to be applied again.
        if (m_reverse)
            m_itemList.Reverse();
        m_btnMain.SetLabel(TeamFilter.Label(filterList));
    }

    private void onFilter(List<Enum> filterList)
    {
        // The argument also stores the new filter, which the filter dialog and SetGlobalData read
        // later.
        itemSortFilter(m_filterList = filterList, m_isConsume);
        m_camScrollView.OnFilter(m_itemList.Count, true);
        m_isBlank = m_itemList is [];
        m_labelBlankText.Object.SetActive(m_isBlank);
    }

    private void itemReverse()
    {
        // The flag and the list turn together: the list is reversed in place without filtering,
        // and the next rebuild takes its direction from the flag.
        m_reverse = !m_reverse;
        ShowSwitches();
        m_itemList.Reverse();
        m_camScrollView.OnFilter(m_itemList.Count, true);
    }

    private void itemFilter()
    {
        m_isConsume = !m_isConsume;
        ShowSwitches();
        onFilter(m_filterList);
    }

    private void ShowSwitches()
    {
        m_btnSub.SetSprite(m_reverse ? "SortBtn_Dw" : "SortBtn_Up");
        m_btnDisp.SetSprite(m_isConsume ? "Ev_BtnFilter_1" : "Ev_BtnFilter_0");
    }

    private void endAnimation(Action next)
    {
        // Stored before the closing animation, since next leads away from the screen when that
        // ends.
        SetGlobalData();
        AppUICollider.UntilNextScreen(this);
        PlayAll("Out", next);
    }

    private void PlayAll(string state, Action finished) =>
        AnimatorHelper.PlayAll(state, finished, Array.ConvertAll(m_parts, part => AnimatorHelper.Get(part)!));
}
