using System.Globalization;

namespace K7.Game;

/// <summary>
/// The one way for features to speak to the server. Around every request it blocks the screen, lets the managers
/// compare before and after, and sorts out how it ended: the caller hears of success and of the game's own conditions;
/// the rest ends in a dialog. Main thread only.
/// </summary>
public static class SysRequest
{
    private static readonly PerGame<IRequestDialogs?> s_dialogs = new();
    private static readonly PerGame<List<IRequestWatcher>> Watchers = new(() => []);
    private static readonly PerGame<Action<bool>?> OpenOffer = new();
    private static readonly PerGame<UIDialogSimple?> m_uiDialogErrorOfferwallCallback = new();

    /// <summary>Where failures are shown.</summary>
    public static IRequestDialogs? Dialogs { get => s_dialogs.Value; set => s_dialogs.Value = value; }

    /// <summary>What the server has told the client so far.</summary>
    public static DataStore Store => ApiCommManager.Instance!.DataStoreReader;

    /// <summary>Runs a manager's hooks around every request, behind those of the others or ahead of them.</summary>
    public static void Watch(IRequestWatcher watcher, bool isFirst = false) =>
        Watchers.Value.Insert(isFirst ? 0 : Watchers.Value.Count, watcher);

    public static void Unwatch(IRequestWatcher watcher) => Watchers.Value.Remove(watcher);

    /// <param name="responseDel">Hears 200, and every status that is a condition of the game.</param>
    /// <param name="requestBody">The operation's request record; nothing for an operation that is sent without.</param>
    public static void Request(enApiType apiType, Action<enStatusCode>? responseDel, object? requestBody = null) =>
        RequestBase(apiType, responseDel, null, requestBody);

    /// <param name="onErrorDel">Hears the statuses that lead back to the title, before their dialog opens.</param>
    public static void Request(
        enApiType apiType,
        Action<enStatusCode>? responseDel,
        Action<enStatusCode>? onErrorDel,
        object? requestBody) =>
        RequestBase(apiType, responseDel, onErrorDel, requestBody);

    public static void RequestBase(
        enApiType apiType,
        Action<enStatusCode>? responseDel,
        Action<enStatusCode>? onErrorDel,
        object? requestBody)
    {
        foreach (var watcher in Watchers.Value)
            watcher.BeforeRequest(apiType);
        CardBloomManager.Instance?.BeforeRequest();
        var question = new Question(apiType);
        AppConnecting.On(question);
        ApiCommManager.Instance!.Request(apiType, result => Finish(question, responseDel, onErrorDel, result), requestBody);
    }

    /// <summary>Sends without hooks and dialogs, and never twice: the caller hears every status.</summary>
    public static void RequestNoErrorSupport(enApiType apiType, Action<enStatusCode>? responseDel, object? requestBody)
    {
        var question = new Question(apiType);
        AppConnecting.On(question);
        ApiCommManager.Instance!.Request(
            apiType,
            result =>
            {
                AppConnecting.Off(question);
                result.Retry?.Invoke(false);
                if (!result.IsDropped)
                    responseDel?.Invoke(result.StatusCode);
            },
            requestBody);
    }

    /// <summary>
    /// Gives up the request that waits for the player's Retry, if one does. Whoever takes that button away calls this, or
    /// every later request would wait for ever.
    /// </summary>
    public static void DeclineRetry()
    {
        var offer = OpenOffer.Value;
        OpenOffer.Value = null;
        offer?.Invoke(false);
    }

