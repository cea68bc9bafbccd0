/*
 * Puts the parts of the page together and passes the player's choice of teams and order on to the
 * list. Init fills everything, SetAnimation collects the motions, and OnStart plays the entrance,
 * so they have to run in this order. The chosen teams are kept here, for the filter dialog to open
 * with them.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The page of the tape exchange: the usher, the offers, how many tapes there are and until when.</summary>
public sealed class EventAnnivTapeExchangeMain : MonoAutoHierarchy
{
    [Part] private EventAnnivTapeExchangeChara m_chara = null!;
    [Part] private EventAnnivTapeExchangeInfo m_info = null!;
    [Part] private EventAnnivTapeExchangeInfoDate m_infoDate = null!;
    [Part] private EventAnnivTapeExchangeScrollView m_scrollView = null!;
    [Part] private CommonSortButtonSet m_sortButtons = null!;
    private List<Enum> m_enumList = [];
    private AnimatorHelper[] m_animatorHelpers = [];

    public void Init(int eventId)
    {
        m_chara.ShowPicture(AppSceneEventAnnivTapeExchange.kTagName, AppSceneEventAnnivTapeExchange.kImagePathZurod);
        m_scrollView.Init();
        m_info.Refresh();
        m_infoDate.Init(eventId);
        m_sortButtons.SetDelegateMain(
            () => EventAnnivTapeExchangeDialogManager.Instance?.InFilterDialog(m_enumList, onFilterFinish));
        m_sortButtons.SetDelegateSub(m_scrollView.ReserveList);
        m_sortButtons.SetArrow(CommonSortButtonSet.ArrowType.Up);
        // Starts with all teams by the same path as a choice in the dialog, which needs the list
        // set up above.
        onFilterFinish([Sys.Filter.Class.All]);
    }

    /// <summary>
    /// The template must hold these five objects, each with an animator in it or below it.
    /// </summary>
    public void SetAnimation() => m_animatorHelpers = Array.ConvertAll(
        ["Ctrl_Info", "Ctrl_List", "Ctrl_Chr", "Ctrl_Balloon", "Ctrl_SortBtn"],
        name => AnimatorHelper.Get(Object.FindDeep(name)!.GetComponentInChildren<Animator>())!);

    public void OnStart()
    {
        StaticMenu.Instance?.SetTitleBarText(SysString.GetEvent(Ev_Title13), SysString.GetEvent(Ev_Title13_FlowText01),
            SysString.GetEvent(Ev_Title13_FlowText02), SysString.GetEvent(Ev_Title13_FlowText03));
        // Leaving by the menu plays the exit first, and the menu's next step follows when that
        // ends.
        StaticMenu.SetLeaving(EndAnimation);
        AppUICollider.While(this, done => AnimatorHelper.PlayAll("In", done, m_animatorHelpers));
    }

    public void RefreshInfo()
    {
        // Keeps the list's position, so the player stays near the offer just taken.
        m_scrollView.RefreshList(fromTop: false);
        m_info.Refresh();
    }

    public void EndAnimation(Action next)
    {
        AppUICollider.UntilNextScreen(this);
        AnimatorHelper.PlayAll("Out", next, m_animatorHelpers);
    }

    private void onFilterFinish(List<Enum> chosen)
    {
        m_scrollView.OnFilter(m_enumList = chosen);
        // Anything but all teams is labelled as a mix, even a single team.
        m_sortButtons.SetLabel(chosen.Contains(Sys.Filter.Class.All) ? SysString.All : SysString.Mix);
    }
}
