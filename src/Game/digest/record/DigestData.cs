namespace K7.Game;

/// <summary>
/// The record of one act, be it a performance, an etude or an outing. The choice of the cast makes it and hands it on to the
/// screen that plays the act, which adds what came of it.
/// </summary>
public static partial class DigestData
{
    /// <summary>The player id of no guest. A camp's partner has it too, so ask <see cref="PlayInfo.GuestType"/>.</summary>
    public const uint GuestPlayerSelectNone = 0;

    /// <summary>The length of what is indexed by the boost, 1 to 5. Nobody chooses 0.</summary>
    public const int BoostEntries = 6;

    public sealed class Info
    {
        public readonly BasicInfo BasicInfo = new();
        public readonly PlayInfo PlayInfo = new();
        public readonly ResultInfo ResultInfo = new();
        public readonly EventInfo EventInfo = new();
        public readonly Digest Digest = new();
        public readonly Etude Etude = new();
        public readonly Anniv anniv = new();

        /// <summary>By the deck's number, 1 to 6.</summary>
        public Dictionary<int, DeckInfo> DeckInfo = [];
    }

    /// <summary>What the player has chosen.</summary>
    public sealed class PlayInfo
    {
        public Sys.DigestGuestType GuestType;
        public uint GuestPlayerId = GuestPlayerSelectNone;
        public int SelectedDeckNo;
        public int SelectedBoostNo; // also the SP that the act costs

        public bool IsGuest() => GuestType != Sys.DigestGuestType.None;

        public bool IsCampMember() => GuestType == Sys.DigestGuestType.CampMember;

        public bool IsChoosing(uint playerId) => playerId == GuestPlayerId && IsGuest();
    }

    public sealed class ResultInfo
    {
        public int CurrentCoin; // before the act
    }

    /// <summary>A unit, and what it would score.</summary>
    public sealed class DeckInfo
    {
        public int deckNo;
        public UDeckPerformanceObject deckInfo = new();
        public double[] satisfyPoint = new double[BoostEntries];
        public List<long> supporCardtList = [];
        public List<SysUser.SkillParamator> skillLinlList = [];

        /// <summary>The cards that the server knows the deck to have, as in "101_102__104_105".</summary>
        public string deckHash = "";
    }

    /// <summary>The shares of the five members, by their slots.</summary>
    public sealed class DeckCardSatisfyPoint
    {
        public double card1Point, card2Point, card3Point, card4Point, card5Point;
    }

    /// <summary>Filled only for the act of an event.</summary>
    public sealed class EventInfo
    {
        public int eventId;
        public long eventPointBefore, eventPointAfter, eventPointGet; // in an outing, the spot's
        public long? seasonCharBonus, boostSetPoint, eventLinkSkillPoint; // parts of what was gained
        public DateTime eventCloseDate = DateTime.MinValue; // the act's own limit
        public DateTime eventEndDate = DateTime.MinValue; // known in outings only
        public int boostId;
        public List<MEventBoostCardObject> boostCardList = [];
        public ItemEventInfoRootObject? eventReward;
        public int bossType;
        public int? event_point_name_id, unit_name_id, item_icon_id;
    }

    /// <summary>The second kind of points, which votes and anniversaries have.</summary>
    public sealed class Anniv
    {
        public readonly EventInfoAnniv EventInfo = new();

        public sealed class EventInfoAnniv
        {
            public long eventAnnivBefore, eventAnnivAfter, eventAnnivGet;
        }
    }
}
