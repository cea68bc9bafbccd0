using Consume = K7.Game.Sys.ScoutConsumeType;

namespace K7.Game;

/// <summary>The friends' panel: one or ten for friend points, without a question.</summary>
public sealed class ScoutItemFriend : ScoutItemBase
{
    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        Boxes[0].SetInfo(ScoutTexts.Number(ScoutManager.FriendPoint));
        // The server knows by the scout's kind that points are meant.
        OfferDraw(0, m_masterScoutData.consume_once, Consume.DiamondSingle);
        OfferDraw(1, m_masterScoutData.consume_continuously, Consume.DiamondContinuous);
    }

    private void OfferDraw(int button, int? cost, Consume consumeType)
    {
        Offer(button, cost, () => ScoutAPIManager.RequestScoutPlay(m_scoutId, consumeType, () => Present(consumeType)));
        Buttons[button].SetGreyedOut(ScoutManager.FriendPoint < cost);
    }
}
