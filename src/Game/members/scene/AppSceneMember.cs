/*
 * Turns a requested screen into one of the troupe's sub-screens and keeps those sub-screens for
 * reuse. The static jump methods name a screen to AppSceneManager, and FromNext translates that
 * screen and its card number into the state that Init reads. Init loads the texts, blocks the
 * input, adds the managers and calls JumpScene, which only stores the first sub-screen's start in
 * m_onStartDel. UpdateStart then runs that start. Later calls of JumpScene start their sub-screen
 * themselves, and expect the former one to have hidden itself already.
 */
using System.Collections;
using Help = K7.Game.TutorialSubDef.ScreenType;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The one scene behind all screens of the troupe: its top menu, the units, the lists and every way to make an actor better. Each
/// is a sub-screen that is made when it is first shown and then kept. One that is left hides itself before it names the next.
/// </summary>
public sealed partial class AppSceneMember : AppScene<AppSceneMember>
{
    public const string TagName = "Member";
    public const string Templates = "Prefab/UI/Member/";

    private const string KeyBaseCard = "baseCardNum";

    /// <summary>
    /// Filled by JumpScene alone, so the properties below that read it give null for a sub-screen
    /// until it has been shown once.
    /// </summary>
    private readonly Dictionary<Jump, SceneObject> m_screens = [];
    private readonly Dictionary<Help, TutorialSubManager> m_helps = [];

    public enum Jump
    {
        None,
        Top,
        Unit,
        LevelUp,
        ParamUp,
        Evolution,
        List,
        TabList,
        Sale,
        Storage,
        EvolutionUltimate,
    }

    /// <summary>What the base list chooses a card for.</summary>
    public enum ListType
    {
        LevelUp,
        Evolution,
    }

    public enum TabListType
    {
        Member,
        Storage,
    }

    public enum UnitTabCategory
    {
        Lesson,
        Performance,
        Favorite,
        None,
    }

    public FixedStringAppCategory.ID[] stringIdList { get; } = [FixedStringAppCategory.ID.Member];

    public ListType listType { get; set; }

    /// <summary>The sub-screen that was shown last.</summary>
    public Jump CurrentJumpType { get; set; }

    /// <summary>
    /// Set by FromNext and read once by Init; JumpScene puts it back to Top.
    /// </summary>
    public Jump StartSceneJumpType { get; set; }

    public TabListType CurrentTabListType { get; set; }

    /// <summary>The card that the scene was entered with.</summary>
    public UCardObject? GetBaseUcardObj { get; set; }

    public UnitTabCategory JumpUnitCategory { get; set; }

    /// <summary>
    /// The start of the first sub-screen, which waits for the scene's. Once it is set, later ones start at once.
    /// </summary>
    public Action? m_onStartDel { get; private set; }

    public UserObject UserData => SysUser.Instance;

    /// <summary>Whether the list on the screen shows cards that are in storage.</summary>
    public bool ShowsStorage =>
        CurrentJumpType == Jump.Storage || CurrentJumpType == Jump.Sale && CurrentTabListType == TabListType.Storage;

    public SceneObject? m_memberTop => m_screens.GetValueOrDefault(Jump.Top);

    public SceneObject? m_memberEvolution => m_screens.GetValueOrDefault(Jump.Evolution);

    public SceneObject? m_memberEvolutionUltimate => m_screens.GetValueOrDefault(Jump.EvolutionUltimate);

    public SceneObject? m_memberLevlelUp => m_screens.GetValueOrDefault(Jump.LevelUp);

    public SceneObject? m_memberList => m_screens.GetValueOrDefault(Jump.List);

    public SceneObject? m_memberTabList => m_screens.GetValueOrDefault(Jump.TabList);

    public SceneObject? m_memberParamUp => m_screens.GetValueOrDefault(Jump.ParamUp);

    public SceneObject? m_memberSale => m_screens.GetValueOrDefault(Jump.Sale);

    public SceneObject? m_memberUnit => m_screens.GetValueOrDefault(Jump.Unit);

    public SceneObject? m_memberStorage => m_screens.GetValueOrDefault(Jump.Storage);

    // The ways in ----------------------------------------------------------------------------------------------------

    public static void JumpTop() => AppSceneManager.Next(Screen.Member_Top);

