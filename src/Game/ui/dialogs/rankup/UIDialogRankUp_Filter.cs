/*
 * Pairs one animator with one touch area. Init must run before In, so that the filter starts in
 * its "Off" state without a touch action left from the last celebration; SetDelegate replaces the
 * former action, and null makes touches do nothing.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Dims the screen behind the celebration, and takes every touch.</summary>
public sealed class UIDialogRankUp_Filter : MonoAutoHierarchy
{
    [Part] private Animator m_animeMain = null!;
    [Part] private BoxCollider m_col = null!;

    private AnimatorHelper Anime => AnimatorHelper.Get(m_animeMain)!;

    public void Init()
    {
        Off();
        SetDelegate(null);
    }

    /// <summary>Sets what a touch does.</summary>
    public void SetDelegate(Action? OnTouch) => m_col.Object.GetOrAddComponent<TouchListener>().Clicked = _ => OnTouch?.Invoke();

    public void In(Action finishDel) => Anime.PlayInstead("In", _ => finishDel());

    public void Out(Action finishDel) => Anime.PlayInstead("Out", _ => finishDel());

    public void Off() => Anime.PlayInstead("Off");
}
