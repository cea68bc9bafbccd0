/*
 * Covers the screen with a colour by fading in the engine's one filter, whose collider is switched
 * on before the fade begins.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A colour covers the screen and takes all taps.</summary>
public sealed class StoryCommandFadeIn(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        if (m_engine.storyFilterMain is not { } filter)
            return;
        // The row's colour wins, then the default mask colour, then black if neither can be read.
        filter.filterUISprite.Color = Row.mArg2.AsColor() ?? StorySetting.kDefaultMaskColor.AsColor() ?? Color.Black;
        filter.filterUIWidget.Alpha = 0;
        filter.Object.SetActive(true);
        filter.filterBoxCollider.Enabled = true;
        m_engine.fadeManager.Fade(Row.mPageCtrl, StoryFadePlayer.FadeType.FadeIn, filter.filterUIWidget, FadeTime, null);
    }

    public override sbyte Wait() => WaitForFades();
}
