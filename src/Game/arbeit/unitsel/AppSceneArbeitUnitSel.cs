/*
 * Prepares the screen, starts it and clears it away. FromNext may take over music that already
 * plays, DownloadResource fetches the files, Init builds the companions, the title bar and Main,
 * and UpdateStart sets Main going. m_cueSheet carries the music through these steps: if it is
 * still null in Init, the music is started there. UnloadResource keeps music and deck when the
 * game comes next.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using TextId = K7.Game.FixedStringAppStringArbeitUnitSel.ID;

namespace K7.Game;

/// <summary>Where the player chooses the two who go to work, and sees which places are hiring.</summary>
public sealed class AppSceneArbeitUnitSel : AppScene<AppSceneArbeitUnitSel>
{
    public const string TagName = "ArbeitUnitSel";
    public const string SceneKey = "sceneType";
    public const string CueNameBGM = "1";

    public static readonly Category[] StringCategory =
    [
        Category.ArbeitUnitSel, Category.ArbeitMain, Category.D_ArbeitSpot, Category.D_Item, Category.D_ItemText,
        Category.Event, Category.Cmn,
    ];

    private AppCueSheet? m_cueSheet;

    public ArbeitUnitSelMain? Main { get; private set; }

    public ArbeitUnitSelTutorialSub TutorialSub { get; } = new(TagName);

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // The pattern matches a boxed int, so the caller must store the screen as a number; the
        // enum value itself would not match.
        if (args?.GetValueOrDefault(SceneKey) is (int)AppScreen.ScreenType.Arbeit_Game)
            m_cueSheet = AppCueSheetManager.getCueSheet(SysSound.GetBasicBgm().cueSheetName);
    }

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download(ArbeitUnitSelDataManager.DownloadList().Where(path => !path.IsNullOrWhiteSpace()), TagName);
        SysDownload.DialogMemberChange(TagName);
        yield return null;
        SysDownload.Download(SysSound.GetBasicBgm(), TagName);
        yield return null;
        TutorialSub.DownloadResource();
    }

    public override IEnumerator Init()
    {
        // Comes first, because the Instance of the data manager is used further down.
        AddCompanions();
        yield return SysString.LoadCategory(StringCategory);
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetArbeitUnitSel(TextId.Ar_Title01), SysString.GetArbeitUnitSel(TextId.Ar_Title01_FlowText01),
            SysString.GetArbeitUnitSel(TextId.Ar_Title01_FlowText02), SysString.GetArbeitUnitSel(TextId.Ar_Title01_FlowText03));
        // Main is read when the delegate runs, so it may be set here although Main is made on the
        // next line.
        StaticMenu.Instance?.SetBeginDelegate(() => Main!.UIOut(() => StaticMenu.Instance?.Finish()));
        Main = AppUIManager.CreateInstance(ArbeitUnitSelData.PathMain, App.UI.Main, TagName).GetComponent<ArbeitUnitSelMain>()!;
        Main.onAwake();
        // With a sheet from FromNext the music goes on without a break. Otherwise, or if none was
        // found there, what plays is stopped and the sheet is added and started.
        if (m_cueSheet is null)
        {
            AppBgmManager.PlayStop();
            m_cueSheet = AppCueSheetManager.addCueSheetList(SysSound.GetBasicBgm());
            m_cueSheet?.playBgm(CueNameBGM, 50, null);
        }
        yield return null;
        // The data must be ready before Main.Create builds on it.
        yield return ArbeitUnitSelDataManager.Instance!.Create();
        Main.Create(TagName);
    }

    public override void UpdateStart() => Main!.onStart();

    public override void UnloadResource()
    {
        // On the way to the game the music and the chosen deck are kept; any other screen stops
        // the one and resets the other. The tag and the strings are released in both cases, after
        // Main has been used.
        if (AppSceneManager.NextScreen != AppScreen.ScreenType.Arbeit_Game)
        {
            if (Alive(m_cueSheet))
                m_cueSheet.stop(CueNameBGM, false);
            Main?.Deck.Reset();
        }
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(StringCategory);
    }

    /// <summary>
    /// Not at waking: when this screen takes its own place, the companions of the old one are still there then.
    /// </summary>
    private void AddCompanions()
    {
        Object.AddComponent<ArbeitUnitSelManager>();
        Object.AddComponent<ArbeitUnitSelDataManager>();
        Object.AddComponent<ArbeitUnitSelItemManager>();
    }
}
