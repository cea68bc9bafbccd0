using static K7.Game.FixedStringAppStringPresent.ID;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Says that something stays in the box for want of room.</summary>
public sealed class PresentDialogLimitAll : PresentDialogBase
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateNotice(Window.Small, Icon.Caution, Pr_Dialog_Title05, TextS, close);

    protected override void Set(UIDialog dialog) => dialog.SetText(PresentString.Get(Pr_Dialog_Text7));
}
