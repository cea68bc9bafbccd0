/*
 * Shows how a camp's card changed over a lesson, from one state of the card before it and one
 * after. Initialize has to run first: it keeps both states and puts up the earlier one. In plays
 * the entrance and then starts two routines side by side, one for the training gauge and one for
 * the count, and the gauge routine calls the end action. Out only plays the exit.
 */
using System.Collections;

namespace K7.Game;

/// <summary>What a lesson has done for the card of a camp: how often it stepped forward, and how far it is trained.</summary>
public sealed class LessonCampResult : MonoAutoHierarchy
{
    /// <summary>
    /// Fill added in each frame, so an empty gauge takes about 25 frames to fill.
    /// </summary>
    private const float Step = 0.04f;
    private const int FullyTrained = 3;
    private const string CountCue = "1", StepCue = "se_Lesson02";

    [Part] private CommonCardGauges m_commonCardGauges = null!;
    [Part] private CommonLinkIcon m_commonLinkIcon = null!;
    [Part("Label_Text01")] private Label m_text01 = null!;
    [Part("Label_Text02")] private Label m_text02 = null!;
    [Part("Label_Training")] private Label m_trainingNum = null!;
    [Part("Result")] private SceneObject m_resultAnimation = null!;
    [Part("NextStep")] private SceneObject m_textAnimation = null!;
    private UEventTrainingCardObject m_oldEventTrainingCardObject = null!, m_newEventTrainingCardObject = null!;
    /// <summary>
    /// The label's text with its placeholder still in it. It is kept because the label itself is
    /// overwritten at each count.
    /// </summary>
    private string? m_text01FixedString;
    private int m_denominator;
    /// <summary>
    /// Training steps before the lesson. It stays as it is while the gauge runs, since ShowStep
    /// compares with it.
    /// </summary>
    private int m_molecule;
    private Action? endAction;

    public LessonCampResult() => IsResting = true;

    private static AppCueSheet? Effects => AppSceneLesson.Instance?.lessonSeCueSheet;

    public void Initialize(
        int eventId, UEventTrainingCardObject before, UEventTrainingCardObject after, string nextStep, string tagName)
    {
        (m_oldEventTrainingCardObject, m_newEventTrainingCardObject) = (before, after);
        m_commonLinkIcon.SetActive(true);
        var (icon, card) = (m_commonLinkIcon.GetIcon(tagName), SysMaster.GetCardObject(after.card_id)!);
        icon.SetTexture(after.card_id, true, tagName);
        icon.EnableRarity(true);
        icon.SetRarity((Sys.Rarity)card.rarity, card.bloom, 0);
        icon.EnableJoin(true);
        icon.SetJoin(after.get_flag == 1 ? UICardIcon.JoinType.Joined : UICardIcon.JoinType.NotJoin);
        icon.col?.Enabled = false; // a tap on it goes on like any other

        m_text01FixedString = Sys.GetFixedString(m_text01);
        m_text01.Text = SysString.Format(m_text01FixedString, 0);
        m_text02.Text = nextStep;
        (m_molecule, m_denominator) = (before.specialtraining, SysMaster.GetEventCardMaxSpecialtraining(eventId));
        ShowStep(m_molecule, SysUser.Get_TRA_SpecialTra_fillAmount(before));
    }

    /// <param name="end">Runs when all is counted.</param>
    public void In(Action? end)
    {
        // A null end leaves an action from an earlier call in place.
        endAction = end ?? endAction;
        m_resultAnimation.Move("In", () =>
        {
            Run(GaugeUp());
            Run(CountUp());
        });
    }

    public void Out(Action? end) => m_resultAnimation.Move("Out", end);

    private IEnumerator GaugeUp()
    {
        var (step, lastStep) = (m_molecule, m_newEventTrainingCardObject.specialtraining);
        var fill = SysUser.Get_TRA_SpecialTra_fillAmount(m_oldEventTrainingCardObject);
        var lastFill = SysUser.Get_TRA_SpecialTra_fillAmount(m_newEventTrainingCardObject);
        // A lower fill at the end means that a step was filled on the way, so 1 is added: from 0.8
        // to 0.2 there is 0.4 to go, about ten frames. Equal fills skip the loop.
        for (var left = lastFill - fill + (lastFill < fill ? 1 : 0); left > 0; left -= Step, fill += Step)
        {
            // What goes over a full gauge is carried into the next step.
            if (fill >= 1)
            {
                (fill, step) = (fill - 1, step + 1);
                Effects?.playSe(StepCue);
            }
            ShowStep(step, fill);
            yield return null;
        }
        // The loop moves in fixed portions and need not stop on the exact fill, so the true end is
        // set here.
        ShowStep(lastStep, lastFill);
        // The loop can end before the fill reaches 1, as from 0.8 to 0, and then the step has not
        // been heard yet. The check of the cue keeps it from starting twice.
        if (lastStep > m_molecule && Effects?.getCueState(StepCue) != K7.Engine.Audio.PlaybackState.Playing)
            Effects?.playSe(StepCue);
        yield return m_textAnimation.Moving("In");
        Effects?.playSe(lastStep == FullyTrained ? "se_Lesson18" : "se_Lesson04");
        endAction?.Invoke();
    }

    private IEnumerator CountUp()
    {
        var ticks = AppSceneLesson.Instance?.lessonResultCueSheet;
        // Counts only what this lesson added. With no difference the label keeps the 0 from
        // Initialize.
        for (var count = 1; count <= m_newEventTrainingCardObject.cutin_count - m_oldEventTrainingCardObject.cutin_count; count++)
        {
            ticks?.playSe(CountCue);
            m_text01.Text = SysString.Format(m_text01FixedString, count);
            yield return Wait.Seconds(0.1);
            ticks?.stop(CountCue, true);
        }
    }

    private void ShowStep(int step, float fill)
    {
        m_commonCardGauges.SetTraining(step, fill);
        // A step gained in this lesson is written in the positive colour, one that was there
        // before in black.
        m_trainingNum.Text = step > m_molecule
            ? $"{SysString.LabelColor_Positive}{step}{SysString.LabelColor_Black}/{m_denominator}"
            : $"{SysString.LabelColor_Black}{step}/{m_denominator}";
    }
}
