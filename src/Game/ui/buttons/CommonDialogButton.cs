namespace K7.Game;

/// <summary>A button of a dialog's bar, known by its place there.</summary>
public sealed class CommonDialogButton : CommonButton
{
    private const int WayOutColorIndex = 2;

    [Authored] private Position m_position;
    private bool m_isWayOut;

    public enum Position
    {
        Left,
        Center,
        Right,
    }

    public Position GetPosition => m_position;

    /// <summary>Writes the text. The way out of a dialog looks the same everywhere, whatever bar it stands in.</summary>
    public void Say(string? text)
    {
        SetLabel(text);
        m_isWayOut = Text == SysString.Close || Text == SysString.Cancel || Text == SysString.No;
        if (m_type is Type.Middle or Type.Positive)
            SetSprite(m_isWayOut ? "Btn_Ne" : m_type == Type.Middle ? "Btn_Mi" : "Btn_Po");
        SetGreyedOut(IsGreyedOut);
    }

    public override void SetGreyedOut(bool isGreyedOut)
    {
        base.SetGreyedOut(isGreyedOut);
        if (m_isWayOut && !isGreyedOut)
            m_labelCC?.ApplyColorIndex = WayOutColorIndex;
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
