namespace K7.Game;

/// <summary>
/// A dialog that asks for one of three. Every opening begins with what is in force, and only OK tells the answer.
/// </summary>
public sealed class ThreeChoices<T> where T : struct, Enum
{
    private readonly UIDialog m_dialog;
    private readonly SortButtonContent.ButtonGrid m_grid;
    private readonly T[] m_choices;
    private Action<T>? m_chosen;
    private T m_pending;

    public ThreeChoices(string title, FixedStringAppStringCmn.ID heading, T[] choices, Func<T, string> nameOf, string tagName)
    {
        m_dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.None, title, SysPath.Prefab.UI.Dialog.Path_DialogContM_FilterBtn6,
            UIDialog.Button.S_Ne_Po, SysString.Cancel, _ => m_dialog!.Out(), SysString.OK, _ => Confirm(), App.UI.Front, tagName);
        var content = m_dialog.ui!.GetComponent<UIDialogSortBtn6Item>()!;
        content.Label.Write(SysString.GetCommon(heading));
        (m_grid, m_choices) = (content.grid, choices);
        foreach (var button in m_grid.button.Skip(choices.Length))
            button.Enable(false);
        foreach (var (button, choice) in m_grid.button.Zip(choices))
            button.Set(nameOf(choice));
    }

    public void In(T current, Action<T> chosen)
    {
        m_chosen = chosen;
        m_dialog.In();
        // The buttons bring a rule of their own when they are first shown.
        foreach (var (button, choice) in m_grid.button.Zip(m_choices))
            button.SetDelegate(() => Light(choice));
        Light(current);
    }

    private void Light(T choice)
    {
        m_pending = choice;
        m_grid.AllBtnSpriteOff();
        m_grid.button[Array.IndexOf(m_choices, choice)].SpriteOn(true);
    }

    private void Confirm() => m_dialog.Out(_ => m_chosen?.Invoke(m_pending));
}
