/*
 * Holds a count that starts at 1 and moves by one with each press. Presses go through Step to Set,
 * which brings the number, its label, both buttons and the warning in line together. The caller's
 * two functions decide when plus is off and what the warning says.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>A number between minus and plus.</summary>
public sealed class UIDialogInputCountMain : MonoAutoHierarchy
{
    private const int Least = 1;

    [Part("Btn_Minus")] private CommonButton? m_buttonMinus;
    [Part("Btn_Plus")] private CommonButton? m_buttonPlus;
    [Part("Label_CountNum")] private Label? m_labelCount;
    [Part("Label_Text01")] private Label? m_labelInfo;
    [Part("Label_Text02")] private Label? m_labelAssert;
    private Func<int, bool>? m_isDisablePlusButton;
    private Func<int, string?>? m_getAssertText;

    public int inputNum { get; private set; } = Least;

    public void Init(string? infoText, Func<int, bool>? isDisablePlusButton, Func<int, string?>? getAssertText)
    {
        m_labelInfo?.Write(infoText);
        (m_isDisablePlusButton, m_getAssertText) = (isDisablePlusButton, getAssertText);
        m_buttonMinus?.SetDelegate(state => Step(state, -1));
        m_buttonPlus?.SetDelegate(state => Step(state, 1));
        // Comes last, because Set already asks the two functions stored above.
        SetDefault();
    }

    public void SetDefault() => Set(Least);

    private void Step(CommonButton.State state, int by)
    {
        // Set doesn't clamp, so presses on a greyed-out button must stop here; otherwise minus at
        // 1 would give 0.
        if (state != CommonButton.State.GreyedOut)
            Set(inputNum + by);
    }

    private void Set(int num)
    {
        inputNum = num;
        m_labelCount?.Write(num.ToString(CultureInfo.InvariantCulture));
        Enable(m_buttonMinus, num > Least);
        // Without the function, plus stays as it is and nothing here limits the count upwards.
        if (m_isDisablePlusButton is not null)
            Enable(m_buttonPlus, !m_isDisablePlusButton(num));
        m_labelAssert?.Write(m_getAssertText?.Invoke(num));
    }

    private static void Enable(CommonButton? button, bool enable)
    {
        if (enable)
            button?.Enable();
        else
            button?.Disable();
    }
}
