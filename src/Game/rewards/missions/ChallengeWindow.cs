/*
 * Passes calls on to the list whose Type matches; for a type without a list, OnSelect hides them
 * all and the other calls do nothing.
 */
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>Holds the four lists, of which one is shown.</summary>
public sealed class ChallengeWindow : CommonAnimatorObject
{
    [Part] private ChallengeScrollView[] m_scrollViews = [];

    public void OnSelect(ChallengeType type) => Array.ForEach(m_scrollViews, view => view.SetActive(view.Type == type));

    public void OnStart(ChallengeType type) => getScrollView(type)?.OnStart();

    public void OnFilter(ChallengeType type) => getScrollView(type)?.OnFilter();

    public ChallengeScrollView? getScrollView(ChallengeType type) => Array.Find(m_scrollViews, view => view.Type == type);
}
