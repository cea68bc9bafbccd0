/*
 * Says how many draws the player can afford from the box stored in the save data, or that it is
 * empty. An unknown stored value counts as Red.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>How often the player can draw from the box that they chose last, or that it is empty.</summary>
public sealed class EventTopEtudeLabelDudiduvInfo : CommonLabelObject
{
    private const int MostDraws = 999;

    private static readonly Sys.DudiduvBox[] Boxes = [Sys.DudiduvBox.Red, Sys.DudiduvBox.Blue, Sys.DudiduvBox.Yellow];

    public void Init(int eventId)
    {
        var stored = (Sys.DudiduvBox)AppSaveDataManager.GetInt(SysString.DUDIDUV_BOX_KEY, (int)Sys.DudiduvBox.Red);
        var box = Boxes.Contains(stored) ? stored : Sys.DudiduvBox.Red;
        var left = SysUser.GetPlayGachaCount(eventId, box);
        if (left < 1)
        {
            // If the other boxes are empty too, one common text replaces the one for the chosen
            // box.
            SetLabel(EventWords.Text(Boxes.All(other => SysUser.GetPlayGachaCount(eventId, other) < 1) ? Ev_InfoSet10 : box switch
            {
                Sys.DudiduvBox.Red => Ev_InfoSet07,
                Sys.DudiduvBox.Blue => Ev_InfoSet08,
                _ => Ev_InfoSet09,
            }));
            return;
        }
        var price = SysUser.PriceOfDraw(eventId, box);
        // A price of 0 counts as no draws, which avoids a division by zero and hides the label.
        var draws = price == 0 ? 0 : SysUser.GetRemainingEventPoint(eventId) / price;
        SetActive(draws >= 1);
        // With 1,050 points, a price of 100 and 7 draws left in the box, draws is 10 and the text
        // says 7.
        SetLabel(EventWords.Text(Ev_InfoSet06, Math.Min(draws, Math.Min(left, MostDraws)), AppSceneEventGacha.NameOf(box)));
    }
}
