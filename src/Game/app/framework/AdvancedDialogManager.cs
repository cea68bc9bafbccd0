namespace TovarLib;

/// <summary>
/// Makes the framework's dialogs from its two templates, boxes and belts, and knows them by their handles. Nine anchors below
/// the dialogs' root are the places that a dialog can go to.
/// </summary>
public sealed class AdvancedDialogManager : Component
{
    private static readonly PerGame<AdvancedDialogManager?> m_instance = new();

    [Authored] private SceneObject DialogBoxPrefab = null!;
    [Authored] private SceneObject DialogBeltPrefab = null!;
    [Authored] private SceneObject UIRootForDialog = null!;
    [Authored] private AdvancedDialogPartText PartText = null!;

    private readonly Dictionary<int, AdvancedDialogBase> m_dictionaryDialog = [];
    private readonly List<int> _handles = [];
    private int m_comErrDialogHandle;
    private Action? m_onReturnToTitle;
    private Action? m_onCloseTimeOutDialog;

    public enum enAnchor
    {
        LeftTop,
        Top,
        RightTop,
        Left,
        Center,
        Right,
        LeftBottom,
        Bottom,
        RightBottom,
        Max,
    }

    public static AdvancedDialogManager? GetInstance() => m_instance.Value.OrNone();

    /// <summary>Makes a dialog in the middle, above all others. It opens by itself, and closes when it is told to.</summary>
    /// <returns>Its handle, or 0 when there is no such kind of dialog.</returns>
    public int CreateDialog(AdvancedDialogBase.enDialogType type, AdvancedDialogBase.DialogBaseSettingParams settingParams)
    {
        if (type is not (AdvancedDialogBase.enDialogType.Box or AdvancedDialogBase.enDialogType.Belt))
            return 0;
        var template = type == AdvancedDialogBase.enDialogType.Box ? DialogBoxPrefab : DialogBeltPrefab;
        var anchor = AnchorOf(enAnchor.Center);
        var dialog = template.Copy(anchor, active: true).GetComponent<AdvancedDialogBase>()!;
        AdvancedDialogBase.Place(dialog.Object, anchor);
        while (!m_dictionaryDialog.TryAdd(dialog.Handle, dialog))
            dialog.MakeHandle();
        _handles.Add(dialog.Handle);
        dialog.MaxDepthOtherDialog = GetMaxDepthValueForCurrentDialog();
        dialog.SetSettingParams(settingParams);
        return dialog.Handle;
    }

    public AdvancedDialogBase? GetDialogByHandle(int handle) => m_dictionaryDialog.GetValueOrDefault(handle);

    public bool GetDialogByHandle(int handle, out AdvancedDialogBase? dialog) =>
        m_dictionaryDialog.TryGetValue(handle, out dialog);

    public bool RemoveDialogInDictionaryDialog(int handle)
    {
        _handles.Remove(handle);
        return m_dictionaryDialog.Remove(handle);
    }

    public int GetDialogCount() => m_dictionaryDialog.Count;

    public int GetMaxDepthValueForCurrentDialog() =>
        m_dictionaryDialog.Values.Select(dialog => dialog.MaxDepth).DefaultIfEmpty().Max();

    /// <summary>The dialog that was made last; false when there is none.</summary>
    public bool GetLatestDialogHandle(out int handle)
    {
        handle = _handles.LastOrDefault();
        return _handles.Count > 0;
    }

    /// <summary>Gives a dialog a text as its title or its body, in one of the authored kinds.</summary>
    public void AddTextPart(int handle, int textKindIndex, string text, bool isTitle)
    {
        if (GetDialogByHandle(handle) is not { } dialog || !PartText.MakeTextPart(textKindIndex, text, out var part))
            return;
        if (isTitle && dialog is AdvancedDialogBox box)
            box.SetTitle(part);
        else
            dialog.SetBody(part);
    }

    public bool Close(int handle)
    {
        GetDialogByHandle(handle)?.Close();
        return m_dictionaryDialog.ContainsKey(handle);
    }

    public void SetPosAnchor(int handle, enAnchor anchor)
    {
        if (GetDialogByHandle(handle) is { } dialog)
            dialog.Object.LocalPosition = AnchorOf(anchor).LocalPosition;
    }

    public void SetPosRelative(int handle, float x, float y)
    {
        if (GetDialogByHandle(handle) is { } dialog)
            dialog.Object.LocalPosition = new Vector3(dialog.Object.LocalPosition.AsVector2() + new Vector2(x, y), 0);
    }

    public void SetOnReturnToTitle(Action? onReturnToTitle) => m_onReturnToTitle = onReturnToTitle;

    public void ReturnToTitle() => m_onReturnToTitle?.Invoke();

    public void SetOnCloseTimeOutDialog(Action? onClose) => m_onCloseTimeOutDialog = onClose;

    public void CloseTimeOutWindow() => m_onCloseTimeOutDialog?.Invoke();

    public void CloseComErrDialog() => Close(m_comErrDialogHandle);

    protected override void Wake() => m_instance.Value = m_instance.Value.OrNone() ?? this;

    private SceneObject AnchorOf(enAnchor anchor) => UIRootForDialog.FindDeep($"Anchor{anchor}") ?? UIRootForDialog;
}
