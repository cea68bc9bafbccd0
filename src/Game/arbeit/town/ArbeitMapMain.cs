/*
 * Turns drags, flicks and jumps into an angle of the drum, and lays the current place and its
 * neighbours around it. All three go through Turn, which feeds areaScrollMoveUpdate in small
 * pieces; that picks the place and calls Lay. m_spot is the place nearest the middle, while
 * CurrentAreaAngle is measured from m_spotPrev, and the two differ from 15 degrees up to 30.
 * CreateAreaMap must run to its end before the places are used. MoveUpdate then advances one
 * frame, and the pair reads MoveAngle, AddForce and IsFlick back to time its legs.
 */
using System.Collections;
using SwipeDir = K7.Game.TouchManager.SwipeDir;
using TouchData = K7.Game.TouchManager.TouchData;

namespace K7.Game;

/// <summary>
/// The town is a drum that turns below the pair, with a place every thirty degrees. Only three places show at a time, and they
/// are laid anew as it turns, so there may be any number of them.
/// </summary>
public sealed class ArbeitMapMain : Component
{
    public const int DispMap = 3;
    public const float IntervalAreaAngle = 30;

    private const float Half = IntervalAreaAngle / 2;

    [Authored] private ArbeitPanel zoom = null!;
    [Authored] private ArbeitPanel closeUp = null!;
    [Authored] private ArbeitMapMainCharactor charactor = null!;
    [Authored] private ArbeitMapMainAudience audience = null!;
    [Authored] private SceneObject linkArea = null!;
    [Authored] private SceneObject linkObj = null!;
    private ArbeitMapAreaMain[] m_areaList = [];
    private ArbeitMapAreaEnvMain? m_env;
    /// <summary>
    /// Counts from 0, while SpotId and the resource paths count from 1.
    /// </summary>
    private int m_spot;
    /// <summary>
    /// The place from which CurrentAreaAngle is measured. It catches up with m_spot when a full 30
    /// degrees are passed, and when a jump or the walk to work lays the drum anew.
    /// </summary>
    private int m_spotPrev;
    /// <summary>
    /// The way of the finger that turns the drum by 30 degrees: one and a half display widths.
    /// </summary>
    private float m_intervalAreaLength;

    /// <summary>How far the town stood off its place when the job was opened.</summary>
    private float m_offPlace;

    public ArbeitMapMain() => IsResting = true;

    public FlickData Flick { get; } = new();

    public int SpotId => m_spot + 1;

    public float CurrentAreaAngle { get; private set; }

    /// <summary>The angle of the last drag or flick.</summary>
    public float MoveAngle { get; private set; }

    public float AddForce => Flick.m_addForce;

    public bool IsFlick => Flick.IsMove;

    public ArbeitMapMainCharactor Charactor => charactor;

    public ArbeitMapMainAudience Audience => audience;

    public SceneObject LinkObj => linkObj;

    /// <summary>The angle from the current place, whichever of its neighbours the drum is laid around.</summary>
    private float AngleFromSpot =>
        CurrentAreaAngle + (m_spot == m_spotPrev ? 0 : -MathF.CopySign(IntervalAreaAngle, CurrentAreaAngle));

    public IEnumerator CreateAreaMap(int areaId, int spotCount, float displayWidth, string tagName)
    {
        m_areaList = new ArbeitMapAreaMain[spotCount];
        m_intervalAreaLength = displayWidth * 1.5f;
        for (var i = 0; i < spotCount; i++)
        {
            var place = AppUIManager.CreateInstance(AppSceneArbeit.Path.GetAreaSpot(areaId, i + 1), linkArea, tagName);
            m_areaList[i] = place.GetComponent<ArbeitMapAreaMain>()!;
            yield return null;
        }
        // Lay touches every entry of the list, so it has to wait until the loop has filled it.
        Lay(0, 0, 0);
        m_env = AppUIManager.CreateInstance(AppSceneArbeit.Path.GetAreaEnv(areaId), linkArea, tagName)
            .GetComponent<ArbeitMapAreaEnvMain>();
        audience.Create(AppSceneArbeit.Path.GetAreaAudience(areaId), tagName);
    }

    public bool IsCurrentSpot(int spotId) => spotId == SpotId;

    public void MoveUpdate()
    {
        // The flick goes first, so that the legs in Control step by the AddForce of this same
        // frame.
        if (Flick.IsMove)
            Turn(Flick.Update(AppTime.deltaTime));
        charactor.Control();
        charactor.WaitUpdate(AppTime.deltaTime);
    }

    public void SpotSelectOnPressDown(TouchData data, SceneObject target) => Flick.Stop();

    public void SpotSelectOnDrag(TouchData data, SceneObject target, Vector2 delta)
    {
        if (charactor.JumpState)
            return;
        // A finger going left has a negative delta and brings the next place. With a display width
        // of 1000 the length is 1500, so a delta of -150 gives 3 degrees. An upright swipe gives
        // 0, yet the pair still starts to walk.
        MoveAngle = FaceAgainst(data.swipe.dir) ? delta.X / m_intervalAreaLength * -IntervalAreaAngle : 0;
        Turn(MoveAngle);
        charactor.Walk();
    }

