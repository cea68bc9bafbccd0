using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Packer.Texts;
using TovarLib;
using Category = K7.Game.FixedStringAppCategory.ID;
using State = TovarLib.FixedStringManager.IsStringVersionState;

namespace K7.Game.Tests;

public sealed class TextManagerTests : SavedGame
{
    private const string Installed = "Asset/resource/stringoriginal/strings.sqlite3";
    private const string Downloaded = "Asset/resource/string/strings.sqlite3";

    private static string Packaged => AppPath.GetPath("strings.sqlite3", AppPath.Type.Local);

    /// <summary>What the second start finds changed, and how it gets along.</summary>
    [Theory]
    [InlineData("nothing", State.Success)]
    [InlineData("installed gone", State.Success)]
    [InlineData("installed damaged", State.Success)]
    [InlineData("other version", State.Success)]
    [InlineData("packaged gone", State.Success)]
    [InlineData("packaged gone, installed damaged", State.StringCopyError)]
    [InlineData("other version, packaged damaged", State.StringCopyError)]
    [InlineData("other version, no room", State.AccessError)]
    public async Task The_database_is_installed_when_it_has_to_be(string change, State state)
    {
        Pack("Yes");
        Start();
        if (change.Contains("installed gone"))
            File.Delete(FileOf(Installed));
        if (change.Contains("installed damaged"))
            File.WriteAllBytes(FileOf(Installed), File.ReadAllBytes(FileOf(Installed))[..5000]);
        if (change.Contains("other version"))
            AppSaveDataManager.SetString(FixedStringManager.SaveKeyStringVersion, "0.9.0");
        if (change.Contains("packaged gone"))
            File.Delete(Packaged);
        if (change.Contains("packaged damaged"))
            File.WriteAllText(Packaged, "no database");
        if (change.Contains("no room"))
            Directory.CreateDirectory(FileOf(Installed) + ".new");
        AppSaveDataManager.Save();

        var texts = Start();
        Assert.Equal(state, FixedStringManager.StringVersionState);
        Assert.Equal(state == State.Success, FixedStringManager.IsStringVersion);
        if (state == State.Success)
            Assert.Equal("Yes", await Load(texts, Category.Cmn, 917));
    }

    [Theory]
    [InlineData("sound", "Sure")]
    [InlineData("damaged", "Yes")]
    [InlineData("missing", "Yes")]
    public async Task A_downloaded_database_counts_when_it_is_sound(string download, string text)
    {
        Pack("Yes");
        var texts = Start();
        Assert.Equal("Yes", await Load(texts, Category.Cmn, 917));

        Pack("Sure");
        if (download != "missing")
            Assert.True(new AppFileInfo(Downloaded).Write(download == "sound" ? File.ReadAllBytes(Packaged) : new byte[4096]));
        Managers.AddComponent<AppResourceManager>();
        AppResourceManager.AssetManager!.IsLocalOnly = false;
        texts.Unload();
        texts.LoadDB();
        Assert.Null(SysString.GetCommon(917));
        Assert.Equal(text, await Load(texts, Category.Cmn, 917));
    }

    [Fact]
    public async Task Screens_load_their_categories_in_order_and_give_them_back()
    {
        Pack("Yes");
        var texts = Start();
        Category[] wanted = [Category.Cmn, Category.Card_Info, Category.Event];
        var steps = SysString.LoadCategory(wanted);
        while (steps.MoveNext())
        {
            // A later category never begins before the earlier ones are there.
            Assert.False(texts.IsLoaded(Category.Event));
            await Task.Delay(1);
        }
        Assert.All(wanted, category => Assert.True(texts.IsLoaded(category)));
        Assert.False(SysString.LoadCategory(wanted).MoveNext());

        SysString.UnloadCategory(wanted);
        Assert.True(texts.IsLoaded(Category.Cmn));
        Assert.False(texts.IsLoaded(Category.Event));
        Assert.NotNull(SysString.GetCommon(1));
    }

    [Fact]
    public async Task A_tag_fills_its_label_once()
    {
        Pack("Yes");
        var texts = Start();
        var label = new SceneObject("Button").AddComponent<Label>();
        label.Text = "for the author";
        var tag = label.Object.AddComponent<FixedStringTagForUILabel>();
        tag.Name = TextName.Parse("Cmn.Btn_Yes");
        World.Current.Frame(0.1);
        Assert.Equal("", label.Text);
        await Load(texts, Category.Cmn, 917);
        World.Current.Frame(0.1);
        Assert.Equal("Yes", label.Text);
        label.Text = "the screen's";
        World.Current.Frame(0.1);
        Assert.Equal("the screen's", label.Text);
        Assert.Equal("Yes", Sys.GetFixedString(label));
    }

    private FixedStringManager Start()
    {
        Restart();
        return Managers.AddComponent<FixedStringManager>();
    }

    private void Pack(string yes)
    {
        var folder = Directory.CreateTempSubdirectory("k7-texts-").FullName;
        File.WriteAllText(Path.Combine(folder, "categories.txt"), "2 Cmn\n80 Event\n");
        File.WriteAllText(Path.Combine(folder, "Cmn.txt"),
            $"Btn_Yes 917 {yes}\nLong 1\n" + string.Concat(Enumerable.Repeat("    on and on\n", 2000)));
        File.WriteAllText(Path.Combine(folder, "Event.txt"), "Ev_EventPt 3 Event points\n");
        File.WriteAllBytes(Packaged, TextDatabase.Make(TextSource.Read(folder)));
        Directory.Delete(folder, recursive: true);
    }

    private static async Task<string?> Load(FixedStringManager texts, Category category, int id)
    {
        texts.LoadCategoryAsync(category);
        while (!texts.IsLoaded(category))
            await Task.Delay(1);
        return texts.GetString(category, id);
    }
}
