using K7.Engine.Scene;

namespace K7.Game.Tests;

public sealed class SaveStoreTests : SavedGame
{
    private static readonly string[] Copies = ["clashdump.dump", "errordump.dump", "warningdump.dump"];

    /// <summary>
    /// For each copy the count of its saves, with what happened to it: missing (-), a byte changed (!), cut short (&lt;),
    /// another version of the format (v). Then the copy that must be taken, and those that the next save must write.
    /// </summary>
    [Theory]
    [InlineData("7 9 9", 1, "02")]
    [InlineData("3 50! 2", 0, "12")]
    [InlineData("3 50< 4", 2, "01")]
    [InlineData("- - 1", 2, "01")]
    [InlineData("- 5! -", null, "12")]
    [InlineData("- - -", null, "12")]
    [InlineData("8v 7 6", 0, "12")]
    [InlineData("4 4294967295 5", 1, "02")]
    public void The_newest_sound_copy_is_taken(string copies, int? taken, string written)
    {
        Directory.CreateDirectory(FileOf("SystemDump"));
        foreach (var (index, copy) in copies.Split(' ').Index())
            if (copy != "-")
                File.WriteAllBytes(FileOf("SystemDump/" + Copies[index]),
                    Damaged(copy[^1], Copy(index, uint.Parse(copy.TrimEnd('!', '<', 'v')))));
        Restart();
        Assert.Equal(taken ?? -1, AppSaveDataManager.GetInt("copy", -1));

        var before = Contents();
        AppSaveDataManager.SetInt("new", 1);
        AppSaveDataManager.Save();
        Assert.Equal(
            written, string.Concat(Contents().Index().Where(c => !c.Item.SequenceEqual(before[c.Index])).Select(c => c.Index)));
    }

    [Fact]
    public void Values_of_all_kinds_survive_a_restart()
    {
        Restart();
        AppSaveDataManager.SetInt("same name", -5);
        AppSaveDataManager.SetFloat("same name", -0.5f);
        AppSaveDataManager.SetString("same name", "Curtain up, «Étoile»!\n幕");
        AppSaveDataManager.SetString("gone", "x");
        AppSaveDataManager.DeleteString("gone");
        AppSaveDataManager.Save();
        AppSaveDataManager.SetInt("unsaved", 1);

        Restart();
        Assert.Equal(-5, AppSaveDataManager.GetInt("same name", 0));
        Assert.Equal(-0.5f, AppSaveDataManager.GetFloat("same name", 0));
        Assert.Equal("Curtain up, «Étoile»!\n幕", AppSaveDataManager.GetString("same name", ""));
        Assert.False(AppSaveDataManager.IsString("gone"));
        Assert.False(AppSaveDataManager.IsInt("unsaved"));
    }

    [Fact]
    public void A_save_that_fails_keeps_every_copy_and_is_made_up_for()
    {
        Restart();
        AppSaveDataManager.SetInt("volume", 3);
        AppSaveDataManager.Save();
        var before = Contents();
        // A folder in the place of the file that takes the new content: nothing can be written there.
        var obstacle = Directory.CreateDirectory(FileOf("SystemDump/errordump.dump.new"));

        AppSaveDataManager.SetInt("volume", 4);
        AppSaveDataManager.Save();
        Assert.Equal(before, Contents());

        obstacle.Delete();
        AppSaveDataManager.Save();
        Restart();
        Assert.Equal(4, AppSaveDataManager.GetInt("volume", 0));
    }

    [Fact]
    public void A_copy_has_the_format_that_stored_files_have()
    {
        var data = new AppSaveData { saveCount = 2 };
        Assert.Equal(53, data.GetMemory().Length);
        data.SetInt("abc", 1);
        data.SetFloat("f", 1);
        data.SetString("s", "hi");
        Assert.Equal(
            "02000000" + "0100" + "03" + "9C9D9E" + "FFFFFFFE" + "0100" + "01" + "99" + "C07FFFFF" + "0100" + "01" + "8C"
                + "0200" + "9697",
            Convert.ToHexString(data.GetMemory().AsSpan(43)));
    }

    [Fact]
    public void Nearly_the_same_number_is_no_change()
    {
        var value = new AppValue();
        value.SetFloat("f", 0.5f);
        value.IsRenew = false;
        value.SetFloat("f", 0.5009f);
        Assert.False(value.IsRenew);
        value.SetFloat("f", -0.5f);
        Assert.True(value.IsRenew);
        Assert.Equal(-0.5f, value.GetFloat("f", 0));
    }

    [Fact]
    public void What_is_too_long_for_the_format_is_refused_and_reported()
    {
        Restart();
        var text = new string('é', 40_000);
        AppSaveDataManager.SetString("token", text);
        Assert.False(AppSaveDataManager.IsString("token"));
        Assert.EndsWith(" SaveDataString Over:" + text, AppErrorReportManager.Read());
        AppSaveDataManager.SetInt(new string('k', 255), 1);
        Assert.False(AppSaveDataManager.IsInt(new string('k', 255)));
    }

    [Fact]
    public void The_device_id_is_brought_to_every_copy()
    {
        Restart();
        AppSaveDataManager.SetString("uuid", "00000000-0000-0000-0000-000000000000");
        Assert.False(AppSaveDataManager.CheckUUID());
        AppSaveDataManager.SetString("uuid", "2f1c");
        AppSaveDataManager.Save();
        Assert.True(AppSaveDataManager.CheckUUID());
        foreach (var copy in Contents())
        {
            var data = new AppSaveData();
            Assert.True(data.SetMemory(copy));
            Assert.Equal("2f1c", data.GetString("uuid", ""));
        }
    }

    private static byte[] Copy(int index, uint count)
    {
        var data = new AppSaveData { saveCount = count };
        data.SetInt("copy", index);
        return data.GetMemory();
    }

    private static byte[] Damaged(char how, byte[] copy)
    {
        if (how == '<')
            return copy[..^3];
        if (how == '!')
            copy[^1] ^= 1;
        if (how == 'v')
            copy[7]++;
        return copy;
    }

    private static byte[][] Contents()
    {
        Assert.True(Background.Wait(TimeSpan.FromMinutes(1)));
        var files = Copies.Select(copy => FileOf("SystemDump/" + copy));
        return [.. files.Select(path => File.Exists(path) ? File.ReadAllBytes(path) : [])];
    }
}
