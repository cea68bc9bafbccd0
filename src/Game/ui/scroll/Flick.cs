namespace K7.Game;

/// <summary>
/// What goes on moving after the finger has left it: gathers pushes from drags and from the wheel, and spends them over the
/// next frames, as far and as soft at every frame rate.
/// </summary>
internal struct Flick
{
    private const float Damping = 9;
    private const float WheelDamping = 20;

    /// <summary>The momentum that one unit of the wheel gives in all.</summary>
    private const float MomentumPerWheel = 60;

    /// <summary>What is slower stands.</summary>
    private const float LeastMomentum = 0.01f;

    private float _wheel;

    public Vector2 Momentum { get; set; }

    /// <summary>Whether the last push came from the wheel, which nobody expects to lead beyond an end.</summary>
    public bool IsFromWheel { get; private set; }

    /// <param name="way">How far the drag went in this frame.</param>
    /// <param name="percent">How much of it goes on.</param>
    public void Push(Vector2 way, float percent)
    {
        Momentum += way * (percent * 0.01f * 0.67f);
        IsFromWheel = false;
    }

    public void Turn(float wheel)
    {
        _wheel = Math.Sign(_wheel) == Math.Sign(wheel) ? _wheel + wheel : wheel;
        IsFromWheel = true;
    }

    public void Stop() => (Momentum, _wheel) = (default, 0);

    /// <summary>While the finger rests on it, nothing moves, and less and less will.</summary>
    public void Hold(float seconds)
    {
        _wheel = 0;
        Spend(seconds);
    }

    /// <summary>The way to go in this frame, or zero when all is spent.</summary>
    /// <param name="wheelWay">Where the wheel leads.</param>
    public Vector2 Step(Vector2 wheelWay, float seconds)
    {
        var left = Engine.Animation.Damping.Approach(_wheel, 0, WheelDamping, seconds);
        Momentum += wheelWay * ((_wheel - left) * MomentumPerWheel);
        _wheel = left;
        if (Momentum.Length() > LeastMomentum)
            return Spend(seconds);
        Stop();
        return default;
    }

    /// <summary>How far a window lies beyond what it shows, along one side.</summary>
    /// <param name="rest">
    /// Where a window that is too large rests: 0 with its lower end on the content's, 1 with its upper one.
    /// </param>
    public static float Excess(float from, float to, float first, float last, float rest)
    {
        if (to - from >= last - first)
            return float.Lerp(from - first, to - last, rest);
        return from < first ? from - first : to > last ? to - last : 0;
    }

    private Vector2 Spend(float seconds)
    {
        var momentum = Momentum;
        var way = Engine.Animation.Damping.Glide(ref momentum, Damping, seconds);
        Momentum = momentum;
        return way;
    }
}
