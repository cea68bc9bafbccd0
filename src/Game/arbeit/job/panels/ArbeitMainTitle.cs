/*
 * Holds the bar's title and back button, and runs an endless coroutine that shows two hints in
 * turn. Each hint stands at its resting position, scrolls off to the left, and gives way to the
 * next, which slides in from the right.
 */
using System.Collections;
using TextId = K7.Game.FixedStringAppStringArbeitMain.ID;

namespace K7.Game;

/// <summary>The bar above the town, with the way back and hints that take turns.</summary>
public sealed class ArbeitMainTitle : ArbeitPanel
{
    private const float ScrollSpeed = 60;
    private const float SlideSpeed = 600;
    private const float RestSeconds = 2;
    private const float Margin = 10;

    [Authored] public CommonButton btnBack = null!;
    [Authored] private Label label = null!;
    [Authored] private Label hint = null!;

    private float X
    {
        get => hint.Object.LocalPosition.X;
        set => hint.Object.LocalPosition = hint.Object.LocalPosition with { X = value };
    }

    public void Open(Action? finish = null) => Off(finish);

    public void SetTitle(string text) => label.Text = text;

    public void SetTitleScroll(string text) => hint.Text = text;

    public IEnumerator ScrollAnimation() => panelInfoScroll(
        [SysString.GetArbeitMain(TextId.Arm_Title01_FlowText01), SysString.GetArbeitMain(TextId.Arm_Title01_FlowText02)]);

    private IEnumerator panelInfoScroll(string[] texts)
    {
        // The position at the start is taken as the resting place, so the coroutine has to begin
        // before the hint has moved.
        var rest = X;
        // The index wraps round, so only an empty list ends the loop.
        for (var index = 0; texts.Length > 0; index = (index + 1) % texts.Length)
        {
            SetTitleScroll(texts[index]);
            // Lasts until the hint's whole printed width and the margin have passed the resting
            // place. The timer also runs during the slide, so a slide of 1.5 seconds leaves about
            // half a second of standing still.
            for (var timer = 0f; X >= rest - hint.PrintedSize.X - Margin; timer += AppTime.deltaTime)
            {
                // Max stops the slide exactly at the resting place, even when a long frame would
                // carry it past.
                if (X > rest)
                    X = Math.Max(rest, X - SlideSpeed * AppTime.deltaTime);
                else if (timer > RestSeconds)
                    X -= ScrollSpeed * AppTime.deltaTime;
                yield return null;
            }
            // With a resting place of -300 the next hint starts at 600 and slides 900 units. No
            // frame passes before its text is set, so the old one isn't seen there.
            X = -2 * rest;
        }
    }
}
