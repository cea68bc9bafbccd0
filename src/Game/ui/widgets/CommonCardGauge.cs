using System.Globalization;
using TovarLib;

namespace K7.Game;

/// <summary>One step of a card's row of steps: an empty slot and what fills it, lightly or deeply.</summary>
public sealed class CommonCardGauge : MonoAutoHierarchy
{
    private const float BudScale = 0.55f;

    [Part("Gauge")] private Sprite? m_gauge;
    [Part("Base")] private Sprite? m_base;
    [Part] private WidgetColorContainer? m_widget;
    [Authored] private int m_value;

    public enum ColorStrength
    {
        Light,
        Deep,
    }

    /// <summary>Which step this is, from 1. The digits in the name of its object say so.</summary>
    public int Value => m_value;

    public override void Reset()
    {
        base.Reset();
        _ = int.TryParse(string.Concat(Object.Name.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture, out m_value);
    }

    public void SetGauge(float fillAmount)
    {
        SetGauge(fillAmount > 0, fillAmount == 1 ? ColorStrength.Deep : ColorStrength.Light);
        if (fillAmount > 0 && m_gauge is not null)
            m_gauge.FillAmount = fillAmount;
    }

    /// <summary>A step that is filled has its slot, too.</summary>
    public void SetGauge(bool enable)
    {
        if (m_gauge is not null)
            m_gauge.Enabled = enable;
        if (enable)
            SetBase(true);
    }

    public void SetGauge(bool enable, ColorStrength strength)
    {
        SetGauge(enable);
        if (enable && m_widget is not null)
            m_widget.ApplyColorIndex = (int)strength;
    }

    /// <summary>A bloom that only another card has reached is a bud in its open place, and nothing that this card has done.</summary>
    public void SetBloom(bool enable, ColorStrength strength)
    {
        SetGauge(enable, strength);
        m_gauge?.Object.LocalScale = Vector3.One * (strength == ColorStrength.Light ? BudScale : 1);
    }

    public void SetBase(bool enable)
    {
        if (m_base is not null)
            m_base.Enabled = enable;
    }
}
