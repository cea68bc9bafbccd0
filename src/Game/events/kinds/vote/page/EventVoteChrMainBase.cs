/*
 * Gives the parts of a candidate's page their common ground: shortcuts to the page's data and
 * texts, empty show and hide hooks, and small wrappers for animations, buttons, labels and
 * pictures. Subclasses override the hooks they need and hold the wrappers as authored fields. The
 * shortcuts go through the page's Instance, so they work only while the page exists and after it
 * has set what is asked for.
 */
using System.Collections;
using K7.Engine.Graphics;
using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>Base of the panels and dialog contents of a candidate's page, and the parts that they are made of.</summary>
public abstract partial class EventVoteChrMainBase : MonoAutoHierarchy
{
    protected const string Tag = AppSceneEventVoteChrMain.TagName;

    protected static AppSceneEventVoteChrMain Page => AppSceneEventVoteChrMain.Instance!;

    protected static AppSceneEventVoteChrMain.EventData Data => Page.Data;

    protected static AppSceneEventVoteChrMain.EventString Words => Page.StringData;

    /// <summary>
    /// A part with nothing to prepare can leave this as it is; it waits one step and ends.
    /// </summary>
    public virtual IEnumerator Init()
    {
        yield return true;
    }

    public virtual void DisplayUpdate()
    {
    }

    /// <summary>
    /// The empty versions of In, On, Out and Off don't call finishDel. An override has to pass it
    /// on if somebody waits for the end, or the wait never finishes.
    /// </summary>
    public virtual void In(GameObjectDelegate? finishDel = null)
    {
    }

    public virtual void On(GameObjectDelegate? finishDel = null)
    {
    }

    public virtual void Out(GameObjectDelegate? finishDel = null)
    {
    }

    public virtual void Off(GameObjectDelegate? finishDel = null)
    {
    }

    /// <summary>Something that comes and goes, and is switched off once it has gone.</summary>
    [Authored]
    public class Anime
    {
        public Animator m_animator = null!;

        /// <summary>
        /// The state names are virtual, so that a subclass can map the four steps to other states.
        /// </summary>
        protected virtual string animeNameIn => "In";

        protected virtual string animeNameOn => "On";

        protected virtual string animeNameOut => "Out";

        protected virtual string animeNameOff => "Off";

        /// <summary>Whoever waits for the end of the state before waits in vain.</summary>
        public void Play(string animeName, GameObjectDelegate? finDel = null, GameObjectDelegate? updateDel = null) =>
            AnimatorHelper.Get(m_animator)?.PlayInstead(animeName, finDel, updateDel);

        public void In(GameObjectDelegate? finDel = null, GameObjectDelegate? updateDel = null) =>
            Play(animeNameIn, finDel, updateDel);

        public void On(GameObjectDelegate? finDel = null, GameObjectDelegate? updateDel = null) =>
            Play(animeNameOn, finDel, updateDel);

        /// <summary>
        /// The object is hidden when the state ends, by way of Hiding. Playing the same state by
        /// name through Play leaves it active.
        /// </summary>
        public void Out(GameObjectDelegate? finDel = null, GameObjectDelegate? updateDel = null) =>
            Play(animeNameOut, Hiding(finDel), updateDel);

        public void Off(GameObjectDelegate? finDel = null, GameObjectDelegate? updateDel = null) =>
            Play(animeNameOff, Hiding(finDel), updateDel);

        /// <summary>
        /// Switches the object off first and then calls finDel, so a callback that shows the object
        /// again has the last word.
        /// </summary>
        private static GameObjectDelegate Hiding(GameObjectDelegate? finDel) => target =>
        {
            target.SetActive(false);
            finDel?.Invoke(target);
        };
    }

    /// <summary>The looks of a button: 0 as usual, 1 greyed out.</summary>
    [Authored]
    public class Color
    {
        [Part] public UILabelColorContainer? m_labelColor;
        [Part] public WidgetColorContainer? m_widgetColor;

        public void SetLabelColor(int index)
        {
            // Either container may be missing on a button, and its assignment is then skipped.
            m_labelColor?.ApplyColorIndex = index;
            m_widgetColor?.ApplyColorIndex = index;
        }
    }

    [Authored]
    public sealed class Button : Color
    {
        [Part] public BoxCollider m_collider = null!;

        public enum ButtonType { Click, Ok, Close, None }

        /// <summary>
        /// The sound comes before the action and plays even when the action is null; None makes no
        /// sound.
        /// </summary>
        public void SetDelegate(Action? action, ButtonType type) => m_collider.Object.OnSilentTap(() =>
        {
            if (type == ButtonType.Click)
                AppBasicCueSheet.ClickPlay();
            else if (type == ButtonType.Ok)
                AppBasicCueSheet.OkPlay();
            else if (type == ButtonType.Close)
                AppBasicCueSheet.ClosePlay();
            action?.Invoke();
        });

        public void SetCollider(bool enable) => m_collider.Enabled = enable;

        /// <summary>
        /// Sets touch and looks together. SetLabelColor alone greys a button that can still be
        /// tapped, as the vote button needs in order to explain why there is nothing to give.
        /// </summary>
        public void SetEnable(bool enable)
        {
            SetCollider(enable);
            SetLabelColor(enable ? CommonButtonBase.OnColorIndex : CommonButtonBase.OffColorIndex);
        }
    }

    [Authored]
    public sealed class Label
    {
        [Part] public Engine.Ui.Label m_label = null!;

        /// <summary>
        /// Replaces the whole text, whereas SetFixedString keeps the template and fills in its
        /// values.
        /// </summary>
        public void SetLabel(string? text) => m_label.Write(text);

        /// <summary>Fills the values into the text that the template named.</summary>
        public void SetFixedString(params object?[] args) => m_label.Fill(args);
    }

    [Authored]
    public sealed class Tex
    {
        public Picture m_texture = null!;

        public Texture? GetTexture() => m_texture.Texture;

        public void SetTexture(Texture? tex) => m_texture.Texture = tex;
    }

    /// <summary>
    /// Loads under the page's tag, so the texture goes when the page releases it.
    /// </summary>
    protected static Texture? Load(string path) => AppResourceManager.Load<Texture>(path, Tag);
}
