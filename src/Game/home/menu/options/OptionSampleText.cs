namespace K7.Game;

/// <summary>A line that is typed again and again, as a story would at the chosen speed.</summary>
public sealed class OptionSampleText : Component
{
    private const float waitEndSec = 0.5f;

    /// <summary>How long a line stands that comes all at once.</summary>
    private const float WholeSeconds = 1;

    private Label m_label = null!;
    private float waitingSec;
    private int currentTextLength;

    public float Speed { get; set; }

    public void Restart()
    {
        m_label = GetComponent<Label>()!;
        m_label.Write(SysString.GetOption(FixedStringAppStringOption.ID.Op_SampleText));
        (waitingSec, currentTextLength, m_label.VisibleCharacters) = (0, 0, 0);
    }

    protected override void Tick()
    {
        if (m_label is null)
            return;
        var isAtOnce = Speed == (float)SysOption.OptionTextSpeed.Bulk;
        waitingSec += AppTime.deltaTime * (isAtOnce ? 1 : Speed);
        if (isAtOnce ? waitingSec > WholeSeconds : waitingSec >= waitEndSec)
        {
            waitingSec = 0;
            currentTextLength = isAtOnce ? 0 : (currentTextLength + 1) % m_label.Text.Length;
            m_label.VisibleCharacters = currentTextLength;
        }
        else if (isAtOnce)
        {
            m_label.VisibleCharacters = m_label.Text.Length;
        }
    }
}
