/*
 * Turns the needs of screens, dialogs, items, cards and lessons into download requests. The
 * methods build paths with SysPath from fixed names, the master data or the player's data, and
 * pass them through the Download overloads to AppResourceManager. No request is handed back, so a
 * caller can't wait for a single list but has to watch the queue as a whole. The user and master
 * data must be loaded before a method that reads them is called, or its list comes out short.
 */
namespace K7.Game;

/// <summary>
/// What screens and dialogs need, as lists to be downloaded under their tag before they open. What is here already or
/// doesn't exist costs nothing, so each asks for all that it may show. The caller waits until nothing downloads any more.
/// </summary>
public static class SysDownload
{
    /// <summary>
    /// Shared by the small result dialog and the event point rewards, which both ask for it.
    /// </summary>
    private const string NextReward = "Prefab/UI/Event/DialogContS_NextReward.prefab";

    /// <summary>
    /// Read anew at each use, so a list follows the player's data as it stands at the time of the
    /// call.
    /// </summary>
    private static UserObject User => SysUser.Instance;

    private static MasterObject Master => SysMaster.Instance;

    /// <summary>
    /// Passes the path on as it is. Only the overload for lists leaves out empty paths, so a path
    /// that may be empty belongs in a list, even a list of one.
    /// </summary>
    public static void Download(string path, string tag) => AppResourceManager.Download(path, tag);

    /// <summary>Empty paths stand for things without a picture.</summary>
    public static void Download(IEnumerable<string> paths, string tag)
    {
        // Each path that isn't blank becomes a request of its own: "a", "" and "b" make two.
        // Duplicates are not removed here.
        foreach (var path in paths)
            if (!string.IsNullOrWhiteSpace(path))
                Download(path, tag);
    }

    // Dialogs that any screen opens ----------------------------------------------------------------------------------

    /// <summary>What all screens share.</summary>
    public static void Scene(string tag)
    {
        // When only local files are used, this asks for nothing, the common dialogs included.
        // DialogCommon has no such check when it is called by itself.
        if (AppResourceManager.IsLocalOnly)
            return;
        DialogCommon(tag);
        Download(
            [
                SysPath.Card.Prefab.Icon,
                SysPath.SdChr.Prefab.SdChr,
                SysPath.SdChr.Prefab.Dizoduzuz,
                SysPath.SdChr.Prefab.Zorivar,
                SysPath.SdChr.Anime.SdChr,
                SysPath.SdChr.Effect.DizoduzuzSR,
                SysPath.SdChr.Effect.DizoduzuzR,
                SysPath.SdChr.Effect.EmoIcon04,
                SysPath.SdChr.Effect.EmoIcon07,
                SysPath.SdChr.Effect.EmoIcon10,
                SysPath.SdChr.Effect.EmoIcon11,
                SysPath.SdChr.Effect.EmoIcon12,
                SysPath.SdChr.Asset.CardDetailSdChr,
            ],
            tag);
    }

    public static void DialogCommon(string tag) => Download(SysPath.Prefab.UI.Dialog.Paths, tag);

    public static void DownloadConfirmExchange(string tag) =>
        Download(SysPath.Prefab.UI.Dialog.Path_DialogContM_ConfirmExchange, tag);

    public static void CreateDialogStopLesson(string tag) => Download(SysPath.Dialog.Prefab.DialogContM_Text, tag);

    public static void CreateBirthDay(string tag) => Download(
        [SysPath.Dialog.Prefab.DialogContL_InputBirthday, SysPath.Dialog.Prefab.DialogContL_InputBirthday_Item], tag);

    public static void CreateInput(string tag) => Download("ScriptableObject/Character/Character.asset", tag);

    public static void CreateRankUp(string tag)
    {
        // The prefab is one file, while the sound goes through the overload for cue sheets, which
        // asks for two.
        Download("Prefab/UI/RankUp/RankUp.prefab", tag);
        Download(SysSound.GetRankUpSe(), tag);
    }

    /// <summary>
    /// Finds the sheet by the name that GetRankUpSe gives, the same source that CreateRankUp
    /// downloads from, so the two must stay in step. The prefab is not touched.
    /// </summary>
    public static void UnloadCreateRankUp() => AppCueSheetManager.removeCueSheet(SysSound.GetRankUpSe().cueSheetName);

