using TextId = K7.Game.FixedStringAppStringShowUnitSel.ID;

namespace K7.Game;

/// <summary>A notice of the cast screen, with a button to close it.</summary>
public sealed class PerformanceUnitSelDialogNotice(UIDialog.Icon icon, TextId title, TextId text) : PerformanceDialogBase
{
    protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.CreateSimple_LMi(
        icon, SysString.GetShowUnitSel(title), SysString.GetShowUnitSel(text), SysString.Close, close, App.UI.Front,
        PerformanceUnitSelDialogManager.TagName);
}
