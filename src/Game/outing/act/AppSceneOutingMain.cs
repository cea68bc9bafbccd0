/*
 * Holds what one act at an outing's spot was given and has yielded, for the managers that play it
 * and tell its results. Next packs the act, the guest and the rewards into named arguments, and
 * FromNext unpacks them into the properties. onAwake hangs the two managers on the scene's object,
 * UpdateStart sets the play going, and UnloadResource gives back strings, cue sheets and tagged
 * assets. Properties that read the act or the event need FromNext to have accepted its arguments;
 * otherwise Detour names another screen.
 */
using Category = K7.Game.FixedStringAppCategory.ID;
using ItemInfo = K7.Game.AppSceneDigestMain.ItemInfo;

namespace K7.Game;

/// <summary>
/// The scene of an act at one of an outing's spots. The server has settled it at its start; here it is played and its results
/// are told. This part takes what the choice of the cast hands over, and gives all back at the end.
/// </summary>
public sealed partial class AppSceneOutingMain : AppScene<AppSceneOutingMain>
{
    public const string TagName = "OutingMain", Templates = "Prefab/UI/OutingMain/";

    private static readonly Category[] Categories =
        [Category.DigestMain, Category.Friend, Category.OutingMain, Category.Event, Category.D_LinkSkili, Category.D_Error];

    /// <summary>The five in the order of their slots, then the guest. Nobody when a link has led here.</summary>
    private LinkMember[] m_cast = [];
    private MEventObject m_event = null!;
    private SceneObject m_outingMainSequence = null!;

    public DigestData.Info DigestInfo { get; private set; } = null!;

    public DigestData.GuestInfo GuestInfo { get; private set; } = null!;

    public DigestData.DeckInfo digestDataDeckInfo => DigestInfo.DeckInfo[DigestInfo.PlayInfo.SelectedDeckNo];

    public ActSpoils Spoils { get; private set; } = null!;

    public ActAftermath Aftermath { get; } = new(TagName);

    public List<ItemInfo> getItemList => Spoils.Drops;

    public List<ItemInfo> getFirstItemList => Spoils.FirstClear;

    public int GetCoin => Spoils.Coins;

    public bool ItemOverFlag => Spoils.OverFlag == 1;

    public int TresureCount { get; private set; }

    public bool IsEventEnd => m_event.event_ed_flag == 1;

    /// <summary>Of the spot's timeline, in frames.</summary>
    public int spotLength { get; set; }

    /// <summary>
    /// An empty cast means that FromNext has accepted nothing, so it alone decides whether the
    /// scene may stay. Null stands for no detour.
    /// </summary>
    public override AppScreen.ScreenType? Detour => m_cast.Length > 0 ? null : AppScreen.ScreenType.Acting_Event;

    /// <summary>
    /// Needs a filled cast, for an empty one has no first slot.
    /// </summary>
    public int Lead => m_cast[0].cardId;

    /// <summary>
    /// An event without a map counts as map 0.
    /// </summary>
    private int m_outingMapId => m_event.outing_map_id ?? 0;

    private int SpotId => DigestInfo.Digest.OutingInfo.spot_id;

    private int[] CharaIds => Array.ConvertAll(m_cast, member => member.charId);

    /// <summary>
    /// The keys must be spelt as FromNext reads them. A wrong one raises no error there: the act is
    /// refused, or a reward is taken as missing.
    /// </summary>
    public static void Next(
        DigestData.Info info, DigestData.GuestInfo guest, ItemEventInfoRootObject? clear, ItemEventInfoRootObject? firstClear) =>
        AppSceneManager.Next(
            AppScreen.ScreenType.Acting_Outing_Game,
            new("digestInfo", info), new("guestPlayerInfo", guest),
            new("outingClear", clear), new("outingFirstClear", firstClear));

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // Nothing is stored until the screen, the act, the guest and the event have all been
        // found, so a refusal changes nothing.
        if (screen != AppScreen.ScreenType.Acting_Outing_Game || args?.GetValueOrDefault("digestInfo") is not DigestData.Info info
            || args.GetValueOrDefault("guestPlayerInfo") is not DigestData.GuestInfo guest
            || SysMaster.GetEventObjectPassEventId(info.EventInfo.eventId) is not { } outing)
            return;
        (DigestInfo, GuestInfo, m_event) = (info, guest, outing);
        // Must follow the assignment above, because the deck is looked up through DigestInfo.
        m_cast = LinkMember.Of(digestDataDeckInfo.deckInfo, guest);
        Spoils = new(
            args.GetValueOrDefault("outingClear") as ItemEventInfoRootObject,
            args.GetValueOrDefault("outingFirstClear") as ItemEventInfoRootObject);
        // The points won are derived here: 1200 before and 1500 after make 300.
        info.EventInfo.eventPointGet = info.EventInfo.eventPointAfter - info.EventInfo.eventPointBefore;
    }

    public override void UpdateStart() => GetComponent<OutingMainManager>()!.OnStart();

    public override void UnloadResource()
    {
        SysString.UnloadCategory(Categories);
        foreach (var sheet in new[] { SysSound.GetDigestSe(), SysSound.GeResultSe(), SysSound.GetOutingSe() })
            AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        AppTagManager.ReleaseTags(TagName);
    }

    protected override void onAwake()
    {
        Object.AddComponent<OutingMainManager>();
        Object.AddComponent<OutingCtrlManager>();
        m_outingMainSequence = AppUIManager.CreateInstance((SceneObject?)null, Object, TagName);
        m_outingMainSequence.Name = "OutingMainSequence";
    }
}
