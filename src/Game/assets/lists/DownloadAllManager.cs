/*
 * Verifies the catalogue's files and hands those that are missing to the batch download.
 * InAllCheckDialog runs Check as a coroutine, which ends either in the caller's action or, through
 * Confirm, in a dialog. Its buttons lead to Cancel or Download, and the result of the check waits
 * in m_dwonloadAll until one is pressed.
 */
using System.Collections;

namespace K7.Game;

/// <summary>Offers to fetch every file that is still missing, in one go. Screens that have a control for it carry this.</summary>
public sealed class DownloadAllManager : MonoSingleton<DownloadAllManager>
{
    private UIDialogSimple? m_dialogDownloadConfirm;
    private AppAssetManager.DwonloadAll? m_dwonloadAll;

    /// <summary>Looks what is missing, and asks. When nothing is, the player goes on to the home screen.</summary>
    public void InAllCheckDialog(string tagname) => InAllCheckDialog(tagname, new TitleMain().GoMypage);

    /// <param name="complete">What happens when nothing is missing.</param>
    public void InAllCheckDialog(string tagname, Action complete) => Run(Check(tagname, complete));

    private IEnumerator Check(string tagName, Action complete)
    {
        AppIdleTimerDisabled.On();
        AppLoading.On(this);
        var missing = new AppAssetManager.DwonloadAll(AppResourceManager.AssetManager!.Assets);
        yield return missing.Verify();
        if (missing.downloadFiles.Count > 0)
            Confirm(missing, tagName);
        else
            complete();
        AppIdleTimerDisabled.Off();
        AppLoading.Off(this);
    }

    private void Confirm(AppAssetManager.DwonloadAll missing, string tagName)
    {
        // Kept in a field because Download runs only at the button press; a dialog that is used
        // again then starts the newest result.
        m_dwonloadAll = missing;
        (DownloadProgress.maxMFCout, DownloadProgress.maxMFSize) = (missing.downloadFiles.Count, missing.downloadFileSize);
        // Makes AppAssetManager.GetOrderInfo count files against maxMFCout instead of bytes: 3
        // finished of 12 give 0.25, whatever their sizes.
        DownloadProgress.ParcentFlag = true;
        // A dialog left from an earlier check is used again with its old buttons and tag, so only
        // the text below is set each time.
        m_dialogDownloadConfirm = m_dialogDownloadConfirm.OrNone() ?? UIDialogManager.CreateSimple(
            UIDialog.Window.Middle, UIDialog.Icon.None, "Confirm Batch Download", "", UIDialog.Button.S_Ne_Po,
            SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Cancel), _ => Cancel(), null, null,
            SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Ok), _ => Download(), App.UI.Fore, tagName);
        m_dialogDownloadConfirm.Text =
            $"[323232FF]files: [FF0099FF]{missing.downloadFiles.Count}\n" +
            $"[323232FF]Download Size: [FF0099FF]{SysString.CreateRoundupString(missing.downloadFileSize / 1048576f, 1)}MB\n\n" +
            "[323232FF]Start batch download?\n" +
            "[FF0099FF]The download may take quite some time depending on your connection.";
        m_dialogDownloadConfirm.In();
    }

    private void Cancel()
    {
        // Without the batch, later downloads are measured by their bytes again.
        DownloadProgress.ParcentFlag = false;
        m_dialogDownloadConfirm!.Out();
    }

    private void Download()
    {
        m_dialogDownloadConfirm!.Out();
        AppSaveDataManager.SetString(AppSceneDownloadShortTop.SAVE_KEY_IKKATU_FLAG, "1");
        AppSaveDataManager.Save();
        AppSceneDownloadLongAll.SceneNext(m_dwonloadAll!);
    }
}
