/*
 * Turns a role's direction into keys on its part's curves or into happenings kept by the part.
 * OfRoles asks OfCamera first and OfThing after the figure's verbs: null means the verb is not
 * handled there and the next method gets its turn, a number is how many seconds the action takes.
 * Places pass through PlaceOf and Spread, where NaN marks an axis nobody gave, and Glide leaves
 * such an axis alone. Move and Shake read the curves at their start time before writing to them,
 * so they build on what earlier directions have written.
 */
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Templates;
using K7.Packer.Motions;

namespace K7.Packer.Stagings;

// What anything can do, figures too: move, turn, grow, fade, change hands. And the camera.
internal sealed partial class Rehearsal
{
    private static readonly string[] ThingVerbs =
    [
        "stands", "moves", "hops", "shakes", "spins", "grows", "fades", "tints", "appears", "vanishes", "sets", "plays",
        "follows", "goes", "reads", "tweens",
    ];

    private static readonly string[] Axes = ["x", "y", "z"];
    /// <summary>
    /// In the order in which "spins" takes three numbers; the last is the one that a single number
    /// sets.
    /// </summary>
    private static readonly string[] Angles = ["angleX", "angleY", "angle"];

    private double? OfThing(Part part, Direction d, double start)
    {
        // Names what lies below the part; it goes along to the curves, so the same property has a
        // curve of its own for each.
        var below = d.Text("part");
        switch (d.Verb)
        {
            case "stands":
                Glide(part, below, PlaceOf(part, d.Need("at"), d, start), start, 0, Ease.Step, d);
                return 0;
            case "moves" or "hops":
                return Move(part, below, d, start);
            case "shakes":
                return Shake(part, below, d, start);
            case "spins":
                // The count of numbers picks the properties: "to 90" turns angle alone, three
                // numbers turn all three. Two fall to the single angle and are refused in Change.
                return Change(part, below, d, start, value => d.Numbers(value) is [_, _, _] ? Angles : ["angle"]);
            case "grows":
                return Change(part, below, d, start, value => d.Numbers(value) is [_, _] ? ["scaleX", "scaleY"] : ["scale"]);
            case "fades":
                return Change(part, below, d, start, _ => ["alpha"]);
            case "tints":
                return Change(part, below, d, start, _ => ["red", "green", "blue"]);
            case "sets":
                var property = d.Next("what it sets, as Sprite.fillAmount").ToString();
                return MotionCompiler.IsProperty(property)
                    ? Change(part, below, d, start, _ => [property])
                    : throw d.Error($"\"{property}\" is nothing that moves.");
            case "appears" or "vanishes":
                // Until then it is the other way, also in a second run.
                var (curve, isOn) = (part.CurveOf("active", below), d.Verb == "appears");
                // Written only if the curve has no key yet, so an earlier "appears" or "vanishes"
                // is not overruled.
                if (curve.Keys.Count == 0 && start > 0)
                    curve.Glide(0, 0, isOn ? 0 : 1, Ease.Step, d.Line);
                curve.Glide(start, 0, isOn ? 1 : 0, Ease.Step, d.Line);
                return 0;
            case "plays":
                var (set, motion) = Library.MotionOf(part.Role, "", d.Next("a motion").ToString(), d.Line);
                part.ActsOf(below, d.Number("blend") ?? 0).Rest(new(start, Happening.Stays, set, motion));
                // A looping motion has no end of its own, so without "for" it takes no time and
                // the next line begins at once.
                return d.Seconds("for", motion.Loops ? 0 : motion.Length);
            case "follows":
                var lead = cast.RoleOf(d.Next("somebody"), d.Line);
                // The lead goes on beside the next lines. A figure is followed 65 above its place
                // unless "at" says otherwise.
                part.Leads.Add(new(("start", start), ("path", lead.Path), ("glide", d.Seconds("in", 0.5)),
                    ("offset", d.Offset("at") ?? new Vector3(0, lead.IsFigure ? 65 : 0, 0))));
                return 0;
            case "goes":
                Hang(part, cast.RoleOf(d.Need("into"), d.Line).Path, d, start);
                return 0;
            case "reads":
                Label(part, d, start);
                return 0;
            case "tweens":
                return Tween(part, d, start);
            default:
                return null;
        }
    }

