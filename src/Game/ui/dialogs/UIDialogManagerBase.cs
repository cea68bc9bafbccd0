namespace K7.Game;

/// <summary>
/// The one place where dialogs are put together from templates. Whoever builds a kind of dialog derives from this class, or
/// adds a part to <see cref="UIDialogManager"/>, and offers an operation that returns the dialog, not yet shown.
/// </summary>
public abstract partial class UIDialogManagerBase
{
    public const string UI_DIALOG_PREFAB_PATH = "Prefab/UI/Dialog/";
    public const string SPRITE_NAME_TAB_BTN_OFF = "TabBtn_0";
    public const string SPRITE_NAME_TAB_BTN_ON = "TabBtn_1";

    /// <summary>
    /// What a button of the bar says, and what it does with its dialog. A button that lacks either stays as its template made
    /// it.
    /// </summary>
    protected readonly record struct Press(string? Label, Action<UIDialog>? Action)
    {
        public static implicit operator Press((string? Label, GameObjectDelegate? Callback) of) =>
            new(of.Label, of.Callback is { } callback ? dialog => callback(dialog.button.Object) : null);

        public static implicit operator Press((UIDialog.ButtonLabel Label, GameObjectDelegate? Callback) of) =>
            (GetButtonLabel(of.Label), of.Callback);
    }

    /// <summary>A button that takes the dialog out, and then does what comes next.</summary>
    protected static Press Closing(string label, Action? then = null) =>
        new(label, dialog => dialog.Out(then is null ? null : _ => then()));

    /// <inheritdoc cref="Closing(string, System.Action?)"/>
    protected static Press Closing(UIDialog.ButtonLabel label, Action? then = null) => Closing(GetButtonLabel(label), then);

    /// <summary>A button that leaves the dialog where it is.</summary>
    protected static Press Calling(UIDialog.ButtonLabel label, Action? action) =>
        new(GetButtonLabel(label), _ => action?.Invoke());

    /// <summary>Builds a dialog of the class T.</summary>
    /// <param name="text_title">Nothing for a dialog without a title.</param>
    /// <param name="path_UI">The template of the content, or nothing.</param>
    /// <param name="tagName">With whose release the dialog goes; nothing for the current tag.</param>
    protected static T create<T>(
        UIDialog.Window size_window, UIDialog.Icon type_icon, string? text_title, string? path_UI, UIDialog.Button type_button,
        App.UI ui, string? tagName, Press left = default, Press center = default, Press right = default)
        where T : UIDialog, new()
    {
        var root = AppUIManager.CreateInstance(ui, tagName);
        root.Name = typeof(T).Name;
        var dialog = root.AddComponent<T>();
        dialog.window = Part<UIDialogWindow>(getWindowPath(size_window), root);
        if (text_title is not null)
        {
            var path = UI_DIALOG_PREFAB_PATH + (type_icon == UIDialog.Icon.None ? "DialogTitle" : "DialogTitle_Icon");
            dialog.title = Part<UIDialogTitle>(path, dialog.window.linkTitle);
            dialog.SetTitleText(text_title);
            dialog.SetTitleIcon(type_icon);
        }
        if (path_UI is not null)
            dialog.ui = AppUIManager.CreateInstance(path_UI, dialog.window.linkUI, tagName);
        dialog.button = Part<UIDialogButton>(GetButtonPath(type_button), dialog.window.linkButton);
        Wire(CommonDialogButton.Position.Left, left);
        Wire(CommonDialogButton.Position.Center, center);
        Wire(CommonDialogButton.Position.Right, right);
        return dialog;

        TPart Part<TPart>(string path, SceneObject parent) where TPart : Component, new() =>
            AppUIManager.CreateInstance(path, parent, tagName).GetOrAddComponent<TPart>();

        void Wire(CommonDialogButton.Position position, Press press)
        {
            if (press is not { Label: { } label, Action: { } action })
                return;
            dialog.button.SetLabel(position, label);
            dialog.button.SetDelegate(position, () => action(dialog));
        }
    }

    /// <summary>A dialog that is one template: its component is there already.</summary>
    protected static T createSingle<T>(string path, App.UI ui, string? tagName) where T : Component, new()
    {
        var instance = AppUIManager.CreateInstance(path, ui, tagName);
        instance.Name = typeof(T).Name;
        return instance.GetOrAddComponent<T>();
    }

    // Templates and texts --------------------------------------------------------------------------------------------

    public static string getWindowPath(UIDialog.Window window) => UI_DIALOG_PREFAB_PATH + window switch
    {
        UIDialog.Window.Large => "DialogBase_L",
        UIDialog.Window.Middle => "DialogBase_M",
        UIDialog.Window.Small => "DialogBase_S",
        UIDialog.Window.Wide => "DialogBase_W",
        UIDialog.Window.Error => "DialogBase_S_Error",
        UIDialog.Window.LargeLong => "DialogBase_LL",
        _ => "",
    };

    public static string GetButtonPath(UIDialog.Button type) =>
        UI_DIALOG_PREFAB_PATH + (Enum.IsDefined(type) ? $"DialogBtn{type}" : "");

    /// <summary>The template of a single text. A wide window takes the one of a large window.</summary>
    public static string getUITextPath(UIDialog.Window window) => UI_DIALOG_PREFAB_PATH + window switch
    {
        UIDialog.Window.Large or UIDialog.Window.Wide => "DialogContL_Text",
        UIDialog.Window.Middle => "DialogContM_Text",
        UIDialog.Window.Small or UIDialog.Window.Error => "DialogContS_Text",
        _ => "",
    };

    /// <summary>The template of two texts, for the three usual windows.</summary>
    public static string? GetText2BlockPath(UIDialog.Window window) => window switch
    {
        UIDialog.Window.Large => UI_DIALOG_PREFAB_PATH + "DialogContL_Text_2Block.prefab",
        UIDialog.Window.Middle => UI_DIALOG_PREFAB_PATH + "DialogContM_Text_2Block.prefab",
        UIDialog.Window.Small => UI_DIALOG_PREFAB_PATH + "DialogContS_Text_2Block.prefab",
        _ => null,
    };

    public static string GetButtonLabel(UIDialog.ButtonLabel label) => label switch
    {
        UIDialog.ButtonLabel.Ok => SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Ok),
        UIDialog.ButtonLabel.Cancel => SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Cancel),
        UIDialog.ButtonLabel.Yes => SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Yes),
        UIDialog.ButtonLabel.No => SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_No),
        UIDialog.ButtonLabel.Close => SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Close),
        UIDialog.ButtonLabel.Use => SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Use),
        _ => "",
    };

    public static string GetBeltIconName(UIDialog.Icon icon) => icon == UIDialog.Icon.None ? "" : $"Icon_{icon}";
}
