/*
 * Writes the paid and free gem counts and their sum into three labels.
 */
namespace K7.Game;

/// <summary>The three numbers of the gem balance.</summary>
public sealed class UIDialogConfirmJewelMain : Component
{
    [Authored] private Label m_labelTotalNum = null!;
    [Authored] private Label m_labelPayNum = null!;
    [Authored] private Label m_labelFreeNum = null!;

    public void Show(int paid, int free)
    {
        // Widened before adding, as two large int counts, say 2,000,000,000 each, would overflow
        // an int.
        m_labelTotalNum.Fill((long)paid + free);
        m_labelPayNum.Fill(paid);
        m_labelFreeNum.Fill(free);
    }
}
