/*
 * Marks window, menu bar or both as unwanted and moves them out; isSystem then keeps windowIn from
 * bringing the window back.
 */
namespace K7.Game;

/// <summary>Sends away the "Window", the "Menu", or both.</summary>
public sealed class StoryCommandUiOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        UI.isSystem = true;
        // Each test excludes only the other part's name, so an empty argument sends both away.
        if (Row.mArg1 != "Menu")
        {
            UI.isWindowOn = false;
            UI.windowOut();
        }
        if (Row.mArg1 != "Window")
        {
            UI.isMenuBarOn = false;
            UI.menuBarOut();
        }
    }

    public override sbyte Wait() => m_engine.animationManager.WaitAllWaitAnime();
}
