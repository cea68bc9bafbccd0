namespace K7.Game;

/// <summary>A place in a template for the icon of a card, which is made when it is first asked for.</summary>
public class CommonLinkIcon : MonoAutoHierarchy
{
    private UICardIcon? m_cardIcon;

    /// <param name="tagName">What the icon belongs to when it is made now.</param>
    public UICardIcon GetIcon(string tagName) =>
        m_cardIcon ??= AppUIManager.CreateInstance(SysPath.Card.Prefab.Icon, Object, tagName).GetOrAddComponent<UICardIcon>();
}
