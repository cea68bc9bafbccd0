namespace K7.Game;

/// <summary>Closes the dark around a circle, until nothing is seen.</summary>
public sealed class PostEffect_CircleExit : PostEffect_Circle
{
    protected override bool Opens => false;
}
