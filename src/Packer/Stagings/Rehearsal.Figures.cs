/*
 * Turns a figure's directions into glides of its curves, acts on its animators, and happenings
 * such as balloons, voices and icons. OfFigure picks the handler for a verb and returns the
 * seconds the direction takes, or null if it doesn't serve the role or verb; OfAct reads a verb as
 * the name of a motion or throws. Handlers write to the scene's parts and read earlier results
 * back from them, so the order of directions matters. Acts go through Show, which sees to a
 * resting motion beneath them. Balloons without an offset wait in _unplaced for PlaceBalloons,
 * which needs the finished curves of speakers and camera.
 */
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Templates;
using K7.Packer.Text;

namespace K7.Packer.Stagings;

// What small figures do: walk, turn, act, speak, feel, take and wear.
internal sealed partial class Rehearsal
{
    /// <summary>The icons in the order of their numbers.</summary>
    private static readonly string[] Feelings =
    [
        "surprise", "question", "sweat", "note", "heart", "anger", "shine", "gloom", "tears", "idea",
        "silence", "sleep", "dizzy", "fire", "flower", "heartbreak", "star", "laughter", "blush", "sigh",
    ];

    /// <summary>
    /// OfAct offers these as spellings when a verb is unknown. What is understood is decided by the
    /// switch in OfFigure, so a new verb belongs in both.
    /// </summary>
    private static readonly string[] FigureVerbs =
    [
        "walks", "runs", "turns", "does", "idles", "looks", "says", "thinks", "shouts", "scolds", "feels", "takes", "gives",
        "wears", "calls",
    ];

    private static readonly Limb Body = new("Ctrl_Act", "Act", 0.15);
    private static readonly Limb Face = new("head", "Face", 0);
    private static readonly Limb Angle = new("Ctrl_Angle", "Angle", 0.12);

    // Units a second at which the feet don't slide, and how near one comes to another.
    private const double WalkPace = 150;
    private const double RunPace = 380;
    private const float Nearness = 140;

    /// <summary>
    /// Balloons whose direction gave no "at". Their place depends on curves that later directions
    /// can still change, so it is worked out at the end.
    /// </summary>
    private readonly List<(Part Speaker, Happening Balloon)> _unplaced = [];

    private double? OfFigure(Part part, Direction d, double start)
    {
        if (!part.Role.IsFigure)
            return null;
        switch (d.Verb)
        {
            case "stands":
                // The place comes first, since turning towards somebody compares that place with
                // the figure's own at the same moment.
                Glide(part, "", PlaceOf(part, d.Need("at"), d, start), start, 0, Ease.Step, d);
                Turn(part, d.Find("facing") ?? TemplateValue.Of("right"), d, start, isSudden: true);
                RestingAt(part, Body, d, start);
                RestingAt(part, Face, d, start);
                return 0;
            case "walks" or "runs":
                return Walk(part, d, start, isRun: d.Verb == "runs");
            case "turns":
                Turn(part, d.Find("to") ?? d.Next("left, right or \"to\" somebody"), d, start);
                return 0;
            case "does":
                return Act(part, d.Next("an act").ToString(), d, start);
            case "idles" or "looks":
                Show(part, d.Verb == "idles" ? Body : Face, d.Next("a name").ToString(), d, start, null);
                return 0;
            case "says":
                return Speak(part, d, start, "Ballon_Default", "Talk", "Talk");
            // Without a text this falls through to null, which leaves the bare verb free to be
            // read as the act Think.
            case "thinks" when d.HasMore:
                return Speak(part, d, start, "Ballon_Inner", "Think", "Close");
            case "shouts":
                return Speak(part, d, start, "Ballon_Shout", "Shout", "Laugh");
            case "scolds":
                return Speak(part, d, start, "Ballon_Angry", "Anger", "Anger");
            case "calls":
                // The voice has a length of its own, but the direction takes no time.
                part.Happenings.Add(new(Happening.Kinds.Voice, start, start + d.Seconds("for", EffectSeconds),
                    new(("seId", Tables.Call(part.Role, d.Next("a cue").ToString(), d.Line)))));
                return 0;
            case "feels":
                Feel(part, d, start);
                return 0;
            case "takes":
                Hand(cast.RoleOf(d.Next("a thing"), d.Line), part.Role, d, start);
                return 0;
            case "gives":
                return Give(part, d, start);
            case "wears":
                Wear(part, d, start);
                return 0;
            default:
                return null;
        }
    }

