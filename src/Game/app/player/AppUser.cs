namespace K7.Game;

/// <summary>
/// The server's clock as the client knows it, and the player's stamina between two replies: LP pay for lessons, SP for
/// acts, and both come back with time. All of it is reckoned when asked, and allocates nothing.
/// </summary>
public sealed class AppUser : MonoSingleton<AppUser>, IRequestWatcher
{
    private static readonly PerGame<TimeProvider> s_clock = new(() => TimeProvider.System);
    private static readonly PerGame<ILocalNotifications?> s_notifications = new();
    private static readonly PerGame<bool> s_isReview = new();
    private static readonly PerGame<bool> s_isRequiredPlayerInfo = new();
    private static readonly PerGame<string?> s_dateFriendList = new();
    private static readonly PerGame<string?> s_dateFriendAccept = new();

    /// <summary>Seconds in which one point comes back.</summary>
    public const int LpRecoveryTime = 180;

    /// <inheritdoc cref="LpRecoveryTime"/>
    public const int SpRecoveryTime = 1200;

    public const int SpMaxNum = 5;

    private const int NotificationLp = 1;
    private const int NotificationSp = 2;

    private DateTime m_LASTSERVERDATE = Now;
    private DateTime m_LASTDATETIME = Now;
    private Stamina _lp = new(0, 0, LpRecoveryTime, Now);
    private Stamina _sp = new(0, 0, SpRecoveryTime, Now);
    private int m_lastCountOfUpdatedUStatus;

    /// <summary>The device's clock.</summary>
    public static TimeProvider Clock { get => s_clock.Value; set => s_clock.Value = value; }

    /// <summary>Schedules the notes about full stamina, if anybody does.</summary>
    public static ILocalNotifications? Notifications { get => s_notifications.Value; set => s_notifications.Value = value; }

    /// <summary>
    /// The time at the server, in its own zone: all its dates are compared with this, and nothing is converted. Before
    /// the first reply it is the device's UTC, which is no server time.
    /// </summary>
    public static DateTime Date
    {
        get
        {
            if (Instance is not { } user)
                return Now;
            var seconds = (long)(Now - user.m_LASTDATETIME).TotalSeconds;
            return seconds > 0 ? user.m_LASTSERVERDATE.AddSeconds(seconds) : user.m_LASTSERVERDATE;
        }
    }

    public static int Lp => Instance?._lp.PointsAt(Now, LpMax) ?? 0;

    public static int LpMax
    {
        get
        {
            var rank = Rank;
            foreach (var row in SysRequest.Store.masterData.m_player_rank ?? [])
                if (row.player_rank == rank)
                    return row.lp_max;
            return 0;
        }
    }

    /// <summary>Seconds until the next point.</summary>
    public static int Lp_remainingTime => Instance?._lp.SecondsToNext(Now) ?? 0;

    /// <summary>Seconds until all points are back.</summary>
    public static int GetFullTimeLp => Instance?._lp.SecondsToFull(Now, LpMax) ?? 0;

    public static int Sp => Instance?._sp.PointsAt(Now, SpMax) ?? 0;

    public static int SpMax => SpMaxNum;

    public static int Sp_remainingTime => Instance?._sp.SecondsToNext(Now) ?? 0;

    public static int GetFullTimeSp => Instance?._sp.SecondsToFull(Now, SpMax) ?? 0;

    public static int Rank => SysRequest.Store.userData.u_status?.player_rank ?? 0;

    /// <summary>The highest rank there is.</summary>
    public static int RankMax => SysRequest.Store.masterData.m_player_rank is [.., var last] ? last.player_rank : 0;

    /// <summary>Whether the guided tour that follows the main tutorial is still to be taken.</summary>
    public static bool IsReview { get => s_isReview.Value; set => s_isReview.Value = value; }

    /// <summary>Whether the server does not know the player yet, so that he has to register.</summary>
    public static bool IsRequiredPlayerInfo { get => s_isRequiredPlayerInfo.Value; set => s_isRequiredPlayerInfo.Value = value; }

    /// <summary>The server's mark of the friend list last received; sent back when the player has read it.</summary>
    public static string? DateFriendList { get => s_dateFriendList.Value; set => s_dateFriendList.Value = value; }

    /// <summary>The same for the friend requests received.</summary>
    public static string? DateFriendAccept { get => s_dateFriendAccept.Value; set => s_dateFriendAccept.Value = value; }

    private static DateTime Now => Clock.GetUtcNow().UtcDateTime;

    /// <summary>Forgets what the device keeps about the player before: another one takes over.</summary>
    public static void SuccessHandover()
    {
        AppSceneEventAnnivMain.DeleteStepSaveData();
        AppSaveDataManager.SetInt(SysOption.localKeyJukebox1, 0);
        AppSaveDataManager.SetInt(SysOption.localKeyJukebox2, 0);
        AppSaveDataManager.SetInt(SysOption.localKeyJukebox3, 0);
        AppSaveDataManager.SetInt("KEYUPDATELOBIICON", 0);
        AppSaveDataManager.SetInt("KEYUPDATELOBINAME", 0);
        AppSaveDataManager.SetInt(SysOption.localKeyTitleScreen, SysOption.optionTitleScreenInit);
        AppSaveDataManager.DeleteInt("OutingMap_SelectedOutingSpot");
        AppSaveDataManager.DeleteInt("OutingMap_AccessedOutingEvent");
        AppSaveDataManager.DeleteInt(AppSceneMypage.MypageMain_SAVEDATA_BLODID);
        AppSaveDataManager.Save();
    }

    /// <summary>Screens call this when they have changed the stamina. It is reckoned when asked, so nothing is to do.</summary>
    public static void RefreshStatus()
    {
    }

    /// <summary>Sets the clock by a reply. The same second twice leaves it running from the first.</summary>
    public void SaveServerTime(string date)
    {
        var served = SysRequest.StringToDate(date);
        if (served == DateTime.MinValue || served == m_LASTSERVERDATE)
            return;
        m_LASTSERVERDATE = served;
        m_LASTDATETIME = Now;
    }

    /// <summary>Takes over the stamina when a reply has brought it.</summary>
    public void AfterRequest(enApiType apiType)
    {
        var count = SysRequest.Store.CountOfUpdatedUStatus;
        if (count == m_lastCountOfUpdatedUStatus)
            return;
        m_lastCountOfUpdatedUStatus = count;
        updateLp();
        updateSp();
    }

    public void updateLp()
    {
        if (SysRequest.Store.userData.u_status is { } status)
            _lp = new Stamina(status.lp, status.lp_next_recovery_time, LpRecoveryTime, Now);
        LocalPush_lp();
    }

    public void updateSp()
    {
        if (SysRequest.Store.userData.u_status is { } status)
            _sp = new Stamina(status.sp, status.sp_next_recovery_time, SpRecoveryTime, Now);
        localPush_sp();
    }

    /// <summary>Plans the note that LP are full, in place of the one planned before.</summary>
    public void LocalPush_lp() => Plan(NotificationLp, GetFullTimeLp);

    private void localPush_sp() => Plan(NotificationSp, GetFullTimeSp);

    protected override void onAwake()
    {
        IsReview = IsRequiredPlayerInfo = false;
        DateFriendList = DateFriendAccept = null;
        SysRequest.Watch(this);
    }

    protected override void onDestroy() => SysRequest.Unwatch(this);

    private static void Plan(int notification, int seconds)
    {
        Notifications?.LocalPushCancel(notification);
        if (seconds > 0)
            Notifications?.LocalPushReservation(seconds, notification);
    }
}
