using static K7.Game.EventVoteChrMainBase.Button.ButtonType;

namespace K7.Game;

/// <summary>How many cheer points to give: put together with buttons, or typed.</summary>
public sealed class EventVoteInputPt : EventVoteChrMainBase
{
    private const uint k_maxPt = 99_999_999;
    private const int MostDigits = 8;

    private static readonly uint[] addPointList = [100, 500, 1000, 2000];

    [Authored] private List<Btn> m_btnPt = [];
    [Authored] private Btn m_btnPtAll = null!;
    [Authored] private Btn m_btnPtReset = null!;
    [Authored] private InputPtLabel m_inputPtLabel = null!;
    [Authored] private PtLabel m_ptLabel = null!;
    [Authored] private ErrLabel m_errLabel = null!;

    /// <summary>Nothing while nothing is entered, which is not the same as 0.</summary>
    private uint? m_inputPt;

    private UIDialogUIInput? m_dialogInput;
    private Action<bool> m_dialogInputPtEnableRight = null!;
    private Action<uint?> m_setPoint = null!;

    public override void Reset()
    {
        m_btnPt = [.. addPointList.Select((_, i) => Btn.Of(Part($"Btn_Pt{i + 1}")))];
        (m_btnPtAll, m_btnPtReset) = (Btn.Of(Part("Btn_PtAll")), Btn.Of(Part("Btn_PtReset")));
        m_inputPtLabel = new() { inputPtLabel = Label.Of(Part("Ctrl_Input")), button = Button.Of(Part("Ctrl_Input")) };
        m_ptLabel = new() { ptLabel = Label.Of(Part("LabelS_PtText")) };
        m_errLabel = new() { m_go = Part("LabelS_ErrText") };
    }

    /// <param name="dialogInputPtEnableRight">Is told whether the amount can be sent.</param>
    /// <param name="setPoint">Is told the amount after every change.</param>
    public void Init(Action<bool> dialogInputPtEnableRight, Action<uint?> setPoint)
    {
        (m_dialogInputPtEnableRight, m_setPoint) = (dialogInputPtEnableRight, setPoint);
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

    public override void DisplayUpdate()
    {
        m_ptLabel.ptLabel.SetFixedString($"{Data.HaveCheerPoint:#,0}");
        resetPoint();
    }

    private void addPoint(uint addPt) => Change((m_inputPt ?? 0) + addPt);

    private void addAllPoint() => Change((uint)Math.Min(Data.HaveCheerPoint, k_maxPt));

    private void resetPoint() => Change(null);

    private void dialogInput() =>
        (m_dialogInput ??= UIDialogManager.CreateInput_oneLine_Integer(MostDigits, onInput, App.UI.Fore, Tag)).In($"{m_inputPt}");

    private void onInput(string str)
    {
        if (str == "")
            Change(null);
        else if (uint.TryParse(str, out var typed))
            Change(typed);
    }

    private bool isOverLimitPt() => m_inputPt > Data.HaveCheerPoint;

    private void Change(uint? amount)
    {
        m_setPoint(m_inputPt = amount);
        m_inputPtLabel.inputPtLabel.SetLabel(amount is null ? Words.TapToEnter : $"{amount:#,0}");
        m_errLabel.m_go.SetActive(isOverLimitPt());
        var room = Math.Min(Data.HaveCheerPoint, k_maxPt) - (amount ?? 0);
        foreach (var preset in m_btnPt)
            preset.button.SetEnable(preset.addPoint <= room);
        m_dialogInputPtEnableRight(amount > 0 && !isOverLimitPt());
    }

    [Authored]
    public sealed class Btn
    {
        public uint addPoint;
        public Button button = null!;
        public Label btnLabel = null!;

        public static Btn Of(SceneObject at) => new() { button = Button.Of(at), btnLabel = Label.Of(at) };
    }

    [Authored]
    public sealed class InputPtLabel
    {
        public Label inputPtLabel = null!;
        public Button button = null!;
    }

    [Authored]
    public sealed class PtLabel
    {
        public Label ptLabel = null!;
    }

    [Authored]
    public sealed class ErrLabel
    {
        public SceneObject m_go = null!;
    }
}
