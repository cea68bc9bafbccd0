namespace K7.Game;

/// <summary>The field with a unit's name; a tap lets the player write another.</summary>
public sealed class MemberInputUnit : MonoAutoHierarchy
{
    [Authored] private Label unitName = null!;
    [Authored] private SceneObject inputBase = null!;
    private string m_currentStr = "";

    public void OnStart() => buttonSetting();

    public void OnSet(string text) => unitName.Write(m_currentStr = text);

    public void buttonSetting() => inputBase.OnTap(() => MemberDialogManager.Instance?.InputDialogOpen(m_currentStr, OnSet));
}
