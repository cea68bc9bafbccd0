namespace K7.Game;

/// <summary>Lies unseen over an outing's act, and takes the taps that bring the buttons back or hurry something.</summary>
public sealed class OutingMainTapArea : MonoSingleton<OutingMainTapArea>
{
    public SceneObject tapArea => Object;
}
