namespace K7.Game;

/// <summary>Clears the view: window and menu go, and nobody waits for them.</summary>
public sealed class StoryCommandBlossom(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        UI.isMenuBarOn = UI.isWindowOn = false;
        UI.menuBarOut();
        UI.windowOut();
    }
}
