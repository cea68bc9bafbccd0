using System.Numerics;

namespace K7.Packer.Stagings;

/// <summary>Somebody or something that directions speak of, and the path by which the game finds it.</summary>
internal sealed record Role(string Name, Role.Kinds Kind, string Path)
{
    public enum Kinds { Figure, Thing, Camera }

    /// <summary>A figure's place in the screen's cast, from 1: it chooses the voice and the spare costume. 0 for none.</summary>
    public int Slot { get; init; }

    /// <summary>The name of a voice that the figure has whoever plays it.</summary>
    public string Voice { get; init; } = "";

    /// <summary>The motion sets in which its acts and faces are looked for, in this order.</summary>
    public string[] Motions { get; init; } = [];

    /// <summary>Where a camera shows the whole stage from.</summary>
    public Vector3 Home { get; init; }

    public bool IsFigure => Kind == Kinds.Figure;
}
