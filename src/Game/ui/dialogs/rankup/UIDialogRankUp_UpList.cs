/*
 * Fills and animates a panel about the player's rank. InitRankUp shows the values before and after
 * a rise, while InitLimit swaps in the part for the highest rank. Both go through Show, which
 * plays "Off", so an init has to come before In or On; called later, it would replace their
 * animation.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>Lists what has risen, each value before and after; or says that the highest rank is reached.</summary>
public sealed class UIDialogRankUp_UpList : MonoAutoHierarchy
{
    [Part] private Animator m_animeMain = null!;
    [Part("Ctrl_RankUp")] private SceneObject m_root_rankup = null!;
    [Part("Ctrl_RankLimit")] private SceneObject m_root_ranklimit = null!;
    [Part("Ctrl_Lp")] private SceneObject m_root_Lp = null!;
    [Part("Label_Rank")] private Label m_labelRank = null!;
    [Part("Label_LpMax")] private Label m_labelLPMax = null!;
    [Part("Label_Seal")] private Label m_labelSeal = null!;
    [Part("Label_SealLimit")] private Label m_labelSealLimit = null!;

    private AnimatorHelper Anime => AnimatorHelper.Get(m_animeMain)!;

    public void InitRankUp(int rankBefore, int rankAfter, int LPMaxbefore, int LPMaxAfter)
    {
        Show(isLimit: false);
        // This label takes only the new rank, without the one before.
        m_labelSeal.Text = rankAfter.ToString(CultureInfo.InvariantCulture);
        Fill(m_labelRank, rankBefore, rankAfter);
        Fill(m_labelLPMax, LPMaxbefore, LPMaxAfter);
    }

    public void InitLimit()
    {
        Show(isLimit: true);
        m_labelSealLimit.Text = AppUser.RankMax.ToString(CultureInfo.InvariantCulture);
        // With equal values on both sides Fill adds no colour. The LP label isn't filled here, as
        // Show has just hidden its root.
        Fill(m_labelRank, AppUser.RankMax, AppUser.RankMax);
    }

    public void In(Action finishDel) => Anime.PlayInstead("In", _ => finishDel());

    public void On() => Anime.PlayInstead("On");

    public void Out(Action finishDel) => Anime.PlayInstead("Out", _ => finishDel());

    public void Off() => Anime.PlayInstead("Off");

    private void Show(bool isLimit)
    {
        Off();
        m_root_rankup.SetActive(!isLimit);
        m_root_Lp.SetActive(!isLimit);
        m_root_ranklimit.SetActive(isLimit);
    }

    /// <summary>
    /// Only a real rise is coloured: 10 to 11 puts the positive colour in front of 11, while 11 to
    /// 11 stays plain.
    /// </summary>
    private static void Fill(Label label, int before, int after) =>
        label.Fill(before, after > before ? $"{SysString.LabelColor_Positive}{after}" : after);
}
