using K7.Engine.Graphics;
using Info = K7.Game.TutorialSubInfoScriptableObject;

namespace K7.Game;

/// <summary>
/// One help of a screen. The screen makes it while <see cref="SysRequestTutorial.IsSub"/> says that it is due, and calls
/// <see cref="DownloadResource"/> and <see cref="Init"/> in its own routines of those names. It goes with the screen's tag.
/// </summary>
public sealed class TutorialSubManager(TutorialSubDef.ScreenType type, string tagName)
{
    public const string PathDialog = "Prefab/UI/Tutorial/TutorialDialog.prefab";

    private readonly TutorialSubDef.ScreenType m_typeId = type;
    private Info.GuideData? m_data;
    private TutorialDialog? m_dialog;

    public string TagName { get; set; } = tagName;

    public void DownloadResource()
    {
        AppResourceManager.Download(Info.AssetPath, TagName, _ => DownloadPages());
        AppResourceManager.Download(PathDialog, TagName);
    }

    public void Init()
    {
        m_data ??= FindData();
        if (m_data is null)
            return;
        m_dialog = AppUIManager.CreateInstance(PathDialog, App.UI.Fore, TagName).GetComponent<TutorialDialog>();
        m_dialog!.Setup(
            m_data.guides.ConvertAll(page => new TutorialDialog.Guide(
                page.pathImage == "" ? null : AppResourceManager.Load<Texture>(getTexturePath(page.pathImage), TagName),
                page.text, page.tapped)),
            m_data.pathUI == "" ? null
                : AppUIManager.CreateInstance(TutorialMainManager.PathCursor, m_dialog.LinkAnchor, TagName));
    }

    /// <summary>Shows the help. Never during a page switch: each of its moves ends by clearing the whole blocker.</summary>
    /// <param name="finishDel">Runs when it has closed.</param>
    /// <param name="sendRequest">Whether closing it tells the server that it was seen.</param>
    public void In(Action? finishDel, bool sendRequest = true)
    {
        if (Alive(m_dialog))
            m_dialog.In(finishDel, sendRequest ? m_typeId : null);
        else
            finishDel?.Invoke();
    }

    private static string getTexturePath(string name) => $"Img/Tutorial/{name}.png";

    private Info.GuideData? FindData() =>
        AppResourceManager.Load<Info>(Info.AssetPath, TagName)?.guides.Find(data => data.id == (int)m_typeId);

    private void DownloadPages()
    {
        if ((m_data = FindData()) is null)
            return;
        if (m_data.pathUI != "")
            AppResourceManager.Download(TutorialMainManager.PathCursor, TagName);
        foreach (var page in m_data.guides)
            if (page.pathImage != "")
                AppResourceManager.Download(getTexturePath(page.pathImage), TagName);
    }
}
