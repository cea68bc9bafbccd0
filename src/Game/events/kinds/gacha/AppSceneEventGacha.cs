/*
 * Runs the screen of an event's three prize boxes and holds what its page and capsules share: the
 * prize lists, the points, the costs and the limits of a draw. DownloadResource fetches sounds,
 * prefabs and prize pictures; Init then sorts the prizes, creates the capsules and the page, and
 * UpdateStart starts the page's motion. Counts and costs are read from the user's data at each
 * call, while the prize lists stay as they are until a box is refilled through
 * allDudiduvSheetOverwrite.
 */
using System.Collections;
using K7.Engine.Graphics;
using Box = K7.Game.Sys.DudiduvBox;

namespace K7.Game;

/// <summary>The prize boxes of an etude: three stocks of capsules that the player empties with the event's points.</summary>
public sealed class AppSceneEventGacha : MenuScene<AppSceneEventGacha>
{
    public const string TagName = "EventGacha";
    public const int PRESENTBOX_LIMIT = 500;
    public const string GACHA_MAIN_PATH = "Prefab/UI/Event/Event_Gacha.prefab";
    public const string GACHA_ITEM_PATH = "Prefab/UI/Event/Event_Gacha_Item.prefab";
    public const string GACHA_RESULT_DIALOG_PATH = "Prefab/UI/Event/DialogContW_GachaResult.prefab";
    public const string GACHA_CAPSULE_PATH = "Prefab/3D/Gacha/Gacha_Capsule.prefab";
    public const string GACHA_CAPSULE_SET_PATH = "Prefab/3D/Gacha/Gacha_CapsuleSet.prefab";
    public const string GACHA_CAPSULE_FILTER_PATH = "Prefab/3D/Gacha/Gacha_Filter.prefab";

    private const string KeyEventId = "event_id";

    public static readonly Box[] Boxes = [Box.Red, Box.Blue, Box.Yellow];

    /// <summary>
    /// Filled by Init for each of the boxes; SheetOf throws if it is asked before that.
    /// </summary>
    private readonly Dictionary<Box, EventGachaSheet> m_sheets = [];

    public enum PlayType
    {
        Singular = 1,
        Multiple,
    }

    /// <summary>The answer to the last draw.</summary>
    public static Api.Scout.Dudiduv.Response.Main? ScoutDudiduv => SysRequest.Store.ScoutDudiduv?.body;

    public int eventId { get; private set; }

    /// <summary>The last draw emptied the last of the three boxes, and the page doesn't show the new ones yet.</summary>
    public bool boxAllCompleteFlag { get; set; }

    public EventGachaMain main { get; private set; } = null!;

    public EventGachaCapsuleSingle capsuleSingle { get; private set; } = null!;

    public EventGachaCapsuleMulti capsuleMulti { get; private set; } = null!;

    public SceneObject capsuleFilter { get; private set; } = null!;

    public long Points => SysUser.GetRemainingEventPoint(eventId);

    /// <summary>
    /// The red box stands for all three: an event without a row for it has no boxes to show.
    /// </summary>
    public override AppScreen.ScreenType? Detour =>
        SysMaster.GetEventDudiduvObject(eventId, Box.Red) is null ? AppScreen.ScreenType.Mypage_Top : null;

    protected override string Tag => TagName;

    protected override FixedStringAppCategory.ID[] Texts { get; } = [FixedStringAppCategory.ID.Event];

    public static void SceneNext(int eventId) =>
        AppSceneManager.Next(AppScreen.ScreenType.Mypage_EventGacha, new KeyValuePair<string, object?>(KeyEventId, eventId));

    public static string NameOf(Box box) => SysString.GetEvent(box switch
    {
        Box.Blue => FixedStringAppStringEvent.ID.Ev_Box_Blue,
        Box.Yellow => FixedStringAppStringEvent.ID.Ev_Box_Yellow,
        _ => FixedStringAppStringEvent.ID.Ev_Box_Red,
    });

    /// <summary>
    /// Gives null for a prize without an icon path, the same case in which DownloadResource fetches
    /// nothing.
    /// </summary>
    public static Texture? PictureOf(ItemEventInfoObject prize) =>
        SysPath.GetIcon(prize.type, prize.option_id) is { Length: > 0 } path
            ? AppResourceManager.Load<Texture>(path, TagName)
            : null;

    public static string QuantityOf(ItemEventInfoObject prize) =>
        SysString.Format(SysString.GetCommon(FixedStringAppStringCmn.ID.Quantity), prize.num);

    /// <summary>Writes on a prize's picture how many there are.</summary>
    public static void ShowQuantity(Label label, ItemEventInfoObject prize)
    {
        label.Text = QuantityOf(prize);
        GoodsIcon.PlaceCount(label, prize.type);
    }

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        eventId = EventScreen.Argument(args, KeyEventId);