    public static void CreateDialogResult_Petit(string tag)
    {
        Download(SysSound.GeResultSe(), tag);
        Download(NextReward, tag);
    }

    public static void CreatePreBg(string tag) => Download(
        [SysPath.Bg.Prefab.PrepBgPath, SysPath.Bg.Img.BgPath, SysPath.Bg.Img.EventBgPath, SysPath.Bg.Img.WeekBgPath], tag);

    // Items and rewards ----------------------------------------------------------------------------------------------

    public static void DownloadItemEventInfo(ItemEventInfoObject info, string tag) =>
        CreateReward(info.type, info.num, info.option_id, tag);

    public static void DownloadItemEventInfoArray(ItemEventInfoObject?[]? infoArray, string tag)
    {
        // A null array counts as empty and null entries are skipped, so rewards can be passed on
        // without a check.
        foreach (var info in infoArray ?? [])
            if (info is not null)
                DownloadItemEventInfo(info, tag);
    }

    /// <summary>
    /// The number plays no part in the path: 1 or 500 of an item need the same picture. The list of
    /// one makes sure that an empty path is left out.
    /// </summary>
    public static void CreateReward(int item_type, int num, int? option_id, string tag) =>
        Download([SysPath.GetIcon(item_type, option_id)], tag);

    /// <summary>
    /// With a ticket among the rewards, the card icon of each event that has a training card is
    /// fetched: ids 12, none and 15 give the icons of 12 and 15. Null rewards, or a null array,
    /// count as no ticket.
    /// </summary>
    public static void CreateGetRewardEventPt(ItemEventInfoObject?[]? itemEventInfoObject, string tag)
    {
        Download(NextReward, tag);
        DownloadItemEventInfoArray(itemEventInfoObject, tag);
        // A camp's card is shown as the icon of a card, and the promise of it doesn't say which.
        if (itemEventInfoObject?.Any(info => info?.type == (int)Sys.ItemType.TrainingCardTicket) == true)
            foreach (var cardId in (SysMaster.Instance.m_event ?? []).Select(row => row.training_card_id).OfType<int>())
                Download([SysPath.Card.Prefab.Icon, SysPath.GetCardIcon(cardId)], tag);
    }

    /// <summary>The player's items, and the currencies.</summary>
    public static void UserItems(string tag)
    {
        // Asked for before the check below, so that even a player without items has the default
        // picture.
        Download(SysPath.GetItem01_Default(), tag);
        // Null and empty are treated alike, and both end the method before the fixed items below
        // are asked for.
        if (User.u_item is not { Length: > 0 } items)
            return;
        foreach (var item in items)
            Download(SysPath.GetItem(item.item_id), tag);
        // These come on top of the player's own items, whether held or not. Somebody who holds
        // items 3 and 8 asks for 3 twice.
        foreach (var item in (ReadOnlySpan<int>)[1, 2, 3, 97, 95])
            Download(SysPath.GetItem(item), tag);
    }

    public static void SetSellItems(string tag) => Download(DownloadSetSellItems.SetSellItems(), tag);

    public static void CreateBuy(string tag)
    {
        // Goes through the products of the master data, not those that the shop offers at the
        // moment; a null list asks for nothing.
        foreach (var product in Master.m_product ?? [])
            Download(SysPath.GetItem(product.icon_file_name ?? ""), tag);
    }

    /// <summary>For the dialogs that refill stamina.</summary>
    public static void DialogLPSPEXP(string tag)
    {
        UserItems(tag);
        CreateBuy(tag);
    }

    // Cards ----------------------------------------------------------------------------------------------------------

    public static void userDefaultCardIcon(string tag) => Download(SysPath.GetCardIcon(0), tag);

    public static void userSkillAsset(string tag) =>
        Download(["ScriptableObject/Skill/SkillStar.asset", "ScriptableObject/Skill/SkillAdlib.asset"], tag);

    public static void DialogCardDetail(int card_id, string tag)
    {
        // One card needs the same as a list of one in Cards: the skill assets, the icon of card 0
        // and its own pictures.
        userSkillAsset(tag);
        userDefaultCardIcon(tag);
        Pictures(card_id, tag);
    }

