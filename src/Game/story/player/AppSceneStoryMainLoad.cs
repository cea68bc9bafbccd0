/*
 * Passes the arguments of one episode's end on to a fresh story screen. FromNext picks out the
 * known keys, and UpdateStart arms a procedure that Tick then runs to open Story_Game.
 */
using System.Collections;
using static K7.Game.AppSceneStoryMain;

namespace K7.Game;

/// <summary>The empty screen between two episodes, so that the second gets a player of its own.</summary>
public sealed class AppSceneStoryMainLoad : AppScene<AppSceneStoryMainLoad>
{
    /// <summary>
    /// Only these arguments reach the next episode; a further one has to be added here as well.
    /// </summary>
    private static readonly string[] Keys =
    [
        Key_storyType, Key_storyId, Key_storyEpisodeId, Key_storySoundDL, Key_storyProgramId, Key_storyInitial, Key_itemEventInfo,
        Key_isAuto,
    ];

    private readonly Procedure m_proc = new();
    private KeyValuePair<string, object?>[] m_args = [];

    public override AppScreen.ScreenType? Detour => m_args is [] ? AppScreen.ScreenType.Story_Main_Top : null;

    /// <summary>
    /// Null arguments leave the array empty, which sends Detour to the lists. A key that is merely
    /// absent is passed on with null.
    /// </summary>
    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        m_args = args is null ? [] : Array.ConvertAll(Keys, key => KeyValuePair.Create(key, args.GetValueOrDefault(key)));

    public override IEnumerator DownloadResource()
    {
        yield return null;
    }

    public override IEnumerator Init()
    {
        yield return null;
    }

    public override void UpdateStart() => m_proc.Func = () =>
    {
        // Cleared first, so that later ticks don't change the screen again.
        m_proc.Func = null;
        AppSceneManager.Next(AppScreen.ScreenType.Story_Game, m_args);
    };

    protected override void Tick() => m_proc.Update();
}
