namespace K7.Game;

/// <summary>The line is a prize of the event that is on.</summary>
public sealed class MenuVoiceDialogMoveEventTop : MenuVoiceDialogBaseMove
{
    protected override FixedStringAppStringVoice.ID Message => FixedStringAppStringVoice.ID.Vo_Dialog_Text02;

    protected override string MoveLabel => SysString.GetCommon(FixedStringAppStringCmn.ID.ToEvent);
}
