namespace K7.Game;

/// <summary>A card after it has grown: the player's record of it, and what the world says of its kind.</summary>
public sealed class AfterCardData
{
    public AfterCardData(long cardNum)
    {
        UCardData = SysUser.GetCardObject(cardNum)!;
        MCardData = SysMaster.GetCardObject(UCardData.card_id)!;
    }

    public UCardObject UCardData { get; }

    public MCardObject MCardData { get; }

    public long CardNum => UCardData.card_no;

    public int CardId => UCardData.card_id;

    public int CardLevel => UCardData.card_level;

    public uint CardExp => UCardData.card_exp;

    public int StarSkillLevel => UCardData.star_level;

    public int StarSkillExp => UCardData.star_exp;

    public int Ultimate => UCardData.ultimate;

    /// <summary>How many trainings it has had.</summary>
    public int Special => UCardData.specialtraining;

    public int CharaId => MCardData.chara_id;

    public int Bloom => MCardData.bloom;

    public int Rarity => MCardData.rarity;

    public int? StarSkillId => MCardData.skill_star_id;

    public int CardMaxLevel => SysMaster.GetCardMaxLevel(CardId, Ultimate);

    public int StarSkillMaxLevel => MemberStagingLevelUpAnimation.starSkillLevelMax(StarSkillId);

    public string CardName => SysString.GetCardName(CardId);

    public string CharaName => SysString.GetCharaFullName(CharaId);
}
