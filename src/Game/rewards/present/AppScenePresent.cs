/*
 * Loads the present box, builds its screen and owns the navigator's voice. DownloadResource waits
 * until the box has arrived or was refused, Init then creates PresentMain and the title bar, and
 * UpdateStart starts it. IsResourceError is the switch between these steps: once it is set, Init
 * builds nothing and Main stays null. UnloadResource gives back the voice, the tagged resources
 * and the texts.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>The present box. It is fetched before the screen shows, and always opens on the box's tab.</summary>
public sealed class AppScenePresent : AppScene<AppScenePresent>
{
    public const string TagName = "Present";

    public static readonly Category[] StringCategory = [Category.Present, Category.D_Music, Category.Event, Category.D_Event];

    public PresentMain? Main { get; private set; }
    public VoiceNavi Navi { get; } = new();
    /// <summary>
    /// Created at first use and then kept, so the download and the screen work on the same data.
    /// </summary>
    public PresentData Data => field ??= new PresentData(this, TagName);
    public bool IsResourceError { get; private set; }

    public static AppResourceManager.Request Download(string path, Action<string>? finish) =>
        AppResourceManager.Download(path, TagName, finish);

    public override IEnumerator DownloadResource()
    {
        AppBgmManager.MusicDownload();
        SysDownload.Download(Navi.Paths, TagName);
        var isReady = false;
        Data.UpdateBox(() => isReady = true, error);
        // After a refusal the scene must still get through its steps, or the dialog's way to the top would wait for ever.
        yield return Wait.Until(() => isReady || IsResourceError);
    }

    public override IEnumerator Init()
    {
        if (IsResourceError)
            yield break;
        StaticMenu.Instance!.AddBack(1);
        // The title texts below come from these categories, so they must be loaded first.
        yield return SysString.LoadCategory(StringCategory);
        StaticMenu.Instance.SetTitleBarText(
            PresentString.Get(TextId.Pr_Title01), PresentString.Get(TextId.Pr_Title01_FlowText01),
            PresentString.Get(TextId.Pr_Title01_FlowText02), PresentString.Get(TextId.Pr_Title01_FlowText03));
        Main = AppUIManager.CreateInstance(PresentData.PathMain, App.UI.Main, TagName).GetComponent<PresentMain>()!;
        // Needs Main, so it can only be set once the instance exists.
        StaticMenu.SetLeaving(Main.Out);
        Main.onAwake();
        yield return null;
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
    }

    public override void UpdateStart()
    {
        // After a refusal Main is null, and this check is what keeps it from being used.
        if (!IsResourceError)
            Main!.onStart();
    }

    public override void UnloadResource()
    {
        Navi.Release();
        AppTagManager.ReleaseTags(TagName);
        SysString.UnloadCategory(StringCategory);
    }

    protected override void onAwake() => Object.AddComponent<PresentManager>();

    /// <summary>
    /// The status is not kept; setting the flag is enough to end the wait in DownloadResource.
    /// </summary>
    private void error(enStatusCode status) => IsResourceError = true;

    /// <summary>The navigator's greeting.</summary>
    public sealed class VoiceNavi
    {
        public const string NaviCueName = "2";

        private readonly SysSound.CueSheetInfo m_info = SysSound.GetNaviVoice();
        private AppCueSheet? m_cueSheet;

        public string SheetName => m_info.cueSheetName;
        public string[] Paths => [m_info.cueSheetAcbDownloadPath, m_info.cueSheetAwbDownloadPath];

        /// <summary>
        /// With system voices off, or no cue sheet, result runs at once, so a caller waiting for
        /// the greeting isn't held up. Otherwise it is handed to playVoice.
        /// </summary>
        public void Play(Action? result)
        {
            if (SysOption.IsOptionSystemVoice && regist() is { } sheet)
                sheet.playVoice(NaviCueName, result);
            else
                result?.Invoke();
        }

        public void Release()
        {
            // There may be no sheet to stop, since it is registered only when a greeting is first
            // played.
            m_cueSheet.OrNone()?.stop();
            AppCueSheetManager.removeCueSheet(SheetName);
        }

        /// <summary>
        /// Registers the sheet at the first call and reuses it; a null result is not kept, so the
        /// next call tries again.
        /// </summary>
        private AppCueSheet? regist() => m_cueSheet ??= AppCueSheetManager.addCueSheetList(m_info);
    }
}
