namespace K7.Game;

/// <summary>A button on a panel, with what it costs. Greyed out, it takes no touches.</summary>
public sealed class ScoutItemButton : CommonButton
{
    [Part("Filter")] private SceneObject? m_filter;
    [Part("Label_Num")] private Label? m_num;
    [Part("LabelS_Info")] private Label? m_info;
    [Part("Icon")] private Sprite? m_icon;
    [Part("Label_Limit")] private Label? m_limit;

    public override void SetGreyedOut(bool isGreyedOut)
    {
        base.SetGreyedOut(isGreyedOut);
        m_filter?.SetActive(isGreyedOut);
        EnableCollider(!isGreyedOut);
    }

    /// <summary>What is empty stays as the template has it.</summary>
    public void SetButton(string num, string info = "", string sprite = "")
    {
        if (num != "")
            m_num?.Write(num);
        if (info != "")
            m_info?.Write(info);
        if (sprite != "")
            m_icon?.SpriteName = sprite;
    }

    public void SetLimitDate(string text) => m_limit?.Write(text);
}
