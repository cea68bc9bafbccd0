namespace K7.Game;

/// <summary>A button on a panel, with what it costs. Greyed out, it takes no touches.</summary>
public sealed class ScoutItemButton : CommonButton
{
    [Authored] private SceneObject? m_filter;
    [Authored] private Label? m_num;
    [Authored] private Label? m_info;
    [Authored] private Sprite? m_icon;
    [Authored] private Label? m_limit;

    public override void Reset()
    {
        base.Reset();
        m_filter = Object.FindDeep("Filter");
        setHierarchy(ref m_num, "Label_Num", true);
        setHierarchy(ref m_info, "LabelS_Info", true);
        setHierarchy(ref m_icon, "Icon", true);
        setHierarchy(ref m_limit, "Label_Limit", true);
    }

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
