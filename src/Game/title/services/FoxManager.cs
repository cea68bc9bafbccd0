namespace K7.Game;

/// <summary>The front of a tracker that this build doesn't have.</summary>
public sealed class FoxManager : MonoSingleton<FoxManager>
{
    /// <param name="ltvId_">The value of an <see cref="AppsFlyerManager.EventType"/>.</param>
    public static void FoxTrackEvent(int ltvId_, int prodcutId_)
    {
    }
}
