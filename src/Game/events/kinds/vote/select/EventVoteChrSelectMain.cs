/*
 * Sets up the panels of the candidates' screen and moves them in and out together. OnStart runs
 * SetUp inside AppUICollider.While, which gets its end signal when the favorite's entrance is
 * over.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The screen of the candidates: it sets its panels up, and lets them come and go together.</summary>
public sealed class EventVoteChrSelectMain : Component
{
    [Authored] private UI m_ui = null!;

    /// <param name="begun">Runs when all stands and can be touched.</param>
    public void OnStart(EventVoteChrSelectData data, Action begun)
    {
        m_ui.list.m_moveDel = Out;
        AppUICollider.While(this, opened => Run(SetUp(data, opened)), begun);
    }

    /// <summary>
    /// Touches are held off until the next screen. All panels leave at once, but next hangs on the
    /// list's exit alone, so it runs a single time.
    /// </summary>
    public void Out(Action next)
    {
        AppUICollider.UntilNextScreen(this);
        m_ui.favorite.Out();
        foreach (var panel in m_ui.Small)
            panel.Out();
        m_ui.list.Out(next);
    }

    public new void Remove() => m_ui.favorite.Remove();

    private IEnumerator SetUp(EventVoteChrSelectData data, Action opened)
    {
        m_ui.list.SetUp(data);
        yield return null;
        m_ui.favorite.SetUp(data);
        yield return null;
        foreach (var panel in m_ui.Small)
            panel.SetUp(data);

        m_ui.list.In();
        foreach (var panel in m_ui.Small)
            panel.In();
        // The favorite's entrance sets the pace: its end starts the voice and then reports the
        // screen as open.
        m_ui.favorite.In(() =>
        {
            m_ui.favorite.playVoice();
            opened();
        });
    }

    [Authored]
    public sealed class UI
    {
        public EventVoteChrSelectMainUpdateTime updateTime = null!;
        public EventVoteChrSelectMainList list = null!;
        public EventVoteChrSelectMainFavorite favorite = null!;
        public EventVoteChrSelectMainAnnounce btnAnounce = null!;
        public EventVoteChrSelectMainHelp btnHelp = null!;
        public EventVoteChrSelectMainHowto btnHowto = null!;

        /// <summary>
        /// The list and the favorite are left out because their entrance or exit carries a
        /// callback.
        /// </summary>
        public EventVoteChrSelectMainBase[] Small => [updateTime, btnHelp, btnHowto, btnAnounce];
    }
}
