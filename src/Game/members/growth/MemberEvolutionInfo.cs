/*
 * Shows the level cap, the bloom step and the coin price of a card before and after it blooms with
 * the partners chosen so far. Init binds the card and has to come first, since the other methods
 * read the stored pair. SetInfo then works out all three from the number of partners and leaves
 * the verdict on the coins in hasEnoughCoin.
 */
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>What a card will be after its bloom, and what that costs.</summary>
public sealed class MemberEvolutionInfo : Component
{
    [Authored] private MemberCardHead m_head = null!;
    [Authored] private MemberCoinLine m_coins = null!;
    [Authored] private Label m_labelLevel = null!;
    [Authored] private Label m_labelIconNum = null!;
    [Authored] private Label m_labelText = null!;
    private UCardObject m_baseUCardObj = null!;
    private MCardObject m_baseMCardObj = null!;

    public bool hasEnoughCoin { get; private set; }

    /// <summary>How many partners the card can take.</summary>
    public int bloomableCount => Sys.BloomCountMax - m_baseMCardObj.bloom;

    public void Init(UCardObject baseUCardObj, MCardObject baseMCardObj)
    {
        (m_baseUCardObj, m_baseMCardObj) = (baseUCardObj, baseMCardObj);
        m_head.Show(baseUCardObj, MemberCardHead.Belt.Evolution);
    }

    public void BaseCardUpdate(UCardObject uBaseCardObj, MCardObject baseMCardObj)
    {
        if (uBaseCardObj.card_no == m_baseUCardObj.card_no)
            Init(uBaseCardObj, baseMCardObj);
    }

    public void SetInfo(List<UCardObject> partnerUCardObjList)
    {
        var (card, kind, count) = (m_baseUCardObj, m_baseMCardObj, partnerUCardObjList.Count);
        // Null if the group has no stage so far up; the cap after the bloom is then shown as the
        // present one.
        var bloomed = SysMaster.GetBloomGroupCardObjectList(kind.bloom_group_id).Find(stage => stage.bloom == kind.bloom + count);
        m_labelLevel.Write(GrowthTexts.Cap(card.card_level, CapOf(kind), CapOf(bloomed ?? kind)));
        m_labelIconNum.Write(GrowthTexts.Steps(kind.bloom, kind.bloom + count, Sys.BloomCountMax));
        m_labelText.Write(SysString.GetMember(count > 0 && kind.bloom == 0 ? Text.Mb_Evo_Text01 : Text.Mb_Evo_Text02));
        // Stages are priced one by one: at bloom 0 with two partners the range is 1, 2 and both
        // prices are added. With no partner it is empty and the sum is 0.
        hasEnoughCoin = m_coins.Show(
            Enumerable.Range(kind.bloom + 1, count).Sum(stage => CardGrowth.BloomCoins(SysMaster.Growth, kind.rarity, stage)));

        int CapOf(MCardObject stage) => SysMaster.GetCardMaxLevel(stage.card_id, card.ultimate);
    }
}
