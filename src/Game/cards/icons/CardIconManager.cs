namespace K7.Game;

/// <summary>The player's cards as a grid of icons.</summary>
public sealed class CardIconManager : MonoSingleton<CardIconManager>
{
    /// <summary>What the icon of one card shows.</summary>
    public sealed class VirtualData
    {
        public required UCardObject u_card { get; init; }
    }
}
