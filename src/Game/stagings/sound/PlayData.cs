namespace K7.Game;

/// <summary>What an id of a staging's sound table stands for.</summary>
public abstract class PlayData
{
    /// <summary>The sheet's name, without its folder.</summary>
    public string cueSheet = "";

    public string cueName = "";
    public string playType = "";
}
