using System.Collections;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The title: a tap begins the game. Someone whom the server doesn't know yet is made known first, under a name that can be
/// changed later.
/// </summary>
public sealed class AppSceneTitle : AppScene<AppSceneTitle>
{
    private const string Tag = "Title";
    private const string FirstName = "Director";
    private const string FirstHeroineName = "Robin";

    private bool m_isLeaving;

    public override IEnumerator Init()
    {
        var title = AppUIManager.CreateInstance("Prefab/UI/Title/TitlePlain", App.UI.Main, Tag);
        title.Find("Screen")!.GetOrAddComponent<TouchListener>().Clicked += _ => StartGame();
        yield break;
    }

    public override void UnloadResource() => AppTagManager.ReleaseTags(Tag);

    private void StartGame()
    {
        if (m_isLeaving)
            return;
        m_isLeaving = true;
        AppBasicCueSheet.OkPlay();
        if (AppUser.IsRequiredPlayerInfo)
            SysRequestPlayer.Register(FirstName, FirstHeroineName, null, Then(() => SysRequestInfo.Basic(Then(ReadTables))));
        else
            GoMypage();
    }

    /// <summary>The start-up chain reads them for players that the server knows.</summary>
    private void ReadTables() => SysRequestInfo.Event(Then(() => SysRequestInfo.Low(Then(GoMypage))));

    private static void GoMypage() => new TitleMain().GoMypage();

    private Action<enStatusCode> Then(Action next) => status =>
    {
        if (status == enStatusCode.OK)
            next();
        else
            m_isLeaving = false;
    };
}