    /// <summary>
    /// Null for other roles and other verbs, so that a camera can still move or shake through the
    /// methods asked after this one.
    /// </summary>
    private double? OfCamera(Part camera, Direction d, double start)
    {
        if (camera.Role.Kind != Role.Kinds.Camera || d.Verb is not ("looks" or "returns"))
            return null;
        var place = camera.Role.Home;
        if (d.Verb == "looks")
        {
            // Nearer, it sinks towards the faces, and keeps room for a balloon above them.
            const float Faces = 110;
            // The target's place is read at the time the look is due to arrive, not when it sets
            // out, so somebody who is walking is met where they will be.
            var (at, zoom) =
                (PlaceOf(camera, d.Need("at"), d, start + (d.Number("in") ?? 0.8)), (float)(d.Number("zoom") ?? 1.4));
            // Axes without a number count as 0 here. With a home height of 150 and zoom 2 the
            // height added is 110 + 40 / 2 = 130, and the distance is halved.
            place = Vector3.ConditionalSelect(Vector3.IsNaN(at), default, at)
                + new Vector3(0, Faces + (place.Y - Faces) / zoom, place.Z / zoom);
        }
        // At the very start of a scene the camera is simply there; later it travels.
        var seconds = d.Seconds("in", start == 0 ? 0 : 0.8);
        Glide(camera, "", place, start, seconds, d.Ease(Ease.InOutSine), d);
        return seconds;
    }

    /// <summary>A mark, numbers, or where somebody is; of several their middle. An axis that isn't given is no number.</summary>
    private Vector3 PlaceOf(Part part, TemplateValue value, Direction d, double time)
    {
        // A figure given two numbers stands at height 0. For all else the missing third axis stays
        // NaN, so its z keeps what it had.
        if (!cast.IsRole(value))
            return Spread(part.Role, d.Numbers(cast.Unmark(value, d.Line)), part.Role.IsFigure ? 0 : float.NaN, d);
        var places = Array.ConvertAll(cast.RolesOf(value, d.Line), role => scene.PartOf(role).PlaceAt(time));
        // The middle between the outermost, not the average: x of 0, 100 and 500 gives 250, so the
        // number of people on one side doesn't pull it over.
        var middle = (places.Aggregate(Vector3.Min) + places.Aggregate(Vector3.Max)) / 2;
        return float.IsNaN(middle.X) ? throw d.Error($"Where is {value} now? Begin with \"{value} stands at\".") : middle;
    }

    /// <summary>Two numbers are x and z for a figure, which keeps to the floor, and x and y for all else.</summary>
    private static Vector3 Spread(Role role, float[] numbers, float third, Direction d) => numbers switch
    {
        [var x, var y, var z] => new(x, y, z),
        [var x, var z] when role.IsFigure => new(x, third, z),
        [var x, var y] => new(x, y, third),
        _ => throw d.Error("A place has two or three numbers."),
    };

    /// <summary>
    /// Skips each NaN axis, so a curve there keeps its own course. Callers use this to leave an
    /// axis out on purpose.
    /// </summary>
    private static void Glide(Part part, string below, Vector3 to, double start, double seconds, Ease ease, Direction d)
    {
        for (var axis = 0; axis < 3; axis++)
            if (!float.IsNaN(to[axis]))
                part.CurveOf(Axes[axis], below).Glide(start, seconds, to[axis], ease, d.Line);
    }

