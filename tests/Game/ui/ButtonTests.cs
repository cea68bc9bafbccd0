/*
 * Taps buttons through ScreenTest's pointer and checks what the player would notice: the pause
 * after a press, the sinking under a finger and the choices in a group of filters. Each test
 * builds its screen from a template, presses at places counted from the middle and lets frames
 * pass, because timers and springs only advance with them.
 */
using State = K7.Game.CommonButton.State;

namespace K7.Game.Tests.ui;

/// <summary>Buttons, alone and in groups, under a player's finger.</summary>
public sealed class ButtonTests : ScreenTest
{
    [Fact]
    public void A_button_rests_after_a_press_and_stays_off_if_somebody_wants_so()
    {
        var button = Make("button text=Go").GetComponent<CommonButton>()!;
        var presses = 0;
        button.SetDelegate(_ => presses++);
        button.SetTimer(0.5f);
        Tap(0, 0);
        // A tap takes three frames, 0.05 seconds, so this one falls well within the pause of 0.5
        // and must not count.
        Tap(0, 0);
        Assert.Equal((1, State.GreyedOut), (presses, button.CurrentState));
        Play(0.6);
        Tap(0, 0);
        Assert.Equal(2, presses);

        // It was for somebody else to turn it on again.
        button.Disable();
        Play(0.6);
        Tap(0, 0);
        Assert.Equal((2, State.GreyedOut), (presses, button.CurrentState));
    }

    [Fact]
    public void A_pressed_button_sinks_with_what_belongs_to_it_and_comes_back_to_its_size()
    {
        var screen = Make("""
            object
              object Alone at=-200,0 scale=0.8
                Widget Small size=100,60
                  + BoxCollider
                  + PressSink
              object Both at=200,0
                for side=-1,1
                  Widget at=($side*100),0 size=100,60
                    + BoxCollider
                    + PressSink
            """);
        var (alone, both) = (screen.Find("Alone")!, screen.Find("Both")!);
        var other = both.Children.Last();

        Press(-200, 0);
        Play(0.1);
        // The object around a lone button sinks with it, from its own 0.8 and not from 1.
        Assert.InRange(alone.LocalScale.X, 0.7f, 0.79f);
        Release();
        Tap(-200, 0); // again, while it springs back
        Play(0.5);
        // The second press began at a scale below 0.8. Had that been taken for the size at rest,
        // the object would stay too small.
        Assert.Equal(0.8f, alone.LocalScale.X, 0.001f);

        // The right one of two buttons lies at 200 + 100 = 300. With a sibling beside it, only the
        // button itself sinks and the object around both keeps its size.
        Press(300, 0);
        Play(0.1);
        Assert.Equal(1, both.LocalScale.X);
        Assert.InRange(other.LocalScale.X, 0.9f, 0.99f);
        Release();
        Play(0.5);
        Assert.Equal(1, other.LocalScale.X, 0.001f);
    }

    /// <summary>
    /// Letters are pressed from left to right, and the last column lists what is chosen then. With
    /// "many all", B C D E picks every real choice, which amounts to no filter, so A is lit
    /// instead. With "every", B takes that part and only C, D and E are real choices.
    /// </summary>
    [Theory]
    // With a button for "no filter", which is the same as every choice.
    [InlineData("many all", "B", "B")]
    [InlineData("many all", "B C", "B C")]
    [InlineData("many all", "B C B", "C")]
    [InlineData("many all", "B B", "A")]
    [InlineData("many all", "B C D E", "A")]
    [InlineData("many all", "B C A", "A")]
    // With one for "every choice" beside it.
    [InlineData("many all every", "C D", "C D")]
    [InlineData("many all every", "C D E", "B")]
    [InlineData("many all every", "B C", "C")]
    [InlineData("many all every", "C C", "A")]
    // Only one at a time.
    [InlineData("all", "B C", "C")]
    [InlineData("all", "B B", "B")]
    [InlineData("all again", "B B", "A")]
    // A button that can't be used.
    [InlineData("many all off", "E", "A")]
    public void Filter_choices_agree_with_each_other(string group, string presses, string chosen)
    {
        // The last place stays empty: it is no choice.
        var buttons = Make("choices count=6 columns=6 size=100,46").GetComponent<CommonFilterButtons>()!;
        buttons.SetMultiPress(group.Contains("many"));
        buttons.SetDoublePress(group.Contains("again"));
        buttons.SetActive(5, false);
        buttons.SetAllFlag(0);
        if (group.Contains("every"))
            buttons.SetSelectAllFlag(1);
        for (var i = 0; i < 5; i++)
            buttons.SetEnum(i, (Letter)i);
        buttons.EnableColor(0, true);
        if (group.Contains("off"))
            buttons.SetGreyedOut(4, true);
        Frame();

        foreach (var letter in presses.Split(' '))
        {
            // The template's middle is the middle of the screen, so a world position can be tapped
            // as it is.
            var place = buttons.Button[(int)Enum.Parse<Letter>(letter)].Object.WorldPosition;
            Tap(place.X, place.Y);
        }
        Assert.Equal(chosen, string.Join(' ', buttons.GetEnumList()));
    }

    private enum Letter
    {
        A, B, C, D, E,
    }
}
