namespace K7.Game;

/// <summary>The line's event is over.</summary>
public sealed class MenuVoiceDialogCantEarn : MenuVoiceDialogBaseMove
{
    protected override FixedStringAppStringVoice.ID Message => FixedStringAppStringVoice.ID.Vo_Dialog_Text03;
}
