namespace K7.Game;

/// <summary>Lets the player choose by groups of buttons. OK hands back all that is chosen.</summary>
public sealed class UIDialogFilterScroll : UIDialog
{
    private UIDialogFilterScrollMain? m_main;

    private UIDialogFilterScrollMain? Main => m_main ??= ui?.GetComponent<UIDialogFilterScrollMain>();

    public void Init(Window size, State state, string? tagName) => Main?.Init(size, state, tagName);

    /// <summary>Shows this choice, for instance the one in force after the player has cancelled.</summary>
    public void SetEnumList(IReadOnlyCollection<Enum> list) => Main?.SetEnumList(list);

    /// <summary>What is chosen, group after group.</summary>
    public List<Enum> GetEnumList() => Main?.GetEnumList() ?? [];

    /// <summary>What there is to choose from.</summary>
    public sealed record State(params State.Item[] GetItems)
    {
        /// <summary>A group with its title. A missing button leaves its place empty.</summary>
        /// <param name="GetRowLength">1 or 2: how many rows of buttons the group has.</param>
        /// <param name="IsMultiPress">Several may be on at once.</param>
        /// <param name="IsDoublePress">Where only one is on, pressing it again turns it off.</param>
        public sealed record Item(
            Type EnumType, string GetTitleString, int GetRowLength, bool IsMultiPress, bool IsDoublePress,
            params Item.Button?[] GetButtons)
        {
            /// <summary>The enumeration whose values the buttons stand for.</summary>
            public new Type GetType => EnumType;

            /// <param name="IsAll">Stands for no filter.</param>
            /// <param name="IsSelectAll">Stands for every choice.</param>
            public sealed record Button(Enum GetEnumType, string GetButtonString, bool IsAll = false, bool IsSelectAll = false);
        }
    }
}
