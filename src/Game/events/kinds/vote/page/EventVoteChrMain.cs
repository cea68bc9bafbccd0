/*
 * Joins the profile panel and the poster to the static menu at the top of the page. OnInit wires
 * the menu and prepares both parts, OnStart brings them in, and a menu choice plays them out
 * before the screen changes. The profile's animation alone reports the end; the poster just runs
 * beside it.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The screen of a candidate: the poster, and the panel with all that can be read and touched.</summary>
public sealed class EventVoteChrMain : MonoAutoHierarchy
{
    [Part] private EventVoteChrMainProfile m_eventVoteChrMainProfile = null!;
    [Part] private EventVoteChrMainPoster m_eventVoteChrMainPoster = null!;

    public IEnumerator OnInit()
    {
        if (StaticMenu.Instance is { } menu)
        {
            // StaticMenu has to hold at least four texts, as the indexes 0 to 3 are read
            // unchecked.
            var texts = AppSceneEventVoteChrMain.Instance!.StringData.StaticMenu;
            menu.SetTitleBarText(texts[0], texts[1], texts[2], texts[3]);
            menu.AddBack(1);
            menu.SetBeginDelegate(setBeginDelegate);
            menu.SetPageTop(setPageTop);
        }
        yield return m_eventVoteChrMainProfile.Init();
        yield return m_eventVoteChrMainPoster.Init();
    }

    public void OnStart(GameObjectDelegate? finishDel)
    {
        m_eventVoteChrMainProfile.In(finishDel);
        m_eventVoteChrMainPoster.In();
    }

    private void onOut(GameObjectDelegate? finishDel)
    {
        m_eventVoteChrMainProfile.Out(finishDel);
        m_eventVoteChrMainPoster.Out();
    }

    private void setBeginDelegate()
    {
        // Set before the way out begins and kept until the next screen, so it also covers the time
        // of the animation.
        AppUICollider.UntilNextScreen(this);
        onOut(_ => StaticMenu.Instance?.Finish());
    }

    private void setPageTop()
    {
        AppUICollider.UntilNextScreen(this);
        onOut(_ => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top));
    }
}
