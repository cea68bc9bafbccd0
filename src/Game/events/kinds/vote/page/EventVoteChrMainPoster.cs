/*
 * Loads the candidate's poster and plays it in and out beside the profile panel; finishDel isn't
 * passed on, so whoever needs the end has to wait for the profile.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The candidate's poster.</summary>
public sealed class EventVoteChrMainPoster : EventVoteChrMainBase
{
    [Authored] private AnimeMain m_animeMain = null!;
    [Authored] private Tex m_imgPoster = null!;

    public override IEnumerator Init()
    {
        m_imgPoster.SetTexture(Load(Page.Path.PathPosterTexture));
        yield return null;
    }

    public override void In(GameObjectDelegate? finishDel = null) => m_animeMain.In();

    public override void Out(GameObjectDelegate? finishDel = null) => m_animeMain.Out();

    [Authored]
    public sealed class AnimeMain : Anime;
}
