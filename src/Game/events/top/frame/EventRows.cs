namespace K7.Game;

/// <summary>What the pages read from an event's row again and again.</summary>
internal static class EventRows
{
    extension(MEventObject row)
    {
        /// <summary>Whether points can still be earned.</summary>
        public bool IsOpen => row.event_ed_flag != 1;

        public DateTime EndOfPlay => SysRequest.StringToDate(row.event_ed_date);
    }
}
