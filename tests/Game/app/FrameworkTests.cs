/*
 * Tries the older library's components one by one: text tables, dialogs, two managers of scenes,
 * the database and fades. Most tests place a component, make requests and call Step to run the
 * frames in which these are carried out, so the number of steps is part of what they check. Table
 * writes the binary form that StringManager reads, and Listener logs what a scene root is told.
 */
using System.Text;
using K7.Engine.Scene;
using K7.Engine.Ui;
using TovarLib;

namespace K7.Game.Tests.app;

/// <summary>The framework's older library, which works wherever its components are placed.</summary>
public sealed class FrameworkTests : PlayedGame
{
    [Fact]
    public void Text_tables_answer_for_the_categories_that_are_loaded()
    {
        // Only the first and third categories are static; the second must be loaded by hand, and
        // the third has no texts.
        var table = Table((10, 19, true, ["ten", "elf 🙂"]), (20, 29, false, ["twenty"]), (30, 39, true, []));
        var strings = Managers.AddComponent<StringManager>();
        strings.StringDatabaseForInit = table;
        var label = new SceneObject("Label").AddComponent<Label>();
        label.Object.AddComponent<LabelAttachString>().StringId = 20;
        Step();
        // The emoji is two UTF-16 units, and each comes out as a replacement character, so the
        // text keeps its length of six.
        Assert.Equal(("ten", "elf \uFFFD\uFFFD"), (strings.getString(10), strings.getString(11)));
        // Text 20 isn't loaded and 30 doesn't exist. The label stays empty instead of showing the
        // error.
        Assert.Equal(("LSE Error: 20", "LSE Error: 30", ""), (strings.getString(20), strings.getString(30), label.Text));

        // Categories count from 0, so 1 is the range from 20 to 29. The label, which has been
        // waiting for text 20, takes it over in the next frame.
        strings.LoadCategory(1, table);
        Step();
        Assert.Equal(("twenty", "twenty"), (strings.getString(20), label.Text));
        strings.ClearCategoryAll();
        // Clearing drops the category that was loaded by hand and keeps the static one.
        Assert.Equal((false, true), (strings.IsExistCategory(20), strings.IsExistCategory(10)));

        // A table that is cut off has less to say, and does no harm.
        for (var length = 0; length < table.Length; length++)
        {
            // The cut passes through the header, the sizes and the texts in turn; an exception
            // from any of these calls fails the test.
            strings.LoadCategory(1, table[..length]);
            strings.getString(20);
            strings.ClearCategoryAll();
        }
    }

    [Fact]
    public void Dialogs_hand_one_filter_on_and_close_from_the_top()
    {
        var dialogs = new DialogScene();
        var closed = new List<int>();
        int Open(int name) => dialogs.Manager.CreateDialog(
            AdvancedDialogBase.enDialogType.Box,
            new AdvancedDialogBox.DialogBoxSettingParams { ClosedEvent = () => closed.Add(name) });

        var first = Open(1);
        Step(10);
        // The second and third open with no frame between them, ten frames after the first.
        var second = Open(2);
        var third = Open(3);
        Step(10);
        // The second has passed its filter to the third above it, while the first, which was
        // already open, still shows its own.
        Assert.Equal(
            [true, false, true], new[] { first, second, third }.Select(handle => DialogScene.FilterOf(dialogs.Manager, handle)));
        Assert.True(dialogs.Manager.GetDialogByHandle(third)!.MaxDepth > dialogs.Manager.GetDialogByHandle(first)!.MaxDepth);

        Assert.True(dialogs.Manager.Close(third));
        Step(10);
        // With the third gone, the filter is back on the second.
        Assert.Equal((true, 2), (DialogScene.FilterOf(dialogs.Manager, second), dialogs.Manager.GetDialogCount()));
        // Both are closed without a frame between, yet each tells of its end once and in this
        // order.
        dialogs.Manager.Close(second);
        dialogs.Manager.Close(first);
        Step(20);
        Assert.Equal([3, 2, 1], closed);
        // A handle whose dialog is gone is answered with false.
        Assert.False(dialogs.Manager.Close(first));
    }

    [Fact]
    public void Scenes_are_switched_and_removed_in_turn()
    {
        var scene = new SceneObject("A");
        scene.AddComponent<RootScene>();
        var listener = scene.AddComponent<Listener>();
        new SceneObject("B").AddComponent<RootScene>();
        var manager = SceneTransitionManager.GetInstance()!;
        var done = new List<string>();
        // Requests are refused until IsAllowRequest is set.
        Assert.False(manager.SetRequest(SceneTransitionManager.enRequestType.Remove, "A", null));
        manager.IsAllowRequest = true;

        foreach (var type in (SceneTransitionManager.enRequestType[])[
            SceneTransitionManager.enRequestType.Inactivate, SceneTransitionManager.enRequestType.Activate,
            SceneTransitionManager.enRequestType.Activate, SceneTransitionManager.enRequestType.Load])
            manager.SetRequest(type, ["A", "B"], () => done.Add($"{type}"));
        // Requests wait in a row, and eight frames are enough for all four. Load reports its end
        // too, though both scenes are there already.
        Step(8);
        Assert.Equal(["Inactivate", "Activate", "Activate", "Load"], done);
        // The second Activate finds A active and doesn't tell the listener again.
        Assert.Equal("hide show ", listener.Log);
        Assert.True(manager.GetRootSceneObj("B")!.ActiveSelf);

        // A name that no scene has must not keep the request from ending.
        manager.SetRequest(SceneTransitionManager.enRequestType.Remove, ["A", "gone"], () => done.Add("Remove"));
        Step(6);
        Assert.Equal((false, true, "Remove"), (manager.IsExistScene("A"), manager.IsExistScene("B"), done[^1]));
    }

