using static K7.Game.FixedStringAppStringPresent.ID;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Tells of the one present that was taken.</summary>
public sealed class PresentDialogRewardGet : PresentDialogBaseBody
{
    protected override UIDialog Create(GameObjectDelegate close) =>
        CreateNotice(Window.Small, Icon.Reward, Pr_Dialog_Title01, TextM, close);

    protected override void Set(UIDialog dialog)
    {
        // The content is made for a wider window.
        dialog.ui!.GetComponent<UIDialogText>()!.label!.Size = new Vector2(520, 150);
        dialog.SetText(m_body);
        dialog.ShowGoods(m_goods);
    }
}
