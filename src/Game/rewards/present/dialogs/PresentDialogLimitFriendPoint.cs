using static K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>Refuses friend points, and leads to where they are spent.</summary>
public sealed class PresentDialogLimitFriendPoint : PresentDialogBaseMove
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateRefusal(Pr_Dialog_Title03, PresentString.Get(Pr_Scout), close);

    protected override void Set(UIDialog dialog) => dialog.SetText(PresentString.Get(Pr_Dialog_Text5));
}
