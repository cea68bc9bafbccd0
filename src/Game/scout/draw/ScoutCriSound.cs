namespace K7.Game;

/// <summary>The sounds of a draw's staging by their ids.</summary>
public sealed class ScoutCriSound : FluxCriSoundBase
{
    public override FluxPlayData? GetPlayData(int seId_) => copyOf<FluxPlayData>(seId_);
}
