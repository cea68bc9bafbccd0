using TovarLib;

namespace K7.Game;

/// <summary>A sprite whose name follows a pattern of the template, such as <c>Icon_Class{0:00}</c>.</summary>
public class CommonSpriteObject : MonoAutoHierarchy
{
    [Authored] protected Sprite? m_sprite;
    [Authored] protected string m_keyword = "";
    [Authored] protected string m_spriteNameBase = "{0}";
    [Authored] protected WidgetColorContainer? m_spriteColor;

    public override void Reset()
    {
        base.Reset();
        setHierarchy();
    }

    /// <summary>Finds the first sprite, or the first one whose name contains the keyword.</summary>
    public void setHierarchy()
    {
        setHierarchy(ref m_sprite, m_keyword, false);
        setHierarchy(ref m_spriteColor);
    }

    public void SetSprite(string name)
    {
        if (m_sprite is not null)
            m_sprite.SpriteName = name;
    }

    public void SetSpriteInt(int n) => SetSprite(SysString.Format(m_spriteNameBase, n));

    public void SetSpriteStr(string? keyword) => SetSprite(SysString.Format(m_spriteNameBase, keyword));

    public void SetFillAmount(float amount)
    {
        if (m_sprite is not null)
            m_sprite.FillAmount = amount;
    }

    public void SetColor(int index)
    {
        if (m_spriteColor is null)
            return;
        m_spriteColor.ApplyColorIndex = index;
        m_spriteColor.ApplyColor();
    }
}