    /// <summary>Every act is a verb: "waves" does Wave, "cries" does Cry.</summary>
    private double OfAct(Part part, Direction d, double start)
    {
        // Undoes the ending of the verb in three ways: "cries" gives "crie", "cri" and "cry", and
        // the first stem that names a motion wins. Verbs of fewer than four letters, or without a
        // final s, give no stems.
        string[] stems = d.Verb is [_, _, _, .., 's'] ? [d.Verb[..^1], d.Verb[..^2], d.Verb[..^3] + "y"] : [];
        if (part.Role.IsFigure
            && Array.Find(stems, stem => Library.FindMotion(part.Role, Body.Prefix, stem, d.Line) is not null) is { } act)
            return Act(part, act, d, start);
        var acts = Library.ShortNames(part.Role, Body.Prefix, d.Line).Select(name => name.ToLowerInvariant() + "s");
        var verbs = ThingVerbs.Concat(production.Pieces.Names).Concat(part.Role.IsFigure ? FigureVerbs.Concat(acts) : []);
        throw d.Error($"{part.Role.Name} doesn't know what \"{d.Verb}\" is.{Spelling.Hint(d.Verb, verbs)}");
    }

    /// <summary>An act that goes round lasts as long as "for" says; another is made so much quicker or slower.</summary>
    private double Act(Part part, string name, Direction d, double start)
    {
        var motion = Library.MotionOf(part.Role, Body.Prefix, name, d.Line).Motion;
        if (d.Find("to") is { } other)
            Turn(part, other, d, start);
        // A motion of 2 seconds with "for 4" plays at speed 0.5. Loops keep their speed and simply
        // go on, and a length of zero keeps speed 1 to avoid dividing by it.
        var seconds = d.Seconds("for", motion.Length);
        Show(part, Body, name, d, start, start + seconds, motion.Loops || seconds == 0 ? 1 : motion.Length / seconds);
        return seconds;
    }

    private double Walk(Part part, Direction d, double start, bool isRun)
    {
        // Sets the place without a glide before PlaceAt reads it below, so the walk begins at the
        // given origin.
        if (d.Find("from") is { } origin)
            Glide(part, "", PlaceOf(part, origin, d, start), start, 0, Ease.Step, d);
        var from = part.PlaceAt(start);
        var goal = d.Find("to");
        var to = goal is { } place ? PlaceOf(part, place, d, start) : from + Spread(part.Role, d.Numbers(d.Need("by")), 0, d);
        // A curve without a key at or before this time gives NaN, and a sum with NaN is NaN, so
        // one test covers both axes.
        if (float.IsNaN(from.X + from.Z))
            throw d.Error($"Where is {part.Role.Name} now? Begin with \"{part.Role.Name} stands at x,z\", or add \"from\".");
        // Stops short of a role on the side one comes from: from x 0 towards somebody at 500 the
        // walk ends at 360. A plain place or "by" is reached exactly.
        if (goal is { } other && cast.IsRole(other))
            to.X -= MathF.CopySign(Nearness, to.X - from.X);
        var (way, pace) = (Vector3.Distance(from, to), isRun ? RunPace : WalkPace);
        // The way is measured after the stop was moved. At a walk, 300 units take about 2 seconds;
        // very short ways still get 0.3.
        var seconds = d.Seconds("in", Math.Max(0.3, way / pace));
        if (d.Find("facing") is { } facing)
            Turn(part, facing, d, start);
        else if (Math.Abs(to.X - from.X) > 1)
            Turn(part, TemplateValue.Of(to.X < from.X ? "left" : "right"), d, start);
        Glide(part, "", to, start, seconds, d.Ease(Ease.Linear), d);
        // Fits the steps to the real speed. 300 units walked "in 1" would need twice the normal
        // stride, which is held to 1.6, so beyond these bounds the feet may slide.
        var stride = Math.Clamp(way / pace / seconds, 0.7, 1.6);
        Show(part, Body, d.Text("act", isRun ? "Run" : "Walk"), d, start, start + seconds, stride);
        return seconds;
    }

    /// <summary>To "left", "right", or towards somebody.</summary>
    private void Turn(Part part, TemplateValue whither, Direction d, double start, bool isSudden = false)
    {
        // Only the sign counts: negative is left, and anything else, zero included, is right. It
        // is NaN when either place is unknown.
        var way = whither.Text is "left" or "right"
            ? whither.Text == "left" ? -1 : 1
            : PlaceOf(part, whither, d, start).X - part.PlaceAt(start).X;
        if (float.IsNaN(way))
            throw d.Error($"To turn to {whither}, {part.Role.Name} must stand somewhere first.");
        var name = way < 0 ? "Angle_Reverse" : "Angle_Base";
        // A turn to the side already faced is left out, unless it is sudden. With nothing resting
        // yet the name compares as null, so the turn is written.
        if (isSudden || part.ActsOf(Angle.Part, Angle.Blend).RestingAt(start)?.Motion.Name != name)
            Show(part, Angle, name, d, start, null);
    }

