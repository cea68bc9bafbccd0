/*
 * Checks that a block on touches lasts as long as it should and ends with the component that asked
 * for it. ScreenTest gives each test a fresh world, into which the constructor puts an
 * AppUICollider and an animated panel, _owner. The tests take the block by On, While or
 * UntilNextScreen, then release it or hide or destroy the owner, and read IsOn, mostly after a
 * frame.
 */
using System.Collections;
using K7.Engine.Scene;

namespace K7.Game.Tests.ui;

public sealed class BlockerTests : ScreenTest
{
    private readonly Component _owner;

    public BlockerTests()
    {
        new SceneObject("Blocker").AddComponent<AppUICollider>();
        _owner = Make("panel-in-out").GetComponent<CommonAnimatorObject>()!;
    }

    [Theory]
    [InlineData("gives it back")]
    [InlineData("hides")]
    [InlineData("dies")]
    public void A_level_ends_with_its_owner(string how)
    {
        AppUICollider.On(_owner);
        AppUICollider.On(_owner);
        // After two On and one Off the block must still stand, so that there is a level left for
        // the owner to end.
        AppUICollider.Off();
        Frame();
        Assert.True(AppUICollider.IsOn);

        if (how == "hides")
            _owner.Object.SetActive(false);
        else if (how == "dies")
            _owner.Object.Destroy();
        else
            AppUICollider.Off(_owner);
        Frame();
        Assert.False(AppUICollider.IsOn);
    }

    [Fact]
    public void An_owner_whose_level_was_cleared_takes_nobody_elses()
    {
        AppUICollider.On(_owner);
        AppUICollider.ForceOff();
        AppUICollider.On();
        // ForceOff has already wiped the owner's level, so this must leave the one that was taken
        // without an owner.
        AppUICollider.Off(_owner);
        Assert.True(AppUICollider.IsOn);
    }

    [Fact]
    public void A_move_blocks_until_it_calls_back_and_no_longer_than_its_owner_shows()
    {
        Action? finish = null;
        var finished = 0;
        foreach (var isHidden in (ReadOnlySpan<bool>)[false, true])
        {
            AppUICollider.While(_owner, done => finish = done, () => finished++);
            Frame();
            Assert.True(AppUICollider.IsOn);
            if (isHidden)
                _owner.Object.SetActive(false);
            else
                finish!();
            // No frame passes before this check: the callback and the hiding must both free
            // touches at once.
            Assert.False(AppUICollider.IsOn);
        }
        // Hiding the owner ends the block without the last callback, so only the first round
        // counts.
        Assert.Equal(1, finished);
    }

    [Fact]
    public void Who_leaves_the_screen_blocks_it_even_when_hidden_meanwhile()
    {
        AppUICollider.UntilNextScreen(_owner);
        _owner.Object.SetActive(false);
        Frame();
        Assert.True(AppUICollider.IsOn);
        AppUICollider.ForceOff();
        Assert.False(AppUICollider.IsOn);
    }

    [Fact]
    public void A_routine_that_is_cut_short_blocks_no_longer()
    {
        static IEnumerator Long()
        {
            yield return Wait.Seconds(60);
        }
        // The routine would wait for 60 seconds and only 0.1 is played, so nothing but the hiding
        // can end it.
        AppUICollider.While(_owner.Run(Long()));
        Play(0.1);
        Assert.True(AppUICollider.IsOn);
        _owner.Object.SetActive(false);
        Frame();
        Assert.False(AppUICollider.IsOn);
    }
}
