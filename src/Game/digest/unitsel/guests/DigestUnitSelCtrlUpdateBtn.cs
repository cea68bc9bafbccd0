/*
 * Sets a RestSeconds timer on the button and hands its presses to onClick, which may be null.
 */
namespace K7.Game;

/// <summary>The button that asks for other guests.</summary>
public sealed class DigestUnitSelCtrlUpdateBtn : CommonAnimatorObject
{
    public const float RestSeconds = 5;

    [Part] private CommonButton m_btnUpdate = null!;

    public void OnAwake(Action? onClick)
    {
        m_btnUpdate.SetTimer(RestSeconds);
        m_btnUpdate.SetDelegate(_ => onClick?.Invoke());
    }
}
