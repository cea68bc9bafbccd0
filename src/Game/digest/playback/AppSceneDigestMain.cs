/*
 * Holds the facts of one act while it is played: FromNext takes the settled act and the guest from
 * the previous screen, and the properties below compute scores, names, rewards and event flags
 * from them whenever they are read. FromNext has to succeed before those are used; if the
 * hand-over is incomplete the cast stays empty, and Detour then names the acting screen. onAwake
 * adds the DigestMainManager that runs the show and reads this scene back. UnloadResource releases
 * what was taken under TagName, the cue sheets and the string categories.
 */
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>
/// The scene of an act on stage. The server has settled it already, at its start: here it is played and its results are told.
/// This part takes what the unit selection hands over, and gives all back at the end.
/// </summary>
public sealed partial class AppSceneDigestMain : AppScene<AppSceneDigestMain>
{
    public const string TagName = "DigestMain";
    public const string assetMasterVoice = "ScriptableObject/Digest/DigestMasterVoice.asset";
    public const string assetMasterSe = "ScriptableObject/Digest/DigestMasterSe.asset";
    public const string SkillLinkAssetPath = "ScriptableObject/Skill/SkillLink.asset";
    public const string SkillEventAssetPath = "ScriptableObject/Skill/SkillEvent.asset";
    public const string SkillStarAssetPath = "ScriptableObject/Skill/SkillStar.asset";
    public const string digestMainEvCutinPath = Templates + "DigestMain_EvCutin.prefab";
    public const string Templates = "Prefab/UI/DigestMain/", StageTemplates = "Prefab/3D/DigestMain/";
    public const string FeelingsPath = "ScriptableObject/Performance/FluxFiles/EmoIcon/EmoIcon_001.asset";

    /// <summary>
    /// UnloadResource hands this same list to SysString, so a category added here is also unloaded
    /// with the scene.
    /// </summary>
    private static readonly Category[] stringIdList =
    [
        Category.Friend, Category.DigestMain, Category.D_CastTitle, Category.D_CastText, Category.D_LeadSkill,
        Category.D_LeadSkill_Text, Category.D_LinkSkili, Category.D_LinkSkill_Text, Category.D_MusicDetail, Category.D_Music,
        Category.D_Performance, Category.D_Error, Category.Event, Category.D_EventPointName,
    ];

    public DigestData.Info Info = null!;
    public DigestData.DeckInfo DeckInfo = null!;
    public DigestData.GuestInfo GuestInfo = null!;
    public DigestMainString StringData = null!;

    /// <summary>The five in the order of their slots, then the guest. Nobody when a link has led here.</summary>
    private LinkMember[] m_cast = [];

    /// <summary>
    /// Index into the satisfy points of the deck and of its members, so it has to be in range for
    /// both.
    /// </summary>
    public int m_boost { get; private set; }

    public int programId => Info.BasicInfo.programId;

    public int performanceId => Info.BasicInfo.id;

    public int masterDigestAttribute => Info.BasicInfo.attrType;

    public double getScore => DeckInfo.satisfyPoint[m_boost];

    public uint needScore => Info.Digest.Point.need;

    public uint nowScore => Info.Digest.Point.gave;

    /// <summary>
    /// The fraction of the score is cut off before the sum: with 1200.9 now, 300 given before and
    /// 1501 needed, 1200 + 300 = 1500 falls short. The sum is made in long, so two large values
    /// can't wrap around as uint.
    /// </summary>
    public bool clearFlag => (long)getScore + nowScore >= needScore;

    public double score01 => Shares.card1Point;

    public double score02 => Shares.card2Point;

    public double score03 => Shares.card3Point;

    public double score04 => Shares.card4Point;

    public double score05 => Shares.card5Point;

    /// <summary>
    /// A card id in spite of the name; character ids come from CharaIds.
    /// </summary>
    public int chr01 => CardOf(1);

    public int chr02 => CardOf(2);

    public int chr03 => CardOf(3);

    public int chr04 => CardOf(4);

    public int chr05 => CardOf(5);

    /// <summary>
    /// Slot 6 is the guest, who has a card and a name here but no score of their own among the five
    /// above.
    /// </summary>
    public int chr06 => CardOf(6);

    public string chrName01 => NameOf(1);

    public string chrName02 => NameOf(2);

    public string chrName03 => NameOf(3);

    public string chrName04 => NameOf(4);

    public string chrName05 => NameOf(5);

    public string chrName06 => NameOf(6);

    /// <summary>
    /// Null when the previous screen sent nothing under this key, or something of another type.
    /// Spoils is built from it and from the first-clear reply.
    /// </summary>
    public ItemEventInfoRootObject? performanceClear { get; private set; }

    public ItemEventInfoRootObject? performanceFirstClear { get; private set; }

    public ActSpoils Spoils { get; private set; } = null!;

    public ActAftermath Aftermath { get; } = new(TagName);

    public List<ItemInfo> getItemList => Spoils.Drops;

    public List<ItemInfo> getFirstItemList => Spoils.FirstClear;

    /// <summary>
    /// A failed act shows no treasure, even if the drop list has entries.
    /// </summary>
    public int tresureCount => clearFlag ? getItemList.Count : 0;

    public int getCoin => Spoils.Coins;

    public int itemOverFlag => Spoils.OverFlag;

    public bool IsEvent => Info.BasicInfo.IsEvent();

    public bool IsEventAnniv => Info.BasicInfo.IsEventAnniv();

    public bool IsEventSeason => Info.BasicInfo.IsEventSeason();

    public bool IsEventCamp => Info.BasicInfo.IsEventCamp();

    public bool IsRevivalEvent => Info.BasicInfo.IsRevivalEvent();

