using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>
/// Base of everything that is pressed: its picture "Base", its text, its collider, and two looks, usual and greyed out. A
/// greyed-out button still takes touches, so that it can say why it doesn't work; a disabled one doesn't.
/// </summary>
public abstract class CommonButtonBase : MonoAutoHierarchy
{
    public const int OnColorIndex = 0;
    public const int OffColorIndex = 1;

    [Part] protected BoxCollider? m_collider;
    [Part("Ctrl_Btn/Base")] protected Sprite? m_sprite;
    [Part] protected Label? m_label;
    [Part] protected UILabelColorContainer? m_labelCC;
    [Part] protected WidgetColorContainer[] m_widgetCC = [];
    [Part] private UILabelColorContainerMaster? m_labelCCMaster;
    [Part] private WidgetColorContainerMaster[] m_widgetCCMaster = [];
    private bool m_isGreyedOut;

    public string Text => m_label?.Text ?? "";

    /// <summary>The button's own switch, whatever its parents' are.</summary>
    public bool IsActive => Object.ActiveSelf;

    public bool IsGreyedOut => m_isGreyedOut;

    public bool IsCollider => m_collider is { Enabled: true };

    public BoxCollider? Collider => m_collider;

    /// <summary>What the player does to the button. Nothing without a collider.</summary>
    protected TouchListener? Listener => m_collider?.Object.GetOrAddComponent<TouchListener>();

    public override void Reset()
    {
        base.Reset();
        if (m_sprite is null)
            setHierarchy(ref m_sprite, "Base", true);
    }

    public virtual void Enable()
    {
        SetGreyedOut(false);
        EnableCollider(true);
    }

    public virtual void Disable()
    {
        SetGreyedOut(true);
        EnableCollider(false);
    }

    public virtual void SetGreyedOut(bool isGreyedOut)
    {
        m_isGreyedOut = isGreyedOut;
        var index = isGreyedOut ? OffColorIndex : OnColorIndex;
        Show(m_labelCC, index);
        Show(m_labelCCMaster, index);
        foreach (var colors in m_widgetCC)
            Show(colors, index);
        foreach (var colors in m_widgetCCMaster)
            Show(colors, index);
    }

    public virtual void EnableCollider(bool enabled)
    {
        if (m_collider is not null)
            m_collider.Enabled = enabled;
    }

    /// <summary>Writes a text of the caller's own in place of the template's.</summary>
    public void SetLabel(string? text) => m_label?.Write(text);

    /// <summary>Fills the values into the text that the template named.</summary>
    public void SetFixedString(params object?[] args)
    {
        if (m_label is not null)
            m_label.Fill(args);
    }

    public void SetSprite(string spriteName)
    {
        if (m_sprite is not null)
            m_sprite.SpriteName = spriteName;
    }

    protected virtual void playSound()
    {
    }

    private static void Show(ColorContainer? colors, int index)
    {
        if (colors is null)
            return;
        colors.ApplyColorIndex = index;
        colors.ApplyColor();
    }
}
