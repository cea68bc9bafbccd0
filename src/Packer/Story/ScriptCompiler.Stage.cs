/*
 * Turns directions for scenery, props, stills, motion and effects into rows, and keeps the stage
 * state in step with them. A handler reads its words, registers textures, pictures and layers in
 * the episode, then adds its rows; Put, Moving, Slide, Target, Layer and Texture are shared
 * helpers. Later directions look into _stage for the labels of what stands there, so a row that
 * brings or removes something must go with a change of that state. The season is kept apart from
 * _stage and carries over from one setting to the next.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using K7.Engine.Animation;
using K7.Packer.Art;
using K7.Packer.Text;
using K7.Packer.World.Pictures;

namespace K7.Packer.Story;

/// <summary>Scenery, props, stills and effects, and how things move.</summary>
public sealed partial class ScriptCompiler
{
    /// <summary>
    /// The colour of the fade around a scene, and of "fade out" when the script names no other.
    /// </summary>
    private const string Dark = "2A0E1B";

    private static readonly string[] TweenTypes =
    [
        "ColorFrom", "ColorTo", "MoveFrom", "MoveTo", "PunchPosition", "PunchRotation", "PunchScale", "RotateFrom", "RotateTo",
        "ScaleFrom", "ScaleTo", "ShakePosition", "ShakeRotation", "ShakeScale",
    ];

    /// <summary>
    /// Setting changes it when a season is named. Group puts the old one back, so a still set in
    /// another season leaves the scenes alone.
    /// </summary>
    private string _season = "spring";

    /// <summary>A new scene begins with an empty stage, behind a fade, unless it dissolves around who is there.</summary>
    private void Scene(SourceLine line, Direction words)
    {
        // Must come before the name is built, because Setting may change _season.
        var (place, time) = Setting(words);
        var (isClose, dissolves) = (words.Has("close"), words.Has("dissolve"));
        // The painter captures this local copy of the season; the field may have changed by the
        // time it runs. The old scenery is kept as well, since _stage.Scenery is overwritten
        // before its BgOff row is made.
        var (name, season, old) = ($"{place}_{time}_{_season}", _season, _stage.Scenery);
        // The close view has its own label and type but the same file, so "steps" at night in
        // spring is steps_night_spring or steps_night_spring_close, both from
        // steps_night_spring.png.
        var label = Texture(isClose ? name + "_close" : name, isClose ? "Bg02" : "Bg",
            new($"Img/StoryBg01/{name}.png", "", painter => painter.Scenery(place, time, season)));
        var scenery = new StoryRow("Bg", label, Arg3: Layer("scenery"), Arg6: "0");
        _stage.Scenery = label;
        if (old == "")
        {
            // The story starts while the screen is still covered.
            Add(scenery);
            Wait(0.6f);
            return;
        }
        if (dissolves)
        {
            Add(scenery with { Arg6 = words.Number() ?? "1" });
            // The new scenery is added first and the old one taken away under it. With the same
            // label the BgOff would remove what was just put up, so it is left out.
            if (old != label)
                Add(new("BgOff", old, Arg6: "0"));
            return;
        }
        // If the script has faded out already, the change happens in that darkness and the script
        // must fade in itself.
        var fades = !_stage.IsFadedOut;
        if (fades)
            Add(new("FadeIn", Arg2: Dark, Arg6: "0.4"));
        ClearStage();
        // Off comes before on here, unlike in the dissolve, so a scene may name the same scenery
        // again and still end up with it.
        Add(new("BgOff", old, Arg6: "0"));
        Add(scenery);
        if (fades)
            Add(new("FadeOut", Arg6: "0.4"));
    }

    /// <summary>
    /// The rows are made from the state, so the state may be emptied only after the loops. Scenery,
    /// music, window and menu are left as they are.
    /// </summary>
    private void ClearStage()
    {
        foreach (var standing in _stage.People.Values)
            Add(new("CharacterOff", standing.Figure.Label, Arg6: "0"));
        foreach (var prop in _stage.Props.Values)
            Add(new("ObjOff", prop, Arg6: "0"));
        foreach (var effect in _stage.Effects)
            Add(new("EffOut", effect, "Off"));
        if (_stage.Still != "")
            Add(new("StillOff", _stage.Still, Arg6: "0"));
        _stage.People.Clear();
        _stage.Props.Clear();
        _stage.Effects.Clear();
        _stage.Still = "";
    }

    /// <summary>A place with its time of day. The season holds until another is named.</summary>
    private (string Place, string Time) Setting(Direction words)
    {
        var place = words.First("scene", _stock.Sceneries);
        _season = words.OneOf(_stock.Seasons) ?? _season;
        return (place, words.OneOf(_stock.Times) ?? "day");
    }

    private void Fade(SourceLine line, Direction words)
    {
        var isOut = words.First("fade", ["out", "in"]) == "out";
        if (isOut == _stage.IsFadedOut)
            throw line.Error($"It has faded {(isOut ? "out" : "in")} already.");
        _stage.IsFadedOut = isOut;
        // The player's words speak of the colour that comes in.
        var colour = words.Has("white") ? "FFF7EA" : words.Matching(word => word is ['#', ..] && word.Length == 7)?[1..] ?? Dark;
        // "white" wins over a colour word; that is a '#' and six more characters, passed on
        // without the '#', so #102030 becomes 102030. Fading in names no colour.
        Add(new(isOut ? "FadeIn" : "FadeOut", Arg2: isOut ? colour : "", Arg6: words.Number() ?? ""));
    }

    // Props and stills -------------------------------------------------------------------------------------------------------

    private void Prop(SourceLine line, Direction words)
    {
        var prop = words.First("prop", _stock.Props);
        var name = words.After("as") ?? prop;
        var rows = _episode.Rows;
        // Looked up before Put adds its row. Music rows are passed over, so a prop after "scene"
        // and "music" still counts as part of the scene's beginning.
        var last = rows.FindLastIndex(row => row.Command is not ("Bgm" or "BgmOff"));
        var layer = words.Has("behind") ? "behind" : "front";
        Put(name, "Obj", new($"Img/StoryObj/{prop}.png", "", painter => painter.Prop(prop)), layer,
            Spot(words, _stock.Layers[layer][1]), words);
        // What a scene begins with comes out of the dark with it, and not like a ghost after it.
        if (last >= 0 && rows[last].Command == "FadeOut")
        {
            // Relies on Put adding exactly one row. Bg, FadeOut, Bgm, Obj becomes Bg, Obj,
            // FadeOut, Bgm; the fade stays behind the prop, so a second prop lands after the first
            // and before the fade.
            rows.Insert(last, rows[^1] with { Arg6 = "0" });
            rows.RemoveAt(rows.Count - 1);
        }
    }

    private void Show(SourceLine line, Direction words)
    {
        var thing = words.First("thing", _stock.Things.Concat(_stock.Props));
        var isProp = _stock.Props.Contains(thing);
        var at = Spot(words, _stock.Layers["shown"][1]);
        // Only a thing without a place of its own makes people step aside.
        if (at is null)
            MakeRoom();
        Put(thing, "Obj02", new($"Img/StoryObj/{thing}_shown.png", $"{isProp}", painter => painter.Shown(thing, isProp)), "shown",
            at, words);
    }

    /// <summary>Between two people a plate would lie over their hair, so they step aside for it, and stay there.</summary>
    private void MakeRoom()
    {
        // Walks over a copy, since Walk writes to _stage.People. Whoever has moved stands at
        // "beside-left" or "beside-right", so a second plate doesn't move them again.
        foreach (var (who, standing) in _stage.People.ToArray())
            if (standing.Place is "left" or "right")
                Add(Walk(who, $"beside-{standing.Place}", "0.3").NoWait());
    }

    private void Put(string name, string type, StoryPicture picture, string layer, string[]? at, Direction words)
    {
        // The name is part of the label, so two copies of one prop can stand there: "lamp as
        // second" gives second_lamp beside lamp_lamp, both from lamp.png.
        var label = Texture($"{name}_{Path.GetFileNameWithoutExtension(picture.Path)}", type, picture);
        // TryAdd puts the prop on the stage within the test. Names of people are refused even when
        // they are off stage, because directions such as Move look for people and props by one
        // name.
        if (_stock.People.ContainsKey(name) || !_stage.Props.TryAdd(name, label))
            throw words.Error($"\"{name}\" is there already; give this one a name with \"as\".");
        var row = new StoryRow("Obj", _stage.Props[name], Arg3: Layer(layer), Arg4: at?[0] ?? "", Arg5: at?[1] ?? "",
            Arg6: _stage.IsFadedOut ? "0" : "0.25");
        Add(words.Has("meanwhile") ? row.NoWait() : row);
    }

    private void Remove(SourceLine line, Direction words)
    {
        var names = words.Has("all")
            ? [.. _stage.Props.Keys]
            : new List<string> { words.First("prop on the stage", _stage.Props.Keys) };
        // OneOf has to use up the word it finds, or this loop would not end.
        while (words.OneOf(_stage.Props.Keys) is { } more)
            names.Add(more);
        foreach (var name in names)
        {
            var row = new StoryRow("ObjOff", _stage.Props[name], Arg6: "0.25");
            // Only the last row is waited for, so the props vanish together.
            Add(name == names[^1] ? row : row.NoWait());
            _stage.Props.Remove(name);
        }
    }

    /// <summary>A still is looked at without the window first; what is said then, is said over it.</summary>
    private void Still(SourceLine line, Direction words)
    {
        NeedLight(line);
        words.Rest();
        var old = _stage.Still;
        if (line.Text == "off")
        {
            Add(old != "" ? new("StillOff", old) : throw line.Error("There is no still."));
            _stage.Still = "";
            return;
        }
        if (old != "")
            Add(new("StillOff", old));
        // An album picture is a file by number, 7 giving album_7 and StoryIllust01_007.png, and
        // nothing is registered for painting. Other texts describe a picture, which Group has
        // painted.
        if (_stock.Album.TryGetValue(line.Text, out var number))
            _episode.Textures[_stage.Still = $"album_{number}"] = ["Still", $"Img/StoryIllust01/StoryIllust01_{number:000}.png"];
        else
            _stage.Still = Group(line, line.Text, "Still", PosterForm.Whole);
        // HasWindow stays true, because the window is back before this method returns.
        if (_stage.HasWindow)
            Add(new("UiOff", "Window"));
        Add(new("Still", _stage.Still, Arg3: Layer("still")));
        if (_stage.HasWindow)
            Add(new("Ui", _stage.HasMenu ? "Window" : ""));
    }

    /// <summary>A picture of a place with people: "steps night with pike tender, wick raise smile".</summary>
    private string Group(SourceLine line, string text, string type, PosterForm form)
    {
        // "steps night with pike tender, wick raise smile" splits into the setting "steps night"
        // and the people "pike tender" and "wick raise smile". The season is remembered because
        // Setting may change it.
        var (parts, season) = (text.Split(" with ", 2), _season);
        var setting = new Direction(line, parts[0]);
        var (place, time) = Setting(setting);
        setting.Finish();
        var cast = new List<Appearance>();
        foreach (var part in parts.Skip(1).SelectMany(people => people.Split(',')))
        {
            var how = new Direction(line, part);
            var who = _stock.People[how.First("person", _stock.People.Keys)];
            // The person is posed from the stock look, not from how they stand on the stage now.
            // Without a face word they smile.
            cast.Add(new(Posed(new(who, who.Look), how).Look with { Mood = how.OneOf(_stock.Faces[..^1]) ?? "smile" }));
            how.Finish();
        }
        if (cast.Count > 5)
            throw line.Error("There is room for five on a picture.");
        var poster = new Poster("", form, place, time, _season, cast, "");
        // Only after the poster has taken its season from the field.
        _season = season;
        // The name is the place and the first eight hex digits of the recipe's hash, so the same
        // description gives the same label and file wherever it occurs.
        var name = $"{place}_{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(poster.Recipe)))[..8]}";
        return Texture(name, type, new($"Img/Story{type}/{name}.png", poster));
    }

    // Motion -----------------------------------------------------------------------------------------------------------------

    private void Move(SourceLine line, Direction words)
    {
        var name = words.First("person or prop on the stage", _stage.People.Keys.Concat(_stage.Props.Keys));
        if (_stage.People.ContainsKey(name))
        {
            var place = words.OneOf(_stock.Places)
                ?? throw line.Error($"Where to? There are: {string.Join(", ", _stock.Places)}.");
            Moving(words, Walk(name, place, words.Number() ?? "0.5"));
        }
        else
        {
            // Props may go to a named place or to a point. A place gives only x; y is that of the
            // front layer, even for a prop that was put behind.
            var to = Spot(words, _stock.Layers["front"][1]) ?? throw line.Error("Where to?");
            Moving(words, Slide(name, to, words.Number() ?? "0.5"));
        }
    }

    /// <summary>
    /// The state says at once that the person has arrived, so the caller must add the row it gets
    /// back.
    /// </summary>
    private StoryRow Walk(string who, string place, string seconds)
    {
        _stage.People[who] = _stage.People[who] with { Place = place };
        return Slide(who, _stock.Layers[place], seconds);
    }

    /// <summary>
    /// A target of -300 and 0 in "0.5" seconds is written "x=-300 y=0 time=0.5".
    /// </summary>
    private StoryRow Slide(string name, string[] to, string seconds) =>
        new("Tween", Target(name), "MoveTo", $"x={to[0]} y={to[1]} time={seconds}", "easeInOutSine");

    private void Shake(SourceLine line, Direction words)
    {
        var name = words.First("thing on the stage", Targets);
        var (strength, seconds) = (words.Has("hard") ? 22 : 10, words.Number() ?? "0.5");
        if (name == "scene")
            Add(new("Vibrate"));
        // The shake is half as strong upwards as sideways: 10 and 5, or 22 and 11 with "hard".
        Moving(words, new("Tween", Target(name), "ShakePosition", $"x={strength} y={strength / 2} time={seconds}"));
    }

    private void Tween(SourceLine line, Direction words)
    {
        var row = new StoryRow("Tween", Target(words.First("thing on the stage", Targets)), words.First("tween", TweenTypes),
            Arg4: words.Matching(word => Easing.TryParse(word, out _)) ?? "");
        // Taken out before the loop below, which would otherwise pick it up as one of the tween's
        // values.
        var times = words.Matching(word => word.StartsWith("rounds=", StringComparison.Ordinal)) ?? "rounds=1";
        if (!int.TryParse(times["rounds=".Length..], CultureInfo.InvariantCulture, out var rounds))
            throw line.Error($"How many rounds are \"{times}\"?");
        var values = new List<string>();
        // Takes words with one '=' and something after it. The path is written out once per round:
        // "path=abc" with "rounds=2" becomes "path=abcabc".
        while (words.Matching(word => word.Split('=') is [_, not ""]) is { } value)
            values.Add(value.Split('=') is ["path", var path] ? $"path={string.Concat(Enumerable.Repeat(path, rounds))}" : value);
        Moving(words, row with { Arg3 = string.Join(' ', values) });
    }

    private void Moving(Direction words, StoryRow row) => Add(words.Has("meanwhile") ? row.NoWait() : row);

    private IEnumerable<string> Targets => _stage.People.Keys.Concat(_stage.Props.Keys).Concat(_stage.Effects).Append("scene");

    /// <summary>
    /// People and props are known by a label that differs from their name. An effect's name is its
    /// label, so it falls through unchanged.
    /// </summary>
    private string Target(string name) =>
        name == "scene"
            ? _stage.Scenery
            : _stage.People.GetValueOrDefault(name)?.Figure.Label ?? _stage.Props.GetValueOrDefault(name, name);

    /// <summary>
    /// A place gives its x with the caller's y; otherwise the point written in the words is used.
    /// Callers must expect null, which means that no spot was named.
    /// </summary>
    private string[]? Spot(Direction words, string y) =>
        words.OneOf(_stock.Places) is { } place ? [_stock.Layers[place][0], y] : words.Point();

    // Effects ----------------------------------------------------------------------------------------------------------------

    private void Effect(SourceLine line, Direction words)
    {
        var effect = words.First("effect", _stock.Effects);
        var sound = words.After("with", _stock.Sounds.Keys) is { } cue ? SoundLabel(cue) : "";
        _episode.Textures[effect] = ["Effect", $"{StoryStock.EffectFolder}/{effect}.prefab"];
        var command = words.OneOf(["off", "cut", "once", "already", "swell"]) switch
        {
            "off" => "EffOut",
            "cut" => "EffOff",
            "once" => "EffInOut",
            "already" => "EffOn",
            "swell" => "EffPlay",
            _ => "EffIn",
        };
        // An effect with a layer of its own name goes there, the others into "air".
        var air = _stock.Layers.ContainsKey(effect) ? effect : "air";
        // One that is there stays where it is.
        var layer = _stage.Effects.Contains(effect) ? "" : Layer(air);
        // A spot gets a layer of its own, such as air_100_0, holding x, y and the third value of
        // the base layer. It also moves an effect that is there already.
        if (Spot(words, "0") is [var x, var y])
            _episode.Layers[layer = $"{air}_{x}_{y}"] = [x, y, _stock.Layers[air][2]];
        // Remove runs inside the test, so the state is already changed when the row is added.
        if (command is "EffOut" or "EffOff" && !_stage.Effects.Remove(effect))
            throw line.Error($"There is no {effect} now.");
        // "once" adds nothing to the state, so a later "off" is refused unless the effect was
        // there before.
        if (command is "EffIn" or "EffOn" or "EffPlay")
            _stage.Effects.Add(effect);
        var row = new StoryRow(command, effect, words.Has("clear") ? "Off" : "", layer, words.Has("mirrored") ? "On" : "",
            Arg6: command == "EffPlay" ? "Swell" : "Loop", Voice: sound);
        Moving(words, command == "EffOut" ? new(command, effect, Voice: sound) : row);
    }

    /// <summary>
    /// Registers the name without numbers; a layer with a position is written by Effect itself.
    /// </summary>
    private string Layer(string name)
    {
        _episode.Layers[name] = [];
        return name;
    }

    private string Texture(string label, string type, StoryPicture picture)
    {
        _episode.Textures[label] = [type, picture.Path];
        _episode.Pictures.Add(picture);
        return label;
    }
}
