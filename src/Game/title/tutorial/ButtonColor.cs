using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>A button of a help, which is pale and deaf while there is no page in its direction.</summary>
public sealed class ButtonColor : MonoAutoHierarchy
{
    [Part] private BoxCollider m_collider = null!;
    [Part] private WidgetColorContainer m_spriteColor = null!;
    [Part] private UILabelColorContainer m_labelColor = null!;

    public void Select(bool on)
    {
        m_spriteColor.ApplyColorIndex = on ? TutorialDialog.OnColorIndex : TutorialDialog.OffColorIndex;
        m_labelColor.ApplyColorIndex = m_spriteColor.ApplyColorIndex;
        m_collider.Enabled = on;
    }

    public void OkDel(Action tap) => m_collider.Object.OnTap(tap, AppSound.BasicSeCue.Ok);

    public void ClickDel(Action tap) => m_collider.Object.OnTap(tap);
}
