using System.Globalization;

namespace K7.Game;

/// <summary>A row of steps with the number that they show.</summary>
public sealed class UIDialogCardDetailSteps : MonoAutoHierarchy
{
    [Part] private CommonCardGauges m_gauges = null!;
    [Part("Num")] private Label? m_label;

    /// <summary>Writes the number, and returns the steps for the caller to fill.</summary>
    public CommonCardGauges Write(int value, int max)
    {
        m_label?.Write(string.Create(CultureInfo.InvariantCulture, $"{value} / {max}"));
        return m_gauges;
    }
}
