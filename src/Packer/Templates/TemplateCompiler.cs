/*
 * Builds a tree of TemplateNode by walking indented lines recursively. Build merges what a line
 * says with what its caller passes down and chooses a component, a bare object, a layout or a
 * piece; what stands below goes through Fill, which unrolls conditions, repetitions and slots and
 * calls Build again for each object. A piece takes the same way with its own root line, in a Scope
 * that starts from the style and not from the names around the line that uses it. The fields are
 * the state of one running compile, so one instance cannot serve two compiles at once.
 */
using System.Numerics;
using K7.Engine.Templates;
using K7.Packer.Text;

namespace K7.Packer.Templates;

/// <summary>
/// Turns the text of a template into the tree that the game loads. Each line is an object: a component's type with what it
/// shows, a piece of a kit, or "object". What a line says about a piece goes to the piece's parameters, and all else on to
/// its first object, so that every piece can be adjusted like what it is made of. Takes well under a millisecond.
/// </summary>
public sealed class TemplateCompiler(Kits kits, SpriteIndex? sprites = null)
{
    /// <summary>
    /// Only for the hint about an unknown kind. Build and Fill choose by their own cases, so a new
    /// word needs a case there as well as an entry here.
    /// </summary>
    private static readonly string[] Words = ["object", "row", "column", "slot", "if", "else", "for", "+"];

    /// <summary>
    /// How many pieces are being built inside one another.
    /// </summary>
    private int _depth;
    private string _file = "";
    /// <summary>
    /// The template's own line whose object was begun last. When a line of a kit fails, it tells
    /// where the template led there.
    /// </summary>
    private int _lastLine;

    public TemplateNode Compile(string file, string text)
    {
        // An exception skips the lowering at the end of BuildPiece, so a compile that failed can
        // leave the count above zero.
        _depth = 0;
        var lines = SourceLine.Read(file, text);
        if (lines.Count != 1)
            throw new ContentException(
                file, lines.Count > 1 ? lines[1].Number : 1, "A template is one object, with all else indented below it.");
        _file = file;
        TemplateNode root;
        try
        {
            root = Build(lines[0], kits.Style, []);
        }
        catch (ContentException e) when (e.File != file)
        {
            // The fault lies in a line of another file, such as a kit. That place is kept, and the
            // template's line is added to the text. Faults in the template itself pass the filter
            // unchanged.
            throw new ContentException(e.File, e.Line, $"{e.Fault} It is used in {file}({_lastLine}).");
        }
        // Looks for the same words that Read takes as a name: name=, or a lone word that is
        // neither quoted nor "off". Without one, the file's name replaces whatever name the type
        // or a piece gave the root.
        if (!lines[0].Words.Exists(word => word.Key == "name" || word.Key == "" && !word.IsQuoted && word.Value != "off"))
            root.Name = Path.GetFileNameWithoutExtension(file);
        return root;
    }

    /// <summary>The objects of some lines that stand in another kind of file.</summary>
    internal List<TemplateNode> Compile(List<SourceLine> lines, Scope scope)
    {
        // The holder only gives Fill a node to add to, so that "if" and "for" work among the
        // topmost lines and can yield any number of objects.
        var holder = new TemplateNode();
        Fill(holder, lines, scope);
        return holder.Children;
    }

    // Objects --------------------------------------------------------------------------------------------------------

    /// <param name="settings">What the line that uses a piece says about the piece's first object; it wins.</param>
    private TemplateNode Build(SourceLine line, Scope scope, List<Setting> settings)
    {
        // Lines of a kit do not count, so the number stays at the template's line while a piece is
        // built.
        if (line.File == _file)
            _lastLine = line.Number;
        // This line's words are read in its own scope; the settings passed in were already read
        // where they were written.
        settings = Merge(Read(line, line.Words, scope), settings);
        // The first letter decides: an upper case one makes a component, all else is a word of the
        // language or a piece. SourceLine.Read refuses lines without a kind, so there is a first
        // letter.
        if (char.IsAsciiLetterUpper(line.Kind[0]))
            return BuildComponent(line, scope, settings);
        switch (line.Kind)
        {
            case "object":
                var node = new TemplateNode { Name = "Object" };
                // There is no component to take further keys. The error goes to the line that
                // wrote the key, which can be the one that uses a piece.
                Place(node, settings, rest => throw rest.Line.Error($"An object by itself has no \"{rest.Key}\"."));
                Fill(node, line.Children, scope);
                return node;
            case "row" or "column":
                return BuildLayout(line, scope, settings);
            default:
                return BuildPiece(line, scope, settings);
        }
    }

