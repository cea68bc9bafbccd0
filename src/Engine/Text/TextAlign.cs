namespace K7.Engine.Text;

/// <summary>Where the lines of a text stand in its width.</summary>
public enum TextAlign : byte { Left, Center, Right }
