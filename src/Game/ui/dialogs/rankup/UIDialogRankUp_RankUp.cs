using System.Globalization;

namespace K7.Game;

/// <summary>The banner that opens the celebration, with a seal that turns from the old rank to the new one.</summary>
public sealed class UIDialogRankUp_RankUp : MonoAutoHierarchy
{
    [Part] private Animator m_animeMain = null!;
    [Part("Before")] private Label m_labelBefore = null!;
    [Part("After")] private Label m_labelAfter = null!;

    private AnimatorHelper Anime => AnimatorHelper.Get(m_animeMain)!;

    /// <param name="hit">Runs at the moment when the words land.</param>
    public void Init(int rankBefore, int rankAfter, Action hit)
    {
        m_labelBefore.Text = rankBefore.ToString(CultureInfo.InvariantCulture);
        m_labelAfter.Text = rankAfter.ToString(CultureInfo.InvariantCulture);
        m_animeMain.GetComponent<AnimationEventHelper>()!.Event = _ => hit();
    }

    /// <summary>Comes, stays for a moment, and makes room for the list.</summary>
    public void In(Action finishDel) => Anime.PlayInstead("InOut", _ => finishDel());

    public void Off() => Anime.PlayInstead("Off");
}
