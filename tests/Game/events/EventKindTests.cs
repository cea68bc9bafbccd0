using K7.Engine.Platform;
using K7.Play.Walking;

namespace K7.Game.Tests.events;

/// <summary>What the walks through ranking, prize boxes, vote, anniversary and revivals can't see.</summary>
public sealed class EventKindTests
{
    [Fact]
    public void Nothing_is_allocated_at_rest()
    {
        using var session = new Session(GamePlatform.Headless());
        foreach (var steps in new[]
        {
            "player greeted, points 301 3000; home; ranking 101",
            "event 301; tap CloseHelp; tap Btn_Gacha; screen Mypage_EventGacha",
            "tap Btn_One; expect Tap to go on",
            "day 5; player greeted, points 401 1, give VotePoint 300; restart; home; candidates; tap CloseHelp",
            "tap Rafe; tap Btn_Cheer; tap All; tap DialogInputPt > Btn_Right; tap Yes; expect Tap to go on",
            "tap TouchScreen; tap Close; expect Hearts",
            "day 13; player greeted, points 801 1, give TrackPoint 30000; restart; home; go Mypage_RevivalEventSelect",
            "event 801; tap CloseHelp; tap Btn_AnVoice; screen Mypage_EventAnnivTapeExchange",
            "tap Btn_Back; tap Btn_AnStage; screen Mypage_EventAnnivUnitSel",
            // On the floor one pastime follows another, so the room rests only while its member waits on the stage.
            "give 30000; tap To the Stage; expect Step 19; tap Dress_1",
        })
        {
            new Script(session).Run(steps, nameof(EventKindTests));
            // Long enough for each of the title bar's texts to have had its turn.
            session.Driver.Play(35);
            Assert.Equal((steps, 0L), (steps, session.Driver.Allocations(15)));
        }
    }
}
