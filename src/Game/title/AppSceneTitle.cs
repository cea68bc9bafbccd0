/*
 * Prepares the title scene and gives the dialogs and templates static access to it.
 * DownloadResource chooses the title and queues its files, Init builds the panel from that choice,
 * UpdateStart sets it going, and UnloadResource releases what was loaded under TagName. The chosen
 * prefab id and cue sheet are shared by these steps and have to stay the same between them.
 * PlayVoice, StopVoice, OnAnimeFinish and OnScreen do nothing without a live scene, whereas
 * LoadingRequest and OpenDialogError need one.
 */
using System.Collections;
using System.Globalization;

namespace K7.Game;

/// <summary>
/// The title: chooses its template and its voice, builds it, and hosts the dialogs that <see cref="TitleMain"/> opens on it.
/// </summary>
public sealed class AppSceneTitle : AppScene<AppSceneTitle>
{
    public const string TagName = "Title";

    /// <summary>0 as a rule, 1 while the prologue waits for the opening movie to be fetched, 2 while it runs.</summary>
    public const string KEY_IsTutorialMovie = "IsTutorialMovie";

    /// <summary>
    /// The id is padded to three digits: 7 gives Title007.prefab.
    /// </summary>
    private const string PrePath = "Prefab/UI/Title/Title{0:000}.prefab";
    private const int Default_cue_id = 5;
    private const string Default_CueNameArray = "0,1,2,3,4,5,6,7,8,9,10,11,12,13,14,15,16,17,18,19";

    private static readonly string[] PathArray =
    [
        "Shader/SpriteAlphaTransition.shader",
        "Prefab/UI/Title/DialogContL_Handover.prefab",
        "Prefab/UI/Title/DialogContL_Handover_Confirm.prefab",
        "Prefab/UI/Title/DialogContL_Handover_Input.prefab",
        "Prefab/UI/Title/DialogContL_InputName.prefab",
        "Prefab/UI/Title/DialogContM_ConfirmName.prefab",
        "Prefab/UI/Title/DialogContM_TosAgree.prefab",
        "Prefab/UI/Title/DialogContM_DownloadBulk.prefab",
        "Prefab/UI/Title/DialogContS_TitleMenu.prefab",
        "Prefab/UI/Menu/DialogContL_Contact.prefab",
        "Prefab/UI/Menu/DialogContW_Support.prefab",
        "ScriptableObject/Character/Character.asset",
    ];

    /// <summary>
    /// Choose replaces this before the first download. Init adds the sheet by its name and
    /// UnloadResource removes it by the same name.
    /// </summary>
    private SysSound.CueSheetInfo CueSheetInfo = SysSound.GetTitleVoice(Default_cue_id);
    private string[] CueNameArray = [];
    private string m_defaultCueName = "0";
    private AppCueSheet? m_cueSheet;
    private TitleMain? m_title;
    /// <summary>
    /// Stays null for a template without this component, hence the null checks at each use.
    /// </summary>
    private Title000Base? m_titleBase;
    private TitleDialog.DialogError? m_dialogError;

    public int Prefab_id { get; private set; }

    /// <summary>Runs the routines that build the title's dialogs.</summary>
    public LoadingRequestObject LoadingRequestObj { get; set; } = null!;

    /// <summary>What a player inside the tutorial does next.</summary>
    public Action? NextScene { get; set; }

    /// <summary>What the player has entered to take an account over.</summary>
    public string Public_id { get; set; } = "";

    /// <inheritdoc cref="Public_id"/>
    public string Transfer_code { get; set; } = "";

    private string MainPath => SysString.Format(PrePath, Prefab_id);

    public static void LoadingRequest(IEnumerator routine) => Instance!.LoadingRequestObj.LoadRequest(routine);

    public static void PlayVoice(string cueName) => Instance?.m_cueSheet?.playVoice(cueName);

    public static void StopVoice(string cueName) => Instance?.m_cueSheet?.stop(cueName, false);

    /// <summary>
    /// The callback runs before the dialog shows, whether it is new or kept. It stores the
    /// controller for the next error and replaces the texts and finishDel of the last one.
    /// </summary>
    public static void OpenDialogError(string title, string text, Action? finishDel)
    {
        var scene = Instance!;
        TitleDialog.Show(scene.m_dialogError, TitleDialog.DialogError.CreateIn, dialog =>
        {
            scene.m_dialogError = dialog;
            dialog.Setup(title, text, finishDel);
        });
    }

    public static void OnAnimeFinish() => Instance?.m_titleBase?.OnAnimeFinish();

    public static void OnScreen() => Instance?.m_titleBase?.OnScreen();

