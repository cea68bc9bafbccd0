/*
 * Drives the selection screen: it fills the event list, handles the filter, order and display
 * buttons, and plays the opening and closing animations. Each change of a setting ends in
 * onFilter, which rebuilds m_itemList, tells the scroll view the new count and updates the
 * buttons. Initialize runs once the prefab exists and calls onFilter before the scroll view
 * starts. EndAnimation closes the screen, for the static menu as well as for a chosen event.
 */
using K7.Engine.Graphics;
using static K7.Game.AppSceneRevivalEventSelect;
using static K7.Game.FixedStringAppStringRevivalEventSel.ID;

namespace K7.Game;

/// <summary>The screen on which a past event is chosen: the list with its filter and order, and the guide beside it.</summary>
public sealed class RevivalEventSelectMain : Component
{
    /// <summary>
    /// The scroll view receives this list in OnStart and afterwards only a count, so refill it in
    /// place and don't replace it.
    /// </summary>
    private readonly List<int> m_itemList = [];

    [Authored] private Animator m_sortBtnAnimation = null!;
    [Authored] private SceneObject m_sortBtnMain = null!;
    [Authored] private Label m_sortBtnMainLabel = null!;
    [Authored] private SceneObject m_sortBtnSub = null!;
    [Authored] private Sprite m_sortBtnSubBase = null!;
    [Authored] private SceneObject m_sortBtnDisp = null!;
    [Authored] private Sprite m_sortBtnDispBase = null!;
    [Authored] private SceneObject m_btnRewardInfo = null!;
    [Authored] private Animator m_chrAnimation = null!;
    [Authored] private Picture m_chrImg = null!;
    [Authored] private Animator m_listAnimation = null!;
    [Authored] private SceneObject m_listBlankText = null!;
    [Authored] private Animator m_balloonAnimation = null!;
    [Authored] private Animator m_infoAnimation = null!;
    [Authored] private Animator m_infoLimitAnimation = null!;
    [Authored] private Label m_infoLimitLabel = null!;
    [Authored] private CommonCamScrollView m_camScrollView = null!;
    private List<Enum> m_enumList = RevivalOffer.NoFilter;
    private bool m_reverse;

    /// <summary>Events with nothing of the highest rarity left to win are hidden.</summary>
    private bool m_hasFlag;

    private static RevivalEventSelectDialogManager Dialogs => RevivalEventSelectDialogManager.Instance!;

    public void Initialize()
    {
        StaticMenu.Instance?.SetTitleBarText(SysString.GetRevivalEventSel(Re_Title01),
            SysString.GetRevivalEventSel(Re_Title01_FlowText01), SysString.GetRevivalEventSel(Re_Title01_FlowText02));
        m_chrImg.Texture = AppResourceManager.Load<Texture>(ZUROD_IMG_PATH, TagName);
        m_sortBtnMain.OnTap(() => Dialogs.InFilterDialog(m_enumList, onFilter));
        m_sortBtnSub.OnTap(() => Change(ref m_reverse));
        m_sortBtnDisp.OnTap(() => Change(ref m_hasFlag));
        m_btnRewardInfo.OnTap(Dialogs.SubTutorialIn);
        // Leaving through the static menu plays the same closing animation as choosing an event.
        StaticMenu.SetLeaving(EndAnimation);

        // Fills m_itemList before OnStart hands it to the scroll view.
        onFilter(RevivalOffer.NoFilter);
        // The first offer's end date stands for the whole list. If no event or date is found, the
        // label is left blank.
        var end = SysMaster.GetEventObjectPassEventId(RevivalOffer.All.FirstOrDefault()?.event_id ?? 0)?.event_ed_date;
        m_infoLimitLabel.Write(
            end is null ? "" : Sys.GetFixedString(m_infoLimitLabel, Comm.Utils.ToLocalString(end, "M/d H:mm")));
        // The items send this id with the player's choice. It comes from the last row, or is 0
        // when nothing is on offer.
        AppSceneRevivalEventSelect.Instance!.eventRevivalId = RevivalOffer.All.LastOrDefault()?.event_revival_id ?? 0;
        m_camScrollView.OnStart(REVIVAL_EVENT_SELECT_ITEM_PREFAB, m_itemList, TagName);
        AppUICollider.While(this, done => Play("In", done));
    }

    public void EndAnimation(Action finishDel)
    {
        // Input stays blocked until the next screen, so no further tap can start during the
        // closing animation.
        AppUICollider.UntilNextScreen(this);
        Play("Out", finishDel);
    }

    public void onFilter(List<Enum> enumList)
    {
        m_enumList = enumList;
        itemSortFilter(m_enumList, m_hasFlag);
        m_camScrollView.OnFilter(m_itemList.Count, true);
        m_listBlankText.SetActive(m_itemList.Count == 0);
        m_sortBtnSubBase.SpriteName = m_reverse ? "SortBtn_Dw" : "SortBtn_Up";
        m_sortBtnDispBase.SpriteName = m_hasFlag ? "Re_BtnDisp_1" : "Re_BtnDisp_0";
    }

    /// <summary>
    /// Takes the field by reference, so one method can flip either the order or the display
    /// setting; the filter stays as it is.
    /// </summary>
    private void Change(ref bool setting)
    {
        setting = !setting;
        onFilter(m_enumList);
    }

    private void itemSortFilter(List<Enum> filter, bool hasFlag)
    {
        // The view is set to zero entries before the list is cleared, so it doesn't count on
        // entries that are gone.
        m_camScrollView.OnFilter(0, false);
        m_itemList.Clear();
        // getSSRFlag is true only if the event has such cards and all are won. With the setting
        // on, an event with 2 of 2 won is hidden, while one with 1 of 2, or with none to win,
        // stays.
        m_itemList.AddRange(RevivalOffer.All
            .Where(revival => RevivalOffer.Passes(revival, filter) && !(hasFlag && RevivalOffer.getSSRFlag(revival)))
            .Select(revival => revival.event_id));
        // Reverses the order of the master rows; nothing is sorted by date or id.
        if (m_reverse)
            m_itemList.Reverse();
        m_sortBtnMainLabel.Write(RevivalOffer.Summary(filter));
    }

    private void Play(string state, Action finished)
    {
        foreach (var part in new[] { m_sortBtnAnimation, m_chrAnimation, m_listAnimation, m_balloonAnimation, m_infoAnimation })
            part.Play(state);
        // Only this animation reports its end, so finished waits for it and not for the other
        // five.
        m_infoLimitAnimation.Move(state, finished);
    }
}
