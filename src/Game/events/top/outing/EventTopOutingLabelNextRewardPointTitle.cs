namespace K7.Game;

/// <summary>Names a spot, in its team's colour.</summary>
public sealed class EventTopOutingLabelNextRewardPointTitle : CommonLabelObject
{
    public void Init(Sys.OutingSpot spot, int teamType)
    {
        SetFixedString((int)spot);
        SetColor(teamType);
    }
}
