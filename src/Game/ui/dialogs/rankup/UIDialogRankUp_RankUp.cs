namespace K7.Game;

/// <summary>The banner that opens the celebration.</summary>
public sealed class UIDialogRankUp_RankUp : MonoAutoHierarchy
{
    [Authored] private Animator m_animeMain = null!;

    private AnimatorHelper Anime => AnimatorHelper.Get(m_animeMain)!;

    public override void Reset() => setHierarchy(ref m_animeMain!);

    /// <summary>Comes, stays for a moment, and goes.</summary>
    public void In(Action finishDel) => Anime.PlayInstead("InOut", _ => finishDel());

    public void Off() => Anime.PlayInstead("Off");
}
