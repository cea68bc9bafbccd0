namespace K7.Server.Events;

/// <summary>
/// To whom the rivals give their points, in a vote or an anniversary. Each shares them among three members, who are others in
/// every run, and sees to one after the other, so that who leads early on needn't win.
/// </summary>
internal sealed class Supporters
{
    private static readonly double[] Shares = [0.6, 0.3, 0.1];

    private readonly ILookup<int, long> _gifts;

    /// <param name="at">When they are counted, unless that is now.</param>
    public Supporters(Call call, MEventObject of, IReadOnlyList<int> charaIds, DateTime? at = null)
    {
        var run = call.Events.RunOf(of.event_id);
        (Field field, Field atEnd) = (new(call, of, run, at), new(call, of, run, run.End));
        var tastes = new Random(of.event_id * 1000 + run.Slot);
        _gifts = Enumerable.Range(1, Field.Rivals)
            .SelectMany(place => charaIds.OrderBy(_ => tastes.Next())
                .Zip(Split(field.PointsAt(place), atEnd.PointsAt(place)), (charaId, points) => (charaId, Points: points)))
            .ToLookup(gift => gift.charaId, gift => gift.Points);
    }

    /// <summary>The place of a player who has given a member so many points, and is ahead of equals; 0 for none.</summary>
    public uint PlaceOf(int charaId, long given) => given < 1 ? 0 : 1 + (uint)_gifts[charaId].Count(gift => gift > given);

    /// <summary>What all rivals together have given a member.</summary>
    public long TotalOf(int charaId) => _gifts[charaId].Sum();

    private static IEnumerable<long> Split(long soFar, long inTheEnd)
    {
        foreach (var share in Shares)
        {
            var gift = Math.Min(soFar, (long)(inTheEnd * share));
            soFar -= gift;
            yield return gift;
        }
    }
}
