using System.Collections;
using static K7.Game.AppSceneEtudeMain;

namespace K7.Game;

/// <summary>
/// What lies before an etude's stage: two names, the gauges and the skip button. The player's gauge has two bars. The right one
/// fills up to a win, the left one with what lies beyond, past marks that each bring a bonus.
/// </summary>
public sealed class EtudeMain : Component
{
    /// <summary>The ticking gives way to every other sound.</summary>
    public const int TickPriority = -10;

    private const float m_addGaugeTime = 0.5f, m_maxGaugeTime = 5.5f;

    [Authored] private EtudeCtrlBtnSet m_ctrlBtnSet = null!;
    [Authored] private EtudeCtrlGauge m_ctrlGauge = null!;
    [Authored] private SceneObject m_linkBalloon = null!;
    [Authored] private EtudeCtrlPlate m_plateBellam = null!, m_plateEnemy = null!;

    /// <summary>Of the fill that runs next. The player's fills change it, so the rival's comes first.</summary>
    private float m_gaugeTime = 2;

    private int m_overActStep;
    private Routine? m_gaugeEnemy, m_gaugeMySelfRight, m_gaugeMySelfLeft;
    private long m_gaugeRight, m_gaugeRightMaxPoint, m_gaugeLeft, m_gaugeLeftMaxPoint;
    private InnerEtudeMain m_innerEtudeMain = null!;

    public SceneObject LinkBalloon => m_linkBalloon;

    private InnerEtudeMain Inner => m_innerEtudeMain;

    /// <summary>Which panel a mark brings. It is named after the tenths that it adds.</summary>
    /// <param name="passed">How many marks came before it.</param>
    public static string BonusOf(int marks, int passed) => (marks, passed) switch
    {
        (2, 1) => "06",
        (2, _) => "03",
        (3, 2) => "07",
        (3, not 1) => "02",
        _ => "05",
    };

