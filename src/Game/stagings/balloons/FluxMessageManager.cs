namespace K7.Game;

/// <summary>The speech balloons of sequences.</summary>
public sealed class FluxMessageManager() : MessageManager(FluxManager.TagName)
{
    /// <param name="owner">Who speaks when the record means another object and names none.</param>
    public BalloonScript? GetScript(FMessageData record, SceneObject? owner = null) => dress(record.Order(owner));
}
