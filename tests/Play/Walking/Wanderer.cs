using System.Numerics;
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Walking;

/// <summary>
/// Plays without any sense, to find what nobody thought of. All it does goes through the words of a script, so what it has done
/// is a script too, which brings a fault back.
/// </summary>
public sealed class Wanderer
{
    private const int StepsShown = 24;
    private const int TapsPerReport = 1000;
    private const int TapsPerAct = 400;

    private static readonly string[] Texts =
        ["Wren", "Étoile 幕", "[ff0000]{0} %s", "0", "a name that is far too long for any field"];
    private static readonly Vector2 Middle = new Vector2(AppView.DefaultScreenX, AppView.DefaultScreenY) / 2;

    private readonly Dictionary<string, int> _tried = [];
    private readonly List<string> _steps = [];
    private readonly Script _script;
    private readonly Random _dice;
    private readonly Session _session;
    private int _taps;
    private int _nextActAt = int.MaxValue;
    private string? _dueAct;

    private Wanderer(Session session, int seed) => (_session, _script, _dice) = (session, new Script(session), new Random(seed));

    /// <summary>
    /// Wanders until the taps are done or something goes wrong, tells how it went, and gives whether all was well.
    /// </summary>
    /// <param name="beginning">Steps to play first. Without any, odd seeds are new players and even ones have come far.</param>
    public static bool Wander(int seed, int taps, string? beginning, TextWriter report)
    {
        using var platform = GamePlatform.Headless();
        using var session = new Session(platform) { IsHasty = true };
        var wanderer = new Wanderer(session, seed);
        var faults = 0;
        try
        {
            wanderer.Do($"switch DiceSeed {seed}");
            wanderer.Do("allow status 400 for api/transfer/check"); // whoever types any code is refused
            wanderer.Do(beginning ?? BeginningOf(seed));
            if (beginning is null && seed % 2 == 0)
                wanderer._nextActAt = TapsPerAct;
            for (var told = 0; wanderer._taps < taps; wanderer.GoOn())
                if (wanderer._taps >= told + TapsPerReport)
                    report.WriteLine($"seed {seed}: {told += TapsPerReport} taps so far, screens: {session.Screens.Count}");
        }
        catch (Exception problem)
        {
            faults++;
            var file = Path.Combine(Path.GetTempPath(), $"k7-wander-{seed}-{Environment.ProcessId}.steps");
            File.WriteAllLines(file, wanderer._steps);
            // In one piece, for others may report meanwhile.
            report.WriteLine($"{string.Join('\n', wanderer._steps.TakeLast(StepsShown))}\n\n{Walk.Explain(problem, session)}\n\n"
                + $"To play all of it again: blind {file}");
        }
        report.WriteLine($"met: {string.Join(' ', session.Screens.Order())}");
        report.WriteLine($"seed {seed}: taps: {wanderer._taps}, screens: {session.Screens.Count}, faults: {faults}");
        return faults == 0;
    }

    /// <summary>Wanders once for each seed, side by side, and gives whether all was well in all.</summary>
    public static async Task<bool> WanderBeside(int first, int last, int taps)
    {
        var seeds = Enumerable.Range(first, Math.Max(0, last - first + 1));
        var fared = await Task.WhenAll(seeds.Select(seed => Walkers.Beside(() => Wander(seed, taps, null, Console.Out))));
        var failed = fared.Count(isWell => !isWell);
        Console.WriteLine($"seeds: {fared.Length}, failed: {failed}");
        return failed == 0;
    }

    /// <summary>The even seeds up to 20 begin on every other day of the calendar, and half of them have seen all helps.</summary>
    private static string BeginningOf(int seed) => seed % 2 != 0 ? "title"
        : $"player rich, rank 30, units{(seed % 4 == 0 ? ", set scene_tutorial_id -1" : "")}; "
            + $"day {2 + Math.Abs(seed - 2) % 20}; title";

