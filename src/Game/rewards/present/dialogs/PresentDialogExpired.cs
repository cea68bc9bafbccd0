/*
 * Fills a caution notice with a fixed heading and, on the next line, m_body, which has to be
 * stored before the dialog is filled or only the heading shows.
 */
using static K7.Game.FixedStringAppStringPresent.ID;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Sums up the presents that were left for too long.</summary>
public sealed class PresentDialogExpired : PresentDialogBaseBody
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateNotice(Window.Middle, Icon.Caution, Pr_Dialog_Title06, TextM, close);

    protected override void Set(UIDialog dialog) => dialog.SetText($"{PresentString.Get(Pr_Dialog_Text8)}\n{m_body}");
}
