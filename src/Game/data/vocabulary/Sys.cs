using System.Runtime.InteropServices;
using TovarLib;

namespace K7.Game;

/// <summary>
/// What the whole game speaks in: its limits, its numbered things and kinds of things, and the small questions about them
/// that every screen asks. Values that travel to the server or lie in its tables keep their numbers.
/// </summary>
public static partial class Sys
{
    /// <summary>Cards that the player can hold more after each extension.</summary>
    public const int AddCardListCount = 5;

    public const int DiamondCountMax = 99999;
    public const int BloomCountMax = 2;
    public const int SpecialtrainingMax = 3;

    /// <summary>An ad-lib skill begins at level 1 and rises with every special training.</summary>
    public const int AdlibSkillLevelMax = SpecialtrainingMax + 1;

    public const int StarSkillLevelMax = 10;
    public const int DeckLeaderIndex = 0;

    /// <summary>The lesson of the tutorial, which no list of lessons shows.</summary>
    public const int Tutorial_program_id = 1;
    public const int Tutorial_lesson_id = 100;

    /// <summary>Friend points of an act that a friend takes part in.</summary>
    public const int DigestFriendPoint = 10;

    public const int MaxRewardItemNum = 2;

    /// <summary>The most that one draw from an event's box costs, and several at once.</summary>
    public const int DudiduvOnceConsumeLimitPoint = PrizeBoxes.MostForOne;
    public const int DudiduvMultiConsumeLimitPoint = PrizeBoxes.MostForSeveral;

    public const int EventPointReward_MaxEventPoint = 999999999;

    /// <summary>From this rank on story experience opens the main story, and no longer the rank.</summary>
    public const int MaxRankFor1stStory = 55;

    /// <summary>The game server's own pages stand in for these.</summary>
    public const string MailAddress = "";
    public const string PaymentServiceUrl = "";
    public const string SpecifiedCommercialTransactionsLawUrl = "";

    public const int LpRecoveryTime = AppUser.LpRecoveryTime;
    public const int SpRecoveryTime = AppUser.SpRecoveryTime;
    public const int SpMaxNum = AppUser.SpMaxNum;

    /// <summary>The day on which the game's own years begin.</summary>
    public static readonly DateTime AppYearDate = new(2019, 10, 23);

    /// <summary>How far the room for cards can be extended in all.</summary>
    public static int CardListCountMax => ApiCommManager.Instance?.DataStoreReader.lowData?.user?.card_max_extension ?? 500;

    /// <summary>The way that led to the current screen, for error reports.</summary>
    public static string GetLastScene => "[LastScreen]" + string.Join("->", AppSceneManager.ScreenList ?? []);

    /// <summary>A note to the developer, under a title if it has one. The console shows no colours.</summary>
    public static void Log(
        string log, string? color = null, string? title = null, App.kLogLevel logLevel = App.kLogLevel.Debug) =>
        App.Log(Titled(log, title), logLevel);

    /// <summary>Tells the developer of what should never be; the game goes on.</summary>
    public static void Assert(bool ret, string log, string color, string? title = null)
    {
        if (!ret)
            Assert(log, color, title);
    }

    public static void Assert(string log, string color, string? title = null) =>
        App.Assert($"<color={color}>{Titled(log, title)} </color> ");

    private static string Titled(string log, string? title) => title is null ? log : $" [{title}] {log}";

    /// <summary>A desktop window lies; it never stands.</summary>
    public static bool IsPortrait => false;

    /// <summary>The row with the key, out of rows that ascend by it and are handed out by index. Keys begin at 1.</summary>
    public static T? GetBinarySearch<T>(long key, int length, Func<int, T> getInstanceFunc, Func<T, long> getID)
        where T : class =>
        Search(key, length, getInstanceFunc, static (rowAt, index) => rowAt(index), getID);

    /// <summary>The same for rows that lie in an array or a list. Allocates nothing.</summary>
    public static T? GetBinarySearch<T>(long key, ReadOnlySpan<T> rows, Func<T, long> getID) where T : class =>
        Search(key, rows.Length, rows, static (all, index) => all[index], getID);

    private static T? Search<T, TRows>(long key, int length, TRows rows, Func<TRows, int, T> rowAt, Func<T, long> getID)
        where T : class
        where TRows : allows ref struct
    {
        if (key <= 0)
            return null;
        for (int lo = 0, hi = length - 1; lo <= hi;)
        {
            var mid = lo + (hi - lo) / 2;
            var row = rowAt(rows, mid);
            var id = getID(row);
            if (id == key)
                return row;
            if (id < key)
                lo = mid + 1;
            else
                hi = mid - 1;
        }
        return null;
    }

    /// <inheritdoc cref="GetBinarySearch{T}(long, ReadOnlySpan{T}, Func{T, long})"/>
    public static T? GetBinarySearch<T>(long key, List<T>? rows, Func<T, long> getID) where T : class =>
        GetBinarySearch(key, CollectionsMarshal.AsSpan(rows), getID);

    /// <summary>Whether the server's clock is past the date. One that isn't given is past.</summary>
    public static bool IsOverDate(string? limitDateString) =>
        string.IsNullOrEmpty(limitDateString) || IsOverDate(SysRequest.StringToDate(limitDateString));

    public static bool IsOverDate(DateTime limitDate) => AppUser.Date > limitDate;

    /// <summary>The year of the game in which the date lies: 1 from its first day on.</summary>
    public static int GetYearCount(DateTime targetDate)
    {
        var years = targetDate.Year - AppYearDate.Year;
        var isPastJubilee = (targetDate.Month, targetDate.Day).CompareTo((AppYearDate.Month, AppYearDate.Day)) >= 0;
        return isPastJubilee ? years + 1 : years;
    }

    /// <summary>The last part of the story that any card belongs to.</summary>
    public static int GetMaxAct()
    {
        var last = 1;
        foreach (var card in SysMaster.Instance.m_card ?? [])
            last = Math.Max(last, card.section_id);
        return last;
    }

    public static List<int> GetActList() => [.. Enumerable.Range(1, GetMaxAct())];

    /// <summary>
    /// The text that a template gave a label, for screens that fill it with numbers; from now on the label is theirs. Nothing
    /// when the template gave none.
    /// </summary>
    public static string? GetFixedString(Label label)
    {
        if (label.GetComponent<FixedStringTagForUILabel>() is not { } tag)
            return null;
        tag.Enabled = false;
        return tag.Text;
    }

    /// <inheritdoc cref="GetFixedString(Label)"/>
    public static string? GetFixedString(Label label, params ReadOnlySpan<object?> args) =>
        GetFixedString(label) is { } text ? SysString.Format(text, args) : null;
}
