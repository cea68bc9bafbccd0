using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>A group of a sequence's timelines.</summary>
public sealed class SequenceContainer : IAuthoredPart
{
    [Authored] private SequenceTimeline[] _timelines = [];

    public IReadOnlyList<SequenceTimeline> Timelines => _timelines;
}
