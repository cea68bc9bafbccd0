using K7.Engine.Staging;

namespace K7.Packer.Stagings;

/// <summary>Writes the tracks that sequences and timelines have in common.</summary>
internal static class PoseWriter
{
    public static IEnumerable<Record> Moves(Part part)
    {
        foreach (var ((path, property), curve) in part.Curves)
            yield return new(("is", nameof(CurveTrack)), ("path", path), ("property", property),
                ("keys", curve.Keys.SelectMany(key => new[] { key.Time, key.Value, (float)key.Ease })));
        if (part.Leads.Count > 0)
            yield return new(("is", nameof(FollowTrack)), ("leads", part.Leads.OrderBy(lead => lead["start"])));
    }

    /// <param name="animator">The name of its object below the owner; none for the owner itself.</param>
    public static Record Acts(ActList acts, string animator) => new(("is", nameof(ActTrack)), ("part", animator),
        ("acts", acts.InTurn().Select(turn => new Record(("start", turn.Start), ("name", turn.Act.Motion.Name),
            ("motions", turn.Act.Set), ("from", turn.Act.From + (turn.Start - turn.Act.Start) * turn.Act.Speed),
            ("speed", turn.Act.Speed), ("blend", acts.Blend)))));
}
