namespace K7.Game;

/// <summary>The preview of the one figure that waits while a tour is cast.</summary>
public class TourUnitSelTimelineManager : TourTimelineManager<TourUnitSelTimelineManager>
{
    public TimelineGameObject m_charactorObj = new();

    protected override TimelineGameObject[] Figures => [m_charactorObj];
}

/// <summary>The same in a work scene, where it starts by itself.</summary>
public sealed class TourUnitSelTimelineManagerWork : TourUnitSelTimelineManager
{
    public const string m_kTagName = "TourUnitSelWork";

    protected override void Begin()
    {
        BeginWork(m_kTagName, Enumerable.Repeat(m_charactorObj, PerformanceUnitSelManager.CastSize));
        nextPlayableDirector();
    }
}
