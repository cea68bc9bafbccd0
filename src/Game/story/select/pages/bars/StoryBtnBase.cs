/*
 * Shows a bar with an animation and wraps its authored parts as buttons with a tap action, a text
 * or a sprite. Derived bars declare their buttons, and the pages bind actions to them and relabel
 * them.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Base of the bars of buttons that come and go with a page.</summary>
public abstract class StoryBtnBase : MonoAutoHierarchy
{
    [Part] protected Animator? m_animator;

    public virtual void Play(string animationName, GameObjectDelegate? finish, GameObjectDelegate? update)
    {
        SetActive(true);
        // finish receives the bar's own object instead of what the animator hands back, and a null
        // finish is skipped.
        AnimatorHelper.Get(m_animator)!.PlayInstead(animationName, _ => finish?.Invoke(Object), update);
    }

    [Authored]
    public class Button
    {
        [Part] private BoxCollider m_collider = null!;

        /// <summary>Adds to what a tap does.</summary>
        public void SetDelegate(Action action) => AppClickSoundEventClick.Get(m_collider.Object).Clicked += _ => action();
    }

    [Authored]
    public sealed class ButtonLabel : Button
    {
        [Part] private Label m_label = null!;

        public void SetLabel(string text) => m_label.Write(text);
    }

    [Authored]
    public sealed class ButtonSprite : Button
    {
        [Part] private Sprite m_sprite = null!;

        public void SetSprite(string spriteName) => m_sprite.SpriteName = spriteName;
    }
}
