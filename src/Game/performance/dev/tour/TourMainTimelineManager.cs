namespace K7.Game;

/// <summary>The preview of a tour's stage, with several figures and their sounds.</summary>
public class TourMainTimelineManager : TourTimelineManager<TourMainTimelineManager>
{
    public TimelineSoundScriptableObject? m_soundFile;
    public TimelineVoiceScriptableObject? m_voiceFile;
    public TimelineGameObject[] m_charactorObjs = [];

    protected override TimelineGameObject[] Figures => m_charactorObjs;
}

/// <summary>The same in a work scene, where it starts by itself.</summary>
public sealed class TourMainTimelineManagerWork : TourMainTimelineManager
{
    public const string m_kTagName = "TourMainWork";

    protected override void Begin()
    {
        BeginWork(m_kTagName, m_charactorObjs);
        if (m_soundFile is not null)
            AddSoundData(m_soundFile, new PerformanceTimelineCriSound());
        if (m_voiceFile is not null)
            AddVoiceData([1, 2, 3, 4, 5, 6], m_voiceFile, new PerformanceTimelineCriVoice());
        nextPlayableDirector();
    }
}
