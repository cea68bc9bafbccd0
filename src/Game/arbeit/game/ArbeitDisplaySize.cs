namespace K7.Game;

/// <summary>How much of the interface can be seen, which says where targets leave the screen.</summary>
public sealed class ArbeitDisplaySize
{
    private static readonly PerGame<ArbeitDisplaySize> Own = new(() => new());

    public float width = AppView.DefaultScreenX;
    public float height = AppView.DefaultScreenY;

    public static ArbeitDisplaySize Instance => Own.Value;

    public float limitHeight => height / 2;

    /// <param name="obj">Anything of the interface; all of it has the same height.</param>
    public void CalculateSize(SceneObject? obj) =>
        width = AppView.Aspect > AppView.DefaultAspect ? AppView.Aspect * height : AppView.DefaultScreenX;
}
