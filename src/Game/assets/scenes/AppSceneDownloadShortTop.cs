using System.Collections;
using K7.Engine.Graphics;
using Pelora.Common;

namespace K7.Game;

/// <summary>The first screen of a run, and the one that every way back to the top leads to. It runs the start-up chain.</summary>
public sealed class AppSceneDownloadShortTop : AppScene<AppSceneDownloadShortTop>, IRestartable
{
    public const string TagName = "DownloadShortTop";

    /// <summary>"1" in the save store once the player has asked for everything to be fetched at once.</summary>
    public const string SAVE_KEY_IKKATU_FLAG = "bulk_flag";

    /// <summary>The picture behind the start-up chain.</summary>
    public const string CurtainPath = "Prefab/UI/Download/Curtain.prefab";

    private const string CurtainPicture = "art/splash";

    private DownloadShort? m_main;

    public static AppResourceManager.Request? Download(string path) => AppResourceManager.Download(path, TagName);

    /// <summary>Begins the chain of the current screen again.</summary>
    public static void JumpTop() => Instance?.m_main.OrNone()?.FromJumpTop();

    void IRestartable.JumpTop() => JumpTop();

    public override IEnumerator DownloadResource()
    {
        // The picture was put away since the last start, and this screen comes without a fade.
        var picture = AppResourceManager.LoadBuiltIn<Texture>(CurtainPicture);
        picture?.Fetch();
        do
            yield return null;
        while (picture is { IsReady: false });
    }

    public override IEnumerator Init()
    {
        AppUIManager.CreateInstance(CurtainPath, App.UI.Main, TagName);
        AdUtility.Start();
        AppCueSheetManager.RemoveCueSheet(true);
        AppBgmManager.BgmReset();
        SysOption.SetLandscape();
        SysOption.SetFrameRate();
        while (!AppSceneManager.IsStaticString)
            yield return null;
        m_main = Object.AddComponent<DownloadShort>();
        yield return null;
    }

    public override void UnloadResource() => AppTagManager.ReleaseTags(TagName);

    protected override void onAwake() => DownloadProgress.ParcentFlag = false;
}
