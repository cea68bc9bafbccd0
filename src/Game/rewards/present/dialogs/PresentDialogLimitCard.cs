/*
 * Offers two ways out beside the close button, and writes the text and the state of the right
 * button in Set.
 */
using static K7.Game.FixedStringAppStringPresent.ID;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Refuses an actor, and leads to the actors or to more room for them.</summary>
public sealed class PresentDialogLimitCard : PresentDialogBaseMove
{
    /// <summary>
    /// The lambdas read the move handlers when pressed, so these may be set or replaced after the
    /// dialog is built; without one, a press does nothing.
    /// </summary>
    protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.Create(
        Window.Small, Icon.Caution, PresentString.Get(Pr_Dialog_Title02), TextS, UIDialog.Button.S_Mi_Po_Po, SysString.Close,
        close, SysString.GetCommon(CommonId.ToMember), bar => m_moveDel?.Invoke(bar),
        SysString.GetCommon(CommonId.ToExtend), bar => m_moveDel2?.Invoke(bar), App.UI.Front, AppScenePresent.TagName);

    protected override void Set(UIDialog dialog)
    {
        dialog.SetText(PresentString.Get(Pr_Dialog_Text4));
        // Extending is offered only below the ceiling; at equal counts the button is off.
        dialog.button.EnableRight(SysUser.CardCountMax < Sys.CardListCountMax);
    }
}
