/*
 * Runs a second game on a thread of its own and checks that World.Current follows each game into
 * its background work, while a scope that has a world refuses another.
 */
using K7.Engine.Scene;

namespace K7.Engine.Tests.Scene;

public sealed class GameScopeTests : WorldTest
{
    [Fact]
    public async Task Each_game_has_a_world_of_its_own_wherever_its_work_goes()
    {
        var (ours, theirs) = (World, (World?)null);
        var other = new Thread(() =>
        {
            GameScope.Begin();
            theirs = new World();
            Assert.Same(theirs, Background.Run(() => World.Current).Result);
            Assert.Same(theirs, Background.Prepare(() => World.Current).Result);
            theirs.Dispose();
        });
        other.Start();
        other.Join();
        Assert.NotNull(theirs);
        Assert.NotSame(ours, theirs);
        Assert.Same(ours, World.Current);
        // The test may go on from here on another thread, and the current world must still be
        // ours.
        await Background.Run(() => Task.Delay(1));
        Assert.Same(ours, World.Current);
        Assert.Throws<InvalidOperationException>(() => new World());
    }
}
