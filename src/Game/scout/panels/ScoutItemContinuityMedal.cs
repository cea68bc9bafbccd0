/*
 * Fills one box with the held medals and sets one button that asks to draw ten for them, after the
 * base has loaded the scout.
 */
using Period = K7.Game.Sys.kScoutlimitedPeriodType;

namespace K7.Game;

/// <summary>The panel with ten for the scout's own medal.</summary>
public sealed class ScoutItemContinuityMedal : ScoutItemBase
{
    public override void OnStart(int scoutId, int createIndex)
    {
        base.OnStart(scoutId, createIndex);
        var (scout, held) = (m_masterScoutData, ScoutManager.Held(m_masterScoutData));
        Boxes[0].SetInfo(ScoutTexts.Number(held), ScoutTexts.ItemName(scout.ticket_item_id1));
        Offer(0, scout.ticket_consume_num1, () => Dialogs.InDialogScoutMedal(Ten, scout));
        // Holding no medals, or a ten already used on this scout, turns the button off.
        Buttons[0].SetGreyedOut(held == 0 || ScoutLimits.IsUsed(scoutId, Period.PurchaseContinuous));
    }
}
