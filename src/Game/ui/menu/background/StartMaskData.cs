namespace K7.Game;

/// <summary>The belts that cover the screen before an outing begins, in the look of one season.</summary>
[Authored]
public sealed class StartMaskData
{
    public Sys.SeasonType season = Sys.SeasonType.Spring;

    /// <summary>The first, third, fifth belt and so on.</summary>
    public StartMaskSingleData oddData = new();

    public StartMaskSingleData evenData = new();

    public string spriteLogo = "";
}
