using static K7.Game.Sys.kEventType;

namespace K7.Game;

public static partial class DigestData
{
    /// <summary>Which act it is, and of what kind.</summary>
    public sealed class BasicInfo
    {
        public int programId;
        public int id; // of the performance, the etude or the outing
        public int programType;
        public int eventType; // 0 without an event
        public int nameId;
        public int attrType;
        public int level, maxLevel;
        public int addPerformanceLevel; // beyond the last one, in camps and outings
        public string cueSheetName = "", cueSheetType = "", cueName = ""; // the music while the cast is chosen
        public string labelLv = "";
        public FixedStringAppStringDigestUnitSel.ID idLabelCurrent;

        private Sys.kEventType Kind => (Sys.kEventType)eventType;

        /// <summary>A revived etude is played as a digest too.</summary>
        public bool IsDigest() =>
            (Sys.ProgramType)programType is Sys.ProgramType.Normal or Sys.ProgramType.Event or Sys.ProgramType.EventSeason
                or Sys.ProgramType.EventVote or Sys.ProgramType.EventCamp or Sys.ProgramType.EventAnniv2nd
            || Kind is Normal or Season or Vote or Camp or Anniv2nd || IsRevivalEvent();

        public bool IsEventDigest() => Kind is Normal or RevivalNormal;

        public bool IsEventSeason() => Kind is Season or RevivalSeason or RevivalEtude;

        public bool IsEventAnniv() => Kind is Vote or Anniv2nd;

        public bool IsEventCamp() => Kind == Camp;

        public bool IsEventOuting() => Kind == Outing;

        public bool IsEventEtude() => Kind == Sys.kEventType.Etude;

        public bool IsEventRevivalEtude() => Kind == RevivalEtude;

        public bool IsRevivalEvent() => Sys.IsRevivalEvent(eventType);

        /// <summary>The play of a normal event stays when the event is over, as a play like any other.</summary>
        public bool IsEvent() =>
            SysMaster.GetEventObject(programId) is not (null or { event_type: (int)Normal, event_ed_flag: 1 }) && eventType > 0;
    }
}
