using Page = K7.Game.AppSceneStory.StoryPageType;
using Text = K7.Game.FixedStringAppStringStory.ID;

namespace K7.Game;

/// <summary>
/// Small things that several pages need: the title bar's texts, opening an episode, taking names and choices apart.
/// </summary>
public static class StorySelectUtil
{
    /// <summary>The first page under the same tab.</summary>
    public static Page GroupPageOf(Page page) => page switch
    {
        Page.Back01 or Page.Back02 => Page.Back01,
        Page.Event01 or Page.Event02 => Page.Event01,
        Page.Mini01 or Page.Mini02 => Page.Mini01,
        Page.Cross or Page.Camp => Page.Cross,
        _ => Page.Main01,
    };

    /// <summary>Gives the title bar a page's texts unless it has them, and tells whose it has now.</summary>
    public static Page SetTitleBar(Page storyPageType, Page currentPageType)
    {
        var page = storyPageType is >= Page.Main01 and <= Page.Camp ? GroupPageOf(storyPageType) : storyPageType;
        if (page == currentPageType)
            return page;
        Text? first = page switch
        {
            Page.Main01 => Text.St_Title01,
            Page.Back01 => Text.St_Title02,
            Page.Mini01 => Text.St_Title04,
            Page.Event01 => Text.St_Title05,
            Page.Cross => Text.St_Title07,
            _ => null,
        };
        // A title's three texts have the numbers after its own.
        if (first is { } title)
            StaticMenu.Instance?.SetTitleBarText(Say(title), Say(title + 1), Say(title + 2), Say(title + 3));
        else
            StaticMenu.Instance?.SetTitleBarText("", "");
        return page;
    }

    /// <param name="onRequestError">Runs when the bookmarks aren't enough.</param>
    public static void RequestEventStoryOpen(int eventStoryId, int eventEpisodeId, Action? onRequestOk, Action? onRequestError) =>
        SysRequestStory.Eventopen(eventStoryId, eventEpisodeId, status => Answer(status, onRequestOk, onRequestError));

    /// <inheritdoc cref="RequestEventStoryOpen"/>
    public static void RequestMiniStoryOpen(
        int programId, int lessonId, int lessonEpisodeId, Action? onRequestOk, Action? onRequestError) =>
        SysRequestStory.StoryLessonOpen(programId, lessonId, lessonEpisodeId,
            status => Answer(status, onRequestOk, onRequestError));

    public static List<Sys.Filter.Year> GetFilterYearList(IEnumerable<Enum> enumList) => [.. enumList.OfType<Sys.Filter.Year>()];

    public static List<Sys.Filter.kBackStageStoryType> GetFilterBackStageList(IEnumerable<Enum> enumList) =>
        [.. enumList.OfType<Sys.Filter.kBackStageStoryType>()];

    /// <summary>One of the lists' texts, with values in its places.</summary>
    public static string Say(Text text, params ReadOnlySpan<object?> values) =>
        values.IsEmpty ? SysString.GetStory(text) : SysString.Format(SysString.GetStory(text), values);

    /// <summary>A line of a text, counted from 0; empty when there are fewer.</summary>
    public static string Line(string text, int line) => text.Split('\n').ElementAtOrDefault(line) ?? "";

    private static void Answer(enStatusCode status, Action? opened, Action? tooFew)
    {
        if (status == enStatusCode.OK)
            opened?.Invoke();
        else if (status == enStatusCode.NotEnoughItem)
            tooFew?.Invoke();
        else
            DialogNetworkError.OpenTop(status);
    }
}
