/*
 * Turns a limit date into the largest unit of time still left, worked out when first asked for and
 * not in the constructor. IsNone and getMaxUnitType call setRemainDate first, and both the number
 * and the unit's text id go through getMaxUnitType, so they agree. The three counters double as
 * the state: when all hold the same State value, the time is either not worked out yet or without
 * limit.
 */
using System.Globalization;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

public sealed partial class PresentData
{
    /// <summary>How long a present keeps, from the moment when the list was made. Only the largest unit is told.</summary>
    public sealed class DateData
    {
        private readonly DateTime m_nowDate;
        private readonly string? m_remainDate;
        private int m_day;
        private int m_hour;
        private int m_min;

        /// <summary>For one that keeps for ever.</summary>
        public DateData() => stateNone();

        public DateData(DateTime now, string? limit)
        {
            (m_nowDate, m_remainDate) = (now, limit);
            stateDefault();
        }

        /// <summary>
        /// Held by all three counters in place of a time. Both are negative, so getMaxUnitType
        /// finds no unit in them.
        /// </summary>
        public enum State
        {
            None = -999,
            Default = -1,
        }

        public enum Unit
        {
            None,
            Day,
            Hour,
            Min,
            Sec,
        }

        public bool IsNone()
        {
            setRemainDate();
            return isNone();
        }

        public Unit getMaxUnitType()
        {
            setRemainDate();
            return m_day > 0 ? Unit.Day : m_hour > 0 ? Unit.Hour : m_min > 0 ? Unit.Min : m_min == 0 ? Unit.Sec : Unit.None;
        }

        /// <summary>
        /// With 2 days and 5 hours left this gives 2. With 45 seconds left the counters are all 0,
        /// the unit is Sec and the number is 1, which GetMaxUnitFixedId labels as a minute.
        /// </summary>
        public int GetMaxUnitNum() => getMaxUnitType() switch
        {
            Unit.Day => m_day,
            Unit.Hour => m_hour,
            Unit.Min => m_min,
            Unit.Sec => 1,
            _ => (int)State.None,
        };

        public int GetMaxUnitFixedId() => getMaxUnitType() switch
        {
            Unit.Day => (int)CommonId.UnitDay,
            Unit.Hour => (int)CommonId.UnitHour,
            Unit.Min or Unit.Sec => (int)CommonId.UnitMinute,
            _ => (int)State.None,
        };

        public void stateNone() => state(State.None);

        public void stateDefault() => state(State.Default);

        public void state(State state) => m_day = m_hour = m_min = (int)state;

        public bool isNone() => Is(State.None);

        public bool isDefault() => Is(State.Default);

        private bool Is(State state) => (m_day, m_hour, m_min) == ((int)state, (int)state, (int)state);

        private void setRemainDate()
        {
            if (!isDefault())
                return;
            // A null or unreadable limit counts as no limit.
            if (!DateTime.TryParse(m_remainDate, CultureInfo.InvariantCulture, out var limit))
            {
                stateNone();
                return;
            }
            var left = limit - m_nowDate;
            (m_day, m_hour, m_min) = (left.Days, left.Hours, left.Minutes);
        }
    }
}
