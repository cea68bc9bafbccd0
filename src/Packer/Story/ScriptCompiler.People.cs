/*
 * Turns the script's directions about people, and their lines, into rows, and orders in _episode
 * the faces and voices that those rows need. Each direction's words are consumed as they are
 * understood, by Enter, Act, Posed and others, and a word left over at Finish is an error.
 * _stage.People records who stands where, in which figure and with which face; it is updated along
 * with the rows, and later directions are checked against it, so the two must stay in step. For a
 * spoken line, Speak first ends other people's winks, then lets the speakers act, then ends laughs
 * that no longer fit, and only then adds the line.
 */
using System.Text.RegularExpressions;
using K7.Packer.Art;
using K7.Packer.Text;
using K7.Packer.Voices;

namespace K7.Packer.Story;

/// <summary>Who comes and goes, how they look, and what they say.</summary>
public sealed partial class ScriptCompiler
{
    /// <summary>
    /// A line by "you" gets this name on its plate and no voice. In texts the player is written as
    /// "&lt;you&gt;".
    /// </summary>
    private const string You = "you", PlayerName = "《User》";

    /// <summary>Three lines of the window.</summary>
    private const int LongestPage = 200;

    // In the order of their numbers
    private static readonly string[] Signs =
        ["surprise", "question", "sweat", "note", "heart", "anger", "shine", "gloom", "tears", "idea", "silence", "sleep"];

    /// <summary>
    /// The order matters: Act makes the animation's name from the index, so that "bounce" gives
    /// "Jump02".
    /// </summary>
    private static readonly string[] Jumps = ["hop", "bounce", "nod"];

    /// <summary>Faces at which nobody else goes on laughing.</summary>
    private static readonly string[] Graves = ["surprised", "sad", "angry", "pain", "cry"];

    /// <summary>
    /// EndLaughs takes these faces off and keeps them in Laugh, from where Act brings them back.
    /// </summary>
    private static readonly string[] Laughs = ["laugh", "joy"];

    /// <summary>
    /// The keys are the words that a direction may use. The codes are put before a text that
    /// Checked has passed already, since it refuses square brackets.
    /// </summary>
    private static readonly Dictionary<string, string> Tones = new()
    {
        ["thinking"] = "[4D5A94]",
        ["whispering"] = "[8A6A72]",
        ["reading"] = "[8F2F45]",
    };

    /// <summary>
    /// By person, the name that "call" gave them. An empty one counts as none, so "call" with only
    /// a person brings back the usual name.
    /// </summary>
    private readonly Dictionary<string, string> _calledAs = [];

    /// <summary>What everybody wore when last seen.</summary>
    private readonly Dictionary<string, Figure> _lastSeen = [];

    private void Enter(SourceLine line, Direction words)
    {
        // The words are dropped because the line is read anew below, person by person: commas and
        // brackets, which tell the entrances apart, matter here.
        words.Rest();
        var entrances = Entrance().Matches(line.Text);
        if (entrances.Count == 0)
            throw line.Error("Who enters, and where?");
        foreach (var (i, entrance) in entrances.Index())
        {
            // What stands before the brackets and what stands inside them become one list of
            // words, so a place or a face may be written in either; only the person must come
            // first.
            var how = new Direction(line, $"{entrance.Groups[1]} {entrance.Groups[2]}");
            var who = _stock.People[how.First("person", _stock.People.Keys)];
            // The place is checked against the stage as earlier entrances of this same line have
            // left it. Two people who both enter without a place therefore clash in the middle.
            var place = how.OneOf(_stock.Places) ?? "middle";
            if (_stage.People.ContainsKey(who.Key))
                throw line.Error($"{who.Name} is there already.");
            if (_stage.People.Values.FirstOrDefault(other => other.Place == place) is { } other)
                throw line.Error($"{other.Figure.Who.Name} stands there already.");
            // People come back in the clothes they last wore, but standing and with empty hands,
            // unless the direction says otherwise.
            var figure = Posed(_lastSeen.GetValueOrDefault(who.Key, new(who, who.Look)) with { Pose = "stand", Holds = "" }, how);
            Appear(figure, place, how.OneOf(_stock.Faces) ?? "neutral", _stage.IsFadedOut ? "0" : "0.3");
            if (!_stage.IsFadedOut)
            {
                // They come in from their side.
                var x = Seconds(_stock.Layers[place][0]);
                // The start lies 44 units further out on the same side: a place at x = -20 is
                // entered from -64, one at 0 from 44. While the picture is faded out nobody would
                // see it, so the step is left out.
                var step = new StoryRow("Tween", figure.Label, "MoveFrom", $"x={Written(x + (x < 0 ? -44 : 44))} time=0.35",
                    "easeOutCubic");
                // Only the last step is waited for, so that people named in one direction walk in
                // together.
                Add(i < entrances.Count - 1 ? step.NoWait() : step);
            }
            // Pose, place and face are taken from the words by now; what is left can be a sign, a
            // jump or "calm".
            Act(who.Key, how, waits: false);
            how.Finish();
        }
    }

