namespace K7.Game;

/// <summary>A line of the list of rewards.</summary>
public sealed class UIDialogReceiveRewardScrollItemMain : MonoAutoHierarchy
{
    [Authored] private Label? m_label;

    public override void Reset() => setHierarchy(ref m_label);

    public void SetText(string text) => m_label?.Write(text);
}
