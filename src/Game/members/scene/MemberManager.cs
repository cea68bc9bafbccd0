using K7.Engine.Input;
using TovarLib;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>What the sub-screens of one visit share: limits, decks, the card that is being worked on, and a few rules.</summary>
public sealed class MemberManager : MonoSingleton<MemberManager>
{
    /// <summary>So many actors stay in the troupe, whatever leaves it.</summary>
    public const int MinCardCount = 6;

    /// <summary>What the ultimate evolution uses up.</summary>
    public const int UltimateItemId = 59;

    private List<MEventBoostCardObject>? m_mEventBoostObjList;
    private UCardObject? m_uCardObj;

    public enum BtnGrayedOutType
    {
        OFF,
        ON,
    }

    /// <summary>The kind of unit that is being edited.</summary>
    public Sys.UnitType selectUnit { get; set; }

    /// <summary>The unit of the lesson that isn't finished; 0 when there is none.</summary>
    public int continueDeckNo { get; private set; }

    /// <summary>The keys that the icons of the level-up lists tell themselves; with all others they tell the level.</summary>
    public Dictionary<SortType, SortType> levelUpSortType { get; } = new SortType[]
    {
        SortType.BloomCount, SortType.SpecialTrainingLevel, SortType.CardIntimacy, SortType.Total, SortType.Comedy,
        SortType.Action, SortType.Serious,
    }.ToDictionary(key => key);

    /// <summary>The partners that are chosen, while the level-up screen is open.</summary>
    public LevelUpSelectData? levelUpSelectData { get; set; }

    public UserObject UserData => SysUser.Instance;

    // Replies replace these arrays whole, so a deck is looked up for each edit.
    public UDeckLessonObject[]? LessonUnitData
    {
        get => UserData.u_deck_lesson;
        set => UserData.u_deck_lesson = value;
    }

    public UDeckPerformanceObject[]? PerformanceUnitData
    {
        get => UserData.u_deck_performance;
        set => UserData.u_deck_performance = value;
    }

    public UDeckBattleObject[]? BattleUnitData
    {
        get => UserData.u_deck_battle;
        set => UserData.u_deck_battle = value;
    }

    public UDeckFavoriteObject[]? FavoriteUnitData
    {
        get => UserData.u_deck_favorite;
        set => UserData.u_deck_favorite = value;
    }

    public UDeckWorkspotObject[]? WorkSpotUnitData
    {
        get => UserData.u_deck_workspot;
        set => UserData.u_deck_workspot = value;
    }

    public List<MEventBoostCardObject> MEventBoostObjList =>
        m_mEventBoostObjList ??= [.. SysMaster.Instance.m_event_boost_card ?? []];

    public int MaxPossessionMember => SysUser.CardCountMax;

    public int MemberCardCount => MemberCardDataManager.Instance!.memberCardDataList.Count;

    public int MaxPossessionStorage => SysMaster.InstanceLowData?.user?.card_storage_count_max ?? 0;

    public int StorageCardCount => MemberCardDataManager.Instance!.storageCardDataList.Count;

    public int PossessionCoin => SysUser.CoinCount;

    /// <summary>Greys a button out or brings it back; while it is grey it takes no taps.</summary>
    public static void ButtonGrayedOutSet(SceneObject? btn, SceneObject? label, SceneObject? btnBase, BtnGrayedOutType type)
    {
        if (btn?.GetComponent<BoxCollider>() is { } collider)
            collider.Enabled = type == BtnGrayedOutType.OFF;
        if (label?.GetComponent<UILabelColorContainer>() is { } letters)
            letters.ApplyColorIndex = (int)type;
        if (btnBase?.GetComponent<WidgetColorContainer>() is { } face)
            face.ApplyColorIndex = (int)type;
    }

    public void SaveCardNum(UCardObject? uCardObj) => m_uCardObj = uCardObj;

    public UCardObject? LoadUCardObj() => m_uCardObj;

    public int StarSkillLevelMax(int? skillStarId) => MemberCardData.gatStarSkillLevelMax(skillStarId);

    /// <summary>
    /// Whether too few actors would be left without the chosen cards. Cards that only serve others don't count.
    /// </summary>
    public bool CheckMinCardCout(IEnumerable<UCardObject?> allCards, IEnumerable<UCardObject?> selectCards)
    {
        var leaving = selectCards.Select(card => card?.card_no).ToHashSet();
        return allCards.Count(card => card is not null && !leaving.Contains(card.card_no)
            && !MemberCardData.IsMaterial(SysMaster.GetCharaObjectFromCardID(card.card_id)?.chara_type)) < MinCardCount;
    }

    protected override void Begin()
    {
        lessonContinue();
        MemberCardDataManager.Instance!.CreateCardData();
        IsResting = true;
    }

    private void lessonContinue() => continueDeckNo = UserData.u_continue?.continue_main?.use_deck_no ?? 0;
}
