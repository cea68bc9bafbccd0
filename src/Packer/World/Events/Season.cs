namespace K7.Packer.World;

/// <summary>An event as it is written. A revival has little of its own and takes the rest from its first run.</summary>
internal sealed record Season(Thing Own, Thing First, EventKind Kind, Thing? Program)
{
    /// <summary>The name of the program that all revivals share.</summary>
    public const string Revivals = "revivals";

    private const int Again = 100; // what a revival's kind is above its first run's

    private static readonly EventKind[] FirstRuns =
        [.. Enum.GetValues<EventKind>().Where(kind => !EventTraits.Of(kind).IsRevival)];

    private static readonly string[] Words = [.. FirstRuns.Select(kind => $"{kind}".ToLowerInvariant())];

    public int Id => Own.Number;

    public bool IsRevival => Own != First;

    public EventTraits Traits => EventTraits.Of(Kind);

    public static Season[] All(WorldSource source) => [.. source.All("event").Select(season => Read(source, season))];

    private static Season Read(WorldSource source, Thing own)
    {
        var isRevival = own.Get("kind").Text == "revival";
        var first = isRevival ? source.Find(own, "event", own.Get("of").Text) : own;
        var kind = FirstRuns[WorldDraft.OneOf(first, first.Get("kind").Text, Words) - 1] + (isRevival ? Again : 0);
        if (own.Number / 100 != (int)kind || !Enum.IsDefined(kind))
            throw own.Error(
                $"Events of this kind have numbers from {(int)kind * 100 + 1} on, and only the first three kinds come back.");
        var program = isRevival ? Revivals : EventTraits.Of(kind).Program is null ? null : own.Get("program").Text;
        return new(own, first, kind, program is null ? null : source.Find(own, "program", program));
    }
}
