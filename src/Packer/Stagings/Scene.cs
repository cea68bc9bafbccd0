using K7.Engine.Staging;
using K7.Engine.Templates;

namespace K7.Packer.Stagings;

/// <summary>One sequence or timeline as its directions have filled it.</summary>
internal sealed class Scene(string path, bool isTimeline)
{
    private readonly OrderedDictionary<Role, Part> _parts = [];

    public string Path { get; } = path;

    public string Name => System.IO.Path.GetFileName(Path);

    public bool IsTimeline { get; } = isTimeline;

    /// <summary>In seconds.</summary>
    public double Length { get; set; }

    public double? LoopFrom { get; set; }

    public bool PlaysOnStart { get; set; }

    /// <summary>The objects that a sequence has below itself.</summary>
    public List<TemplateNode> Brought { get; } = [];

    /// <summary>What nobody in particular does: sounds, narration, the clock.</summary>
    public Part Stage => PartOf(Nobody);

    /// <summary>Who follows another comes after all who may be followed.</summary>
    public IEnumerable<Part> Parts => _parts.Values.OrderBy(part => part.Leads.Count > 0);

    private static Role Nobody { get; } = new("", Role.Kinds.Thing, "");

    public static int FrameOf(double seconds) => (int)Math.Round(seconds * Sequence.FrameRate);

    public static double OnFrame(double seconds) => FrameOf(seconds) / (double)Sequence.FrameRate;

    public Part PartOf(Role role) => _parts.TryGetValue(role, out var part) ? part : _parts[role] = new Part(role);

    /// <summary>Only what stays reaches beyond the end.</summary>
    public double EndOf(Happening happening) =>
        happening.End == Happening.Stays ? Length + 1 : Math.Min(OnFrame(happening.End), Length);
}
