using System.Numerics;
using K7.Engine.Scene;

namespace K7.Game.Tests.ui.scroll;

/// <summary>Few items that go round in a window: here a drum of numbers, three of which are seen.</summary>
public sealed class StripTests : ScreenTest
{
    private const string Drum = """
        object Drum
          Widget Touch size=100,129
            + BoxCollider
            + DragScrollView scrollView=Numbers
          object Numbers
            + Panel clipSize=100,129
            + ScrollView
            object Grid
              + UICenterOnChild
              + UIWrapContent itemSize=43 minIndex=$from maxIndex=$to
              for i=1..5
                Widget Number size=100,43
        """;

    [Theory]
    [InlineData(-11, 0, 300, 11)]
    [InlineData(-11, 0, -300, 0)]
    [InlineData(-11, 0, 43, 1)]
    [InlineData(-2, 0, 300, 2)]
    [InlineData(0, 0, 43, 1)]
    public void A_drum_stops_on_a_number_of_its_range(int from, int to, float drag, int number)
    {
        var drum = Make(Drum.Replace("$from", $"{from}").Replace("$to", $"{to}"));
        var wrap = drum.GetComponentInChildren<UIWrapContent>()!;
        var numbers = new Dictionary<SceneObject, int>();
        SceneObject? centered = null;
        wrap.onInitializeItem = (item, _, place) => numbers[item] = -place;
        wrap.GetComponent<UICenterOnChild>()!.onCenter = item => centered = item;
        Play(0.1);
        Assert.Equal(0, numbers[centered!]);

        for (var i = 0; i < (Math.Abs(drag) > 100 ? 8 : 1); i++)
        {
            Flick(Vector2.Zero, new(0, drag), 20);
            Play(1);
        }
        Assert.Equal(number, numbers[centered!]);
        Assert.Equal(0, wrap.Object.ToWorld(centered!.LocalPosition).Y, 0.01f);

        Turn(number == 0 ? -1 : 1);
        Play(1);
        Assert.Equal(Math.Abs(number - 1), numbers[centered]);
    }
}
