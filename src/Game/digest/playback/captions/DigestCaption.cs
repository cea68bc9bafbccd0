namespace K7.Game;

/// <summary>Base of the words that are written out, letter by letter, when a sequence shows them.</summary>
public abstract class DigestCaption : MonoAutoHierarchy
{
    [Part] private TextAnimation m_labelFx = null!;

    protected DigestCaption() => IsResting = true;

    protected void SetLabel(string? text) => m_labelFx.SetText(text ?? "");
}
