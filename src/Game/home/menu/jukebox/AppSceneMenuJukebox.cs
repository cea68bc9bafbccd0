/*
 * Sets up the jukebox scene and clears it away. DownloadResource queues the files, and Init adds
 * the data, dialog and sound managers before it builds the MenuJukeboxMain screen that relies on
 * them. UpdateStart brings that screen in and passes it the step that may run the tutorial.
 * UnloadResource silences the playing piece before the base class unloads the rest.
 */
using System.Collections;
using K7.Engine.Graphics;
using Category = K7.Game.FixedStringAppCategory.ID;
using TextId = K7.Game.FixedStringAppStringJukebox.ID;

namespace K7.Game;

/// <summary>The jukebox: the player's music to listen to, and three places for what is heard in the rest of the game.</summary>
public sealed class AppSceneMenuJukebox : MenuScene<AppSceneMenuJukebox>
{
    public const string TagName = "Jukebox";
    public const string PathMain = "Prefab/UI/Menu/Menu_Jukebox";

    /// <summary>
    /// The blank sleeve, number 0, is in this list because GetJacketTextue falls back on it.
    /// </summary>
    private static readonly string[] Paths =
    [
        PathMain, MenuJukeboxList.PathItem, MenuJukeboxDialogManager.PathInfo, MenuJukeboxDialogManager.PathSlots,
        MenuJukeboxDialogManager.PathPicker, DialogContWMusicListScrollMain.PathItem, "Prefab/UI/Dialog/DialogBase_W",
        "Prefab/UI/Dialog/DialogBtnS_Mi", "Prefab/UI/Dialog/DialogContM_Text", "Prefab/UI/Dialog/DialogContM_FilterBtn6",
        SysPath.GetJacket(0), Guide.PathNavigator,
    ];

    /// <summary>
    /// Stays null when the tutorial isn't due, and the later steps check for that.
    /// </summary>
    private TutorialSubManager? m_subTutorial;
    private MenuJukeboxMain m_menuJukeboxMain = null!;

    protected override string Tag => TagName;

    protected override Category[] Texts { get; } =
        [Category.Jukebox, Category.D_Music, Category.D_MusicSummary, Category.D_MusicDetail, Category.D_Error];

    /// <summary>A piece's sleeve; a blank one for no piece, and for a missing file.</summary>
    public static Texture? GetJacketTextue(int musicId) =>
        (musicId >= 1 ? AppResourceManager.Load<Texture>(SysPath.GetJacket(musicId), TagName) : null)
        ?? AppResourceManager.Load<Texture>(SysPath.GetJacket(0), TagName);

    /// <summary>Empties the places that hold a piece which the player doesn't own.</summary>
    public static void ConsistencyJukeBoxSaveData()
    {
        // Without user data nothing counts as owned, so every filled place would be emptied.
        var owned = SysUser.Instance?.u_music ?? [];
        // Empty places hold 0 and are passed over. With 12, 0 and 30 saved and only 12 owned, the
        // third key alone is stale.
        var stale = Array.FindAll(MenuJukeboxDataManager.Keys, key =>
            AppSaveDataManager.GetInt(key) is > 0 and var id && !Array.Exists(owned, music => music.music_id == id));
        foreach (var key in stale)
            AppSaveDataManager.SetInt(key, 0);
        // One save covers all the changes, and there is none if nothing changed.
        if (stale.Length > 0)
            AppSaveDataManager.Save();
    }

    public override IEnumerator DownloadResource()
    {
        if (SysRequestTutorial.IsSub(TutorialSubDef.ScreenType.Jukebox))
            m_subTutorial = new TutorialSubManager(TutorialSubDef.ScreenType.Jukebox, TagName);
        m_subTutorial?.DownloadResource();
        SysDownload.Download(SysSound.GetBasicBgm(), TagName);
        // The guide's voice is fetched only with the system voice switched on; UnloadResource
        // tests the same option before removing its cue sheet.
        if (SysOption.IsOptionSystemVoice)
            SysDownload.Download(SysSound.GetNaviVoice(), TagName);
        SysDownload.Download((SysUser.Instance.u_music ?? []).Select(music => SysPath.GetJacket(music.music_id)), TagName);
        SysDownload.Download(Paths, TagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        // The three managers must be in place before m_menuJukeboxMain.OnAwake, because the list
        // and the buttons reach them through their Instance. InitLocalData reads the saved places,
        // from which the rows take their marks.
        Object.AddComponent<MenuJukeboxDataManager>().InitLocalData();
        Object.AddComponent<MenuJukeboxDialogManager>();
        Object.AddComponent<MenuJukeboxSoundManager>();
        m_subTutorial?.Init();
        yield return LoadTexts();
        // The background music stops here so that it doesn't sound under the pieces the player
        // chooses.
        AppBgmManager.PlayStop();
        AppBgmManager.addCueSheetNormal();
        m_menuJukeboxMain = CreateScreen<MenuJukeboxMain>(PathMain);
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetJukebox(TextId.Jb_Title01), SysString.GetJukebox(TextId.Jb_Title01_FlowText01),
            SysString.GetJukebox(TextId.Jb_Title01_FlowText02), SysString.GetJukebox(TextId.Jb_Title01_FlowText03));
        m_menuJukeboxMain.OnAwake();
        yield return null;
    }

    public override void UpdateStart() => m_menuJukeboxMain.OnStart(inSubTutorial);

    public override void UnloadResource()
    {
        // The id is cleared before the stop. Tick then leaves the fading piece alone, and the
        // check at the end of the fade no longer takes it for one that is on.
        GetComponent<MenuJukeboxSoundManager>()?.resetMusicId();
        GetComponent<MenuJukeboxSoundManager>()?.StopAppCueSheet(null);
        if (SysOption.IsOptionSystemVoice)
            AppCueSheetManager.removeCueSheet(SysSound.GetNaviVoice().cueSheetName);
        base.UnloadResource();
    }

    /// <summary>
    /// Passed to MenuJukeboxMain.OnStart. Without a tutorial the guide's greeting runs straight
    /// away; otherwise it is handed to the tutorial.
    /// </summary>
    private void inSubTutorial(Action onFinishAction)
    {
        if (m_subTutorial is null)
            onFinishAction();
        else
            m_subTutorial.In(onFinishAction);
    }
}