    private void Exit(SourceLine line, Direction words)
    {
        // The names are copied, since the loop below removes people from the stage. "all" on an
        // empty stage gives no rows.
        var leaving = words.Has("all") ? [.. _stage.People.Keys] : new List<string> { OnStage(words) };
        while (words.OneOf(_stage.People.Keys) is { } more)
            leaving.Add(more);
        foreach (var who in leaving)
        {
            var row = new StoryRow("CharacterOff", _stage.People[who].Figure.Label, Arg6: _stage.IsFadedOut ? "0" : "0.3");
            Add(who == leaving[^1] ? row : row.NoWait());
            _stage.People.Remove(who);
        }
    }

    /// <summary>
    /// The index is evaluated before the right side, so First has taken the person when Rest
    /// gathers the name.
    /// </summary>
    private void Call(SourceLine line, Direction words) => _calledAs[words.First("person", _stock.People.Keys)] = words.Rest();

    private string OnStage(Direction words) => words.First("person on the stage", _stage.People.Keys);

    // Lines ------------------------------------------------------------------------------------------------------------------

    private void Speak(SourceLine line)
    {
        if (line.Kind == ">")
        {
            // Narration has no speakers, so every wink on the stage ends.
            NeedWindow(line);
            EndWinks([]);
            Add(new("", Text: Checked(line, Joined(line.Text, line.Children), LongestPage)));
            return;
        }
        var (names, how, said) = Parts(line, line.Children);
        var speakers = names.Split('+', StringSplitOptions.TrimEntries);
        // "loud" is asked first and "small" only without it. Where both are written, "small" is
        // left over and reported as an unknown word.
        var row = new StoryRow("", Arg7: how.Has("loud") ? "34" : how.Has("small") ? "21" : "");
        var tone = how.OneOf(Tones.Keys);
        if (said is not null)
        {
            NeedWindow(line);
            EndWinks(speakers);
            row = row with
            {
                Text = Tones.GetValueOrDefault(tone ?? "") + Checked(line, said, row.Arg7 == "34" ? 100 : LongestPage),
            };
        }
        // A name with a capital that is no person's key, such as "Waiter", goes on the plate as
        // written, without figure or voice. "Juniper" for the person juniper is refused instead,
        // so that a slip of the shift key doesn't cost the voice.
        if (said is not null && (names == You || char.IsUpper(names[0]) && !_stock.People.ContainsKey(names.ToLowerInvariant())))
            Add(row with { Arg2 = names == You ? PlayerName : names });
        else if (Array.Find(speakers, who => !_stock.People.ContainsKey(who)) is { } unknown)
            throw line.Error($"\"{unknown}\" is no person and no direction."
                + Spelling.Hint(unknown.Split(' ')[0], _stock.People.Keys.Concat(_directions.Keys)));
        else
            Speak(line, speakers, how, row, said, isHeard: tone != "thinking");
        // The other Speak empties these words itself. This catches what is left for a speaker
        // without a figure, who can be loud or thinking but cannot hop.
        how.Finish();
    }

