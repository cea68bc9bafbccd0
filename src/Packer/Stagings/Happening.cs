namespace K7.Packer.Stagings;

/// <summary>An event of a sequence or a clip of a timeline, with the fields of its record.</summary>
internal sealed class Happening(Happening.Kinds kind, double start, double end, Record data)
{
    /// <summary>As an end: with the staging's.</summary>
    public const double ToTheEnd = 1e6;

    /// <summary>As an end: it is still there when the staging is over.</summary>
    public const double Stays = 2e6;

    /// <summary>In the order in which a timeline evaluates them. Poses come after the parents.</summary>
    public enum Kinds { Parent, Position, Rotation, Scale, Costume, Label, Balloon, Icon, Narration, Sound, Voice, Clock, Act }

    public Kinds Kind { get; } = kind;

    public double Start { get; } = start;

    public double End { get; set; } = end;

    public Record Data { get; } = data;

    /// <summary>The object that a prop goes to.</summary>
    public string Parent { get; init; } = "";

    public bool Keeps { get; init; }

    public double EaseIn { get; set; }

    public double EaseOut { get; set; }
}
