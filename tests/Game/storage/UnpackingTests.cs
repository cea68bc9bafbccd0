using System.Formats.Tar;

namespace K7.Game.Tests.storage;

/// <summary>The archives that a package may bring along.</summary>
public sealed class UnpackingTests : SavedGame
{
    [Theory]
    [InlineData("note.txt", true)]
    [InlineData("../../note.txt", false)]
    public void Archives_count_as_unpacked_only_when_all_of_them_stayed_in_their_folder(string entry, bool isUnpacked)
    {
        Restart();
        var unpacker = Managers.AddComponent<iOSInit>();
        unpacker.streamingAssetsPath = Path.Combine(GameSettings.Current.DataFolder, "package");
        Directory.CreateDirectory(unpacker.streamingAssetsPath);
        foreach (var name in (string[])["asset.tar", "first.tar"])
        {
            using var archive = new TarWriter(File.Create(Path.Combine(unpacker.streamingAssetsPath, name)));
            archive.WriteEntry(new PaxTarEntry(TarEntryType.RegularFile, entry) { DataStream = new MemoryStream([1]) });
        }

        unpacker.InitiOS();
        Assert.True(SpinWait.SpinUntil(unpacker.checkThread, TimeSpan.FromSeconds(10)));

        Assert.Equal((isUnpacked, isUnpacked), (iOSInit.getCheckFirstUse(), File.Exists(iOSInit.ResourcePath + entry)));
    }
}
