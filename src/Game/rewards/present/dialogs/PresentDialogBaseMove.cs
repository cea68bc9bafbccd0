using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>Base of the refusals that lead to where room can be made. Whoever goes there sees no further notice.</summary>
public abstract class PresentDialogBaseMove : PresentDialogBase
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

    protected UIDialog CreateRefusal(TextId title, string way, GameObjectDelegate close) => UIDialogManager.Create(
        UIDialog.Window.Small, UIDialog.Icon.Caution, PresentString.Get(title), TextS, UIDialog.Button.S_Mi_Po, SysString.Close,
        close, way, bar => m_moveDel?.Invoke(bar), App.UI.Front, AppScenePresent.TagName);
}
