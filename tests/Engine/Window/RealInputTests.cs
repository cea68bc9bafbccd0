/*
 * Sends fake X events to a real window and compares what the platform's input reports, frame by
 * frame, with what was sent. Each test hands its actions to PlayWhile, which runs them on a second
 * thread while the test's own thread pumps events and gathers the results in the fields that the
 * assertions read. The constructor calls OwnDisplay.Use before it opens the window, because the
 * window goes to whatever display is set by then.
 */
using System.Numerics;
using K7.Engine.Platform;

namespace K7.Engine.Tests.Window;

/// <summary>Mouse and keyboard as the display reports them, in a real window at 30 frames a second.</summary>
[Collection("Window")]
public sealed class RealInputTests : IDisposable
{
    private readonly GamePlatform _platform;
    private readonly List<Vector2> _presses = [], _releases = [];
    private readonly List<Key> _keys = [];
    private string _typed = "";
    private float _wheel;

    public RealInputTests()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Works the mouse through X.");
        OwnDisplay.Use();
        _platform = GamePlatform.OpenWindow(new WindowOptions { Width = 600, Height = 400, TargetFrameRate = 30 });
        OwnDisplay.Point(0, 0);
        PlayWhile(() => { });
    }

    public void Dispose() => _platform?.Dispose();

    [Theory]
    [InlineData(0, false)]
    [InlineData(8, false)]
    [InlineData(45, false)]
    [InlineData(0, true)]
    public void Fifty_clicks_arrive_once_each_and_where_they_were_made(int milliseconds, bool replayed)
    {
        PlayWhile(() =>
        {
            for (var click = 0; click < 50; click++)
            {
                OwnDisplay.Point(click, -click);
                OwnDisplay.Click(milliseconds, replayed);
                // Fifteen milliseconds is less than half a frame, so short clicks come faster than
                // frames and must still be told apart.
                Thread.Sleep(15);
            }
        });

        // The display's middle, 400,300, is the window's 300,200, so click 3 is expected at
        // 303,197.
        var places = Enumerable.Range(0, 50).Select(click => new Vector2(300 + click, 200 - click));
        Assert.Equal(places, _presses);
        Assert.Equal(places, _releases);
    }

    [Fact]
    public void Keys_always_arrive_and_make_text_only_for_a_text_field()
    {
        PlayWhile(() => Type("a", "Escape"));
        _platform.BeginTyping(default, isSecret: false);
        PlayWhile(() =>
        {
            OwnDisplay.Key("Shift_L", down: true);
            Type("h");
            OwnDisplay.Key("Shift_L", down: false);
            Type("i", "Return");
            OwnDisplay.Button(4, down: true);
            OwnDisplay.Button(4, down: false);
        });

        // Sorted by the enum's values, not by time. A and Escape come from before BeginTyping,
        // which is why no "a" is in the text below.
        Assert.Equal([Key.Escape, Key.Enter, Key.Shift, Key.A, Key.H, Key.I], _keys.Order());
        Assert.Equal(("Hi", 1), (_typed, _wheel));
    }

    private static void Type(params string[] keys)
    {
        foreach (var key in keys)
        {
            OwnDisplay.Key(key, down: true);
            OwnDisplay.Key(key, down: false);
        }
    }

    /// <summary>Runs frames while a hand is at work on another thread, and until nothing more comes.</summary>
    private void PlayWhile(Action hand)
    {
        var (work, input) = (new Thread(() => hand()), _platform.Input);
        work.Start();
        // Eight quiet frames in a row end the loop; a living thread or pending input sets the
        // count back to 0.
        for (var quiet = 0; quiet < 8; quiet = work.IsAlive || input.HasPending ? 0 : quiet + 1)
        {
            _platform.PumpEvents();
            if (input.PointerPressed)
                _presses.Add(input.Pointer);
            if (input.PointerReleased)
                _releases.Add(input.Pointer);
            _keys.AddRange(Enum.GetValues<Key>().Where(input.KeyPressed));
            _typed += input.TypedText.ToString();
            _wheel += input.Wheel;
            _platform.Present();
        }
    }
}
