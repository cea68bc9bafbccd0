namespace K7.Game;

/// <summary>Buttons of which exactly one is on. They count from 0, in the template's order.</summary>
public sealed class ChoiceRow : MonoAutoHierarchy
{
    [Part] private CommonSortButton[] m_buttons = [];

    public ChoiceRow() => IsResting = true;

    public int Chosen { get; private set; }

    public void Choose(int index)
    {
        Chosen = index;
        foreach (var (i, button) in m_buttons.Index())
            button.EnableButtonColor(i == index);
    }

    protected override void Wake()
    {
        foreach (var (i, button) in m_buttons.Index())
            button.SetDelegate(_ => Choose(i));
    }
}
