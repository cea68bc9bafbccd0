namespace K7.Engine.Graphics;

/// <summary>A shader's source doesn't compile.</summary>
public sealed class ShaderException(string message) : Exception(message);
