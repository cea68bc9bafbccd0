namespace K7.Game;

/// <summary>The state by which words come, and the one by which they go.</summary>
public enum FSongWordsAction { On_Off, On_Out, In_Off, In_Out }
