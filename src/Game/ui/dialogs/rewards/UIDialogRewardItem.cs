using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Content with a message and one reward, or two side by side, each with its picture.</summary>
public sealed class UIDialogRewardItem : MonoAutoHierarchy
{
    [Authored] private Label? m_label;
    [Authored] private SceneObject? m_ctrl01;
    [Authored] private SceneObject? m_ctrl02;
    [Authored] private Label[] m_labelItem = [];
    [Authored] private Picture[] m_texture = [];

    /// <summary>What stands at a single reward.</summary>
    public string? Text => m_labelItem is [var label, ..] ? label.Text : null;

    public Texture? Texture => m_texture is [var picture, ..] ? picture.Texture : null;

    /// <summary>Finds the layouts "Ctrl_01" and "Ctrl_02"; texts and pictures of the rewards are counted through both.</summary>
    public override void Reset()
    {
        setHierarchy(ref m_label, "Label_Text", true);
        m_ctrl01 = Object.FindDeep("Ctrl_01");
        m_ctrl02 = Object.FindDeep("Ctrl_02");
        setHierarchyArray(ref m_texture!);
        m_labelItem = Array.ConvertAll(m_texture, picture => picture.Object.Parent!.GetComponentInChildren<Label>(includeInactive: true)!);
    }

    public void SetText(string text)
    {
        if (m_labelItem is [var label, ..])
            label.Write(text);
    }

    public void SetTexture(Texture texture)
    {
        if (m_texture is [var picture, ..])
            picture.Texture = texture;
    }

    public void Init(Sys.RewardItem item, string? uiText, string tagName)
    {
        Show(uiText, isPair: false);
        Fill(0, item, tagName);
    }

    public void Init(Sys.RewardItem item01, Sys.RewardItem item02, string? uiText, string tagName)
    {
        Show(uiText, isPair: true);
        Fill(1, item01, tagName);
        Fill(2, item02, tagName);
    }

    private void Show(string? uiText, bool isPair)
    {
        m_label?.Write(uiText);
        m_ctrl01?.SetActive(!isPair);
        m_ctrl02?.SetActive(isPair);
    }

    private void Fill(int place, Sys.RewardItem item, string tagName)
    {
        if (place >= m_texture.Length)
            return;
        var name = SysString.GetRewardItem(item.type, item.option_id, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);
        m_labelItem[place].Write($"{SysString.LabelColor_Black}{name} x{item.num}{SysString.GetRewardUnit(item.type, item.option_id)}");
        m_texture[place].Texture = AppResourceManager.Load<Texture>(SysPath.GetIcon(item.type, item.option_id), tagName);
    }
}
