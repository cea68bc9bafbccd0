/*
 * Interpolates a vector between two authored values. onInit builds the tween from both ends and
 * the easing, GetValue samples it at a moment of the clip, and Apply, which each kind of clip
 * supplies, puts a value on the object. A clip without an ease-out writes its end value itself in
 * onFinish.
 */
namespace K7.Game;

/// <summary>A clip that takes three numbers from one value to another along an easing.</summary>
public abstract class CustomTweenBehaviour : CustomBasePlayableBehaviour
{
    [Authored] public Vector3 from;
    [Authored] public Vector3 to;
    [Authored] public EasingType tweenType;
    private TweenVector3? m_tween;

    public enum EasingType
    {
        Linear, Clerp, Spring,
        EaseInQuad, EaseOutQuad, EaseInOutQuad,
        EaseInCubic, EaseOutCubic, EaseInOutCubic,
        EaseInQuart, EaseOutQuart, EaseInOutQuart,
        EaseInQuint, EaseOutQuint, EaseInOutQuint,
        EaseInSine, EaseOutSine, EaseInOutSine,
        EaseInExpo, EaseOutExpo, EaseInOutExpo,
        EaseInCirc, EaseOutCirc, EaseInOutCirc,
        EaseInBounce, EaseOutBounce, EaseInOutBounce,
        EaseInBack, EaseOutBack, EaseInOutBack,
        EaseInElastic, EaseOutElastic, EaseInOutElastic,
    }

    /// <summary>
    /// Time becomes a share of the duration, so 0.5 of 2 seconds samples at 0.25, while a duration
    /// of zero or less samples at 1, the end. Until onInit has built the tween, the result is from.
    /// </summary>
    public Vector3 GetValue(double currentTime, double duration) =>
        m_tween?.GetValue(duration > 0 ? (float)currentTime / (float)duration : 1) ?? from;

    /// <summary>Gives the object this kind's value.</summary>
    public abstract void Apply(SceneObject target, Vector3 value);

    /// <summary>
    /// The ends and the easing are copied here, so a later change to the fields doesn't reach
    /// GetValue.
    /// </summary>
    protected override void onInit(Playable playable) => m_tween = new TweenVector3(from, to, new Easing(tweenType));

    // A clip that eases out leaves its end to the mixer.
    protected override void onFinish()
    {
        if (clip.EaseOut == 0 && Alive(owner))
            Apply(owner, to);
    }

    public sealed class TweenVector3(Vector3 m_from, Vector3 m_to, Easing m_easing)
    {
        public Vector3 GetValue(float t) =>
            new(m_easing.Tween(m_from.X, m_to.X, t), m_easing.Tween(m_from.Y, m_to.Y, t), m_easing.Tween(m_from.Z, m_to.Z, t));
    }

    public sealed class Easing(EasingType type)
    {
        /// <summary>
        /// The enum member's name is the key to the engine's easing, so renaming a member can break
        /// its lookup. An undefined number or an unknown name gives null, and Tween then stays at
        /// start.
        /// </summary>
        private readonly Ease? m_tweens =
            Enum.IsDefined(type) && Engine.Animation.Easing.TryParse($"{type}", out var ease) ? ease : null;

        public static float punch(float amplitude, float t) => Engine.Animation.Easing.Punch(amplitude, t);

        public float Tween(float start, float end, float t) => m_tweens?.Between(start, end, t) ?? start;
    }
}
