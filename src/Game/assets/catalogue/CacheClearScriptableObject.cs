namespace K7.Game;

/// <summary>The folders, below that of all downloaded files, whose content the player can have fetched anew.</summary>
[Authored]
public sealed class CacheClearScriptableObject
{
    public List<string> paths = [];
}
