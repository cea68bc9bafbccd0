namespace K7.Game;

/// <summary>
/// A title's plate in the list, marked if it is worn or has a reward waiting. It stays blank until it is earned.
/// </summary>
public sealed class MenuTitleListItemMain : Component
{
    [Authored] private SceneObject m_setIcon = null!;
    [Authored] private SceneObject m_pop = null!;
    [Authored] private Picture m_texture = null!;

    public void Show(MenuTitleListData title, Action<MenuTitleListData> click)
    {
        m_setIcon.SetActive(title.state.main || title.state.sub);
        m_pop.SetActive(title.state.IsReceivable);
        m_texture.Texture = title.texture ??= AppSceneMenuTitleList.Plate(title.state.open ? title.titleId : 0);
        Object.OnTap(() => click(title));
    }
}
