/*
 * Names the movie's size in a question and goes on only after a yes. The caller puts the next step
 * into NextDel, and onOk moves it to FinishDel.
 */
using TextId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>Asks before the opening movie is fetched.</summary>
public sealed class TitleDialogMovieDownload : LoadingRequestDialog
{
    /// <summary>Runs once, after OK has closed the dialog.</summary>
    public Action? NextDel { get; set; }

    /// <param name="movieSize">As a text; nothing while it isn't known.</param>
    public static void CreateIn(
        LoadingRequestObject parent, string tagName, string? movieSize, Action<TitleDialogMovieDownload>? del) =>
        parent.LoadRequest(TitleDialog.Build(
            () => CreateDialogSimple(
                UIDialog.Window.Middle, UIDialog.Icon.None, UIDialog.Button.S_Ne_Po,
                SysString.GetDialog(TextId.Di_Dialog_Dl_Title01),
                App.UI.Fore, tagName),
            (question, dialog) =>
            {
                // Until the server has answered, the constant for the screen's aspect is shown:
                // null on a wide screen reads 【56.26MB】.
                var size = movieSize
                    ?? (AppView.IsAspectOver ? GetMovieSize.MoviePath_2_1_Size : GetMovieSize.MoviePath_16_9_Size);
                TitleDialog.Say(dialog, SysString.Format(SysString.GetDialog(TextId.Di_Dialog_Dl_Text01), size));
                question.SetDialogOkCancel(dialog, null);
            },
            del));

    /// <summary>
    /// NextDel is emptied in the same step, so it has to be set again before another OK can lead
    /// anywhere.
    /// </summary>
    protected override bool onOk()
    {
        (FinishDel, NextDel) = (NextDel, null);
        return true;
    }

    protected override bool onCancel()
    {
        // Drops what an earlier OK may have left here, so that a cancel starts nothing.
        FinishDel = null;
        return true;
    }

    protected override void Destroyed() => NextDel = null;
}