    private TemplateNode BuildComponent(SourceLine line, Scope scope, List<Setting> settings)
    {
        var component = new TemplateComponent { Type = line.Kind };
        var node = new TemplateNode { Name = line.Kind, Components = { component } };
        Place(node, settings, rest => Set(component, rest));
        // Must follow Place: only then are sprite, atlas= and size= known, in whatever order they
        // were written.
        if (sprites is not null)
            CompleteSprites(component, line);
        Fill(node, line.Children, scope);
        return node;
    }

    /// <summary>Sprites that are only named get their sheet; one alone gets its own size, too.</summary>
    private void CompleteSprites(TemplateComponent component, SourceLine line)
    {
        // Without such a field, Find gives a default one, whose value is of the kind Nothing and
        // reads as empty text. The checks below rest on both.
        TemplateValue Field(string name) => component.Fields.Find(field => field.Name == name).Value;
        var isOne = component.Type == "Sprite";
        // Other types ask for a field without a name, find none and leave at the next check.
        var value = Field(isOne ? "sprite" : component.Type == "Particles" ? "sprites" : "");
        if (value.ToString() == "")
            return;
        foreach (var name in value.Kind == TemplateValue.Kinds.List ? value.Items : [value])
        {
            // Read anew on each turn, because the sheet of the first sprite becomes the atlas and
            // the others must lie on it, too. For sprites=a,b with "a" on sheet "ui", "b" is
            // sought on "ui" only, and it is an error if it is not there.
            var sheet = Field("atlas").ToString();
            var found = sprites!.Find(name.ToString(), sheet, line);
            // No sheets are known, or not this one: the fields stay as they were written.
            if (found is null)
                return;
            if (sheet == "")
                component.Fields.Add(new TemplateField("atlas", TemplateValue.Of(found.Value.Sheet)));
            // A size that was given stays. Otherwise a sprite of 64 by 32 pixels with 32 pixels
            // per unit gets 2,1, which BoxOf can then use to place it in a row.
            if (isOne && Field("size").Kind == TemplateValue.Kinds.Nothing)
                component.Fields.Add(new TemplateField(
                    "size", TemplateValue.Of([TemplateValue.Of(found.Value.Size.X), TemplateValue.Of(found.Value.Size.Y)])));
        }
    }

    /// <summary>
    /// Gives back the node of the piece's root line; the piece itself adds no node around it.
    /// </summary>
    private TemplateNode BuildPiece(SourceLine line, Scope scope, List<Setting> settings)
    {
        if (kits.Find(line.Kind) is not { } piece)
            throw line.Error($"There is no piece \"{line.Kind}\".{Spelling.Hint(line.Kind, kits.PieceNames.Concat(Words))}");
        // A piece that contains itself would go on without end. Forty levels pass and the next one
        // fails; pieces put into a slot count, too, as they are built within.
        if (++_depth > 40)
            throw line.Error($"The piece \"{line.Kind}\" is made of itself.");

        // Components added to a piece belong to its first object; what else stands below it goes into its slot.
        var components = line.Children.FindAll(child => child.Kind == "+");
        var below = line.Children.FindAll(child => child.Kind != "+");
        // The slot keeps the scope of the user's line. Below "for i=1..3", the lines for the slot
        // can thus use $i, while the piece sees it only when it is passed as a parameter.
        var inner = new Scope(kits.Style) { Slot = (below, scope) };
        // Lets the piece write $name, which is empty when the line gives none. It is set before
        // the parameters, so that their defaults can use it.
        inner["name"] = TemplateValue.Of(settings.Find(setting => setting.Is("name")).Value.ToString());
        settings = TakeParameters(piece, line, inner, settings);

        // When the root line is itself a piece, the settings left over meet that piece's
        // parameters next.
        var node = Build(piece.Root, inner, settings);
        // Comes after the build, so that "+" finds the components the piece has made and adjusts
        // them. The values are read in the user's scope.
        Fill(node, components, scope);
        _depth--;
        return node;
    }

