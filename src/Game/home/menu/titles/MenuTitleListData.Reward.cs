/*
 * Turns a reward's type, option and number into the text and icon that stand for it.
 * MenuTitleListData.rewardBody calls GetRewardName, which fetches name, amount and unit separately
 * and has rewardName join them in a localized pattern.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>How the reward of a title is named and pictured.</summary>
public sealed partial class MenuTitleListData
{
    public static class Reward
    {
        public const string kNoItem = "[323232FF]-";

        public sealed record RewardString(string rewardName, string rewardSuffix);

        public static bool IsTypeMusic(int itemType) => itemType == (int)Sys.ItemType.Music;

        public static string GetName(int itemType, int? optionId) =>
            SysString.GetRewardItem(itemType, optionId, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);

        public static string GetRewardNum(int itemType, int? optionId, int num) =>
            SysString.GetRewardNum(itemType, num, optionId);

        public static string GetSuffix(int itemType, int? optionId) => SysString.GetRewardUnit(itemType, optionId);

        /// <summary>
        /// The number is tested first, so a title without a reward, which create gives type 0 and
        /// number 0, becomes the dash without any lookup.
        /// </summary>
        public static string GetRewardName(int itemType, int? optionId, int num) => num < 1
            ? kNoItem
            : rewardName(GetName(itemType, optionId), GetRewardNum(itemType, optionId, num), GetSuffix(itemType, optionId));

        /// <summary>
        /// An empty amount is written as 1, so the pattern's second place is never blank.
        /// </summary>
        public static string rewardName(string name, string body, string unit) => SysString.Format(
            SysString.GetTitleList(FixedStringAppStringTitleList.ID.Tl_InfoSet01), name, body == "" ? "1" : body, unit);

        public static Texture? GetIcon(int itemType, int? optionId, string tagName) =>
            AppResourceManager.Load<Texture>(SysPath.GetIcon(itemType, optionId), tagName);
    }
}
