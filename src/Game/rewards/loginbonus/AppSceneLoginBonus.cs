/*
 * Works out from the stored answer which login boards are due, gathers the paths of their pictures
 * and sounds, and asks for them in one download. DownloadResource has to run first: it fetches
 * what Init uses, and sets the card and character numbers that the boards read through Instance.
 * Init starts the music and builds the tap area, whose motion UpdateStart plays. UnloadResource
 * gives back the texts, the sounds and what was loaded under TagName.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The boards between the title and the home screen. They show what the title's last answer has given.</summary>
public sealed class AppSceneLoginBonus : AppScene<AppSceneLoginBonus>
{
    public const string TagName = "LoginBonus";
    public const string PathNormalExcelNo = "LoginBonusNormalExcelNo";
    public const string PathNormalTable = "ScriptableObject/LoginBonus/Normal/Normal.asset";
    public const string PathRookieTable = "ScriptableObject/LoginBonus/Rookie/Rookie.asset";
    public const string PathBg01 = "Prefab/3D/LoginBonus/LoginBonus_Bg01";
    public const string PathBg02 = "Prefab/3D/LoginBonus/LoginBonus_Bg02";
    public const string PathTapArea = "Prefab/UI/LoginBonus/LoginBonus_TapArea";
    public const string PathNormal = "Prefab/UI/LoginBonus/LoginBonus_Normal";
    public const string PathRookie = "Prefab/UI/LoginBonus/LoginBonus_Rookie";
    public const string PathSpecial = "Prefab/UI/LoginBonus/LoginBonus_Special";
    public const string PathDialog = "Prefab/UI/LoginBonus/LoginBonus_Dialog";

    private static readonly FixedStringAppCategory.ID[] Texts = [FixedStringAppCategory.ID.LoginBonus];

    /// <summary>
    /// Paths pile up here from the Want methods until DownloadResource hands them over. Repeats do
    /// no harm, as Distinct drops them there.
    /// </summary>
    private readonly List<string> loadList = [];
    private int m_currentSpecialArrayNum;
    private LoginBonusTapArea? m_tapArea;

    /// <summary>
    /// Without a stored answer each read makes a new, empty body, so nothing written to it would
    /// last.
    /// </summary>
    public static Api.Mypage.Mypage.Response.Main Response => SysRequest.Store.MypageMypage?.body ?? new();

    /// <summary>Which of today's special bonuses is shown.</summary>
    public static int CurrentSpecialArrayNum
    {
        // Without an instance this reads 0, and a write is dropped.
        get => Instance?.m_currentSpecialArrayNum ?? 0;
        set => Instance?.m_currentSpecialArrayNum = value;
    }

    // These stay 0 for a board that isn't due, or whose table has nobody for it.
    public int normalCardID_L { get; private set; }
    public int normalCardID_R { get; private set; }
    public int normalCharaID_L { get; private set; }
    public int normalCharaID_R { get; private set; }
    public int rookieCardID { get; private set; }
    public int rookieCharaID { get; private set; }
    public string rookieMessage { get; private set; } = "";

    public override IEnumerator DownloadResource()
    {
        yield return SysString.LoadCategory(Texts);
        AppBgmManager.MusicDownload();
        Want(SysSound.GetLoginSe());
        loadList.AddRange([LoginBonusItemList.ItemPath, PathTapArea, LoginBonusTotal.PathTouchScreen]);
        loadList.Add(MaskedMaterial.WidgetShaderPath);

        // The calendar and the rookie board need a table first, to learn whose card and voice to
        // ask for. Both waits must be over before the list is sent off, or those paths would be
        // missing from it. The special boards need no table, since their rows name the pictures.
        if (Response.u_loginbonus?.login_count is not null)
            yield return Table<LoginBonusNormalScriptableObject>(PathNormalTable, WantNormal);
        if (Response.u_loginbonus_rookie?.login_count is { } day)
            yield return Table<LoginBonusRookieScriptableObject>(PathRookieTable, table => WantRookie(table, day));
        if (Response.u_loginbonus_limited is not null)
            WantSpecial();
        if (Response.u_loginbonus_just?.login_count is { } total)
        {
            loadList.Add(PathDialog);
            WantTotalReward(total);
        }
        SysDownload.Download(loadList.Distinct(), TagName);
    }

    public override IEnumerator Init()
    {
        AppCueSheetManager.addCueSheetList(SysSound.GetLoginSe());
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11, true);
        m_tapArea = AppUIManager.CreateInstancePanel(PathTapArea, TagName).GetComponent<LoginBonusTapArea>()!;
        m_tapArea.OnAwake();
        yield return null;
    }

    /// <summary>
    /// Nothing plays if Init has not made the tap area yet.
    /// </summary>
    public override void UpdateStart() => m_tapArea?.PlayAnime();

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(Texts);
        // A 0 means that no character was found for that place, so there is no voice to remove.
        foreach (var chara in (int[])[rookieCharaID, normalCharaID_L, normalCharaID_R])
            if (chara != 0)
                AppCueSheetManager.removeCueSheet(SysSound.GetLoignVoice(chara).cueSheetName);
        AppCueSheetManager.removeCueSheet(SysSound.GetLoginSe().cueSheetName);
    }

    /// <summary>
    /// Waits for the table and hands it to read. If the download fails or nothing can be loaded,
    /// read is skipped: that board's numbers stay 0, its paths are not added, and the other boards
    /// carry on.
    /// </summary>
    private static IEnumerator Table<T>(string path, Action<T> read) where T : class
    {
        var download = AppResourceManager.Download(path, TagName);
        yield return download;
        if (!download.IsError && AppResourceManager.Load<T>(path, TagName) is { } table)
            read(table);
    }

    /// <summary>
    /// A card that the master data does not know gives character 0, which UnloadResource passes
    /// over.
    /// </summary>
    private static int CharaOf(int cardId) => SysMaster.GetCardObject(cardId)?.chara_id ?? 0;

    private void WantNormal(LoginBonusNormalScriptableObject table)
    {
        // Turns count from 1 and wrap after the last pair: with 3 pairs, turn 1 saves 2, turn 2
        // saves 3, and turn 3 saves 3 % 3 + 1 = 1. An empty table is kept away from the division,
        // and the number just grows by one. The next turn is saved before the pair is looked up,
        // so a turn without a row is passed over next time and does not come up again.
        var turn = AppSaveDataManager.GetInt(PathNormalExcelNo, 1);
        AppSaveDataManager.SetInt(PathNormalExcelNo, (table.list.Count > 0 ? turn % table.list.Count : turn) + 1);
        AppSaveDataManager.Save();
        if (table.list.Find(row => row.dayNum == turn) is not { } pair)
            return;

        (normalCardID_L, normalCardID_R) = (pair.cardLeftID, pair.cardRightID);
        (normalCharaID_L, normalCharaID_R) = (CharaOf(normalCardID_L), CharaOf(normalCardID_R));
        loadList.AddRange([PathBg02, PathNormal, SysPath.GetCard10(normalCardID_L), SysPath.GetCard10(normalCardID_R)]);
        Want(SysSound.GetLoignVoice(normalCharaID_L));
        Want(SysSound.GetLoignVoice(normalCharaID_R));
        loadList.AddRange((Response.m_loginbonus ?? []).Select(row => SysPath.GetIcon(row.type, row.option_id)));

        // The countdown shows the next reward on every day, and the one after it once today's is given.
        WantTotalReward(SysUser.GetTotalLoginCount());
        WantTotalReward(SysUser.GetTotalLoginCount() + 1);
    }

    private void WantRookie(LoginBonusRookieScriptableObject table, int day)
    {
        // The greeting comes from the table and the gift from the master data, and
        // LoginBonusRookie.Init relies on both. If either lacks the day, the numbers stay 0 and
        // nothing is asked for.
        if (table.list.Find(row => row.dayNum == day) is not { } greeting || SysMaster.GetLoginbonusRookieObject(day) is null)
            return;

        (rookieCardID, rookieCharaID, rookieMessage) = (greeting.cardID, CharaOf(greeting.cardID), greeting.message);
        loadList.AddRange([PathBg01, PathRookie, SysPath.GetCard20(rookieCardID)]);
        Want(SysSound.GetLoignVoice(rookieCharaID));
        loadList.AddRange(Response.m_loginbonus_rookie!.Select(row => SysPath.GetIcon(row.type, row.option_id)));
    }

    private void WantSpecial()
    {
        loadList.AddRange([PathBg01, PathSpecial]);
        // A row brings its card, its gift's icon, and a title and board picture. The last two are
        // named by the resource number, so rows that share it add the same paths again.
        foreach (var row in Response.m_loginbonus_limited ?? [])
        {
            loadList.AddRange([SysPath.GetCard20(row.pre_filename, row.post_filename), SysPath.GetIcon(row.type, row.option_id)]);
            loadList.AddRange([LoginBonusSpecial.TitlePicture(row), LoginBonusSpecial.BoardPicture(row)]);
        }
    }

    /// <summary>
    /// Beyond the last reward there is no row, and nothing is added. Two neighbouring days often
    /// lead to the same row: with the next reward at 10, days 7 and 8 both find it, and its icon is
    /// still fetched once.
    /// </summary>
    private void WantTotalReward(int fromDay)
    {
        if (SysMaster.GetJustNearestMoreThan(fromDay) is { } row)
            loadList.Add(SysPath.GetIcon(row.type, row.option_id));
    }

    /// <summary>
    /// A cue sheet comes in two parts, and both have to be asked for.
    /// </summary>
    private void Want(SysSound.CueSheetInfo sheet) =>
        loadList.AddRange([sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath]);
}
