using K7.Server.World;

namespace K7.Packer.World;

/// <summary>
/// The six prize boxes of an etude. The last three are filled again when all are empty, and cost more each time.
/// </summary>
internal static class PrizeBoxTables
{
    public static void Fill(WorldDraft world)
    {
        var boxes = world.Source.All("event").SelectMany(BoxesOf).ToArray();
        world.Master.m_event_dudiduv = [.. boxes.Select(box => new MEventDudiduvObject
        {
            event_id = box.Event,
            dudiduv_type = box.Lines.Number,
            consume_once = box.Lines.Get("costs").Number,
            loop_flag = box.Lines.Number > PrizeBoxes.Colours ? 1 : 0,
            add_point = box.Lines.Number > PrizeBoxes.Colours ? box.Lines.Get("more").Number : 0,
        })];
        world.Master.m_event_dudiduv_sheet = [.. boxes.SelectMany(box => box.Lines.All("prize")
            .Select((prize, i) => new MEventDudiduvSheetObject
            {
                event_id = box.Event,
                dudiduv_type = box.Lines.Number,
                dudiduv_id = i + 1,
                max_count = prize.NumberAt(1),
                reward = new() { item_event_info = [Prize(world, prize)] },
            }))];
    }

    private static IEnumerable<(int Event, Thing Lines)> BoxesOf(Thing season)
    {
        Thing[] boxes = season.Get("kind").Text == "etude" ? [.. season.All("box")] : [];
        return boxes is [] || boxes.Select(box => box.Number).SequenceEqual(Enumerable.Range(1, 2 * PrizeBoxes.Colours))
            ? boxes.Select(box => (season.Number, box))
            : throw season.Error("An etude has the boxes 1 to 6.");
    }

    /// <summary>Written as "GRADE COPIES | GOODS".</summary>
    private static ItemEventInfoObject Prize(WorldDraft world, Thing prize)
    {
        var good = world.Good(prize, prize.Text.Split('|', StringSplitOptions.TrimEntries)[^1]);
        good.option2_id = WorldDraft.RarityOf(prize, prize.Word(0));
        return good.type != (int)ItemType.Music ? good : throw prize.Error("Music doesn't fit into a capsule.");
    }
}
