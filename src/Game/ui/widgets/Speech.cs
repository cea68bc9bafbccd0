namespace K7.Game;

/// <summary>A balloon with a line and the name of who says it. It pops up anew with each line.</summary>
public sealed class Speech : MonoAutoHierarchy
{
    [Part("Label_Balloon")] private Label m_text = null!;
    [Part("Label_Name")] private Label m_name = null!;
    [Part] private Animator m_anime = null!;

    public Speech() => IsResting = true;

    /// <param name="name">Without one the name's plate is hidden.</param>
    public void Say(string text, string name = "")
    {
        (m_text.Text, m_name.Text) = (text, name);
        m_name.Object.Parent!.SetActive(name != "");
        m_anime.Play("Pop");
    }
}
