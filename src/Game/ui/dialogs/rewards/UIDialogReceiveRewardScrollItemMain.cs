namespace K7.Game;

/// <summary>A line of the list of rewards.</summary>
public sealed class UIDialogReceiveRewardScrollItemMain : MonoAutoHierarchy
{
    [Part] private Label? m_label;

    public void SetText(string text) => m_label?.Write(text);
}