    private double Speak(Part part, Direction d, double start, string balloon, string act, string face)
    {
        var text = d.Next("a text").ToString();
        // Thoughts are silent, and so is a role with neither slot nor voice. Otherwise the spoken
        // length, plus a tenth of a second, can stretch the time beyond what reading takes.
        var isHeard = balloon != "Ballon_Inner" && Tables.HasVoices && (part.Role.Slot > 0 || part.Role.Voice != "");
        var spoken = isHeard ? Tables.SpokenSeconds(part.Role, text) : 0;
        var seconds = d.Seconds("for", Math.Max(ReadingTime(text), spoken + 0.1));
        var end = start + seconds;
        foreach (var listener in d.Find("to") is { } to ? cast.RolesOf(to, d.Line) : [])
        {
            Turn(part, TemplateValue.Of(listener.Name), d, start);
            // The listener turns 0.2 seconds after the speaker. Things can be spoken to, but they
            // don't turn.
            if (listener.IsFigure)
                Turn(scene.PartOf(listener), TemplateValue.Of(part.Role.Name), d, Scene.OnFrame(start + 0.2));
        }
        // The balloon has gone by the time the next one comes.
        var shown = new Happening(Happening.Kinds.Balloon, start, Math.Max(start, end - 0.1), new(("target", "Other"),
            ("messageId", Tables.Line(text, d.Line)), ("type", balloon), ("action", d.Text("action", "In_Out")),
            ("fontSize", d.Number("size") ?? (balloon == "Ballon_Shout" ? 30 : 26)), ("rotateZ", d.Number("tilt") ?? 0),
            ("reverseAll", d.Switch("below")), ("reverseText", d.Switch("below"))));
        part.Happenings.Add(shown);
        if (d.Offset("at") is { } offset)
            shown.Data["localPos"] = offset;
        else
            _unplaced.Add((part, shown));
        if (isHeard)
            part.Happenings.Add(new(Happening.Kinds.Voice, start, end, new(("seId", Tables.Voice(part.Role, text, d.Line)),
                ("fadeOut", true), ("fadeOutTime", 0.1))));
        if ((act = d.Text("act", act)) != "none")
        {
            // Unlike in Act, the motion keeps its speed: a loop runs until the speech ends, and
            // another stops at its own end or the speech's, whichever is earlier.
            var motion = Library.MotionOf(part.Role, Body.Prefix, act, d.Line).Motion;
            Show(part, Body, act, d, start, motion.Loops ? end : Math.Min(end, start + motion.Length));
        }
        // The talking face ends 0.4 seconds before the speech, so the resting face is back by its
        // end; in a very short speech it ends where it starts.
        Show(part, Face, face, d, start, face == "Talk" ? Math.Max(start, end - 0.4) : end);
        return seconds;
    }

    /// <summary>
    /// Twenty characters give 1.7 seconds; up to eleven characters the lower bound of 1.3 holds.
    /// </summary>
    private static double ReadingTime(string text) => Math.Max(1.3, 0.8 + text.Length * 0.045);

    /// <summary>
    /// A balloon lies flat on the screen, so it must stand higher over a figure that the camera has come near to.
    /// </summary>
    private void PlaceBalloons()
    {
        const float Head = 180, Tail = 40, Feet = -62, Distance = 880, Edge = 330;
        var camera = scene.Parts.FirstOrDefault(part => part.Role.Kind == Role.Kinds.Camera);
        foreach (var (speaker, balloon) in _unplaced)
        {
            // The middle of the balloon's time stands for all of it, as the balloon gets one fixed
            // place. Coordinates not known by then fall back one by one to zero for the speaker
            // and to the camera's home for the eye.
            var time = (balloon.Start + balloon.End) / 2;
            var (place, eye) =
                (Known(speaker.PlaceAt(time), default), Known(camera?.PlaceAt(time), camera?.Role.Home ?? new(0, 0, Distance)));
            // At a distance of 880 the zoom is 1 and the balloon stands at 220; at 440 it is 2 and
            // the height 400. The lower bound keeps the divisor positive when the camera is very
            // near or past the figure.
            var zoom = Distance / Math.Max(100, eye.Z - place.Z);
            var x = (place.X - eye.X) * zoom;
            // Pushes a balloon back towards the middle when its speaker is beyond the edge: x 380
            // gives -50, while x 450 would give -120 and is held to -70.
            var shift = camera is null ? 0 : Math.Clamp(Math.Clamp(x, -Edge, Edge) - x, -70, 70);
            balloon.Data["localPos"] =
                new Vector3(shift, balloon.Data["reverseAll"] is true ? Feet * zoom - Tail : Head * zoom + Tail, 0);
        }

        static Vector3 Known(Vector3? place, Vector3 usual) =>
            place is { } at ? Vector3.ConditionalSelect(Vector3.IsNaN(at), usual, at) : usual;
    }