    [Fact]
    public void A_row_of_switches_takes_one_frame_and_a_block_refuses_the_rest()
    {
        var manager = Managers.AddComponent<MultiSceneManager>();
        Step();
        SceneObject[] roots = [new("A"), new("B"), new("A")];
        foreach (var root in roots)
            root.AddComponent<MultiSceneRoot>();
        // A root whose name is already taken is destroyed at once; the others are registered and
        // switched off.
        Assert.Equal([true, true, false], roots.Select(root => root.IsAlive));
        Assert.False(roots[0].ActiveSelf);

        manager.Request("A", MultiSceneManager.RequestOp.Active);
        manager.Request("B", MultiSceneManager.RequestOp.Active);
        manager.Request("A", MultiSceneManager.RequestOp.Destroy);
        manager.Request("", MultiSceneManager.RequestOp.Block);
        // Refused as soon as Block is in the row, before any frame has run.
        Assert.False(manager.Request("B", MultiSceneManager.RequestOp.Inactive));
        Step();
        // One frame did the whole row in order, so A was switched on and then destroyed. The block
        // still holds after it and is gone a frame later.
        Assert.Equal((false, true, true), (manager.isExistScene("A"), roots[1].ActiveSelf, manager.IsBlocking));
        Step();
        Assert.True(manager.Request("B", MultiSceneManager.RequestOp.Inactive));
    }

    [Fact]
    public void A_statement_writes_to_the_database_and_a_query_cannot()
    {
        var folder = AppPath.GetPath(AppPath.Type.Private);
        // SQLite takes an empty file for an empty database.
        File.WriteAllBytes(Path.Combine(folder, "props.db"), []);
        var database = new SqliteAccessor("props.db", folder);
        Assert.True(database.executeNonQuery("CREATE TABLE props (name TEXT)"));
        Assert.True(database.executeNonQuery("INSERT INTO props VALUES ('kettle')"));
        Assert.False(database.executeNonQuery("INSERT INTO nowhere VALUES (1)"));
        Assert.Null(database.ExecuteQuery("DELETE FROM props"));
        // The row is still there, so the DELETE above was refused and not merely left without a
        // result.
        Assert.Equal(1, database.ExecuteQuery("SELECT * FROM props")!.RecordCount);
    }

    [Fact]
    public void A_fade_takes_its_frames()
    {
        var cover = new SceneObject("Cover").AddComponent<Widget>();
        var fade = cover.Object.AddComponent<Fade>();
        var seen = new List<float>();
        fade.FadeIn(4, () => seen.Add(-1));
        for (var i = 0; i < 5; i++)
        {
            Step();
            seen.Add(cover.Alpha);
        }
        // Four frames take a quarter of the alpha each. The -1 marks the callback, which comes
        // within the fourth step, before that step's alpha of 0 is noted.
        Assert.Equal([0.75f, 0.5f, 0.25f, -1, 0, 0], seen);
        Assert.False(cover.Enabled);
        // With no frames to take, the cover is whole and enabled again after a single step.
        fade.FadeOut(0);
        Step();
        Assert.Equal((1, true, Fade.enFade.None), (cover.Alpha, cover.Enabled, fade.FadeState));
    }

    /// <summary>Writes a table whose texts are numbered from the beginning of their category's range.</summary>
    private static byte[] Table(params (int Start, int End, bool IsStatic, string[] Texts)[] categories)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        // Twelve bytes of header come first, then the number of categories, a size and a static
        // flag for each, and last the blocks in the same order.
        writer.Write(new byte[12]);
        writer.Write(categories.Length);
        // Made into an array because the blocks are gone through twice, for their sizes and for
        // their content.
        var blocks = categories.Select(category =>
        {
            using var block = new MemoryStream();
            using var texts = new BinaryWriter(block);
            texts.Write(category.Start);
            texts.Write(category.End);
            texts.Write(category.Texts.Length);
            for (var i = 0; i < category.Texts.Length; i++)
            {
                texts.Write(category.Start + i);
                // Counts UTF-16 units, not bytes: "ten" is written as 3 and followed by 6 bytes.
                texts.Write(category.Texts[i].Length);
                texts.Write(Encoding.Unicode.GetBytes(category.Texts[i]));
            }
            return block.ToArray();
        }).ToArray();
        for (var i = 0; i < blocks.Length; i++)
        {
            writer.Write(blocks[i].Length);
            writer.Write(categories[i].IsStatic ? 1 : 0);
        }
        foreach (var block in blocks)
            writer.Write(block);
        return file.ToArray();
    }

    private sealed class Listener : Component, ISceneRootListener
    {
        public string Log { get; private set; } = "";

        public void PostActiveSceneRoot() => Log += "show ";

        public void PreInactiveSceneRoot() => Log += "hide ";
    }
}
