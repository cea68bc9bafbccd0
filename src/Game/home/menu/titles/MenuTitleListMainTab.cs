namespace K7.Game;

/// <summary>The tabs for the titles of every day and for those of events.</summary>
public sealed class MenuTitleListMainTab : CommonTab
{
    public enum kTab
    {
        Main,
        Event,
    }

    public Sys.TitleType titleType { get; private set; } = Sys.TitleType.Main;

    public bool IsMainTab => titleType == Sys.TitleType.Main;

    public bool IsEventTab => titleType == Sys.TitleType.Event;

    public void Init()
    {
        changeMain();
        SelectOneButton((int)kTab.Main);
    }

    /// <param name="changed">Not for a tap on the tab that is on.</param>
    public void OnChange(Action changed)
    {
        foreach (var type in MenuTitleListMainList.Kinds)
            getTab(type).SetDelegate(_ =>
            {
                if (Change(type))
                    changed();
            });
    }

    public CommonTabButton getTab(Sys.TitleType type) => Button[(int)(type == Sys.TitleType.Event ? kTab.Event : kTab.Main)];

    public bool changeMain() => Change(Sys.TitleType.Main);

    public bool changeEvent() => Change(Sys.TitleType.Event);

    /// <returns>False if it was on already.</returns>
    private bool Change(Sys.TitleType type)
    {
        var isOther = titleType != type;
        titleType = type;
        return isOther;
    }
}
