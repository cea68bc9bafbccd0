using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>A button of a help, which is pale and deaf while there is no page in its direction.</summary>
public sealed class ButtonColor : MonoAutoHierarchy
{
    [Authored] private BoxCollider m_collider = null!;
    [Authored] private WidgetColorContainer m_spriteColor = null!;
    [Authored] private UILabelColorContainer m_labelColor = null!;

    public override void Reset()
    {
        setHierarchy(ref m_collider!);
        setHierarchy(ref m_spriteColor!);
        setHierarchy(ref m_labelColor!);
    }

    public void Select(bool on)
    {
        m_spriteColor.ApplyColorIndex = on ? TutorialDialog.OnColorIndex : TutorialDialog.OffColorIndex;
        m_labelColor.ApplyColorIndex = m_spriteColor.ApplyColorIndex;
        m_collider.Enabled = on;
    }

    public void OkDel(Action tap) => m_collider.Object.OnTap(tap, AppSound.BasicSeCue.Ok);

    public void ClickDel(Action tap) => m_collider.Object.OnTap(tap);
}
