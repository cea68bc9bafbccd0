/*
 * Holds a post's count and the player's like; each tap turns the like over and redraws heart and
 * number.
 */
using System.Globalization;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>The heart below a post, and its count.</summary>
public sealed class InsteMenuIcon : Component
{
    [Authored] private BoxCollider m_boxCollider = null!;
    [Authored] private Sprite m_sprite = null!;
    [Authored] private Label m_label = null!;
    private int m_good;

    public bool IsGood { get; private set; }

    public void Init(int good, bool isGood, Action onLiked)
    {
        SetGood(good, isGood);
        m_boxCollider.Object.OnSilentTap(() =>
        {
            SetGood(m_good, !IsGood);
            // Taking a like back ends here; only a new like bounces the heart and calls onLiked.
            if (!IsGood)
                return;
            m_sprite.Object.LocalScale = new Vector3(1.7f);
            Tween.Scale(m_sprite.Object, Vector3.One, 0.35f).With(Ease.Back);
            onLiked();
        });
    }

    public void SetGood(int good, bool isGood)
    {
        (m_good, IsGood) = (good, isGood);
        m_sprite.SpriteName = isGood ? "InsteIcon01_2" : "InsteIcon01_1";
        // The count leaves the player out, so turning the like over never adds up: 1234 shows
        // "1,234", liked "1,235".
        var count = (good + (isGood ? 1 : 0)).ToString("#,0", CultureInfo.InvariantCulture);
        m_label.Text = Sys.GetFixedString(m_label, count) ?? count;
    }
}