    /// <summary>Says that a rewarded video could not be played.</summary>
    /// <param name="closeAction">That of the call which made the dialog stays, until the home screen takes it along.</param>
    public static void ShowDialogErrorOfferwallCallback(Action? closeAction)
    {
        var dialog = m_uiDialogErrorOfferwallCallback.Value.OrNone() ?? UIDialogManager.CreateSimple(
            UIDialog.Window.Middle, UIDialog.Icon.Caution, "Watch Videos", null, UIDialog.Button.S_Mi, null, null,
            SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Close),
            _ => m_uiDialogErrorOfferwallCallback.Value!.Out(_ => closeAction?.Invoke()), null, null, App.UI.Fore, "Mypage");
        m_uiDialogErrorOfferwallCallback.Value = dialog;
        dialog.Text = "[323232FF]The video could not be played \nPlease check your internet connection";
        dialog.In();
    }

    /// <summary>Shows a failure that leads back to the title.</summary>
    internal static void OpenTop(enStatusCode status)
    {
        if (Dialogs is null)
            Log.Missing("dialog", $"back to the title, status {status}");
        Dialogs?.OpenTop(status);
    }

    /// <summary>
    /// A date as the server writes it, "2020-01-31 09:00:00", in the server's own time. The earliest date there is, if
    /// it can't be read.
    /// </summary>
    public static DateTime StringToDate(string? date) =>
        DateTime.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.None, out var read) ? read : DateTime.MinValue;

    public static string DateToString(DateTime date) => date.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>The server's time at its latest reply.</summary>
    public static DateTime LastRequestDate() => StringToDate(Store.LatestExecuteDate);

    /// <summary>Whether the home screen's last reply brought a login bonus.</summary>
    public static bool IsLoginBonus() =>
        Store.MypageMypage?.body is { u_loginbonus_rookie.login_count: not null } or { u_loginbonus.login_count: not null };

    /// <summary>Whether the home screen still offers a rewarded video today.</summary>
    public static bool IsApplovin() => Store.MypageMypage?.body is { offerwall_leave: [{ leave: not 0 }, ..] };

    private static void Finish(
        Question question,
        Action<enStatusCode>? responseDel,
        Action<enStatusCode>? onErrorDel,
        ApiCommManager.Result result)
    {
        AppConnecting.Off(question);
        if (result.IsDropped)
            return;
        var status = result.StatusCode;
        if ((int)status is >= 1 and <= 899)
            AppUser.Instance?.SaveServerTime(Store.LatestExecuteDate);
        if (status == enStatusCode.RequiredPlayerInfo)
            AppUser.SuccessHandover();
        if (status == enStatusCode.DateChanged)
            AppGlobalManager.SetInt("Mypage_Notification_Key", 0);

        if (result.Retry is { } retry)
        {
            OpenRetry(question, status, retry);
            return;
        }
        switch (status)
        {
            case enStatusCode.OK:
                foreach (var watcher in Watchers.Value)
                    watcher.AfterRequest(question.Type);
                CardBloomManager.Instance?.AfterRequest();
                responseDel?.Invoke(status);
                break;
            case enStatusCode.Unknown:
            case enStatusCode.Forbidden:
            case enStatusCode.NotFound:
            case enStatusCode.ChangeAppleJudgeEnv:
            case enStatusCode.SuspendedAccount:
            case enStatusCode.RequiredNewestVersion:
            case enStatusCode.GetNewRevision:
            case enStatusCode.DeniedDebugUserAccess:
            case enStatusCode.InvalidSignature:
            case enStatusCode.DateChanged:
            case enStatusCode.InternalServerError:
            case enStatusCode.GatewayTimeout:
            case enStatusCode.ServiceUnavailable:
            case enStatusCode.PhysicalError_RequestProcessingSuccessButError:
            case enStatusCode.PhysicalError_UnexpectedError:
            case enStatusCode.PhysicalError_RequestIdDifferenceSmall:
            case enStatusCode.ClientParseError:
                onErrorDel?.Invoke(status);
                OpenTop(status);
                break;
            case enStatusCode.CanNotConnectNetworkApplovin:
                onErrorDel?.Invoke(status);
                ShowDialogErrorOfferwallCallback(null);
                break;
            default:
                responseDel?.Invoke(status);
                break;
        }
    }

    private static void OpenRetry(Question question, enStatusCode status, Action<bool> retry)
    {
        if (Dialogs is not { } dialogs)
        {
            Log.Missing("dialog", $"retry, status {status}");
            retry(false);
            return;
        }
        OpenOffer.Value = retry;
        dialogs.OpenRetry(status, () =>
        {
            if (OpenOffer.Value != retry)
                return;
            OpenOffer.Value = null;
            AppConnecting.On(question);
            retry(true);
        });
    }

    /// <summary>Keeps the indicator on from a request to its answer, and again while it is repeated.</summary>
    private sealed class Question(enApiType type)
    {
        public enApiType Type => type;

        public override string ToString() => $"the request {type}";
    }
}
