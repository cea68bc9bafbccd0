/*
 * Shows progress as a bar, as numbers and as a text, taken once from the values given to Init.
 */
namespace K7.Game;

/// <summary>How far the experience has come towards the next episode.</summary>
public sealed class DialogContMStoryOpen : Component
{
    [Authored] private Sprite m_guage = null!;
    [Authored] private Label m_labelExpNum = null!;
    [Authored] private Label m_labelText = null!;

    public void Init(string labelText, long currentExp, long needExp)
    {
        // A need of 0 or less counts as full and is never divided by. The cast keeps the fraction:
        // 30 of 120 gives 0.25, not 0.
        m_guage.FillAmount = needExp <= 0 ? 1 : (float)currentExp / needExp;
        m_labelExpNum.Write(FormattableString.Invariant($"{currentExp}/{needExp}"));
        m_labelText.Write(labelText);
    }
}
