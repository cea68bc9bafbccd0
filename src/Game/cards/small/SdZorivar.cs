namespace K7.Game;

/// <summary>Whoever teaches skills. One thing at a time: a touch counts when the last one has been answered.</summary>
internal sealed class SdZorivar(SceneObject parent, string tagName) : SdChrBase(SysPath.SdChr.Prefab.Zorivar, parent, tagName)
{
    private bool m_animeEmotion;

    public override void AnimeWait()
    {
        m_animeEmotion = false;
        Play("Act_Sanakaku_Wait_001", null);
    }

    public override void AnimeStop()
    {
        m_animeEmotion = false;
        Stop();
    }

    public override void TouchAction()
    {
        if (m_animeEmotion)
            return;
        m_animeEmotion = true;
        Play("Act_Sanakaku_Emotion_001", () => Play("Act_Sanakaku_Emotion_002", AnimeWait));
    }
}
