/*
 * Names the kinds of reward and the numbered items, and answers small questions about them. A
 * RewardItem carries its kind as a plain int and, where needed, an option that says which card or
 * item is meant. The CheckItemType overloads compare such an int with ItemType, and IsLimitItem
 * builds on them to tell whether a reward is one of the items in ItemID.LimitArray. HasReward
 * stands apart and looks at an event's own reward data.
 */
namespace K7.Game;

/// <summary>What the player can have, and how it is used.</summary>
public static partial class Sys
{
    /// <summary>What a reward is. From 20 on its option says which one.</summary>
    public enum ItemType
    {
        /// <summary>
        /// The values are taken from Rules.ItemType, so a number changed there changes here too and
        /// casts from a stored int stay in step.
        /// </summary>
        FreeDiamond = Rules.ItemType.FreeDiamond,
        Coin = Rules.ItemType.Coin,
        FriendPoint = Rules.ItemType.FriendPoint,
        Card = Rules.ItemType.Card,
        Music = Rules.ItemType.Music,
        EventStory = Rules.ItemType.EventStory,
        Title = Rules.ItemType.Title,
        VotePoint = Rules.ItemType.VotePoint,
        VoiceSet = Rules.ItemType.VoiceSet,
        TrainingCardTicket = Rules.ItemType.TrainingCardTicket,
        TrainingCard = Rules.ItemType.TrainingCard,
        TrackPoint = Rules.ItemType.TrackPoint,
        ConsumeItem = Rules.ItemType.ConsumeItem,
        TrainingItem = Rules.ItemType.TrainingItem,
        OthersItem = Rules.ItemType.OthersItem,
    }

    /// <summary>
    /// Numbered by position from None = 0 to Others = 3; a name put in between would shift those
    /// after it.
    /// </summary>
    public enum ItemCategory { None, Consume, Training, Others }

    /// <summary>What using up an item brings.</summary>
    public enum ItemEffectType { None, LP, SP, EXP }

    public enum ItemOthersEffectType { None, ScoutLetter }

    /// <summary>Currencies where a screen shows them among items.</summary>
    public enum ItemParamCategory { None = 0, Diamond = 1, Coin = 2, friend = 3, Track = 95, Vote = 97 }

    /// <summary>
    /// Diamond follows as 2. No name has 0, so an unset value equals neither.
    /// </summary>
    public enum RecoverType { Item = 1, Diamond }

    public enum kExchangeCategory { Card = 1, Item, Voice }

    /// <summary>
    /// Compares plain numbers, so a type that the enum doesn't name is simply no match and throws
    /// nothing.
    /// </summary>
    public static bool CheckItemType(int type, ItemType checkType) => type == (int)checkType;

    /// <summary>
    /// An empty array gives false; a null one throws in Array.IndexOf.
    /// </summary>
    public static bool CheckItemType(int type, ItemType[] checkTypes) => Array.IndexOf(checkTypes, (ItemType)type) >= 0;

    /// <summary>
    /// Goes by the list, not by a range: 9 (Limit_Book_M) is found, 49 (Book_M) is not.
    /// </summary>
    public static bool IsLimitItem(int item_id) => ItemID.LimitArray.Contains(item_id);

    /// <summary>
    /// The kind is checked first because an option's meaning depends on it: a card with option 8
    /// must not pass for Limit_Book_S. A reward without an option is no limited item.
    /// </summary>
    public static bool IsLimitItem(RewardItem item) =>
        CheckItemType(item.type, ItemType.ConsumeItem) && item.option_id is { } id && IsLimitItem(id);

    /// <summary>
    /// Null info, a null array and an empty array all count as no reward.
    /// </summary>
    public static bool HasReward(ItemEventInfoRootObject? reward) => reward is { item_event_info.Length: > 0 };

    /// <summary>Items that the game's code knows, by their numbers in the item table.</summary>
    public static class ItemID
    {
        /// <summary>
        /// The numbers have gaps, from 15 to 30 or from 54 to 57, so a range check would let in
        /// numbers that have no name here.
        /// </summary>
        public const int Diamond = 1;
        public const int Coin = 2;
        public const int FriendPt = 3;
        public const int Onigiri = 4;
        public const int Bento = 5;
        public const int Manju = 6;
        public const int ManjuBox = 7;
        public const int Limit_Book_S = 8;
        public const int Limit_Book_M = 9;
        public const int Limit_Book_L = 10;
        public const int PremiumMedal = 11;
        public const int ChoiceMedal = 12;
        public const int PlatinumTicket = 13;
        public const int TicketMixID = 14;
        public const int BookmarkItemId = 15;
        public const int TicketSpringID = 30;
        public const int TicketSummerID = 31;
        public const int TicketAutumnID = 32;
        public const int TicketWinterID = 33;
        public const int Limit_Onigiri = 34;
        public const int Limit_Bento = 35;
        public const int Limit_Manju = 36;
        public const int Limit_ManjuBox = 37;
        public const int RevivalMedal_R = 38;
        public const int RevivalMedal_SR = 39;
        public const int RevivalMedal_SSR = 40;
        public const int ScoutLetter = 41;
        public const int ScoutLetterS = 42;
        public const int ChiceMedal_Sp_Su = 43;
        public const int ChiceMedal_Au_Wi = 44;
        public const int ChoiceMedal_Juniper = 45;
        public const int ChoiceMedal_Rafe = 46;
        public const int ChoiceMedal_Corin = 47;
        public const int Book_S = 48;
        public const int Book_M = 49;
        public const int Book_L = 50;
        public const int RevivalMedal_SpringBD = 51;
        public const int RevivalMedal_SummerBD = 52;
        public const int RevivalMedal_AutumnBD = 53;
        public const int RevivalMedal_WinterBD = 54;
        public const int kAnnivBookmark = 57;
        public const int kAnnivTape = 58;
        public const int kUltimateCurry = 59;
        public const int kAllDayTicket = 63;

        // Rewards that are no items, where a screen needs a number for them.
        public const int TrackID = 95;
        public const int Voice = 96;
        /// <summary>
        /// The same number as ItemParamCategory.Vote, just as TrackID 95 matches Track and 1 to 3
        /// match Diamond, Coin and friend. Change one side alone and the two disagree.
        /// </summary>
        public const int VoteID = 97;
        public const int TitleID = 98;
        public const int EventStoryID = 99;

        /// <summary>Items that expire.</summary>
        public static readonly IReadOnlyList<int> LimitArray =
            [Limit_Book_S, Limit_Book_M, Limit_Book_L, Limit_Onigiri, Limit_Bento, Limit_Manju, Limit_ManjuBox];
    }

    /// <summary>One thing of a list of rewards.</summary>
    public sealed class RewardItem
    {
        /// <summary>An <see cref="ItemType"/>.</summary>
        public int type;
        public int num;

        /// <summary>Which card, item or the like.</summary>
        public int? option_id;

        /// <summary>
        /// Leaves type and num at 0 and option_id null, so the fields have to be filled afterwards.
        /// </summary>
        public RewardItem()
        {
        }

        /// <summary>
        /// Stores the values as given; neither the type nor the amount is checked.
        /// </summary>
        public RewardItem(int type, int num, int? option_id) => (this.type, this.num, this.option_id) = (type, num, option_id);
    }
}
