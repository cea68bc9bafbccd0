/*
 * Runs loads on a bare LoadingRequestObject and records the steps of the loads and of the screen
 * itself in one list, so that their order can be compared.
 */
using System.Collections;
using K7.Engine.Scene;

namespace K7.Game.Tests.loading;

public sealed class LoadingRequestTests : SavedGame
{
    [Fact]
    public void A_load_blocks_the_screen_until_it_ends_or_another_takes_its_place()
    {
        Restart();
        Managers.AddComponent<AppScreenCollider>();
        Managers.AddComponent<AppLoading>();
        var screen = Managers.AddComponent<LoadingRequestObject>();
        var steps = new List<string>();
        screen.Proc.Func = () => steps.Add("own");

        screen.LoadRequest(Load("first", 9));
        Assert.Equal(["first"], steps);
        // The second load takes over at once: the first, with eight steps to go, adds nothing
        // more.
        screen.LoadRequest(Load("second", 2));
        World.Current.Frame(0.01);
        Assert.True(AppLoading.IsOn);
        World.Current.Frame(0.01);
        Assert.Equal(["first", "second", "second", "own", "own"], steps);
        Assert.False(AppLoading.IsOn || AppScreenCollider.IsOn);

        // A load with no step ends inside LoadRequest, so no frame is needed.
        screen.LoadRequest(Load("short", 0));
        Assert.False(AppLoading.IsOn);

        IEnumerator Load(string name, int count)
        {
            for (var i = 0; i < count; i++)
            {
                steps.Add(name);
                yield return null;
            }
        }
    }
}
