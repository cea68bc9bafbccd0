/*
 * Turns a script's "chat" and "feed" blocks into rows for an on-screen telephone. Both handlers
 * make a start row and give Phone a reader for their own lines; Phone checks the stage, sends the
 * window away, plays stage directions itself and leaves other lines to the reader, then closes the
 * telephone and brings the window back. Message and Post append their keys to a list that lives
 * for one block, so "back" can name only a key from above it. Stamps, photos and senders are
 * registered in the episode as their rows are made.
 */
using K7.Packer.Text;
using K7.Packer.World.Pictures;

namespace K7.Packer.Story;

/// <summary>What is read on a telephone: the troupe's chat and its photo feed.</summary>
public sealed partial class ScriptCompiler
{
    /// <summary>
    /// A post's limit counts its tags too, since the whole text is checked before they are split
    /// off.
    /// </summary>
    private const int LongestMessage = 140, LongestComment = 110;

    /// <summary>Of the player's own bubbles.</summary>
    private const string OwnColour = "C2517F";

    private void Chat(SourceLine line, Direction words)
    {
        var keys = new List<string>();
        var start = new StoryRow("LimeStart", Side(words), words.Has("short") ? "" : "Full");
        Phone(line, start, "LimeEnd", entry =>
        {
            var how = new Direction(entry, entry.Text);
            if (entry.Kind == "read")
                Add(new("LimeRead", how.OneOf(keys) ?? "", how.After("by") ?? ""));
            else if (entry.Kind == "back")
                Add(new("LimeOn", how.After("to", keys) ?? throw entry.Error("Back to which key?"),
                    Arg3: how.Has("bottom") ? "" : "Top"));
            else
                how = Message(entry, keys);
            // For a message this is the Direction that Message read its words from; the one made
            // above from the raw text has been replaced.
            how.Finish();
        });
    }

    private Direction Message(SourceLine line, List<string> keys)
    {
        var (name, how, said) = Parts(line, line.Children);
        var key = how.After("key") ?? "";
        keys.Add(key);
        var stamp = "";
        if (how.After("stamp", _stock.Faces[..^1].Concat(Signs)) is { } motif)
        {
            // A face is the sender's own; the player, whom nobody sees, sends Wick's.
            var look = _stock.People.GetValueOrDefault(name, _stock.People["wick"]).Look with { Mood = motif };
            // A sign X gives stamp_X whoever sends it, so senders share one picture. A face gives
            // stamp_NAME_X, because it is painted from the sender's own look.
            stamp = Signs.Contains(motif) ? $"stamp_{motif}" : $"stamp_{name}_{motif}";
            Texture(stamp, "Stamp", Signs.Contains(motif)
                ? new($"Img/StoryStamp/{stamp}.png", "", painter => painter.Stamp(motif))
                : new($"Img/StoryStamp/{stamp}.png", Looks.Describe(look), painter => painter.Stamp(look)));
        }
        Add(new("Lime", Sender(line, name), name == You ? "" : "Partner", stamp, how.Has("earlier") ? "Off" : "",
            how.Has("read") ? "On" : "", how.Matching(word => word.Contains(':')) ?? "", key,
            stamp == "" ? Checked(line, said ?? "", LongestMessage) : ""));
        return how;
    }

    private void Feed(SourceLine line, Direction words)
    {
        var keys = new List<string>();
        Phone(line, new("InsteStart", Side(words)), "InsteEnd", entry =>
        {
            var how = new Direction(entry, entry.Text);
            if (entry.Kind == "back")
                Add(new("InsteOn", how.After("to", keys) ?? throw entry.Error("Back to which key?")));
            else
                how = Post(entry, keys);
            how.Finish();
        });
    }

