/*
 * Turns present-box rewards into display text. It looks up strings of the Present category, words
 * single rewards, and totals whole lists into one line per reward group. Lists of either server
 * type are first reduced to RewardData rows by RewardAdapter, then Sum groups them with
 * GetRewardGroup and words each group through WordsOf. FilterList stands apart from this: it
 * splits a list into kept and rejected rows, and its list is the only state here that changes.
 */
using K7.Engine.Graphics;
using TovarLib;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using TextId = K7.Game.FixedStringAppStringPresent.ID;
using Type = K7.Game.Sys.ItemType;

namespace K7.Game;

/// <summary>The words of the present box.</summary>
public static class PresentString
{
    /// <summary>
    /// Falls back to an empty string when the manager or its text is missing, so callers can format
    /// and join without a null check.
    /// </summary>
    public static string Get(TextId id) =>
        FixedStringManager.Instance?.GetString(FixedStringAppCategory.ID.Present, (int)id) ?? "";

    /// <summary>Tells what was taken, or has expired.</summary>
    public static class Reward
    {
        /// <summary>
        /// Coarser than the item type, because it is the key by which Sum adds up amounts.
        /// Numbering starts at 1, so a default value of 0 names no group.
        /// </summary>
        public enum RewardGroup
        {
            Diamond = 1,
            Coin,
            FriendPoint,
            Card,
            VotePoint,
            TrackPoint,
            Item,
        }

        public enum AcceptType
        {
            One,
            All,
        }

        public static string GetName(int itemType, int? optionId) => RewardWords.Name(itemType, optionId);

        public static string GetSuffix(int itemType, int? optionId) => SysString.GetRewardUnit(itemType, optionId);

        /// <summary>
        /// A null or empty path skips the load and gives null, so callers must cope with having no
        /// icon.
        /// </summary>
        public static Texture? GetIcon(int itemType, int? optionId, string tag) =>
            SysPath.GetIcon(itemType, optionId) is { Length: > 0 } path ? AppResourceManager.Load<Texture>(path, tag) : null;

        /// <summary>
        /// The arguments go in as name, number, unit for either text, so both strings have to keep
        /// their placeholders in that order.
        /// </summary>
        public static string GetRewardName(int itemType, int? optionId, int num, AcceptType type) => SysString.Format(
            Get(type == AcceptType.One ? TextId.Pr_Dialog_Text01 : TextId.Pr_Dialog_Text03),
            GetName(itemType, optionId), num, GetSuffix(itemType, optionId));

        public static string GetRewardAll(BoxItemListObject[] list) => Sum(RewardAdapter.GetList(list));

        public static string GetRewardAll(ItemEventInfoObject[] list) => Sum(RewardAdapter.GetList(list));

        public static string GetRewardTimeOver(BoxItemListObject[] list) => GetRewardAll(list);

        public static string GetRewardTimeOver(ItemEventInfoObject[] list) => GetRewardAll(list);

        /// <summary>
        /// Types that aren't listed end up in Item, and so do numbers without an enum member, since
        /// the cast doesn't check them.
        /// </summary>
        public static RewardGroup GetRewardGroup(int itemType) => (Type)itemType switch
        {
            Type.FreeDiamond => RewardGroup.Diamond,
            Type.Coin => RewardGroup.Coin,
            Type.FriendPoint => RewardGroup.FriendPoint,
            Type.Card or Type.TrainingCard => RewardGroup.Card,
            Type.VotePoint => RewardGroup.VotePoint,
            Type.TrackPoint => RewardGroup.TrackPoint,
            _ => RewardGroup.Item,
        };

        /// <summary>
        /// Groups come out in the order in which they first appear: 100 coins, 1 card and 50 coins
        /// give a line for 150 coins, then one for 1 card. The wording belongs to the group, so 2
        /// of one item and 3 of another read as 5 of the common item word. Amounts are widened to
        /// long before adding, so a total may pass the int range. An empty list gives an empty
        /// string.
        /// </summary>
        private static string Sum(List<RewardData> rewards) => string.Join('\n',
            from reward in rewards
            group (long)reward.num by GetRewardGroup(reward.itemType) into counts
            let words = WordsOf(counts.Key)
            select SysString.Format(
                Get(TextId.Pr_Dialog_Text03), SysString.GetCommon(words.Name), counts.Sum(), SysString.GetCommon(words.Unit)));

        private static (CommonId Name, CommonId Unit) WordsOf(RewardGroup group) => group switch
        {
            RewardGroup.Diamond => (CommonId.FreeDiamond, CommonId.UnitPiece),
            RewardGroup.Coin => (CommonId.Coin, CommonId.UnitSheet),
            RewardGroup.FriendPoint => (CommonId.FriendPoint, CommonId.UnitPt),
            RewardGroup.Card => (CommonId.Card, CommonId.UnitSheet),
            RewardGroup.VotePoint => (CommonId.YellPt_01, CommonId.UnitPt),
            RewardGroup.TrackPoint => (CommonId.TrackPt_01, CommonId.UnitPt),
            _ => (CommonId.Item, CommonId.UnitPiece),
        };

        public sealed record RewardData(int itemType, int? optionId, int num);

        public static class RewardAdapter
        {
            public static List<RewardData> GetList(BoxItemListObject[] list) =>
                [.. list.Select(row => new RewardData(row.type, row.option_id, row.num))];

            public static List<RewardData> GetList(ItemEventInfoObject[] list) =>
                [.. list.Select(row => new RewardData(row.type, row.option_id, row.num))];
        }
    }

    /// <summary>Narrows a copy of a list step by step.</summary>
    public sealed class FilterList<T>(IEnumerable<T> list)
    {
        private List<T> m_list = [.. list];

        /// <summary>
        /// Rejected rows are reported at once, in list order, before this returns; with no handler
        /// they just drop out. Later steps see only the survivors, so a row is rejected by one step
        /// at most. With 1, 2, 3, 4 and a test for even numbers, the handler hears 1 and 3, and 2
        /// and 4 stay.
        /// </summary>
        public FilterList<T> Where(Func<T, bool> predicate, Action<T>? rejected)
        {
            // The lookup tests each row once, and a missing key gives an empty sequence, so it
            // also works when all rows pass or none do.
            var parts = m_list.ToLookup(predicate);
            foreach (var other in parts[false])
                rejected?.Invoke(other);
            m_list = [.. parts[true]];
            return this;
        }

        public void End(Action<T> action) => m_list.ForEach(action);
    }
}
