namespace K7.Game;

/// <summary>Which show is cast, and what the last one has left behind.</summary>
public class PerformanceUnitSelSceneData
{
    public const string Key_response = "response";
    public const string Key_prev_event_point = "prev_event_point";

    public readonly int programId;
    public readonly int theaterId;

    /// <summary>What the server answered when the show began.</summary>
    public readonly Api.Theater.Start.Response.Main? response;

    public readonly long prevEventPoint;

    /// <param name="usual">The number of program and show where the arguments name none.</param>
    public PerformanceUnitSelSceneData(Dictionary<string, object?>? args, int usual = 1)
    {
        programId = args?.GetValueOrDefault(ActingUtil.Key_program_id) as int? ?? usual;
        theaterId = args?.GetValueOrDefault(ActingUtil.Key_theater_id) as int? ?? usual;
        response = args?.GetValueOrDefault(Key_response) as Api.Theater.Start.Response.Main;
        prevEventPoint = args?.GetValueOrDefault(Key_prev_event_point) as long? ?? 0;
    }
}
