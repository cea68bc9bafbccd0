/*
 * Checks how a value is spread over a row of up to five steps. Each case calls one setter of
 * CommonCardGauges on a row built from a template, and Show turns every step into one character,
 * so that a row compares as a string.
 */
using K7.Engine.Ui;

namespace K7.Game.Tests.ui;

/// <summary>The rows of steps on cards. A step is missing (.), empty (0), full (9) or between.</summary>
public sealed class CardGaugeTests : ScreenTest
{
    public static TheoryData<Action<CommonCardGauges>, string> Rows => new()
    {
        { row => row.SetIntimacy(250, 400), "9950." },
        { row => row.SetIntimacy(400, 300), "9999." },
        { row => row.SetTraining(0), "000.." },
        { row => row.SetTraining(1, 0.5f), "95000" },
        { row => row.SetBloom(2, 1, isMyCard: false), "99000" },
    };

    /// <summary>
    /// Delegates can't be serialized for test discovery, so the rows are enumerated only when the
    /// test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rows), DisableDiscoveryEnumeration = true)]
    public void Steps_fill_one_after_the_other(Action<CommonCardGauges> fill, string steps)
    {
        var row = Make("""
            object
              + CommonCardGauges
              for i=1..5
                object Step_$i
                  + CommonCardGauge
                  Sprite Base
                  Sprite Gauge
                    + WidgetColorContainer WidgetColor=#ffffff,#000000
            """).GetComponent<CommonCardGauges>()!;
        fill(row);
        Assert.Equal(steps, string.Concat(row.Object.GetComponentsInChildren<CommonCardGauge>().Select(Show)));
    }

    private static string Show(CommonCardGauge step)
    {
        var (slot, gauge) =
            (step.Object.Find("Base")!.GetComponent<Sprite>()!, step.Object.Find("Gauge")!.GetComponent<Sprite>()!);
        // The gauge goes first, as it lies over the base. Half a step gives 0.5 * 9 = 4.5, written
        // as 5.
        return gauge.Enabled ? $"{gauge.FillAmount * 9:0}" : slot.Enabled ? "0" : ".";
    }
}
