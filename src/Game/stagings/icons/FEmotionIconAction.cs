namespace K7.Game;

/// <summary>How an icon comes and goes.</summary>
public enum FEmotionIconAction { In_Off }
