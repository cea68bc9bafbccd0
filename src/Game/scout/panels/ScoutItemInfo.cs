namespace K7.Game;

/// <summary>A box on a panel that tells how much the player has of something.</summary>
public sealed class ScoutItemInfo : MonoAutoHierarchy
{
    [Part("LabelS_Title")] private Label? m_title;
    [Part("Label_Num")] private Label? m_num;
    [Part("Base")] private Sprite? m_base;

    public Label labelNum => m_num!;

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
