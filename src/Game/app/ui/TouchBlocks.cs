namespace K7.Game;

/// <summary>Tells who keeps the player from touching anything.</summary>
public static class TouchBlocks
{
    /// <summary>All who do so now, the longest first.</summary>
    public static IEnumerable<OverlayLevel> Held =>
        from level in (IEnumerable<OverlayLevel>)
            [.. AppUICollider.Levels, .. AppScreenCollider.Levels, .. AppLoading.Levels, .. AppConnecting.Levels]
        where !level.IsOver && level.Owner is not (AppLoading or AppConnecting) // those have levels of their own
        orderby level.Age descending
        select level;
}
