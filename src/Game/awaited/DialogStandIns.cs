namespace K7.Game;

// These stand where the dialogs of events, lessons, menus and the tutorial will be, and say no more than that:
// whoever brings a type of this name deletes its stand-in here.

public sealed class UIDialogStopLesson : AwaitedDialog
{
    public void In(int program_id, int lesson_id) => In();
}

public sealed class UIDialogLessonPartner : AwaitedDialog;

public sealed class AppSceneEventTop
{
    public static void SceneNext(int eventId) =>
        AppSceneManager.Next(AppScreen.ScreenType.Mypage_EventTop, new KeyValuePair<string, object?>("event_id", eventId));

    public static void Refresh()
    {
    }
}

public sealed class UIDialogEventPtReward : AwaitedDialog;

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

    public void in_result() => onAfterOut?.Invoke();
}
