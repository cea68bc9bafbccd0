namespace K7.Engine.Animation;

/// <summary>Something that a motion tells at a moment: the name of a receiving operation, and a number for it.</summary>
public readonly record struct MotionEvent(float Time, string Name, int Value);
