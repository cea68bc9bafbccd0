/*
 * Walks the unfolded lines of a scene and hands each to Do, directly or by way of Beside, except
 * "at", which sets the clock and walks its own children. Do sends a lower-case first word to
 * OfTheStage and any other to OfRoles. Both may open a piece, whose lines go back into InTurn, so
 * these methods call each other in a ring. Times are seconds from the scene's beginning, put on
 * frames by Scene.OnFrame before a direction starts from them.
 */
using K7.Packer.Text;

namespace K7.Packer.Stagings;

/// <summary>
/// Goes through the directions of one scene with a clock in hand. A line begins when the one before it is over; each verb
/// writes what it does into the scene and tells how long it takes.
/// </summary>
internal sealed partial class Rehearsal(Production production, Scene scene, Cast cast)
{
    /// <summary>
    /// The furthest end so far, including lines that nobody waits for. The clock itself can't tell
    /// the scene's length, as it passes over those.
    /// </summary>
    private double _latest;
    /// <summary>
    /// How many calls of Do are open inside each other, which is how a piece that contains itself
    /// is noticed.
    /// </summary>
    private int _depth;

    private Library Library => production.Library;

    private Tables Tables => production.Tables;

    /// <param name="length">How long the scene is, if not as long as its directions take.</param>
    public void Run(SourceLine heading, Scope scope, double? length)
    {
        InTurn(Pieces.Unfold(heading.Children, scope), 0);
        // Read only after the walk, when _latest is complete. Even a scene without directions
        // lasts a thirtieth of a second.
        scene.Length = Scene.OnFrame(Math.Max(length ?? _latest, 1.0 / 30));
        PlaceBalloons();
    }

    /// <summary>One after another. Returns when the last is over.</summary>
    private double InTurn(IEnumerable<(SourceLine Line, Scope Scope)> lines, double start)
    {
        var (now, lastBegan) = (start, start);
        foreach (var (line, scope) in lines)
        {
            if (line.Kind == "&")
            {
                // Counts from where the last line began and moves neither time. After a line from
                // 2 to 5, "& 0.5" begins at 2.5, a second "&" at 2, and the next plain line at 5.
                Beside(line, scope, lastBegan);
            }
            else if (line.Kind == "at")
            {
                var d = new Direction(line, "at", line.Words, scope);
                // A time of the whole scene, even inside a piece, and it may lie before now. It
                // counts towards the length even if nothing stands below.
                _latest = Math.Max(_latest, lastBegan = now = Scene.OnFrame(d.NumberOf(d.Next("a time"))));
                d.End();
                now = InTurn(Pieces.Unfold(line.Children, scope), now);
            }
            else
            {
                (lastBegan, now) = (now, Do(line, line.Kind, line.Words, scope, now));
            }
        }
        return now;
    }

    /// <summary>"&amp; 0.3 Theo waves": with the line above, or so much later. Nobody waits for it.</summary>
    private void Beside(SourceLine line, Scope scope, double start)
    {
        var words = line.Words;
        // Only a first word without a key that begins with a digit or a bracket is a delay; it is
        // cut off so that the subject comes first.
        if (words is [{ Key: "", Value: [>= '0' and <= '9' or '(', ..] } delay, ..])
            (start, words) = (start + ValueReader.Read(delay.Value, scope, line).Number, words[1..]);
        if (words.Count == 0)
            InTurn(Pieces.Unfold(line.Children, scope), Scene.OnFrame(start));
        else
            Do(line, words[0].Value, words[1..], scope, Scene.OnFrame(start));
    }

    /// <summary>Returns when it is over.</summary>
    private double Do(SourceLine line, string first, List<SourceWord> words, Scope scope, double start)
    {
        if (++_depth > 40)
            throw line.Error("This piece is made of itself.");
        var subject = ValueReader.Read(first, scope, line);
        // The case of the first letter decides: a to z is a verb of the stage, anything else names
        // roles.
        var end = subject.ToString() is [>= 'a' and <= 'z', ..] verb
            ? OfTheStage(new Direction(line, verb, words, scope), scope, start)
            : OfRoles(cast.RolesOf(subject, line), line, words, scope, start);
        _depth--;
        end = Scene.OnFrame(end);
        _latest = Math.Max(_latest, end);
        return end;
    }

    /// <summary>Several do it at once, or each so much after the other as "gap" says.</summary>
    private double OfRoles(Role[] roles, SourceLine line, List<SourceWord> words, Scope scope, double start)
    {
        if (words is not [{ Key: "" } word, ..])
            throw line.Error($"What does {roles[0].Name} do?");
        var end = start;
        foreach (var (i, role) in roles.Index())
        {
            var d = new Direction(line, ValueReader.Read(word.Value, scope, line).ToString(), words[1..], scope);
            // With a gap of 0.2 from 1, the third role begins at 1.4, set on a frame.
            var begins = Scene.OnFrame(start + i * (d.Number("gap") ?? 0));
            var part = scene.PartOf(role);
            var face = role.IsFigure ? d.Text("face") : "";
            double ends;
            // Pieces are asked first, so one that shares its name with a built-in verb takes its
            // place for that role.
            if (production.Pieces.Open(d, scope, role) is { } piece)
            {
                ends = InTurn(piece, begins);
            }
            else
            {
                // The first that doesn't return null has done the work; OfAct takes what is left.
                ends = begins + (OfCamera(part, d, begins) ?? OfFigure(part, d, begins) ?? OfThing(part, d, begins)
                    ?? OfAct(part, d, begins));
                Close(d);
            }
            if (face != "")
                Show(part, Face, face, d, begins, ends > begins ? ends : null);
            end = Math.Max(end, ends);
        }
        return end;
    }

    private double OfTheStage(Direction d, Scope scope, double start)
    {
        switch (d.Verb)
        {
            case "together":
                var gap = d.Number("gap") ?? 0;
                d.End();
                // Each line below gets a clock of its own, and the longest decides when the next
                // line begins. With nothing below, no time passes.
                return Pieces.Unfold(d.Line.Children, scope).Select((one, i) => InTurn([one], Scene.OnFrame(start + i * gap)))
                    .DefaultIfEmpty(start).Max();
            case "brings":
                if (scene.IsTimeline)
                    throw d.Error("A timeline brings no objects. They come with its stage.");
                scene.Brought.AddRange(production.Templates.Compile(d.Line.Children, scope));
                return start;
            case var verb when Cast.Verbs.Contains(verb):
                cast.Declare(d);
                return start;
        }
        if (production.Pieces.Open(d, scope) is { } piece)
            return InTurn(piece, start);
        var end = start + OfSoundAndClock(d, start);
        Close(d);
        return end;
    }

    /// <summary>
    /// For verbs that take no lines below them. Pieces and "together" don't come through here.
    /// </summary>
    private static void Close(Direction d)
    {
        d.End();
        if (d.Line.Children is [var below, ..])
            throw below.Error($"Nothing stands below \"{d.Verb}\". What happens beside it begins with \"&\".");
    }

    private void OnlyFor(bool timelines, Direction d)
    {
        if (scene.IsTimeline != timelines)
            throw d.Error($"\"{d.Verb}\" in this way is for {(timelines ? "timelines" : "sequences")} only.");
    }
}
