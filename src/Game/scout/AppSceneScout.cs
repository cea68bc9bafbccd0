/*
 * Carries the scout scene from entry to unloading. FromNext settles which scout opens first,
 * DownloadResource requests the files, Init loads the texts, creates the main object and loads the
 * panel templates, and UpdateStart hands control to ScoutMain. The steps build on each other: Init
 * loads prefabs that DownloadResource requested, and UpdateStart needs the object that Init
 * created. Resources go under TagName, by which UnloadResource releases them.
 */
using System.Collections;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The scene of the tryouts' top screen. All its screens are the same one, opened at another panel.</summary>
public sealed class AppSceneScout : AppScene<AppSceneScout>
{
    public const string TagName = "Scout";
    public const string KeyScoutId = "scout_id";
    public const string Folder = "Prefab/UI/Scout/";
    public const string PathRevaival = Folder + "Scout_Item_Revival.prefab";
    public const string PathReveivalConfirm = Folder + "DialogContM_ConfirmMedal2.prefab";
    public const string PathBannerBlank = "Img/Banner01/Banner01_00_000.png";
    public const string kDialogConfirmScoutJewel = Folder + "DialogContM_ConfirmScoutJewel.prefab";
    public const string kDialogConfirmScoutMedal = Folder + "DialogContM_ConfirmScoutMedal.prefab";

    /// <summary>
    /// Bare prefab names, to which DownloadResource adds folder and extension. The panels that Init
    /// loads are all among them, so a new panel needs an entry here as well as a field, a load and
    /// a case in TemplateOf.
    /// </summary>
    private static readonly string[] Templates =
    [
        "Scout_Item_Continuity", "Scout_Item_Event", "Scout_Item_Friend", "Scout_NGUI_Item", "Scout_Item_Normal",
        "Scout_Item_StartDash", "Scout_Item_Choice", "Scout_Item_RevivalBD", "Scout_Item_ContinuityMedal", "Scout_Item_Decision",
        "Scout", "Scout_Item_Revival", "DialogContM_ConfirmScoutJewel", "DialogContM_ConfirmScoutMedal",
        "DialogContW_Scout_Item", "DialogContW_Scout_Scroll", "DialogContL_History_Item", "DialogContM_ConfirmScout",
        "DialogContM_ConfirmMedal", "DialogContM_ConfirmLetter", "DialogContM_ConfirmMedal2",
    ];

    private static readonly FixedStringAppCategory.ID[] Texts =
    [
        FixedStringAppCategory.ID.Scout, FixedStringAppCategory.ID.D_Scout, FixedStringAppCategory.ID.D_ScoutText,
        FixedStringAppCategory.ID.Tutorial,
    ];

    public SceneObject? scout;
    public SceneObject? itemNormal, itemFriend, itemStartDash, itemEvent, itemContinuity;
    /// <summary>
    /// Match these by Init and TemplateOf, not by name: itemFreeMedal holds the ContinuityMedal
    /// prefab, and itemContinuity serves the Compensation kind.
    /// </summary>
    public SceneObject? itemChoice, itemRevaival, itemRevaivalBD, itemFreeMedal, itemDecision;

    /// <summary>The scout to show first; 0 for none.</summary>
    public int _nextScoutId { get; private set; }

    /// <summary>
    /// An id in the arguments wins over the screen. It must be a boxed int: a long or a string
    /// doesn't match the pattern, and the choice then falls to the screen's kind.
    /// </summary>
    public override void FromNext(Screen screen, Dictionary<string, object?>? args)
    {
        if (args?.GetValueOrDefault(KeyScoutId) is int scoutId)
        {
            _nextScoutId = scoutId;
            return;
        }
        var kind = (int?)KindOf(screen);
        // The last matching row in list order wins, not the highest id: matching rows 9 and then 4
        // give 4. The tutorial's premium scout is passed over, so the premium screen doesn't open
        // at it. A missing list or no match gives 0.
        _nextScoutId = SysMaster.Instance.m_scout?
            .LastOrDefault(row => row.scout_type == kind && row.scout_id != ScoutMain.TutorialPremiumId)?.scout_id ?? 0;
    }

