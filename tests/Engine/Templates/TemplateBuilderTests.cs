using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Tests.Scene;

namespace K7.Engine.Tests.Templates;

public sealed class TemplateBuilderTests : WorldTest
{
    static TemplateBuilderTests() => ComponentTypes.Add(typeof(TemplateBuilderTests).Assembly);

    [Fact]
    public void Components_bind_their_parts_by_name_and_the_template_has_the_last_word()
    {
        var bound = Build().GetComponent<Bound>()!;
        Assert.Equal(("Left", "Left", 1), (bound.Button?.Name, bound.Spare?.Name, bound.Resets));
        Assert.Equal(0, bound.Wakes);

        bound =
            Build(new("button", TemplateValue.Of("Box/Right")), new("spare", TemplateValue.Of("none"))).GetComponent<Bound>()!;
        Assert.Equal(("Right", null), (bound.Button?.Name, bound.Spare?.Name));
    }

    [Fact]
    public void Fields_say_which_parts_they_hold()
    {
        var whole = Node("Root", nameof(Held),
            Node("Slot_2", nameof(Mark)), Node("Box", "", Node("", nameof(Mark)), Node("Slot_1", nameof(Mark))),
            Node("Slot_4", nameof(Mark)));
        whole.Children[1].Children[0].IsActive = false;

        var held = new TemplateBuilder(new Assets()).Build(whole).GetComponent<Held>()!;

        Assert.Equal(
            ("Root", "Slot_2", "", "Slot_1", null),
            (held.Own.Name, held.First.Object.Name, held.InBox.Object.Name, held.Named?.Object.Name, held.Lacking));
        Assert.Equal(["Slot_2", "", "Slot_1", "Slot_4"], held.All.Select(mark => mark.Object.Name));
        Assert.Equal(["Slot_1", "Slot_2"], held.Slots.Select(slot => slot.Own.Name));
        Assert.All(held.Slots, slot => Assert.Same(slot.Own, slot.Mark.Object));
    }

    [Fact]
    public void Fields_take_every_kind_of_value()
    {
        var bound = Build(
            new("text", TemplateValue.Of(12)),
            new("number", TemplateValue.Of(2.5)),
            new("place", TemplateValue.Of([TemplateValue.Of(3), TemplateValue.Of(-4)])),
            new("color", TemplateValue.Of("blue")),
            new("names", TemplateValue.Of("only")),
            new("steps", TemplateValue.Of(
                [TemplateValue.Of([new TemplateField("target", TemplateValue.Of("Right")), new("wait", TemplateValue.Of(1))])])),
            new("picture", TemplateValue.Of("Img/Card"))).GetComponent<Bound>()!;

        Assert.Equal(("12", 2.5f, new Vector2(3, -4), ConsoleColor.Blue), (bound.Text, bound.Number, bound.Place, bound.Color));
        Assert.Equal(["only"], bound.Names);
        Assert.Equal(("Right", 1), (bound.Steps[0].Target?.Name, bound.Steps[0].Wait));
        Assert.Equal("Img/Card", bound.Picture?.ToString());
    }

    [Fact]
    public void What_is_missing_is_said_and_leaves_the_rest_alone()
    {
        Log.Forget();
        var root = Build(
            new("button", TemplateValue.Of("Nowhere")), new("nothing", TemplateValue.Of(1)), new("number", TemplateValue.Of(7)));
        var bound = root.GetComponent<Bound>()!;
        Assert.Equal(("Left", 7), (bound.Button?.Name, bound.Number));
        Assert.Equal(
            ["missing field: Bound.nothing on Root", "missing object: Nowhere, for Bound on Root"], Log.MissingThings.Order());
    }

    [Fact]
    public void A_template_survives_its_file()
    {
        var node = Template(new TemplateField("names", TemplateValue.Of([TemplateValue.Of("a"), TemplateValue.Nothing])),
            new("number", TemplateValue.Of(0.1)));
        node.Children[0].IsActive = false;
        node.Position = new Vector3(1, 2, 3);
        Assert.Equal(node.ToBytes(), TemplateNode.FromBytes(node.ToBytes()).ToBytes());
        Assert.Equal(
            0.1f, new TemplateBuilder(new Assets()).Build(TemplateNode.FromBytes(node.ToBytes())).GetComponent<Bound>()!.Number);
    }

    private static SceneObject Build(params TemplateField[] fields) => new TemplateBuilder(new Assets()).Build(Template(fields));

    private static TemplateNode Template(params TemplateField[] fields) => new()
    {
        Name = "Root",
        Components = [new() { Type = nameof(Bound), Fields = [.. fields] }],
        Children = [new() { Name = "Box", Children = [new() { Name = "Left" }, new() { Name = "Right" }] }],
    };

    private static TemplateNode Node(string name, string component, params TemplateNode[] children) => new()
    {
        Name = name,
        Components = component == "" ? [] : [new() { Type = component }],
        Children = [.. children],
    };

    public sealed class Bound : Component, IBindable
    {
        [Authored] private SceneObject? m_button = null;
        [Authored] private SceneObject? _spare = null;
        [Authored] public string Text = "";
        [Authored] public float Number;
        [Authored] public Vector2 Place;
        [Authored] public ConsoleColor Color;
        [Authored] public List<string> Names = [];
        [Authored] public Step[] Steps = [];
        [Authored] public Uri? Picture;
        public int Resets;
        public int Wakes;

        public SceneObject? Button => m_button;
        public SceneObject? Spare => _spare;

        public void Reset()
        {
            Resets++;
            m_button = _spare = Object.FindDeep("Left");
        }

        protected override void Wake() => Wakes++;
    }

    [Authored]
    public sealed class Step
    {
        public SceneObject? Target;
        public int Wait;
    }

    public sealed class Mark : Component;

    public sealed class Held : Component
    {
        [Part] public SceneObject Own = null!;
        [Part] public Mark First = null!;
        [Part("Box/*")] public Mark InBox = null!;
        [Part("*_1")] public Mark? Named;
        [Part("Box")] public Mark? Lacking;
        [Part] public Mark[] All = [];
        [Part("Slot_#")] public List<Slot> Slots = [];
    }

    [Authored]
    public sealed class Slot
    {
        [Part] public SceneObject Own = null!;
        [Part] public Mark Mark = null!;
    }

    private sealed class Assets : IAssetSource
    {
        public object? Load(Type type, string path) => type == typeof(Uri) ? new Uri(path, UriKind.Relative) : null;
    }
}
