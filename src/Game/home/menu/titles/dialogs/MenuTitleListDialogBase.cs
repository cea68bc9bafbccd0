namespace K7.Game;

/// <summary>Base of the dialogs about titles. Each is made when it is first opened, and filled anew at every opening.</summary>
public abstract class MenuTitleListDialogBase : RefilledDialog<MenuTitleListDialogBase>
{
    protected const string Tag = AppSceneMenuTitleList.TagName;

    protected sealed override UIDialog Create(GameObjectDelegate close) => create(close);

    protected sealed override void Set(UIDialog dialog) => set(dialog);

    protected abstract UIDialog create(GameObjectDelegate close);

    protected abstract void set(UIDialog dialog);

    protected static void Say(UIDialog dialog, FixedStringAppStringTitleList.ID text, params ReadOnlySpan<object?> values) =>
        ((UIDialogSimple)dialog).Text = SysString.Format(SysString.GetTitleList(text), values);
}
