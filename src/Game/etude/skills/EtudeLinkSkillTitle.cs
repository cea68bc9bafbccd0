/*
 * Plays the states of the heading through its AnimatorHelper, by names built from a common prefix,
 * so that In plays LinkSkillTitle_In. Out is the one that also hides the heading.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The heading over an etude's link skills.</summary>
public sealed class EtudeLinkSkillTitle : Component
{
    public IEnumerator OnInit()
    {
        yield return null;
    }

    public void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("In", finishDel, updateDel);

    public void On(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("On", finishDel, updateDel);

    public void Off(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        Play("Off", finishDel, updateDel);

    /// <summary>
    /// The heading is hidden before the caller's finishDel runs, so a finishDel that shows it again
    /// has the last word.
    /// </summary>
    public void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => Play("Out", title =>
    {
        title.SetActive(false);
        finishDel?.Invoke(title);
    }, updateDel);

    private void Play(string state, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel) =>
        AnimatorHelper.Get(Object)!.PlayInstead($"LinkSkillTitle_{state}", finishDel, updateDel);
}
