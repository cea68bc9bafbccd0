using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Content with a message and one reward, or two side by side, each with its picture.</summary>
public sealed class UIDialogRewardItem : MonoAutoHierarchy
{
    /// <summary>The message; the small content has none.</summary>
    [Part("Label_Text")] public Label? label;

    /// <summary>What stands at a single reward.</summary>
    [Part("Label_Item")] public Label labelItem = null!;

    [Part] public Picture textureItem = null!;
    [Part("Ctrl_01")] private SceneObject? m_ctrl01;
    [Part("Ctrl_02")] private SceneObject? m_ctrl02;
    [Part("Label_Item01")] private Label? m_labelItem01;
    [Part("Img_Item01")] private Picture? m_texture01;
    [Part("Label_Item02")] private Label? m_labelItem02;
    [Part("Img_Item02")] private Picture? m_texture02;

    public void Init(Sys.RewardItem item, string? uiText, string tagName)
    {
        Show(uiText, isPair: false);
        Fill(labelItem, textureItem, item, tagName);
    }

    public void Init(Sys.RewardItem item01, Sys.RewardItem item02, string? uiText, string tagName)
    {
        Show(uiText, isPair: true);
        Fill(m_labelItem01, m_texture01, item01, tagName);
        Fill(m_labelItem02, m_texture02, item02, tagName);
    }

    private void Show(string? uiText, bool isPair)
    {
        label?.Write(uiText);
        m_ctrl01?.SetActive(!isPair);
        m_ctrl02?.SetActive(isPair);
    }

    private static void Fill(Label? text, Picture? picture, Sys.RewardItem item, string tagName)
    {
        var (type, id) = (item.type, item.option_id);
        var name = SysString.GetRewardItem(type, id, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);
        text?.Write($"{SysString.LabelColor_Black}{name} x{item.num}{SysString.GetRewardUnit(type, id)}");
        picture?.Texture = AppResourceManager.Load<Texture>(SysPath.GetIcon(type, id), tagName);
    }
}
