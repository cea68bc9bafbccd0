namespace K7.Engine.Animation;

/// <summary>The value at a time, and how the way there from the key before is eased.</summary>
public readonly record struct MotionKey(float Time, float Value, Ease Ease);
