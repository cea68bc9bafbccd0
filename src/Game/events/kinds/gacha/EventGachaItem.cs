/*
 * Fills one row of a box's list. The scroll view calls Init with the row's index, which looks up
 * the prize in the scene's sheet and how many copies remain, and itemSetting turns both into
 * picture, name and count. An index past the last prize leaves the row as it was.
 */
using TovarLib;

namespace K7.Game;

/// <summary>A prize in the list of a box, with how many of it are left.</summary>
public sealed class EventGachaItem : Component
{
    [Authored] private Label labelItemNum = null!;
    [Authored] private Picture imgItem = null!;
    [Authored] private Label labelName = null!;
    [Authored] private Label labelNum = null!;
    [Authored] private WidgetColorContainer numBase = null!;
    [Authored] private SceneObject mark = null!;
    [Authored] private Sprite baseSprite = null!;

    public void Init(int eventId, Sys.DudiduvBox box, int index)
    {
        var scene = AppSceneEventGacha.Instance!;
        var sheet = scene.SheetOf(box);
        // While the flag is set the sheet has not been read again after the last draw, so LeftOf
        // would still count the copies just drawn.
        if (sheet.Prizes.ElementAtOrDefault(index) is { } row)
            itemSetting(row, scene.boxAllCompleteFlag ? 0 : sheet.LeftOf(row));
    }

    private void itemSetting(MEventDudiduvSheetObject row, int left)
    {
        var prize = EventGachaSheet.PrizeOf(row);
        imgItem.Texture = AppSceneEventGacha.PictureOf(prize);
        AppSceneEventGacha.ShowQuantity(labelItemNum, prize);
        labelName.Text = prize.type == (int)Sys.ItemType.Card
            ? SysString.GetCardNameFull_twoLine(prize.option_id ?? 0)
            : SysString.GetRewardItem(
                prize.type, prize.option_id, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);
        // With all 3 of 3 drawn this reads "0/3", and the colour, mark and plate below switch
        // together. Each is set both ways, so the row's former state does not matter.
        labelNum.Text = $"{left}/{row.max_count}";
        numBase.ApplyColorIndex = left < 1 ? 1 : 0;
        mark.SetActive(left < 1);
        baseSprite.SpriteName = left < 1 ? "Plate06_01" : "Plate06";
    }
}
