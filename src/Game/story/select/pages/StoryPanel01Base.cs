namespace K7.Game;

/// <summary>Base of the pages: a list that comes in and goes out.</summary>
public abstract class StoryPanel01Base : MonoAutoHierarchy
{
    protected const string filterSpriteName1 = "St_BtnDisp_1", filterSpriteName0 = "St_BtnDisp_0";
    protected const string sortSpriteNameDw = "SortBtn_Dw", sortSpriteNameUp = "SortBtn_Up";

    [Part] protected Animator? m_animator;
    [Part] protected CommonCamScrollView m_scrollViewCamera = null!;

    public UIScrollViewCamera ScrollViewCamera => m_scrollViewCamera.scrollViewCamera!;

    /// <summary>What the items hang on.</summary>
    public SceneObject LinkItem => ScrollViewCamera.LinkItem;

    protected static AppSceneStory Scene => AppSceneStory.Instance!;

    public static string GetFilterSpriteName(bool on) => on ? filterSpriteName1 : filterSpriteName0;

    /// <param name="order">Whether the list descends.</param>
    public static string GetSortSpriteName(bool order) => order ? sortSpriteNameDw : sortSpriteNameUp;

    public virtual void Play(string animationName, GameObjectDelegate? finish, GameObjectDelegate? update)
    {
        SetActive(true);
        AnimatorHelper.Get(m_animator)!.PlayInstead(animationName, _ => finish?.Invoke(Object), update);
    }

    public virtual void Reposition() => ScrollViewCamera.Reposition();

    public virtual void Refresh() => ScrollViewCamera.Refresh(true);

    /// <param name="pageNum">The item to show at the top, counted from 1.</param>
    public virtual void Refresh(int pageNum) => ScrollViewCamera.Refresh(pageNum);

    public void SetLayerChildren() => LinkItem.SetLayerChildren(Layers.Find(UIScrollViewCameraBase.LayerName), true);

    protected T CreateItem<T>(string path, string name) where T : Component
    {
        var item = AppUIManager.CreateInstance(path, LinkItem, AppSceneStory.TagName);
        item.Name = name;
        return item.GetComponent<T>()!;
    }

    /// <summary>Puts an item at its place in the list, shown or left out.</summary>
    protected static void Place(Component item, int index, bool isHidden)
    {
        item.Object.GetOrAddComponent<UIScrollViewItem>().Hide = isHidden;
        item.Object.SiblingIndex = index;
    }

    /// <summary>All items are there.</summary>
    protected void LayOut()
    {
        Reposition();
        SetLayerChildren();
    }
}
