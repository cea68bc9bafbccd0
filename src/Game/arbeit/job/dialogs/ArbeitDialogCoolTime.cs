/*
 * Builds an error window on the front layer, whose close button reports through the pressed
 * delegate given to Create; the words come from the fixed strings.
 */
using TextId = K7.Game.FixedStringAppStringArbeitMain.ID;

namespace K7.Game;

/// <summary>The place still rests.</summary>
public sealed class ArbeitDialogCoolTime(string tagName) : ArbeitDialogBase
{
    protected override UIDialog Create(GameObjectDelegate pressed) => UIDialogManager.CreateSimple(
        UIDialog.Window.Error, UIDialog.Icon.Caution, SysString.Error, SysString.GetArbeitMain(TextId.Arm_Dialog_Text02),
        UIDialog.Button.S_Mi, null, null, SysString.Close, pressed, null, null, App.UI.Front, tagName);
}
