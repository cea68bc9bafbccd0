using K7.Engine.Input;

namespace K7.Game;

using Ribbon = UICardIcon.Ribbon;
using SortType = SortFilterCommon.SortType;

/// <summary>
/// The player's cards as a grid of icons. A screen hands over the cards in order, and says which are greyed out, numbered or
/// wear a ribbon; that stays with the card while the list scrolls or is sorted anew. What icons show is reckoned once, at the
/// start: some milliseconds for thousands of cards.
/// </summary>
public sealed partial class CardIconManager : MonoSingleton<CardIconManager>
{
    public const string TagLoadRequest = CardIconList.TagLoadRequest;

    public const int NoBadge = -1;
    public const int OnlyBadge = 0;

    private readonly Dictionary<long, VirtualData> m_vData = [];
    private readonly List<UIScrollViewCamera> m_cameraSet = [];
    private List<UCardObject> m_u_card = [];
    private SortType m_currentSortType;
    private CardSigns m_signs = new(null);
    private UIScrollViewCamera? m_currentCamera;
    private Action? startFinishedCallBack;
    private Action<UCardObject>? onClick;
    private Action<UCardObject>? onClickGreyedOut;
    private Action<UCardObject>? onLongTap;

    /// <summary>Told when the player has locked or unlocked a card.</summary>
    public Action<UCardObject>? OnChangeCardLockData { get; set; }

    /// <summary>Shows cards in a list. The lists of marks name cards that have them from the start.</summary>
    /// <param name="linkItem">What the list's one item hangs on.</param>
    /// <param name="u_card">In the order in which they are shown. Without any list there is no grid.</param>
    /// <param name="sortType">What the cards are sorted by, and what their icons therefore tell.</param>
    /// <param name="longTap">Runs when a card is held for a second.</param>
    /// <param name="afterCreate">Runs once the icons are there.</param>
    /// <param name="badgeCountList">Cards that are numbered by their places in the list.</param>
    /// <param name="eventBoostCardObjectList">What an event does for cards.</param>
    /// <param name="isBoostParam">Whether values are those that cards have in the event.</param>
    /// <param name="refreshPos">Whether a list that was there before goes back to its start.</param>
    public void OnStart(
        SceneObject linkItem, List<UCardObject>? u_card, SortType sortType, SortFilterCommon.FilterData? filterData,
        UIScrollViewCamera camera, Action<UCardObject>? click, Action<UCardObject>? longTap, string tagName,
        Action? afterCreate = null, List<UCardObject>? greyedOutList = null, List<UCardObject>? lessonRibbonList = null,
        List<UCardObject>? pushRibbonList = null, List<UCardObject>? leadRibbonList = null,
        List<UCardObject>? setRibbonList = null, List<UCardObject>? selectFrameList = null,
        List<UCardObject>? badgeCountList = null, List<UCardObject>? sameRibbonList = null,
        List<UCardObject>? subleadRibbonList = null, List<UCardObject>? supportRibbonList = null,
        List<MEventBoostCardObject>? eventBoostCardObjectList = null, bool isBoostParam = false, bool refreshPos = false,
        Action<UCardObject>? clickGreyedOut = null)
    {
        startFinishedCallBack = afterCreate;
        if (u_card is null)
        {
            OnStarted();
            return;
        }
        (onClick, onClickGreyedOut, onLongTap) = (click, clickGreyedOut, longTap);
        (m_u_card, m_currentCamera, m_currentSortType, m_signs) = (u_card, camera, sortType, new CardSigns(filterData));
        if (!m_cameraSet.Contains(camera))
            m_cameraSet.Add(camera);

        if (u_card.Count > 0)
            m_vData.Clear();
        var boosts = new CardBoosts(eventBoostCardObjectList);
        foreach (var card in u_card)
            Reckon(card, boosts, isBoostParam);

        SetGreyedOut(greyedOutList, true);
        SetLessonRibbon(lessonRibbonList, true);
        SetPushRibbon(pushRibbonList, true);
        SetLeadRibbon(leadRibbonList, true);
        SetSetRibbon(setRibbonList, true);
        SetSelectFrame(selectFrameList, true);
        SetSameRibbon(sameRibbonList, true);
        SetSubleadRibbon(subleadRibbonList, true);
        SetSupportRibbon(supportRibbonList, true);
        SetBadgeCount(badgeCountList);
        CardIconList.Show(camera, linkItem, u_card.Count, tagName, Fill, Leave, OnStarted, refreshPos);
    }

    /// <summary>Shows the same cards in another order, or only some of them. Their marks stay.</summary>
    public void OnSort(
        List<UCardObject> cardNumberList, SortType sortType, SortFilterCommon.FilterData? filterData, bool refreshPos)
    {
        (m_u_card, m_currentSortType, m_signs) = (cardNumberList, sortType, new CardSigns(filterData));
        m_currentCamera?.OnFilter(cardNumberList.Count, refreshPos);
    }

    /// <summary>
    /// Forgets who wants to know of touches, and gives the pictures back. Runs before a grid is started anew, too.
    /// </summary>
    public void OnEnd()
    {
        startFinishedCallBack = null;
        onClick = onClickGreyedOut = onLongTap = null;
        AppTagManager.ReleaseTags(TagLoadRequest);
    }

    /// <summary>Whether any list of cards is on the screen.</summary>
    public bool IsList() => m_cameraSet.Exists(camera => camera is { IsAlive: true, Object.ActiveInHierarchy: true });