    private void Speak(SourceLine line, string[] speakers, Direction how, StoryRow row, string? said, bool isHeard)
    {
        // The operator evaluates its right side in any case, so "silent" is taken even where a
        // thought is unheard already, and isn't left over.
        isHeard &= !how.Has("silent");
        var (isOff, manner) = (how.Has("off"), how.Rest());
        foreach (var who in speakers)
        {
            // Each speaker gets a fresh copy of the words, since acting uses them up; so all of
            // them do the same. Somebody who isn't on the stage takes none, and any word left for
            // them is an error.
            var own = new Direction(line, manner);
            if (_stage.People.ContainsKey(who))
                Act(who, own, waits: said is null && who == speakers[^1], speaks: said is not null);
            else if (!isOff && _stage.Still == "")
                throw line.Error($"{_stock.People[who].Name} is not on the stage: \"enter\" first, or say \"(off)\".");
            own.Finish();
        }
        if (said is null)
            return;
        // This comes after the speakers have acted, because the faces they have now decide.
        EndLaughs(speakers);
        // The labels are read after acting, too: a change of pose or clothes has given the figure
        // another label.
        var labels = Array.ConvertAll(speakers, who => _stage.People.GetValueOrDefault(who)?.Figure.Label
            ?? VoiceOf(_stock.People[who]));
        var plates = Array.ConvertAll(speakers, who => _calledAs.GetValueOrDefault(who) is { Length: > 0 } name
            ? name
            : _stock.People[who].Name);
        // Every speaker gets a recording of their own, and the cues are joined in the speakers'
        // order, such as "v001,v002". The first speaker leads the row; the others follow in Arg3.
        row = row with { Arg1 = labels[0], Voice = isHeard ? string.Join(',', speakers.Select(who => Record(who, said))) : "" };
        if (speakers.Length == 1)
            Add(row with { Arg2 = _calledAs.GetValueOrDefault(speakers[0], "") });
        else
            Add(row with
            {
                Command = "Synchro",
                Arg2 = speakers.Length == 2 ? string.Join(" & ", plates) : "Everybody",
                Arg3 = string.Join(',', labels[1..]),
            });
    }

    /// <summary>Nobody winks on while others speak.</summary>
    private void EndWinks(string[] speakers)
    {
        // The loop runs over a copy, because Change sets entries of the same dictionary.
        foreach (var (who, standing) in _stage.People.ToArray())
            if (standing.Face == "wink" && !speakers.Contains(who))
                Change(who, standing.Figure, "smile");
    }

    /// <summary>
    /// When a speaker looks grave, the others stop laughing but their laugh is remembered. If one
    /// speaks sadly while another shows "joy", the second gets the stock's first face, and "joy"
    /// returns with their next line unless that names a face.
    /// </summary>
    private void EndLaughs(string[] speakers)
    {
        if (!speakers.Any(who => Graves.Contains(_stage.People.GetValueOrDefault(who)?.Face)))
            return;
        foreach (var (who, standing) in _stage.People.ToArray())
            if (Laughs.Contains(standing.Face) && !speakers.Contains(who))
            {
                Change(who, standing.Figure, _stock.Faces[0]);
                // The entry is read again, since Change has just replaced it; writing the old one
                // back would undo the new face.
                _stage.People[who] = _stage.People[who] with { Laugh = standing.Face };
            }
    }

