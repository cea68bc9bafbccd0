/*
 * Wires four buttons to a paid single, a single and a ten for gems, and a single for medals, then
 * lets free draws take over if some are left. DrawTen skips the question during the tutorial.
 */
using Consume = K7.Game.Sys.ScoutConsumeType;
using Period = K7.Game.Sys.kScoutlimitedPeriodType;

namespace K7.Game;

/// <summary>The premium panel: one for paid gems each day, one or ten for gems, one for medals, and free draws.</summary>
public sealed class ScoutItemNormal : ScoutItemBase
{
    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        var scout = m_masterScoutData;
        ScrollViewCardCreate();
        ShowGems(withFree: true);
        Boxes[2].SetInfo(ScoutTexts.Number(Manager.premiumMedal));
        Offer(0, scout.purchase_consume, () => AskForGems(One, Consume.DiamondPurchase));
        Offer(1, scout.consume_once, () => AskForGems(One, Consume.DiamondSingle));
        Offer(2, scout.consume_continuously, DrawTen);
        Offer(3, scout.ticket_consume_num1, () => Dialogs.InDialogScoutMedal(One, scout));
        // Asks without a scout id, unlike the panels whose paid ten is looked up for their own
        // scout.
        Buttons[0].SetGreyedOut(ScoutLimits.IsUsed(null, Period.PurchaseSingle));
        Buttons[3].SetGreyedOut(Manager.premiumMedal < scout.ticket_consume_num1);
        OfferFreeDraws();
    }

    private void DrawTen()
    {
        if (SysRequestTutorial.GetMainTutorialID() != (int)TutorialMainDef.ID.Scout_Navi)
        {
            AskForGems(Ten, Consume.DiamondContinuous);
            return;
        }
        TutorialMainManager.Instance?.OffFilter();
        // The tutorial step is stored after the draw and before the result is shown, as the result
        // screen checks for Scout_Navi_Before to guide the player.
        ScoutAPIManager.RequestScoutPlay(m_scoutId, Consume.DiamondContinuous, () => SysRequestTutorial.SetMainTutorialID(
            (int)TutorialMainDef.ID.Scout_Navi_Before, DialogNetworkError.OrTop(() => Present(Consume.DiamondContinuous))));
    }
}
