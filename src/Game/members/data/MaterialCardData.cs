namespace K7.Game;

/// <summary>A stack of practice cards, and how many of it are chosen for a level up.</summary>
public sealed class MaterialCardData(UCardMaterialObject m_uCardMaterial)
{
    private readonly MCardObject m_mCardData = SysMaster.GetCardObject(m_uCardMaterial.card_id)!;
    private readonly MCharaObject m_mCharaData = SysMaster.GetCharaObjectFromCardID(m_uCardMaterial.card_id)!;

    public int SelectNum { get; set; }

    public int CardId => m_uCardMaterial.card_id;

    public int Num => m_uCardMaterial.num;

    /// <summary>How many the player has, of how many a stack can hold.</summary>
    public string HeldText => $"{Num}/999";

    public int CharaId => m_mCardData.chara_id;

    public int charaType => m_mCharaData.chara_type;

    public int attrType => m_mCardData.attr_type;

    public int rarity => m_mCardData.rarity;

    /// <summary>The commonest cards are of no use once the level up reaches the last level.</summary>
    public bool LevelMaxFlag => rarity == (int)Sys.Rarity.N && MemberManager.Instance?.levelUpSelectData is { IsLevelMax: true };
}