    private Direction Post(SourceLine line, List<string> keys)
    {
        // The photo and "liked" lines are read below, so they are kept out of what Parts takes for
        // speech.
        var (name, how, said) = Parts(line, line.Children.Where(child => child.Kind is not ("photo" or "liked")));
        var photo = line.Children.Find(child => child.Kind == "photo")
            ?? throw line.Error("A post needs a line \"photo\" below it.");
        // Only the first '#' splits: "Look! #sea #sun" becomes "Look! " and "sea #sun", and the
        // row gets "Look!" and "#sea #sun".
        var text = Checked(line, said ?? "", LongestComment).Split('#', 2);
        var key = how.After("key") ?? "";
        keys.Add(key);
        // The query runs only when string.Join below asks for it, so for the player's own posts no
        // voice is recorded. Without a "liked" line the default thanks is used.
        var thanks = line.Children.Where(child => child.Kind == "liked")
            .Select(child => child.Text).DefaultIfEmpty("Oh, thank you!");
        var row = new StoryRow("Inste", Sender(line, name), Group(photo, photo.Text, "Inste", PosterForm.Small),
            how.After("likes") ?? "", "On", Arg6: key, Arg7: text is [_, var tags] ? "#" + tags : "", Text: text[0].Trim(),
            Voice: name == You ? "" : string.Join(',', thanks.Select(words => Record(name, words))));
        Add(how.Has("earlier") ? (row with { Arg4 = "", Arg5 = "Off" }).NoWait() : row);
        return how;
    }

    /// <summary>The window gives way to the telephone. Stage directions may stand between its lines.</summary>
    private void Phone(SourceLine line, StoryRow start, string end, Action<SourceLine> read)
    {
        NeedWindow(line);
        // With nobody hidden, FirstOrDefault gives a pair whose key is null, and the pattern
        // fails. This is tested before the first row is added.
        if (_stage.People.FirstOrDefault(person => IsBehind(start.Arg1, person.Value.Place)).Key is { } hidden)
            throw line.Error($"The telephone would cover the face of {hidden}.");
        Add(new("UiOff", "Window"));
        _stage.HasWindow = false;
        Add(start);
        foreach (var entry in line.Children)
            if (entry.Kind is "music" or "sound" or "wait" or "effect" or "enter" or "exit" or "shake")
                Play(entry);
            else if (entry.Kind == "meanwhile")
                Meanwhile(new Direction(entry, entry.Text.Replace("(", "").Replace(")", "")));
            else
                read(entry);
        Add(new(end));
        // With the menu still there only the window has to return. If the menu was sent away, the
        // empty part brings both back, so both flags are true afterwards.
        Add(new("Ui", _stage.HasMenu ? "Window" : ""));
        _stage.HasWindow = _stage.HasMenu = true;
    }

    /// <summary>
    /// Judged by the name of the place alone: with the telephone on the left, whoever stands at a
    /// place not ending in "right" counts as hidden; in the middle, only places beginning with
    /// "far" are free.
    /// </summary>
    private static bool IsBehind(string side, string place) => side switch
    {
        "Left" => !place.EndsWith("right"),
        "Right" => !place.EndsWith("left"),
        _ => !place.StartsWith("far"),
    };

    private void Meanwhile(Direction how)
    {
        Act(OnStage(how), how, waits: false);
        // Play knows nothing of this Direction, which Phone made itself, so it has to be finished
        // here.
        how.Finish();
    }

    private string Sender(SourceLine line, string name)
    {
        // Nobody has a picture of the player.
        var star = new StoryPicture("Img/StoryStamp/stamp_shine.png", "", painter => painter.Stamp("shine"));
        if (name == You)
            _episode.Pictures.Add(star);
        // Set anew for each message or post; the same name gives the same entry. A person with id
        // 7 gets SdIcon_007.png.
        _episode.Charas[$"{name}_phone"] = name == You ? [PlayerName, OwnColour, star.Path]
            : _stock.People.TryGetValue(name, out var who) ? [who.Name, who.Colour, $"Img/SdIcon/SdIcon_{who.Id:000}.png"]
            : throw line.Error($"There is no person \"{name}\".{Spelling.Hint(name, _stock.People.Keys)}");
        return $"{name}_phone";
    }

    private static string Side(Direction words) => Capital(words.OneOf(["left", "middle", "right"]) ?? "middle");

    /// <summary>
    /// "left" becomes "Left" and null becomes "". An empty word would fail at word[0].
    /// </summary>
    private static string Capital(string? word) => word is null ? "" : char.ToUpperInvariant(word[0]) + word[1..];
}