    public static void JumpUnitLessonScreen() => AppSceneManager.Next(Screen.Member_Unit_Lesson);

    public static void JumpUnitPerformanceScreen() => AppSceneManager.Next(Screen.Member_Unit_Digest);

    public static void JumpUnitFavoriteScreen() => AppSceneManager.Next(Screen.Member_Unit_Fan);

    public static void JumpLevelUpBaseScreen() => AppSceneManager.Next(Screen.Member_Practice);

    /// <summary>
    /// Asks for the same screen as the base variant. Only the card number that goes with it makes
    /// FromNext choose the level-up sub-screen instead of the list.
    /// </summary>
    public static void JumpLevelUpPartnerScreen(long cardNum) => NextWith(Screen.Member_Practice, cardNum);

    public static void JumpParamUpScreen() => AppSceneManager.Next(Screen.Member_Training);

    public static void JumpParamUpScreen(long cardNum) => NextWith(Screen.Member_Training, cardNum);

    public static void JumpEvolutionBaseScreen() => AppSceneManager.Next(Screen.Member_Evolution);

    public static void JumpEvolutionPartnerScreen(long cardNum) => NextWith(Screen.Member_Evolution, cardNum);

    public static void JumpEvolutionUltimateScreen() => AppSceneManager.Next(Screen.Member_EvolutionUltimate);

    public static void JumpListScreen() => AppSceneManager.Next(Screen.Member_MemberList);

    public static void JumpSaleScreen() => AppSceneManager.Next(Screen.Member_Leave);

    public static void JumpStorageScreen() => AppSceneManager.Next(Screen.Member_Storage);

    public override void FromNext(Screen screen, Dictionary<string, object?>? args)
    {
        // Only these three screens take a card. Without a number GetBaseUcardObj stays as it is,
        // and a number must arrive as a long, because a boxed int would not match the pattern.
        if (screen is Screen.Member_Practice or Screen.Member_Evolution or Screen.Member_Training
            && args?.GetValueOrDefault(KeyBaseCard) is long cardNum)
            GetBaseUcardObj = SysUser.GetCardObject(cardNum);
        // The plain member list gets LevelUp too. The sub-screens derive their sort keys and
        // default sorting from this value, so it has to be right before one of them starts.
        listType = screen == Screen.Member_Evolution ? ListType.Evolution : ListType.LevelUp;
        JumpUnitCategory = screen switch
        {
            Screen.Member_Unit_Digest => UnitTabCategory.Performance,
            Screen.Member_Unit_Fan => UnitTabCategory.Favorite,
            _ => UnitTabCategory.Lesson,
        };
        // The arms with a condition must stand before the plain ones. Practice with a card gives
        // LevelUp; without one it falls through to List, where listType LevelUp makes it the
        // choice of a base card. Evolution works the same way with its own list type. A screen
        // that isn't named here gives None, which Init replaces with Top.
        StartSceneJumpType = screen switch
        {
            Screen.Member_Top => Jump.Top,
            Screen.Member_Unit_Lesson or Screen.Member_Unit_Digest or Screen.Member_Unit_Fan => Jump.Unit,
            Screen.Member_Practice when GetBaseUcardObj is not null => Jump.LevelUp,
            Screen.Member_Evolution when GetBaseUcardObj is not null => Jump.Evolution,
            Screen.Member_Practice or Screen.Member_Evolution or Screen.Member_MemberList => Jump.List,
            Screen.Member_EvolutionUltimate => Jump.EvolutionUltimate,
            Screen.Member_Training => Jump.ParamUp,
            Screen.Member_Leave => Jump.Sale,
            Screen.Member_Storage => Jump.Storage,
            _ => Jump.None,
        };
    }

    /// <summary>Links on pages come this way.</summary>
    public override void FromJump(Screen screen) => FromNext(screen, null);

    // The scene's life -----------------------------------------------------------------------------------------------

    public override IEnumerator Init()
    {
        using var local = AppTagManager.CreateLocal(TagName);
        yield return SysString.LoadCategory(stringIdList);
        AppUICollider.On(this); // until the first sub-screen has come in
        foreach (var help in m_helps.Values)
            help.Init();
        // The managers have to exist before JumpScene below, which uses MemberManager.Instance for
        // the base card, and before a sub-screen starts, since MemberCommonBase takes their
        // instances for granted.
        Object.AddComponent<MemberManager>();
        Object.AddComponent<MemberDialogManager>();
        Object.AddComponent<MemberAPIManager>();
        Object.AddComponent<MemberCardDataManager>();
        Object.AddComponent<CardIconManager>();
        // The argument is worked out before the call, so the start value is still the one from
        // FromNext when JumpScene resets it.
        JumpScene(StartSceneJumpType == Jump.None ? Jump.Top : StartSceneJumpType);
        yield return null;
    }

