/*
 * Plays a walk, a text of steps, by driving the game through the session and checking what the
 * screen and the server's player show. Run cuts the text into steps and gathers each errand with
 * the steps after it; RunStep notes the place, and Step offers the first word to Touch, Watch,
 * Steer, Arrange and Story in turn. A word that none of them knows is a shared script, which goes
 * back through Run, and the words in Steer call Step again, so steps nest. Nested scripts share
 * the places, the noted values and the way to resume. Conditions all go through Holds, which looks
 * once; the waiting is done by those who call it.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using K7.Engine.Assets;
using K7.Engine.Audio;
using K7.Engine.Platform;
using K7.Game;
using K7.Play.Regulars;

namespace K7.Play.Walking;

/// <summary>The words in which walks are written, one step a line or between semicolons. The README explains each.</summary>
/// <param name="album">Takes the pictures that the script asks for; nothing when nobody looks.</param>
public sealed partial class Script(Session session, Album? album = null)
{
    /// <summary>
    /// Seconds that a step may wait for its thing. "within" gives another time to the one step
    /// after its colon, but "repeat", "if" and "until" hand this one on again, so in "within 5: if
    /// A: tap B" the tap has 20 s, not 5.
    /// </summary>
    private const double Patience = 20;

    /// <summary>A whole episode can be read in one "until".</summary>
    private const double LongestRepeat = 600;

    /// <summary>
    /// The innermost step is on top. A step that throws stays here, so that a report can tell where
    /// it happened; whoever catches the exception and plays on has to pop back to the depth it
    /// started from.
    /// </summary>
    private readonly Stack<string> _places = [];
    /// <summary>
    /// Values as text, under the path by which they were read from the player. Noting a path again
    /// replaces its value.
    /// </summary>
    private readonly Dictionary<string, string> _noted = [];

    /// <summary>The step that is being played or has failed, after those that led to it.</summary>
    public IEnumerable<string> Places => _places.Reverse();

    private Driver Driver => session.Driver;

    /// <param name="source">What to call the script in a failure.</param>
    public void Run(string script, string source)
    {
        (string Place, string Text)[] steps =
        [
            .. from line in script.Split('\n', StringSplitOptions.TrimEntries).Index()
               where !line.Item.StartsWith('#')
               from step in line.Item.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
               select ($"{source}:{line.Index + 1}", step),
        ];
        // The body moves the index itself: by one for a plain step, by a whole group for an
        // errand. With "errand" at 1 and the next "resume" at 4, RunErrand gets steps 1 to 3 and
        // the loop goes on at 4.
        for (var next = 0; next < steps.Length;)
        {
            var first = next++;
            if (Cut(steps[first].Text, " ").Before != "errand")
            {
                RunStep(steps[first]);
                continue;
            }
            // An errand has no closing word: it lasts until the next "errand" or "resume", or the
            // end of this text. Plain steps written after it therefore belong to it, and may be
            // played again with it. One in a shared script ends with that script at the latest, as
            // each has a Run of its own.
            while (next < steps.Length && Cut(steps[next].Text, " ").Before is not ("errand" or "resume"))
                next++;
            RunErrand(steps[first..next]);
        }
    }

    private void RunStep((string Place, string Text) step)
    {
        // Reads like "shared/NAME.steps:3: tap X". Comments and blank lines were counted before
        // they were dropped, so the number is that of the line in the text.
        _places.Push($"{step.Place}: {step.Text}");
        Step(step.Text, Patience);
        // Not in a "finally": after a failure the place has to stay for the report.
        _places.Pop();
    }

    /// <summary>
    /// Each group answers false for a word that isn't its own, and the first to know the word ends
    /// the search. A shared script named like one of these words is thus out of reach. The seconds
    /// go to Touch and Watch alone; the steps of a shared script start with the usual patience
    /// again.
    /// </summary>
    private void Step(string step, double seconds)
    {
        var (verb, rest) = Cut(step, " ");
        if (!Touch(verb, rest, seconds) && !Watch(verb, rest, seconds) && !Steer(verb, rest) && !Arrange(verb, rest)
            && !Story(verb, rest))
            RunShared(verb, rest);
    }

    /// <summary>What the player's hands do.</summary>
    private bool Touch(string verb, string rest, double seconds)
    {
        switch (verb)
        {
            case "tap":
                Driver.Tap(Reach(rest));
                break;
            case "hurry":
                Driver.Tap(Reach(rest, settle: false));
                break;
            case "try":
                // Looks once when all has settled, and goes on without a tap when the thing can't
                // be touched. The text goes straight to Sight, so a point such as "at 0,0" isn't
                // understood here.
                Driver.Settle();
                if (Sight.FindTouchable(rest) is { } thing)
                    Driver.Tap(Sight.PointOn(thing)!.Value);
                break;
            // Taken when " in " is there, as the pattern wants a pause that isn't null; otherwise
            // the next case gets the words. The place is looked up once, so the second tap lands
            // on the same point even if the thing has moved by then.
            case "doubletap" when CutLast(rest, " in ") is (var target, { } pause):
                var place = Reach(target);
                Driver.Tap(place);
                Driver.Play(Values.Time(pause).TotalSeconds);
                Driver.Tap(place);
                break;
            case "doubletap":
                // "A & B" taps two things in one call; without " & " the second point is the first
                // thing again. The second is reached without settling.
                var (first, second) = CutLast(rest, " & ");
                Driver.Tap(Reach(first), Reach(second ?? first, settle: false));
                break;
            case "poke":
                // Goes past Reach: it waits for the thing to be found and taps its middle.
                Driver.Tap(Point(rest) ?? Sight.MiddleOf(Driver.WaitFor(rest, seconds)));
                break;
            case "hold":
                var (held, time) = CutLast(rest, " for ");
                // A hold is a drag that goes nowhere, as long as the time given, cut down to whole
                // frames.
                Driver.Drag(Reach(held), default, (int)(Values.Time(time ?? "1.2").TotalSeconds / Driver.FrameSeconds));
                break;
            case "drag" or "flick":
                var frames = verb == "drag" ? 12 : 3;
                // The last " by " is tried before " to ". Drag wants a way and not a goal, so the
                // start is taken off the goal: from 100,50 to 400,50 is a way of 300,0. A flick
                // covers its way in 3 frames instead of 12, four times as fast.
                if (CutLast(rest, " by ") is (var dragged, { } way))
                    Driver.Drag(Reach(dragged), Pair(way), frames);
                else if (CutLast(rest, " to ") is (var moved, { } goal) && Reach(moved) is var from)
                    Driver.Drag(from, (Point(goal) ?? Sight.MiddleOf(Driver.WaitFor(goal, seconds))) - from, frames);
                else
                    throw new FormatException($"Write \"{verb} THING by X,Y\" or \"{verb} THING to OTHER\".");
                break;
            case "wheel":
                var (under, notches) = CutLast(rest, " by ");
                Driver.Wheel(Reach(under), Values.Number(notches ?? "-1"));
                break;
            case "type":
                // "type noted PATH" types what "note PATH" has kept, and throws when that path was
                // not noted before.
                Driver.Type(rest.StartsWith("noted ", StringComparison.Ordinal) ? _noted[rest["noted ".Length..]] : rest);
                break;
            case "erase":
                // The cursor has to be at the end first, since Backspace takes what stands before
                // it. The presses clear up to 64 characters.
                Driver.Press(Key.End);
                for (var i = 0; i < 64; i++)
                    Driver.Press(Key.Backspace);
                break;
            case "key":
                Driver.Press((Key)Values.Parse(rest, typeof(Key))!);
                break;
            default:
                return false;
        }
        return true;

        // A written point is used at once, with no wait and no settling; anything else is left to
        // the driver, for as long as the step may wait.
        Vector2 Reach(string what, bool settle = true) => Point(what) ?? Driver.Reach(what, settle, seconds);
    }

    /// <summary>What the player's eyes do.</summary>
    private bool Watch(string verb, string rest, double seconds)
    {
        switch (verb)
        {
            case "expect" or "wait":
                // Asks again while the game plays, so both words pass as soon as the condition
                // holds. After a failure Found adds what the server has.
                if (!Driver.PlayUntil(() => Holds(rest), seconds))
                    throw new WalkFailure($"It is not so after {seconds} s{Found(rest)}.");
                break;
            case "screen":
                Driver.WaitForScreen((AppScreen.ScreenType)Values.Parse(rest, typeof(AppScreen.ScreenType))!, seconds);
                album?.AddScreen(rest, Driver);
                break;
            case "rest":
                Driver.Rest(seconds);
                break;
            case "play":
                Driver.Play(Values.Time(rest).TotalSeconds);
                break;
            case "look":
                // Settles even without an album, so that the game is played the same whether or
                // not somebody looks. The capture itself is skipped then.
                Driver.Settle();
                album?.Add(rest, Driver.Capture());
                break;
            case "strip":
                var (staging, length) = CutLast(rest, " for ");
                Strip(staging, Values.Time(length ?? "4").TotalSeconds);
                break;
            case "save":
                Driver.Play(Driver.FrameSeconds);
                Driver.Save(rest);
                break;
            case "texts":
                Console.WriteLine($"after {Driver.Seconds:0.0} s\n{Sight.Describe()}");
                break;
            case "show":
                session.Gallery.Show(rest);
                break;
            case "sheet":
                var (file, word) = Cut(rest, " ");
                session.Gallery.SaveSheet(file, word);
                break;
            default:
                return false;
        }
        return true;
    }

    /// <summary>Words that play another step, which follows their colon.</summary>
    private bool Steer(string verb, string rest)
    {
        // Cuts at the first colon, so the inner step keeps its own: "repeat 3: if A: tap B" gives
        // "3" and "if A: tap B". Without a colon the head is all of the text and the step is
        // empty.
        var (head, step) = Cut(rest, ": ");
        switch (verb)
        {
            case "repeat":
                for (var i = 0; i < Values.Number(head); i++)
                    Step(step, Patience);
                break;
            case "within":
                Step(step, Values.Time(head).TotalSeconds);
                break;
            case "if":
                // Asks once after settling. A condition that comes true later is missed, and that
                // is no failure.
                Driver.Settle();
                if (Holds(head))
                    Step(step, Patience);
                break;
            case "until":
                Repeat(step, head);
                break;
            case "homecoming":
                // The number is the most taps that the way home may take. The way is walked first
                // and counted afterwards, so the game has been led home even when this fails.
                var taps = WayHome.Take(Driver);
                if (taps.Count > Values.Number(rest))
                    throw new WalkFailure($"The way home takes {taps.Count} taps: {string.Join(", ", taps)}.");
                break;
            case "every" when head == "screen":
                PlayForEveryScreen(step);
                break;
            case "resume":
                // Plays nothing now. RunErrand plays it before each new try, so it has to stand
                // before the first errand that may be interrupted; a later one takes its place.
                _resumption = rest;
                break;
            case "troubled":
                CompareLines(head, step);
                break;
            default:
                return false;
        }
        return true;
    }

    /// <summary>What happens around the player.</summary>
    private bool Arrange(string verb, string rest)
    {
        switch (verb)
        {
            case "player":
                session.Door.Prepare(rest);
                break;
            case "note":
                _noted[rest] = Values.Text(Values.Get(session.Door.Player, rest));
                break;
            case "link":
                // Doesn't wait for the screen, unlike "go", so the next step may still meet the
                // old one.
                AppSceneManager.Next((AppScreen.ScreenType)Values.Parse(rest, typeof(AppScreen.ScreenType))!);
                break;
            case "damage":
                session.Switches.DamagedAsset = ServerNames.Rename(rest.ToLowerInvariant());
                break;
            case "update":
                session.Update(rest);
                break;
            case "go" or "jump":
                var linked = (AppScreen.ScreenType)Values.Parse(rest, typeof(AppScreen.ScreenType))!;
                if (verb == "go")
                    AppSceneManager.Next(linked);
                else
                    AppSceneManager.Jump(linked);
                Driver.WaitForScreen(linked);
                break;
            case "lesson":
                var (program, lesson) = Cut(rest, " ");
                AppSceneManager.Next(AppScreen.ScreenType.Acting_Lesson_Top,
                    new("program_id", Values.Parse(program, typeof(int))), new("lesson_id", Values.Parse(lesson, typeof(int))));
                Driver.WaitForScreen(AppScreen.ScreenType.Acting_Lesson_Top);
                break;
            case "act":
                // The 1 at the end stands in for a third number that was left out: "act 3 12"
                // gives 3, 12, 1 and so spot 1, while "act 3 12 5" gives spot 5 and the added 1
                // goes unread. The second number serves as performance, etude and outing alike.
                int[] ids = [.. rest.Split(' ').Select(int.Parse), 1];
                AppSceneManager.Next(AppScreen.ScreenType.Acting_Digest_Top, new("program_id", ids[0]),
                    new("performance_id", ids[1]), new("etude_id", ids[1]), new("outing_id", ids[1]), new("spot_id", ids[2]));
                // Who wanders there after midnight is sent to the title instead.
                Driver.WaitUntil(() => AppSceneManager.CurrentScreen == AppScreen.ScreenType.Acting_Digest_Top
                    || session.IsHasty && DialogNetworkError.IsActive, "the guests");
                // With the network error up the screen won't come, so the step ends here and
                // leaves the dialog to the steps after it.
                if (!DialogNetworkError.IsActive)
                    Driver.WaitForScreen(AppScreen.ScreenType.Acting_Digest_Top);
                break;
            case "event":
                AppSceneEventTop.SceneNext(int.Parse(rest));
                Driver.WaitUntil(() => AppSceneEventTop.Instance is not null, "the event's page");
                break;
            case "option":
                var (option, setting) = Cut(rest, " ");
                AppSaveDataManager.SetInt(option, (int)Values.Parse(setting, typeof(int))!);
                AppSaveDataManager.Save();
                break;
            case "switch":
                var (name, value) = Cut(rest, " ");
                Values.Set(session.Switches, name, value);
                session.KeepPace();
                break;
            // With a plus the clock moves on by that much; without one, the next case takes the
            // words as a time to run on to. This case has to come first, as the other takes
            // whatever is left.
            case "clock" when rest.StartsWith('+'):
                session.Clock.Pass(Values.Time(rest[1..]));
                break;
            case "clock":
                session.Clock.PassUntil(TimeSpan.Parse(rest, CultureInfo.InvariantCulture));
                break;
            case "zone":
                session.Clock.Zone = TimeZoneInfo.FindSystemTimeZoneById(rest);
                break;
            case "day":
                session.Clock.PassUntilDay((int)Values.Number(rest));
                break;
            case "live":
                // The regular hands its steps back to Run, so they share the places and notes of
                // this script.
                new Regular(session, steps => Run(steps, "the regular")).Live(int.Parse(rest));
                break;
            case "restart":
                session.Restart(rest == "" ? null : Cut(rest, "on ").After);
                break;
            case "reopen":
                session.Reopen();
                break;
            case "minimise":
                // The order matters: a frame is played with the game put away before the clock
                // moves, so that the time passes while it is away, and another once it is back.
                Driver.Game.IsPutAway = true;
                Driver.Play(Driver.FrameSeconds);
                session.Clock.Pass(Values.Time(rest == "" ? "0" : rest));
                Driver.Play(1);
                Driver.Game.IsPutAway = false;
                Driver.Play(Driver.FrameSeconds);
                break;
            case "sleep":
                // Unlike "minimise" the game isn't put away: it meets the whole time as one single
                // long frame.
                session.Clock.Pass(Values.Time(rest));
                Driver.Game.Frame(Values.Time(rest).TotalSeconds);
                break;
            case "allow":
                session.Allowed.Add(rest);
                break;
            default:
                return false;
        }
        return true;
    }

    /// <summary>Episodes of stories.</summary>
    private bool Story(string verb, string rest)
    {
        var reader = new Reader(Driver);
        switch (verb)
        {
            case "episode":
                reader.Start(rest);
                break;
            case "credits":
                AppSceneManager.Next(AppScreen.ScreenType.Story_Staffroll, [new("sectionId", Values.Parse(rest, typeof(int)))]);
                Driver.WaitForScreen(AppScreen.ScreenType.Story_Staffroll);
                break;
            case "view":
                session.Gallery.Clear();
                reader.View(rest);
                break;
            case "read":
                var goal = Cut(rest, "to ").After;
                // Without a goal the episode is read to its end, and that counts as reached. With
                // one, this keeps the answer of the last look, so it is still false when the
                // episode ends before the goal has held.
                var isReached = goal == "";
                reader.Read(() => goal != "" && (isReached = Holds(goal)));
                if (!isReached)
                    throw new WalkFailure("The episode ended first.");
                break;
            case "pages":
                var (name, answer) = CutLast(rest, " answering ");
                // Answers are counted from 1 in the script and from 0 by the reader: "answering 2"
                // passes 1, and no answer passes 0.
                reader.SaveSheets(name, (int)Values.Number(answer ?? "1") - 1);
                break;
            default:
                return false;
        }
        return true;
    }

    /// <summary>
    /// The last resort of Step, so a misspelt word fails here too. Every $1 in the file becomes the
    /// words after the verb before the text is cut into steps, so they may be part of a step or a
    /// whole one.
    /// </summary>
    private void RunShared(string word, string rest)
    {
        var file = Path.Combine(Walk.Folder, "shared", $"{word}.steps");
        if (!File.Exists(file))
            throw new FormatException($"\"{word}\" is no word of the script, and there is no shared/{word}.steps.");
        Run(File.ReadAllText(file).Replace("$1", rest), $"shared/{word}.steps");
    }

    /// <summary>
    /// The condition may come true while a step waits for its thing, so only what can be touched at once is tried.
    /// </summary>
    private void Repeat(string step, string condition)
    {
        var (verb, rest) = Cut(step, " ");
        // Points can't be looked for, so a tap on one is played like any other step.
        var isTap = verb is "tap" or "hurry" && Point(rest) is null;
        // The condition is asked before the first round, so the step may not be played at all. The
        // frame between rounds lets the game move on, after "continue" too. The time limit is
        // looked at between rounds, so a long step can run past it.
        for (var end = Driver.Seconds + LongestRepeat; !Holds(condition); Driver.Play(Driver.FrameSeconds))
        {
            if (Driver.Seconds > end)
                throw new WalkFailure($"It is not so after {LongestRepeat} s{Found(condition)}.");
            if (!isTap)
            {
                Step(step, Patience);
                continue;
            }
            // Waits for whichever comes first, up to 60 s. Waiting for the thing alone would fail
            // where the condition comes true and the thing is gone for good.
            Driver.WaitUntil(
                () => Holds(condition) || Holds($"touchable {rest}"), $"that, or a way to touch \"{rest}\"", 3 * Patience);
            // The game plays on while it settles, so both the condition and the thing are looked
            // at again before the tap. If the thing has gone meanwhile, this round taps nothing
            // and the next one waits anew.
            if (verb == "tap" && !Holds(condition))
                Driver.Settle();
            if (!Holds(condition) && Sight.FindTouchable(rest) is { } thing)
                Driver.Tap(Sight.PointOn(thing)!.Value);
        }
    }

    /// <summary>One screen's failure doesn't hide the next one's, so the step has to begin with a restart.</summary>
    private void PlayForEveryScreen(string step)
    {
        // The screen's name is put at the end of the step, where a shared script gets it as $1.
        // The depth is kept because failed steps leave their places on the stack.
        var (failures, depth) = (new List<string>(), _places.Count);
        foreach (var screen in Session.AllScreens)
            try
            {
                Step($"{step} {screen}", Patience);
            }
            catch (Exception problem)
            {
                // The top of the stack is the step that failed, so it is read before the places
                // are popped. An interruption is caught here as well and counts as that screen's
                // failure; an errand around this doesn't see it.
                failures.Add($"{screen}: {_places.Peek()}\n{Walk.Explain(problem, session)}");
                while (_places.Count > depth)
                    _places.Pop();
            }
        if (failures.Count > 0)
            throw new WalkFailure(string.Join("\n\n", failures));
    }

    /// <summary>
    /// Spreads the time evenly over the pictures, each taken at the end of its share. Without an
    /// album the same time is played and no picture is taken.
    /// </summary>
    private void Strip(string name, double seconds)
    {
        var frames = new List<Engine.Graphics.PixelImage>();
        for (var i = 0; i < Album.StripFrames; i++)
        {
            Driver.Play(seconds / Album.StripFrames);
            if (album is not null)
                frames.Add(Driver.Capture());
        }
        album?.AddStrip(name, frames);
    }

    /// <summary>
    /// Tells how things stand at this moment. The first word picks the question; where none fits,
    /// the whole text is sought as a thing on the screen. "no" turns round whatever follows, so "no
    /// touchable A" also holds when A isn't there, while "disabled A" wants it to be found and yet
    /// out of touch. "changing" and "free" are questions only when they stand alone. "looks" and
    /// "hears" are false while there is no story or no cue sheet to ask.
    /// </summary>
    private bool Holds(string condition) => Cut(condition, " ") switch
    {
        ("no", var other) => !Holds(other),
        ("screen", var screen) => Values.Parse(screen, typeof(AppScreen.ScreenType))!.Equals(AppSceneManager.CurrentScreen),
        ("touchable", var what) => Sight.FindTouchable(what) is not null,
        ("disabled", var what) => Sight.Find(what) is not null && Sight.FindTouchable(what) is null,
        ("changing", "") => AppSceneManager.IsChanging,
        ("free", "") => Sight.IsFree(),
        ("player", var comparison) => Compare(comparison),
        ("face", var whose) => whose.Split(' ') is [var who, var face]
            && GameRun.Current.Figures.FaceOf(int.Parse(who, CultureInfo.InvariantCulture)) == face,
        ("looks", var whose) => whose.Split(' ') is [var who, var where] && StoryEngine.Instance?.story3DMain.storyChrMainList
            .Any(figure => figure.Object.ActiveSelf && figure.Object.Name.Split('_')[0] == who
                && $"{figure.Looks}".Equals(where, StringComparison.OrdinalIgnoreCase)) == true,
        ("hears", var cue) => AppCueSheetManager.getCueSheet(AppBgmManager.GetNormalCueSheetName())?.getCueState(cue)
            == PlaybackState.Playing,
        _ => Sight.Find(condition) is not null,
    };

    /// <summary>
    /// Compares a value of the server's player with the one written. The text is cut into three at
    /// most, so the value may have spaces in it.
    /// </summary>
    private bool Compare(string comparison)
    {
        if (comparison.Split(' ', 3) is not [var path, var sign and ("=" or "<" or ">"), var wanted])
            throw new FormatException("Write \"player PATH = VALUE\", or the same with < or >.");
        if (wanted.StartsWith("noted", StringComparison.Ordinal))
        {
            // "noted" means what was noted for this same path, with an amount added if one
            // follows: with 250 noted, "noted + 100" becomes 250 + 100 = 350, and "noted - 50"
            // becomes 200. The sum is turned back into text because "=" compares texts.
            var noted = _noted.GetValueOrDefault(path) ?? throw new FormatException($"No step has noted {path}.");
            wanted = wanted == "noted" ? noted : Values.Text(Amount(noted) + Amount(wanted["noted".Length..].Replace(" ", "")));
        }
        var found = Values.Text(Values.Get(session.Door.Player, path));
        // "=" takes any kind of value, as it compares texts; "<" and ">" need whole numbers. Equal
        // amounts give the sign 0, which is neither 1 nor -1, so both are false then.
        return sign == "=" ? found == wanted : Math.Sign(Amount(found) - Amount(wanted)) == (sign == ">" ? 1 : -1);

        static long Amount(string text) => text == "nothing" ? 0 : long.Parse(text, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Knows conditions that begin with "player" and adds nothing for the others, "no player ..."
    /// among them.
    /// </summary>
    private string Found(string condition) =>
        condition.Split(' ') is ["player", var path, ..]
            ? $": the server has {Values.Text(Values.Get(session.Door.Player, path))}" : "";

    /// <summary>"at X,Y" is a point, counted as in templates: from the middle of the screen, y up.</summary>
    private static Vector2? Point(string text) =>
        PointPattern().IsMatch(text) ? Pair(text[3..]) + new Vector2(AppView.DefaultScreenX, AppView.DefaultScreenY) / 2 : null;

    /// <summary>
    /// Needs exactly one comma. Serves for ways as well as points, so it doesn't move the origin;
    /// Point does that.
    /// </summary>
    private static Vector2 Pair(string text) =>
        text.Split(',') is [var x, var y] ? new(Values.Number(x), Values.Number(y))
        : throw new FormatException($"\"{text}\" is no X,Y.");

    /// <summary>
    /// Cuts at the first mark and trims both parts. Without the mark the whole text comes first and
    /// the rest is empty, never null, so a lone verb has "" for its words.
    /// </summary>
    private static (string Before, string After) Cut(string text, string mark) =>
        text.Split(mark, 2, StringSplitOptions.TrimEntries) is [var before, var after] ? (before, after) : (text, "");

    /// <summary>
    /// Cuts at the last mark, so a name may hold the mark itself: "sit by fire by 0,10" gives "sit
    /// by fire" and "0,10". Null, unlike an empty text, says that the mark isn't there, and callers
    /// choose their default by it.
    /// </summary>
    private static (string Before, string? After) CutLast(string text, string mark) =>
        text.LastIndexOf(mark, StringComparison.Ordinal) is >= 0 and var at
            ? (text[..at], text[(at + mark.Length)..]) : (text, null);

    /// <summary>
    /// Point cuts off the first three characters, "at ", so the two have to change together. The
    /// numbers are required and no space may follow the comma; a name such as "at the door" doesn't
    /// match and is looked for as a thing.
    /// </summary>
    [GeneratedRegex(@"^at -?[\d.]+,-?[\d.]+$")]
    private static partial Regex PointPattern();
}
