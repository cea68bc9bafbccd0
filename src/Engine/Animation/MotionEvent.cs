namespace K7.Engine.Animation;

/// <summary>
/// Something that a motion tells at a moment: it calls the operation of that name on the components beside the animator,
/// with the text or the number, whichever the operation takes.
/// </summary>
public readonly record struct MotionEvent(float Time, string Name, int Value, string Text = "");
