/*
 * Supplies the message and the button's label to MenuVoiceDialogBaseMove, which adds the leading
 * button because MoveLabel isn't null.
 */
namespace K7.Game;

/// <summary>The line is in the exchange.</summary>
public sealed class MenuVoiceDialogMoveExchange : MenuVoiceDialogBaseMove
{
    protected override FixedStringAppStringVoice.ID Message => FixedStringAppStringVoice.ID.Vo_Dialog_Text01;

    protected override string MoveLabel => SysString.GetVoice(FixedStringAppStringVoice.ID.Vo_ToExchange);
}
