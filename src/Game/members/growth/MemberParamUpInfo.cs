/*
 * Works out what a number of training steps does to a card and what they take, and shows it.
 * SetBaseCard stores the card with its master data and goes back to one step; SetParamUpCount then
 * rewrites the labels, items and coins and sets isEnoughItem and isEnoughCoin. CanSetParamUpCount
 * answers for another count without changing any of that. The static methods work from their
 * arguments and the player's data, not from the chosen card.
 */
using K7.Engine.Graphics;
using static K7.Game.SysString;

namespace K7.Game;

/// <summary>What a card will be after so many steps of training, and the items and coins that they take.</summary>
public sealed class MemberParamUpInfo : Component
{
    /// <summary>
    /// Limits the trainings of a card in total, not those of one visit: a card trained once can
    /// take two more.
    /// </summary>
    public const int MostSteps = 3;
    public const int m_kItemMaxCount = 4;
    public const int m_kDafaultParamUpCount = 1;

    [Authored] private MemberCardHead m_head = null!;
    [Authored] private MemberCoinLine m_coins = null!;
    [Authored] private Label m_labelIconNum = null!;
    [Authored] private Label m_labelAdlibNum = null!;
    [Authored] private Picture[] m_imgItemList = [];
    [Authored] private Label[] m_labelItemNumList = [];
    /// <summary>
    /// Set together with m_baseMCardObj in SetBaseCard, so the two always speak of the same card.
    /// </summary>
    private UCardObject? m_baseUCardObj;
    private MCardObject? m_baseMCardObj;

    public int currentParamUpCount { get; private set; }

    /// <summary>
    /// Like isEnoughCoin, holds for the count last given to SetParamUpCount.
    /// </summary>
    public bool isEnoughItem { get; private set; }

    public bool isEnoughCoin { get; private set; }

    /// <param name="step">From 1.</param>
    public static ItemEventInfoObject[] NeedsOf(MCardObject card, int step) => (step switch
    {
        1 => card.specialtraining1,
        2 => card.specialtraining2,
        3 => card.specialtraining3,
        _ => null,
    })?.item_event_info ?? [];

    /// <summary>What the card's next steps take together, in the order in which they name it.</summary>
    public static List<ItemData> getConsumeItemDataSetList(UCardObject? card, MCardObject? master, int count) =>
        card is null || master is null ? [] :
        [
            .. from step in Enumerable.Range(card.specialtraining + 1, count)
               from need in NeedsOf(master, step)
               where need.option_id is not null
               group need.num by need.option_id!.Value into item
               select new ItemData(item.Key, item.Sum(), SysUser.GetItemNum(item.Key)),
        ];

    /// <summary>The trainings done and the ad-lib's level, before and after.</summary>
    public static void WriteSteps(Label training, Label adlib, int before, int after)
    {
        training.Write(GrowthTexts.Steps(before, after, MostSteps));
        adlib.Write(GrowthTexts.Steps(
            SysUser.GetAdlibSkillLevel(before), SysUser.GetAdlibSkillLevel(after), SysUser.GetAdlibSkillLevel(MostSteps)));
    }

    /// <param name="card">Nothing empties the panel.</param>
    public void SetBaseCard(UCardObject? card)
    {
        (m_baseUCardObj, m_baseMCardObj) = (card, card is null ? null : SysMaster.GetCardObject(card.card_id));
        m_head.Show(card, MemberCardHead.Belt.Training);
        // Reads the pair stored above, so it has to come last.
        SetParamUpCount(m_kDafaultParamUpCount);
    }

    /// <summary>
    /// Takes the count as given. The range is kept by the caller, which asks CanSetParamUpCount
    /// before it offers a higher one.
    /// </summary>
    public void SetParamUpCount(int count)
    {
        currentParamUpCount = count;
        if (m_baseUCardObj is { specialtraining: var done })
            WriteSteps(m_labelIconNum, m_labelAdlibNum, done, done + count);
        else
            m_labelIconNum.Text = m_labelAdlibNum.Text = GrowthTexts.Steps(0, 0, 0);
        setItem(getConsumeItemDataSetList(m_baseUCardObj, m_baseMCardObj, count));
        isEnoughCoin = m_coins.Show(CostOf(count));
    }

    /// <summary>Whether the card has so many steps left, and the player can pay for them.</summary>
    public bool CanSetParamUpCount(int count) => m_baseUCardObj?.specialtraining + count <= MostSteps
        && getConsumeItemDataSetList(m_baseUCardObj, m_baseMCardObj, count).TrueForAll(item => item.IsEnough)
        && CostOf(count) <= SysUser.CoinCount;

    /// <summary>
    /// Counts from the step after those already done: with one training done and a count of 2, the
    /// range is 2, 3 and both prices are added. The master data must exist whenever a card is set.
    /// </summary>
    private int CostOf(int count) => m_baseUCardObj is null ? 0 : Enumerable.Range(m_baseUCardObj.specialtraining + 1, count)
        .Sum(step => CardGrowth.TrainingCoins(SysMaster.Growth, m_baseMCardObj!.rarity, step));

    private void setItem(List<ItemData> items)
    {
        // An empty list counts as enough, so this is true without a card; the train button
        // therefore tests for a card as well.
        isEnoughItem = items.Take(m_kItemMaxCount).All(item => item.IsEnough);
        foreach (var (i, picture) in m_imgItemList.Index())
        {
            // Null for a slot beyond the items needed. Such a slot gets the picture for id 0, no
            // tap and an empty label, which also wipes what an earlier card left there.
            var item = items.ElementAtOrDefault(i);
            picture.Texture = AppResourceManager.Load<Texture>(SysPath.GetItem(item?.itemId ?? 0), AppSceneMember.TagName);
            picture.Object.OnTap(item is null ? null : () => MemberDialogManager.Instance!.ParamUpItemDialogOpen(item.itemId));
            // Shares its index with the pictures, so there must be a label for each of them. Only
            // the number held takes the warning colour; holding 2 of 5 colours the 2 and not the
            // 5.
            m_labelItemNumList[i].Write(item is null
                ? ""
                : $"{(item.IsEnough ? LabelColor_Black : LabelColor_Warning)}{item.posItem}{LabelColor_Black}/{item.needItem}");
        }
    }

    /// <param name="posItem">How many the player has.</param>
    public sealed record ItemData(int itemId, int needItem, int posItem)
    {
        public bool IsEnough => posItem >= needItem;
    }
}
