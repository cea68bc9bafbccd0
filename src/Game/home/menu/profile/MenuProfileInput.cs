/*
 * Joins the text plate inside an edit dialog to the typing dialog of the same kind. OnStart picks
 * the opener once, by type; a tap passes it the text now on the label, and the typed text comes
 * back through OnSet, which changes only the label.
 */
using K7.Engine.Input;
using static K7.Game.MenuProfileDialogManager;

namespace K7.Game;

/// <summary>Content that shows one of the profile's texts. A tap on it lets the player type.</summary>
public sealed class MenuProfileInput : Component
{
    [Authored] private BoxCollider col = null!;
    [Authored] private Label label = null!;

    public void OnStart(InputDialogType inputDialogType)
    {
        var dialogs = MenuProfileDialogManager.Instance!;
        Action<string, Action<string>?> openInput = inputDialogType switch
        {
            InputDialogType.UserName => dialogs.UserNameInputDialogOpen,
            InputDialogType.HeroineName => dialogs.HeroineNameInputDialogOpen,
            _ => dialogs.CommentInputDialogOpen,
        };
        col.Object.OnSilentTap(() => openInput(label.Text, OnSet));
    }

    public void OnSet(string str) => label.Text = str;
}
