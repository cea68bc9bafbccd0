namespace K7.Game;

/// <summary>
/// Shows a title card until a tap. Kind "2" has the numbers of act and episode, kind "3" is the same card without them.
/// </summary>
public sealed class StoryCommandTitle(StoryScenarioData row) : StoryCommandBase(row)
{
    private const float WaitTime = 2;

    private bool m_isAnimeEnd;

    public override void DoCommand()
    {
        ResetTimer();
        m_isAnimeEnd = false;
        var card = FillCard();
        var isSilent = m_engine.soundManager.soundSkipFlag;
        if (isSilent)
        {
            // Back left its menu here. If that slid away, the card would wait for a second tap.
            UI.isMenuBar = false;
            UI.systemToMenuBar(false);
        }
        card.Object.LocalScale = Vector3.One;
        m_engine.animationManager.Play(StorySetting.WaitType.Wait, card, "In", () =>
        {
            if (Row.mVoice != "" && !isSilent)
                m_engine.soundManager.SoundPlay(Row, StorySetting.kSoundVoice);
            UI.SendControlsAway();
        });
    }

    public Animator FillCard()
    {
        var main = m_engine.storyMain;
        var card = main.CardOf(Row.mArg1);
        if (card == main.titleAnimator)
            main.titleUILabel.Text = m_engine.WithPlayerName(Row.mText);
        else
            main.SetSubTitle(Row.mText, Row.mArg1 == "2" ? Row.mArg5 : "", Row.mArg1 == "2" ? Row.mArg6 : "");
        return card;
    }

    public override sbyte Wait()
    {
        if (!IsAuto)
            return m_engine.animationManager.WaitTap();
        if (m_isAnimeEnd)
            return WaitSeconds(WaitTime);
        m_isAnimeEnd = m_engine.animationManager.WaitAllWaitAnime() == StorySetting.kNoWait;
        return StorySetting.kWait;
    }

    public override bool IsHistory() => true;
}
