/*
 * Fills a reward notice with a fixed heading and m_body below it, then shows the goods, so body
 * and goods have to be stored before the dialog is filled.
 */
using static K7.Game.FixedStringAppStringPresent.ID;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Sums up the presents that were taken together.</summary>
public sealed class PresentDialogRewardAll : PresentDialogBaseBody
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateNotice(Window.Middle, Icon.Reward, Pr_Dialog_Title01, TextM, close);

    protected override void Set(UIDialog dialog)
    {
        dialog.SetText($"{PresentString.Get(Pr_Dialog_Text02)}\n{m_body}");
        dialog.ShowGoods(m_goods);
    }
}
