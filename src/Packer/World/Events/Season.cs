using K7.Server.World;

namespace K7.Packer.World;

/// <summary>An event as it is written. A revival has little of its own and takes the rest from its first run.</summary>
internal sealed record Season(Thing Own, Thing First, EventKind Kind, Thing? Program)
{
    /// <summary>The name of the program that all revivals share.</summary>
    public const string Revivals = "revivals";

    private const int Again = 100; // what a revival's kind is above its first run's

    public int Id => Own.Number;

    public bool IsRevival => Own != First;

    public static Season[] All(WorldSource source) => [.. source.All("event").Select(season => Read(source, season))];

    private static Season Read(WorldSource source, Thing own)
    {
        var isRevival = own.Get("kind").Text == "revival";
        var first = isRevival ? source.Find(own, "event", own.Get("of").Text) : own;
        var kind = (isRevival ? Again : 0) + WorldDraft.OneOf(first, first.Get("kind").Text,
            "normal", "season", "etude", "vote", "petit", "camp", "outing", "anniversary");
        if (own.Number / 100 != kind || !Enum.IsDefined((EventKind)kind))
            throw own.Error(
                $"Events of this kind have numbers from {kind * 100 + 1} on, and only the first three kinds come back.");
        var program = isRevival ? Revivals : (EventKind)kind == EventKind.Petit ? null : own.Get("program").Text;
        return new(own, first, (EventKind)kind, program is null ? null : source.Find(own, "program", program));
    }
}