    private void GoOn()
    {
        LeadToAct();
        // Who has asked for all files was told that it takes a while.
        if (AppSceneManager.NextScreen == AppScreen.ScreenType.DownloadLong_All)
            Do("within 600: screen Title_Top");
        // Whoever doesn't wait meets dialogs and screens while they come and go.
        var things = Sight.Touchables().ToList();
        if (things is [] && _dice.Next(4) > 0)
        {
            Do($"within {Walk.LongestBlock}: expect free");
            things = [.. Sight.Touchables()];
        }
        if (InputRouter.Current.KeyFocus is { IsRunning: true, IsAlive: true } && _dice.Next(2) == 0)
            Write();
        Do(_dice.Next(1000) switch
        {
            < 2 => "restart; title",
            < 4 => $"clock +{_dice.Next(1, 50)}h",
            < 7 => $"minimise {_dice.Next(1, 30)}m",
            < 50 => "key Escape",
            < 90 => $"tap {Touch([])}",
            < 130 => $"hold {Touch(things)}",
            < 160 => $"drag {Touch(things)} by {_dice.Next(-400, 400)},{_dice.Next(-300, 300)}",
            < 190 => $"flick {Touch(things)} by {_dice.Next(-400, 400)},{_dice.Next(-300, 300)}",
            < 210 => $"wheel {Touch(things)} by {_dice.Next(-6, 4)}",
            < 250 => $"doubletap {Touch(things)}",
            < 300 => $"doubletap {Touch(things)} & {Touch(things)}",
            _ => $"tap {Touch(things)}",
        });
        if (_dice.Next(4) > 0)
            Do(_dice.Next(3) == 0 ? "play 0.2" : "play 0.8");
    }

    /// <summary>
    /// Chance alone hardly ever finds the long way to an act. So one is put on show now and then, and the next visit at home
    /// leads to its guests.
    /// </summary>
    private void LeadToAct()
    {
        if (_taps >= _nextActAt)
        {
            _nextActAt += TapsPerAct;
            if (_session.Door.ActsOfTheDay() is not [_, ..] acts)
                return;
            var act = acts.MinBy(act => _dice.NextDouble() * (act.Event is null ? 4 : 1))!;
            _dueAct = $"{act.ProgramId} {act.Number}";
            Do($"player units{(act.Event is null ? "" : $", showing {_dueAct}")}; restart; title");
        }
        else if (_dueAct is { } name && AppSceneManager.CurrentScreen == AppScreen.ScreenType.Mypage_Top
            && Sight.FindTouchable("Btn_Friends") is not null)
        {
            _dueAct = null;
            // Its time may be up by now, or a lesson has put another in its place.
            if (_session.Door.ActsOfTheDay().Exists(act => act.IsOnShow && $"{act.ProgramId} {act.Number}" == name))
                Do($"act {name}; try CloseHelp{(_dice.Next(3) > 0 ? "; try Guests > Label_Name #1; try Btn_Start" : "")}");
        }
    }

    /// <summary>Only Enter hands a text over, and without a name a new player never gets past the title.</summary>
    private void Write()
    {
        if (_dice.Next(2) == 0)
            Do("erase");
        Do($"type {Texts[_dice.Next(Texts.Length)]}");
        if (_dice.Next(3) > 0)
            Do("key Enter");
    }

    /// <summary>A point on one of the things, rather on one that was seldom tried; anywhere when there are none.</summary>
    private string Touch(List<SceneObject> things)
    {
        _taps++;
        var point = new Vector2(_dice.NextSingle(), _dice.NextSingle()) * 2 * Middle;
        if (things.Count > 0)
        {
            var thing = things.MinBy(thing => (1 + _tried.GetValueOrDefault(thing.Path)) * -Math.Log(1 - _dice.NextDouble()))!;
            _tried[thing.Path] = _tried.GetValueOrDefault(thing.Path) + 1;
            _steps.Add($"# {AppSceneManager.CurrentScreen}: {Sight.Caption(thing)}");
            point = Sight.PointOn(thing) ?? point;
        }
        return FormattableString.Invariant($"at {point.X - Middle.X:0.#},{point.Y - Middle.Y:0.#}");
    }

    private void Do(string step)
    {
        _steps.Add(step);
        _script.Run(step, "wander");
    }
}