    private double Move(Part part, string below, Direction d, double start)
    {
        // Has to come before PlaceAt below, which then finds the new origin at the start time.
        if (d.Find("from") is { } origin)
            Glide(part, below, PlaceOf(part, origin, d, start), start, 0, Ease.Step, d);
        var (from, isHop) = (part.PlaceAt(start, below), d.Verb == "hops");
        var goal = d.Find("to");
        // A plain move with "to" needs no known beginning. A hop does in any case, as its arc is
        // measured from the height it leaves.
        if ((goal is null || isHop) && float.IsNaN(from.Y))
            throw d.Error($"Where is {part.Role.Name} now? Begin with \"{part.Role.Name} stands at\", or add \"from\".");
        // A hop with neither "to" nor "by" stays on the spot, while a move without "to" must have
        // "by".
        var to = goal is { } place ? PlaceOf(part, place, d, start)
            : from + ((isHop ? d.Find("by") : d.Need("by")) is { } way ? Spread(part.Role, d.Numbers(way), 0, d) : default);
        var seconds = d.Seconds("in", 0.5);
        var ease = d.Ease(isHop ? Ease.Linear : Ease.InOutSine);
        // For a hop the height is taken out here, because the two halves below write it.
        Glide(part, below, isHop ? to with { Y = float.NaN } : to, start, seconds, ease, d);
        if (isHop)
        {
            // A goal without a height lands at the height of the take-off.
            to.Y = float.IsNaN(to.Y) ? from.Y : to.Y;
            var height = part.CurveOf("y", below);
            // The peak is counted from the higher end: from 0 to 40 with the usual 60 it is 100,
            // reached halfway, and the second half falls to 40.
            height.Glide(start, seconds / 2, Math.Max(from.Y, to.Y) + (float)(d.Number("height") ?? 60), Ease.OutQuad, d.Line);
            height.Glide(start + seconds / 2, seconds / 2, to.Y, Ease.InQuad, d.Line);
        }
        return seconds;
    }

    /// <summary>Rocks to and fro about its turn, ever less.</summary>
    private static double Shake(Part part, string below, Direction d, double start)
    {
        var (seconds, degrees) = (d.Seconds("for", 0.5), d.Number("by") ?? (part.Role.Kind == Role.Kinds.Camera ? 1.2 : 8));
        // The swings go about the turn it has now, or about 0 if none is known.
        var rest = part.ValueAt("angle", start, below) is var known && float.IsNaN(known) ? 0 : known;
        // At least two, since the swing below divides by one less than their number. The usual 0.5
        // seconds make 5.
        var swings = Math.Max(2, (int)(seconds / 0.09));
        for (var i = 0; i < swings; i++)
        {
            // Five swings of 8 degrees reach 8, -6, 4, -2 and 0, so the last one ends exactly at
            // rest.
            var swing = degrees * (1 - i / (swings - 1.0)) * (i % 2 == 0 ? 1 : -1);
            part.CurveOf("angle", below)
                .Glide(start + seconds * i / swings, seconds / swings, rest + (float)swing, Ease.InOutSine, d.Line);
        }
        return seconds;
    }

    /// <summary>"from A to B in S" for some properties. Without "in" it happens at once.</summary>
    private static double Change(Part part, string below, Direction d, double start, Func<TemplateValue, string[]> propertiesOf)
    {
        var (to, seconds, ease) = (d.Need("to"), d.Seconds("in", 0), d.Ease(Ease.InOutSine));
        // Set in no time at the start, and before "to", so that the glide sets out from it.
        if (d.Find("from") is { } from)
            Set(from, 0);
        Set(to, seconds);
        return seconds;

        void Set(TemplateValue value, double time)
        {
            // A colour by name or code becomes three numbers, which suits "tints"; other values
            // are read as plain numbers.
            var numbers = Color.TryParse(value.Text, out var color) ? [color.R, color.G, color.B] : d.Numbers(value);
            var properties = propertiesOf(value);
            // Zip would silently drop what is left over, so "tints" with two numbers has to be
            // stopped here.
            if (numbers.Length != properties.Length)
                throw d.Error($"\"{d.Verb}\" can't go to {value}.");
            foreach (var (property, number) in properties.Zip(numbers))
                part.CurveOf(property, below).Glide(start, time, number, ease, d.Line);
        }
    }

