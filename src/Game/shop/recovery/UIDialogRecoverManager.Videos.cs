/*
 * Runs the act of watching a video for LP or SP. A press describes the video as the current item,
 * turns back at full points, and otherwise shows it. When it is done the reward is requested, the
 * open list closes and a confirmation tells what was gained. Refusals end in a notice or the
 * network error.
 */
using Pelora.Common;

namespace K7.Game;

/// <summary>LP or SP for watching a video.</summary>
public sealed partial class UIDialogRecoverManager
{
    private const string VideoTitle = "Watch Videos";

    private readonly KeptDialog<UIDialogSimple> m_uiDialogConfirmGetGem;

    /// <summary>How many videos there are a day for LP or SP, and how many are left.</summary>
    public static (int MaxCount, int Leave) Videos(bool isLP) =>
        SysRequestOfferwall.GetOfferwallListObject(PlaceOf(isLP)) is { } row ? (row.max_cnt, row.leave) : default;

    public static int PlaceOf(bool isLP) => isLP ? MypageMain.LPApplovinId : MypageMain.SPApplovinId;

    public void PressUseVidoes(int itemID, bool isLP)
    {
        // Comes first, because the check for full points and the notices read the current item.
        setVidoesItem(itemID, isLP);
        // Checked before the video, so that nobody watches one for points that can't be added.
        if (IsFull)
        {
            InErrorApplovin();
            return;
        }
        ApplovinShowController.ShowApplovin(getApplovinList, $"{PlaceOf(isLP)}", "", refused: status =>
        {
            if (status == enStatusCode.UpperLimit)
                InErrorApplovin();
            else if (status == enStatusCode.NotEnoughTipPoint)
                InError();
            else
                DialogNetworkError.OpenTop(status);
        });
    }

    public void InErrorApplovin() =>
        uiDialogSimpleMi.In(VideoTitle, $"[323232FF]You can't recover more than max {m_item.effectType}", Finish);

    /// <summary>
    /// The video poses as one held item, so that the checks and texts made for items also work for
    /// it. Its value is a percentage, which only the LP text uses.
    /// </summary>
    private void setVidoesItem(int itemID, bool isLP) => m_item = new()
    {
        recoverType = Sys.RecoverType.Item,
        effectType = isLP ? Sys.ItemEffectType.LP : Sys.ItemEffectType.SP,
        ID = itemID,
        itemName = "Applovin",
        value = Items.VideoPercent,
        haveNum = 1,
        count = 1,
    };

    private void getApplovinList() => SysRequestOfferwall.getApplovinList(() =>
    {
        // Set before the list closes, since a callback that runs on closing may ask for it through
        // AfterRefill.
        HasRefilled = true;
        CloseList(inResultApplovinLPSP);
    });

    private void inResultApplovinLPSP()
    {
        StaticMenu.Instance?.Refresh();
        // Only the SP text shows these numbers: with 5 a day and 3 left it reads 2/5. Without an
        // offer both are 0.
        var (most, left) = Videos(isLP: false);
        m_uiDialogConfirmGetGem.Dialog.Text = m_item.effectType == Sys.ItemEffectType.LP
            ? $"[323232FF]You recovered LP x {LpOf(Items.VideoPercent)}\nby watching a video"
            : $"[323232FF]You recovered SP x 1\nby watching a video\n(Completed {most - left}/{most} times)";
        m_uiDialogConfirmGetGem.In();
    }
}
