namespace K7.Game;

/// <summary>The template of a label, with its sizes.</summary>
[Authored]
public abstract class ShowLabelInfoRecord
{
    public int id;
    public string filePath = "";
    public int fontSize;
    public int width;
    public int height;
}
