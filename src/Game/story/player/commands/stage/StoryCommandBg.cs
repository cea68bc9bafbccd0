using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Fades a background in. One that was shown before comes back where it stood.</summary>
public sealed class StoryCommandBg(StoryScenarioData row) : StoryCommandBase(row)
{
    private Texture? m_prepared;

    public override void Prepare() => m_prepared ??= StoryEngine.GetTexture(TextureRow?.mFileName);

    public override void DoCommand()
    {
        Show();
        // From here on it is the view that holds the picture, for as long as it shows.
        AppResourceManager.Release(m_prepared, AppSceneStoryMain.TagName);
        m_prepared = null;
    }

    public override sbyte Wait() => WaitForFades();

    private void Show()
    {
        if (TextureRow is not { } texture || Position is not { } position)
            return;
        var stage = m_engine.story3DMain;
        if (m_engine.GetBgMain(Row.mArg1) is not { } view)
        {
            view = Story3DMain.Create(texture.mType == "Bg02" ? stage.storyBaseBg02 : stage.storyBaseBg, stage.storyContainerBg,
                stage.storyBgMainList, texture.mLabel);
            (view.BgPath, view.Object.LocalPosition) = (texture.mFileName, position);
        }
        if (view.Object.ActiveSelf)
            return;
        view.SetTextrue();
        // It comes in over another one on its layer, not under it.
        view.Object.SiblingIndex = int.MaxValue;
        view.Appear(Row.mPageCtrl, FadeTime);
    }
}
