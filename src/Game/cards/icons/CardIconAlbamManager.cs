using K7.Engine.Input;

namespace K7.Game;

using SortType = SortFilterCommon.SortType;

/// <summary>
/// Kinds of cards as a grid of icons, whether the player has them or not: the album, and choices from it. A 0 stands for a card
/// that isn't known yet.
/// </summary>
public sealed class CardIconAlbamManager : MonoSingleton<CardIconAlbamManager>
{
    public const string PathCardIcon = "Prefab/UI/CardIcon/CardIcon";
    public const string TagLoadRequest = CardIconList.TagLoadRequest;

    private Dictionary<int, VirtualData>? m_vData;
    private List<int> m_currentCardIdList = [];
    private SortFilterCommon.FilterData? m_currentFilterData;
    private CardSigns m_signs = new(null);
    private UIScrollViewCamera? m_currentCamera;
    private bool m_viewNew;
    private Action? startFinishedCallBack;
    private Action<int>? onClick;
    private Action<int>? onLongTap;

    /// <summary>What the icon of one kind of card shows.</summary>
    public sealed class VirtualData
    {
        internal VirtualData(int card_id, CardBoosts boosts)
        {
            this.card_id = card_id;
            path = SysPath.GetCardIcon(card_id);
            seasonTypes = boosts.BadgesOf(card_id);
            mCardObject = SysMaster.GetCardObject(card_id);
            mCharaObject = SysMaster.GetCharaObjectFromCardID(card_id);
            if (SysUser.GetCardAlbumObject(card_id) is { } entry)
                (isNew, ultimate) = (entry.new_flag == 1, entry.ultimate);
        }

        public int card_id { get; }

        public string path { get; }

        public MCardObject? mCardObject { get; }

        public MCharaObject? mCharaObject { get; }

        public List<UICardIcon.SeasonBadge> seasonTypes { get; }

        public int ultimate { get; }

        public bool isNew { get; }

        public bool greyedOut { get; internal set; }
    }

    /// <summary>Shows kinds of cards as they are, without sorting or filtering.</summary>
    public void OnStart(
        SceneObject linkItem, List<int> cardIdList, UIScrollViewCamera camera, Action<int>? click, List<int>? greyedOutList,
        string? tagName, Action? afterCreate, List<MEventBoostCardObject>? mEventBoostCardObject, bool viewNew) =>
        OnStart(
            linkItem, cardIdList, camera, SortType.None, null, click, null, greyedOutList, tagName, afterCreate,
            mEventBoostCardObject, viewNew);

    /// <param name="linkItem">What the list's one item hangs on.</param>
    /// <param name="cardIdList">The first list that the grid ever gets must hold all cards that later ones hold.</param>
    /// <param name="longTap">Runs when a card is held for a second.</param>
    /// <param name="tagName">What the icons belong to; nothing for whatever the grid's own object belongs to.</param>
    /// <param name="afterCreate">Runs once the icons are there.</param>
    /// <param name="mEventBoostCardObject">What an event does for cards.</param>
    /// <param name="viewNew">Whether cards are marked that the player hasn't looked at.</param>
    public void OnStart(
        SceneObject linkItem, List<int> cardIdList, UIScrollViewCamera camera, SortType sortType,
        SortFilterCommon.FilterData? filterData, Action<int>? click, Action<int>? longTap, List<int>? greyedOutList,
        string? tagName, Action? afterCreate, List<MEventBoostCardObject>? mEventBoostCardObject, bool viewNew)
    {
        (onClick, onLongTap, startFinishedCallBack) = (click, longTap, afterCreate);
        (m_currentCamera, m_currentCardIdList, m_currentFilterData, m_viewNew) = (camera, cardIdList, filterData, viewNew);
        if (m_vData is null)
        {
            var boosts = new CardBoosts(mEventBoostCardObject);
            m_vData = cardIdList.Distinct().ToDictionary(card_id => card_id, card_id => new VirtualData(card_id, boosts));
        }
        foreach (var card_id in greyedOutList ?? [])
            if (GetVirtualData(card_id) is { } data)
                data.greyedOut = true;
        m_signs = new CardSigns(filterData);
        CardIconList.Show(
            camera, linkItem, cardIdList.Count, tagName ?? AppTag.GetParentTagName(Object), Fill, null,
            () => startFinishedCallBack?.Invoke(), refreshPos: false);
    }

    /// <summary>Shows the same cards in another order, or only some of them, from the start.</summary>
    public void OnSort(List<int> cardIdList) => OnSort(cardIdList, SortType.None, m_currentFilterData);

    public void OnSort(List<int> cardIdList, SortType sortType, SortFilterCommon.FilterData? filterData)
    {
        (m_currentCardIdList, m_currentFilterData, m_signs) = (cardIdList, filterData, new CardSigns(filterData));
        m_currentCamera?.OnFilter(cardIdList.Count, true);
    }

    /// <summary>Forgets who wants to know of touches, and gives the pictures back.</summary>
    public void OnEnd()
    {
        startFinishedCallBack = null;
        onClick = onLongTap = null;
        AppTagManager.ReleaseTags(TagLoadRequest);
    }

    /// <summary>What the grid knows of the card; nothing for a card that wasn't in its first list.</summary>
    public VirtualData? GetVirtualData(int card_id) => m_vData?.GetValueOrDefault(card_id);

    private void Fill(int index, UICardIcon icon)
    {
        var listener = icon.Object.GetOrAddComponent<TouchListener>();
        if (GetVirtualData(m_currentCardIdList[index]) is not { mCardObject: { } m_card, mCharaObject: { } m_chara } data)
        {
            icon.DisableAll();
            listener.Clicked = null;
            icon.SetLongTap(null);
            icon.SetTexture(0, true, TagLoadRequest);
            return;
        }
        icon.EnableFilter(data.greyedOut);
        if (m_viewNew)
            icon.EnableNew(data.isNew);
        icon.SetUltimateFrame(m_card.rarity, data.ultimate);
        icon.EnableUltimateFrame(data.ultimate >= 1);
        m_signs.Show(icon, m_card, m_chara);
        if (data.seasonTypes.Count > 0)
            icon.SetSeasonBadge(data.seasonTypes, false);
        icon.EnableSeasonBadge(data.seasonTypes.Count > 0);
        icon.SetTexture(data.path, true, TagLoadRequest);

        listener.Clicked = _ =>
        {
            if (data.greyedOut || onClick is null || icon.Request is not { IsDone: true })
                return;
            AppBasicCueSheet.ClickPlay();
            onClick(data.card_id);
        };
        icon.SetLongTap(onLongTap is null ? null : () =>
        {
            if (icon.Request is { IsDone: true })
                onLongTap?.Invoke(data.card_id);
        });
    }
}
