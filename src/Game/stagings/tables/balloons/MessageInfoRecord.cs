namespace K7.Game;

/// <summary>The template of a type of balloon.</summary>
[Authored]
public abstract class MessageInfoRecord
{
    public string messageType = "";
    public string filePath = "";
}
