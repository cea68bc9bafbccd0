namespace K7.Game;

/// <summary>Content that is a list, with a text for when it is empty. Its owner fills the list.</summary>
public class UIDialogScrollView : MonoAutoHierarchy
{
    [Part] private UIScrollViewCamera? m_scrollViewCamera;
    [Part("Label_Blank")] private Label? m_blankText;

    public UIScrollViewCamera? scrollViewCamera => m_scrollViewCamera;

    /// <summary>Stands in the place of an empty list.</summary>
    public Label? blankText => m_blankText;

    /// <summary>The object on which the lines hang.</summary>
    public SceneObject? linkItem => m_scrollViewCamera?.LinkItem;

    public string TagName { get; set; } = AppTag.Dynamic;

    public void SetBlankText(string? text) => m_blankText?.Write(text);

    public void EnableBlankText(bool enable) => m_blankText?.Object.SetActive(enable);
}
