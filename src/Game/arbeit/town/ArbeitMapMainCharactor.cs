/*
 * Passes what the town does on to both workers, and speech and faces to one of them by index.
 * Setting builds them and must finish first, as their Motion is null until then. The walk to work
 * and back is timed here: a Set method starts it, the matching Update method is called with each
 * frame's time, and the callback comes when it is over. The walk to work must come before the walk
 * back, which uses the length measured then.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The pair on top of the town. What the town does goes to both; a talk goes to one of them.</summary>
public sealed partial class ArbeitMapMainCharactor : Component
{
    public const float InGamePrevMoveTime = 1;

    [Authored] private SceneObject[] linkChr = [];

    /// <summary>
    /// Where each stands beside its anchor. At work the anchors lie on each other, so sequences have one floor.
    /// </summary>
    [Authored] private float[] standX = [];
    private SdChr[] m_sdchr = [];
    private Action? m_inGamePrevEnd;
    private float m_inGamePrevCurrentTime;
    /// <summary>
    /// Measured before the walk to work and kept for the way back, when both anchors stand at the
    /// same height and measuring again would give 0.
    /// </summary>
    private float m_inGamePrevLength;

    public bool JumpState => this[0].JumpState;

    public bool DirRight
    {
        set
        {
            foreach (var worker in m_sdchr)
                worker.Motion.DirRight = value;
        }
    }

    /// <summary>How much of the walk to work, or back, is done.</summary>
    public float WalkedShare => Math.Min(1, m_inGamePrevCurrentTime / InGamePrevMoveTime);

    /// <summary>0 is the left one.</summary>
    public ArbeitMapMainCharactorMotion this[int worker] => m_sdchr[worker].Motion;

    public IEnumerator Setting(ArbeitMapMain map, int[] cardIds, string tagName)
    {
        // All the workers are constructed before the first yield, so their DefPosY is read while
        // the anchors are still in place. There must be an anchor for each card.
        m_sdchr =
            [.. cardIds.Select((cardId, i) => new SdChr(map, cardId, AppSceneArbeit.Path.GetSdChr(i + 1), linkChr[i], tagName))];
        foreach (var (i, worker) in m_sdchr.Index())
        {
            yield return worker.Create();
            // The first one alone makes the sound of steps, so the pair isn't heard twice.
            worker.MotionSE(i == 0);
            // Runs the first step, which puts the figure into its waiting motion.
            worker.Motion.Update();
        }
        TakePlaces();
    }

    public void Walk() => Array.ForEach(m_sdchr, static worker => worker.Motion.ChangeWalk());

    public void Run() => Array.ForEach(m_sdchr, static worker => worker.Motion.ChangeRun());

    public void Base() => Array.ForEach(m_sdchr, static worker => worker.Motion.ChangeBase());

    public void SpotJump() => Array.ForEach(m_sdchr, static worker => worker.Motion.SpotJump());

    /// <summary>
    /// The callback goes to the last worker alone, so it comes once for the pair.
    /// </summary>
    public void Jump(Action? result) =>
        Array.ForEach(m_sdchr, worker => worker.Motion.ChangeJump(worker == m_sdchr[^1] ? result : null));

    public void Control() => Array.ForEach(m_sdchr, static worker => worker.Motion.Update());

    public void WaitUpdate(float delta)
    {
        foreach (var worker in m_sdchr)
            worker.Motion.WaitUpdate(delta);
    }

    public void MotionStop() => Array.ForEach(m_sdchr, static worker => worker.MotionStop());

    public void MotionReset() => Array.ForEach(m_sdchr, static worker => worker.MotionReset());

    public void ResetAngleAnim() => Array.ForEach(m_sdchr, static worker => worker.ResetAngleAnimator());

    /// <summary>After the sequences, which may have left them anywhere.</summary>
    public void ResetSpeakAnim()
    {
        Array.ForEach(m_sdchr, static worker => worker.ResetSpeakAnimator());
        TakePlaces();
        // They are turned to face each other. Turn leaves IsDirRight alone, so ChangeAngle can
        // still bring back the way the town last gave them.
        this[0].Turn(toRight: true);
        this[1].Turn(toRight: false);
    }

    public void ResetAllAnim() => Array.ForEach(m_sdchr, static worker => worker.ResetAllAnimator());

    public void LeftSpeak(string act, string? face, Action? result) => this[0].Speak(act, face, result);

    public void RightSpeak(string act, string? face, Action? result) => this[1].Speak(act, face, result);

    public void LeftStop() => this[0].SpeakStop();

    public void RightStop() => this[1].SpeakStop();

    public void LeftFace(string? face, float time, float blend, Action? result) => this[0].Face.Play(face, time, blend, result);

    public void RightFace(string? face, float time, float blend, Action? result) => this[1].Face.Play(face, time, blend, result);

    public void LeftSpeakWait() => this[0].Wait();

    public void RightSpeakWait() => this[1].Wait();

    /// <summary>Has one stand as after speaking with that face.</summary>
    public void Hush(int worker, string? face)
    {
        // The spoken motion has to be called off before another can take its place. The face is
        // then played from its end, so it shows the final look at once; a null face stays as it
        // is.
        this[worker].SpeakStop();
        this[worker].Wait();
        this[worker].Face.Play(face, 1, 0, null);
    }

    /// <summary>Until they are stopped; the right one is half a step behind.</summary>
    public void Rejoice()
    {
        foreach (var (i, worker) in m_sdchr.Index())
        {
            worker.Motion.Walk.Play("Act_030_Dance_001", i / 2f, 0.2f, null);
            worker.Motion.Face.Play("Face_Laugh", 0, 0, null);
        }
    }

    public void SetInGamePrevMove(Action arrived)
    {
        // The left anchor walks to the height of the right one. From -40 to 40 the length is 80,
        // so it stands at 0 after half a second; the way back starts at 40 with -80.
        m_inGamePrevLength = linkChr[1].LocalPosition.Y - linkChr[0].LocalPosition.Y;
        BeginWalk(toRight: true, () =>
        {
            Array.ForEach(m_sdchr, static worker => worker.Motion.Wait(0, 0.2f));
            arrived();
        });
    }

    public void InGamePrevUpdate(float delta) => WalkOn(delta, m_sdchr[0].DefPosY, m_inGamePrevLength);

    public void SetSelectPrevMove(Action arrived) => BeginWalk(toRight: false, () =>
    {
        // ChangeAngle is called after one round of the waiting motion, so both look at each other
        // a while before they turn the way of the town.
        Array.ForEach(m_sdchr, static worker => worker.Motion.Wait(0, 0.2f, worker.Motion.ChangeAngle));
        arrived();
    });

    public void SelectPrevUpdate(float delta) => WalkOn(delta, linkChr[1].LocalPosition.Y, -m_inGamePrevLength);

    private void TakePlaces()
    {
        foreach (var (worker, x) in m_sdchr.Zip(standX))
            worker.Script.Object.LocalPosition = new Vector3(x, 0, 0);
    }

    private void BeginWalk(bool toRight, Action arrived)
    {
        (m_inGamePrevCurrentTime, m_inGamePrevEnd) = (0, arrived);
        this[0].Turn(toRight);
        // The left one walks, while the right one stands and looks toward it.
        this[0].Walk.Play(ArbeitMapMainCharactorMotion.WalkState, 0, 0.1f, null);
        this[1].Turn(toRight: false);
    }

    private void WalkOn(float delta, float from, float length)
    {
        // The share is capped at 1, so a long frame can't carry the anchor past its goal. The end
        // is reported in the update after that.
        if (m_inGamePrevCurrentTime < InGamePrevMoveTime)
        {
            m_inGamePrevCurrentTime += delta;
            linkChr[0].LocalPosition = linkChr[0].LocalPosition with { Y = from + length * WalkedShare };
        }
        else if (m_inGamePrevEnd is { } arrived)
        {
            // Cleared before the call, so that it comes once and a callback may start the next
            // walk without losing its own.
            m_inGamePrevEnd = null;
            arrived();
        }
    }
}
