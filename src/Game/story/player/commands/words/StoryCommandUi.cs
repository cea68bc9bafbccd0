/*
 * Marks window and menu bar as wanted by the scenario and starts their moves; an argument other
 * than the two names brings both.
 */
namespace K7.Game;

/// <summary>Brings in the "Window", the "Menu", or both.</summary>
public sealed class StoryCommandUi(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        switch (Row.mArg1)
        {
            case "Window":
                // isSystem falls here only if the menu is already wanted too; while it stands,
                // windowIn returns without a move.
                UI.isSystem &= !UI.isMenuBarOn;
                UI.isWindowOn = true;
                UI.windowInSystem();
                break;
            case "Menu":
                UI.isSystem &= !UI.isWindowOn;
                UI.isMenuBarOn = true;
                UI.menuBarIn();
                break;
            default:
                UI.BringControlsBack();
                break;
        }
    }

    public override sbyte Wait() => m_engine.animationManager.WaitAllWaitAnime();
}
