/*
 * Shows a still. DoCommand finds or creates its view, fades the picture and its filter in
 * together, and sets the input to waiting; Wait then holds the row for a tap, or for a fixed time
 * in auto mode.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Shows a whole picture and waits for a tap.</summary>
public sealed class StoryCommandStill(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void Prepare() => StoryEngine.GetTexture(TextureRow?.mFileName);

    public override void DoCommand()
    {
        // Stands before the early returns, because in auto mode Wait counts even when nothing new
        // was shown.
        ResetTimer();
        if (TextureRow is not { } texture || Position is not { } position)
            return;
        var stage = m_engine.story3DMain;
        // Picture and place are set only on creation, so a later row of the same name does not
        // move the still.
        if (m_engine.GetIllustMain(Row.mArg1) is not { } view)
        {
            view = Story3DMain.Create(stage.storyBaseIllust, stage.storyContainerObj, stage.storyIllustMainList, texture.mLabel);
            view.spriteTexture.Texture = StoryEngine.GetTexture(texture.mFileName);
            view.Object.LocalPosition = position;
        }
        if (view.Object.ActiveSelf)
            return;
        view.spriteRendererFilter.Color = new Color(0, 0, 0, 0);
        // Both fades are NoWait whatever the row says, since Wait goes by the tap or the timer.
        view.Appear(StorySetting.WaitType.NoWait, FadeTime);
        m_engine.fadeManager.Fade(StorySetting.WaitType.NoWait, StoryFadePlayer.FadeType.FadeIn, view.spriteRendererFilter,
            FadeTime, null);
        m_engine.inputManager.setStatusWait();
    }

    public override sbyte Wait() => IsAuto ? WaitSeconds(StorySetting.kAutoWaitTime) : m_engine.inputManager.IsWaitInputCommand();
}
