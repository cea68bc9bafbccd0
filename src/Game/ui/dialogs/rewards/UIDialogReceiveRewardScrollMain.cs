/*
 * Sums up rewards by category and shows one line of text for each. Init prepares the empty list
 * and keeps the tag; ResetScrollView then rebuilds the totals and the texts and starts the scroll
 * view again with one index per line. The view hands such an index back through insideCallBack,
 * which looks up the text, so the indices and m_rewardTextList have to stay in step.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using Type = K7.Game.Sys.ItemType;

namespace K7.Game;

/// <summary>A list of rewards with a line for each kind, in the order in which the kinds first occur.</summary>
public sealed class UIDialogReceiveRewardScrollMain : CommonCamScrollView
{
    private const string ItemPath = UIDialogManagerBase.UI_DIALOG_PREFAB_PATH + "DialogContM_ReceiveReward_Item.prefab";

    [Part("Label_Text")] private Label? m_labelUIText;
    private readonly List<string> m_rewardTextList = [];
    private string m_tagName = "";

    public enum kRewardCategory
    {
        PremiumMedal,
        FreeDiamond,
        Item,
        Coin,
        PlatinumTicket,
        Music,
        Card,
        FriendPoint,
    }

    /// <summary>How many there are of each kind.</summary>
    public Dictionary<kRewardCategory, int> rewardCategoryAndCountDictionary { get; } = [];

    public void Init(string tagName)
    {
        m_tagName = tagName;
        // Starts without entries, as no rewards are known yet.
        OnStart(ItemPath, [], tagName);
    }

    public void SetUIText(string? text) => m_labelUIText?.Write(text);

    public void ResetScrollView(IReadOnlyCollection<Sys.RewardItem> rewardItemList)
    {
        rewardCategoryAndCountDictionary.Clear();
        m_rewardTextList.Clear();
        // GroupBy keeps the order of first occurrence and yields each category once, so the Add
        // below can't meet a duplicate key. Coins 100, a card 1 and coins 50 give the lines Coin
        // 150 and Card 1.
        foreach (var group in rewardItemList.GroupBy(CategoryOf))
        {
            // Sum throws on overflow rather than wrapping round.
            var count = group.Sum(item => item.num);
            var (name, unit) = TextsOf(group.Key);
            rewardCategoryAndCountDictionary.Add(group.Key, count);
            m_rewardTextList.Add(
                $"{SysString.LabelColor_Black}{name} x{SysString.LabelColor_Positive}{count}{SysString.LabelColor_Black}{unit}");
        }
        // Comes after the texts are complete, because the indices from 0 to count - 1 are
        // positions in that list. No rewards give an empty list.
        OnStart(ItemPath, [.. Enumerable.Range(0, m_rewardTextList.Count)], m_tagName);
    }

    /// <summary>
    /// An item object without the line component is passed over.
    /// </summary>
    protected override void insideCallBack(int index, SceneObject itemObject) =>
        itemObject.GetComponent<UIDialogReceiveRewardScrollItemMain>()?.SetText(m_rewardTextList[index]);

    protected override void outsideCallBack(int index, SceneObject itemObject)
    {
    }

    /// <summary>
    /// The option id matters only for OthersItem, where two ids have categories of their own.
    /// Everything else unmatched falls into Item, so 2 of one such item and 3 of another become a
    /// single line with 5.
    /// </summary>
    private static kRewardCategory CategoryOf(Sys.RewardItem item) => ((Type)item.type, item.option_id) switch
    {
        (Type.FreeDiamond, _) => kRewardCategory.FreeDiamond,
        (Type.Coin, _) => kRewardCategory.Coin,
        (Type.FriendPoint, _) => kRewardCategory.FriendPoint,
        (Type.Card, _) => kRewardCategory.Card,
        (Type.Music, _) => kRewardCategory.Music,
        (Type.OthersItem, Sys.ItemID.PlatinumTicket) => kRewardCategory.PlatinumTicket,
        (Type.OthersItem, Sys.ItemID.PremiumMedal) => kRewardCategory.PremiumMedal,
        _ => kRewardCategory.Item,
    };

    /// <summary>
    /// The last arm serves Item, and a new category without an arm would be named as Item too.
    /// </summary>
    private static (string Name, string Unit) TextsOf(kRewardCategory category) => category switch
    {
        kRewardCategory.PremiumMedal => (SysString.GetItemName(Sys.ItemID.PremiumMedal), SysString.UnitSheet),
        kRewardCategory.FreeDiamond => (SysString.FreeDiamond, SysString.UnitPiece),
        kRewardCategory.Coin => (SysString.Coin, SysString.UnitSheet),
        kRewardCategory.PlatinumTicket => (SysString.GetItemName(Sys.ItemID.PlatinumTicket), SysString.UnitSheet),
        kRewardCategory.Music => (SysString.Music, SysString.GetCommon(CommonId.UnitMusic)),
        kRewardCategory.Card => (SysString.Card, SysString.UnitSheet),
        kRewardCategory.FriendPoint => (SysString.FriendPoint, SysString.UnitPt),
        _ => (SysString.Item, SysString.UnitPiece),
    };
}
