namespace K7.Game;

/// <summary>All four let the letters appear in the same way.</summary>
public enum FNarrationAction { On_Off, On_Out, In_Off, In_Out }
