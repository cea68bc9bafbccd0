/*
 * Turns a StoryTweenData into a running tween on the view that carries this component. Init must
 * come before Play, as it stores the data and the callback that Play relies on. Play works out the
 * resting place, picks the tween for the type, then adds direction, speed, ease and delay. A tween
 * that runs out lands in tweenOnComplete, which tells the callback; ForceEndTween stops it without
 * doing so.
 */
using K7.Engine.Graphics;
using TweenType = K7.Game.StoryTweenData.TweenType;

namespace K7.Game;

/// <summary>
/// Runs the tween of one view, and knows where it will end. Unless the row says otherwise it takes a second and eases out.
/// </summary>
public sealed class StoryTweenPlayer : Component
{
    private const float UsualSeconds = 1;
    private const Ease UsualEase = Ease.OutExpo;

    private StoryTweenData m_tweenData = null!;
    private Action<StoryTweenPlayer>? m_callbackComplete;

    /// <summary>Place, angles and scale of a view.</summary>
    public readonly record struct AfterTransform(Vector3 localPosition, Vector3 localRotation, Vector3 localScale)
    {
        public static AfterTransform Of(SceneObject view) => new(view.LocalPosition, view.LocalEuler, view.LocalScale);
    }

    public bool isPlaying { get; private set; }

    public string waitType { get; private set; } = "";

    /// <summary>Where the view will stand; a snapshot takes this while it is on its way.</summary>
    public AfterTransform afterTransform { get; private set; }

    private Widget? Renderer => GetComponent<StoryView>()?.Renderer;

    public void Init(StoryTweenData data, string waitType, Action<StoryTweenPlayer> onComplete)
    {
        (m_tweenData, this.waitType, m_callbackComplete) = (data, waitType, onComplete);
        if (GetComponent<StoryChrMain>() is not { } chara)
            return;
        chara.SetGreyedOut(false, true);
        if (data.type is TweenType.MoveTo or TweenType.MoveFrom && data[StoryTweenData.Z] is float z)
            chara.default_z = z;
    }

    public void Play()
    {
        var data = m_tweenData;
        var (position, angles, scale) = AfterTransform.Of(Object);
        var path = data[StoryTweenData.Path] as Vector3[] ?? [];
        // Only the To types end somewhere new; the others count as ending where the view stands
        // now. From (10, 20, 0), a MoveTo with "x=100" ends at (100, 20, 0), and one with a path
        // at the path's last point.
        afterTransform = new(
            data.type != TweenType.MoveTo ? position : path is [.., var last] ? last : data.Over(position),
            data.type == TweenType.RotateTo ? data.Over(angles) : angles,
            data.type == TweenType.ScaleTo ? data.Over(scale) : scale);

        var seconds = data[StoryTweenData.Time] as float? ?? UsualSeconds;
        // A type without an arm here, such as Stop, or a colour type on a view without a Renderer
        // gives no tween: isPlaying becomes false and the callback isn't called.
        var tween = data.type switch
        {
            TweenType.ColorFrom or TweenType.ColorTo when Renderer is { } widget =>
                Tween.Tint(widget, ColorOver(widget.Color), seconds),
            TweenType.MoveTo when path.Length > 0 => Tween.Along(Object, path, seconds),
            TweenType.MoveFrom when path.Length > 0 => Tween.Along(Object, [.. path.Reverse(), position], seconds),
            TweenType.MoveFrom or TweenType.MoveTo => Tween.Move(Object, data.Over(position), seconds),
            TweenType.RotateFrom or TweenType.RotateTo => Tween.Rotate(Object, data.Over(angles), seconds),
            TweenType.ScaleFrom or TweenType.ScaleTo => Tween.Scale(Object, data.Over(scale), seconds),
            TweenType.PunchPosition or TweenType.ShakePosition => Tween.Move(Object, data.Over(default), seconds),
            TweenType.PunchRotation or TweenType.ShakeRotation => Tween.Rotate(Object, data.Over(default), seconds),
            TweenType.PunchScale or TweenType.ShakeScale => Tween.Scale(Object, data.Over(default), seconds),
            _ => null,
        };
        isPlaying = tween is not null;
        // The From types are turned round only without a path: a MoveFrom along points A, B has
        // already been laid out as B, A, resting place.
        _ = data.type switch
        {
            TweenType.ColorFrom or TweenType.MoveFrom or TweenType.RotateFrom or TweenType.ScaleFrom when path.Length == 0 =>
                tween?.From(),
            TweenType.PunchPosition or TweenType.PunchRotation or TweenType.PunchScale => tween?.Punching(),
            TweenType.ShakePosition or TweenType.ShakeRotation or TweenType.ShakeScale => tween?.Shaking(),
            _ => tween,
        };
        if (data[StoryTweenData.Speed] is float speed and > 0)
            tween?.AtSpeed(speed);
        tween?.With(data[StoryTweenData.EaseType] is string name && Easing.TryParse(name, out var ease) ? ease : UsualEase)
            .After(data[StoryTweenData.Delay] as float? ?? 0).Then(tweenOnComplete);
    }

    /// <summary>Stops where it is, and tells nobody.</summary>
    public void ForceEndTween()
    {
        // The manager may still list this player, but WaitAllTween passes over it once this is
        // false.
        isPlaying = false;
        Tween.StopAll(Object);
        // A tint belongs to the widget, whose object may be another than the view's, so both are
        // cleared.
        if (Renderer is { } widget)
            Tween.StopAll(widget.Object);
    }

    /// <summary>
    /// Puts afterTransform back to its default, so that value means something only while isPlaying
    /// is true.
    /// </summary>
    public void tweenOnComplete()
    {
        (isPlaying, afterTransform) = (false, default);
        m_callbackComplete?.Invoke(this);
    }

    /// <summary>
    /// Channels the row leaves out keep the widget's own value, and "alpha" wins over "a": "r=0.5
    /// a=0.2 alpha=1" on white gives (0.5, 1, 1, 1).
    /// </summary>
    private Color ColorOver(Color rest) => new(
        m_tweenData[StoryTweenData.R] as float? ?? rest.R,
        m_tweenData[StoryTweenData.G] as float? ?? rest.G,
        m_tweenData[StoryTweenData.B] as float? ?? rest.B,
        (m_tweenData[StoryTweenData.Alpha] ?? m_tweenData[StoryTweenData.A]) as float? ?? rest.A);
}
