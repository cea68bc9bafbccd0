/*
 * Declares four dialog types that add nothing to UIDialog, with a factory for each on
 * UIDialogManager, and a helper that finds or adds an object's TouchListener.
 */
using K7.Engine.Input;
namespace K7.Game;
public static class AppClickSoundEventClick { public static TouchListener Get(SceneObject go) => go.GetOrAddComponent<TouchListener>(); }
public sealed class UIDialogGetEXP : UIDialog;
public sealed class UIDialogRecoverLP : UIDialog;
public sealed class UIDialogRecoverSP : UIDialog;
public sealed class UIDialogBuyAndSellSet : UIDialog;
public abstract partial class UIDialogManager {
/// <summary>
/// The null! only satisfies the compiler's null check: the result is null at run time, and
/// finishDel is not called.
/// </summary>
public static UIDialogGetEXP CreateGetEXP(Action? finishDel, App.UI ui, string? tagName) => null!;
public static UIDialogRecoverLP CreateRecoverLP(Action? finishDel, Action? finishDel2, App.UI ui, string? tagName) => null!;
public static UIDialogRecoverSP CreateRecoverSP(Action? finishDel, App.UI ui, string? tagName) => null!;
public static UIDialogBuyAndSellSet CreateBuySell(Action? finishDel, Action? getFreeJewelDel, App.UI ui, string? tagName) => null!;
}
