/*
 * Runs the life of the etude's screen and settles the duel before the staging starts. FromNext
 * takes the act and the guest from its arguments and fixes score, result, mood, ad-lib points and
 * cast in a new Inner. The downloads and the records for the staging read that object, so they
 * need FromNext to have succeeded; if it has not, Detour names another screen. onAwake makes the
 * manager and the root of the sequences, UpdateStart sets the manager going, and UnloadResource
 * gives back sounds, strings and tagged files.
 */
using System.Globalization;
using Category = K7.Game.FixedStringAppCategory.ID;
using ResultType = K7.Game.EtudeMainFlux.ResultType;
using Skill = K7.Game.EtudeMainFlux.AdlibSkill;

namespace K7.Game;

/// <summary>
/// The scene of a duel with a rival troupe. Its points went to the server with its start, so all is settled before anybody comes
/// on. This part works out how it ends, and gives all back when the screen is left.
/// </summary>
public sealed partial class AppSceneEtudeMain : AppScene<AppSceneEtudeMain>
{
    public const string TagName = "EtudeMain";
    public const string SeEtude03 = "se_Etude03", SeEtude05 = "se_Etude05", SeEtude18 = "se_Etude18", BgmEtude02 = "bgm_Etude02";

    private static readonly Category[] stringIdList =
    [
        Category.Friend, Category.DigestMain, Category.D_AdlibSkill, Category.D_AdlibSkill_Text, Category.D_LinkSkili,
        Category.D_LinkSkill_Text, Category.D_Error, Category.Event, Category.D_EventPointName, Category.D_RivalText,
        Category.D_Rival, Category.EtudeMain, Category.D_Emotion,
    ];

    private DigestData.GuestInfo m_digestDataGuestInfo = null!;
    private DigestData.Info m_digestDataInfo = null!;
    private EtudeMainManager m_etudeMainManager = null!;
    private SceneObject m_etudeMainSequence = null!;

    /// <summary>Nothing when a link has led here.</summary>
    private InnerAppSceneEtudeMain? m_innerAppSceneEtudeMain;

    public static Api.Etude.Start.Response.Root? EtudeStart => SysRequest.Store.EtudeStart;

    /// <summary>
    /// Null lets the scene go on. Acting_Main is named when FromNext was not given both records and
    /// so never made the inner state.
    /// </summary>
    public override AppScreen.ScreenType? Detour => m_innerAppSceneEtudeMain is null ? AppScreen.ScreenType.Acting_Main : null;

    /// <summary>
    /// The exclamation mark checks nothing, so reading a member before FromNext has filled the
    /// field throws.
    /// </summary>
    private InnerAppSceneEtudeMain Inner => m_innerAppSceneEtudeMain!;

    /// <summary>
    /// Looked up anew at each read by the deck number in the act's record, so m_digestDataInfo has
    /// to be set first.
    /// </summary>
    private DigestData.DeckInfo Unit => m_digestDataInfo.DeckInfo[m_digestDataInfo.PlayInfo.SelectedDeckNo];

    /// <summary>
    /// Sought by the program's id. Null when no event goes with it, which the callers allow for.
    /// </summary>
    private MEventObject? Event => SysMaster.GetEventObject(m_digestDataInfo.BasicInfo.programId);

    /// <summary>
    /// Both limits are inclusive, and the higher is tested first because a score that reaches it
    /// passes the lower one too. With need 1000 and max 2000, 2000 is a GreatWin, 1999 a Win and
    /// 999 a Lose.
    /// </summary>
    public static ResultType Judge(long score, DigestData.Etude.PointEtude point) =>
        score >= point.max ? ResultType.GreatWin : score >= point.need ? ResultType.Win : ResultType.Lose;

    /// <param name="who">"MyChr01" or "EnmChr02".</param>
    /// <param name="result">That of whoever acts.</param>
    public static string ActPath(string who, int attrType, int emotionId, ResultType result)
    {
        // Whatever is neither Action nor Serious gets "Co", a number outside the enum included.
        var code = (Sys.AttrType)attrType switch { Sys.AttrType.Action => "Ac", Sys.AttrType.Serious => "Sr", _ => "Co" };
        // For Action, "MyChr01" and emotion 3 the file's name is "Battle_MyChr01_Etude_Ac03_" and
        // then the number of the result; an id below 10 is filled up to two digits.
        return string.Create(
            CultureInfo.InvariantCulture, $"{Sequences}{code}/Battle_{who}_Etude_{code}{emotionId:00}_{(int)result}.prefab");
    }

    /// <summary>A template on the layer that it names, and the component on its root.</summary>
    public static T Create<T>(string path) where T : class => AppUIManager.CreateInstancePanel(path, TagName).GetComponent<T>()!;

