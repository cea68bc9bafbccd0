namespace K7.Game;

/// <summary>A line that a figure says.</summary>
[Authored]
public abstract class MessageRecord
{
    public int messageId;
    public string message = "";
}
