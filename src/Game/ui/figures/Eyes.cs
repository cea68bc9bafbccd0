namespace K7.Game;

/// <summary>Where a large figure looks, or that it blinks. The sides are those of the screen.</summary>
public enum Eyes
{
    /// <summary>At the player.</summary>
    Ahead,
    Left,
    Right,
    Closed,
}
