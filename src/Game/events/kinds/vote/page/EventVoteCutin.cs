/*
 * Plays the cut-in of a vote: a large picture on the team's band and a small figure, animated side
 * by side. Init fills labels and textures and creates the figure, so it has to run to its end
 * before In, On, ForceOn, Out or Off, which all use m_sdChr. Those calls start the figure first
 * and then m_animeMain, and the caller's finishDel hangs on m_animeMain alone. Out also gives the
 * textures back, so Init must load them again before another showing.
 */
using System.Collections;
using static K7.Game.AppSceneEventVoteChrMain.EventData;

namespace K7.Game;

/// <summary>The candidate answers a vote: large on a band in the team's color, while the small figure jumps.</summary>
public sealed class EventVoteCutin : EventVoteChrMainBase
{
    [Authored] private AnimeMain m_animeMain = null!;
    [Authored] private Tex m_baseImgChr = null!;
    [Authored] private Tex m_sdwImgChr = null!;
    [Authored] private MsgLabel m_msgLabel = null!;
    [Authored] private SceneObject m_linkSdChr = null!;
    [Authored] private SoundPlayerVoice m_soundPlayerVoice = null!;
    [Authored] private TovarLib.WidgetColorContainer m_team = null!;
    private SdChr m_sdChr = null!;

    public IEnumerator Init(string cueSheetCharaName)
    {
        m_msgLabel.msgLabel.SetLabel(Words.EventVoteCutinMsg);
        m_msgLabel.nameLabel.SetLabel(SysString.GetCharaFirstName(Page.SceneData.CharaId));
        // TeamType 1 selects color index 0, and TeamType 2 selects index 1.
        m_team.ApplyColorIndex = Page.SceneData.TeamType - 1;
        m_baseImgChr.SetTexture(Load(Page.Path.PathChrTexture));
        // The shadow shares the picture's texture instead of loading its own, which is why Out
        // releases that texture once.
        m_sdwImgChr.SetTexture(m_baseImgChr.GetTexture());
        var sheet = Load(Page.Path.PathSdTexture);
        // The figure is kept between showings: a second Init reuses it and gives it a new texture.
        m_sdChr ??= new SdChr(m_linkSdChr, App.UI.Front);
        m_sdChr.SetActive(false);
        yield return null;
        m_sdChr.SetTexture(sheet);
        m_soundPlayerVoice.CueSheetName = cueSheetCharaName;
    }

    public override void In(GameObjectDelegate? finishDel = null)
    {
        m_sdChr.SetActive(true);
        m_sdChr.In();
        m_animeMain.In(finishDel);
    }

    public override void On(GameObjectDelegate? finishDel = null)
    {
        m_sdChr.On();
        m_animeMain.On(finishDel);
    }

    /// <summary>Skips what is left of the entrance.</summary>
    public void ForceOn(GameObjectDelegate? finishDel = null)
    {
        m_sdChr.ForceOn();
        m_animeMain.On(finishDel);
    }

    public override void Out(GameObjectDelegate? finishDel = null)
    {
        m_sdChr.Out();
        // The textures are released when the exit has finished, because they are still in view
        // while it plays; finishDel comes last.
        m_animeMain.Out(target =>
        {
            AppResourceManager.Release(m_sdChr.GetTexture(), Tag);
            AppResourceManager.Release(m_baseImgChr.GetTexture(), Tag);
            finishDel?.Invoke(target);
        });
    }

    public override void Off(GameObjectDelegate? finishDel = null)
    {
        m_sdChr.Off();
        m_animeMain.Off(finishDel);
    }

    public sealed class SdChr(SceneObject parent, App.UI ui) : SdChrBase(parent, ui)
    {
        public override void In() =>
            Play(EventCutInAnimeNameAngleIn, EventCutInAnimeNameShadowIn, EventCutInAnimeNameActIn, EventCutInAnimeNameFaceIn);

        public void ForceOn() =>
            Play(EventCutInAnimeNameAngleOn, EventCutInAnimeNameShadowOn, EventCutInAnimeNameActOn, EventCutInAnimeNameFaceOn);

        /// <summary>
        /// Act and face get no new animation here, while In, ForceOn and Off name all four.
        /// </summary>
        public override void Out()
        {
            PlayAngle(EventCutInAnimeNameAngleOut);
            PlayShadow(EventCutInAnimeNameShadowOut);
        }

        public override void Off() => Play(
            EventCutInAnimeNameAngleOff, EventCutInAnimeNameShadowOff, EventCutInAnimeNameActOff, EventCutInAnimeNameFaceOff);
    }

    [Authored]
    public sealed class AnimeMain : Anime;

    [Authored]
    public sealed class MsgLabel
    {
        public Label msgLabel = null!;
        public Label nameLabel = null!;
    }
}
