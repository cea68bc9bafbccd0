namespace K7.Engine.Graphics;

/// <summary>One value that a shader takes from its material: a float (1) or a vector (2 to 4).</summary>
internal readonly record struct ShaderParameter(string Name, int Components, int Location);
