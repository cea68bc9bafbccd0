/*
 * Lets the player put an amount of cheer points together, while m_inputPt holds the amount and
 * judges it. Buttons and typed text go into that entry, and its callback Refresh redraws the
 * label, the error and the presets, then tells the owner whether the amount can be sent. Init has
 * to run before the amount changes, because Refresh calls both of the owner's delegates.
 */
using static K7.Game.EventVoteChrMainBase.Button.ButtonType;

namespace K7.Game;

/// <summary>How many cheer points to give: put together with buttons, or typed.</summary>
public sealed class EventVoteInputPt : EventVoteChrMainBase
{
    private const uint k_maxPt = 99_999_999;

    private static readonly uint[] addPointList = [100, 500, 1000, 2000];

    [Part("Btn_Pt#")] private List<Btn> m_btnPt = [];
    [Part("Btn_PtAll")] private Btn m_btnPtAll = null!;
    [Part("Btn_PtReset")] private Btn m_btnPtReset = null!;
    [Part("Ctrl_Input")] private InputPtLabel m_inputPtLabel = null!;
    [Part("LabelS_PtText")] private PtLabel m_ptLabel = null!;
    [Part("LabelS_ErrText")] private ErrLabel m_errLabel = null!;

    private readonly PointEntry m_inputPt;
    private Action<bool> m_dialogInputPtEnableRight = null!;
    private Action<uint?> m_setPoint = null!;

    /// <summary>
    /// The balance is handed over as a function, so the entry can ask for the current number
    /// instead of keeping the one from construction.
    /// </summary>
    public EventVoteInputPt() => m_inputPt = new(() => Data.HaveCheerPoint, k_maxPt, null, Refresh);

    /// <param name="dialogInputPtEnableRight">Is told whether the amount can be sent.</param>
    /// <param name="setPoint">Is told the amount after every change.</param>
    public void Init(Action<bool> dialogInputPtEnableRight, Action<uint?> setPoint)
    {
        (m_dialogInputPtEnableRight, m_setPoint) = (dialogInputPtEnableRight, setPoint);
        // Zip pairs by position and stops at the shorter list: the fourth button gets 2000 and
        // shows 2,000, and a fifth would get neither amount nor action. The amounts are set before
        // DisplayUpdate because Refresh reads them.
        foreach (var (preset, amount) in m_btnPt.Zip(addPointList))
        {
            preset.addPoint = amount;
            preset.btnLabel.SetFixedString($"{amount:#,0}");
            preset.button.SetDelegate(() => addPoint(amount), Click);
        }
        DisplayUpdate();
        m_btnPtAll.button.SetDelegate(addAllPoint, Click);
        m_btnPtReset.button.SetDelegate(resetPoint, Click);
        m_inputPtLabel.button.SetDelegate(dialogInput, None);
    }

    /// <summary>
    /// Drops whatever was entered as well as showing the balance, so calling it in the middle of an
    /// entry starts that entry over.
    /// </summary>
    public override void DisplayUpdate()
    {
        m_ptLabel.ptLabel.SetFixedString($"{Data.HaveCheerPoint:#,0}");
        resetPoint();
    }

    private void addPoint(uint addPt) => m_inputPt.Add(addPt);

    private void addAllPoint() => m_inputPt.SetAll();

    private void resetPoint() => m_inputPt.Clear();

    private void dialogInput() => m_inputPt.Type(onInput, Tag);

    private void onInput(string str) => m_inputPt.Take(str);

    private bool isOverLimitPt() => m_inputPt.IsTooMuch;

    private void Refresh()
    {
        m_setPoint(m_inputPt.Amount);
        // A null amount means nothing is entered and shows the prompt; 1500 shows as 1,500.
        m_inputPtLabel.inputPtLabel.SetLabel(m_inputPt.Amount is { } amount ? $"{amount:#,0}" : Words.TapToEnter);
        m_errLabel.m_go.SetActive(isOverLimitPt());
        foreach (var preset in m_btnPt)
            preset.button.SetEnable(m_inputPt.HasRoomFor(preset.addPoint));
        m_dialogInputPtEnableRight(m_inputPt.IsGood);
    }

    [Authored]
    public sealed class Btn
    {
        public uint addPoint;
        [Part] public Button button = null!;
        [Part] public Label btnLabel = null!;
    }

    [Authored]
    public sealed class InputPtLabel
    {
        [Part] public Label inputPtLabel = null!;
        [Part] public Button button = null!;
    }

    [Authored]
    public sealed class PtLabel
    {
        [Part] public Label ptLabel = null!;
    }

    [Authored]
    public sealed class ErrLabel
    {
        [Part] public SceneObject m_go = null!;
    }
}
