namespace K7.Server.Acts;

/// <summary>What an act has come to. The three bonuses are parts of the event points gained.</summary>
internal sealed class Outcome
{
    public bool IsCleared;
    public ItemEventInfoRootObject? Clear;
    public ItemEventInfoRootObject? FirstClear;
    public ItemEventInfoRootObject? EventRewards;
    public int? BoostPoints;
    public int? SetPoints;
    public int? LinkPoints;
    public string? OverAct;
    public Act? Emergency;
}
