using static K7.Game.UIDialog.Button;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>Base of the refusals that lead to where room can be made. Whoever goes there sees no further notice.</summary>
/// <param name="way">What the button to that place says; there can be a second.</param>
public abstract class PresentDialogBaseMove(TextId title, TextId text, Func<string> way, Func<string>? way2 = null)
    : PresentDialogBase(UIDialog.Window.Small, UIDialog.Icon.Caution, title, text)
{
    protected GameObjectDelegate? m_moveDel;
    protected GameObjectDelegate? m_moveDel2;

    public PresentDialogBaseMove MoveDel(Action action)
    {
        m_moveDel = _ => Out(action);
        return this;
    }

    public PresentDialogBaseMove MoveDel2(Action action)
    {
        m_moveDel2 = _ => Out(action);
        return this;
    }

    protected static string ToScout() => PresentString.Get(TextId.Pr_Scout);

    protected static string ToMember() => SysString.GetCommon(CommonId.ToMember);

    protected static string ToExtend() => SysString.GetCommon(CommonId.ToExtend);

    protected override UIDialog Create(GameObjectDelegate close) => way2 is null
        ? UIDialogManager.Create(
            UIDialog.Window.Small, UIDialog.Icon.Caution, Title, Content, S_Mi_Po, SysString.Close, close,
            way(), bar => m_moveDel?.Invoke(bar), App.UI.Front, AppScenePresent.TagName)
        : UIDialogManager.Create(
            UIDialog.Window.Small, UIDialog.Icon.Caution, Title, Content, S_Mi_Po_Po, SysString.Close, close,
            way(), bar => m_moveDel?.Invoke(bar), way2(), bar => m_moveDel2?.Invoke(bar), App.UI.Front, AppScenePresent.TagName);
}
