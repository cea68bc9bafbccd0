namespace K7.Game;

/// <summary>The state by which a balloon comes, and the one by which it goes.</summary>
public enum FMessageAction { On_Off, On_Out, In_Off, In_Out }
