/*
 * Lets somebody speak. DoCommand brings the character in if the row has a known layer, then sends
 * the text and starts the voice, each only if the row has one. Wait holds for the fades first and
 * only then lets the base class wait for text and voice.
 */
namespace K7.Game;

/// <summary>Somebody speaks, and comes onto the stage first if the row names a layer.</summary>
public sealed class StoryCommandCharacter(StoryScenarioData row) : StoryCommandSpeech(row)
{
    public override void Prepare()
    {
        if (!m_dataLoader.charaDatas.TryGetValue(Row.mArg1, out var chara) || Position is null)
            return;
        StoryEngine.GetTexture(chara.mFileName);
        StoryChrMain.FacesAt(chara.mFaceFileName);
    }

    public override void DoCommand()
    {
        ResetTimer();
        if (m_dataLoader.charaDatas.TryGetValue(Row.mArg1, out var chara) && Position is { } position)
            Show(m_engine.GetCharactor(Row.mArg1), chara, position);
        if (Row.mText != "")
            m_engine.textManager.SendText(Row);
        // Has to come before PlayVoice, or it would stop the voice that was just started.
        if (Row.mVoice != "")
            m_engine.soundManager.voiceAllOff();
        PlayVoice();
    }

    public override sbyte Wait() => WaitForFades() != StorySetting.kNoWait ? StorySetting.kWait : base.Wait();

    private void Show(StoryChrMain view, StoryCharaData chara, Vector3 position)
    {
        // A running fade is skipped first, so that the check below does not judge a view in
        // mid-fade.
        if (StoryFadePlayer.Get(view.spriteRenderer.Object) is { isPlaying: true } fade)
            fade.SkipFade();
        // Somebody already on the stage stays in place, even if the row names another layer.
        if (view.Object.ActiveSelf)
            return;
        view.StopTween();
        view.Init(chara.mFileName, chara.mFaceFileName, position);
        view.Object.SetActive(true);
        view.FadeIn(Row.mPageCtrl, FadeTime);
    }
}
