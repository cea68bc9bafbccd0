namespace K7.Game;

/// <summary>
/// A group of filter buttons that keeps itself consistent. It may have a button for "no filter" and one for "all of them",
/// to which it changes by itself when the ordinary choices become all off or all on.
/// </summary>
public class CommonFilterButtons : MonoAutoHierarchy
{
    [Part] private CommonLabelObject? m_label;
    [Part] private CommonFilterButton[] m_button = [];
    [Part] private Grid? m_grid;
    private bool m_isMultiPress;
    private bool m_isDoublePress;

    public CommonFilterButton[] Button => m_button;

    public CommonFilterButton? AllButton { get; private set; }

    public CommonFilterButton? SelectAllButton { get; private set; }

    /// <summary>The button that the group turned on last.</summary>
    public CommonFilterButton? SelectedButton { get; private set; }

    /// <summary>Several buttons may be on at once.</summary>
    public void SetMultiPress(bool isMultiPress) => m_isMultiPress = isMultiPress;

    /// <summary>Where only one is on, pressing it again turns it off.</summary>
    public void SetDoublePress(bool isDoublePress) => m_isDoublePress = isDoublePress;

    public void SetTitle(string title) => m_label?.SetLabel(title);

    /// <summary>Takes the place of the group's own rule for one button.</summary>
    public void SetDelegate(int index, Action<CommonSortButton.State>? onPress) => At(index)?.SetDelegate(onPress);

    [Obsolete("Does nothing; use SetDelegate.")]
    public void AddDelegate(int index, Action<CommonSortButton.State>? onPress) => App.Assert("AddDelegate is obsolete.");

    public void SetActive(int index, bool enabled) => At(index)?.Object.SetActive(enabled);

    public void SetGreyedOut(int index, bool isGreyedOut) => At(index)?.SetGreyedOut(isGreyedOut);

    public void EnableCollider(int index, bool enabled) => At(index)?.EnableCollider(enabled);

    public void SetButtonLabel(int index, string text) => At(index)?.SetLabel(text);

    public void SetEnum(int index, Enum? value)
    {
        if (At(index) is { } button)
            button.EnumType = value;
    }

    public void SetAllFlag(int index)
    {
        if (At(index) is not { } button)
            return;
        button.IsAll = true;
        AllButton = button;
    }

    public void SetSelectAllFlag(int index)
    {
        if (At(index) is not { } button)
            return;
        button.IsSelectAll = true;
        SelectAllButton = button;
    }

    public void EnableColor(int index, bool enabled)
    {
        if (At(index) is not { } button)
            return;
        button.EnableButtonColor(enabled);
        if (enabled)
            SelectedButton = button;
    }

    /// <summary>Places the buttons that are shown.</summary>
    public void LayOut() => m_grid?.LayOut();

    /// <summary>What is chosen, in the order of the buttons.</summary>
    public List<Enum> GetEnumList()
    {
        var chosen = new List<Enum>();
        foreach (var button in m_button)
            if (button is { IsOn: true, EnumType: { } value })
                chosen.Add(value);
        return chosen;
    }

    public void SetEnumList(IReadOnlyCollection<Enum> chosen)
    {
        for (var i = 0; i < m_button.Length; i++)
            EnableColor(i, m_button[i].EnumType is { } value && chosen.Contains(value));
    }

    /// <summary>A press where only one choice may be on.</summary>
    public void SelectOneButton(int index)
    {
        if (At(index) is not { CurrentState: not CommonSortButton.State.GreyedOut } button)
            return;
        if (!m_isDoublePress || !button.IsOn)
        {
            AllOff();
            TurnOn(button);
            return;
        }
        button.EnableButtonColor(false);
        TurnOn(AllButton);
    }

    /// <summary>A press where several choices may be on.</summary>
    public void SelectButton(int index)
    {
        if (At(index) is not { CurrentState: not CommonSortButton.State.GreyedOut } button)
            return;
        if (!button.IsAll)
            AllButton?.EnableButtonColor(false);
        if (!button.IsSelectAll)
            SelectAllButton?.EnableButtonColor(false);
        if (button.IsOn)
        {
            button.EnableButtonColor(false);
        }
        else
        {
            if (!button.IsChoice)
                AllOff();
            TurnOn(button);
        }
        if (AllButton is not null && SelectAllButton is not null)
            CheckConsistencyAllSelect();
        else
            CheckConsistency();
    }

    protected override void Wake()
    {
        for (var i = 0; i < m_button.Length; i++)
        {
            var index = i;
            m_button[i].SetDelegate(_ =>
            {
                if (m_isMultiPress)
                    SelectButton(index);
                else
                    SelectOneButton(index);
            });
        }
    }

    /// <summary>With all choices on there is as little filtered as with none: the group shows "no filter".</summary>
    private void CheckConsistency()
    {
        var (slots, on) = Count(button => button.IsOn);
        if (on + 1 >= slots)
        {
            AllOff();
            TurnOn(AllButton);
        }
        else if (on == 0)
        {
            TurnOn(AllButton);
        }
    }

    private void CheckConsistencyAllSelect()
    {
        if (AllButton!.IsOn || SelectAllButton!.IsOn)
            return;
        var (slots, on) = Count(button => button.IsOn && button.IsChoice);
        if (on + 2 >= slots)
        {
            AllOff();
            TurnOn(SelectAllButton);
        }
        else if (on == 0)
        {
            TurnOn(AllButton);
        }
    }

    private (int Slots, int Matching) Count(Func<CommonFilterButton, bool> matches)
    {
        var (slots, matching) = (0, 0);
        foreach (var button in m_button)
        {
            if (button.IsActive)
                slots++;
            if (matches(button))
                matching++;
        }
        return (slots, matching);
    }

    private void AllOff()
    {
        foreach (var button in m_button)
            button.EnableButtonColor(false);
    }

    private void TurnOn(CommonFilterButton? button)
    {
        if (button is null)
            return;
        button.EnableButtonColor(true);
        SelectedButton = button;
    }

    private CommonFilterButton? At(int index) => (uint)index < m_button.Length ? m_button[index] : null;
}
