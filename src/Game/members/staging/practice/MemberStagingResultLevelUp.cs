using System.Collections;

namespace K7.Game;

/// <summary>The result of a practice. Level, acting and lead skill count up from what they were; a tap ends the count.</summary>
public sealed class MemberStagingResultLevelUp : Component
{
    /// <summary>Says that a tap ends the count, which takes a second for each level.</summary>
    [Authored] private SceneObject m_hint = null!;

    private bool m_isAborted;

    private CardDataGroup Card => GetComponent<CardDataGroup>()!;

    /// <summary>A level has been gained: its number jumps, and is heard.</summary>
    public static void Celebrate(Label level)
    {
        level.GetComponent<Animator>()?.Play("Land");
        AppCueSheetManager.addCueSheetList(SysSound.GeResultSe())?.playVoice("3");
    }

    public void Init(long cardNum)
    {
        Card.Init(cardNum);
        MemberStagingFrame.OnTap(Abort);
    }

    public void OnInFInish() => Run(animStart());

    public IEnumerator animStart()
    {
        m_hint.SetActive(true);
        while (!m_isAborted && !Card.AnimStart())
            yield return null;
        m_hint.SetActive(false);
        MemberStagingFrame.HideTapArea();
    }

    private void Abort()
    {
        m_isAborted = true;
        Card.Fina();
        MemberStagingFrame.HideTapArea();
    }
}
