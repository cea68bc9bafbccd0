/*
 * Previews a full bloom: the items held against those needed, the level cap now and afterwards,
 * and the price in coins. Init reads the number of items once and empties the panel; SetInfo
 * reuses that number for each choice, so Init has to run first, and again to pick up a new count.
 * The result of the coin line stays in hasEnoughCoin.
 */
using static K7.Game.SysString;

namespace K7.Game;

/// <summary>What a card will be in full bloom, and what that costs.</summary>
public sealed class MemberEvolutionUltimateInfo : Component
{
    [Authored] private MemberCardHead m_head = null!;
    [Authored] private MemberCoinLine m_coins = null!;
    [Authored] private Label m_labelText = null!;
    [Authored] private Label m_labelLevel = null!;
    [Authored] private Label m_labelItemNum = null!;
    [Authored] private CommonButton m_btnUltimateCurry = null!;
    private int m_itemNum;

    public bool hasEnoughCoin { get; private set; }

    public void Init()
    {
        m_itemNum = SysUser.GetItemNum(MemberManager.UltimateItemId);
        SetInfo(null);
    }

    /// <param name="uCardObj">Nothing empties the panel.</param>
    public void SetInfo(UCardObject? uCardObj)
    {
        m_head.Show(uCardObj, MemberCardHead.Belt.Level);
        m_labelItemNum.Write($"{LabelColor_Black}{m_itemNum}/{(uCardObj is null ? 0 : 1)}");
        // A card without master data is treated like no card from here on: empty labels and a
        // price of 0.
        if (uCardObj is null || SysMaster.GetCardObject(uCardObj.card_id) is not { rarity: var rarity })
        {
            m_labelLevel.Write(GrowthTexts.Cap(0, 0, 0));
            m_labelText.Write("");
            hasEnoughCoin = m_coins.Show(0);
            return;
        }
        var cap = SysMaster.GetCardMaxLevel(uCardObj.card_id, uCardObj.ultimate);
        var more = SysMaster.GetValueIncreaseLevelByUltimate(rarity);
        // The gain depends on rarity alone and is added to the present cap: a cap of 60 with a
        // gain of 10 is passed on as 60 and 70.
        m_labelLevel.Write(GrowthTexts.Cap(uCardObj.card_level, cap, cap + more));
        m_labelText.Write(Format(GetMember(FixedStringAppStringMember.ID.Mb_InfoSet09), (Sys.Rarity)rarity, more));
        hasEnoughCoin = m_coins.Show(CardGrowth.UltimateCoins(SysMaster.Growth, rarity));
    }

    protected override void Wake() =>
        m_btnUltimateCurry.SetDelegate(_ => MemberDialogManager.Instance!.UltimateCurryInfoDialogOpen());
}
