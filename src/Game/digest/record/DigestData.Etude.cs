namespace K7.Game;

public static partial class DigestData
{
    /// <summary>What only etudes have.</summary>
    public sealed class Etude
    {
        public readonly BasicInfoEtude BasicInfo = new();
        public readonly PointEtude Point = new();
        public readonly EventInfoEtude EventInfo = new();
        public readonly Dictionary<int, DeckPointEtude> DeckPoint = []; // by the deck's number

        /// <summary>The names that the rivals' pictures go by.</summary>
        public sealed class BasicInfoEtude
        {
            public string rivalLeader = "", rivalMob1 = "", rivalMob2 = "", rivalMob3 = "", rivalMob4 = "", rivalMob5 = "";
        }

        public sealed class PointEtude
        {
            public uint need; // for a win
            public uint max; // the end of the gauge: a great win
        }

        public sealed class EventInfoEtude
        {
            public int? m_rivalNameId;
            public long remainingPoint; // before the act
            public bool adlibLead, adlibGuest; // rolled at the start
        }

        /// <summary>What a unit would score, by the boost, for each way that the two ad-libs can fall.</summary>
        public sealed class DeckPointEtude
        {
            public double adlibRateLead, adlibRateGuest; // in percent
            public double[] pointDefault = new double[BoostEntries];
            public double[] pointLead = new double[BoostEntries];
            public double[] pointGuest = new double[BoostEntries];
            public double[] pointFull = new double[BoostEntries];
            public double[] addPointLead = new double[BoostEntries];
            public double[] addPointGuest = new double[BoostEntries];
        }
    }
}
