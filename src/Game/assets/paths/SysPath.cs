namespace K7.Game;

/// <summary>
/// The paths of all pictures of cards, characters and items on the asset server. A card that nobody has chosen has a
/// picture of its own; so has a card or character that the game's tables don't know.
/// </summary>
public static partial class SysPath
{
    /// <summary>What the file of a genre's blank picture ends in.</summary>
    private const string UnSelected = "000_000";

    /// <summary>The picture that serves in genres without a blank one.</summary>
    private const string Somebody = "011_001";

    private const string AnySdChr = "Img/SdChr/SdChr_" + Somebody + ".png";

    // Cards ----------------------------------------------------------------------------------------------------------

    public static string GetCardIcon(int cardID) => getCard(cardID, "Card01", UnSelected);
    public static string GetCard02(int cardID) => getCard(cardID, "Card02", UnSelected);
    public static string GetCard03(int cardID) => getCard(cardID, "Card03", UnSelected);
    public static string GetCard04(int cardID) => getCard(cardID, "Card04", UnSelected);
    public static string GetCard05(int cardID) => getCard(cardID, "Card05", UnSelected);
    public static string GetCard10(int cardID) => getCard(cardID, "Chr10", Somebody);
    public static string GetCard11(int cardID) => getCard(cardID, "Chr11", Somebody);
    public static string GetCard20(int cardID) => getCard(cardID, "Chr20", Somebody);
    public static string GetCard21(int cardID) => getCard(cardID, "Chr21", Somebody);
    /// <summary>Whom a card is of, in its clothes: glad of what was won, while it is still in the air, and sorry.</summary>
    public static string GetCardGlad(int cardID) => getCard(cardID, "Glad", Somebody);
    public static string GetCardMarvel(int cardID) => getCard(cardID, "Marvel", Somebody);
    public static string GetCardSorry(int cardID) => getCard(cardID, "Sorry", Somebody);

    public static string GetCardLobiIcon(int cardID) => getCard(cardID, "LobiIcon", Somebody);

    public static string GetCardIcon(int charaID, int variationID) => getCard(charaID, variationID, "Card01", UnSelected);
    public static string GetCard02(int charaID, int variationID) => getCard(charaID, variationID, "Card02", Somebody);
    public static string GetCard03(int charaID, int variationID) => getCard(charaID, variationID, "Card03", Somebody);
    public static string GetCard04(int charaID, int variationID) => getCard(charaID, variationID, "Card04", Somebody);
    public static string GetCard05(int charaID, int variationID) => getCard(charaID, variationID, "Card05", UnSelected);
    public static string GetCard10(int charaID, int variationID) => getCard(charaID, variationID, "Chr10", Somebody);
    public static string GetCard11(int charaID, int variationID) => getCard(charaID, variationID, "Chr11", Somebody);
    public static string GetCard20(int charaID, int variationID) => getCard(charaID, variationID, "Chr20", Somebody);
    public static string GetCard21(int charaID, int variationID) => getCard(charaID, variationID, "Chr21", Somebody);
    public static string GetCardMarvel(int charaID, int variationID) => getCard(charaID, variationID, "Marvel", Somebody);

    /// <summary>The card's scene as large as the screen, which only SSR cards have.</summary>
    public static string GetCard06(int cardID) => getCard(cardID, "Card06", Somebody);

    public static string GetCard06(int charaID, int variationID) => getCard(charaID, variationID, "Card06", Somebody);

    /// <summary>The small figure of a card's character. Extras without one of their own wear what their troupe wears.</summary>
    public static string GetSdChr(int cardID)
    {
        if (cardID <= 0 || SysMaster.GetCardObject(cardID) is not { } card
            || SysMaster.GetCharaObject(card.chara_id) is not { } chara)
            return AnySdChr;
        var type = (Sys.CharaType)chara.chara_type;
        if (type == Sys.CharaType.Mob && card.sd_variation_no is null)
            return $"Img/SdChr/SdChr_Rireri_Class{chara.team_type % 5:00}.png";
        return type is >= Sys.CharaType.Main and <= Sys.CharaType.SellOthers
            ? $"Img/SdChr/SdChr_{card.chara_id:000}_{card.sd_variation_no:000}.png"
            : AnySdChr;
    }

    // Rewards and items ----------------------------------------------------------------------------------------------

    /// <summary>The picture of a reward; empty for kinds that have none.</summary>
    public static string GetIcon(int itemType, int? option_id) => (Sys.ItemType)itemType switch
    {
        Sys.ItemType.FreeDiamond or Sys.ItemType.Coin or Sys.ItemType.FriendPoint => GetItem(itemType),
        Sys.ItemType.Card => GetCardIcon(option_id ?? 0),
        Sys.ItemType.Music => GetJacket(option_id ?? 0),
        Sys.ItemType.EventStory => GetItem(99),
        Sys.ItemType.Title => GetItem(98),
        Sys.ItemType.VotePoint => GetItem(97),
        Sys.ItemType.VoiceSet => GetItem(96),
        Sys.ItemType.TrackPoint => GetItem(95),
        Sys.ItemType.TrainingCard => GetTrainingCardIcon(option_id ?? 0),
        Sys.ItemType.ConsumeItem or Sys.ItemType.TrainingItem or Sys.ItemType.OthersItem => GetItem(option_id ?? 0),
        _ => "",
    };

    /// <summary>The card that the player trains in an event; empty when there is none.</summary>
    public static string GetTrainingCardIcon(int eventId_) =>
        SysUser.GetEventTrainingCardObject(eventId_) is { } training ? GetCardIcon(training.card_id) : "";

    public static string GetItem(int itemID) => $"Img/Item01/Item01_{Items.PictureOf(itemID):000}.png";

    public static string GetItem(string iconFileName) => $"Img/Item01/{iconFileName}.png";

    public static string GetItem01_Default() => GetItem(0);

    public static string GetEventItem(int itemIconID) => $"Img/EventItem01/EventItem01_{itemIconID:000}.png";

    public static string GetJacket(int jacketID) => $"Img/Jacket01/Jacket01_{jacketID:000}.png";

    public static string GetTitle(int titleId) => $"Img/Title01/Title01_{titleId:000}.png";

    public static string GetTitleScreen(int titleScreenID) => $"Img/TitleScreen/TitleScreen_{titleScreenID:000}.png";

    // Characters -----------------------------------------------------------------------------------------------------

    public static string GetSdIcon(int chara_id) => $"Img/SdIcon/SdIcon_{chara_id:000}.png";

    public static string GetVoteIcon(int chara_id) => $"Img/VoteIcon/VoteIcon_{chara_id:000}.png";

    public static string GetEtudeRival20(string rivalResource) => $"Img/Chr20/Chr20_{rivalResource}.png";

    public static string GetEtudeRivalSD(string rivalResource) => $"Img/SdChr/SdChr_{rivalResource}.png";

    private static string getCard(int cardID, string genre, string blank) =>
        cardID > 0 && SysMaster.GetCardObject(cardID) is { } card
            ? getCard(card.chara_id, card.variation_no, genre, blank)
            : $"Img/{genre}/{genre}_{blank}.png";

    private static string getCard(int charaID, int variationId, string genre, string blank) =>
        charaID > 0 ? $"Img/{genre}/{genre}_{charaID:000}_{variationId:000}.png" : $"Img/{genre}/{genre}_{blank}.png";
}
