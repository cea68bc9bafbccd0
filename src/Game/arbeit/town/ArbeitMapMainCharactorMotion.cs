/*
 * Holds the state of one figure as a step, m_func, which Update runs once a frame and which may
 * put another in its place. The Change methods and SpotJump set the type and the step; walking and
 * running end in funcBase, which goes over to waiting and clears the step. While a step drives the
 * legs, the animator's time is set from the degrees the town has turned. The idle play of
 * MotionWait is stopped when a movement begins and reset when the figure stands again.
 */
namespace K7.Game;

/// <summary>
/// How one of the pair moves: the legs keep step with the town, and left alone the figure finds something to do.
/// </summary>
public sealed class ArbeitMapMainCharactorMotion
{
    public const string WaitState = "Act_001_Wait_001";
    public const string WalkState = "Act_002_Walk_001";
    public const string RunState = "Act_003_Run_001";
    public const string JumpStateName = "Act_601_Arbeit_Jump";
    public const string FaceState = "Face_Base";
    public const float WalkSoundNormalizedTime = 0.33f;
    public const float RunSoundNormalizedTime = 0.25f;

    /// <summary>The share of a round of the legs for each degree of the town.</summary>
    private const float Stride = 0.1f;

    /// <summary>Degrees a second; a weaker flick makes them walk.</summary>
    private const float LeastRun = 3;

    private readonly ArbeitMapMain m_map;
    private readonly Action m_funcBase;
    /// <summary>
    /// Null while the figure waits or jumps; Update then does no more than turn it.
    /// </summary>
    private Action? m_func;
    private MotionWait? m_wait;
    private MotionType m_motionTypePrev = MotionType.Normal;
    private float m_currentActTime;
    private bool m_isDirRightPrev = true;
    private bool m_hasSteps = true;

    public ArbeitMapMainCharactorMotion(ArbeitMapMain map, ArbeitMapMainCharactor.SdChr sdchr)
    {
        m_map = map;
        (Walk, Face, Angle) = (new(sdchr.Act, map), new(sdchr.Face, map), new(sdchr.Angle, map));
        m_func = m_funcBase = funcBase;
    }

    public enum MotionType
    {
        None,
        Normal,
        Walk,
        Run,
        Jump,
        Bow1,
        Bow2,
    }

    public MotionType Motion
    {
        get;
        // Keeps the type before, from which funcBase chooses how softly to blend.
        set => (m_motionTypePrev, field) = (field, value);
    } = MotionType.Normal;

    /// <summary>The body.</summary>
    public MotionBase Walk { get; }

    public MotionBase Face { get; }

    public MotionBase Angle { get; }

    public bool JumpState => Motion == MotionType.Jump;

    public bool IsDirRight { get; private set; } = true;

    /// <summary>The figure turns at its next update.</summary>
    public bool DirRight
    {
        set => IsDirRight = value;
    }

    /// <summary>Whether the legs pass one of the places in their round at which a foot comes down.</summary>
    public static bool walkSound(double now, float add, float slice) => (now - Math.Floor(now)) % slice + add >= slice;

    /// <summary>
    /// Until this is called there is no idle play, and the calls to m_wait do nothing.
    /// </summary>
    public void InitWait(Dictionary<string, EmoIconScript> icons) => m_wait = new MotionWait(this, icons);

    public void Update()
    {
        m_func?.Invoke();
        if (m_isDirRightPrev == IsDirRight)
            return;
        // The figure is turned when the direction changes, not in each update, so a Turn made from
        // outside lasts until then.
        m_isDirRightPrev = IsDirRight;
        ChangeAngle();
    }

    public void ChangeBase() => changeState(MotionType.Normal, m_funcBase);

    public void ChangeWalk()
    {
        // Each drag starts this time again, so the walk goes on for 0.32 seconds after the last
        // one.
        m_currentActTime = 0.32f;
        Begin(MotionType.Walk, funcWalk);
    }

    public void ChangeRun() => Begin(MotionType.Run, funcRun);

    public void SpotJump()
    {
        // Takes the step away but plays nothing; the motion itself starts with ChangeJump.
        m_currentActTime = 0;
        Begin(MotionType.Jump, null);
    }

    public void ChangeJump(Action? result) => Walk.Play(JumpStateName, 0, 0, result);

    public void ChangeAngle() => Turn(IsDirRight);

    /// <summary>Small figures look to the right until they are reversed.</summary>
    public void Turn(bool toRight) => (toRight ? AngleBase : (Action)AngleReverse)();

    public void AngleBase() => Angle.Play("Angle_Base", 0, 0.12f, null);

    public void AngleReverse() => Angle.Play("Angle_Reverse", 0, 0.12f, null);

    public void Speak(string act, string? face, Action? result)
    {
        Face.Play(face, 0, 0, null);
        Walk.Speak(act, result);
    }

    public void SpeakStop() => Walk.Stop();

    public void Wait(float time = 0, float blend = 0.15f, Action? result = null) => Walk.Play(WaitState, time, blend, result);

    public void WaitUpdate(float delta) => m_wait?.TimeUpdate(delta);

    public void WaitStop() => waitStop();

    public void WaitReset() => waitReset();

    public void waitStop() => m_wait?.Stop();

    public void waitReset() => m_wait?.Reset();

    public void SE(bool isOn) => m_hasSteps = isOn;

    private void Begin(MotionType type, Action? step)
    {
        // Comes before the new state, since the idle play would otherwise go on changing body and
        // face during the movement.
        WaitStop();
        Face.Play(FaceState, 0, 0, null);
        changeState(type, step);
    }

    private void changeState(MotionType type, Action? step) => (Motion, m_func) = (type, step);

    private void funcBase()
    {
        // A walk comes here without a change of its type.
        var from = Motion == MotionType.Walk ? Motion : m_motionTypePrev;
        // A walk or a slowed run blends over 0.2 seconds and a jump over 0.15; a run that stops at
        // full speed is cut off with 0.
        Wait(0, from == MotionType.Walk ? 0.2f : from == MotionType.Jump ? 0.15f : 0);
        WaitReset();
        Face.Play(FaceState, 0, 0, null);
        changeState(MotionType.None, null);
    }

    private void funcWalk()
    {
        // Uses the angle of the last drag in each frame until the time is up, even if no new drag
        // has come.
        Step(WalkState, Math.Abs(m_map.MoveAngle), WalkSoundNormalizedTime);
        if ((m_currentActTime -= AppTime.deltaTime) <= 0)
            m_func = m_funcBase;
    }

    private void funcRun()
    {
        // AddForce is for one frame, so the limit is scaled alike: at 0.02 seconds a frame it is
        // 0.06 degrees.
        if (Math.Abs(m_map.AddForce) is var force && force >= LeastRun * AppTime.deltaTime)
        {
            Step(RunState, force, RunSoundNormalizedTime);
        }
        else if (Motion == MotionType.Run)
        {
            // The change of type makes this branch run once; the walking motion then plays on by
            // itself until the flick is over.
            Motion = MotionType.Walk;
            Walk.Play(WalkState, 0, 0.2f, null);
        }
        if (!m_map.IsFlick)
            ChangeBase();
    }

    private void Step(string state, float angle, float slice)
    {
        // The legs make a round in 10 degrees, so half a degree adds 0.05. The sound is decided
        // from the time before the step, as Play overwrites it.
        var (now, add) = (Walk.NormalizedTime, angle * Stride);
        if (m_hasSteps && walkSound(now, add, slice))
            ArbeitSoundManager.Instance?.SE.PlayWalk();
        Walk.Play(state, now + add, 0, null);
    }
}
