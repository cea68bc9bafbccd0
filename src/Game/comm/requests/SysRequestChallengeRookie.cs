namespace K7.Game;

/// <summary>Rewards of the missions for new players.</summary>
public static class SysRequestChallengeRookie
{
    /// <summary>Takes all that are due.</summary>
    public static void InitRequest(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TaskRookie, responseDel);
}
