/*
 * Turns the dresses round a frame by drag, run-out and creep, one move per call of update. The
 * handlers set in OnInit write m_ratio and the flags, and update turns by that ratio, slows it and
 * sounds the clicks. After a release the ratio falls to 0.4, and the hanger then creeps until a
 * dress comes within 2.88 degrees of the front. A tap on a dress hands its number to onDressTap.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The revolving hanger with its five dresses. Let go, it slows down, creeps on until a dress is in front, and stops there.
/// Angles are in degrees, with the front at 90; a speed of 1 is 7.2 degrees a frame.
/// </summary>
public sealed class EventAnnivMainHangerMain : MonoAutoHierarchy
{
    private const float m_kSpeed = -7.2f;
    private const float m_kIntervalAngle = 72;
    /// <summary>
    /// Together with the pivot it gives the scale of a dress: 0.875 + 0.125 = 1 in front at 90
    /// degrees, and 0.75 at the back at 270.
    /// </summary>
    private const float m_kRange = 0.125f;
    private const float m_kPivot = 0.875f;
    private const float m_kSpeedDeceleration = 0.05f;
    private const float m_kMovementRatio = 0.1f;
    private const float m_kStopMoveRangeMax = 0.4f;
    private const float m_kRightAngle = 90;
    private const float m_kRoundDegrees = 360;
    private const float m_kHangerRotationSEAngle = 90;
    /// <summary>
    /// At most 4.9 * 7.2 = 35.28 degrees a frame, just under half the 72 between two dresses.
    /// </summary>
    private const float m_maxRotation = 4.9f;

    /// <summary>What it turns in one frame while it creeps.</summary>
    private const float FrontRange = 2.88f;

    [Authored] private SceneObject m_ctrlMoveTransform = null!;
    [Part("Dress_#")] private DressCtrl[] m_dressCtrls = [];
    private float[] m_dressAngles = [];
    private float m_ratio;
    private float m_increaseAngle, m_previousAngle;
    private bool m_isDrag;
    /// <summary>
    /// The way of the last drag, kept so that the creep goes on the same way. True stands for a
    /// negative ratio.
    /// </summary>
    private bool m_isRotationRight = true;
    private bool m_isdressCenterling;
    private bool m_isCenterlingFinish = true;

    public override void Reset()
    {
        base.Reset();
        // Numbers count from 1, which leaves 0 for the floor's dress.
        foreach (var (i, dress) in m_dressCtrls.Index())
            dress.m_dressType = DressCtrl.m_kDressType.Dress01 + i;
    }

    public void OnInit(Action<int> onDressTap)
    {
        foreach (var dress in m_dressCtrls)
        {
            // The handlers are added with +=, so a second OnInit would make one tap count twice.
            dress.SetTapDelegate(onDressTap);
            dress.SetDragDelegate(dragCalc);
            // With the flags cleared the hanger runs out and then creeps to a dress, even when it
            // was let go at rest.
            dress.SetDragEndDelegate(() => m_isDrag = m_isdressCenterling = m_isCenterlingFinish = false);
        }
        // Five dresses begin at 90, 162, 234, 306 and 18 degrees, the last from 378 % 360.
        m_dressAngles = [.. m_dressCtrls.Select((_, i) => (m_kRightAngle + i * m_kIntervalAngle) % m_kRoundDegrees)];
        m_previousAngle = m_dressAngles[0];
        m_procedure.FuncUpdate = update;
    }

    private static float scaleCalc(float angle) => m_kPivot + m_kRange * MathF.Sin(float.DegreesToRadians(angle));

    private static void Turn(SceneObject target, float degrees) => target.LocalRotation = Quaternion.Normalize(
        target.LocalRotation * Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees)));

    private void dragCalc(Vector2 moved)
    {
        m_isDrag = true;
        m_ratio = moved.X * m_kMovementRatio;
        if (m_ratio != 0)
            m_isRotationRight = m_ratio < 0;
    }

    private void update()
    {
        m_ratio = Math.Clamp(m_ratio, -m_maxRotation, m_maxRotation);
        moveHanger(m_ratio);
        // Let go at a ratio of 1, it takes about 12 frames at 0.05 each to fall to 0.4, where the
        // creep begins.
        if (!m_isDrag && !m_isdressCenterling)
            m_ratio -= Math.Sign(m_ratio) * m_kSpeedDeceleration;
        hangerRotationSE();
    }

    private void moveHanger(float ratio)
    {
        if (m_isdressCenterling || Math.Abs(ratio) <= m_kStopMoveRangeMax && !m_isDrag)
        {
            if (m_isCenterlingFinish)
                m_ratio = 0;
            else
                dressCenterMoveCalc();
        }
        // Each dress turns against the frame, and so keeps facing the room.
        var turn = ratio * m_kSpeed;
        for (var i = 0; i < m_dressAngles.Length; i++)
        {
            var holder = m_dressCtrls[i].m_dressCol.Object.Parent!;
            m_dressAngles[i] = (m_dressAngles[i] + turn) % m_kRoundDegrees;
            var scale = scaleCalc(m_dressAngles[i]);
            holder.LocalScale = new Vector3(scale, scale, holder.LocalScale.Z);
            if (turn != 0)
                Turn(holder, -turn);
        }
        if (turn != 0)
            Turn(m_ctrlMoveTransform, turn);
    }

    private void dressCenterMoveCalc()
    {
        m_ratio = m_isRotationRight ? -m_kStopMoveRangeMax : m_kStopMoveRangeMax;
        m_isdressCenterling = true;
        foreach (var angle in m_dressAngles)
        {
            // Angles go below zero when it turns backwards, as % keeps the sign. Adding 360 first
            // makes -272 count as 88, which is 2 from the front. At 72 apart, one dress at most is
            // in range.
            var toFront = m_kRightAngle - (angle + m_kRoundDegrees) % m_kRoundDegrees;
            if (Math.Abs(toFront) <= FrontRange)
                fixDressPos(toFront);
        }
    }

    private void fixDressPos(float toFront) =>
        (m_isdressCenterling, m_isCenterlingFinish, m_ratio) = (false, true, toFront / m_kSpeed);

    /// <summary>
    /// It clicks with each quarter that the first dress has gone, and where its angle begins anew, which is a large step.
    /// </summary>
    private void hangerRotationSE()
    {
        m_increaseAngle += m_dressAngles[0] - m_previousAngle;
        m_previousAngle = m_dressAngles[0];
        if (Math.Abs(m_increaseAngle) < m_kHangerRotationSEAngle)
            return;
        // The count starts from zero and drops what went beyond 90: at 2.88 degrees a frame it
        // clicks in the 32nd frame, at 92.16.
        m_increaseAngle = 0;
        AppSceneEventAnnivMain.Instance?.PlaySEHangerRotation();
    }

    /// <summary>A dress. Its collider hangs right below its holder.</summary>
    [Authored]
    public sealed class DressCtrl
    {
        [Part] public BoxCollider m_dressCol = null!;
        public m_kDressType m_dressType;

        public enum m_kDressType
        {
            Dress01 = 1,
            Dress02,
            Dress03,
            Dress04,
            Dress05,
        }

        private TouchListener Listener => m_dressCol.Object.GetOrAddComponent<TouchListener>();

        public void SetTapDelegate(Action<int> onTap) => Listener.Clicked += _ => onTap((int)m_dressType);

        public void SetDragDelegate(Action<Vector2> onDrag) => Listener.Dragged += (_, moved) => onDrag(moved);

        public void SetDragEndDelegate(Action onDragEnd) => Listener.DragEnded += _ => onDragEnd();
    }
}
