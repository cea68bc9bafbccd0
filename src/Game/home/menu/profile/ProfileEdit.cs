using static K7.Game.MenuProfileDialogManager;
using TextId = K7.Game.FixedStringAppStringProfile.ID;

namespace K7.Game;

/// <summary>One of the three texts that the player may change, and all in which their dialogs differ.</summary>
/// <param name="Stored">The text as the server has it.</param>
internal sealed record ProfileEdit(
    InputDialogType Type, UIDialog.Window Window, string Template, TextId Title,
    Func<Action<string>?, App.UI, string?, UIDialogUIInput> CreateInput, Func<string?> Stored)
{
    /// <summary>In the order of their types.</summary>
    public static readonly ProfileEdit[] All =
    [
        new(InputDialogType.UserName, UIDialog.Window.Middle, "Prefab/UI/Menu/DialogContM_InputUserName",
            TextId.Pf_Dialog_Title02, UIDialogManager.CreateInput_10words_Anything, () => SysUser.Instance.player_name),
        new(InputDialogType.HeroineName, UIDialog.Window.Middle, "Prefab/UI/Menu/DialogContM_InputHeroineName",
            TextId.Pf_Dialog_Title03, UIDialogManager.CreateInput_5words_Anything, () => SysUser.Instance.heroine_name),
        new(InputDialogType.Comment, UIDialog.Window.Large, "Prefab/UI/Menu/DialogContL_InputComment", TextId.Pf_Dialog_Title04,
            UIDialogManager.CreateInput_60words_Anything, () => SysUser.Instance.self_introduction),
    ];
}
