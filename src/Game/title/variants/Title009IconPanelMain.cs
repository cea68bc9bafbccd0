namespace K7.Game;

/// <summary>The faces to pick from on the title. One of them is framed.</summary>
public sealed class Title009IconPanelMain : MonoAutoHierarchy
{
    [Part] private Title009IconMain[] m_icons = [];
    private Title009IconMain? m_selectedIcon;

    /// <param name="onSelect">Hears whom the player picks.</param>
    public void Setup(int charaId, Action<int> onSelect)
    {
        foreach (var icon in m_icons.Where(icon => icon.CharaId != Title009IconMain.StageManager))
        {
            icon.SetDelegate(picked =>
            {
                Select(picked);
                onSelect(picked.CharaId);
            });
            if (icon.CharaId == charaId)
                Select(icon);
        }
    }

    private void Select(Title009IconMain icon)
    {
        m_selectedIcon?.ShowFrame(false);
        m_selectedIcon = icon;
        icon.ShowFrame(true);
    }
}
