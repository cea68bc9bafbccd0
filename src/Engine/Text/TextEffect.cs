namespace K7.Engine.Text;

/// <summary>What stands behind the letters so that they can be read on any picture.</summary>
public enum TextEffect : byte { None, Shadow, Outline, OutlineShadow }
