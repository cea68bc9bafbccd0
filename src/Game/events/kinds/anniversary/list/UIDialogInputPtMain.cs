/*
 * Lets the player build an amount of points from preset buttons, an all button or typed text, and
 * reports whether it may be confirmed. The amount lives in a PointEntry, to which every input is
 * passed and which is given Refresh to redraw with. Init wires the buttons and loads the step
 * table once; OnIn starts each opening with fresh balances and an amount of 0.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>
/// An amount of the anniversary's points, put together from presets or typed. It warns when steps would be skipped.
/// </summary>
public sealed class UIDialogInputPtMain : MonoAutoHierarchy
{
    private const uint m_kMaxInputPt = 99_999_999;

    /// <summary>
    /// Paired with m_buttonPt by position, so their order must match; a button beyond the fourth
    /// would get no amount.
    /// </summary>
    private static readonly uint[] m_kAddPointList = [100, 500, 1000, 2000];

    [Authored] private CommonButton[] m_buttonPt = [];
    [Part("Btn_PtAll")] private CommonButton m_btnPtAll = null!;
    [Part("Btn_PtReset")] private CommonButton m_btnPtReset = null!;
    [Part("Ctrl_Input")] private CommonButton m_ctrlInput = null!;
    [Part("LabelS_Text")] private Label m_labelText = null!;
    [Part("LabelS_PtText")] private Label m_labelPtText = null!;
    [Part("LabelS_ErrText")] private Label m_labelErrText = null!;
    [Part("Ctrl_ExclMarkText")] private Label m_exclMarkText = null!;
    private long m_havePoint;
    private long m_charaPoint;
    private Action<bool>? m_greyedOutRightButton;
    private Anniv2ndStepPtDataSet? m_ptDataSet;
    private string? m_tagName;
    private readonly PointEntry m_input;

    /// <summary>
    /// The balance is passed as a function, so the entry sees the value that OnIn sets long after
    /// construction.
    /// </summary>
    public UIDialogInputPtMain() => m_input = new(() => m_havePoint, m_kMaxInputPt, 0, Refresh);

    /// <summary>
    /// An entry without an amount reads as 0.
    /// </summary>
    public uint inputPoint => m_input.Amount ?? 0;

    public void Init(int eventId, Action<bool> greyOutOk, string? tagName)
    {
        (m_greyedOutRightButton, m_tagName) = (greyOutOk, tagName);
        m_labelText.Write(SysString.GetEvent(Ev_Dialog_Text34));
        m_labelErrText.Write(SysString.GetEvent(Ev_Dialog_Text36));
        m_exclMarkText.Write(SysString.GetEvent(Ev_Dialog_Text35));
        foreach (var (button, amount) in m_buttonPt.Zip(m_kAddPointList))
        {
            button.SetFixedString($"{amount:#,0}");
            button.SetDelegate(_ => m_input.Add(amount));
        }
        m_btnPtAll.SetDelegate(_ => onPressAll());
        m_btnPtReset.SetDelegate(_ => onPressReset());
        m_ctrlInput.SetDelegate(_ => inInputArea());
        m_ptDataSet = Anniv2ndStepPtDataSet.Load(tagName);
    }

    /// <summary>
    /// The balances must be in place before the amount is reset, because Refresh reads them.
    /// </summary>
    public void OnIn(long havePoint, long charaPoint)
    {
        (m_havePoint, m_charaPoint) = (havePoint, charaPoint);
        setInputPoint(0);
    }

    public void setInputPoint(long amount) => m_input.Set(amount);

    private void onPressAll() => m_input.SetAll();

    private void onPressReset() => m_input.Clear();

    private void inInputArea() => m_input.Type(onInput, m_tagName);

    private void onInput(string text) => m_input.Take(text);

    private void Refresh()
    {
        m_ctrlInput.SetLabel(inputPoint == 0 ? SysString.GetCommon(FixedStringAppStringCmn.ID.TapToEnter) : $"{inputPoint:#,0}");
        m_labelPtText.Fill($"{m_havePoint:#,0}");

        // Steps are counted from the member's present points plus the entered amount; without a
        // table the rise is 0 and no warning appears.
        var rise = m_ptDataSet is null ? 0 : SysUser.GetStepUpCount(m_ptDataSet, m_charaPoint, inputPoint);
        m_labelErrText.Object.SetActive(m_input.IsTooMuch);
        // The warning needs a rise of at least 2, and gives way to the error when the amount is
        // too much.
        m_exclMarkText.Object.SetActive(!m_input.IsTooMuch && rise > 1);
        // The callback takes true for greyed out, hence the negation; the dialog turns it back to
        // enable its right button.
        m_greyedOutRightButton?.Invoke(!m_input.IsGood);
        // A preset stays available just as long as adding it still fits.
        foreach (var (button, more) in m_buttonPt.Zip(m_kAddPointList))
            button.SetAvailable(m_input.HasRoomFor(more));
    }
}
