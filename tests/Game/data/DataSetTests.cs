using System.Runtime.CompilerServices;
using K7.Engine.Assets;
using K7.Engine.Diagnostics;
using K7.Engine.Templates;
using K7.Packer.Data;
using K7.Packer.Text;

namespace K7.Game.Tests.data;

public sealed class DataSetTests
{
    [Fact]
    public void What_players_can_type()
    {
        var codes = Read<CharacterDataSet>("Character/Character").charaList;
        Assert.Equal(codes.Order(), codes);
        Assert.Equal(
            "Zoë <3 O'Neill {2}! 「花」！ ■",
            string.Concat("Zoë <3 O'Neill {2}! 「花」！ ع".Select(c => SysString.CheckInputString(c, codes))));
        Assert.Equal(3, Read<VolumeDataSet>("Menu/Option/Volume").cueNameList.Count);
    }

    [Fact]
    public void Rows_find_the_list_of_their_kind()
    {
        var story = new StoryBasicDataSet();
        story.Add(new StorySoundData());
        story.Add("no row");
        Assert.Equal((0, 1), (story.storyTextureDataList.Count, story.storySoundDataList.Count));

        var digest = new DigestDataSet();
        digest.Add(new DigestBasicData());
        digest.Add(new DigestUnitBgmData { mCueSheet = "a" });
        digest.Add(new DigestUnitBgmData { mCueSheet = "b" });
        Assert.Equal((1, "b"), (digest.digestBasicDataList.Count, digest.digestUnitBgmData.mCueSheet));
    }

    /// <summary>A data asset as content has it. A field that its class lacks would be said.</summary>
    private static T Read<T>(string path, [CallerFilePath] string here = "")
    {
        var file = Path.GetFullPath(Path.Combine(here, $"../../../../content/ScriptableObject/{path}.asset"));
        Log.Forget();
        var fields = new DataCompiler(new Scope()).Compile(file, File.ReadAllText(file));
        var record = (T)new TemplateBuilder(new NoAssets()).BuildRecord(typeof(T), fields);
        Assert.Empty(Log.MissingThings);
        return record;
    }

    private sealed class NoAssets : IAssetSource
    {
        public object? Load(Type type, string path) => null;
    }
}
