/*
 * Keeps three tables of names, for roles, marks and cues, which Declare fills and the other
 * methods search. A cast with an outer one begins with copies of its tables, so what it declares
 * doesn't reach the outer cast, and what the outer one declares later doesn't reach it. Declaring
 * a name again replaces its entry in that table. Failed lookups report the line and a hint drawn
 * from the known names.
 */
using System.Numerics;
using K7.Engine.Templates;
using K7.Packer.Text;

namespace K7.Packer.Stagings;

/// <summary>The names that directions may use: roles, groups of them, marks on the stage, and cues.</summary>
internal sealed class Cast(Cast? outer, Library library)
{
    /// <summary>
    /// The first three must match names in Role.Kinds, as Declare passes any verb without a case of
    /// its own to RoleOf, which parses it as a kind.
    /// </summary>
    public static readonly string[] Verbs = ["figure", "thing", "camera", "group", "mark", "cue"];

    private static readonly string[] FigureMotions = ["motion/small-act", "motion/small-face", "motion/small-angle"];

    private readonly Dictionary<string, Role[]> _roles = outer is null ? [] : new(outer._roles);
    private readonly Dictionary<string, TemplateValue> _marks = outer is null ? [] : new(outer._marks);
    private readonly Dictionary<string, Cue> _cues = outer is null ? [] : new(outer._cues);

    public void Declare(Direction d)
    {
        var name = d.Next("a name").ToString();
        // An empty name fails here, too, and so does a capital outside A to Z.
        if (name is not [>= 'A' and <= 'Z', ..])
            throw d.Error($"\"{name}\": names begin with a capital.");
        switch (d.Verb)
        {
            case "group":
                // Members are looked up now, so they must be declared before the group, and
                // declaring one again later leaves the group with the old role. A group within a
                // group is flattened.
                _roles[name] = RolesOf(d.Next("its members"), d.Line);
                break;
            case "mark":
                _marks[name] = d.Next("a place");
                break;
            case "cue":
                _cues[name] = library.FindCue(d.Next("a sheet").ToString(), d.Next("the cue's name").ToString(), d.Line) with
                {
                    Volume = d.Number("volume") ?? 1,
                };
                break;
            default:
                _roles[name] = [RoleOf(name, d)];
                break;
        }
        d.End();
    }

    /// <summary>
    /// Looks at just the first name of a list: "Theo,Nobody" passes here, and RolesOf then reports
    /// the unknown one.
    /// </summary>
    public bool IsRole(TemplateValue value) => _roles.ContainsKey((value.Items is [var first, ..] ? first : value).ToString());

    /// <summary>"Theo", "Theo,Juniper", or a group.</summary>
    public Role[] RolesOf(TemplateValue value, SourceLine line) => value.Kind == TemplateValue.Kinds.List
        ? [.. value.Items.SelectMany(item => RolesOf(item, line))]
        : _roles.GetValueOrDefault(value.ToString())
            ?? throw line.Error($"Nobody here is called \"{value}\".{Spelling.Hint(value.ToString(), _roles.Keys)}");

    /// <summary>
    /// Counts the roles, not the names, so a group with a single member will do.
    /// </summary>
    public Role RoleOf(TemplateValue value, SourceLine line) =>
        RolesOf(value, line) is [var one] ? one : throw line.Error($"\"{value}\" are several, and one is meant.");

    /// <summary>The numbers of a mark, or the value itself.</summary>
    public TemplateValue Unmark(TemplateValue value, SourceLine line) => value.Kind != TemplateValue.Kinds.Text ? value
        : _marks.TryGetValue(value.Text, out var mark) ? mark
        : throw line.Error($"There is no mark \"{value}\".{Spelling.Hint(value.Text, _marks.Keys.Concat(_roles.Keys))}");

    public Cue CueOf(string name, SourceLine line) =>
        _cues.GetValueOrDefault(name) ?? throw line.Error($"There is no cue \"{name}\".{Spelling.Hint(name, _cues.Keys)}");

    private static Role RoleOf(string name, Direction d)
    {
        // Without a path the name serves as one: "figure Theo" gets the path "Theo".
        var role =
            new Role(name, Enum.Parse<Role.Kinds>(d.Verb, ignoreCase: true), d.HasMore ? d.Next("a path").ToString() : name);
        var own = d.Text("motions").Split(',', StringSplitOptions.RemoveEmptyEntries);
        // A figure's own motions stand before the shared ones, a thing has just its own, and a
        // camera gets a home instead.
        return role.Kind switch
        {
            Role.Kinds.Figure => role with
            {
                Slot = (int)(d.Number("slot") ?? 0),
                Voice = d.Text("voice"),
                Motions = [.. own, .. FigureMotions],
            },
            Role.Kinds.Camera => role with { Home = d.Offset("home") ?? new Vector3(0, 0, 880) },
            _ => role with { Motions = own },
        };
    }
}
