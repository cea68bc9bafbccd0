namespace K7.Game;

/// <summary>The clock of all that the player moves by hand: it goes on whatever the game's own time does.</summary>
public static class RealTime
{
    public static float time => AppTime.unscaledTime;

    public static float deltaTime => AppTime.unscaledDeltaTime;
}
