using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>
/// An amount of the anniversary's points, put together from presets or typed. It warns when steps would be skipped.
/// </summary>
public sealed class UIDialogInputPtMain : MonoAutoHierarchy
{
    private const uint m_kMaxInputPt = 99_999_999;
    private const int MostDigits = 8;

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
    private UIDialogUIInput? m_dialogInput;

    public uint inputPoint { get; private set; }

    public void Init(int eventId, Action<bool> greyOutOk, string? tagName)
    {
        (m_greyedOutRightButton, m_tagName) = (greyOutOk, tagName);
        m_labelText.Write(SysString.GetEvent(Ev_Dialog_Text34));
        m_labelErrText.Write(SysString.GetEvent(Ev_Dialog_Text36));
        m_exclMarkText.Write(SysString.GetEvent(Ev_Dialog_Text35));
        foreach (var (button, amount) in m_buttonPt.Zip(m_kAddPointList))
        {
            button.SetFixedString($"{amount:#,0}");
            button.SetDelegate(_ => setInputPoint(inputPoint + amount));
        }
        m_btnPtAll.SetDelegate(_ => onPressAll());
        m_btnPtReset.SetDelegate(_ => onPressReset());
        m_ctrlInput.SetDelegate(_ => inInputArea());
        m_ptDataSet = Anniv2ndStepPtDataSet.Load(tagName);
    }

    public void OnIn(long havePoint, long charaPoint)
    {
        (m_havePoint, m_charaPoint) = (havePoint, charaPoint);
        setInputPoint(0);
    }

    public void setInputPoint(long amount)
    {
        inputPoint = (uint)Math.Clamp(amount, 0, m_kMaxInputPt);
        m_ctrlInput.SetLabel(inputPoint == 0 ? SysString.GetCommon(FixedStringAppStringCmn.ID.TapToEnter) : $"{inputPoint:#,0}");
        m_labelPtText.Fill($"{m_havePoint:#,0}");

        var isTooMuch = inputPoint > m_havePoint;
        var rise = m_ptDataSet is null ? 0 : SysUser.GetStepUpCount(m_ptDataSet, m_charaPoint, inputPoint);
        m_labelErrText.Object.SetActive(isTooMuch);
        m_exclMarkText.Object.SetActive(!isTooMuch && rise > 1);
        m_greyedOutRightButton?.Invoke(isTooMuch || inputPoint == 0);
        foreach (var (button, more) in m_buttonPt.Zip(m_kAddPointList))
            button.SetAvailable(inputPoint + more <= Math.Min(m_havePoint, m_kMaxInputPt));
    }

    private void onPressAll() => setInputPoint(m_havePoint);

    private void onPressReset() => setInputPoint(0);

    private void inInputArea()
    {
        m_dialogInput ??= UIDialogManager.CreateInput_oneLine_Integer(MostDigits, onInput, App.UI.Fore, m_tagName);
        m_dialogInput.In($"{inputPoint}");
    }

    private void onInput(string text)
    {
        if (text == "")
            setInputPoint(0);
        else if (uint.TryParse(text, out var amount))
            setInputPoint(amount);
    }
}
