using static K7.Game.EventActs;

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

        /// <summary>Nothing without an event.</summary>
        private EventActs? Acts => eventType == 0 ? null : EventLook.Of((EventKind)eventType).Acts;

        /// <summary>A revived etude is played as a digest too.</summary>
        public bool IsDigest() =>
            programType != (int)ProgramKind.Revival
                && ProgramTraits.Of((ProgramKind)programType).Acts is ActForm.Standing or ActForm.Passing
            || Acts is Theater or OpenAir or Gifts or Camp;

        public bool IsEventDigest() => Acts == Theater;

        public bool IsEventSeason() => Acts == OpenAir;

        public bool IsEventAnniv() => Acts == Gifts;

        public bool IsEventCamp() => Acts == Camp;

        public bool IsEventOuting() => Acts == Outing;

        public bool IsEventEtude() => Acts == EventActs.Etude;

        public bool IsEventRevivalEtude() => (EventKind)eventType == EventKind.RevivalEtude;

        public bool IsRevivalEvent() => Sys.IsRevivalEvent(eventType);

        /// <summary>The play of a normal event stays when the event is over, as a play like any other.</summary>
        public bool IsEvent() =>
            SysMaster.GetEventObject(programId) is not (null or { Traits.HasShow: true, event_ed_flag: 1 }) && eventType > 0;
    }
}
