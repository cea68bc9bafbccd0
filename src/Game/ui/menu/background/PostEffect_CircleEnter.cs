namespace K7.Game;

/// <summary>Opens the dark to a circle, until all is seen.</summary>
public sealed class PostEffect_CircleEnter : PostEffect_Circle
{
    protected override bool Opens => true;
}
