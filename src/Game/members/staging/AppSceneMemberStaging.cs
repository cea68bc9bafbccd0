/*
 * Plays one of four animations for a card that has grown, chosen by m_stagingCategory. The
 * SceneNextTo methods pack the card and what else the staging needs into arguments; FromNext
 * unpacks them, and the later steps depend on those values. Init builds the prefabs through the
 * matching create method and keeps the start action that it returns, which UpdateStart runs.
 * Company is worked out at its first read and kept, so it must not be read before FromNext.
 * UnloadResource releases what was loaded or created under TagName.
 */
using System.Collections;
using K7.Engine.Graphics;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The scene that shows how a card has grown. The server has done it already: what the card was comes with the arguments, what it
/// is stands in the player's record.
/// </summary>
public sealed partial class AppSceneMemberStaging : AppScene<AppSceneMemberStaging>
{
    public const string TagName = "MemberStaging";

    private static readonly FixedStringAppCategory.ID[] stringIdList = [FixedStringAppCategory.ID.Member];

    /// <summary>
    /// Set by Init and run by UpdateStart; it is null for a category that Init doesn't know, and
    /// then no animation starts.
    /// </summary>
    private Action? m_start;
    /// <summary>
    /// Card ids, not card numbers. Company puts them before the player's other cards and keeps the
    /// first card of each chara_id, so if partners 12 and 15 share one, only 12 is seen.
    /// </summary>
    private int[] m_partnerCards = [];

    /// <summary>
    /// Travels as an int in the arguments. Evolution is 0, so it is also what FromNext reads when
    /// the argument is missing.
    /// </summary>
    public enum StagingCategory
    {
        Evolution,
        LevelUp,
        ParamUp,
        EvolutionUltimate,
    }

    /// <summary>
    /// The card_no of the grown card; 0 when the arguments lack it. Card looks the record up by it
    /// at each read, and Detour leads to Member_Top when there is no such record.
    /// </summary>
    public long baseCardNo { get; private set; }

    public StagingCategory m_stagingCategory { get; private set; }

    /// <summary>How many partners a practice has used up.</summary>
    public int m_selectCardCount { get; private set; }

    /// <summary>1 for a great success.</summary>
    public int m_successDecision { get; private set; }

    public int m_baseCardBeforLevel { get; private set; }

    /// <summary>What the partners give, before a success multiplies it.</summary>
    public uint m_getExp { get; private set; }

    public int m_skillStarLevel { get; private set; }

    /// <summary>How far the card was on its way to the next level, from 0 to 1.</summary>
    public float m_expGauge { get; private set; }

    public int m_skillStarExp { get; private set; }

    /// <summary>What the card was before it bloomed.</summary>
    public int m_rearCardId { get; private set; }

    public int paramUpCount { get; private set; }

    public SceneObject MemberStagingTapArea { get; private set; } = null!;

    public TouchScreen MemberStagingTouchScreen { get; private set; } = null!;

    /// <summary>
    /// This and the staging instances below stay null unless Init runs the create method of their
    /// category.
    /// </summary>
    public SceneObject? MemberStagingEvolution { get; private set; }

    public SceneObject? MemberStagingLevelUp { get; private set; }

    public SceneObject? MemberStagingLevelUpBg { get; private set; }

    public SceneObject? MemberStagingLevelUpCard01 { get; private set; }

    public SceneObject? MemberStagingLevelUpCard02 { get; private set; }

    public SceneObject? MemberStagingLevelUpCard03 { get; private set; }

    public SceneObject? MemberStagingLevelUpCard04 { get; private set; }

    public SceneObject? MemberStagingLevelUpExcellent { get; private set; }

    public SceneObject? MemberStagingLevelUpSkillUp { get; private set; }

    public SceneObject? MemberStagingLevelUpSuccess { get; private set; }

    public SceneObject? MemberStagingParamUp { get; private set; }

    public MemberStagingEvolutionUltimateMain? m_memberStagingEvolutionUltimateMain { get; private set; }

    public UserObject UserData => SysUser.Instance;

    public MasterObject MasterData => SysMaster.Instance;

