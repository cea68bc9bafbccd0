namespace K7.Game;

/// <summary>A text of the narrator.</summary>
[Authored]
public abstract class NarrationRecord
{
    public int narrationId;
    public string body = "";
}
