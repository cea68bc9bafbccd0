namespace K7.Game;

/// <summary>Content with any number of titled grids of buttons, each under a name of its own.</summary>
public sealed class UIDialogSortPrefab : SortButtonContent
{
    [Authored] public Category[] m_category = [];

    /// <summary>For the dialog, to note which buttons are lit.</summary>
    public List<int> m_onSpriteList = [];

    public override void Reset() => m_category =
    [
        .. Object.GetComponentsInChildren<CommonFilterButtons>(includeInactive: true).Select(group => new Category
        {
            m_label = TitleOf(group.Object.Name),
            m_listButton = GridOf(group.Object.Name),
        }),
    ];

    [Authored]
    public sealed class Category
    {
        public Label m_label = null!;
        public ButtonGrid m_listButton = null!;
    }
}
