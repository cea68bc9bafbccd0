namespace K7.Packer.Story;

/// <summary>How the stage looks at one place of a script, as far as later directions depend on it.</summary>
internal sealed record StageState
{
    public Dictionary<string, Standing> People { get; private init; } = [];

    /// <summary>By the names under which the script knows them: their labels.</summary>
    public Dictionary<string, string> Props { get; private init; } = [];

    public HashSet<string> Effects { get; private init; } = [];

    public string Scenery { get; set; } = "";

    public string Music { get; set; } = "";

    public string Still { get; set; } = "";

    public bool HasWindow { get; set; }

    public bool HasMenu { get; set; }

    public bool IsFadedOut { get; set; }

    /// <summary>All that must be the same on two ways to one mark. Poses and faces may differ.</summary>
    public string Outline =>
        string.Join(", ", new[] { Scenery, Music, Still, HasWindow ? "" : "no window", IsFadedOut ? "faded out" : "" }
        .Concat(People.Select(person => $"{person.Key} {person.Value.Place}").Concat(Props.Keys).Concat(Effects).Order())
        .Where(part => part != ""));

    public StageState Copy() => this with { People = new(People), Props = new(Props), Effects = [.. Effects] };

    /// <param name="Laugh">What a grave word has ended. It comes back with their own next line, unless that has another face.</param>
    public sealed record Standing(Figure Figure, string Place, string Face, string? Laugh = null);
}
