namespace K7.Game;

/// <summary>Base of the three endings. The menu goes and all sounds stop; a card, if there is one, waits for a tap.</summary>
public abstract class StoryCommandEnding(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        UI.menuBarOut();
        foreach (var player in m_engine.currentCueList.Values.ToArray())
            player.soundStop();
        if (PlaceCard() is { } card)
            m_engine.animationManager.Play(StorySetting.WaitType.Wait, card, "In", null);
    }

    public override sbyte Wait() => IsAuto ? m_engine.animationManager.WaitAllWaitAnime() : m_engine.animationManager.WaitTap();

    protected abstract Animator? PlaceCard();

    protected static T? Place<T>(string path) where T : class =>
        AppUIManager.CreateInstancePanel(path, AppSceneStoryMain.TagName).GetComponent<T>();
}
