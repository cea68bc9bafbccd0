namespace K7.Game;

public static partial class DigestData
{
    /// <summary>What only performances and outings have.</summary>
    public sealed class Digest
    {
        public readonly BasicInfoDigest BasicInfo = new();
        public readonly PointDigest Point = new();
        public readonly EventInfoDigest EventInfo = new();
        public readonly Dictionary<int, DeckPointDigest> DeckPoint = []; // by the deck's number
        public readonly Camp CampInfo = new();
        public readonly Outing OutingInfo = new();

        public sealed class BasicInfoDigest
        {
            public int cardId; // whose picture stands beside the unit
            public int type; // a Sys.DigestType or a Sys.OutingType
            public int teamType; // whose members bring more
        }

        public sealed class PointDigest
        {
            public uint need;
            public uint gave; // by earlier tries
            public uint remain;
        }

        /// <summary>The surprise act that a clear has brought up.</summary>
        public sealed class EventInfoDigest
        {
            public bool emergencyOpenFlag;
            public int emergencyProgramId, emergencyPerformanceId;
        }

        public sealed class DeckPointDigest
        {
            /// <summary>By the boost.</summary>
            public readonly DeckCardSatisfyPoint[] memberSatisfyPoint =
                [.. Enumerable.Range(0, BoostEntries).Select(_ => new DeckCardSatisfyPoint())];
        }

        public sealed class Camp
        {
            public UEventTrainingCardObject beforeCardObject = new(); // a copy, which the act leaves as it was
            public bool addPerformanceLevelFlag;
        }

        public sealed class Outing
        {
            public readonly OutingInfoDigest outingInfoDigest = new();
            public int spot_id;
            public int outing_id; // set once the act has started
            public bool isAddOutingLevel;
            public bool isNewOutingSpot; // the act cleared its spot, and another is left

            /// <summary>The surprise act that a clear has brought up.</summary>
            public sealed class OutingInfoDigest
            {
                public bool emergencyOpenFlag;
                public int emergencyProgramId, emergencyOutingId, emergencySpotId;
            }
        }
    }
}
