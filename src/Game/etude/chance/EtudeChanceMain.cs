using System.Collections;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The chance bonus: five cards are dealt, the player may change any of them once, and equal ones pay. The server has dealt them
/// and decides all that follows.
/// </summary>
public sealed class EtudeChanceMain : Component
{
    public const string PathReward = "Prefab/UI/EtudeMain/EtudeMain_Chance_Reward.prefab";
    public const string PathResult = "Prefab/UI/EtudeMain/EtudeMain_Chance_Result.prefab";

    private const int Cards = 5;
    private const float ShineTime = 0.95f, RewardTime = 1;

    [Authored] private SceneObject m_dialog = null!;
    [Authored] private EtudeChanceCardIconGroup m_icons = null!;
    [Authored] private CommonButton m_btnChange = null!;
    [Authored] private Sprite m_btnSprite = null!;
    private int m_eventId;
    private string m_tagName = "";
    private EtudeChanceResultMain? m_result;
    private Action? m_onPressUpFunc;

    /// <summary>Whether the etude's reply has cards that fit the table. Without them there is no bonus to play.</summary>
    public static bool CanBeDealt => AppSceneEtudeMain.EtudeStart?.body?.tipping_chara_icon_list is { Length: Cards };

    /// <summary>The answer to the change.</summary>
    public static Api.Tipping.Change.Response.Main? Reply => SysRequest.Store.TippingChange?.body;

    public static EtudeChanceSoundManager.SEData? Sounds => EtudeChanceSoundManager.Instance?.SE;

    public static string[] DownloadPaths() =>
    [
        PathReward, PathResult, .. EtudeChanceCardIconGroup.DownloadPaths(), .. EtudeChanceDialogManager.DownloadPaths(),
        .. EtudeChanceResultMain.DownloadPaths(), .. EtudeChanceSoundManager.DownloadPaths(),
    ];

    public void In(int eventId, EtudeChanceTutorialSub tutorial, string tagName, Action finish)
    {
        (m_eventId, m_tagName) = (eventId, tagName);
        EtudeChanceSoundManager.Instance!.Regist();
        if (TouchManager.Instance is null)
            Object.AddComponent<TouchManager>();
        m_icons.Setting(this, (_, _) => m_btnSprite.SpriteName = m_icons.Marks.ExsitChange ? "ChanceBtn_01" : "ChanceBtn_02");
        Run(Play(tutorial, finish));
    }

    public void Unload()
    {
        m_result?.Unload();
        EtudeChanceSoundManager.Instance?.Remove();
    }

    protected override void Wake() => Object.AddComponent<EtudeChanceSoundManager>();

    private IEnumerator Play(EtudeChanceTutorialSub tutorial, Action finish)
    {
        var before = new EventPoint(m_eventId);
        AppUICollider.On(this);
        yield return m_dialog.Moving("In");
        yield return Deal(all: true);
        AppUICollider.Off(this);
        yield return Wait.For(tutorial.In);
        AppUICollider.ForceOff();

        // They come later, but made only then they would hold up the shower of coins.
        foreach (var path in (string[])[PathReward, PathResult])
            AppResourceManager.LoadAsync<SceneObject>(null, path, m_tagName);
        Run(OfferChange());
        yield return Wait.For(pressed => m_btnChange.SetDelegate(_ => Change(pressed)));
        yield return DownloadIcons(Reply?.tipping_list);
        yield return DownloadIcons(Reply?.event_point_achievement);
        yield return Wait.For(m_icons.Out);
        yield return Deal(all: false);
        AppUICollider.ForceOff();
        m_icons.iconShine();
        yield return Wait.Seconds(ShineTime);

        yield return Wait.For(Create<EtudeChanceRewardMain>(PathReward, App.UI.Main).In);
        yield return Wait.Seconds(RewardTime);
        yield return ShowResult(before);
        var rewards = new EtudeChanceDialogManager(m_tagName).Achivement;
        rewards.EventId = m_eventId;
        yield return Wait.For(rewards.In);
        TouchManager.Instance?.OnPress -= OnPress;
        finish();
    }

    /// <summary>The marked cards come face down and are turned.</summary>
    private IEnumerator Deal(bool all)
    {
        yield return Wait.For(done => Run(m_icons.InContinue(done, all)));
        yield return Wait.For(m_icons.Open);
    }

    /// <summary>The cards can be changed only once, so nobody who still taps to hurry the deal shall be done with them.</summary>
    private IEnumerator OfferChange()
    {
        m_btnChange.SetAvailable(false);
        var calm = InputRouter.Current.Calm();
        yield return Wait.Until(() => calm.IsDone || m_icons.Marks.ExsitChange);
        m_btnChange.SetAvailable(true);
    }

    private void Change(Action answered)
    {
        AppUICollider.On(this);
        m_btnChange.SetAvailable(false);
        m_icons.Disable();
        TouchManager.Instance?.OnPress += OnPress;
        SysRequestTipping.Change(m_eventId, m_icons.Marks.Bit, DialogNetworkError.OrTop(answered));
    }

    /// <summary>An icon that there is no asset for is done, too.</summary>
    private IWait DownloadIcons(ItemEventInfoRootObject? goods)
    {
        var requests = (goods?.item_event_info ?? []).Select(item => SysPath.GetIcon(item.type, item.option_id))
            .Where(path => path != "").Select(path => AppResourceManager.Download(path, m_tagName)).ToArray();
        return Wait.Until(() => Array.TrueForAll(requests, request => request.IsDone));
    }

    private IEnumerator ShowResult(EventPoint point)
    {
        var result = m_result = Create<EtudeChanceResultMain>(PathResult, App.UI.Footer)
            .SetTotalPoint(point.TotalPrev, point.TotalNow, point.TotalDiff)
            .SetOwnPoint(point.OwnPrev, point.OwnNow, point.OwnDiff)
            .SetItem(Reply?.tipping_list?.item_event_info, m_tagName);
        m_onPressUpFunc = result.DoForceEnd;
        yield return Wait.For(result.Run);
        m_onPressUpFunc = null;
    }

    private void OnPress(TouchManager.TouchData data, SceneObject target, bool pressed)
    {
        if (pressed)
            return;
        (var released, m_onPressUpFunc) = (m_onPressUpFunc, null);
        released?.Invoke();
    }

    private T Create<T>(string path, App.UI layer) where T : class =>
        AppUIManager.CreateInstance(path, layer, m_tagName).GetComponent<T>()!;

    /// <summary>An event's points when this was made, and since.</summary>
    private sealed class EventPoint(int eventId)
    {
        public long TotalPrev { get; } = SysUser.GetEventPoint(eventId);

        public long OwnPrev { get; } = SysUser.GetRemainingEventPoint(eventId);

        public long TotalNow => SysUser.GetEventPoint(eventId);

        public long OwnNow => SysUser.GetRemainingEventPoint(eventId);

        public int TotalDiff => (int)(TotalNow - TotalPrev);

        public int OwnDiff => (int)(OwnNow - OwnPrev);
    }
}
