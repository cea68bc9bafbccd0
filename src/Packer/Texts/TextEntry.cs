namespace K7.Packer.Texts;

/// <summary>One text: the name that code uses, the number under which the game finds it, and what the player reads.</summary>
public sealed record TextEntry(string Name, int Id, string Text);
