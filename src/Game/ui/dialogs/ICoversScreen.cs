namespace K7.Game;

/// <summary>
/// Something that lies over a whole screen and asks for the player's attention. Meanwhile nothing else may open.
/// </summary>
public interface ICoversScreen
{
    bool IsShown { get; }
}