    public void SpotSelectOnFlick(TouchData data, SceneObject target)
    {
        if (charactor.JumpState)
            return;
        var angle = data.swipe.length / m_intervalAreaLength * IntervalAreaAngle;
        MoveAngle = !FaceAgainst(data.swipe.dir) ? 0 : data.swipe.dir == SwipeDir.Left ? angle : -angle;
        Flick.SetMove(MoveAngle);
        // SetMove leaves this factor alone, so it is set for each flick. A swipe time of 0.5 gives
        // 1.36, a time of 1 gives 1, and from about 2.4 on it is 0 and the town stays.
        Flick.accelTime = Math.Clamp((1 - data.swipe.time) * 0.72f + 1, 0, 2);
        charactor.Run();
    }

    /// <summary>
    /// Takes a place counted from 1. SpotJump marks the pair as jumping at once, so drags and
    /// flicks are refused before the coroutine has turned anything; Base in Jump lifts that again.
    /// </summary>
    public void SetSpotJump(int spotId, Action landed)
    {
        MoveAngle = 0;
        charactor.SpotJump();
        Flick.Stop();
        Run(Jump(spotId - 1, landed));
    }

    public void MarkOnOff(bool[] openFlgs)
    {
        // The lengths are compared in the condition, so an array that doesn't match the places
        // changes no mark.
        for (var i = 0; i < openFlgs.Length && openFlgs.Length == m_areaList.Length; i++)
        {
            if (openFlgs[i])
                MarkOn(i);
            else
                MarkOff(i);
        }
    }

    public void MarkIn() => m_areaList[m_spot].Mark.In();

    public void MarkOut() => m_areaList[m_spot].Mark.Out();

    public void MarkOn(int? index = null) => m_areaList[index ?? m_spot].Mark.On();

    public void MarkOff(int? index = null) => m_areaList[index ?? m_spot].Mark.Off();

    public void MobIn(Action? finish = null) => m_areaList[m_spot].Mob.In(finish);

    public void MobOut(Action? finish = null) => m_areaList[m_spot].Mob.Out(finish);

    public void ZoomIn(Action? finish = null) => zoom.In(finish);

    public void ZoomOut(Action? finish = null) => zoom.Out(finish);

    public void CloseUpIn() => closeUp.In();

    public void CloseUpOut() => closeUp.Out();

    /// <summary>While the pair steps together the place comes into the middle, where the props of its work expect it.</summary>
    public void SetInGamePrevMove(Action arrived)
    {
        Flick.Stop();
        (m_offPlace, m_spotPrev) = (AngleFromSpot, m_spot);
        // The right side of the tuple above is worked out first, so AngleFromSpot still saw the
        // old m_spotPrev. At 20 degrees with the next place current, m_offPlace is -10, the clouds
        // shift by 30 and the drum is laid at -10, which leaves the places where they stood.
        m_env?.Shift(CurrentAreaAngle - m_offPlace);
        Lay(m_spot, 0, m_offPlace);
        charactor.SetInGamePrevMove(arrived);
    }

    public void InGamePrevUpdate()
    {
        // Moves the pair first, since WalkedShare gives the drum its angle. The end is reported
        // one update after the share reaches 1, when the drum has already come to the middle.
        charactor.InGamePrevUpdate(AppTime.deltaTime);
        linkArea.LocalAngle = CurrentAreaAngle = m_offPlace * (1 - Ease.InOut.At(charactor.WalkedShare));
    }

    public void SetSelectPrevMove(Action arrived) => charactor.SetSelectPrevMove(arrived);

    public void SelectPrevUpdate() => charactor.SelectPrevUpdate(AppTime.deltaTime);

    /// <summary>
    /// The sum must not be negative, because the remainder would be negative too.
    /// </summary>
    public int addIdx(int index, int count) => (index + count) % m_areaList.Length;

    /// <summary>
    /// Goes back by going forward the rest of the round, which keeps the sum positive: with 5
    /// places, 1 less 3 becomes 1 + 2 = 3.
    /// </summary>
    public int subIdx(int index, int count) => addIdx(index, m_areaList.Length - count % m_areaList.Length);

    /// <summary>The pair walks against the way of the finger.</summary>
    private bool FaceAgainst(SwipeDir dir)
    {
        if (dir is SwipeDir.Left or SwipeDir.Right)
            charactor.DirRight = dir == SwipeDir.Left;
        return dir is SwipeDir.Left or SwipeDir.Right;
    }

    /// <summary>In pieces, so that no crossing between two places is missed.</summary>
    private void Turn(float angle)
    {
        while (angle != 0)
        {
            // A piece is at most 12 degrees, less than the 15 between Half and a full interval. So
            // the drum always stops in that band, where m_spot changes, before it reaches 30. A
            // turn of 30 from rest goes 12, 24, 30.
            var piece = Math.Clamp(angle, 3 - Half, Half - 3);
            angle -= piece;
            areaScrollMoveUpdate(CurrentAreaAngle + piece);
        }
    }

