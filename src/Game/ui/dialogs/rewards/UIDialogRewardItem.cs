namespace K7.Game;

/// <summary>
/// Content with a message and the name of one reward, or of two side by side. Their pictures stand above the dialog.
/// </summary>
public sealed class UIDialogRewardItem : MonoAutoHierarchy
{
    /// <summary>The message; the small content has none.</summary>
    [Part("Label_Text")] public Label? label;

    /// <summary>What stands at a single reward.</summary>
    [Part("Label_Item")] public Label labelItem = null!;

    /// <summary>Its picture, which stands above the dialog.</summary>
    public Picture textureItem => Dialog!.Prize;

    private UIDialog? Dialog => Object.GetComponentInSelfOrParent<UIDialog>();

    [Part("Ctrl_01")] private SceneObject? m_ctrl01;
    [Part("Ctrl_02")] private SceneObject? m_ctrl02;
    [Part("Label_Item01")] private Label? m_labelItem01;
    [Part("Label_Item02")] private Label? m_labelItem02;

    public void Init(Sys.RewardItem item, string? uiText, string tagName)
    {
        Show(uiText, isPair: false);
        Write(labelItem, item);
        Dialog?.ShowGoods(item);
    }

    public void Init(Sys.RewardItem item01, Sys.RewardItem item02, string? uiText, string tagName)
    {
        Show(uiText, isPair: true);
        Write(m_labelItem01, item01);
        Write(m_labelItem02, item02);
        Dialog?.ShowGoods(item01, item02);
    }

    private void Show(string? uiText, bool isPair)
    {
        label?.Write(uiText);
        m_ctrl01?.SetActive(!isPair);
        m_ctrl02?.SetActive(isPair);
    }

    private static void Write(Label? text, Sys.RewardItem item) =>
        text?.Write(SysString.LabelColor_Black + RewardWords.Line(item.type, item.num, item.option_id));
}