    /// <summary>What the grid knows of the card; nothing for a card that it doesn't show.</summary>
    public VirtualData? GetVirtualData(UCardObject? card) => card is null ? null : m_vData.GetValueOrDefault(card.card_no);

    // Marks ----------------------------------------------------------------------------------------------------------

    public void SetGreyedOut(List<UCardObject>? cards, bool enable)
    {
        foreach (var data in DataOf(cards))
        {
            data.tempData.greyedOut = enable;
            data.tempData.uiCardIcon?.EnableFilter(enable);
        }
    }

    public void SetSelectFrame(List<UCardObject>? cards, bool enable)
    {
        foreach (var data in DataOf(cards))
        {
            data.tempData.selectFrame = enable;
            data.tempData.uiCardIcon?.EnableFrame(enable);
        }
    }

    public void SetLessonRibbon(List<UCardObject>? cards, bool enable) => SetRibbon(cards, Ribbon.Lesson, enable);

    public void SetPushRibbon(List<UCardObject>? cards, bool enable) => SetRibbon(cards, Ribbon.Push, enable);

    public void SetLeadRibbon(List<UCardObject>? cards, bool enable) => SetRibbon(cards, Ribbon.Lead, enable);

    public void SetSetRibbon(List<UCardObject>? cards, bool enable) => SetRibbon(cards, Ribbon.Set, enable);

    public void SetSameRibbon(List<UCardObject>? cards, bool enable) => SetRibbon(cards, Ribbon.Same, enable);

    public void SetSubleadRibbon(List<UCardObject>? cards, bool enable) => SetRibbon(cards, Ribbon.Sublead, enable);

    public void SetSupportRibbon(List<UCardObject>? cards, bool enable) => SetRibbon(cards, Ribbon.Support, enable);

    /// <param name="count">The number for all of them, or <see cref="NoBadge"/>; nothing to number them 1, 2, 3.</param>
    public void SetBadgeCount(IReadOnlyList<UCardObject?>? cards, int? count = null)
    {
        for (var i = 0; i < cards?.Count; i++)
        {
            if (GetVirtualData(cards[i]) is not { tempData: var marks })
                continue;
            marks.badgeCount = count ?? i + 1;
            marks.uiCardIcon?.EnableCountBadge(marks.badgeCount != NoBadge);
            marks.uiCardIcon?.SetCountBadge(marks.badgeCount);
        }
    }

    public void SetLock(UCardObject card, int enable)
    {
        if (GetVirtualData(card) is not { } data)
            return;
        data.u_card.favorite_flag = enable;
        data.tempData.uiCardIcon?.EnableLock(enable == 1);
        OnChangeCardLockData?.Invoke(card);
    }

    public void SetLock(List<UCardObject> cards, int enable)
    {
        foreach (var card in cards)
            SetLock(card, enable);
    }

    private void SetRibbon(List<UCardObject>? cards, Ribbon ribbon, bool enable)
    {
        foreach (var data in DataOf(cards))
        {
            data.tempData.SetRibbon(ribbon, enable);
            data.tempData.uiCardIcon?.SetRibbon(ribbon);
            data.tempData.uiCardIcon?.EnableRibbon(enable);
        }
    }

    private IEnumerable<VirtualData> DataOf(List<UCardObject>? cards) =>
        (cards ?? []).Select(GetVirtualData).OfType<VirtualData>();

    // Icons ----------------------------------------------------------------------------------------------------------

    private void Reckon(UCardObject card, CardBoosts boosts, bool isBoostParam)
    {
        if (SysMaster.GetCardObject(card.card_id) is { } m_card && SysMaster.GetCharaObject(m_card) is { } m_chara)
            m_vData[card.card_no] = new VirtualData(card, m_card, m_chara, boosts, isBoostParam);
    }

    private void OnStarted()
    {
        var started = startFinishedCallBack;
        startFinishedCallBack = null;
        started?.Invoke();
    }

    private void Fill(int index, UICardIcon icon)
    {
        icon.DisableAll();
        if (GetVirtualData(m_u_card[index]) is not { } data)
            return;
        data.tempData.uiCardIcon = icon;
        icon.VirtualData = data;
        data.tempData.Show(icon);
        data.Show(icon, m_currentSortType);
        m_signs.Show(icon, data.m_card, data.m_chara);
        icon.Object.GetOrAddComponent<TouchListener>().Clicked = _ => Click(icon);
        icon.SetLongTap(() =>
        {
            if (icon is { Request.IsDone: true, VirtualData.u_card: var card })
                onLongTap?.Invoke(card);
        });
        icon.SetTexture(data.path, true, TagLoadRequest);
    }

    private static void Leave(UICardIcon icon)
    {
        if (icon.VirtualData?.tempData is { } marks && marks.uiCardIcon == icon)
            marks.uiCardIcon = null;
    }

    /// <summary>What isn't to be seen yet can't be meant.</summary>
    private void Click(UICardIcon icon)
    {
        if (icon is not { Request.IsDone: true, VirtualData: { } data })
            return;
        if (data.tempData.greyedOut)
        {
            onClickGreyedOut?.Invoke(data.u_card);
        }
        else if (onClick is not null)
        {
            AppBasicCueSheet.ClickPlay();
            onClick(data.u_card);
        }
    }
}
