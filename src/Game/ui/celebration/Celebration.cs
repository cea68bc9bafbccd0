using System.Collections;
using System.Diagnostics;

namespace K7.Game;

/// <summary>
/// The dark stage behind a dialog that tells of something won. Light gathers where the prizes will stand, and then those come in
/// who are glad of them.
/// </summary>
public sealed class Celebration : MonoAutoHierarchy
{
    public const string Path = "Prefab/UI/Celebration/Stage";

    private static readonly Vector3 Alone = new(-328, 0, 0);

    /// <summary>Two stand as at a higher rank: no head hides a hand that somebody raises behind it.</summary>
    private static readonly Vector3 InFront = new(-294, -66, 0), Behind = new(-470, 64, 0);

    private const float SizeOfTwo = 0.84f;

    /// <summary>A dialog that shows all that was won is so large that it would hide what they hold out.</summary>
    private static readonly Vector3 Aside = new(-370, 0, 0);

    /// <summary>On a slow line their pictures may take long, and a dark window that doesn't begin is worse than a late guest.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    [Part("Ctrl_Anime")] private Animator m_anime = null!;
    [Part("InFront/Place")] private Celebrant m_first = null!;
    [Part("Behind/Place")] private Celebrant m_second = null!;
    [Part("Thrown")] private SceneObject m_paper = null!;

    private long _asked;

    public Celebration() => IsResting = true;

    /// <summary>Whether somebody who is to be glad isn't there yet, and may still come in time.</summary>
    public bool AwaitsSomebody => Stopwatch.GetElapsedTime(_asked) < Patience
        && (m_first.IsAwaited || m_second.Object.ActiveSelf && m_second.IsAwaited);

    private AnimatorHelper Anime => AnimatorHelper.Get(m_anime)!;

    public void Show(Win win, string tag)
    {
        _asked = Stopwatch.GetTimestamp();
        SetActive(true);
        m_paper.SetActive(!win.IsPromise);
        m_second.SetActive(win.Cards.Count > 1);
        if (win.Cards.Count > 1)
            m_first.StandAt(InFront, SizeOfTwo);
        else
            m_first.StandAt(win.IsInDialog ? Aside : Alone);
        m_second.StandAt(Behind, SizeOfTwo);
        if (win is { Cards: [var card] } and ({ Picture: not "" } or { Goods.Count: > 0 }))
            m_first.ShowActor(card, tag, isAside: true);
        else if (win.Cards.Count > 0)
            m_first.ShowCard(win.Cards[0], tag);
        else
            m_first.ShowActor(Celebrant.NextOfTroupe(), tag, win.IsPromise, isAside: true);
        if (win.Cards.Count > 1)
            m_second.ShowCard(win.Cards[1], tag, isBehind: true);
    }

    public void In()
    {
        Run(Sound());
        Anime.PlayInstead("In");
    }

    public void Out() => Anime.PlayInstead("Out");

    private IEnumerator Sound()
    {
        yield return Wait.Until(() => !AwaitsSomebody);
        AppBasicCueSheet.WonPlay();
    }
}
