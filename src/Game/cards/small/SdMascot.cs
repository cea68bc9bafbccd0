namespace K7.Game;

/// <summary>Base of the figures that have one way to wait and one answer. A touch counts when the last one is answered.</summary>
internal abstract class SdMascot(string path, string waiting, SceneObject parent, string tagName)
    : SdChrBase(path, parent, tagName)
{
    private bool m_animeEmotion;

    public override void AnimeWait()
    {
        m_animeEmotion = false;
        Play(waiting, null);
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
        Answer(AnimeWait);
    }

    protected abstract void Answer(Action then);
}