    private static void Hang(Part thing, string parent, Direction d, double start)
    {
        var place = d.Offset("at") ?? default;
        thing.Happenings.Add(new(Happening.Kinds.Parent, start, start, new(("isSetPos", true), ("setPos", place)))
        {
            Parent = parent,
            Keeps = d.Switch("keep"),
        });
        // From here on its place and turn count from the new holder.
        Glide(thing, "", place, start, 0, Ease.Step, d);
        // Looks the curve up without asking for a new one: a thing that has never turned gets no
        // key.
        thing.Curves.GetValueOrDefault(("", "angle"))?.Glide(start, 0, 0, Ease.Step, d.Line);
    }

    /// <summary>The words stay until others come, or as long as "for" says.</summary>
    private void Label(Part part, Direction d, double start)
    {
        // Cuts what is still showing before the text is looked at, so an empty text takes the
        // words away and puts up none.
        foreach (var earlier in part.Happenings.Where(other => other.Kind == Happening.Kinds.Label && other.End > start))
            earlier.End = start;
        if (d.Next("a text").ToString() is not { Length: > 0 } text)
            return;
        var end = d.Find("for") is null ? Happening.Stays : start + d.Seconds("for", 0);
        part.Happenings.Add(new(Happening.Kinds.Label, start, end, new(("labelId", d.Number("label") ?? 1),
            ("textId", Tables.Label(text, d.Line)), ("fontSize", d.Number("size") ?? 0), ("width", d.Number("width") ?? 0),
            ("height", d.Number("height") ?? 0))));
    }

    /// <summary>A clip on a timeline's track of places, turns or sizes. Where two overlap, one fades into the other.</summary>
    private double Tween(Part part, Direction d, double start)
    {
        OnlyFor(timelines: true, d);
        var kind = d.Next("position, rotation or scale").ToString() switch
        {
            "position" => Happening.Kinds.Position,
            "rotation" => Happening.Kinds.Rotation,
            "scale" => Happening.Kinds.Scale,
            var other => throw d.Error($"\"{other}\" is not position, rotation or scale."),
        };
        var (seconds, ease) = (d.Seconds("in", 1), d.Ease(Ease.InOutSine));
        // Leans on the order of the Ease values: those strictly between Linear and Clerp are
        // refused.
        if (ease is > Ease.Linear and < Ease.Clerp)
            throw d.Error("A tween takes its ease by the whole name, as OutQuad.");
        // OutQuad is written as "EaseOutQuad", while Linear, Clerp and Spring keep their bare
        // names.
        var clip = new Happening(kind, start, start + seconds, new(("from", Three(d.Need("from"))), ("to", Three(d.Need("to"))),
            ("tweenType", ease is Ease.Linear or Ease.Clerp or Ease.Spring ? $"{ease}" : $"Ease{ease}")));
        // Looked up before the new clip is added, or it would find itself. If the last one runs to
        // 2 and this begins at 1.5, both get a blend of 0.5.
        if (part.Happenings.FindLast(other => other.Kind == kind) is { } before && before.End > start)
            before.EaseOut = clip.EaseIn = before.End - start;
        part.Happenings.Add(clip);
        return seconds;

        // A single 2 is (2, 2, 1) as a scale; for the other kinds a single number goes to z, so a
        // turn of 90 is (0, 0, 90).
        Vector3 Three(TemplateValue value) => d.Numbers(cast.Unmark(value, d.Line)) switch
        {
            [var one] => kind == Happening.Kinds.Scale ? new(one, one, 1) : new(0, 0, one),
            var several => Spread(part.Role, several, kind == Happening.Kinds.Scale ? 1 : 0, d),
        };
    }
}