    /// <summary>Over a reward that the event's points have reached.</summary>
    public static string RewardTitle(int? eventPointNameId) => SysString.Format(
        SysString.GetEtudeMain(FixedStringAppStringEtudeMain.ID.Etm_Dialog_Title01),
        SysString.GetEventPointName(eventPointNameId));

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // Both records have to be there and of the right type. A missing dictionary fails the same
        // test, and nothing has been changed when the method returns here.
        if (args?.GetValueOrDefault("digestInfo") is not DigestData.Info info
            || args.GetValueOrDefault("guestPlayerInfo") is not DigestData.GuestInfo guest)
            return;
        (m_digestDataInfo, m_digestDataGuestInfo) = (info, guest);
        // Unit and Event read m_digestDataInfo, which is why it is set just before. The cast to
        // long cuts off a fraction, so 1999.9 would be judged as 1999.
        m_innerAppSceneEtudeMain = new()
        {
            m_selectedDeckNo = info.PlayInfo.SelectedDeckNo,
            m_selectedBoostNo = info.PlayInfo.SelectedBoostNo,
            m_scoreGet = (long)Unit.satisfyPoint[info.PlayInfo.SelectedBoostNo],
            m_etudeChanceManager = new(Event?.event_id ?? 0, TagName),
        };
        Inner.m_resultType = Judge(Inner.m_scoreGet, info.Etude.Point);
        // The rival gets the reverse: Win and GreatWin both give it Lose, and Lose gives it a
        // plain Win, not a GreatWin.
        Inner.m_resultTypeEnm = Inner.m_resultType == ResultType.Lose ? ResultType.Win : ResultType.Lose;
        // Picks its files by both results, so it has to come after them.
        ChooseMood();
        TakeAdlibs();
        TakeCast();
    }

    public override void UpdateStart() => m_etudeMainManager.OnStart();

    public override void UnloadResource()
    {
        AppIdleTimerDisabled.Off();
        FluxManager.Instance?.Destroy();
        AppCueSheetManager.removeCueSheet(Inner.m_cueSheet);
        // The link skills' title is heard from the sheet of digests.
        foreach (var sheet in new[] { SysSound.GetEtudeSe(), SysSound.GetEtudeBGm(), SysSound.GetDigestSe() })
            AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        SysString.UnloadCategory(stringIdList);
        Inner.m_etudeChanceManager.UnLoad();
        // The tag is released after the players, sheets and chance manager that use its files have
        // been shut down.
        AppTagManager.ReleaseTags(TagName);
    }

    protected override void onAwake()
    {
        m_etudeMainManager = Object.AddComponent<EtudeMainManager>();
        // An empty object below the scene's own, which ForSteps hands on as m_etudeSequence.
        m_etudeMainSequence = AppUIManager.CreateInstance((SceneObject?)null, Object, TagName);
        m_etudeMainSequence.Name = "EtudeMainSequence";
    }

    /// <summary>Without a mood for its kind of acting, the etude goes without the two acts.</summary>
    private void ChooseMood()
    {
        var attrType = m_digestDataInfo.BasicInfo.attrType;
        var moods = Array.FindAll(SysMaster.Instance.m_etude_emotion ?? [], mood => mood.attr_type == attrType);
        // Leaving here keeps the mood null and both act paths as Inner was made with them.
        if (moods.Length == 0)
            return;
        // One of the fitting moods is drawn at random. Each side's file follows its own result, so
        // a won etude pairs a winning MyChr01 with a losing EnmChr02.
        var id = (Inner.m_emotionObject = moods[AppRandom.Shared.Next(moods.Length)]).etude_emotion_id;
        Inner.m_battleEnmChr02Etude = ActPath("EnmChr02", attrType, id, Inner.m_resultTypeEnm);
        Inner.m_battleMyChr01Etude = ActPath("MyChr01", attrType, id, Inner.m_resultType);
    }

    private void TakeAdlibs()
    {
        var (etude, boost) = (m_digestDataInfo.Etude, Inner.m_selectedBoostNo);
        // The two skills are joined as bits, so lead, guest, both or neither can be set.
        Inner.m_adlibSkill = (etude.EventInfo.adlibLead ? Skill.Lead : 0) | (etude.EventInfo.adlibGuest ? Skill.Guest : 0);
        // A deck without an entry leaves both additions at 0. The lists are read at the chosen
        // boost, as the score was in FromNext.
        if (etude.DeckPoint.GetValueOrDefault(Inner.m_selectedDeckNo) is { } points)
            (Inner.m_addPointLead, Inner.m_addPointGuest) = ((long)points.addPointLead[boost], (long)points.addPointGuest[boost]);
    }

    private void TakeCast()
    {
        var cast = Inner.m_linkSkillChrIds = LinkMember.Of(Unit.deckInfo, m_digestDataGuestInfo);
        // The id is what stands before the first underscore: "12_03" gives 12, and a name without
        // a number there gives 0.
        var rival = int.TryParse(m_digestDataInfo.Etude.BasicInfo.rivalLeader.Split('_')[0], out var id) ? id : 0;
        // The voice table counts on this order, as its charaNumber less 1 is the index here. The
        // fifth member, cast[4], has no place in it.
        Inner.m_chrIds = [cast[0].charId, rival, cast[^1].charId, cast[1].charId, cast[2].charId, cast[3].charId];
    }

    /// <summary>
    /// Made anew each time FromNext gets its records, so nothing is carried over from an earlier
    /// etude.
    /// </summary>
    private sealed class InnerAppSceneEtudeMain
    {
        public int m_selectedDeckNo, m_selectedBoostNo;
        public long m_scoreGet, m_addPointLead, m_addPointGuest;
        public MEtudeEmotionObject? m_emotionObject;
        public ResultType m_resultType, m_resultTypeEnm;
        public Skill m_adlibSkill;
        public string m_battleEnmChr02Etude = "", m_battleMyChr01Etude = "";
        public string m_cueSheet = "", m_cueSheetPath = "", m_cueName = "", m_bgPath = "";

        /// <summary>Whose voices the sequences have: lead, rival, guest, and the members 2 to 4.</summary>
        public int[] m_chrIds = [];

        /// <summary>The five in the order of their slots, then the guest.</summary>
        public LinkMember[] m_linkSkillChrIds = [];

        /// <summary>
        /// Filled by DownloadResource; null and an empty list both mean that there is no gift to
        /// show.
        /// </summary>
        public List<AppSceneDigestMain.ItemInfo>? m_getFirstItemList;
        public required EtudeChanceManager m_etudeChanceManager;
    }
}