    private void Monologue(SourceLine line, Direction words)
    {
        // In letters. An entry may fill three such lines, 234 letters.
        const int lineLength = 78;
        NeedLight(line);
        var who = words.OneOf(_stock.People.Keys);
        var row = new StoryRow("Monologue", words.Has("typed") ? "typing" : "",
            words.OneOf(["left", "center", "right", "justified"]) ?? "");
        // The starting line is given for the first entry and again after each "---", which begins
        // a new page. Several "---" in a row count as one, and one at the end does nothing.
        var (isNewPage, first) = (false, words.After("line", ["1", "2", "3", "4", "5", "6", "7", "8", "9", "10"]) ?? "");
        if (line.Children.Count == 0)
            throw line.Error("The lines of a monologue stand below it.");
        foreach (var entry in line.Children)
        {
            if (entry.Kind == "---")
            {
                isNewPage = true;
                continue;
            }
            // An entry's first word was read as its kind, though here it belongs to the text, so
            // the two are joined again.
            var said = Joined($"{entry.Kind} {entry.Text}".TrimEnd(), entry.Children);
            var text = Checked(entry, said, 3 * lineLength);
            // Arg5 is the number of lines, rounded up: 79 letters give (79 + 77) / 78 = 2.
            Add(row with
            {
                Arg3 = isNewPage ? "reset" : "",
                Arg4 = isNewPage || entry == line.Children[0] ? first : "",
                Arg5 = $"{(text.Length + lineLength - 1) / lineLength}",
                Text = text,
                Voice = who is null ? "" : Record(who, said),
            });
            isNewPage = false;
        }
        Add(new("MonologueEnd"));
        _stage.HasWindow = _stage.HasMenu = true;
    }

    /// <summary>Takes "juniper (bright, hop): Here!" apart. Without a colon nothing is said.</summary>
    private static (string Who, Direction How, string? Said) Parts(SourceLine line, IEnumerable<SourceLine> more)
    {
        // Without a colon the third group fails and what is said is null, which means acting only.
        // "juniper:" gives an empty text instead, which Checked refuses.
        var match = Speech().Match(Joined($"{line.Kind} {line.Text}".TrimEnd(), more));
        return match.Success
            ? (match.Groups[1].Value, new Direction(line, match.Groups[2].Value),
                match.Groups[3].Success ? match.Groups[3].Value : null)
            : throw line.Error("A line reads \"who (how): what\"; what nobody says begins with \"> \".");
    }

    /// <summary>
    /// Continues a text with the lines below it, each followed by its own children, with one blank
    /// between.
    /// </summary>
    private static string Joined(string first, IEnumerable<SourceLine> more) =>
        string.Join(' ', more.Select(line => Joined($"{line.Kind} {line.Text}".TrimEnd(), line.Children)).Prepend(first));

    /// <summary>A text as the player takes it.</summary>
    private static string Checked(SourceLine line, string text, int longest)
    {
        // Only what is shown in the line counts: "{word:above}" is checked as "word". Braces that
        // don't fit this form stay in and are refused below. The text returned keeps the form, for
        // the player to read.
        var shown = Ruby().Replace(text, "$1");
        if (shown.Trim() == "")
            throw line.Error("The text is missing.");
        if (shown.AsSpan().ContainsAny("[]{}"))
            throw line.Error("Square brackets cannot be shown, and curly ones only as {word:what stands above it}.");
        if (shown.Length > longest)
            throw line.Error($"{shown.Length} letters are too many here; there is room for {longest}.");
        return text.Replace("<you>", PlayerName).Replace(" | ", "\n");
    }

    /// <summary>Orders a voice and gives its label.</summary>
    private string Record(string who, string said)
    {
        // The number comes from the count of lines ordered so far, so the line must be added
        // before the next cue is made. The first is "v001".
        var cue = $"v{_episode.Lines.Count + 1:000}";
        // The voice speaks the word itself, not what stands above it, and says "Director" for the
        // player, whose name no recording can know.
        _episode.Lines.Add(new SpokenLine(who, _episode.VoiceSheet, cue,
            Ruby().Replace(said, "$1").Replace("<you>", "Director")));
        _episode.Sounds[cue] = [_episode.VoiceType, _episode.VoiceSheet, cue];
        return cue;
    }

    // Figures ----------------------------------------------------------------------------------------------------------------

