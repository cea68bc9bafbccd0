/*
 * Keeps a vote's two overlays alive across screens and moves them in and out as the player goes.
 * Download has to come before Init, which makes the holder, fills both overlays and shows the date
 * alone. ChangeScene then looks at the next screen: the points join on the voting screens, leave
 * again on the event's page, and on any other screen both go and the menu is unloaded.
 */
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// What stays above the three screens of a vote: its end date, and the points that are left to give. It belongs to none of them,
/// and goes when the player leaves all three.
/// </summary>
public sealed class EventStaticMenu : MonoSingleton<EventStaticMenu>
{
    public const string TagName = "EventStaticMenu";

    private const string PathEventVoteInfoData = "Prefab/UI/Event/Event_Vote_InfoDate.prefab";
    private const string PathEventVoteInfoPt = "Prefab/UI/Event/Event_Vote_InfoPt.prefab";

    private EventVoteInfoDateManager m_infoDate = null!;
    private EventVoteInfoPtManager m_infoPt = null!;
    /// <summary>
    /// These two flags hold the last order given to each overlay. They are separate because the
    /// points leave on the event's page while the date stays.
    /// </summary>
    private bool m_isInfoDateInAnim;
    private bool m_isInfoPtInAnim;

    /// <summary>Whether one of the two voting screens has been entered.</summary>
    private bool m_isInit;

    private int m_eventId;

    public static void Download() => SysDownload.Download([PathEventVoteInfoData, PathEventVoteInfoPt], TagName);

    /// <summary>Makes the overlays, unless they are there or the event is no vote.</summary>
    public static void Init(int eventId)
    {
        // An unknown event gives null, which fails the pattern too, so nothing is made for it.
        if (Instance is not null || SysMaster.GetEventObjectPassEventId(eventId) is not { Kind: EventKind.Vote })
            return;
        var holder = new SceneObject(TagName, AppUIManager.Instance!.Object);
        AppTag.Attach(holder, TagName);
        // The Init calls below use the overlays that onAwake creates, so onAwake must have run by
        // the time AddComponent returns.
        var menu = holder.AddComponent<EventStaticMenu>();
        menu.m_eventId = eventId;
        menu.VoteInfoDateInit();
        menu.VoteInfoPtInit();
        menu.VoteInfoDateIn(null);
    }

    public static void UnloadResource()
    {
        // Read before the release, since the holder carries the same tag. Without a menu, only the
        // tag is released.
        var menu = Instance;
        AppTagManager.ReleaseTags(TagName);
        menu.OrNone()?.Object.Destroy();
    }

    public void ChangeScene()
    {
        switch (AppSceneManager.NextScreen)
        {
            case ScreenType.Mypage_EventTop:
                // Before a voting screen has been entered the points were never shown, so there is
                // nothing to send out.
                if (m_isInit)
                    VoteInfoPtOut(null);
                break;
            case ScreenType.Mypage_EventVoteChrSelect or ScreenType.Mypage_EventVoteChrMain:
                m_isInit = true;
                VoteInfoDateIn(null);
                // Comes before the overlay moves in, so that it appears with the current number.
                VoteInfoPtUpdate();
                VoteInfoPtIn(null);
                break;
            default:
                VoteInfoDateOut(null);
                // Unloading waits for the points overlay alone. The menu may be gone by the time
                // the callback runs, hence the second look at Instance.
                VoteInfoPtOut(() =>
                {
                    if (Instance is not null)
                        UnloadResource();
                });
                break;
        }
    }

    public void VoteInfoDateIn(Action? finishDel)
    {
        // Plays the entrance only if the overlay is out. Init plays In, for example, and the
        // change to a voting screen then plays On, so the date doesn't enter twice.
        m_infoDate.AnimCtrl(
            m_isInfoDateInAnim ? EventVoteInfoDateManager.AnimState.On : EventVoteInfoDateManager.AnimState.In, finishDel);
        m_isInfoDateInAnim = true;
    }

    public void VoteInfoDateOut(Action? finishDel)
    {
        // An overlay that is already out gets Off instead of a second exit; finishDel is passed on
        // either way.
        m_infoDate.AnimCtrl(
            m_isInfoDateInAnim ? EventVoteInfoDateManager.AnimState.Out : EventVoteInfoDateManager.AnimState.Off, finishDel);
        m_isInfoDateInAnim = false;
    }

    public void VoteInfoPtIn(Action? finishDel)
    {
        m_infoPt.AnimCtrl(
            m_isInfoPtInAnim ? EventVoteInfoPtManager.AnimState.On : EventVoteInfoPtManager.AnimState.In, finishDel);
        m_isInfoPtInAnim = true;
    }

    public void VoteInfoPtOut(Action? finishDel)
    {
        m_infoPt.AnimCtrl(
            m_isInfoPtInAnim ? EventVoteInfoPtManager.AnimState.Out : EventVoteInfoPtManager.AnimState.Off, finishDel);
        m_isInfoPtInAnim = false;
    }

    public void VoteInfoPtUpdate() => m_infoPt.VoteEventPointUpdate();

    public void VoteInfoDateInit() =>
        m_infoDate.Set(SysRequest.StringToDate(SysMaster.GetEventObjectPassEventId(m_eventId)?.event_ed_date));

    public void VoteInfoPtInit() => m_infoPt.Init(m_eventId);

    protected override void onAwake()
    {
        m_infoDate = Create(PathEventVoteInfoData).GetComponent<EventVoteInfoDateManager>()!;
        m_infoPt = Create(PathEventVoteInfoPt).GetComponent<EventVoteInfoPtManager>()!;
    }

    private static SceneObject Create(string path) => AppUIManager.CreateInstance(path, App.UI.Footer, TagName);
}
