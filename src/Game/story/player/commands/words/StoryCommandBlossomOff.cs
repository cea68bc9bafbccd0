namespace K7.Game;

/// <summary>Window and menu come back, and nobody waits for them.</summary>
public sealed class StoryCommandBlossomOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        UI.isMenuBarOn = UI.isWindowOn = true;
        UI.menuBarIn();
        UI.windowInSystem();
    }
}