    /// <summary>Somebody on the stage changes pose and face, shows a sign, jumps.</summary>
    private void Act(string who, Direction how, bool waits, bool speaks = false)
    {
        // Posed goes first, because it takes pairs such as "pose" and its name; otherwise the
        // second word could be mistaken for a face or a sign.
        var standing = _stage.People[who];
        var figure = Posed(standing.Figure, how);
        var face = how.OneOf(_stock.Faces) ?? (speaks ? standing.Laugh : null);
        Change(who, figure, face ?? standing.Face);
        // A named or restored face clears the remembered laugh; without either it is kept. It is
        // set here because Change may have made a new entry, which has none.
        _stage.People[who] = _stage.People[who] with { Laugh = face is null ? standing.Laugh : null };
        var (sign, jump) = (how.OneOf(Signs), how.OneOf(Jumps));
        // This comes before the new sign and jump, so "calm, heart" clears the old sign and then
        // shows the heart.
        if (how.Has("calm"))
        {
            Add(new("EmotionOff", figure.Label));
            Add(new("AnimeOff", figure.Label));
        }
        if (sign is not null)
        {
            // It stands on the side towards the middle, and reads the right way round.
            var isRight = Seconds(_stock.Layers[standing.Place][0]) <= 0;
            // Signs are numbered from 1, so "heart" is 5. Somebody at x = 0 gets the sign on the
            // right.
            var row = new StoryRow("Emotion", figure.Label, $"{Signs.IndexOf(sign) + 1}",
                isRight ? "Right" : "", isRight ? "Reverse" : "");
            Add(waits ? row : row.NoWait());
        }
        if (jump is not null)
        {
            var row = new StoryRow("Anime", figure.Label, $"Jump{Jumps.IndexOf(jump) + 1:00}");
            Add(waits ? row : row.NoWait());
        }
    }

    /// <summary>
    /// Whole outfits come first, and of several the last one below wins; coat, bare head and
    /// accessories then alter it. Whatever changes the look must also change Card, since the
    /// figure's label is built from it and Change tells figures apart by label only. Everyday
    /// clothes with a coat give the card "coat".
    /// </summary>
    private Figure Posed(Figure figure, Direction how)
    {
        // "budding" is only asked for together with a card; alone it is left over. Budding looks
        // for variation 2n - 1, so card 3 leads to variation 5.
        if (how.After("card") is { } card)
            figure = how.Has("budding")
                ? figure with { Clothes = Budding(figure.Who, card) ?? throw NoCard(), Card = $"{card}_budding" }
                : figure with { Clothes = _stock.Looks.Find($"{figure.Who.Key} {card}") ?? throw NoCard(), Card = card };
        if (how.After("costume") is { } costume)
            figure = figure with
            {
                Clothes = _stock.Looks.InCostume(figure.Who.Id, costume)
                    ?? throw how.Error($"There is no costume {costume}."),
                Card = $"costume_{costume}",
            };
        if (how.Has("everyday"))
            figure = figure with { Clothes = figure.Who.Look, Card = "" };
        if (how.Has("coat"))
            figure = figure with { Clothes = figure.Clothes with { Outfit = "trench" }, Card = $"{figure.Card}_coat".TrimStart('_') };
        if (how.Has("bareheaded"))
            figure = figure with
            {
                Clothes = _stock.Looks.Bareheaded(figure.Who.Id, figure.Clothes),
                Card = $"{figure.Card}_bare".TrimStart('_'),
            };
        if (how.After("wearing", _stock.Accessories) is { } worn)
            figure = figure with
            {
                Clothes = figure.Clothes with { Accessories = [.. figure.Clothes.Accessories, worn] },
                Card = $"{figure.Card}_{worn}".TrimStart('_'),
            };
        // Where a face, a sign or a jump has the name of a pose, the pose isn't meant.
        if ((how.After("pose", _stock.Poses) ?? how.OneOf(_stock.Poses.Except([.. _stock.Faces, .. Signs, .. Jumps]))) is { } pose)
            figure = figure with { Pose = pose, Holds = "" };
        // This must follow the pose, which empties the hands. A pose in which things can be held
        // is kept; any other becomes "hold".
        if (how.After("holding", _stock.Things) is { } thing)
            figure = figure with { Pose = _stock.HoldingPoses.Contains(figure.Pose) ? figure.Pose : "hold", Holds = thing };
        return figure;

        Exception NoCard() => how.Error($"{figure.Who.Name} has no card {card}.");
    }

