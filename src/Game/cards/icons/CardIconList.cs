namespace K7.Game;

/// <summary>
/// Fills a scrolling list with icons of cards. The list makes only as many as fit its window, so each icon changes its card as
/// the player scrolls; a picture that isn't there yet when its card has left is not loaded any more.
/// </summary>
internal static class CardIconList
{
    /// <summary>What the pictures belong to, until a grid ends.</summary>
    public const string TagLoadRequest = "TagLoadRequest";

    /// <param name="linkItem">On it hangs the list's one item, empty until now or made by an earlier start.</param>
    /// <param name="inside">Fills the icon of the card at that place.</param>
    /// <param name="outside">Takes leave of an icon before it becomes blank.</param>
    /// <param name="onStarted">Runs once the icons are there.</param>
    public static void Show(
        UIScrollViewCamera camera, SceneObject linkItem, int count, string tagName, Action<int, UICardIcon> inside,
        Action<UICardIcon>? outside, Action? onStarted, bool refreshPos)
    {
        if (linkItem.Children is not [var item, ..] || item.Children.Count > 0)
        {
            camera.OnFilter(count, refreshPos);
            onStarted?.Invoke();
            return;
        }
        HangIcon(item, tagName);
        camera.OnStartAsync(
            item, count, tagName,
            (index, target) => inside(index, IconOf(target)),
            (_, target) =>
            {
                var icon = IconOf(target);
                outside?.Invoke(icon);
                icon.Request?.Abort();
                SetBlank(icon);
            },
            onStarted, new Vector2(item.LocalScale.X, item.LocalScale.Y));
    }

    private static void HangIcon(SceneObject item, string tagName)
    {
        var icon = AppUIManager.CreateInstance(SysPath.Card.Prefab.Icon, item, tagName);
        (icon.LocalScale, icon.LocalPosition) = (Vector3.One, Vector3.Zero);
        icon.SetLayerChildren(AppUIManager.GetLayer(App.UI.MainScrollView), true);
        icon.SetActive(true);
        SetBlank(IconOf(item));
    }

    private static UICardIcon IconOf(SceneObject item) => item.Children[0].GetOrAddComponent<UICardIcon>();

    private static void SetBlank(UICardIcon icon) => icon.SetTexture(0, false, TagLoadRequest);
}
