/*
 * Opens item dialogs on the front layer under the gallery's tag, each created first and then shown
 * by In.
 */
using K7.Api.Shared;
using K7.Game;
using Type = K7.Game.Sys.ItemType;

namespace K7.Play.Scenes;

/// <summary>Dialogs about items: what they are, how many, and whether to spend them.</summary>
public static class Items
{
    public static void ItemInfo() =>
        UIDialogManager.CreateDialogContM_ItemInfo(null, App.UI.Front, Gallery.Tag).In((int)Type.ConsumeItem, Sys.ItemID.Onigiri);

    /// <summary>
    /// Both lambdas work on the count: at 4 the check fails and the text reads "40 LP in all", at 5
    /// it passes and the text reads "50 LP in all".
    /// </summary>
    public static void ItemCount() => UIDialogManager.CreateInputCount(
        "How Many?", "One of them fills 10 LP.", count => count >= 5, count => $"{count * 10} LP in all", null,
        null, App.UI.Front, Gallery.Tag).In();

    public static void ItemConfirm() => UIDialogManager.CreateConfirmItem(null, null, App.UI.Front, Gallery.Tag)
        .In("Use a ticket? For the rest of the day lessons of all teams are open.", 3, 2);

    public static void ItemExchange() => UIDialogManager.CreateConfirmExchange(App.UI.Front, Gallery.Tag).In(
        Item(Sys.ItemID.PremiumMedal, 10), Item(Sys.ItemID.ChoiceMedal, 2), Item(Sys.ItemID.PlatinumTicket, 1), null, null, 3);

    /// <summary>
    /// The second place stays null and the third is a card, built by hand because Item makes only
    /// OthersItem entries.
    /// </summary>
    public static void ItemExchangeForCard() => UIDialogManager.CreateConfirmExchange(App.UI.Front, Gallery.Tag).In(
        Item(Sys.ItemID.PremiumMedal, 10), null, new() { type = (int)Type.Card, num = 1, option_id = 1010 }, null, null);

    private static ItemEventInfoObject Item(int id, int num) => new() { type = (int)Type.OthersItem, num = num, option_id = id };
}
