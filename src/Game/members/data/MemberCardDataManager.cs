using CharaType = K7.Game.Sys.CharaType;
using UnitType = K7.Game.Sys.UnitType;

namespace K7.Game;

/// <summary>
/// The player's cards as the troupe's screens see them: in the troupe, in storage and in stacks, each with what it can't be
/// chosen for. They are built once for a visit, and whoever changes cards brings the lists up to date. Replies replace the
/// player's rows, so cards are told apart by their numbers.
/// </summary>
public sealed class MemberCardDataManager : MonoSingleton<MemberCardDataManager>
{
    public const string PathStarAsset = "ScriptableObject/Skill/SkillStar.asset";
    public const int FavoritLock = 1;

    private const int LastBloom = 2, LastTraining = 3;

    private readonly List<UCardObject> m_lessonRibbonList = [];
    private readonly List<UCardObject> m_leadRibbonList = [];
    private readonly List<UCardObject> m_setRibbonList = [];
    private readonly List<UCardObject> m_favoriteRibbonList = [];
    private SkillStarDataSet? m_skillStarDataSet;

    public enum MaterialCardType
    {
        Exp,
        Skill,
        All,
    }

    public enum SelectRarity
    {
        None,
        N,
        R,
        SR,
    }

    public static SkillStarDataSet? SkillStarDataSet => Instance is { } cards
        ? cards.m_skillStarDataSet ??= AppResourceManager.Load<SkillStarDataSet>(PathStarAsset, AppSceneMember.TagName)
        : null;

    public List<MemberCardData> memberCardDataList { get; private set; } = [];

    public List<MaterialCardData> materialCardDataList { get; private set; } = [];

    public List<MemberCardData> storageCardDataList { get; private set; } = [];

    /// <summary>Whether the next sort takes the list back to its start.</summary>
    public bool refreshPos { get; set; }

    public List<UCardObject>? LessonRibbonList => UnlessStorage(m_lessonRibbonList);

    public List<UCardObject>? LeadRibbonList => UnlessStorage(m_leadRibbonList);

    public List<UCardObject>? SetRibbonList => UnlessStorage(m_setRibbonList);

    public List<UCardObject>? FavoriteRibbonList => UnlessStorage(m_favoriteRibbonList);

    /// <summary>Up to 20 practice cards by what card they are: the rarest first, and of those the weakest.</summary>
    /// <param name="baseSumAttr_">Whether to take those of the base card's attribute, or all the others.</param>
    public static List<int> MaterialRecommeded(
        Sys.AttrType baseCardAttrType_, MaterialCardType materialCardType_, SelectRarity selectRarity_, bool baseSumAttr_) =>
    [
        .. CreateMaterialCardData()
            .Where(stack => (materialCardType_, (CharaType)stack.charaType)
                is (MaterialCardType.Exp or MaterialCardType.All, CharaType.ExpOthers)
                or (MaterialCardType.Skill or MaterialCardType.All, CharaType.SkillOthers))
            .Where(stack => selectRarity_ == SelectRarity.None
                || selectRarity_ <= SelectRarity.SR && stack.rarity == (int)selectRarity_)
            .Where(stack => stack.attrType == (int)baseCardAttrType_ == baseSumAttr_)
            .OrderByDescending(stack => stack.rarity)
            .ThenBy(stack => SysMaster.GetCardParamator(stack.CardId, 1, 0, null) is var (comedy, action, serious)
                ? comedy + action + serious
                : 0)
            .SelectMany(stack => Enumerable.Repeat(stack.CardId, stack.Num))
            .Take(LevelUp.MostMaterials),
    ];

    public void CreateCardData()
    {
        RibbonSet();
        memberCardDataList = CheckSumBloomGroupCardList(
            [.. (SysUser.Instance.u_card ?? []).Select(card => new MemberCardData().ConvertMemberCardData(card))]);
        materialCardDataList = CreateMaterialCardData();
    }

    public void CreateCardDataSotrage()
    {
        storageCardDataList = [];
        storageCardDataList.Add(ApiCommManager.Instance?.DataStoreReader.CardstorageList?.body?.u_card_storage ?? []);
    }

