namespace K7.Game;

// These stand where the dialogs of events, lessons, menus and the tutorial will be, and say no more than that:
// whoever brings a type of this name deletes its stand-in here.

public sealed class AppSceneEventTop
{
    public static void SceneNext(int eventId) =>
        AppSceneManager.Next(AppScreen.ScreenType.Mypage_EventTop, new KeyValuePair<string, object?>("event_id", eventId));

    public static void Refresh()
    {
    }
}

/// <summary>Has only the plain layout so far, which the results of shows, acts and lessons need.</summary>
public sealed class UIDialogEventPtReward : UIDialog
{
    public void In(string uiText, ItemEventInfoObject info, GameObjectDelegate? finishDel = null)
    {
        var name = SysString.GetRewardItem(info.type, info.option_id, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);
        var count = SysString.GetRewardNum(info.type, info.num, info.option_id);
        ui!.GetComponent<UIDialogEventPtRewardMain>()!.SetupItem(
            (Sys.ItemType)info.type, info.option_id, $"{uiText}\n[b8405a]{name}{(count == "" ? "" : " x " + count)}[-]", TagName);
        In(finishDel);
    }
}

public sealed class UIDialogRewardList : AwaitedDialog
{
    public void Init(int eventId, string? tagName)
    {
    }
}

public sealed class UIDialogRewardStatus : AwaitedDialog;

public sealed class UIDialogInputPt : AwaitedDialog
{
    public void Init(int eventId, string? tagName)
    {
    }
}

/// <summary>Shows the points that an event got, and the rewards reached with them.</summary>
public sealed class UIDialogResult_Petit : Component
{
    public ItemEventInfoRootObject? m_infoRoot;
    public long m_event_point_before;
    public long m_event_point_after;
    public long? m_syun_bonus;
    public Action? onAfterOut;

    public void Setup(App.UI ui, string? tagName)
    {
    }

    public void In(
        long event_point_before, long event_point_after, long? syun_bonus, ItemEventInfoRootObject? infoRoot,
        Action? OnAfterOut) => OnAfterOut?.Invoke();

    public void in_result() => onAfterOut?.Invoke();
}
