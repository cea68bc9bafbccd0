namespace K7.Game;

/// <summary>Where a link stands in the text of its block, and where it leads.</summary>
public readonly record struct PageLink(int From, int To, Uri Target);
