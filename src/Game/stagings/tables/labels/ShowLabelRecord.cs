namespace K7.Game;

/// <summary>What a label says.</summary>
[Authored]
public abstract class ShowLabelRecord
{
    public int id;
    public string text = "";
}
