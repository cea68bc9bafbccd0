namespace K7.Game;

/// <summary>Content with any number of titled grids of buttons, in Category_1, Category_2 and so on.</summary>
public sealed class UIDialogSortPrefab : SortButtonContent
{
    [Part("Category_#")] public Category[] m_category = [];

    /// <summary>For the dialog, to note which buttons are lit.</summary>
    public List<int> m_onSpriteList = [];

    [Authored]
    public sealed class Category
    {
        [Part] public Label m_label = null!;
        [Part] public ButtonGrid m_listButton = null!;
    }
}
