namespace K7.Game;

/// <summary>A button of a dialog's bar, known by its place there.</summary>
public sealed class CommonDialogButton : CommonButton
{
    private const int DarkLetters = 2, LightLetters = 3;

    [Authored] private Position m_position;
    private int m_letters = OnColorIndex;
    private bool m_isGlad;

    public enum Position
    {
        Left,
        Center,
        Right,
    }

    public Position GetPosition => m_position;

    /// <summary>
    /// Writes the text. The way out of a dialog and its OK look the same everywhere, whatever bar they stand in.
    /// </summary>
    public void Say(string? text)
    {
        SetLabel(text);
        Dress();
    }

    /// <summary>Where something is celebrated, the only button is rose, also when it says "Close".</summary>
    public void BeGlad(bool isGlad)
    {
        if (m_isGlad == isGlad)
            return;
        m_isGlad = isGlad;
        Dress();
    }

    private void Dress()
    {
        var isWayOut = Text == SysString.Close || Text == SysString.Cancel || Text == SysString.No;
        (var sprite, m_letters) = m_type switch
        {
            Type.Middle when m_isGlad => ("Btn_Po", LightLetters),
            Type.Positive when m_isGlad => ("Btn_Po", OnColorIndex),
            Type.Middle or Type.Positive when isWayOut => ("Btn_Ne", DarkLetters),
            Type.Middle when Text == SysString.OK => ("Btn_Po", LightLetters),
            Type.Middle => ("Btn_Mi", OnColorIndex),
            Type.Positive => ("Btn_Po", OnColorIndex),
            _ => (null, OnColorIndex),
        };
        if (sprite is not null)
            SetSprite(sprite);
        SetGreyedOut(IsGreyedOut);
    }

    public override void SetGreyedOut(bool isGreyedOut)
    {
        base.SetGreyedOut(isGreyedOut);
        if (!isGreyedOut)
            m_labelCC?.ApplyColorIndex = m_letters;
    }

    protected override void playSound()
    {
        // In a bar the buttons between yes and no lead out of the dialog, too.
        if (m_type == Type.Middle)
            AppBasicCueSheet.ClosePlay();
        else
            base.playSound();
    }
}
