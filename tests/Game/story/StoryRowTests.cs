using System.Numerics;

namespace K7.Game.Tests.story;

/// <summary>How the cells of a scenario are read.</summary>
public sealed class StoryRowTests
{
    [Theory]
    [InlineData("", "", "", "")]
    [InlineData("", "", "Hello", "Text")]
    [InlineData("", "juniper", "", "Character")]
    [InlineData("*Scene2", "", "", "ScenarioLabel")]
    [InlineData("*", "", "", "*")]
    public void A_row_has_a_key(string command, string arg1, string text, string key) =>
        Assert.Equal(key, StoryCreateCommand.getKey(new StoryScenarioData { mCommand = command, mArg1 = arg1, mText = text }));

    [Theory]
    [InlineData("{abc:de}", "abc", "de", "___")]
    [InlineData("a{b:x}", "ab", "____", "___x_")]
    [InlineData("a{b:xyz}", "ab", "____", "__xyz")]
    [InlineData("a\n{b:x}", "a\nb", "__\n__", "___\n_x_")]
    [InlineData("{a", "{a", "____", "_____")]
    public void Reading_aids_go_to_their_cells(string page, string text, string line1, string line2)
    {
        var ruby = new StoryRubyLayout(page);
        Assert.Equal((text, line1, line2), (ruby.Text, ruby.Line1.Replace('\u3000', '_'), ruby.Line2.Replace('\u3000', '_')));
    }

    [Fact]
    public void A_tween_is_read_in_pairs()
    {
        Assert.Equal(["x", 100f, "y", -20f, "time", 1f, "islocal", true, "easeType", "easeOutQuad"],
            new StoryTweenData("MoveTo", "x=100 y=-20 time=1.0", "easeOutQuad", "").hashObjects);
        Assert.Equal(["easeType", "linear"], new StoryTweenData("MoveTo", "x=10 y", "linear", "").hashObjects);
        Assert.Empty(new StoryTweenData("Stop", "x=10", "linear", "").hashObjects);
        Assert.Equal(2f, new StoryTweenData("ScaleTo", "x=1 x=2", "", "")["x"]);
        Assert.Equal(new Vector3[] { default, new(100, 50, 0) },
            new StoryTweenData("MoveTo", "path=[0,0,0][100,50,0]", "", "")["path"]);
    }

    [Fact]
    public void The_master_only_fills_blanks()
    {
        var master = new StoryBasicDataSet
        {
            storyCharaDataList =
            [
                new() { mLabel = "a", mNameText = "Master" }, new() { mLabel = "a", mNameText = "Later", mFileName = "a.png" },
                new() { mLabel = "b", mNameText = "Master" }, new() { mLabel = "unused" },
            ],
        };
        var basic = new StoryBasicDataSet
        {
            storyCharaDataList = [new() { mLabel = "a", mNameText = " " }, new() { mLabel = "b", mNameText = "Own" }],
        };
        var loader = new StoryDataLoader();

        Assert.True(loader.Init(master, basic, new StoryScenarioDataSet()));
        Assert.Equal(["Master", "Own"], loader.charaDatas.Values.Select(row => row.mNameText));
        Assert.Equal(["a.png"], loader.Files);

        basic.storyCharaDataList.Add(new() { mLabel = "a" });
        Assert.False(loader.Init(master, basic, new StoryScenarioDataSet()));
    }
}
