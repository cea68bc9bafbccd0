/*
 * Shows the estimate for the unit on show and lets the player choose a boost and start or stop the
 * act. OnAwake wires the buttons and picks the start for the kind of act; the button texts in
 * BranchVariable must be set before it. A change of boost plays the old estimate out through
 * MaybePtOut, and ViewMaybePt then shows the new one from Act.DeckInfo. SelectedBoostNo and
 * SelectedDeckNo in Act.PlayInfo decide what isDeckSet, isEnoughSp and the start refer to.
 */
using System.Globalization;
using static K7.Game.DigestUnitSelUtil;
using TextId = K7.Game.FixedStringAppStringDigestUnitSel.ID;

namespace K7.Game;

/// <summary>The row below the unit: the estimate, the five boosts, the start, and the stop of an event's act.</summary>
public sealed partial class DigestUnitSelCtrlBtnSet : CommonAnimatorObject
{
    [Authored] private CommonButton[] m_ctrlBoostBtn = [];
    [Authored] private CtrlMybePt m_ctrlMybePt = new();
    [Authored] private ButtonStart m_btnStart = new();
    [Authored] private CommonButton m_btnRetire = null!;
    private DigestUnitSelMain m_digestUnitSelMain = null!;
    private BranchVariable m_branchVariable = new();
    private Action? _afterOut;

    /// <summary>Whether the unit on show has its five, and there is a guest.</summary>
    public static bool isDeckSet => Act.PlayInfo.IsGuest() && Unit.deckInfo.IsFull();

    /// <summary>
    /// A boost costs its own number: boost 3 needs 3 points and the button shows -3.
    /// </summary>
    public static bool isEnoughSp => AppUser.Sp >= Boost;

    private static int Boost => Act.PlayInfo.SelectedBoostNo;

    private static DigestData.DeckInfo Unit => Act.DeckInfo[Act.PlayInfo.SelectedDeckNo];

    public void OnAwake(DigestUnitSelMain digestUnitSelMain, BranchVariable branchVariable)
    {
        (m_digestUnitSelMain, m_branchVariable) = (digestUnitSelMain, branchVariable);
        branchVariable.m_apiStart = IsEventEtude ? apiEtude : IsEventOuting ? checkStartAct : apiDigest;
        SetActive(true);
        // Set before the call of setBtnBoostClickAction below, which then finds no change and goes
        // straight to ShowCost instead of playing out an estimate that was never shown.
        Act.PlayInfo.SelectedBoostNo = 1;
        m_ctrlMybePt.m_label.Fill("");
        setBtnBoostClickAction(1);

        m_btnStart.m_button.SetLabel(Text(branchVariable.m_buttonStart));
        m_btnStart.m_button.SetDelegate(_ => PressStart());
        foreach (var (i, button) in m_ctrlBoostBtn.Index())
            button.SetDelegate(_ => setBtnBoostClickAction(i + 1));
        m_ctrlMybePt.m_ctrl01.Object.SetActive(!IsEvent);
        m_ctrlMybePt.m_ctrl02.Object.SetActive(IsEvent);
        m_btnRetire.SetActive(DigestUnitSelMain.isVisibleStopButton);
        m_btnRetire.SetLabel(Text(branchVariable.m_buttonRetire));
        m_btnRetire.SetDelegate(_ => branchVariable.AskToRetire());
    }

    public void SetStartBtn()
    {
        if (isDeckSet)
            m_btnStart.m_button.Enable();
        else
            m_btnStart.m_button.Disable();
    }

    /// <summary>Shows what a unit would score with the chosen boost, and whether that is enough.</summary>
    public void ViewMaybePt(int deckNo)
    {
        // If an older estimate is still going out, its waiting actions run first, so none is lost
        // or runs after this one.
        RunWaiting();
        var (points, branch) = (Act.DeckInfo[deckNo].satisfyPoint[Boost], m_branchVariable);
        // Whole points only: 999.9 with nothing given counts as 999 and falls short of 1000.
        var sum = (long)points + branch.m_gavePoint;
        // Only an etude looks at the maximum, and it is tested first. With 1000 needed and a
        // maximum of 1500, 999 gives Fail, 1000 gives Clear and 1500 gives Max.
        var verdict = !IsEventEtude ? sum < branch.m_needPoint ? TextId.Dg_ExpectShort : TextId.Dg_ExpectFull
            : sum >= branch.m_maxPoint ? TextId.Dg_ExpectMax
            : sum < branch.m_needPoint ? TextId.Dg_ExpectFail
            : TextId.Dg_ExpectClear;
        m_ctrlMybePt.m_label.Fill(points.ToString(CultureInfo.InvariantCulture));
        (IsEvent ? m_ctrlMybePt.m_ctrl02 : m_ctrlMybePt.m_ctrl01).Text = Text(verdict);
        m_ctrlMybePt.m_animator.Move("In");
    }

    /// <summary>Lets the estimate go out. Of two changes in quick succession, both get to their end.</summary>
    public void MaybePtOut(Action? finished)
    {
        _afterOut += finished;
        m_ctrlMybePt.m_animator.Move("Out", RunWaiting);
    }

    /// <summary>
    /// Emptied before the call, because a waiting action can call ViewMaybePt, which comes back
    /// here; the actions would otherwise start over without end. A second call finds nothing and
    /// does nothing.
    /// </summary>
    private void RunWaiting()
    {
        (var waiting, _afterOut) = (_afterOut, null);
        waiting?.Invoke();
    }

    private void setBtnBoostClickAction(int boost)
    {
        foreach (var (i, button) in m_ctrlBoostBtn.Index())
            button.SetSprite(i + 1 == boost ? "Dg_BtnBoost_1" : "Dg_BtnBoost_0");
        if (Boost != boost)
        {
            Act.PlayInfo.SelectedBoostNo = boost;
            m_btnStart.m_animator.Move("Out");
            MaybePtOut(() =>
            {
                // Runs when the estimate is out. The unit number is read only now, so a page
                // turned in the meantime counts, not the one at the moment of the press.
                ShowCost();
                ViewMaybePt(Act.PlayInfo.SelectedDeckNo);
            });
        }
        else if (boost == 1)
        {
            ShowCost();
        }
        if (IsEventEtude)
            m_digestUnitSelMain.SetPtLabelAdlib(boost);
    }

    private void ShowCost()
    {
        m_btnStart.m_labelSp.SetFixedString(SysString.Sp, $"-{Boost}");
        m_btnStart.m_labelSp.SetColor(Boost == 1 ? 0 : 1);
        m_btnStart.m_animator.Move("In");
    }

    /// <summary>What differs between a performance, an etude and an outing.</summary>
    public sealed class BranchVariable
    {
        public Action? m_apiStart, m_apiRetire;
        public uint m_needPoint, m_gavePoint, m_maxPoint;
        public TextId m_buttonStart, m_buttonRetire, m_dialogRetireTitle, m_dialogRetire;

        public void AskToRetire() =>
            DigestUnitSelDialogManager.Instance!.InEventStop(Text(m_dialogRetireTitle), Text(m_dialogRetire), m_apiRetire);
    }

    [Authored]
    private sealed class CtrlMybePt
    {
        public SceneObject m_animator = null!;
        public Label m_label = null!;
        public Label m_ctrl01 = null!, m_ctrl02 = null!; // the verdict, of a play's act and of an event's
    }

    [Authored]
    private sealed class ButtonStart
    {
        public CommonButton m_button = null!;
        public SceneObject m_animator = null!;
        public CommonLabelObject m_labelSp = null!;
    }
}
