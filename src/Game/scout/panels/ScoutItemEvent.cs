namespace K7.Game;

/// <summary>An event's panel: one or ten for gems, and free draws.</summary>
public sealed class ScoutItemEvent : ScoutItemBase
{
    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        ScrollViewCardCreate();
        ShowGems(withFree: true);
        OfferOneAndTen();
        OfferFreeDraws();
    }
}
