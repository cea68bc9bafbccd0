using K7.Engine.Scene;
using K7.Game.Tests.assets;

namespace K7.Game.Tests.app;

/// <summary>What changing from screen to screen leaves behind. The memory is the process's, so no other game may run meanwhile.</summary>
[CollectionDefinition(DisableParallelization = true)]
[Collection(typeof(ChangeTests))]
public sealed class ChangeTests : StartedGame
{
    private const int Changes = 1000;

    /// <summary>
    /// What the runtime itself may keep of a thousand changes: far less than any one object that stays behind each time.
    /// </summary>
    private const long Slack = 64 * 1024;

    [Fact]
    public void A_thousand_changes_leave_nothing_behind()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        for (var i = 0; i < 10; i++)
            Change();
        var (objects, textures, bytes) = Measure();
        for (var i = 0; i < Changes; i++)
            Change();
        var after = Measure();
        Assert.Equal((objects, textures), (after.Objects, after.Textures));
        Assert.InRange(after.Bytes, 0, bytes + Slack);

        void Change() => Driver.WaitForScreen(Show(AppSceneManager.CurrentScreen == AppScreen.ScreenType.Title_Top
            ? AppScreen.ScreenType.Title_Support : AppScreen.ScreenType.Title_Top));

        static AppScreen.ScreenType Show(AppScreen.ScreenType screen)
        {
            AppSceneManager.Next(screen);
            return screen;
        }
    }

    private (int Objects, int Textures, long Bytes) Measure() =>
        (Count(World.Current.Root), Driver.Game.Platform.Textures.Count, GC.GetTotalMemory(forceFullCollection: true));

    private static int Count(SceneObject root)
    {
        var count = 1;
        foreach (var child in root.Children)
            count += Count(child);
        return count;
    }
}
