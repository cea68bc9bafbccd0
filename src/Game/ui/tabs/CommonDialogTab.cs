namespace K7.Game;

/// <summary>The tabs of a dialog. A press turns the tab on and the last one off.</summary>
public class CommonDialogTab : MonoAutoHierarchy
{
    [Part] private CommonDialogTabButton[] m_button = [];

    /// <summary>The tab that was turned on last.</summary>
    public CommonDialogTabButton? currentSelectButton { get; private set; }

    public CommonDialogTabButton[] button => m_button;

    /// <summary>Adds to what a press on the tab does.</summary>
    public void SetDelegate(int index, Action<CommonDialogTabButton.State>? onPress) => At(index)?.SetDelegate(onPress);

    [Obsolete("Does nothing; use SetDelegate.")]
    public void AddDelegate(int index, Action<CommonDialogTabButton.State>? onPress) => App.Assert("AddDelegate is obsolete.");

    public void SelectOneButton(int index)
    {
        if (At(index) is not { } tab)
            return;
        foreach (var other in m_button)
            if (currentSelectButton is null || other == currentSelectButton)
                other.EnableTabColor(false);
        tab.EnableTabColor(true);
        currentSelectButton = tab;
    }

    /// <summary>Shows one tab as on or off and leaves the others alone.</summary>
    public void EnableColor(int index, bool enabled)
    {
        if (At(index) is not { } tab)
            return;
        tab.EnableTabColor(enabled);
        if (enabled)
            currentSelectButton = tab;
    }

    public void SetActive(int index, bool enabled) => At(index)?.Object.SetActive(enabled);

    public void SetLabel(int index, string? label) => At(index)?.SetTabLabel(label);

    protected override void Wake()
    {
        for (var i = 0; i < m_button.Length; i++)
        {
            var index = i;
            m_button[i].SetDelegate(_ => SelectOneButton(index));
        }
    }

    private CommonDialogTabButton? At(int index) => (uint)index < m_button.Length ? m_button[index] : null;
}
