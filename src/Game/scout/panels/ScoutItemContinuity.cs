namespace K7.Game;

/// <summary>The panel of a compensation: ten for paid gems, once.</summary>
public sealed class ScoutItemContinuity : ScoutItemBase
{
    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        OfferPaidTen();
    }
}
