/*
 * Fills one history row from a record: the card's name and icon come from the master data by its
 * id, the tryout's name and the date from the record itself.
 */
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>A row of the history: who came, to which tryout, and when.</summary>
public sealed class DialogContLHistoryItem : Component
{
    [Authored] private CommonLinkIcon linkIcon = null!;
    [Authored] private Label itemLabelName = null!;
    [Authored] private Label itemLabelInfo = null!;
    [Authored] private Label itemLabelData = null!;

    public void CardSetting(UScoutHistoryObject historyData_)
    {
        // The id must be known to SysMaster, as ScoutCardIcon.Show reads the card's fields without
        // a null check.
        var card = SysMaster.GetCardObject(historyData_.card_id)!;
        itemLabelName.Write(ScoutTexts.CardName(card));
        itemLabelInfo.Write(SysString.GetD_Scout(historyData_.scout_name_id));
        itemLabelData.Write(ScoutTexts.Of(Sc.Sc_InfoSet03, Comm.Utils.ToLocalString(historyData_.in_date, "yyyy/MM/dd HH:mm:ss")));
        ScoutCardIcon.Show(linkIcon, card);
    }
}