    public IEnumerator OnInit(InnerEtudeMain innerEtudeMain)
    {
        m_innerEtudeMain = innerEtudeMain;
        long need = Inner.m_needClearPoint;
        (m_gaugeRight, m_gaugeRightMaxPoint) = (Math.Min(Inner.m_gauge, need), need);
        m_gaugeLeftMaxPoint = need == 0 ? 0 : Math.Max(0, Inner.m_gaugeMaxPoint - need);
        m_gaugeLeft = Math.Clamp(Inner.m_gauge - need, 0, m_gaugeLeftMaxPoint);
        // A win that needs nothing, or comes by a gauge that ends before it, still fills the bar.
        if (need == 0 || Inner.m_gauge >= Inner.m_gaugeMaxPoint)
            m_gaugeRight = m_gaugeRightMaxPoint = Math.Max(1, need);
        m_plateBellam.OnInit(Inner.m_bellamName);
        m_plateEnemy.OnInit(Inner.m_rivalName);
        yield return m_ctrlGauge.OnInit(Inner);
        yield return m_ctrlBtnSet.OnInit();
    }

    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        m_plateBellam.In();
        m_plateEnemy.In();
        m_ctrlGauge.In(finishDel, updateDel);
        m_ctrlBtnSet.In();
    }

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        m_plateBellam.On();
        m_plateEnemy.On();
        m_ctrlGauge.On(finishDel, updateDel);
        m_ctrlBtnSet.On();
    }

    public void SetClick(Action? action) => m_ctrlBtnSet.SetClick(action);

    public void SkipButtonOff() => m_ctrlBtnSet.Off();

    public void SetActiveIcon(bool enableLead, bool enableGuest) => m_ctrlGauge.SetActiveIcon(enableLead, enableGuest);

    public IEnumerator SetGaugeEnemy()
    {
        yield return Wait.Seconds(1);
        yield return m_gaugeEnemy = Run(setGauge(1, 1, m_ctrlGauge.SetGaugeEnemy, null, null));
    }

    /// <summary>Both bars together always take the same time.</summary>
    public IEnumerator SetGaugeMySelf()
    {
        yield return Wait.Seconds(1);
        m_overActStep = 0;
        var reached = Inner.m_overActList.TakeWhile(mark => mark <= Inner.m_gauge).Count();
        var leftTime = m_gaugeLeft == 0 ? 0 : m_gaugeTime + m_addGaugeTime * reached;
        m_gaugeTime = m_maxGaugeTime - leftTime;
        yield return m_gaugeMySelfRight =
            Run(setGauge(m_gaugeRight, m_gaugeRightMaxPoint, m_ctrlGauge.SetGaugeMySelf01, m_ctrlGauge.AnimationGaugeWin, null));
        if (m_gaugeLeft == 0)
            yield break;
        m_gaugeTime = leftTime;
        m_ctrlGauge.AnimationBellamGauge();
        yield return m_gaugeMySelfLeft =
            Run(setGauge(m_gaugeLeft, m_gaugeLeftMaxPoint, m_ctrlGauge.SetGaugeMySelf02, gaugeMaxAction, gaugeStep));
    }

    public void StopGaugeEnemy() => m_gaugeEnemy?.Stop();

    public void StopGaugeMySelf()
    {
        m_gaugeMySelfRight?.Stop();
        m_gaugeMySelfLeft?.Stop();
    }

    public void SetTapSkipGuage() => m_ctrlGauge.SetGaugeEnemy(1);

    /// <summary>
    /// All bars and marks as they end, without the panels and the rivals' reaction. The mark of a win stays as it is: only who
    /// watches the bar fill sees it light up.
    /// </summary>
    public void SetSkipGuage()
    {
        SetTapSkipGuage();
        m_ctrlGauge.SetGaugeMySelf01((float)m_gaugeRight / m_gaugeRightMaxPoint);
        if (m_gaugeLeft == 0)
            return;
        m_ctrlGauge.SetGaugeMySelf02((float)m_gaugeLeft / m_gaugeLeftMaxPoint);
        m_ctrlGauge.AnimationBellamGauge();
        gaugeStepAction(Inner.m_gauge, () => m_ctrlGauge.AnimationGaugeStepOn(Inner.m_stepIndex, m_overActStep));
        if (Inner.m_gauge >= Inner.m_gaugeMaxPoint)
            m_ctrlGauge.AnimationGaugeFullOn();
    }

    // Points are counted in double precision: a mark must not be lit by a score that falls one short of it.
    public IEnumerator setGauge(
        long gauge, long gaugeMax, Action<float> gaugeSetAction, Action? gaugeMaxAction, Action<double>? gaugeStepAction)
    {
        var time = 0f;
        for (var frame = 0; ; frame++)
        {
            if (frame % 2 == 0)
                Inner.m_appCueSheetSe?.playSe(SeEtude05, TickPriority, null);
            time += AppTime.deltaTime;
            var value = time >= m_gaugeTime ? gauge : gauge * (double)(time / m_gaugeTime);
            gaugeSetAction((float)(value / gaugeMax));
            gaugeStepAction?.Invoke(value);
            if (value >= gaugeMax)
                gaugeMaxAction?.Invoke();
            if (value >= gauge)
                yield break;
            yield return null;
        }
    }

    public void gaugeStep(double gaugeValue) => gaugeStepAction(Inner.m_needClearPoint + gaugeValue, PassMark);

    public void gaugeStepAction(double gaugeValue, Action action)
    {
        for (; m_overActStep < Inner.m_overActList.Length && Inner.m_overActList[m_overActStep] <= gaugeValue; m_overActStep++)
            action();
    }

    public void gaugeMaxAction()
    {
        m_ctrlGauge.AnimationGaugeFullIn();
        ShowBonus("Max");
    }

    private static void ShowBonus(string name) => Create<EtudeMainBonus>($"{Templates}_Bonus{name}.prefab").In();

    private void PassMark()
    {
        if (m_overActStep == 0 && Inner.m_iEnumerator is { } reaction)
            Run(reaction);
        m_ctrlGauge.AnimationGaugeStepIn(Inner.m_stepIndex, m_overActStep);
        ShowBonus(BonusOf(Inner.m_stepIndex, m_overActStep));
    }

    public sealed class InnerEtudeMain
    {
        public string m_rivalName = "", m_bellamName = "";
        public long m_gauge; // the score
        public uint m_gaugeMaxPoint, m_needClearPoint;
        public int[] m_overActList = []; // the marks, ascending
        public IEnumerator? m_iEnumerator; // how the rivals take the first of them
        public AppCueSheet? m_appCueSheetSe;

        public int m_stepIndex => m_overActList.Length;
    }
}
