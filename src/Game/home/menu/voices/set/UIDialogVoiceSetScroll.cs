/*
 * Opens a dialog on one set of voices and leaves the filling to UIDialogVoiceSetScrollMain.
 * Download fetches the set's data and the prefabs under a tag, Init finds the content and loads
 * that data, and In passes it on.
 */
namespace K7.Game;

/// <summary>Shows what a set of voices holds, wherever one is offered.</summary>
public sealed class UIDialogVoiceSetScroll : UIDialog
{
    private UIDialogVoiceSetScrollMain? m_main;
    private MenuVoiceDataSet? m_voiceAsset;

    public static void Download(string tagName)
    {
        MenuVoiceDataSet.Download(tagName);
        SysDownload.Download(
            [SysPath.Prefab.UI.Dialog.Path_DialogContM_VoiceSet_Scroll, SysPath.Prefab.UI.Dialog.Path_DialogContM_VoiceSet_Item],
            tagName);
    }

    public void Init(string? tagName)
    {
        m_main = ui?.GetComponent<UIDialogVoiceSetScrollMain>();
        m_voiceAsset = MenuVoiceDataSet.Load(tagName);
    }

    public void In(ItemEventInfoObject voiceSet, GameObjectDelegate? finishDel = null)
    {
        // Init has to come before this, or m_main is null and the dialog opens unfilled.
        base.In(finishDel);
        m_main?.Init(voiceSet, m_voiceAsset);
    }
}
