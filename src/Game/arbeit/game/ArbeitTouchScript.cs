/*
 * Moves one target along its lane and decides what a hit on it pays. Its owner calls Init,
 * SetWorkerData and then TimeUpdate each frame; touches arrive through the listener that Wake
 * connects. m_activeFlg is the gate for it all: Init opens it, and a score or LimitDelete closes
 * it, so a target pays at most once for each Init. The target doesn't hide itself after a score
 * but leaves that to the callback.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>A target that rises until it is touched or has left the screen. It scores once, at the press.</summary>
public sealed class ArbeitTouchScript : TouchScript
{
    private const int Straight = 1, Sway = 2, Pulse = 3;

    /// <summary>A pulse's rise is written for a frame of this rate.</summary>
    private const float FrameRate = 30;

    public VoidHitDelegate? hitCallBack;

    private SheetData m_arbeitSheetData = null!;
    private int m_pattern = Straight;
    private bool m_activeFlg;
    private bool m_firstPress;
    private float m_time;
    private float m_limitHeight;
    private float m_currentPosY;
    private float m_addPosY;

    public delegate void VoidHitDelegate(SceneObject target, int coin, int itemCount);

    public void Init()
    {
        (hitCallBack, m_firstPress, m_activeFlg) = (null, false, true);
        m_currentPosY = m_addPosY = m_time = m_limitHeight = 0;
    }

    public void SetWorkerData(SheetData data, float limitHeight)
    {
        var detail = (m_arbeitSheetData = data).detailData;
        Object.LocalScale = Object.LocalScale with { X = detail.scale, Y = detail.scale };
        // The target's own scaled height is added, so that it goes on until it is wholly past the
        // limit. A height of 100 at scale 1.5 with a limit of 600 gives 750.
        m_limitHeight = GetComponent<BoxCollider>()!.Size.Y * detail.scale + limitHeight;
        GetComponent<ArbeitTargetMain>()!.SetSpriteName(detail.colorId);
        Object.GetComponentInChildren<Animator>()?.Play("In");
        if (detail.patternId is Straight or Sway or Pulse)
            m_pattern = detail.patternId;
    }

    public void TimeUpdate(float delta)
    {
        if (!m_activeFlg)
            return;
        if (m_currentPosY >= m_limitHeight)
        {
            LimitDelete();
            return;
        }
        m_time += delta;
        var (_, lane, detail) = m_arbeitSheetData;
        // The pulse adds up a speed that swings between zero and the radius and, by Abs, never
        // turns back. With radius 10 and one lap, it nearly stands still at 0.25 seconds and is at
        // full speed again at 0.5.
        m_addPosY += Math.Abs(detail.radius * MathF.Cos(MathF.Tau * detail.laps * m_time)) * delta * FrameRate;
        m_currentPosY = lane.Y + (m_pattern == Pulse ? m_addPosY : m_time * m_arbeitSheetData.speed);
        // The sine starts at zero, so the target sets out from the middle of its lane. Two laps
        // make one full swing a second.
        var sway = m_pattern == Sway ? detail.radius * MathF.Sin(detail.laps * MathF.PI * m_time) : 0;
        Object.LocalPosition = new Vector3(lane.X + sway, m_currentPosY, 0);
    }

    public void LimitDelete()
    {
        m_activeFlg = false;
        Object.SetActive(false);
    }

    /// <summary>The finger goes through all that lies below the target that it met.</summary>
    public override void onPress(bool isPressed)
    {
        if (!isPressed || type != TouchScriptTapType.Tap)
            return;
        addScore();
        // OnPress sets this for the finger's own press. The loop below calls onPress directly, so
        // a target reached that way scores without starting a search itself.
        if (!m_firstPress)
            return;
        var below = new List<BoxCollider>();
        m_uiCamera.AllAt(m_currentTouchPos, below);
        foreach (var collider in below.Where(collider => collider.Object != Object))
            collider.GetComponent<TouchScript>()?.onPress(true);
    }

    public override void onDrag(Vector2 delta)
    {
        if (m_activeFlg)
            m_touchPoint += delta;
    }

    public override void onDragEnd()
    {
        var flick = TouchManager.GetSwipeDir(m_touchPoint) switch
        {
            TouchManager.SwipeDir.Right => TouchScriptTapType.FlickRight,
            TouchManager.SwipeDir.Left => TouchScriptTapType.FlickLeft,
            TouchManager.SwipeDir.Up => TouchScriptTapType.FlickUp,
            _ => TouchScriptTapType.FlickDown,
        };
        if (flick == type)
            addScore();
    }

    public void addScore()
    {
        if (!m_activeFlg)
            return;
        // Closed before the callback runs, so that no second press can score.
        m_activeFlg = false;
        var detail = m_arbeitSheetData.detailData;
        // The rates are shares of their sum, drawn in hundredths. Rates of 3 and 1 draw from 0 to
        // 399, and a number below 300 gives coins. Without any rate the hit pays nothing, but is
        // still reported.
        var sum = detail.coinRate + detail.itemRate;
        if (sum <= 0)
            hitCallBack?.Invoke(Object, 0, 0);
        else if (AppRandom.Shared.Next((int)(sum * 100)) < (int)(detail.coinRate * 100))
            hitCallBack?.Invoke(Object, detail.coinNum, 0);
        else
            hitCallBack?.Invoke(Object, 0, detail.itemCount);
    }

    protected override void Wake()
    {
        var listener = Object.GetOrAddComponent<TouchListener>();
        listener.Pressed += OnPress;
        listener.Dragged += (_, delta) => onDrag(delta);
        listener.DragEnded += _ => onDragEnd();
    }

    private void OnPress(SceneObject touched, bool isPressed)
    {
        if (!m_activeFlg)
            return;
        m_firstPress = isPressed;
        onPress(isPressed);
    }
}