    public override IEnumerator DownloadResource()
    {
        // This has to come first, because MainPath and CueSheetInfo below depend on the choice.
        Choose();
        if (!SysUser.TutorialClear)
            TutorialMainManager.DownloadResource();
        SysDownload.Download([MainPath, .. PathArray], TagName);
        SysDownload.Download([CueSheetInfo.cueSheetAcbDownloadPath, CueSheetInfo.cueSheetAwbDownloadPath], TagName);
        if (LobiManager.Instance is { } community && !AppUser.IsRequiredPlayerInfo)
        {
            community.SignIn();
            // Only the first card of the first favourite deck matters here. Without a deck or a
            // known card no icon is fetched.
            if (SysUser.Instance.u_deck_favorite is [var deck, ..] && SysUser.GetCardObject(deck.card_no_1) is { } card)
                SysDownload.Download(SysPath.GetCardLobiIcon(card.card_id), TagName);
        }
        yield return null;
    }

    public override IEnumerator Init()
    {
        Object.AddComponent<DownloadAllManager>();
        if (!SysUser.TutorialClear)
            TutorialMainManager.Init();
        yield return SysString.LoadCategory(SysString.Category_AppSceneTitle);
        m_cueSheet = AppCueSheetManager.addCueSheetList(CueSheetInfo.cueSheetName, false, CueSheetInfo.cueSheetPath, null);
        // This has to exist before any dialog is asked for, since LoadingRequest hands its
        // routines to it.
        LoadingRequestObj = new SceneObject("LoadingRequest", Object).AddComponent<LoadingRequestObject>();
        m_title = AppUIManager.CreateInstancePanel(MainPath, TagName).GetComponent<TitleMain>()!;
        // The template may queue files of its own, so the wait follows this call. Music and
        // OnAwake start only when nothing is left to download.
        m_title.Download();
        while (AppResourceManager.IsDownload)
            yield return null;
        m_title.PlayBgm();
        m_title.OnAwake(m_defaultCueName);
        m_titleBase = m_title.GetComponent<Title000Base>();
        m_titleBase?.OnAwake();
        yield return m_title.Init();
        if (!AppUser.IsRequiredPlayerInfo)
            UpdateCommunity();
    }

    /// <summary>
    /// Relies on Init having set m_title; the template's optional part starts after the main one.
    /// </summary>
    public override void UpdateStart()
    {
        m_title!.OnStart();
        m_titleBase?.OnStart();
    }

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        AppCueSheetManager.removeCueSheet(CueSheetInfo.cueSheetName);
        SysString.UnloadCategory(SysString.Category_AppSceneTitle);
    }

    protected override void onAwake() => TutorialMainManager.Create();

    /// <summary>The community service hears of the player's icon and name once.</summary>
    private static void UpdateCommunity()
    {
        // The icon is updated on each visit, the name only while the saved flag is 0. Without the
        // community service the flag stays 0, so a later visit tries again.
        LobiManager.UpdateLobiIcon();
        if (AppSaveDataManager.GetInt(LobiManager.KEYUPDATELOBINAME, 0) != 0 || LobiManager.Instance is not { } community)
            return;
        community.UpdateUserName();
        AppSaveDataManager.SetInt(LobiManager.KEYUPDATELOBINAME, 1);
        AppSaveDataManager.Save();
    }

    /// <summary>A title that the server sets for everybody comes before the player's own choice.</summary>
    private void Choose()
    {
        // These defaults stay in force if the player's own title has no entry among the option
        // backgrounds.
        string? sheet = $"{Default_cue_id}", voices = Default_CueNameArray;
        // Only the first entry counts, and the player's option is not even read when there is one.
        if (SysMaster.Instance.m_title_background is [var forAll, ..])
        {
            (Prefab_id, sheet, voices) = (forAll.prefab_id, forAll.queue_sheet_name, forAll.voice_name);
        }
        else
        {
            Prefab_id = SysOption.GetTitleScreenId();
            if (SysMaster.GetOptionBackgroundObject(Prefab_id) is { } own)
                (sheet, voices) = (own.queue_sheet_name, own.voice_name);
        }
        // A title that was chosen once may be gone from the catalogue, and nobody could get past it to choose another.
        if (AppResourceManager.AssetManager?.Assets.ContainsKey(MainPath.ToLowerInvariant()) != true)
            (Prefab_id, sheet, voices) = ((int)SysOption.TitleId.Default, $"{Default_cue_id}", Default_CueNameArray);
        // Text that is missing or not a number gives sheet 0, not the default id.
        CueSheetInfo = SysSound.GetTitleVoice(int.TryParse(sheet, CultureInfo.InvariantCulture, out var number) ? number : 0);
        // Split returns at least one element even when voices is null, so the random pick below
        // has something to choose from.
        CueNameArray = (voices ?? "").Split(',');
        // Picked once per choice. Init passes it to TitleMain, which plays it when the screen
        // starts.
        m_defaultCueName = CommonUtil.GetRandom(CueNameArray)!;
    }
}
