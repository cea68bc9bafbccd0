using K7.Engine.Animation;
using K7.Engine.Assets;
using K7.Engine.Diagnostics;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Ui;
using K7.Packer.Packing;

namespace K7.Packer.Tests;

/// <summary>From the text of a content folder to living objects, by the road that the game takes.</summary>
public sealed class BuiltInAssetsTests : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("k7-built-in").FullName;
    private readonly GamePlatform _platform = GamePlatform.Headless();
    private readonly Engine.Scene.World _world = new();

    public BuiltInAssetsTests() => ComponentTypes.Add(typeof(BuiltInAssetsTests).Assembly);

    public void Dispose()
    {
        _world.Dispose();
        _platform.Dispose();
        Directory.Delete(_root, recursive: true);
    }

    [Fact]
    public void ATemplateBecomesAnInstanceWithBoundParts()
    {
        using var assets = Pack("UI/Dialog.prefab", """
            object Dialog
              + Dialog title=Other motions=UI/Dialog limits={from=2 to=5},{from=7} kind=Wide tint=#ff000080
              object Frame
                Label Label_Title "Title"
                Label Label_Text "Text" off
                Label Other "Other"
            """);

        var template = (SceneObject)assets.Load(typeof(SceneObject), "ui/dialog")!;
        var dialog = template.Copy(_world.Root).GetComponent<Dialog>()!;

        // Found by its name; chosen by the template against the name that the code looks for.
        Assert.Equal("Text", dialog.Text!.Text);
        Assert.Equal("Other", dialog.Title!.Text);
        Assert.Same(dialog.Object.Find("Frame/Other"), dialog.Title.Object);
        Assert.Equal(["In"], dialog.Motions!.Motions.Select(motion => motion.Name));
        Assert.Equal([(2, 5), (7, 9)], dialog.Limits.Select(limit => (limit.From, limit.To)));
        Assert.Equal((Dialog.Kinds.Wide, Color.Parse("#ff000080")), (dialog.Kind, dialog.Tint));
    }

    [Fact]
    public void OneObjectIsSharedByAllWhoAsk()
    {
        using var assets = Pack("UI/Dialog.prefab", "object");

        var first = assets.Load(typeof(SceneObject), "UI/Dialog.prefab");
        var later = assets.BeginLoad(typeof(MotionSet), "UI/Dialog");

        Assert.Same(first, assets.Load(typeof(SceneObject), "ui/DIALOG"));
        Assert.Same(later.Asset, assets.Load(typeof(MotionSet), "UI/Dialog.motion"));
    }

    [Fact]
    public void RecordsAreReadIntoTheirTypes()
    {
        using var assets = Pack("System/table.asset", """
            name  "Limits"
            first from=1 to=2
            all
              - from=3
              - to=4
            """);

        var table = (Table)assets.Load(typeof(Table), "System/table")!;

        Assert.Equal(("Limits", 1, 2), (table.Name, table.First.From, table.First.To));
        Assert.Equal([(3, 9), (0, 4)], table.All.Select(limit => (limit.From, limit.To)));
    }

    [Theory]
    [InlineData("UI/None")]
    [InlineData("../content/UI/Dialog")]
    [InlineData("UI/Broken")]
    public void WhatIsMissingIsSaidOnce(string path)
    {
        using var assets = Pack("UI/Dialog.prefab", "object", broken: "UI/Broken.prefab");
        var said = new List<string>();
        var writer = Log.Writer;
        Log.Writer = said.Add;
        try
        {
            Log.Forget();
            Assert.Null(assets.Load(typeof(SceneObject), path));
            Assert.Null(assets.BeginLoad(typeof(SceneObject), path).Asset);
        }
        finally
        {
            Log.Writer = writer;
        }
        Assert.Equal($"missing template: {path.ToLowerInvariant()}.prefab", Assert.Single(said));
    }

    /// <summary>Packs one file of text, with a set of motions beside every one.</summary>
    private BuiltInAssets Pack(string file, string text, string? broken = null)
    {
        Write("content/builtin.txt", "*");
        Write("content/" + file, text);
        Write("content/UI/Dialog.motion", "In 0.2\n  alpha 0 1");
        var content = new ContentFolder(Path.Combine(_root, "content"));
        var packer = new ContentPacker(Path.Combine(_root, "out"), new Shipping(content.Text("builtin.txt")));
        packer.Run(ContentJobs.List(content, packer));
        Assert.Empty(packer.Errors);
        if (broken is not null)
            Write("out/builtin/" + broken, "K7Asset\u0001\u0003abc");
        return new BuiltInAssets(_platform, Path.Combine(_root, "out/builtin"));
    }

    private void Write(string file, string text)
    {
        var path = Path.Combine(_root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    [Authored]
    public sealed class Limit
    {
        public int From;
        public int To = 9;
    }

    [Authored]
    public sealed class Table
    {
        public string Name = "";
        public Limit First = new();
        public List<Limit> All = [];
    }

    public sealed class Dialog : Component
    {
        [Part("Label_Title")] private Label? m_title = null;
        [Part("Label_Text")] private Label? m_text = null;
        [Authored] private MotionSet? m_motions;
        [Authored] private Limit[] m_limits = [];
        [Authored] private Kinds m_kind;
        [Authored] private Color m_tint;

        public enum Kinds { Small, Wide }

        public Label? Title => m_title;
        public Label? Text => m_text;
        public MotionSet? Motions => m_motions;
        public Limit[] Limits => m_limits;
        public Kinds Kind => m_kind;
        public Color Tint => m_tint;
    }
}
