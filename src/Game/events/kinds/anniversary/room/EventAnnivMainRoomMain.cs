/*
 * Lays out the anniversary's room as a list of things, one or more to a step, and plays the
 * entrance of those reached since the previous step. OnInit has to come first: it shows the room
 * as it stood at the previous step, so that OnStart can then bring in what is new. SetStep plays
 * no entrance and puts the things straight into their state for a step.
 */
using System.Collections;
using Step = K7.Game.Anniv2ndStepPtDataSet.kAnniv2ndEventStep;

namespace K7.Game;

/// <summary>The set of the anniversary's room: something for each step, and the entrance of those that are new.</summary>
public sealed class EventAnnivMainRoomMain : MonoAutoHierarchy
{
    private const float m_kWaitSeconds = 0.3f;

    [Authored] private ShadowColor m_shadowColor = null!;
    [Part] private EventAnnivMainStepMain[] m_stepMainList = [];

    public void OnInit(Action<int> onDressTap, Step previousStepNum, Step currentStepNum, int charaId, string tagName)
    {
        m_shadowColor.Show(SysMaster.GetCharaObject(charaId)?.team_type ?? 1);
        foreach (var thing in m_stepMainList)
        {
            thing.OnInit(onDressTap, currentStepNum, charaId, tagName);
            Show(thing, previousStepNum);
            // Show has just set the curtain by the previous step. This sets it by the current one,
            // before an entrance plays.
            thing.SetCurtainAnim(currentStepNum);
        }
    }

    public void OnStart(Step previousStepNum, Step currentStepNum, int charaId, Action? finishDel)
    {
        if (previousStepNum < currentStepNum)
            Run(stepPerformance(previousStepNum, currentStepNum, finishDel));
        else
            finishDel?.Invoke();
    }

    public void SetStep(Step stepNum)
    {
        foreach (var thing in m_stepMainList)
            Show(thing, stepNum);
    }

    public IEnumerator stepPerformance(Step previous, Step current, Action? finishDel)
    {
        // From step 2 to 4 this takes the things of 3 and 4, in list order. The first thing of the
        // current step ends the run and carries finishDel, so earlier steps must stand before it
        // in the list.
        foreach (var thing in m_stepMainList.Where(thing => previous < thing.step && thing.step <= current))
        {
            if (thing.step == current)
            {
                thing.In(current, finishDel);
                yield break;
            }
            thing.In(current, null);
            yield return Wait.Seconds(m_kWaitSeconds);
        }
        // Reached only if nothing in the list belongs to the current step; the caller still has to
        // hear that the entrance is over.
        finishDel?.Invoke();
    }

    private static void Show(EventAnnivMainStepMain thing, Step shown)
    {
        if (shown < thing.step)
            thing.Off(shown);
        else
            thing.On(shown);
    }

    /// <summary>The shade in the room's corners has the colour of the member's team.</summary>
    [Authored]
    public sealed class ShadowColor
    {
        public CommonAnimatorObject m_shadowAnim = null!;

        public void Show(int team) => m_shadowAnim.Play(null, $"Shadow_Color{team:00}");
    }
}
