namespace K7.Game.Tests;

public sealed class AppFileInfoTests : SavedGame
{
    [Fact]
    public void A_file_is_replaced_as_a_whole_or_not_at_all()
    {
        var file = new AppFileInfo("Asset/resource/list.txt");
        Assert.Null(file.ReadMD5(out var hash));
        Assert.Null(hash);
        Assert.True(file.Write("a long first content"u8));
        Assert.True(file.Write("hello"u8));
        Assert.Equal("hello"u8, file.ReadMD5(out hash).AsSpan());
        Assert.Equal("5d41402abc4b2a76b9719d911017c592", hash);

        Directory.CreateDirectory(file.FullName + ".new");
        Assert.False(file.Write("lost"u8));
        Assert.Equal("hello"u8, file.Read().AsSpan());
    }

    [Fact]
    public void What_the_game_keeps_is_for_this_user_alone()
    {
        // Windows keeps the folder of a user's programs private by itself.
        if (OperatingSystem.IsWindows())
            return;
        Directory.CreateDirectory(FileOf(""));
        Assert.True(AppPath.CreateDirectory("", AppPath.Type.Private));
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(FileOf("")));
    }
}