    public bool IsEventRevivalEtude => Info.BasicInfo.IsEventRevivalEtude();

    public bool HasKeepsakes => EventTraits.Of((EventKind)Info.BasicInfo.eventType).HasKeepsakes;

    /// <summary>A surprise act that the reply doesn't name is none: there would be nowhere to go.</summary>
    public bool EmergencyFlag =>
        Info.Digest.EventInfo is { emergencyOpenFlag: true, emergencyProgramId: > 0, emergencyPerformanceId: > 0 };

    /// <summary>
    /// An empty m_cast is the sign that FromNext found no act to play.
    /// </summary>
    public override AppScreen.ScreenType? Detour => m_cast.Length > 0 ? null : AppScreen.ScreenType.Acting_Main;

    /// <summary>
    /// In the order of m_cast, so the lead comes first and the guest last.
    /// </summary>
    private int[] CharaIds => Array.ConvertAll(m_cast, member => member.charId);

    /// <summary>
    /// A deck number without an entry yields a fresh object instead of an exception. The lookup is
    /// repeated at each read, so it follows the selected deck and m_boost.
    /// </summary>
    private DigestData.DeckCardSatisfyPoint Shares =>
        Info.Digest.DeckPoint.GetValueOrDefault(Info.PlayInfo.SelectedDeckNo)?.memberSatisfyPoint[m_boost] ?? new();

    /// <param name="slot">1 to 5, and 6 for the guest.</param>
    public int CardOf(int slot) => m_cast[slot - 1].cardId;

    /// <summary>The lead says something, if their voice is here.</summary>
    public void LeadSays(string cue) =>
        AppCueSheetManager.getCueSheet(SysSound.GetInGameVoice(m_cast[0].charId).cueSheetName)?.playVoice(cue);

    /// <summary>
    /// The guest's character is passed along with the five.
    /// </summary>
    public void CastFeelsOutcome() => GameRun.Current.Figures.FeelOutcome(clearFlag, CharaIds);

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // Both values must be there with the right type. Otherwise nothing at all is assigned, and
        // Info stays as it was.
        if (args?.GetValueOrDefault("digestInfo") is not DigestData.Info info
            || args.GetValueOrDefault("guestPlayerInfo") is not DigestData.GuestInfo guest)
            return;
        (Info, GuestInfo, DeckInfo) = (info, guest, info.DeckInfo[info.PlayInfo.SelectedDeckNo]);
        // From here on Info is set, which the event checks further down depend on, as they read
        // Info.BasicInfo.
        m_boost = info.PlayInfo.SelectedBoostNo;
        m_cast = LinkMember.Of(DeckInfo.deckInfo, guest);
        performanceClear = args.GetValueOrDefault("performanceClear") as ItemEventInfoRootObject;
        performanceFirstClear = args.GetValueOrDefault("performanceFirstClear") as ItemEventInfoRootObject;
        Spoils = new(performanceClear, performanceFirstClear);

        // The points before the act must already be in the hand-over. The gain is the user's
        // present total less that: 1500 now and 1200 before give 300.
        var (points, track) = (info.EventInfo, info.anniv.EventInfo);
        if (IsEvent)
        {
            points.eventPointAfter = SysUser.GetEventPoint(points.eventId);
            points.eventPointGet = points.eventPointAfter - points.eventPointBefore;
        }
        // The second counter works the same way and is looked up with the id of the same event. An
        // act can pass both checks, so this is no else branch.
        if (IsEventAnniv)
        {
            track.eventAnnivAfter = SysUser.GetTrackEventPoint(points.eventId);
            track.eventAnnivGet = track.eventAnnivAfter - track.eventAnnivBefore;
        }
    }

    public override void UnloadResource()
    {
        // The panels of the act are created under this tag, so one call covers them.
        AppTagManager.ReleaseTags(TagName);
        FluxManager.Instance?.Destroy();
        // With an empty cast this comes down to the two effect sheets, so leaving by the detour
        // works too.
        foreach (var sheet in CharaIds.Select(SysSound.GetInGameVoice).Concat([SysSound.GeResultSe(), SysSound.GetDigestSe()]))
            AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        foreach (var sheet in digestSoundDataList.Values.Select(row => row.mCueSheet).Concat(m_effectSheets))
            AppCueSheetManager.removeCueSheet(sheet);
        SysString.UnloadCategory(stringIdList);
    }

    protected override void onAwake()
    {
        // Makes just an object of that name under the scene; no component is put on it here.
        m_digestMainFluxManager = new SceneObject(nameof(DigestMainFluxManager), Object);
        Object.AddComponent<DigestMainManager>();
    }

    /// <summary>
    /// Goes by the character, not the card. Slots count from 1, hence the subtraction.
    /// </summary>
    private string NameOf(int slot) => SysString.GetCharaFullName(m_cast[slot - 1].charId);

    /// <summary>A reward.</summary>
    /// <param name="id">Of the item or card; 0 when it has none.</param>
    public sealed record ItemInfo(Sys.ItemType itemType, int id, int num);

    public sealed class DigestMainString
    {
        public DigestCampStringData DigestCamp { get; } = new();
    }

    /// <summary>How the result of a camp writes levels.</summary>
    public sealed class DigestCampStringData
    {
        /// <summary>
        /// For level 12 of 40, the 12 has the positive colour, and black returns before "/40".
        /// </summary>
        public string DialogCardLevel(int level, int maxLevel) =>
            $"{SysString.LabelColor_Positive}{level}{SysString.LabelColor_Black}/{maxLevel}";

        /// <summary>
        /// The dialog text is a pattern that takes the word for level first and the number second.
        /// </summary>
        public string DialogSkillLevel(int level) =>
            SysString.Format(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_InfoSet04), SysString.Level, level);
    }
}
