using System.Numerics;
using K7.Engine.Platform;

namespace K7.Engine.Tests.Graphics;

public sealed class InputStateTests
{
    private readonly InputState _input = new();

    [Fact]
    public void A_click_between_two_frames_is_seen_as_a_press_and_then_a_release()
    {
        _input.Click(new Vector2(10, 20));
        _input.Click(new Vector2(30, 40));

        var seen = new List<(PointerPhase, Vector2)>();
        for (var frame = 0; frame < 5; frame++)
        {
            _input.Step();
            seen.Add((_input.Phase, _input.Pointer));
        }

        Vector2 first = new(10, 20), second = new(30, 40);
        Assert.Equal(
        [
            (PointerPhase.Began, first), (PointerPhase.Ended, first), (PointerPhase.Began, second), (PointerPhase.Ended, second),
            (PointerPhase.None, second),
        ], seen);
    }

    [Fact]
    public void Typing_arrives_whole_and_in_order()
    {
        var text = string.Concat(Enumerable.Repeat("Hä🎭", 40));
        _input.Type(text);
        _input.TapKey(Key.Backspace);
        _input.PressKey(Key.Left);
        _input.RepeatKey(Key.Left);

        var typed = "";
        int erased = 0, moved = 0;
        while (_input.HasPending)
        {
            _input.Step();
            typed += _input.TypedText.ToString();
            erased += _input.KeyTyped(Key.Backspace) ? 1 : 0;
            moved += _input.KeyTyped(Key.Left) ? 1 : 0;
        }

        Assert.Equal((text, 1, 2), (typed, erased, moved));
        Assert.True(_input.KeyDown(Key.Left) && !_input.KeyDown(Key.Backspace));
    }

    [Fact]
    public void A_touchpad_completes_a_notch_in_many_frames()
    {
        var steps = new List<int>();
        foreach (var turned in new[] { 0.5f, 0, 0.5f, 0.75f, -0.5f, -0.5f, 3 })
        {
            _input.TurnWheel(turned);
            _input.Step();
            steps.Add(_input.WheelSteps);
        }
        Assert.Equal([0, 0, 1, 0, 0, -1, 3], steps);
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("mailto:troupe@example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("/bin/sh", false)]
    public async Task Only_web_and_mail_addresses_open(string address, bool opens)
    {
        using var platform = GamePlatform.Headless();
        var url = new Uri(address, UriKind.RelativeOrAbsolute);
        if (opens)
            await platform.OpenUrl(url);
        else
            await Assert.ThrowsAsync<ArgumentException>(() => platform.OpenUrl(url));
    }
}