    public static void DialogCardDetail(List<int> cardIDList, string tag) => Cards(cardIDList, tag);

    public static void Card01(int cardId, string tag) => Download(SysPath.GetCardIcon(cardId), tag);

    /// <summary>
    /// Without any cards the shared files are still asked for, since Cards requests them before it
    /// looks at the list.
    /// </summary>
    public static void UserCards(string tag) => Cards((User.u_card ?? []).Select(card => card.card_id), tag);

    public static void UserAlbum(string tag) => Cards((User.u_card_album ?? []).Select(card => card.card_id), tag);

    public static void UserMaterialCards(string tag) => Cards((User.u_card_material ?? []).Select(card => card.card_id), tag);

    public static void UserStorageCards(IEnumerable<UCardObject> storageUCardObjList_, string tag_) =>
        Cards(storageUCardObjList_.Select(card => card.card_id), tag_);

    public static void DialogMemberChange(string tag) => UserCards(tag);

    public static void DialogMemberChangeAlbum(string tag) => UserAlbum(tag);

    /// <summary>Checks a card's pictures that are here, so that nobody has to wait for that later. Any thread may ask.</summary>
    /// <param name="path">Its icon.</param>
    public static void VerifyCard(MCardObject mCardOject, string path)
    {
        // The icon's path comes from the caller, and the other two are built from chara_id and
        // variation_no. The results are dropped, because only the remembered check matters.
        verify(path);
        verify(SysPath.GetCard02(mCardOject.chara_id, mCardOject.variation_no));
        verify(SysPath.GetCard03(mCardOject.chara_id, mCardOject.variation_no));
    }

    /// <summary>A file that passes its check once is remembered as good.</summary>
    public static void verify(string path) => AppResourceManager.IsDownloaded(path);

    // Lessons --------------------------------------------------------------------------------------------------------

    public static void CreateDialogLessonPartnerAll(int program_id, string tag) =>
        Partners(SysMaster.GetProgramLessonSpotObjectList(program_id), tag);

    /// <summary>Nothing for a lesson that takes place nowhere in particular.</summary>
    public static void CreateDialogLessonPartner(int program_id, int lesson_id, string tag)
    {
        // Without a spot not even the dialog's prefab is asked for. CreateDialogLessonPartnerAll,
        // in contrast, asks for it even when its list of spots is empty.
        if (SysMaster.GetProgramLessonSpotObject(program_id, lesson_id) is { } spot)
            Partners([spot], tag);
    }

    /// <summary>
    /// A cue sheet is stored as two files, and an empty path for either is left out by the overload
    /// for lists.
    /// </summary>
    public static void Download(SysSound.CueSheetInfo sheet, string tag) =>
        Download([sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath], tag);

    /// <summary>
    /// Asks for the shared files once and then for four pictures per card, so ten cards make up to
    /// 1 + 2 + 40 = 43 requests. A card that is listed twice is asked for twice.
    /// </summary>
    private static void Cards(IEnumerable<int> cards, string tag)
    {
        userDefaultCardIcon(tag);
        userSkillAsset(tag);
        foreach (var card in cards)
            Pictures(card, tag);
    }

    /// <summary>
    /// The one place that says which pictures belong to a card; a path added here is fetched for
    /// the card details and all card lists alike.
    /// </summary>
    private static void Pictures(int card, string tag) => Download(
        [SysPath.GetCardIcon(card), SysPath.GetCard02(card), SysPath.GetCard03(card), SysPath.GetSdChr(card)], tag);

    private static void Partners(IEnumerable<MProgramLessonSpotObject> spots, string tag)
    {
        // Needed once, however many spots follow.
        Download("Prefab/UI/OutingSpotSel/DialogContL_LessonPartner.prefab", tag);
        // Each partner adds two pictures, so two spots with three partners each make twelve. A
        // spot without partners adds none, and a partner at both spots is asked for at each.
        foreach (var spot in spots)
            foreach (var partner in spot.partner_ids ?? [])
                Download(
                    [
                        SysPath.GetCardIcon(partner.pre_filename, partner.post_filename),
                        SysPath.GetCard20(partner.pre_filename, partner.post_filename),
                    ],
                    tag);
    }
}
