using K7.Engine.Input;

namespace K7.Game;

/// <summary>Base of the bars of buttons that come and go with a page.</summary>
public abstract class StoryBtnBase : MonoAutoHierarchy
{
    [Authored] protected Animator? m_animator;

    public override void Reset() => setHierarchy(ref m_animator);

    public virtual void Play(string animationName, GameObjectDelegate? finish, GameObjectDelegate? update)
    {
        SetActive(true);
        AnimatorHelper.Get(m_animator)!.PlayInstead(animationName, _ => finish?.Invoke(Object), update);
    }

    protected T Control<T>(string name) where T : Button, new()
    {
        var control = new T();
        control.Bind(Object.FindDeep(name)!);
        return control;
    }

    [Authored]
    public class Button
    {
        private BoxCollider m_collider = null!;

        /// <summary>Adds to what a tap does.</summary>
        public void SetDelegate(Action action) => AppClickSoundEventClick.Get(m_collider.Object).Clicked += _ => action();

        internal virtual void Bind(SceneObject part) => setHierarchy(part, ref m_collider!);
    }

    [Authored]
    public sealed class ButtonLabel : Button
    {
        private Label m_label = null!;

        public void SetLabel(string text) => m_label.Write(text);

        internal override void Bind(SceneObject part)
        {
            base.Bind(part);
            setHierarchy(part, ref m_label!);
        }
    }

    [Authored]
    public sealed class ButtonSprite : Button
    {
        private Sprite m_sprite = null!;

        public void SetSprite(string spriteName) => m_sprite.SpriteName = spriteName;

        internal override void Bind(SceneObject part)
        {
            base.Bind(part);
            setHierarchy(part, ref m_sprite!);
        }
    }
}