    public override void FromBack(int enumId) => eventId = enumId;

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download(SysSound.GetDudiduvSe(), TagName);
        SysDownload.Download(
        [
            GACHA_MAIN_PATH, GACHA_ITEM_PATH, GACHA_RESULT_DIALOG_PATH,
            GACHA_CAPSULE_PATH, GACHA_CAPSULE_SET_PATH, GACHA_CAPSULE_FILTER_PATH,
        ], TagName);
        // Only this event's prizes are fetched, and a missing table counts as an empty one.
        foreach (var row in (SysMaster.Instance.m_event_dudiduv_sheet ?? []).Where(row => row.event_id == eventId))
        {
            var prize = EventGachaSheet.PrizeOf(row);
            // Music and event stories aren't provided for as prizes here, so such a row is
            // reported and no picture is fetched for it.
            if ((Sys.ItemType)prize.type is Sys.ItemType.Music or Sys.ItemType.EventStory)
                App.AssertFatal("未設定"); // not set
            else if (SysPath.GetIcon(prize.type, prize.option_id) is { Length: > 0 } path)
                SysDownload.Download(path, TagName);
        }
        yield break;
    }

    public override IEnumerator Init()
    {
        // Whoever comes back here needs the event.
        StaticMenu.Instance?.AddBack(eventId);
        yield return LoadTexts();
        // The sounds are registered here under the tag they were downloaded with, and
        // UnloadResource takes them out again.
        AppCueSheetManager.addCueSheetList(SysSound.GetDudiduvSe());
        foreach (var box in Boxes)
            m_sheets[box] = EventGachaSheet.dudiduvSheetSort(eventId, box);
        yield return null;

        capsuleSingle = CreateOverPage(GACHA_CAPSULE_PATH).GetComponent<EventGachaCapsuleSingle>()!;
        capsuleMulti = CreateOverPage(GACHA_CAPSULE_SET_PATH).GetComponent<EventGachaCapsuleMulti>()!;
        capsuleFilter = CreateOverPage(GACHA_CAPSULE_FILTER_PATH);
        // Needs the two capsules and the filter created above. They lie over the page, so they are
        // switched off until a draw uses them.
        PutCapsulesAway();
        main = CreateScreen<EventGachaMain>(GACHA_MAIN_PATH);
        main.OnAwake();
        yield return null;
    }

    public override void UpdateStart() => main.StartAnimation();

    public override void UnloadResource()
    {
        // Comes before the base class unloads the scene's resources, as the sounds are among those
        // downloaded under its tag.
        AppCueSheetManager.removeCueSheet(SysSound.GetDudiduvSe().cueSheetName);
        base.UnloadResource();
    }

    /// <summary>The box's prizes as the page lists them.</summary>
    public EventGachaSheet SheetOf(Box box) => m_sheets[box];

    /// <summary>
    /// Replaces the page's list for one box with that of the refilled box; the other two stay as
    /// they are.
    /// </summary>
    public void allDudiduvSheetOverwrite(Box box) => m_sheets[box] = EventGachaSheet.Refilled(eventId, box);

    public void PutCapsulesAway()
    {
        // Only the colliders of the capsules are switched off, whereas the filter is deactivated
        // as a whole.
        capsuleSingle.capsuleColider.Enabled = capsuleMulti.capsuleSetColider.Enabled = false;
        capsuleFilter.SetActive(false);
    }

    /// <summary>
    /// Counts the single prizes still in the box, not the kinds. PlayGachaFlag asks for at least 1
    /// for a single draw and 2 for a multiple one.
    /// </summary>
    public int CopiesLeft(Box box) => SysUser.GetPlayGachaCount(eventId, box);

    /// <summary>
    /// Depends on what has been drawn from the box so far, so it has to be asked again after each
    /// draw. A box without a row costs 0, which PlayGachaFlag takes as not playable.
    /// </summary>
    public long CostOf(Box box, PlayType playType) => SysMaster.GetEventDudiduvObject(eventId, box) is { } kind
        ? SysUser.GetEventDudiduvConsumePoint(
            kind, SysUser.GetEventDudiduvObjectList(eventId, box), eventId, box, playType == PlayType.Singular)
        : 0;

    /// <summary>Whether there are prizes and points enough for the draw.</summary>
    public bool PlayGachaFlag(Box box, PlayType playType) =>
        CopiesLeft(box) >= (playType == PlayType.Singular ? 1 : 2) && CostOf(box, playType) is > 0 and var cost && Points >= cost;

    /// <summary>Whether the draw could bring more presents than their box shows.</summary>
    public bool PresentBoxLimitedFlag(PlayType playType, Box box)
    {
        // A multiple draw brings as many as points and remaining prizes allow, worked out by
        // PrizeBoxes. A single draw, or a box without a row, counts as 1.
        var coming = playType == PlayType.Multiple && SysMaster.GetEventDudiduvObject(eventId, box) is { } kind
            ? PrizeBoxes.Several(kind, filling: 1, Points, CopiesLeft(box))
            : 1;
        // The limit itself may be reached: 495 presents and 5 coming make 500 and pass, 6 coming
        // make 501 and don't. Without an announcement the present box counts as empty.
        return (SysUser.Instance.u_mypage_announce?.box_count ?? 0) + coming > PRESENTBOX_LIMIT;
    }

    /// <summary>
    /// The dialogs sit on the scene's own object, so they are there before Init creates the page.
    /// </summary>
    protected override void onAwake() => Object.AddComponent<EventGachaDialogManager>();

    /// <summary>
    /// The capsules and the filter go to the footer's layer and not into the page, which Init
    /// creates separately.
    /// </summary>
    private static SceneObject CreateOverPage(string path) => AppUIManager.CreateInstance(path, App.UI.Footer, TagName);
}
