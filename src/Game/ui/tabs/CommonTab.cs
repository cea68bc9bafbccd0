namespace K7.Game;

/// <summary>The tabs of a screen. A press turns the tab on and the last one off; greyed-out ones stay as they are.</summary>
public class CommonTab : CommonAnimatorObject
{
    [Part] private CommonTabButton[] m_button = [];
    [Part] private Grid? m_grid;

    /// <summary>The tab that was turned on last.</summary>
    public CommonTabButton? CurrentSelectButton { get; private set; }

    public CommonTabButton[] Button => m_button;

    public Grid? Grid => m_grid;

    /// <summary>Adds to what a press on the tab does.</summary>
    public void SetDelegate(int index, Action<CommonTabButton.State>? onPress) => At(index)?.SetDelegate(onPress);

    [Obsolete("Does nothing; use SetDelegate.")]
    public void AddDelegate(int index, Action<CommonTabButton.State>? onPress) => App.Assert("AddDelegate is obsolete.");

    public void SelectOneButton(int index)
    {
        if (At(index) is not { CurrentState: not CommonTabButton.State.GreyedOut } tab)
            return;
        foreach (var other in m_button)
            if (other != tab && (CurrentSelectButton is null || other == CurrentSelectButton))
                other.EnableTabColor(false);
        tab.EnableTabColor(true);
        CurrentSelectButton = tab;
    }

    /// <summary>Shows one tab as on or off and leaves the others alone.</summary>
    public void EnableColor(int index, bool enabled)
    {
        if (At(index) is not { } tab)
            return;
        tab.EnableTabColor(enabled);
        if (enabled)
            CurrentSelectButton = tab;
    }

    public void SetActive(int index, bool enabled) => At(index)?.Object.SetActive(enabled);

    public void SetGreyedOut(int index, bool isGreyedOut) => At(index)?.SetGreyedOut(isGreyedOut);

    public void EnableCollider(int index, bool enabled) => At(index)?.EnableCollider(enabled);

    public void PopSetActive(int index, bool enabled) => At(index)?.SetActivePop(enabled);

    public void PopSetNum(int index, int num) => At(index)?.SetPopNum(num);

    /// <summary>Closes the gaps after tabs were hidden.</summary>
    public void Reposition() => m_grid?.LayOut();

    protected override void Wake()
    {
        for (var i = 0; i < m_button.Length; i++)
        {
            var index = i;
            m_button[i].SetDelegate(_ => SelectOneButton(index));
        }
    }

    private CommonTabButton? At(int index) => (uint)index < m_button.Length ? m_button[index] : null;
}
