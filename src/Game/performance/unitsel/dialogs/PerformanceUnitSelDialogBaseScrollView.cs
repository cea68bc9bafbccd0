/*
 * Shows headed texts in a scrolling dialog, while a derived class decides how an entry is written
 * into its row. The public Set stores title, button, row prefab and entries, and has to come
 * before the dialog is made from them. Init then makes a row per entry and hands it to Write, and
 * the protected Set brings the list back to its top.
 */
using Entry = K7.Game.PerformanceUnitSelManager.ScrollViewItemData;

namespace K7.Game;

/// <summary>Texts with their headings in a list.</summary>
public abstract class PerformanceUnitSelDialogBaseScrollView : PerformanceDialogBase
{
    private const string Tag = PerformanceUnitSelDialogManager.TagName;

    private string? m_title;
    private string? m_btnName;
    private SceneObject? m_itemPrefab;
    private List<Entry>? m_itemDataList;
    private UIScrollViewCamera m_scrollView = null!;

    public PerformanceUnitSelDialogBaseScrollView Set(
        string title, string btnName, SceneObject? itemPrefab, List<Entry>? itemDataList)
    {
        (m_title, m_btnName, m_itemPrefab, m_itemDataList) = (title, btnName, itemPrefab, itemDataList);
        return this;
    }

    /// <summary>
    /// Gets a new row made from the stored prefab, which must carry the component that the override
    /// looks for.
    /// </summary>
    protected abstract void Write(SceneObject row, Entry entry);

    protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.Create(
        UIDialog.Window.Large, UIDialog.Icon.Info, m_title, SysPath.Prefab.UI.Dialog.Path_DialogContL_Scroll_V,
        UIDialog.Button.S_Po, m_btnName, close, App.UI.Front, Tag);

    protected override void Init(UIDialog dialog)
    {
        m_scrollView = dialog.ui!.GetComponent<UIDialogScrollView>()!.scrollViewCamera!;
        foreach (var entry in m_itemDataList ?? [])
            Write(AppUIManager.CreateInstance(m_itemPrefab, m_scrollView.LinkItem, Tag), entry);
    }

    /// <summary>
    /// Works on the scroll view found in Init, so it can't run before that.
    /// </summary>
    protected override void Set(UIDialog dialog)
    {
        m_scrollView.Reposition();
        m_scrollView.Refresh(resetPos: true);
    }
}
