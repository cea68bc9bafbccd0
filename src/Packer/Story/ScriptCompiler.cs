/*
 * Plays the script of one episode line by line and writes the player's rows, while a model of the
 * stage lets it refuse what could not be shown. Compile checks the key and starts Whole, which
 * runs the lines; Play finds a handler by the line's kind and leaves unknown kinds to Speak.
 * Branches meet at marks: JumpTo keeps the stage a mark is first reached with, Mark takes it up
 * again, and _goesOn tells whether the next row can be reached. An instance serves one script, as
 * its marks, choices and rows pile up in fields.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using K7.Packer.Text;

namespace K7.Packer.Story;

/// <summary>
/// Turns the script of one episode, which reads like a play, into the rows of the story player. It follows what stands on
/// the stage, and so refuses what could not be played. content/story/README.md tells the words.
/// </summary>
public sealed partial class ScriptCompiler
{
    private const int MostAnswers = 4, LongestAnswer = 52;

    private readonly StoryStock _stock;
    private readonly Episode _episode;
    private readonly Dictionary<string, Action<SourceLine, Direction>> _directions;
    /// <summary>
    /// The stage as the first jump to a mark left it. No entry means that nothing has led there
    /// yet.
    /// </summary>
    private readonly Dictionary<string, StageState> _arrivals = [];
    /// <summary>
    /// Marks that were jumped to before they were set, each with the first line that asked, which
    /// the error at the end points to.
    /// </summary>
    private readonly Dictionary<string, SourceLine> _awaitedMarks = [];
    private readonly HashSet<string> _marks = [];
    private StageState _stage = new();

    /// <summary>Whether the rows so far lead on; not after an end or a jump.</summary>
    private bool _goesOn = true;
    /// <summary>
    /// Stays true once one branch has ended, whatever the others do.
    /// </summary>
    private bool _hasEnd;
    private int _choices;

    private ScriptCompiler(StoryStock stock, string key)
    {
        (_stock, _episode) = (stock, new Episode(key));
        // Keyed by the first word of a line. A kind missing here is not an error but goes to
        // Speak, so a new direction takes its word away from the names of speakers.
        _directions = new()
        {
            ["title"] = Title,
            ["caption"] = Caption,
            ["choice"] = Choice,
            ["mark"] = (_, words) => Mark(words.First("mark"), words),
            ["goto"] = Goto,
            ["wait"] = (_, words) => Wait(Seconds(words.Number() ?? "1")),
            ["end"] = (_, words) => End(words.Has("plain") ? "StoryEnd" : "StoryClear"),
            ["continued"] = (_, _) => End("StoryContinue"),
            ["window"] = (_, words) => Controls(words, "Window"),
            ["menu"] = (_, words) => Controls(words, "Menu"),
            ["controls"] = (_, words) => Controls(words, ""),
            ["gaze"] = Gaze,
            ["scene"] = Scene,
            ["fade"] = Fade,
            ["enter"] = Enter,
            ["exit"] = Exit,
            ["call"] = Call,
            ["prop"] = Prop,
            ["show"] = Show,
            ["remove"] = Remove,
            ["still"] = Still,
            ["move"] = Move,
            ["shake"] = Shake,
            ["tween"] = Tween,
            ["effect"] = Effect,
            ["speedlines"] = (_, words) => Add(new(IsOn(words) ? "SpeedLine" : "SpeedLineOff")),
            ["memory"] = (_, words) => Add(new(IsOn(words) ? "Reflection" : "ReflectionOff")),
            ["music"] = Music,
            ["sound"] = Sound,
            ["monologue"] = Monologue,
            ["chat"] = Chat,
            ["feed"] = Feed,
        };
    }

    /// <param name="script">A line "episode KEY" with all below it.</param>
    public static Episode Compile(StoryStock stock, SourceLine script)
    {
        if (script.Kind != "episode")
            throw script.Error("A script begins with \"episode\" and its key; all else stands below that, further in.");
        var key = KeyOf(script);
        if (!Key().IsMatch(key))
            throw script.Error($"\"{key}\" is no key of an episode.{Spelling.Hint(key, stock.Listed.Keys)}");
        return new ScriptCompiler(stock, key).Whole(script);
    }

    /// <summary>
    /// An empty text gives an empty key, which the pattern in Compile refuses.
    /// </summary>
    public static string KeyOf(SourceLine script) => script.Text.Split(' ')[0];

    private Episode Whole(SourceLine script)
    {
        Add(new("*StartLabel"));
        Play(script.Children);
        // With nothing awaited, FirstOrDefault gives a pair without a value and the pattern
        // doesn't match.
        if (_awaitedMarks.FirstOrDefault() is { Value: { } asker, Key: var mark })
            throw asker.Error($"There is no mark \"{mark}\".{Spelling.Hint(mark, _marks)}");
        // Two cases: the last line runs on into nothing, or the ways only jump among themselves
        // and none ever ends. An empty script is blamed on its own first line.
        if (_goesOn || !_hasEnd)
            throw (script.Children.LastOrDefault() ?? script)
                .Error("The episode needs an end: \"end\", \"end plain\" or \"continued\".");
        return _episode;
    }

    private void Play(IEnumerable<SourceLine> lines)
    {
        foreach (var line in lines)
            Play(line);
    }

    private void Play(SourceLine line)
    {
        // After a jump or an end only a mark can be reached again; another line would never be
        // played.
        if (!_goesOn && line.Kind != "mark")
            throw line.Error("Nothing leads here.");
        if (!_directions.TryGetValue(line.Kind, out var direct))
        {
            Speak(line);
            return;
        }
        if (line.Children.Count > 0 && line.Kind is not ("choice" or "monologue" or "chat" or "feed"))
            throw line.Children[0].Error($"Nothing stands below \"{line.Kind}\".");
        var words = new Direction(line, line.Text);
        direct(line, words);
        words.Finish();
    }

    private void Add(StoryRow row) => _episode.Rows.Add(row);

    // Cards and controls -----------------------------------------------------------------------------------------------------

    private void Title(SourceLine line, Direction words)
    {
        words.Rest();
        var listed = _stock.Listed.GetValueOrDefault(_episode.Key);
        // A title on the line wins over the listed one; with neither, the episode is refused.
        var title = line.Text != "" ? line.Text : listed?.Title
            ?? throw line.Error("The world doesn't list this episode yet, so its title must stand here.");
        // main_001_012 becomes "main", "1" and "12".
        var numbers = _episode.Key.Split('_').Select(part => part.TrimStart('0')).ToArray();
        // An event with a listed heading other than its own number, as when event_003_002 is not
        // headed "Episode 2", falls to the last case and shows its title alone.
        Card(line, _episode.Kind switch
        {
            "main" => new("Title", "2", Arg5: numbers[1], Arg6: numbers[2], Text: title),
            // A prologue and an epilogue aren't counted among the episodes.
            "event" when listed is null || listed.Heading == $"Episode {numbers[2]}" =>
                new("Title", "2", Arg6: numbers[2], Text: title),
            _ => new("Title", "3", Text: title),
        });
    }

    private void Caption(SourceLine line, Direction words)
    {
        words.Rest();
        Card(line, new("Title", "1", Text: Checked(line, line.Text, LongestAnswer)));
    }

    private void Card(SourceLine line, StoryRow card)
    {
        NeedLight(line);
        if (_stage.HasWindow)
            Add(new("UiOff", "Window"));
        Add(card);
        Add(new("TitleOff", card.Arg1));
        // Both flags are set without a Ui row: a card counts as bringing window and menu, which is
        // why NeedWindow's message sends the writer to "title".
        _stage.HasWindow = _stage.HasMenu = true;
    }

    /// <summary>The player shows no window while the menu is sent away.</summary>
    private void Controls(Direction words, string part)
    {
        var isOn = IsOn(words);
        // With the menu away, "window on" is widened to both parts, so the row names none and both
        // flags become true.
        if (isOn && part == "Window" && !_stage.HasMenu)
            part = "";
        Add(new(isOn ? "Ui" : "UiOff", part));
        // A flag changes unless the other part alone was named; the empty part changes both.
        _stage.HasWindow = part == "Menu" ? _stage.HasWindow : isOn;
        _stage.HasMenu = part == "Window" ? _stage.HasMenu : isOn;
    }

    private void Gaze(SourceLine line, Direction words)
    {
        NeedWindow(line);
        Add(new("Blossom"));
        Wait(Seconds(words.Number() ?? "2"));
        Add(new("BlossomOff"));
        // From here the menu counts as shown, even if it had been sent away before.
        _stage.HasMenu = true;
    }

    // The player counts in half seconds.
    private void Wait(float seconds) => Add(new("Wait", Arg6: Written(seconds * 2)));

    private void End(string command)
    {
        // The row FadeOut takes the darkness away, as in "fade in", so that what follows can be
        // seen; a plain end may stay dark. IsFadedOut needs no change, since no row follows on
        // this way.
        if (_stage.IsFadedOut && command != "StoryEnd")
            Add(new("FadeOut"));
        Add(new("UiOff"));
        Add(new(command));
        (_goesOn, _hasEnd) = (false, true);
    }

    // Branches ---------------------------------------------------------------------------------------------------------------

    private void Choice(SourceLine line, Direction words)
    {
        NeedLight(line);
        var answers = line.Children;
        if (answers.Count is 0 or > MostAnswers || answers.Exists(answer => answer.Kind != "-"))
            throw line.Error($"Below a choice stand up to {MostAnswers} answers, each beginning with \"-\".");
        var name = $"Choice{++_choices}";
        // Answers are placed 78 apart with the last at 0, so three of them get 156, 78 and 0.
        // Their labels, such as *Choice1_2, return below as the start of each branch.
        foreach (var (i, answer) in answers.Index())
            Add(new("Choice", $"*{name}_{i + 1}", Arg5: "0", Arg6: Written((answers.Count - 1 - i) * 78),
                Text: Checked(answer, answer.Text, LongestAnswer)));
        Add(new("ChoiceEnd"));
        _stage.HasWindow = _stage.HasMenu = true;

        // Each answer starts from its own copy, so what one branch does to the stage doesn't reach
        // the next.
        var before = _stage;
        foreach (var (i, answer) in answers.Index())
        {
            (_stage, _goesOn) = (before.Copy(), true);
            Add(new($"*{name}_{i + 1}"));
            Play(answer.Children);
            if (_goesOn)
                JumpTo($"{name}_End", new Direction(answer, ""));
        }
        // Only answers that run off their end jump to this mark. If all of them end or go
        // elsewhere, no mark is set, _goesOn stays false, and only a mark may follow the choice.
        if (_arrivals.ContainsKey($"{name}_End"))
            Mark($"{name}_End", words);
    }

    private void Goto(SourceLine line, Direction words)
    {
        var mark = words.First("mark");
        // A mark from above is known already; one further down is noted and checked when the
        // script is through.
        if (!_marks.Contains(mark))
            _awaitedMarks.TryAdd(mark, line);
        JumpTo(mark, words);
    }

    private void Mark(string mark, Direction asker)
    {
        // StartLabel is taken by the first row of the episode.
        if (mark == "StartLabel" || !_marks.Add(mark))
            throw asker.Error($"The mark \"{mark}\" is there twice.");
        // Running into a mark from above is treated as a jump too, so that way is compared with
        // the others and takes the same poses.
        if (_goesOn)
            JumpTo(mark, asker);
        _awaitedMarks.Remove(mark);
        // The stage comes from the first arrival, not from the line above. A mark that only later
        // lines jump to has no arrival yet and is refused.
        _stage = _arrivals.GetValueOrDefault(mark)?.Copy() ?? throw asker.Error("Nothing above leads here.");
        _goesOn = true;
        Add(new($"*{mark}"));
    }

    /// <summary>The first way to a mark says how the stage looks there; on the others everybody takes the same pose.</summary>
    private void JumpTo(string mark, Direction asker)
    {
        // A copy is stored, so later changes to _stage don't alter what the mark remembers.
        if (!_arrivals.TryGetValue(mark, out var there))
            _arrivals[mark] = there = _stage.Copy();
        if (there.Outline != _stage.Outline)
            throw asker.Error($"Ways that meet must leave the stage alike. Here: {_stage.Outline}. There: {there.Outline}.");
        // Done before the Jump row, so that the changes of pose are still played on this way.
        foreach (var (who, standing) in there.People)
            Change(who, standing.Figure, standing.Face);
        Add(new("Jump", $"*{mark}"));
        _goesOn = false;
    }

    // Sound ------------------------------------------------------------------------------------------------------------------

    private void Music(SourceLine line, Direction words)
    {
        // "off" becomes the empty name, which also stands for silence in the state, so "music off"
        // in silence adds no row.
        var cue = words.First("music", _stock.Music.Keys.Append("off")) is not "off" and var named ? named : "";
        if (cue == _stage.Music)
            return;
        if (_stage.Music != "")
            Add(new("BgmOff", _stage.Music));
        if ((_stage.Music = cue) != "")
            Add(new("Bgm", SoundLabel(cue), words.Has("softly") ? "0.5" : "0.8", "On", Arg5: "0.5", Arg6: "0.7"));
    }

    private void Sound(SourceLine line, Direction words)
    {
        var cue = words.First("sound", _stock.Sounds.Keys.Append("off"));
        // The episode's list also holds music cues, so only those in the stock's sounds are kept.
        // Cues with the same stock value need one SeAllOff between them, named by the first one
        // used.
        if (cue == "off")
            foreach (var sheet in _episode.Sounds.Keys.Where(_stock.Sounds.ContainsKey).DistinctBy(used => _stock.Sounds[used]))
                Add(new("SeAllOff", sheet));
        else if (words.Has("off"))
            Add(new("SeOff", SoundLabel(cue)));
        else if (words.Has("loop"))
            Add(new("Se", SoundLabel(cue), words.Has("softly") ? "0.5" : "", "On", Arg5: "0.4", Arg6: "0.4"));
        else
            Add(new("Se", SoundLabel(cue), words.Has("softly") ? "0.5" : "", PageCtrl: words.Has("wait") ? "Wait" : ""));
    }

    /// <summary>
    /// Hands the cue back unchanged, so that a row can name it and the episode learn of it in one
    /// step.
    /// </summary>
    private string SoundLabel(string cue)
    {
        _episode.Sounds[cue] = [];
        return cue;
    }

    // ------------------------------------------------------------------------------------------------------------------------

    private void NeedLight(SourceLine line)
    {
        // True only before the first scene, since Scene sets the scenery and ClearStage doesn't
        // remove it.
        if (_stage.Scenery == "")
            throw line.Error("An episode begins with a scene.");
        if (_stage.IsFadedOut)
            throw line.Error("Nothing can be seen or touched here: \"fade in\" first.");
    }

    private void NeedWindow(SourceLine line)
    {
        NeedLight(line);
        if (!_stage.HasWindow)
            throw line.Error("There is no window for this: \"title\" or \"window on\" first.");
    }

    private static bool IsOn(Direction words) => words.First("switch", ["on", "off"]) == "on";

    private static float Seconds(string number) => float.Parse(number, CultureInfo.InvariantCulture);

    /// <summary>
    /// The invariant culture keeps the point in the rows on machines that write a comma: 1.2 stays
    /// "1.2", and 156 has no decimals.
    /// </summary>
    private static string Written(float number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// main_001_002 and camp_012s match. main_01_002 doesn't, as its middle number needs three
    /// digits or more.
    /// </summary>
    [GeneratedRegex(@"^((main|back|event)_\d{3,}_\d{3}|StoryMini\d{3,}_\d{3}_\d{3}|cross_\d{3}|camp_\d{3}s?|test_[a-z]+)$")]
    private static partial Regex Key();
}
