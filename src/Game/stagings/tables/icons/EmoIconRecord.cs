namespace K7.Game;

/// <summary>The template of a kind of icon.</summary>
[Authored]
public abstract class EmoIconRecord
{
    public string iconType = "";
    public string filePath = "";
}
