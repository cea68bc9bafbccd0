namespace K7.Game;

/// <summary>A card of the player's, with what card it is, whose it is, and what it can't be chosen for.</summary>
public sealed class MemberCardData
{
    public UCardObject uCardObj { get; private set; } = null!;

    public MCardObject mCardData { get; private set; } = null!;

    public MCharaObject mCharaData { get; private set; } = null!;

    /// <summary>The last level of its lead skill; 0 when it has none.</summary>
    public int StarLevelMax { get; private set; }

    public GrayedOutData grayedOutData { get; set; } = new();

    public long CardNo => uCardObj.card_no;

    public int CardId => mCardData.card_id;

    public int CharaId => mCardData.chara_id;

    public int Rarity => mCardData.rarity;

    public int Bloom => mCardData.bloom;

    public int BloomGroupId => mCardData.bloom_group_id;

    public int? StarId => mCardData.skill_star_id;

    public int Ultimate => uCardObj.ultimate;

    public int Favorite => uCardObj.favorite_flag;

    public int StarLevel => uCardObj.star_level;

    public int CardLevel => uCardObj.card_level;

    public int Specialtraining => uCardObj.specialtraining;

    public int CharaType => mCharaData.chara_type;

    public int LevelMax => SysMaster.GetCardMaxLevel(CardId, Ultimate);

    /// <summary>Whether cards of such a character only serve others, or are there to be sold.</summary>
    public static bool IsMaterial(int? charaType) =>
        (Sys.CharaType?)charaType is Sys.CharaType.ExpOthers or Sys.CharaType.SkillOthers or Sys.CharaType.SellOthers;

    public static int gatStarSkillLevelMax(int? skillStarId) =>
        skillStarId is null ? 0 : MemberCardDataManager.SkillStarDataSet?.MaxLevel(skillStarId) ?? 0;

    public MemberCardData ConvertMemberCardData(long cardNum) => ConvertMemberCardData(SysUser.GetCardObject(cardNum)!);

    public MemberCardData ConvertMemberCardData(UCardObject uCardObj_)
    {
        uCardObj = uCardObj_;
        mCardData = SysMaster.GetCardObject(uCardObj.card_id)!;
        mCharaData = SysMaster.GetCharaObject(mCardData.chara_id)!;
        StarLevelMax = gatStarSkillLevelMax(StarId);
        return this;
    }
}
