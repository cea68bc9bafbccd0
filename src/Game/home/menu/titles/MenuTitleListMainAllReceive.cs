/*
 * Passes presses of the button on to the action that MenuTitleListMain gives it, and is enabled
 * while rewards are waiting.
 */
namespace K7.Game;

/// <summary>The button that takes all rewards at once.</summary>
public sealed class MenuTitleListMainAllReceive : Component
{
    [Authored] private CommonButton m_receiveBtn = null!;

    public void OnPress(Action press) => m_receiveBtn.SetDelegate(_ => press());

    public void SetButtonState(bool hasRewards)
    {
        if (hasRewards)
            m_receiveBtn.Enable();
        else
            m_receiveBtn.Disable();
    }
}
