namespace K7.Game;

/// <summary>The front of a tracker that this build doesn't have.</summary>
public sealed class AppsFlyerManager : MonoSingleton<AppsFlyerManager>
{
    public enum EventType
    {
        TutorialComp = 0,
        Purchase = 1,
        RANK10 = 10,
        RANK50 = 50,
        RANK100 = 100,
        RANK200 = 200,
    }

    public static void TrackEvent(EventType evenType_, int prodcutId_)
    {
    }
}
