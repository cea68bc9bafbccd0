/*
 * Walks one session through the member screens and checks that nothing is allocated at any stop
 * while nothing is touched. The walks build on one another: a later string starts on the screen
 * and with the selection that the earlier one left, so their order matters.
 */
using K7.Engine.Platform;
using K7.Play.Walking;

namespace K7.Game.Tests.members;

/// <summary>What the walks through the troupe's screens can't see.</summary>
public sealed class MemberScreenTests : IDisposable
{
    private readonly Session _session = new(GamePlatform.Headless());

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Nothing_is_allocated_at_rest()
    {
        string[] places =
        [
            "player rich, card 1010, card 1032, item 59, extras 30, waiting 3; day 9; home; members",
            "tap Btn_List; tap Tab_Stacks", "tap Btn_Back; tap Btn_Sale; tap CardList > CardIcon #1", "go Member_Storage",
            "go Member_Unit_Digest", "go Member_Viewer",
            "go Member_Training; past-help; tap CardList > CardIcon #1",
            "go Member_Practice; past-help; tap CardList > CardIcon #1; tap Btn_Plus #1",
            "tap Btn_Decide; tap Yes; tap OK; hurry TapArea", "tap TouchScreen; hurry TapArea",
            "tap Close; screen Member_Practice; go Member_EvolutionUltimate; tap CardList > CardIcon #1",
            "tap Btn_EvolutionUltimate; tap Yes; hurry TapArea",
        ];
        foreach (var steps in places)
        {
            new Script(_session).Run(steps, nameof(MemberScreenTests));

            // The running text pays for each of its lines once.
            _session.Driver.Play(90);
            // The steps stand on both sides of the comparison so that a failure shows at which
            // stop the allocations came.
            Assert.Equal((steps, 0L), (steps, _session.Driver.Allocations(3)));
        }
    }
}
