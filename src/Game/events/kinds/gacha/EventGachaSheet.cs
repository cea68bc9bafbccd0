namespace K7.Game;

/// <summary>
/// The prizes of one box as its list shows them. The order stays for a visit, so that no row jumps away when it is drawn out.
/// </summary>
public sealed class EventGachaSheet
{
    private readonly int m_eventId;
    private readonly Sys.DudiduvBox m_box;
    private Dictionary<int, int> m_drawn = [];

    private EventGachaSheet(int eventId, Sys.DudiduvBox box)
    {
        (m_eventId, m_box) = (eventId, box);
        Prizes = SysMaster.GetEventDudiduvSheetObjectList(eventId, box) ?? [];
        userDudiduvSheetOverwrite();
    }

    public List<MEventDudiduvSheetObject> Prizes { get; private set; }

    /// <summary>What is still to be had comes first.</summary>
    public static EventGachaSheet dudiduvSheetSort(int eventId, Sys.DudiduvBox box)
    {
        var sheet = new EventGachaSheet(eventId, box);
        sheet.Prizes = [.. sheet.Prizes.OrderBy(row => sheet.LeftOf(row) < 1)];
        return sheet;
    }

    public static EventGachaSheet Refilled(int eventId, Sys.DudiduvBox box)
    {
        var sheet = new EventGachaSheet(eventId, box);
        if (sheet.Prizes.RemoveAll(row => row.dudiduv_id < 1) > 0)
            App.AssertFatal("dudiduv_idが1以上で設定されていません");
        return sheet;
    }

    public static ItemEventInfoObject PrizeOf(MEventDudiduvSheetObject row) => row.reward!.item_event_info![0];

    public int LeftOf(MEventDudiduvSheetObject row) => row.max_count - m_drawn.GetValueOrDefault(row.dudiduv_id);

    /// <summary>Reads anew what the player has drawn.</summary>
    public void userDudiduvSheetOverwrite() => m_drawn =
        (SysUser.GetEventDudiduvSheetObjectList(m_eventId, m_box) ?? []).ToDictionary(row => row.dudiduv_id, row => row.count);
}
