namespace K7.Game;

/// <summary>Until when an event's row says that one can play.</summary>
internal static class EventTimes
{
    extension(MEventObject row)
    {
        /// <summary>Whether points can still be earned.</summary>
        public bool IsOpen => row.event_ed_flag != 1;

        public DateTime EndOfPlay => SysRequest.StringToDate(row.event_ed_date);
    }
}