    /// <summary>Gives the piece's names their values, and returns the settings that are no parameters.</summary>
    private static List<Setting> TakeParameters(Piece piece, SourceLine line, Scope inner, List<Setting> settings)
    {
        var rest = new List<Setting>(settings);
        foreach (var parameter in piece.Parameters)
        {
            // A word alone declares a parameter that must be given; key=value declares one with a
            // default.
            var name = parameter.Key == "" ? parameter.Value : parameter.Key;
            var given = rest.FindIndex(setting => setting.Is(name));
            if (given >= 0)
            {
                inner[name] = rest[given].Value;
                // Taken out, or the piece's first object would get it as a setting of its own.
                rest.RemoveAt(given);
            }
            else if (parameter.Key == "")
            {
                throw line.Error($"The piece \"{piece.Name}\" needs {name}=.");
            }
            else
            {
                // Defaults are read in the order of declaration within the piece's scope, so one
                // can use those before it: with "size=4 gap=($size/2)" and size=6 given, the gap
                // is 3.
                inner[name] = ValueReader.Read(parameter.Value, inner, piece.Line);
            }
        }
        return rest;
    }

    // What stands below an object ------------------------------------------------------------------------------------

    private void Fill(TemplateNode node, List<SourceLine> lines, Scope scope)
    {
        // The outcome of the latest "if" among these lines. Every call has its own, so conditions
        // nested deeper do not disturb it.
        var applies = false;
        foreach (var line in lines)
        {
            switch (line.Kind)
            {
                case "+":
                    AddComponent(node, line, scope);
                    break;
                case "slot":
                    if (scope.Slot is not { } slot)
                        throw line.Error("A slot belongs into a piece of a kit.");
                    // Given lines are read with the names of the place where they were written. A
                    // "slot" among them therefore means the slot of the piece around that place,
                    // which lets one piece hand its content on to another. When nothing was given,
                    // the lines below "slot" are the default.
                    if (slot.Lines.Count > 0)
                        Fill(node, slot.Lines, slot.Scope);
                    else
                        Fill(node, line.Children, scope);
                    break;
                case "if":
                    // All words must hold: "if $icon $text" needs both. What is below joins this
                    // node directly, without an object in between.
                    applies = line.Words.TrueForAll(word => Holds(word, scope, line));
                    if (applies)
                        Fill(node, line.Children, scope);
                    break;
                case "else":
                    if (!applies)
                        Fill(node, line.Children, scope);
                    break;
                case "for":
                    foreach (var turn in Turns(line, scope))
                        Fill(node, line.Children, turn);
                    break;
                default:
                    // Starts without settings: what is said about a piece reaches only its first
                    // object, not those below.
                    node.Children.Add(Build(line, scope, []));
                    break;
            }
        }
    }

    private void AddComponent(TemplateNode node, SourceLine line, Scope scope)
    {
        // The type is read like any value, so a name can choose it: + $kind.
        var type = line.Words is [{ Key: "" } word, ..] ? ValueReader.Read(word.Value, scope, line).ToString() : "";
        if (type == "" || !char.IsAsciiLetter(type[0]))
            throw line.Error("A component is added with its type: + Type key=value.");
        if (line.Children.Count > 0)
            throw line.Children[0].Error("Nothing stands below a component.");
        // Naming a component that the object has already, from a piece, adjusts it.
        var component = node.Components.Find(own => own.Type == type);
        if (component is null)
            node.Components.Add(component = new TemplateComponent { Type = type });
        foreach (var setting in Read(line, line.Words[1..], scope))
        {
            // Here "off" switches only the component; in Place it switches the whole object.
            if (setting.Is("off"))
                component.IsEnabled = setting.Value.Number == 0;
            else
                Set(component, setting);
        }
        if (sprites is not null)
            CompleteSprites(component, line);
    }

    /// <summary>"$icon" holds when there is one, "$kind=Po" when it is that one.</summary>
    internal static bool Holds(SourceWord word, Scope scope, SourceLine line)
    {
        // Both sides are compared as text, whatever their kinds, and upper and lower case differ.
        if (word.Key != "")
            return ValueReader.Read(word.Key, scope, line).ToString() == ValueReader.Read(word.Value, scope, line).ToString();
        var value = ValueReader.Read(word.Value, scope, line);
        // So 0, off and an empty text do not hold, while 01 does, being read as text.
        return value.Kind is TemplateValue.Kinds.Switch or TemplateValue.Kinds.Number
            ? value.Number != 0
            : value.ToString() != "";
    }

