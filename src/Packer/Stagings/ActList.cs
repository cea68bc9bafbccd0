using K7.Engine.Animation;

namespace K7.Packer.Stagings;

/// <summary>
/// What one animator plays: motions for a while, the one begun last on top, and under them what it does at rest.
/// </summary>
internal sealed class ActList(double blend)
{
    private readonly List<Act> _resting = [];
    private readonly List<Act> _passing = [];

    public double Blend { get; } = blend;

    public void Rest(Act act) => _resting.Add(act);

    public void Add(Act act) => _passing.Add(act);

    public Act? RestingAt(double time) => _resting.Where(act => act.Start <= time).OrderBy(act => act.Start).LastOrDefault();

    /// <summary>One after another, each with the time at which it takes over.</summary>
    public IEnumerable<(double Start, Act Act)> InTurn()
    {
        Act? last = null;
        foreach (var time in _resting.Concat(_passing).Select(act => act.Start).Concat(_passing.Select(act => act.End))
            .Distinct().Order())
        {
            var now = _passing.Where(act => act.Start <= time && time < act.End).OrderBy(act => act.Start).LastOrDefault()
                ?? RestingAt(time);
            if (now is not null && !ReferenceEquals(now, last))
                yield return (time, last = now);
        }
    }

    /// <param name="From">The second of the motion at which it begins.</param>
    public sealed record Act(double Start, double End, string Set, Motion Motion, double Speed = 1, double From = 0);
}
