/*
 * Adds a second label to the common button; SetLabel2 does nothing while that label is missing.
 */
namespace K7.Game;

/// <summary>A button with a second line.</summary>
public sealed class EventRankingCommonButton : CommonButton
{
    [Authored] private Label? m_label2;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_label2, "Label_Btn02", true);
    }

    public void SetLabel2(string? text) => m_label2?.Write(text);
}
