namespace K7.Game;

/// <summary>A box on a panel that tells how much the player has of something.</summary>
public sealed class ScoutItemInfo : MonoAutoHierarchy
{
    [Authored] private Label? m_title;
    [Authored] private Label? m_num;
    [Authored] private Sprite? m_base;

    public Label labelNum => m_num!;

    public override void Reset()
    {
        setHierarchy(ref m_title, "LabelS_Title", true);
        setHierarchy(ref m_num, "Label_Num", true);
        setHierarchy(ref m_base, "Base", true);
    }

    /// <summary>What is empty stays as the template has it.</summary>
    public void SetInfo(string num, string title = "", string sprite = "")
    {
        if (num != "")
            m_num!.Write(num);
        if (title != "")
            m_title!.Write(title);
        if (sprite != "")
            m_base!.SpriteName = sprite;
    }
}
