/*
 * Keeps the id of the chosen title screen and moves the frame between the cells. The scroll view
 * fills its cells through insideCallBack, and the items report back through the two delegates. A
 * choice stays in here until the owner calls OnRegist. OnAwake must come first, as it supplies the
 * list that OnFilter counts.
 */
namespace K7.Game;

/// <summary>The title screens that the player may choose from, with a frame on the chosen one.</summary>
public sealed class DialogContWTitleScreenScroll : Component
{
    [Authored] private UIScrollViewCamera m_uIScrollViewCamera = null!;

    private List<int> m_titleScreenIdList = [];
    private int m_titleScreenId;
    /// <summary>
    /// The framed cell, kept so that the next tap can take its frame away. Null until a cell with
    /// the chosen id has been filled.
    /// </summary>
    private DialogContWTitleScreenItem? m_currentTitleScreenItem;

    public delegate void DelegateTitleScreen(int titleScreenId, DialogContWTitleScreenItem item);

    public void OnAwake(int titleScreenId, List<int> titleScreenIdList)
    {
        (m_titleScreenId, m_titleScreenIdList) = (titleScreenId, titleScreenIdList);
        m_uIScrollViewCamera.OnStart(
            AppSceneMenu.PathTitleScreenItem, titleScreenIdList.Count, AppSceneMenu.TagName, insideCallBack, null);
    }

    public void OnFilter(int titleScreenId)
    {
        // Set before the refill, since the cells compare their ids with it.
        m_titleScreenId = titleScreenId;
        m_uIScrollViewCamera.OnFilter(m_titleScreenIdList.Count, true);
    }

    public void OnRegist(Action<int> actionRegist) => actionRegist(m_titleScreenId);

    private void insideCallBack(int index, SceneObject item)
    {
        var id = m_titleScreenIdList[index];
        item.Name = $"titleScreen_{id:000}";
        item.GetComponent<DialogContWTitleScreenItem>()!.OnAwake(id, onInitTitleScreen, onClickTitleScreen);
    }

    private void onInitTitleScreen(int id, DialogContWTitleScreenItem item)
    {
        if (id == m_titleScreenId)
            m_currentTitleScreenItem = item;
        item.SetSelectFrame(id == m_titleScreenId);
    }

    private void onClickTitleScreen(int id, DialogContWTitleScreenItem item)
    {
        AppBasicCueSheet.ClickPlay();
        // The old frame goes before the field is replaced. From 3 to 5, the cell of 3 loses its
        // frame, then the id becomes 5, and onInitTitleScreen finds a match, keeps the new cell
        // and frames it. A tap on the same cell ends framed too.
        m_currentTitleScreenItem?.SetSelectFrame(false);
        m_titleScreenId = id;
        onInitTitleScreen(id, item);
    }
}
