namespace K7.Game;

/// <summary>A button of a dialog's bar, known by its place there.</summary>
public sealed class CommonDialogButton : CommonButton
{
    [Authored] private Position m_position;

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
        if (m_type == Type.Middle)
            SetSprite(Text == SysString.Close || Text == SysString.Cancel || Text == SysString.No ? "Btn_Ne" : "Btn_Mi");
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
