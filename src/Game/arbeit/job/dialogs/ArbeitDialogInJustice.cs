/*
 * Builds a caution window on the Fore layer, whose close button reports through the pressed
 * delegate given to Create, with title and text from fixed strings.
 */
using TextId = K7.Game.FixedStringAppStringArbeitMain.ID;

namespace K7.Game;

/// <summary>The server doesn't believe what was tapped.</summary>
public sealed class ArbeitDialogInJustice(string tagName) : ArbeitDialogBase
{
    protected override UIDialog Create(GameObjectDelegate pressed) => UIDialogManager.CreateSimple_Mi(
        UIDialog.Icon.Caution, SysString.GetArbeitMain(TextId.Arm_Dialog_Title02),
        SysString.GetArbeitMain(TextId.Arm_Dialog_Text01),
        SysString.Close, pressed, App.UI.Fore, tagName);
}
