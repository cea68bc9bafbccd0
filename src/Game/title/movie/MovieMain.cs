using K7.Engine.Input;
using K7.Engine.Platform;
using Step = K7.Game.TutorialMainDef.ID;

namespace K7.Game;

/// <summary>The screen that the opening movie is shown on, until it is over or the player taps or goes back.</summary>
public sealed class MovieMain : Component
{
    private readonly Procedure m_proc = new();
    [Authored] private SceneObject screenObj = null!;
    private AppMoviePlayer? m_player;

    public void onAwake()
    {
        if (AppView.IsAspectOver)
            screenObj.GetComponent<SpriteTexture>()!.SetSize(932, 600);
        m_player = AppMovieManager.CreatePlayer(AppSceneMovie.MoviePath, screenObj);
        // The picture covers the margins around the safe area, too.
        var margins = AppView.LocalSafeArea;
        Object.LocalScale = new(AppView.FullScale, (margins.t + AppView.DefaultScreenY + margins.b) / AppView.DefaultScreenY, 1);
    }

    public void onStart()
    {
        m_proc.Func = checkTap;
        AppAndroidBackManager.SetDelegate(skip);
        m_player?.Play(nextScene);
    }

    protected override void Tick() => m_proc.Update();

    protected override void Destroyed() => m_player = null;

    private void checkTap()
    {
        if (InputRouter.Current.Phase == PointerPhase.Ended)
            skip();
    }

    private void skip()
    {
        if (m_proc.Func is null)
            return;
        AppBasicCueSheet.ClickPlay();
        nextScene();
    }

    /// <summary>Once, whether the tap or the end comes first.</summary>
    private void nextScene()
    {
        if (m_proc.Func is null)
            return;
        m_proc.Func = null;
        var next = AppSceneMovie.Instance!.NextScreen;
        if (SysRequestTutorial.GetMainTutorialID() == (int)Step.Title_Prologue_1
            && AppGlobalManager.GetInt(AppSceneTitle.KEY_IsTutorialMovie, 0) == 2)
            SysRequestTutorial.SetMainTutorialID(
                (int)Step.Story_Episode_1, DialogNetworkError.OrTop(() => AppSceneManager.Next(next)));
        else
            AppSceneManager.Next(next);
    }
}
