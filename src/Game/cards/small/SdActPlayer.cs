namespace K7.Game;

/// <summary>
/// Lets a small figure play lists of acts: with each start the next list, act after act, with its faces and feelings.
/// </summary>
internal sealed class SdActPlayer(
    List<CardDetailSdChrDataSet.ActList> lists, CharactorSdScript figure, SdEmotions emotions, Action finished)
{
    private CardDetailSdChrDataSet.Act[] m_acts = [];
    private int m_list = -1;
    private int m_act;
    private int m_round;

    /// <summary>How many rounds of the current act are over; a looping act counts on.</summary>
    public double Rounds =>
        figure.ctrlActAnimator is { } animator && m_act < m_acts.Length && animator.CurrentName == m_acts[m_act].animeActName
            ? animator.NormalizedTime
            : 0;

    public void Start()
    {
        if (lists.Count == 0)
            return;
        m_list = (m_list + 1) % lists.Count;
        (m_acts, m_act, m_round) = (lists[m_list].actList, 0, 0);
        Play();
    }

    /// <summary>The next start begins with the first list again.</summary>
    public void Stop()
    {
        m_list = -1;
        emotions.Hide();
        AnimatorHelper.Get(figure.ctrlActAnimator)?.Stop();
    }

    private void Play()
    {
        if (m_act >= m_acts.Length)
        {
            emotions.Hide();
            finished();
            return;
        }
        var act = m_acts[m_act];
        if (m_round++ == 0)
            emotions.Show(act.emoIconIndex);
        Play(figure.ctrlFaceAnimator, act.animeFaceName, null);
        Play(figure.ctrlActAnimator, act.animeActName, _ =>
        {
            if (m_round >= act.playCount)
                (m_act, m_round) = (m_act + 1, 0);
            Play();
        });
    }

    private static void Play(Animator? animator, string state, GameObjectDelegate? finish)
    {
        if (AnimatorHelper.Get(animator) is not { } anime)
            return;
        anime.Stop();
        anime.Play(state, finish);
    }
}
