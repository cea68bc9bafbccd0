/*
 * Compares the skill numbers that the game loads from its assets with those that the server reads
 * from its content folder. The test gathers the game's data sets into a SkillBook, the server's
 * own type, and serializes both books with one format, so that a difference in any written digit
 * or in the order of rows fails it.
 */
using System.Text.Json;
using K7.Game.Tests.ui;
using K7.Play;
using K7.Server.World;

namespace K7.Game.Tests.data;

public sealed class SharedRulesTests(ShownGame game) : ShownTest(game)
{
    /// <summary>A last digit lost on either way would make an honest estimate a forged one.</summary>
    [Fact]
    public void The_game_loads_the_very_numbers_of_skills_that_the_server_has()
    {
        var (leads, adlibs) = (Load<SkillStarDataSet>("Star"), Load<SkillAdlibDataSet>("Adlib"));
        var loaded = new SkillBook
        {
            Leads = leads.skillStarDataList,
            LeadEffects = leads.skillStarEffectDataList,
            Adlibs = adlibs.skillAdlibDataList,
            AdlibRates = adlibs.skillAdlibLevelProbabilityDataList,
            AdlibEffects = adlibs.skillAdlibLevelEffectDataList,
            Links = Load<SkillLinkDataSet>("Link").skillLinkDataList,
            EventLinks = Load<SkillEventDataSet>("Event").skillEventDataList,
        };
        // Two empty lists would also be equal, so this makes sure that there is something to
        // compare.
        Assert.NotEmpty(loaded.EventLinks);
        Assert.Equal(
            JsonSerializer.Serialize(GameWorld.Load(GameSettings.Current.ContentFolder).Skills, GameWorld.SkillFormat),
            JsonSerializer.Serialize(loaded, GameWorld.SkillFormat));
    }

    private T Load<T>(string kind) where T : class, new()
    {
        var path = $"ScriptableObject/Skill/Skill{kind}.asset";
        // Loading has to wait until the download has ended, and both use the same tag. Star, for
        // example, becomes SkillStar.asset.
        SysDownload.Download([path], Gallery.Tag);
        Player.WaitUntil(() => !AppResourceManager.IsDownload, "the skills");
        return AppResourceManager.Load<T>(path, Gallery.Tag)!;
    }
}
