/*
 * Carries out the directions that belong to no role; most of them write a happening with a start,
 * an end and a record of data onto the scene's stage. OfTheStage turns to OfSoundAndClock when
 * neither its own verbs nor a piece has matched, and adds the returned seconds to the clock.
 * Waiting and narration hold up the next line, while the other verbs return 0 and run beside it.
 * Music alone needs memory, since a later direction can change or end the clip that an earlier one
 * began.
 */
using K7.Packer.Text;

namespace K7.Packer.Stagings;

// What nobody on the stage does: waiting, sounds, the narrator, the show's clock.
internal sealed partial class Rehearsal
{
    /// <summary>How long an effect is looked after, so that a pause holds it.</summary>
    private const double EffectSeconds = 4;

    /// <summary>
    /// Feeds the spelling hint. The switches decide what runs, so a new verb belongs in both
    /// places.
    /// </summary>
    private static readonly string[] StageVerbs =
        ["wait", "at", "together", "sound", "music", "narrate", "clock", "act", "loop", "brings"];

    /// <summary>
    /// The clip that "fades" and "stops" act on. It is null until music begins and again after
    /// "stops", and then both of them throw.
    /// </summary>
    private (Happening Clip, Cue Cue)? _music;

    private double OfSoundAndClock(Direction d, double start)
    {
        switch (d.Verb)
        {
            case "wait":
                return d.NumberOf(d.Next("seconds"));
            case "sound":
                var isCut = d.Find("for") is not null;
                var effect = cast.CueOf(d.Next("a cue").ToString(), d.Line);
                Play(effect, "SE", d, start, start + d.Seconds("for", EffectSeconds), isCut, fadeOut: 0.15);
                return 0;
            case "music":
                Music(d, start);
                return 0;
            case "narrate":
                var text = d.Next("a text").ToString();
                var seconds = d.Seconds("for", ReadingTime(text) + 0.5);
                Add(Happening.Kinds.Narration, start, start + seconds,
                    new(("narrationId", Tables.Narration(text, d.Line)), ("fontSize", d.Number("size") ?? 26)));
                return seconds;
            case "clock":
                // The sum is taken before the ??, so without "for" it is null and the clock runs
                // to the end.
                Add(Happening.Kinds.Clock, start, start + d.Number("for") ?? Happening.ToTheEnd, new());
                return 0;
            case "act":
                OnlyFor(timelines: false, d);
                Add(Happening.Kinds.Act, start, start, new(("sceneId", d.NumberOf(d.Next("a number")))));
                return 0;
            case "loop":
                OnlyFor(timelines: false, d);
                scene.LoopFrom = start;
                return 0;
            default:
                var verbs = StageVerbs.Concat(Cast.Verbs).Concat(production.Pieces.Names);
                throw d.Error($"\"{d.Verb}\" is no direction.{Spelling.Hint(d.Verb, verbs)}");
        }
    }

    /// <summary>"music Waltz", "music fades to 0.4 in 2", "music stops in 1".</summary>
    private void Music(Direction d, double start)
    {
        var word = d.Next("a cue, \"fades\" or \"stops\"").ToString();
        if (word is not ("fades" or "stops"))
        {
            // A new cue ends the one before it, which would otherwise sound on to the scene's end.
            _music?.Clip.End = start;
            var cue = cast.CueOf(word, d.Line);
            _music = (Play(cue, "BGM", d, start, Happening.ToTheEnd, isCut: !d.Switch("keep"), 1), cue);
            return;
        }
        var clip = _music?.Clip ?? throw d.Error("No music plays in this scene.");
        if (word == "stops")
        {
            (clip.End, clip.Data["fadeOutTime"], clip.Data["finish"], _music) = (start, d.Seconds("in", 1), true, null);
            return;
        }
        // The change is timed from the clip's own start: music begun at 2 that fades at 5 in 1
        // gets 3 and 4.
        OnlyFor(timelines: true, d);
        (clip.Data["isChangeVolume"], clip.Data["changeVolume"]) = (true, d.NumberOf(d.Need("to")));
        (clip.Data["changeStartFlame"], clip.Data["changeEndFlame"]) =
            (start - clip.Start, start - clip.Start + d.Seconds("in", 1));
    }

    /// <summary>
    /// The direction's volume scales the cue's own: a cue of 0.8 with "volume 0.5" plays at 0.4.
    /// </summary>
    private Happening Play(Cue cue, string playType, Direction d, double start, double end, bool isCut, double fadeOut) =>
        Add(Happening.Kinds.Sound, start, end, new(("seId", Tables.Sound(cue, playType, d.Line)),
            ("volume", cue.Volume * (d.Number("volume") ?? 1)), ("startTime", d.Number("from") ?? 0), ("finish", isCut),
            ("fadeIn", d.Find("in") is not null), ("fadeInTime", d.Seconds("in", 0)), ("fadeOut", true),
            ("fadeOutTime", fadeOut)));

    private Happening Add(Happening.Kinds kind, double start, double end, Record data)
    {
        var happening = new Happening(kind, start, end, data);
        scene.Stage.Happenings.Add(happening);
        return happening;
    }
}
