/*
 * Plays one show in a test scene from the ids set on the component. Wake adds the timeline and
 * time managers, which SetUp later reaches through their Instance. Begin covers the screen and
 * starts SetUp, which waits for the shared managers, downloads and sets up the show, and then
 * starts the timeline.
 */
using System.Collections;

namespace K7.Game;

/// <summary>Plays a chosen show with six chosen characters and its clock, outside the game: no ticket, no request.</summary>
public sealed class PerformanceTestMain : Component
{
    public const string TagName = "Test";

    [Authored] public int theaterId;
    [Authored] public Charactor[] m_charactors = [];

    protected override void Wake()
    {
        Object.AddComponent<PerformanceTimelineManager>();
        Object.AddComponent<PerformanceTimeManager>();
    }

    protected override void Begin()
    {
        AppFade.FadeOn();
        Run(SetUp());
    }

    protected override void Destroyed() => AppTagManager.ReleaseTags(TagName);

    private IEnumerator SetUp()
    {
        yield return Wait.Until(() => AppUIManager.Instance is not null && AppCueSheetManager.Instance is not null);
        var show = new PerformanceDataManager(theaterId, m_charactors, Object, TagName);
        var fetching = Run(show.Download.All(null));
        AppLoading.While(fetching);
        yield return fetching;
        yield return show.Load!.Setting();

        var timeline = PerformanceTimelineManager.Instance!;
        timeline.SetPerformanceTimeEvent(PerformanceTimeManager.Instance!.SetLength);
        show.Load.Main.createUI();
        show.Load.Main.FollowTheShow();
        // Started and paused at once, so that the show is held under the cover until the fade has
        // ended and calls Resume.
        timeline.Play(null, null);
        timeline.Pause();
        AppFade.FadeOut(timeline.Resume);
    }

    [Authored]
    public sealed class Charactor
    {
        public int charactorId;
        public int variationNo;
    }
}