    /// <summary>The names for each turn of "for i=1..5" or "for kind=Po,Ne".</summary>
    internal static IEnumerable<Scope> Turns(SourceLine line, Scope scope)
    {
        if (line.Words is not [{ Key: not "" } word])
            throw line.Error("A repetition is written: for i=1..5, or: for name=A,B,C.");
        // The word is split before it is read, so either end can be a name or a sum: 1..$count.
        var dots = word.Value.IndexOf("..", StringComparison.Ordinal);
        if (dots < 0)
        {
            var list = ValueReader.Read(word.Value, scope, line);
            foreach (var item in list.Kind == TemplateValue.Kinds.List ? list.Items : [list])
                yield return new Scope(scope) { [word.Key] = item };
            yield break;
        }
        var last = ValueReader.Read(word.Value[(dots + 2)..], scope, line).Number;
        // Both ends are included: 1..3 gives 1, 2 and 3, and 3..1 gives no turn. Each turn's scope
        // lies within the given one, so the names and the slot around it can still be found.
        for (var i = ValueReader.Read(word.Value[..dots], scope, line).Number; i <= last; i++)
            yield return new Scope(scope) { [word.Key] = TemplateValue.Of(i) };
    }

    // Rows and columns -----------------------------------------------------------------------------------------------

    /// <summary>Puts what is below side by side, or one below the other, about the object's own place.</summary>
    private TemplateNode BuildLayout(SourceLine line, Scope scope, List<Setting> settings)
    {
        var node = new TemplateNode { Name = "Layout" };
        var gap = 0f;
        Place(node, settings, rest =>
        {
            if (!rest.Is("gap"))
                throw rest.Line.Error($"A {line.Kind} has no \"{rest.Key}\", only a gap.");
            gap = (float)rest.Value.Number;
        });
        // The children come first, as their sizes decide the places. A layout among them has
        // already placed its own children by then.
        Fill(node, line.Children, scope);

        // The whole is as long as all children with the gaps, and lies with its middle at the object's place.
        var along = line.Kind == "row" ? Vector2.UnitX : -Vector2.UnitY;
        // Children that are switched off are measured as well and keep their room.
        var boxes = node.Children.ConvertAll(BoxOf);
        // A column runs downwards, against Y, which makes the product negative; hence Abs.
        var lengths = boxes.ConvertAll(box => Math.Abs(Vector2.Dot(box.Max - box.Min, along)));
        // Lengths of 2 and 4 with a gap of 1 make 7, so it starts at -3.5. The middles then come
        // to -2.5 and 1.5, and the end to 3.5.
        var at = -(lengths.Sum() + gap * Math.Max(0, lengths.Count - 1)) / 2;
        for (var i = 0; i < boxes.Count; i++)
        {
            var middle = (boxes[i].Min + boxes[i].Max) / 2;
            // Added to the position, so a child's own at= moves it away from its place without
            // moving the others. Taking off the middle lines up boxes by their centres, wherever
            // their pivots are, also across the row.
            node.Children[i].Position += new Vector3(along * (at + lengths[i] / 2) - middle, 0);
            at += lengths[i] + gap;
        }
        return node;
    }

