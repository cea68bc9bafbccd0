namespace K7.Game;

/// <summary>The column in which inner speech stands, with a sample for entries of one, two and three lines.</summary>
public sealed class StoryMonologueMain : Component
{
    [Authored] public Label labelMonologueBase01 = null!;
    [Authored] public Label labelMonologueBase02 = null!;
    [Authored] public Label labelMonologueBase03 = null!;
    [Authored] public Table monologueTable = null!;
}