    public override IEnumerator DownloadResource()
    {
        SysDownload.CreateBuy(TagName);
        AppBgmManager.MusicDownload();
        // Gathers the cards of all scouts, not just the one that opens first. A missing list, or a
        // row without cards, adds nothing.
        var featured = (SysMaster.Instance.m_scout ?? []).SelectMany(row => row.card_resources ?? []);
        SysDownload.Download(
            [
                .. Templates.Select(name => $"{Folder}{name}.prefab"), "Prefab/UI/CardIcon/CardIcon.prefab",
                "Img/Card01/Card01_011_001.png", .. featured.Select(cardId => SysPath.GetCard02(cardId)),
                ScoutDialogManager.PathChoiceMedal,
                "ScriptableObject/Skill/SkillLink.asset", "ScriptableObject/Skill/SkillStar.asset",
                "ScriptableObject/Skill/SkillAdlib.asset", ScoutStage.PathBlankBanner, PathBannerBlank,
            ],
            TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        AppUICollider.On(this);
        StaticMenu.Instance?.AddBack(0);
        // The texts are waited for before the main object is created, so they are requested ahead
        // of anything on it that shows them.
        yield return SysString.LoadCategory(Texts);
        scout = AppUIManager.CreateInstance(Folder + "Scout", App.UI.Main, TagName);
        (itemNormal, itemFriend, itemStartDash, itemEvent) =
            (Panel("Normal"), Panel("Friend"), Panel("StartDash"), Panel("Event"));
        (itemContinuity, itemChoice, itemRevaival) = (Panel("Continuity"), Panel("Choice"), Panel("Revival"));
        (itemRevaivalBD, itemFreeMedal, itemDecision) = (Panel("RevivalBD"), Panel("ContinuityMedal"), Panel("Decision"));
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        yield return null;

        // Loads a panel as a template for TemplateOf to hand out; unlike the main object, it isn't
        // created in the scene here.
        static SceneObject? Panel(string kind) =>
            AppResourceManager.Load<SceneObject>($"{Folder}Scout_Item_{kind}.prefab", TagName);
    }

    public override void UpdateStart()
    {
        // Relies on Init having set scout. The null-forgiving marks check nothing, so a call
        // before Init, or a prefab without ScoutMain, would throw.
        var main = scout!.GetComponent<ScoutMain>()!;
        main.Run(main.OnStart());
    }

    /// <summary>
    /// Works by tag alone, so something loaded for this scene under another tag would not be
    /// released here.
    /// </summary>
    public override void UnloadResource() => AppTagManager.ReleaseTags(TagName);

    /// <summary>The panel for a kind of scout; nothing for a kind that has none.</summary>
    public SceneObject? TemplateOf(Sys.ScoutType kind) => kind switch
    {
        Sys.ScoutType.Premium => itemNormal,
        Sys.ScoutType.Friend => itemFriend,
        Sys.ScoutType.StartDush => itemStartDash,
        Sys.ScoutType.Event => itemEvent,
        Sys.ScoutType.Compensation => itemContinuity,
        Sys.ScoutType.Choice => itemChoice,
        Sys.ScoutType.Revival => itemRevaival,
        Sys.ScoutType.RevivalBD => itemRevaivalBD,
        Sys.ScoutType.FreeMedal => itemFreeMedal,
        Sys.ScoutType.Decision => itemDecision,
        _ => null,
    };

    /// <summary>
    /// RevivalBD, FreeMedal and Decision have a panel but no screen here, so such a scout can be
    /// shown first only through KeyScoutId. A screen that isn't listed gives null.
    /// </summary>
    private static Sys.ScoutType? KindOf(Screen screen) => screen switch
    {
        Screen.Scout_StartDash => Sys.ScoutType.StartDush,
        Screen.Scout_Premium => Sys.ScoutType.Premium,
        Screen.Scout_Event => Sys.ScoutType.Event,
        Screen.Scout_Friend => Sys.ScoutType.Friend,
        Screen.Scout_Continuity => Sys.ScoutType.Compensation,
        Screen.Scout_Choice => Sys.ScoutType.Choice,
        Screen.Scout_Revival => Sys.ScoutType.Revival,
        _ => null,
    };
}
