namespace K7.Packer.World;

/// <summary>Something that a member says aloud: the sheet and the cue under which the game plays it, and the words.</summary>
public sealed record SpokenLine(int Member, string Sheet, string Cue, string Text);