    private void areaScrollMoveUpdate(float angle)
    {
        // A full interval is passed. m_spot already names the neighbour, so it becomes the new
        // origin and 31 degrees turn into 1; the clouds are shifted by the 30 that the drum was
        // set back.
        if (Math.Abs(angle) >= IntervalAreaAngle)
        {
            m_spotPrev = m_spot;
            m_env?.Shift(MathF.CopySign(IntervalAreaAngle, angle));
            Lay(m_spot, 0, angle % IntervalAreaAngle);
        }
        else if (Math.Abs(angle) < Half)
        {
            Lay(m_spot = m_spotPrev, 0, angle);
        }
        else
        {
            // Past half way the neighbour is current, but the angle still counts from m_spotPrev.
            // At 20 degrees the next place is laid at -30 and so stands 10 degrees short of the
            // middle.
            m_spot = angle > 0 ? addIdx(m_spotPrev, 1) : subIdx(m_spotPrev, 1);
            Lay(m_spot, -MathF.CopySign(IntervalAreaAngle, angle), angle);
        }
    }

    /// <summary>Shows a place at an angle on the drum, between its neighbours, and turns the drum.</summary>
    private void Lay(int spot, float spotAngle, float drumAngle)
    {
        // The next place lies at -30 and the previous at +30, so a positive drum angle brings the
        // next one to the middle.
        var (next, previous) = (addIdx(spot, 1), subIdx(spot, 1));
        for (var i = 0; i < m_areaList.Length; i++)
        {
            var place = m_areaList[i].Object;
            place.SetActive(i == spot || i == next || i == previous);
            place.LocalAngle = spotAngle + (i == spot ? 0 : i == previous ? IntervalAreaAngle : -IntervalAreaAngle);
        }
        linkArea.LocalAngle = CurrentAreaAngle = drumAngle;
    }

    private IEnumerator Jump(int target, Action landed)
    {
        yield return null;
        // The jump motion and the turning run side by side, and the landing waits for both.
        var isDown = Wait.For(charactor.Jump);
        yield return jumpScrollAnimation(target);
        yield return isDown;
        charactor.Base();
        // What rounding has left of the angle is dropped here, and the clouds are shifted by as
        // much. The place is set before landed runs, so the callback finds the new SpotId.
        m_env?.Shift(CurrentAreaAngle);
        Lay(m_spot = m_spotPrev = target, 0, 0);
        landed();
    }

    /// <summary>Once round the town and on to the place: a rush, a slowing down a little too far, and a swing back.</summary>
    private IEnumerator jumpScrollAnimation(int target)
    {
        const float Overshoot = 0.7f;
        yield return null;
        charactor.DirRight = true;
        charactor.Control();
        // With 5 places, from index 3 to index 1 and at rest, this is (5 + 3) * 30 + 0.7 = 240.7
        // degrees. The three swings take 0.8 seconds, and the last takes the 0.7 back.
        var whole = (m_areaList.Length + subIdx(target, m_spot)) * IntervalAreaAngle - AngleFromSpot + Overshoot;
        yield return Swing(0.8f * whole, 0.25f, Ease.Linear);
        yield return Swing(0.2f * whole, 0.45f, Ease.OutSine);
        yield return Swing(-Overshoot, 0.1f, Ease.OutSine);
    }

    private IEnumerator Swing(float angle, float seconds, Ease ease)
    {
        for (var (time, turned) = (0f, 0f); time < seconds;)
        {
            time = Math.Min(time + AppTime.deltaTime, seconds);
            var now = angle * ease.At(time / seconds);
            // Turns by the difference to what was turned before, so the pieces add up to the whole
            // angle at any frame rate.
            Turn(now - turned);
            turned = now;
            yield return null;
        }
    }

    /// <summary>A flick turns the town on, slower and slower.</summary>
    public sealed class FlickData
    {
        public const float MoveTime = 2;

        public float m_amountMoveAngle;
        /// <summary>
        /// The degrees of the last frame, not a speed. Stop leaves it as it is, so IsMove tells
        /// whether a flick is on.
        /// </summary>
        public float m_addForce;
        public float m_amountTime;
        public float accelTime;

        public bool IsMove => m_amountTime > 0 && m_amountMoveAngle != 0;

        public void Init() => m_amountMoveAngle = m_addForce = m_amountTime = accelTime = 0;

        public void Stop() => m_amountMoveAngle = m_amountTime = 0;

        public void SetMove(float angle) => (m_amountMoveAngle, m_amountTime) = (angle, MoveTime);

        /// <returns>The degrees of this frame.</returns>
        public float Update(float delta)
        {
            // The time left shrinks and is itself a factor, so the steps shrink with it. Over the
            // two seconds they add up to about 4 * accelTime * m_amountMoveAngle: 10 degrees at
            // 1.36 turn the town by some 54.
            m_amountTime -= delta;
            return m_addForce = accelTime * delta * m_amountTime * m_amountMoveAngle * 2;
        }
    }
}
