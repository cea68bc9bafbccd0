namespace K7.Game;

/// <summary>How close the player is to a member: a heart for every hundred, and the numbers.</summary>
public sealed class ClosenessHearts : MonoAutoHierarchy
{
    [Part("Heart_#")] private Sprite[] m_gauges = [];
    [Part("HeartBase_#")] private Sprite[] m_bases = [];
    [Part("Label_Closeness")] private Label m_number = null!;

    public ClosenessHearts() => IsResting = true;

    /// <param name="init">Whether to show as many hearts as the maximum allows.</param>
    public void Show(int closeness, int max, bool init)
    {
        SysUser.SetIntimacy(closeness, max, m_gauges[0], m_gauges[1], m_gauges[2], m_bases[0], m_bases[1], m_bases[2], init);
        m_number.Text = $"{closeness}/{max}";
    }
}