    /// <summary>What a card shows before it is in full bloom.</summary>
    private MemberLook? Budding(Person who, string card) => _stock.Looks.Cards.FirstOrDefault(face =>
        face.Member == _stock.Looks.Names.GetValueOrDefault(who.Key) && $"{face.Variation}" == $"{2 * Seconds(card) - 1}")?.Look.Member;

    /// <summary>Another pose is another figure, which takes the place of the first within one frame.</summary>
    private void Change(string who, Figure figure, string face)
    {
        var standing = _stage.People[who];
        // Equal labels mean the same picture, for which a change of face is enough, and no row is
        // added if the face is the same, too.
        if (standing.Figure.Label != figure.Label)
        {
            Add(new StoryRow("CharacterOff", standing.Figure.Label, Arg6: "0").NoWait());
            Appear(figure, standing.Place, face, "0");
        }
        else if (standing.Face != face)
        {
            SetFace(figure, face);
            _stage.People[who] = standing with { Face = face };
        }
    }

    /// <summary>
    /// Puts a figure on the stage and records it. The place must be free or the person's own; Enter
    /// checks this, and Change passes the place where they stand already.
    /// </summary>
    private void Appear(Figure figure, string place, string face, string seconds)
    {
        _episode.Charas[figure.Label] = [figure.Who.Name, figure.Who.Colour, figure.BodyPath, figure.FacesPath];
        // The first face is ordered for every figure, because it shows without a Face row of its
        // own.
        _episode.Faces.Add((figure, _stock.Faces[0]));
        Add(new StoryRow("", figure.Label, Arg3: Layer(place), Arg6: seconds).NoWait());
        if (face != _stock.Faces[0])
            SetFace(figure, face);
        _stage.People[figure.Who.Key] = new(figure, place, face);
        _lastSeen[figure.Who.Key] = figure;
    }

    /// <summary>
    /// Orders the picture and adds the row, but leaves _stage to the caller. The first face is
    /// shown by taking the others off; the rest count from 1, so the second is "2". Faces may
    /// receive the same pair repeatedly.
    /// </summary>
    private void SetFace(Figure figure, string face)
    {
        _episode.Faces.Add((figure, face));
        Add(face == _stock.Faces[0]
            ? new("FaceOff", figure.Label)
            : new("Face", figure.Label, $"{_stock.Faces.IndexOf(face) + 1}"));
    }

    /// <summary>The label of somebody who is heard and not seen.</summary>
    private string VoiceOf(Person who)
    {
        // Only name and colour are given. The table leaves out columns without a value, so the
        // entry has no body or faces.
        _episode.Charas[who.Key] = [who.Name, who.Colour];
        return who.Key;
    }

    /// <summary>
    /// The name ends at the first bracket or colon; after the colon anything may follow, brackets
    /// and further colons included.
    /// </summary>
    [GeneratedRegex(@"^([^:()]+?) *(?:\(([^()]*)\))? *(?:: *(.*))?$")]
    private static partial Regex Speech();

    /// <summary>
    /// Matches one entrance: a text without commas or brackets, then perhaps a bracket, in which
    /// commas don't separate people.
    /// </summary>
    [GeneratedRegex(@"([^,() ][^,()]*)(?:\(([^()]*)\))?")]
    private static partial Regex Entrance();

    /// <summary>
    /// Matches "{word:what stands above it}" and captures the word.
    /// </summary>
    [GeneratedRegex(@"\{([^{}:]+):[^{}]+\}")]
    private static partial Regex Ruby();
}