    /// <summary>The card as it is now.</summary>
    public AfterCardData Card => new(baseCardNo);

    /// <summary>The cards of those who are seen at it: whoever grows, then those who help, and if they are few, others.</summary>
    public IReadOnlyList<int> Company => field ??=
    [
        Card.CardId,
        .. m_partnerCards.Concat((SysUser.Instance.u_card ?? []).Select(card => card.card_id))
            .DistinctBy(card => SysMaster.GetCardObject(card)?.chara_id)
            .Where(card => SysMaster.GetCardObject(card) is { } partner && partner.chara_id != Card.CharaId)
            .Take(GrowthActors.MostOthers),
    ];

    /// <summary>A link brings no card to show.</summary>
    public override Screen? Detour => SysUser.GetCardObject(baseCardNo) is null ? Screen.Member_Top : null;

    /// <summary>
    /// The keys must match those that FromNext reads, letter for letter. The category is cast
    /// because a boxed enum doesn't pass as an int? and would be read as 0. The staging needs
    /// rearCardId for the figure before the bloom.
    /// </summary>
    public static void SceneNextToEvolution(long baseCardNo, int rearCardId) => AppSceneManager.Next(Screen.Member_Game,
        new("stagingCategory", (int)StagingCategory.Evolution), new("baseCardNum", baseCardNo), new("rearCardId", rearCardId));

    public static void SceneNextToEvolutionUltimate(long cardNo) => AppSceneManager.Next(Screen.Member_Game,
        new("stagingCategory", (int)StagingCategory.EvolutionUltimate), new("baseCardNum", cardNo));

    public static void SceneNextToParamUp(long cardNo, int paramUpCount) => AppSceneManager.Next(Screen.Member_Game,
        new("stagingCategory", (int)StagingCategory.ParamUp), new("baseCardNum", cardNo), new("paramUpCount", paramUpCount));

    /// <summary>
    /// Sets each value anew: whatever is missing, or all of it when args is null, becomes 0 or an
    /// empty array, so nothing from an earlier call stays in these properties.
    /// </summary>
    public override void FromNext(Screen screen, Dictionary<string, object?>? args)
    {
        baseCardNo = Argument<long>("baseCardNum");
        m_stagingCategory = (StagingCategory)Argument<int>("stagingCategory");
        m_selectCardCount = Argument<int>("selectCardNumCount");
        m_successDecision = Argument<int>("successDecision");
        m_baseCardBeforLevel = Argument<int>("baseCardBeforLevel");
        m_getExp = Argument<uint>("getExp");
        m_skillStarLevel = Argument<int>("skillStarLevel");
        m_expGauge = Argument<float>("expGauge");
        m_skillStarExp = Argument<int>("skillStarExp");
        m_rearCardId = Argument<int>("rearCardId");
        paramUpCount = Argument<int>("paramUpCount");
        // An array is a reference type, which Argument's struct constraint rules out, so it is
        // read on its own.
        m_partnerCards = args?.GetValueOrDefault("partnerCards") as int[] ?? [];

        // The boxed type must be exactly T: a baseCardNum sent as an int instead of a long fails
        // the cast and gives 0, without an error.
        T Argument<T>(string key) where T : struct => args?.GetValueOrDefault(key) as T? ?? default;
    }

    public override IEnumerator Init()
    {
        MemberStagingTapArea = AppUIManager.CreateInstance(PathMemberStagingTapArea, App.UI.Fore, TagName);
        MemberStagingTouchScreen = UIDialogManager.CreateTouchScreen(App.UI.Front, TagName);
        yield return SysString.LoadCategory(stringIdList);
        StaticMenu.Instance?.BgOff();
        // Each create method builds its prefabs at once but only hands back OnStart, so the
        // animation waits for UpdateStart.
        m_start = m_stagingCategory switch
        {
            StagingCategory.Evolution => createEvolution(),
            StagingCategory.LevelUp => createLevelUp(),
            StagingCategory.ParamUp => createParamUp(),
            StagingCategory.EvolutionUltimate => createEvolutionUltimate(),
            _ => null,
        };
        yield return null;
    }

