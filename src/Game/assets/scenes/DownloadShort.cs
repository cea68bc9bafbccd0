using System.Collections;
using TovarLib;

namespace K7.Game;

/// <summary>
/// The start-up chain: from the server's addresses over the player and the game's tables to the catalogue of assets and
/// the few that every screen needs. Whatever the server refuses ends it in a dialog, whose way on is to begin again.
/// </summary>
public sealed class DownloadShort : Component
{
    /// <summary>What dialogs and indicators are made of, and the texts.</summary>
    private static readonly string[] LocalAssets =
    [
        "prefab/effect/cmn/eff_flick.prefab",
        "prefab/effect/cmn/eff_tap.prefab",
        "prefab/ui/dialog/DialogBase_S_Error.prefab",
        "prefab/ui/dialog/dialogtitle_icon.prefab",
        "prefab/ui/dialog/dialogconts_text.prefab",
        "Prefab/UI/Dialog/DialogBtnS_Mi.prefab",
        "Prefab/UI/Dialog/DialogBtnS_Ne_Po.prefab",
        "Prefab/UI/Dialog/DialogBtnS_Po.prefab",
        "Prefab/UI/Dialog/DialogBtnL_Po.prefab",
        "Prefab/UI/Dialog/DialogBase_M.prefab",
        "Prefab/UI/Dialog/DialogContM_Text.prefab",
        "Prefab/UI/Dialog/DialogBtnS_Mi_Po.prefab",
        "Prefab/UI/Dialog/Loading.prefab",
        "Prefab/UI/Dialog/Connecting.prefab",
        "Prefab/UI/Dialog/Collider.prefab",
        "Prefab/UI/Dialog/Download_Middle.prefab",
        "String/strings.sqlite3",
    ];

    private Routine? m_enumerator;
    private UIDialogSimple? m_dialogVerup;

    private static DataStore Store => SysRequest.Store;

    private static AppAssetManager Assets => AppResourceManager.AssetManager!;

    /// <summary>Begins again at the first step.</summary>
    public void FromJumpTop()
    {
        m_enumerator?.Stop();
        m_enumerator = Run(Chain());
    }

    protected override void Wake() => FromJumpTop();

    private IEnumerator Chain()
    {
        // A request of the pass before may still be on its way.
        while (AppConnecting.IsOn)
            yield return null;

        // The player may have travelled since.
        TimeZoneInfo.ClearCachedData();
        Uri server;
        do
        {
            if (Store.ExistNewVerApp)
            {
                inVersionUp();
                yield break;
            }
            server = ApiCommManager.Instance!.ServerUrl;
            var config = new Answer(SysRequestInfo.Config);
            yield return config;
            if (!config.IsOk)
                yield break;
        }
        while (ApiCommManager.Instance!.ServerUrl != server); // sent on to another server: ask that one

        var basic = new Answer(SysRequestInfo.Basic, enStatusCode.RequiredPlayerInfo);
        yield return basic;
        if (!basic.IsOk)
            yield break;
        if (basic.Status == enStatusCode.OK)
        {
            foreach (var request in (Action<Action<enStatusCode>>[])[SysRequestInfo.Event, SysRequestInfo.Low])
            {
                var answer = new Answer(request);
                yield return answer;
                if (!answer.IsOk)
                    yield break;
            }
            smartBeatStart();
            yield return reportCrashreport();
        }
        else
        {
            // A stranger isn't told that there is a new manifest.
            Assets.ForgetManifest();
        }

        var isUpToDate = Assets.IsManifestChecksum();
        yield return downloadManifest();
        if (!isUpToDate || AppResourceManager.IsCacheClear || !Assets.IsDownloadLocalAsset)
        {
            yield return downloadLocalAsset();
            if (DialogResourceError.IsActive)
                yield break;
            Assets.IsDownloadLocalAsset = true;
        }
        AppSceneManager.Next(AppScreen.ScreenType.DownloadShort_Wait);
    }

    private static void smartBeatStart()
    {
        if (Store.masterData.m_emergency_flag is { error_send_flag: 1 } && SmartBeatManager.Instance is null)
            AppSceneManager.Instance!.Object.AddComponent<SmartBeatManager>().OnStart();
    }

    /// <summary>Sends what went wrong in an earlier run. The report stays until a server has taken it.</summary>
    private static IEnumerator reportCrashreport()
    {
        if (!AppErrorReportManager.IsSend || AppErrorReportManager.Read() is not { } report)
            yield break;
        var answer = new Answer(del => SysRequestReport.Crashreport(del, report), isQuiet: true);
        yield return answer;
        if (answer.Status == enStatusCode.OK)
            AppErrorReportManager.Delete();
    }

    /// <summary>Ends with a catalogue in force. When one can't be used, the player decides whether to try again.</summary>
    private static IEnumerator downloadManifest()
    {
        while (true)
        {
            Assets.DownloadManifest();
            while (AppResourceManager.IsDownload)
                yield return null;
            if (!AppResourceManager.IsLocalOnly)
                yield break;
            while (DialogResourceError.IsActive)
                yield return null;
            yield return null;
        }
    }

    /// <summary>Fetches the local assets, and makes all that stands above the screens anew from them.</summary>
    private IEnumerator downloadLocalAsset()
    {
        foreach (var path in LocalAssets)
            AppSceneDownloadShortTop.Download(path);
        AppResourceManager.DownloadCacheClear(AppSceneDownloadShortTop.TagName);
        while (AppResourceManager.IsDownload)
            yield return null;
        if (DialogResourceError.IsActive)
            yield break;

        var scenes = AppSceneManager.Instance!;
        var texts = FixedStringManager.Instance!;
        AppLoading.On(this);
        scenes.DeleteSingletonAsset();
        Assets.ReleaseAll();
        AppTagManager.ReleaseTags(AppTag.Singleton);
        texts.Unload();
        AppResourceManager.CacheClear(AppSceneDownloadShortTop.TagName);
        texts.LoadDB();
        AppSceneManager.CreateStaticString();
        while (!AppSceneManager.IsStaticString)
            yield return null;
        scenes.CreateSingletonAsset();
        yield return null;
        AppLoading.Off(this);
    }

    /// <summary>Says that this version is too old. The way on leads out of the game.</summary>
    private void inVersionUp()
    {
        m_dialogVerup ??= UIDialogManager.CreateSimple(
            UIDialog.Window.Middle, UIDialog.Icon.Caution,
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_VerupTitle01),
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_VerupText01), UIDialog.Button.L_Po, null, null,
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Store), _ => ApiCommManager.Instance!.Go2Store(), null, null,
            App.UI.Overlay, AppTag.Dynamic);
        m_dialogVerup.In();
    }

    /// <summary>
    /// What a request ends with. A failure that the request's own dialog shows never gets here; the chain then waits until it
    /// begins again.
    /// </summary>
    private sealed class Answer : IWait
    {
        public Answer(Action<Action<enStatusCode>> request, enStatusCode alsoOk = enStatusCode.OK, bool isQuiet = false) =>
            request(status =>
            {
                Status = status;
                IsOk = status == enStatusCode.OK || status == alsoOk;
                if (!IsOk && !isQuiet)
                    DialogNetworkError.OpenTop(status);
            });

        public enStatusCode? Status { get; private set; }

        public bool IsOk { get; private set; }

        public bool IsDone => Status is not null;
    }
}
