/*
 * Builds a refusal whose one way out is worded with the common ToMember text, and writes the
 * message separately in Set.
 */
using static K7.Game.FixedStringAppStringPresent.ID;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>Refuses a practice card, and leads to the actors.</summary>
public sealed class PresentDialogLimitCardStock : PresentDialogBaseMove
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateRefusal(Pr_Dialog_Title02, SysString.GetCommon(CommonId.ToMember), close);

    protected override void Set(UIDialog dialog) => dialog.SetText(PresentString.Get(Pr_Dialog_Text10));
}