    public override void UpdateStart()
    {
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        // Starts the sub-screen that Init prepared. Its coming in ends with AnimInAll, which gives
        // back the level of the touch blocker that Init took.
        m_onStartDel?.Invoke();
    }

    /// <summary>
    /// Counterpart of Init: releases the tag under which JumpScene creates the sub-screens, and the
    /// text category that was loaded there.
    /// </summary>
    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(stringIdList);
    }

    // Sub-screens ----------------------------------------------------------------------------------------------------

    public void JumpScene(int jump) => JumpScene((Jump)jump);

    /// <summary>
    /// Shows a sub-screen, creating it on first use. It doesn't hide the one before; JumpTo in
    /// MemberCommonBase does that, and calls this only after the old screen has gone out and let go
    /// of the shared icons.
    /// </summary>
    public void JumpScene(Jump jump)
    {
        StartSceneJumpType = Jump.Top;
        if (jump != Jump.Top)
            StaticMenu.Instance?.FooterBadgeSetup(CommonFooterManager.ButtonType.Member, false, 1);
        // None, or a number outside the enum, has no template. The call then ends with
        // CurrentJumpType unchanged and nothing shown.
        if (TemplateOf(jump) is not { } template)
            return;
        // Must be set before the sub-screen starts, because the sort, order and filter keys and
        // their defaults in MemberCommonBase are derived from it.
        CurrentJumpType = jump;
        if (!m_screens.TryGetValue(jump, out var screen))
            screen = m_screens[jump] = AppUIManager.CreateInstance($"{Templates}{template}.prefab", App.UI.Main, TagName);
        // A kept sub-screen was switched off when it was left, so it has to be switched on again
        // before its start.
        screen.SetActive(true);
        var main = screen.GetComponent<MemberCommonBase>()!;
        // A start that is already stored means that this isn't the first sub-screen, so nothing
        // needs to be waited for.
        if (m_onStartDel is not null)
        {
            main.Init();
            return;
        }
        // The card that the scene was entered with is handed to MemberManager once and then
        // forgotten here. Without a card, null is passed on. ParamUp isn't among these cases, so
        // for it the card stays in GetBaseUcardObj.
        if (jump is Jump.LevelUp or Jump.Evolution or Jump.List)
        {
            MemberManager.Instance!.SaveCardNum(GetBaseUcardObj);
            GetBaseUcardObj = null;
        }
        m_onStartDel = main.Init;
    }

    /// <summary>Shows a sub-screen's help if the player hasn't seen it yet.</summary>
    public void ShowHelp(Help help)
    {
        // A help that has no entry in m_helps is passed over silently.
        if (SysRequestTutorial.IsSub(help))
            m_helps.GetValueOrDefault(help)?.In(null);
    }

    /// <summary>
    /// The number travels under the key that FromNext looks up, and the long parameter keeps it in
    /// the type which that lookup demands.
    /// </summary>
    private static void NextWith(Screen screen, long cardNum) => AppSceneManager.Next(screen, [new(KeyBaseCard, cardNum)]);

    /// <summary>
    /// Gives the file name below Templates without its ending: Unit becomes
    /// Prefab/UI/Member/Member_Unit.prefab. A new Jump value needs an arm here, or JumpScene
    /// ignores it.
    /// </summary>
    private static string? TemplateOf(Jump jump) => jump switch
    {
        Jump.Top => "Member",
        Jump.Unit => "Member_Unit",
        Jump.LevelUp => "Member_LevelUp",
        Jump.ParamUp => "Member_ParamUp",
        Jump.Evolution => "Member_Evolution",
        Jump.List => "Member_List",
        Jump.TabList => "Member_List2",
        Jump.Sale => "Member_Sale",
        Jump.Storage => "Member_Storage",
        Jump.EvolutionUltimate => "Member_EvolutionUltimate",
        _ => null,
    };
}