    /// <summary>Finds out anew which cards stand in which units.</summary>
    public void RibbonSet()
    {
        Array.ForEach([m_lessonRibbonList, m_leadRibbonList, m_setRibbonList, m_favoriteRibbonList], cards => cards.Clear());
        foreach (var (type, deckNo) in MemberDecks.All)
            foreach (var (slot, cardNum) in MemberDecks.CardsOf(type, deckNo).Index())
            {
                var ribbons = type switch
                {
                    UnitType.Lesson when deckNo == MemberManager.Instance?.continueDeckNo => m_lessonRibbonList,
                    UnitType.Lesson or UnitType.Performance when slot == 0 => m_leadRibbonList,
                    UnitType.Favorite => m_favoriteRibbonList,
                    _ => m_setRibbonList,
                };
                if (cardNum is { } number && SysUser.GetCardObject(number) is { } card)
                    ribbons.Add(card);
            }
    }

    /// <summary>Says what the card can't be chosen for, by itself.</summary>
    public void GrayedOutMain(MemberCardData card) => GrayedOutMain(card, MemberDecks.CardsInUse(), CardsInLesson());

    /// <summary>
    /// Judges all the cards anew; one without a second of its kind among them can't bloom. Gives them by their groups.
    /// </summary>
    public List<MemberCardData> CheckSumBloomGroupCardList(List<MemberCardData> cards)
    {
        var (inUse, inLesson) = (MemberDecks.CardsInUse(), CardsInLesson());
        var groups = cards.CountBy(card => card.BloomGroupId).ToDictionary();
        foreach (var card in cards)
        {
            GrayedOutMain(card, inUse, inLesson);
            card.grayedOutData.evolutionBase |= groups[card.BloomGroupId] < 2;
        }
        return [.. cards.OrderBy(card => card.BloomGroupId)];
    }

    public void ResetSelectNum() => materialCardDataList.ForEach(stack => stack.SelectNum = 0);

    private static void GrayedOutMain(MemberCardData card, HashSet<long> inUse, long?[] inLesson)
    {
        var isMaterial = MemberCardData.IsMaterial(card.CharaType);
        var isKept = inUse.Contains(card.CardNo) || card.Favorite == FavoritLock;
        card.grayedOutData = new GrayedOutData
        {
            levelUpBase = isMaterial || card.StarLevel >= card.StarLevelMax && card.CardLevel >= card.LevelMax,
            levelUpPertner = isKept || card.CharaType == (int)CharaType.SellOthers,
            paramUp = isMaterial || card.Specialtraining >= LastTraining,
            evolutionBase = isMaterial || card.Bloom >= LastBloom || inLesson.Contains(card.CardNo),
            evolutionPertner = isMaterial || isKept,
            sale = isKept,
            listStorage = inUse.Contains(card.CardNo),
            evolutionUltimateBase = isMaterial || card.Rarity == (int)Sys.Rarity.N || card.Bloom < LastBloom || card.Ultimate == 1
                || Array.Exists(
                    SysMaster.Instance.m_bloom_group_ultimate_limited ?? [], row => row.bloom_group_id == card.BloomGroupId),
        };
    }

    private static long?[] CardsInLesson() =>
        SysUser.Instance.u_continue?.continue_main?.use_deck_no is { } deckNo ? MemberDecks.CardsOf(UnitType.Lesson, deckNo) : [];

    private static List<MaterialCardData> CreateMaterialCardData() =>
    [
        .. (SysUser.Instance.u_card_material ?? []).Select(row => new MaterialCardData(row))
            .OrderBy(stack => stack.CharaId).ThenByDescending(stack => stack.rarity).ThenBy(stack => stack.attrType),
    ];

    /// <summary>Stored cards stand in no unit.</summary>
    private static List<UCardObject>? UnlessStorage(List<UCardObject> ribbons) =>
        AppSceneMember.Instance is { ShowsStorage: true } ? null : ribbons;
}