    public override void UpdateStart()
    {
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11, forceFlag_: true);
        AppCueSheetManager.getCueSheet(SysSound.GetBasicBgm().cueSheetName)?.setFadeOutTime(1);
        m_start?.Invoke();
    }

    /// <summary>
    /// Undoes Init: the background that BgOff took away comes back, and the strings, which were
    /// loaded without a tag, are unloaded by their category.
    /// </summary>
    public override void UnloadResource()
    {
        StaticMenu.Instance?.BgOn();
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(stringIdList);
    }

    /// <summary>The whole figure of a card.</summary>
    public static Texture? LoadFigure(int cardId) => AppResourceManager.Load<Texture>(SysPath.GetCard20(cardId), TagName);

    /// <summary>
    /// Puts the instance in the Main layer; createEvolutionUltimate doesn't use this, since its
    /// prefab goes into D3D.
    /// </summary>
    private static SceneObject Create(string path) => AppUIManager.CreateInstance(path, App.UI.Main, TagName);

    // Each of these tells how its staging starts.

    private Action createEvolution()
    {
        MemberStagingEvolution = Create(PathMemberStagingEvolution);
        // imgChr01 gets the card before the bloom, imgChr02 the one after it; DownloadResource
        // lists both figures.
        var main = MemberStagingEvolution.GetComponent<MemberStagingEvolutionMain>()!;
        (main.imgChr01.Texture, main.imgChr02.Texture) = (LoadFigure(m_rearCardId), LoadFigure(Card.CardId));
        AnimatorHelper.Get(MemberStagingEvolution)!.Play("Off");
        return main.OnStart;
    }

    private Action createLevelUp()
    {
        MemberStagingLevelUp = Create(PathMemberStagingLevelUp);
        MemberStagingLevelUpBg = Create(PathMemberStagingLevelUpBg);
        MemberStagingLevelUpCard01 = Create(PathMemberStagingLevelUpCard01);
        MemberStagingLevelUpCard02 = Create(PathMemberStagingLevelUpCard02);
        MemberStagingLevelUpCard03 = Create(PathMemberStagingLevelUpCard03);
        MemberStagingLevelUpCard04 = Create(PathMemberStagingLevelUpCard04);
        MemberStagingLevelUpExcellent = Create(PathMemberStagingLevelUpExcellent);
        MemberStagingLevelUpSkillUp = Create(PathMemberStagingLevelUpSkillUp);
        MemberStagingLevelUpSuccess = Create(PathMemberStagingLevelUpSuccess);
        var main = MemberStagingLevelUp.GetComponent<MemberStagingLevelUpMain>()!;
        main.img_Chr.Texture = LoadFigure(Card.CardId);
        // These must be the same cards whose figures CategoryPaths listed. They are, because
        // Company keeps its first result even if u_card changes in between.
        main.actors.Gather(Company);
        // What starts here is a component added to the scene's own Object; the other stagings
        // start the main component of their prefab.
        return Object.AddComponent<MemberStagingLevelUpAnimation>().OnStart;
    }

    private Action createParamUp()
    {
        MemberStagingParamUp = Create(PathMemberStagingParamUp);
        var main = MemberStagingParamUp.GetComponent<MemberStagingParamUpMain>()!;
        main.img_Chr.Texture = LoadFigure(Card.CardId);
        // The card trains alone, which matches CategoryPaths: for ParamUp it lists GetSdChr for
        // this card only.
        main.actors.Gather([Card.CardId]);
        AnimatorHelper.Get(MemberStagingParamUp)!.Play("All_00_Off");
        return main.OnStart;
    }

    private Action createEvolutionUltimate()
    {
        var main = AppUIManager.CreateInstance(m_kPathMemberStagingEvolutionUltimate, App.UI.D3D, TagName)
            .GetComponent<MemberStagingEvolutionUltimateMain>()!;
        m_memberStagingEvolutionUltimateMain = main;
        // Takes the card_no, not the card id, and has to come before OnStart, which is only handed
        // back here.
        main.Init(baseCardNo);
        return main.OnStart;
    }
}
