using Choice = K7.Game.UIDialogFilterScroll.State.Item.Button;
using Group = K7.Game.UIDialogFilterScroll.State.Item;
using Year = K7.Game.Sys.Filter.Year;

namespace K7.Game;

/// <summary>A page's choice of the year in which stories came out, with the dialog in which it is made.</summary>
public sealed class StoryYearFilter
{
    private readonly KeptDialog<UIDialogFilterScroll> _dialog;

    /// <param name="onFilter">Gets what the player chose; the page makes it the <see cref="Selection"/>.</param>
    public StoryYearFilter(Action<List<Enum>> onFilter)
        : this(UIDialog.Window.Middle, () => new(Years(emptyPlaces: 2)), onFilter)
    {
    }

    /// <summary>For a dialog with more to choose.</summary>
    public StoryYearFilter(UIDialog.Window window, Func<UIDialogFilterScroll.State> state, Action<List<Enum>> onFilter) =>
        _dialog = new(() => UIDialogManager.CreateFilterScroll(window,
            SysString.GetStory(FixedStringAppStringStory.ID.St_Dialog_Title04), state(), onFilter, App.UI.Front,
            AppSceneStory.TagName));

    public List<Enum> Selection { get; set; } = [Year.All];

    public Year Chosen => StorySelectUtil.GetFilterYearList(Selection).FirstOrDefault();

    public static string LabelOf(Year year) => year switch
    {
        Year.All => SysString.All,
        Year.y2017 => SysString.Year2017,
        Year.y2018 => SysString.Year2018,
        Year.y2019 => SysString.Year2019,
        _ => "",
    };

    public static Group Years(int emptyPlaces) => new(
        typeof(Year), SysString.GetCommon(FixedStringAppStringCmn.ID.DispCondition), 1, IsMultiPress: false, IsDoublePress: true,
        [Of(Year.y2017), Of(Year.y2018), Of(Year.y2019), .. new Choice?[emptyPlaces], Of(Year.All)]);

    public bool Hides(DateTime published) => Chosen != Year.All && published.Year != (int)Chosen;

    public void In()
    {
        _dialog.Dialog.SetEnumList(Selection);
        _dialog.In();
    }

    private static Choice Of(Year year) => new(year, LabelOf(year), IsAll: year == Year.All);
}