    private static void Feel(Part part, Direction d, double start)
    {
        var name = d.Next("a feeling").ToString();
        // IndexOf gives -1 for an unknown name, hence 0 here. The position in the list makes the
        // icon's number, "surprise" being EmoIcon01, so reordering the list changes the icons.
        var number = Array.IndexOf(Feelings, name) + 1;
        if (number == 0)
            throw d.Error($"There is no feeling \"{name}\".{Spelling.Hint(name, Feelings)}");
        part.Happenings.Add(new(Happening.Kinds.Icon, start, start + d.Seconds("for", 1.3), new(("target", "Other"),
            ("type", $"EmoIcon{number:00}"), ("localPos", d.Offset("at") ?? default), ("reverse", d.Switch("mirrored")))));
    }

    private double Give(Part giver, Direction d, double start)
    {
        var thing = cast.RoleOf(d.Next("a thing"), d.Line);
        var taker = scene.PartOf(cast.RoleOf(d.Need("to"), d.Line));
        // Act reads the same "to" and turns the giver, so only the taker is turned below.
        var seconds = Act(giver, "Give", d, start);
        Turn(taker, TemplateValue.Of(giver.Role.Name), d, start);
        Show(taker, Body, "Give", d, start, start + seconds);
        // The thing changes hands halfway through the act: after 1 second of 2.
        Hand(thing, taker.Role, d, Scene.OnFrame(start + seconds / 2));
        return seconds;
    }

    /// <summary>
    /// Any "hand" other than "left", or none, means the right one.
    /// </summary>
    private void Hand(Role thing, Role holder, Direction d, double start) =>
        Hang(scene.PartOf(thing), $"{holder.Path}//Link_Hand{(d.Text("hand") == "left" ? "L" : "R")}", d, start);

    /// <summary>A sheet by its path, or the screen's spare costume for the figure's slot.</summary>
    private void Wear(Part part, Direction d, double start)
    {
        OnlyFor(timelines: false, d);
        var (sheet, seconds) = (d.Next("\"costume\" or a picture").ToString(), d.Seconds("for", 0));
        // Only a costume with a "for" has an end to go back from; without it the happening has no
        // length and finishDefault is false.
        var data = new Record(("idx", part.Role.Slot), ("finishDefault", seconds > 0));
        if (sheet != "costume")
            data["texture"] = sheet;
        else if (part.Role.Slot == 0)
            throw d.Error($"{part.Role.Name} has no slot, and so no costume.");
        part.Happenings.Add(new(Happening.Kinds.Costume, start, start + seconds, data));
    }

    /// <summary>Plays a motion until the end, or without one from now on whenever nothing else plays.</summary>
    private void Show(Part part, Limb limb, string name, Direction d, double start, double? end, double speed = 1)
    {
        var (set, motion) = Library.MotionOf(part.Role, limb.Prefix, name, d.Line);
        var acts = part.ActsOf(limb.Part, limb.Blend);
        if (end is { } until)
        {
            // Makes sure there is something to return to once the act is over.
            RestingAt(part, limb, d, start);
            acts.Add(new(start, Scene.OnFrame(until), set, motion, speed));
        }
        else
        {
            // No two breathe or blink in step.
            var phase = motion.Loops ? (uint)Animator.HashOf(part.Role.Name) % 17 / 17.0 * motion.Length : 0;
            // The phase comes from the role's name, in seventeenths of the motion's length. The
            // cast to uint keeps a negative hash from giving a negative phase.
            acts.Rest(new(start, Happening.Stays, set, motion, speed, phase));
        }
    }

    /// <summary>Who has not been told otherwise waits with an everyday face, from the scene's start.</summary>
    private void RestingAt(Part part, Limb limb, Direction d, double start)
    {
        // Calls Show without an end, the branch that doesn't come back here, so the two don't call
        // each other endlessly.
        if (part.ActsOf(limb.Part, limb.Blend).RestingAt(start) is null)
            Show(part, limb, limb == Body ? "Wait" : "Base", d, 0, null);
    }

    /// <summary>
    /// One of a figure's animators: its object, how its motions' names begin, and how long one takes to take over.
    /// </summary>
    private sealed record Limb(string Part, string Prefix, double Blend);
}
