using System.Numerics;
using K7.Engine.Input;
using K7.Play;
using static K7.Game.TutorialMainDef;

namespace K7.Game.Tests.title;

/// <summary>What screens rely on when they ask for the guide and its cursor.</summary>
public sealed class GuideTests : TitledGame
{
    private static TutorialMainManager Guide => TutorialMainManager.Instance!;

    [Fact]
    public void Blocks_count_up_for_one_step_and_are_filled_anew_each_time()
    {
        foreach (var name in (string[])["Lanterns", "Apples"])
        {
            var ends = 0;
            Guide.InNavi(ID.Event_Revival_1, () => ends++, new KeyValuePair<string, string>("イベントPt名", name));
            Driver.Tap("Navi");
            Assert.Contains(Driver.Texts(), text => text.Contains(name));
            Driver.Tap("Navi");
            Driver.Rest();
            Assert.Equal((1, true), (ends, Guide.IsFilter));

            // There is no second block, and another step begins the count again.
            Guide.OffFilter();
            Guide.InNavi(ID.Event_Revival_1, () => ends++);
            Guide.InNavi(ID.Title, () => ends++);
            Assert.Equal((3, false), (ends, Guide.IsFilter));
        }
    }

    [Fact]
    public void Only_the_spot_takes_taps()
    {
        Vector2 footer = new(160, -266), elsewhere = new(-200, 100);
        Guide.InCursor(CursorType.FooterArbeit);
        Assert.Equal((true, false), (Reaches(footer), Reaches(elsewhere)));
        Guide.OffCursor();
        Assert.Equal((false, false), (Reaches(footer), Reaches(elsewhere)));
        Guide.OffFilter();
        Assert.Equal((true, true), (Reaches(footer), Reaches(elsewhere)));

        bool Reaches(Vector2 point)
        {
            Driver.Rest();
            return InputRouter.Current.TopmostAt(point + new Vector2(568, 320))?.Object.Name == "Screen";
        }
    }

    [Fact]
    public void A_spot_is_looked_at_for_three_seconds_from_its_own_start()
    {
        var ends = new List<string>();
        Guide.InCursor(CursorType.ActingLessonPrep, () => ends.Add("first"));
        Driver.Play(2);
        Guide.InCursor(CursorType.ActingShowPrep, () => ends.Add("second"));
        Driver.Play(2.8);
        Assert.Empty(ends);
        Driver.Play(7);
        Assert.Equal(["second"], ends);
    }

    [Fact]
    public void Every_step_after_the_prologue_has_a_screen_to_go_on_at()
    {
        Assert.All(Enumerable.Range(3, 17), step => Assert.True(
            AppScreen.GetArea(AppScreen.GetScreen(TutorialMainManager.GetScreenId(step))) > AppScreen.AreaType.Title));
        Assert.Equal(0ul, TutorialMainManager.GetScreenId(20));
    }
}
