namespace K7.Game;

/// <summary>Base of the managers, which all stand on the engine's object.</summary>
public abstract class StoryManager : Component
{
    protected StoryEngine Hub => field ??= GetComponent<StoryEngine>()!;

    protected bool IsAuto => Hub.scenarioPlayer.isAuto;

    protected static sbyte WaitWhile(bool isBusy) => isBusy ? StorySetting.kWait : StorySetting.kNoWait;
}
