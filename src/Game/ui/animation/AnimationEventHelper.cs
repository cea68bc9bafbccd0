namespace K7.Game;

/// <summary>Receives the numbers that motions tell on their way, and passes them on.</summary>
public sealed class AnimationEventHelper : Component
{
    public Action<int>? Event;

    public void playEvent(int index) => Event?.Invoke(index);
}