    /// <summary>The room that an object takes about its place: its own size, else that of all that shows below it.</summary>
    private static (Vector2 Min, Vector2 Max) BoxOf(TemplateNode node)
    {
        var scale = new Vector2(node.Scale.X, node.Scale.Y);
        if (FieldOf(node, "size") is { } size)
        {
            // The pivot is a share of the size: 4,2 with the default 0.5,0.5 reaches from -2,-1 to
            // 2,1, and with 0,0 from 0,0 to 4,2.
            var corner = -(FieldOf(node, "pivot") ?? new Vector2(0.5f)) * size;
            return (corner * scale, (corner + size) * scale);
        }
        var shown = node.Children.FindAll(child => child.IsActive);
        // An empty box at the object's place. In a row it has no length but still gets its gaps.
        if (shown.Count == 0)
            return default;
        // Begins inside out, so that the first child sets both corners.
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var child in shown)
        {
            var place = new Vector2(child.Position.X, child.Position.Y);
            var box = BoxOf(child);
            (min, max) = (Vector2.Min(min, box.Min + place), Vector2.Max(max, box.Max + place));
        }
        // The scale comes last because it applies to the children's places as well as to their
        // boxes.
        return (min * scale, max * scale);
    }

    private static Vector2? FieldOf(TemplateNode node, string name)
    {
        // Takes the first match with exactly two items. A size in any other form is passed over,
        // and the box is then measured from the children.
        foreach (var component in node.Components)
            foreach (var field in component.Fields)
                if (field.Name.Equals(name, StringComparison.OrdinalIgnoreCase) && field.Value.Items is [var x, var y])
                    return new Vector2((float)x.Number, (float)y.Number);
        return null;
    }

    // Settings -------------------------------------------------------------------------------------------------------

    /// <summary>The words of a line as keys: a word alone is the name, a text in quotes the text, "off" the switch.</summary>
    private static List<Setting> Read(SourceLine line, List<SourceWord> words, Scope scope)
    {
        var settings = new List<Setting>();
        foreach (var word in words)
        {
            var key = word switch
            {
                { Key: not "" } => word.Key,
                { IsQuoted: true } => "text",
                { Value: "off" } => "off",
                _ => "name",
            };
            // Compares the keys as worked out above, so a lone word also clashes with name=:
            // "Image Icon name=Logo" is refused.
            if (settings.Exists(setting => setting.Is(key)))
                throw line.Error(key == "name" && word.Key == ""
                    ? $"\"{word.Value}\" would be a second name."
                    : $"\"{key}\" is given twice.");
            // "off" alone has to become true, while ValueReader would read the word as false. With
            // a key it takes its value: off=$hidden.
            var value = word is { Key: "", Value: "off" } ? TemplateValue.Of(true) : ValueReader.Read(word.Value, scope, line);
            settings.Add(new Setting(key, value, line));
        }
        return settings;
    }

    private static List<Setting> Merge(List<Setting> own, List<Setting> winning)
    {
        // Leaves one setting per key: color=red size=2,2 merged with color=blue gives size=2,2
        // color=blue. The first list is changed and given back.
        own.RemoveAll(setting => winning.Exists(other => other.Is(setting.Key)));
        own.AddRange(winning);
        return own;
    }

    /// <summary>Sets what every object has, and hands on the rest.</summary>
    private static void Place(TemplateNode node, List<Setting> settings, Action<Setting> other)
    {
        foreach (var setting in settings)
        {
            switch (setting.Key)
            {
                case "name":
                    // An empty name keeps the one the node has, so a piece can write name=$name
                    // even when its user gives none.
                    if (setting.Value.ToString() is { Length: > 0 } name)
                        node.Name = name;
                    break;
                case "off":
                    node.IsActive = setting.Value.Number == 0;
                    break;
                case "layer":
                    node.Layer = setting.Value.ToString();
                    break;
                case "alpha":
                    node.Alpha = Number(setting);
                    break;
                case "at":
                    node.Position = Vector(setting, 0);
                    break;
                case "scale":
                    // scale=2 scales all three axes; scale=2,3 leaves the depth at 1.
                    node.Scale = setting.Value.Kind == TemplateValue.Kinds.Number
                        ? new Vector3(Number(setting))
                        : Vector(setting, 1);
                    break;
                case "turn":
                    // A single number turns about the Z axis, within the plane.
                    node.Turn = setting.Value.Kind == TemplateValue.Kinds.Number
                        ? new Vector3(0, 0, Number(setting))
                        : Vector(setting, 0);
                    break;
                default:
                    other(setting);
                    break;
            }
        }
    }

    private static void Set(TemplateComponent component, Setting setting)
    {
        // The setting carries its own line, so a wrong value handed to a piece is reported where
        // it was written.
        if (FieldCheck.Fault(component.Type, setting.Key, setting.Value) is { } fault)
            throw setting.Line.Error(fault);
        // A later setting replaces an earlier one whose name differs at most in case, so adjusting
        // a component leaves one field per name.
        component.Fields.RemoveAll(field => field.Name.Equals(setting.Key, StringComparison.OrdinalIgnoreCase));
        component.Fields.Add(new TemplateField(setting.Key, setting.Value));
    }

    private static float Number(in Setting setting) => setting.Value.Kind == TemplateValue.Kinds.Number
        ? (float)setting.Value.Number
        : throw setting.Line.Error($"{setting.Key}= takes a number, not \"{setting.Value}\".");

    /// <param name="depth">The third number when only two are given.</param>
    private static Vector3 Vector(in Setting setting, float depth)
    {
        var items = setting.Value.Items;
        if (items.Length is not (2 or 3) || !Array.TrueForAll(items, item => item.Kind == TemplateValue.Kinds.Number))
            throw setting.Line.Error($"{setting.Key}= takes x,y or x,y,z, not \"{setting.Value}\".");
        return new Vector3((float)items[0].Number, (float)items[1].Number, items.Length > 2 ? (float)items[2].Number : depth);
    }
}
