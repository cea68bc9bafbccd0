namespace K7.Game;

// These stand where the dialogs of the shop, of events, lessons, menus and the tutorial will be, and show nothing of their own:
// whoever brings a type of this name deletes its stand-in here.

public sealed class UIDialogBuy : UIDialog
{
    public void Additional()
    {
    }
}

public sealed class UIDialogBuyAndSellSet : UIDialog
{
    public void Additional(Action close, string? tagName)
    {
    }
}

public sealed class UIDialogBuyAndSellSetInfo : UIDialog
{
    public void Additional(string? tagName, int product_id)
    {
    }
}

public abstract class UIDialogRecoverBase : UIDialog
{
    public void Additional(Action? finishDel, Action? finishDel2, string? tagName)
    {
    }

    public void AdditionalEXP(Action? finishDel, string? tagName)
    {
    }
}

public sealed class UIDialogRecoverLP : UIDialogRecoverBase;

public sealed class UIDialogGetEXP : UIDialogRecoverBase;

public sealed class UIDialogRecoverSP : UIDialog
{
    public void Init(Action? finishDel, string? tagName)
    {
    }
}

public sealed class UIDialogConfirmJewel : UIDialog;

public sealed class UIDialogLPResult : UIDialog;

public sealed class UIDialogEXPResult : UIDialog;

public sealed class UIDialogSupport : UIDialog
{
    public void Additional(string? tagName)
    {
    }
}

public sealed class UIDialogVoiceSetScroll : UIDialog
{
    public void Init(string? tagName)
    {
    }
}

public sealed class UIDialogStopLesson : UIDialog;

public sealed class UIDialogLessonPartner : UIDialog;

public sealed class TutorialBirthdayMain : Component
{
    public readonly record struct Birthday(int year, int month, int day);

    public void Setup(UIDialogButton button, string? tagName)
    {
    }

    public Birthday GetBirthDay() => default;
}

public static class ActingUtil
{
    public static void RequestDestruction(Action success) => success();

    public static void RequestResume(Action success) => success();
}

public sealed class AppSceneEventTop
{
    public static void Refresh()
    {
    }
}

public sealed class UIDialogEventPtReward : UIDialog;

public sealed class UIDialogRewardList : UIDialog
{
    public void Init(int eventId, string? tagName)
    {
    }
}

public sealed class UIDialogRewardStatus : UIDialog;

public sealed class UIDialogInputPt : UIDialog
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
