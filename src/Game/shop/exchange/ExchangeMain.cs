/*
 * Connects the tabs, the lists, the header and the voice sort button of the exchange.
 * AppSceneExchange calls Init first and StartAnimation once the screen may appear; EndScreen plays
 * everything out. Tabs found empty are collected in _greyed, and _isShown decides whether the
 * notice about them opens at once or waits for the opening animation. Filter and order apply to
 * the voice tab only.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ExchangeId = K7.Game.FixedStringAppStringExchange.ID;
using TabType = K7.Game.AppSceneExchange.TabType_Ex;

namespace K7.Game;

/// <summary>The exchange's screen: three tabs over their lists, and for the voices a filter and an order.</summary>
public sealed class ExchangeMain : Component
{
    [Authored] private CommonTab m_tab = null!;
    [Authored] private ExchangeList m_list = null!;
    [Authored] private CommonSortButtonSet m_sortButton = null!;

    private readonly HashSet<TabType> _greyed = [];
    private ExchangeHeader m_header = null!;
    private List<Enum> m_enumList = [.. ExchangeVoiceFilter.Everything];
    private bool _isShown;

    private static ExchangeDialogManager Dialogs => ExchangeDialogManager.Instance!;

    public void Init(TabType tab, ExchangeHeader header)
    {
        // Stored first, because Refresh_Header below uses it.
        m_header = header;
        MenuScreen.SetLeaving(EndScreen);
        StaticMenu.Instance?.SetTitleBarText(
            ShopText.Of(ExchangeId.Ec_Title01), ShopText.Of(ExchangeId.Ec_Title01_FlowText01),
            ShopText.Of(ExchangeId.Ec_Title01_FlowText02), ShopText.Of(ExchangeId.Ec_Title01_FlowText03));
        // This can already call greyedOutTab for empty tabs. As _isShown is still false, they are
        // greyed without a dialog, and StartAnimation tells the player later.
        m_list.Init(greyedOutTab);
        foreach (var each in Enum.GetValues<TabType>())
            m_tab.SetDelegate((int)each - 1, before => Pressed(each, before));
        init_sortButton();
        Refresh_Header();
        SelectTab(tab);
    }

    public void SelectTab(TabType tab)
    {
        m_list.SetActive(tab);
        m_tab.SelectOneButton((int)tab - 1);
        view_sortButton(tab);
    }

    public void StartAnimation(TabType tab)
    {
        _isShown = true;
        m_list.In();
        m_header.In();
        if (tab == TabType.Voice)
            sortButton_in();
        m_tab.In(() =>
        {
            // One notice covers all tabs found empty during Init. An empty card tab is left out,
            // since closing the notice leads to that very tab.
            if (_greyed.Any(closed => closed != TabType.Card))
                TellClosed();
        });
    }

    public void RefreshList(TabType tab)
    {
        m_list.RefreshScrollView(tab, false);
        Refresh_Header();
    }

    public void Refresh_Header() => m_header.Refresh();

    public void EndScreen(Action finish)
    {
        AppUICollider.UntilNextScreen(this);
        m_list.Out();
        m_header.Out();
        // The sort button is animated only on the voice tab; elsewhere it is already scaled away.
        if (m_list.CurrentTabType == TabType.Voice)
            sortButton_out();
        m_tab.Out(finish);
    }

    /// <summary>A tab without offers stays grey, and the player is told once.</summary>
    public void greyedOutTab(TabType tab)
    {
        // Lists are rebuilt often and report an empty tab each time. Add returns false for a tab
        // already known, so colour, state and notice are handled once.
        if (!_greyed.Add(tab))
            return;
        m_tab.EnableColor((int)tab - 1, false);
        m_tab.SetGreyedOut((int)tab - 1, true);
        if (_isShown && tab != TabType.Card)
            TellClosed();
    }

    public void init_sortButton()
    {
        m_sortButton.SetDelegateMain(sortButton_onClickMain);
        m_sortButton.SetDelegateSub(sortButton_onClickSub);
        setDefault_sortButton();
    }

    public void setDefault_sortButton()
    {
        m_sortButton.SetArrow(CommonSortButtonSet.ArrowType.Up);
        reverse_List(TabType.Voice, CommonSortButtonSet.ArrowType.Up);
        // Passes a copy, so the shared default selection isn't handed out for others to change.
        // Setting the order and the filter each rebuilds the voice list from the top.
        onFilter([.. ExchangeVoiceFilter.Everything]);
        Dialogs.ResetFilterDialog();
    }

    public void onFilter(List<Enum> selection)
    {
        m_list.OnFilter(TabType.Voice, m_enumList = selection);
        // The label says Mix as soon as the selection holds a value outside Everything, otherwise
        // All.
        var isMixed = selection.Except(ExchangeVoiceFilter.Everything).Any();
        m_sortButton.SetLabel(SysString.GetCommon(isMixed ? CommonId.Mix : CommonId.All));
    }

    public void reverse_List(TabType tab, CommonSortButtonSet.ArrowType arrow) => m_list.Reverse(tab, arrow);

    public void sortButton_onClickMain() => Dialogs.InFilterDialog(m_enumList, onFilter);

    public void sortButton_onClickSub(CommonSortButtonSet.ArrowType arrow) => reverse_List(TabType.Voice, arrow);

    public void view_sortButton(TabType tab)
    {
        if (tab == TabType.Voice)
            sortButton_on();
        else
            sortButton_off();
    }

    public void sortButton_in() => m_sortButton.In();

    public void sortButton_out() => m_sortButton.Out();

    public void sortButton_on()
    {
        m_sortButton.SetActiveScale(true);
        // Before the opening animation the button is only scaled in; StartAnimation then brings it
        // in.
        if (_isShown)
            m_sortButton.On();
    }

    public void sortButton_off() => m_sortButton.SetActiveScale(false);

    /// <summary>
    /// Closing the notice returns the player to the card tab, as the current one may just have
    /// emptied.
    /// </summary>
    private void TellClosed() => Dialogs.InCloseLimited(() => SelectTab(TabType.Card));

    private void Pressed(TabType tab, CommonTabButton.State before)
    {
        // A greyed tab only repeats the notice and keeps the current tab, so nothing is passed to
        // run afterwards. The next check then returns, as it does for the tab already selected.
        if (before == CommonTabButton.State.GreyedOut && tab != TabType.Card)
            Dialogs.InCloseLimited(null);
        if (before != CommonTabButton.State.Off)
            return;
        SelectTab(tab);
        // Coming back to a voice list that the filter had emptied resets filter and order, so the
        // player doesn't land on a blank page.
        if (tab == TabType.Voice && m_list.IsBlank(tab))
            setDefault_sortButton();
    }
}
