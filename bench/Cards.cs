using System.Diagnostics;
using K7.Engine.Platform;
using K7.Game;
using K7.Play;

namespace K7.Bench;

using FilterData = SortFilterCommon.FilterData;
using OrderType = SortFilterCommon.OrderType;
using SortType = SortFilterCommon.SortType;

/// <summary>
/// A player with 2,000 cards sorts and filters them by every key, and opens the picker over them. Each opening has new icons and
/// new textures, as in a screen that was just entered; the picture files are there already.
/// </summary>
internal static class Cards
{
    private const int Owned = 2000, Rounds = 21, Openings = 7, Frames = 60;
    private const string Tag = "Cards";

    public static void Run()
    {
        using var fresh = new FreshGame();
        // Without a window only the game's own work counts, whatever draws the picture.
        Play("headless", GamePlatform.Headless(), Sort);
        Play("window", GamePlatform.OpenWindow(new WindowOptions { Title = "K7" }));
    }

    private static void Play(string where, GamePlatform platform, Action? first = null)
    {
        using var _ = platform;
        using var driver = new Driver(GameSettings.Current, platform);
        driver.WaitForScreen(AppScreen.ScreenType.Title_Top, 60);
        SysDownload.Scene(Tag);
        Collection.Give(driver, Owned, Tag);
        GC.Collect(); // the world was read a moment ago, which isn't the picker's fault
        first?.Invoke();
        platform.TargetFrameRate = 0; // as many as possible
        Open(driver, where);
    }

    private static void Sort()
    {
        var cards = SysUser.Instance.u_card!.ToList();
        var wide = new FilterData();
        var narrow = new FilterData
        {
            filterTypeAttrList = [SortFilterCommon.FilterTypeAttr.Co, SortFilterCommon.FilterTypeAttr.Sr],
            filterTypeRarityList = [SortFilterCommon.FilterTypeRarity.SR, SortFilterCommon.FilterTypeRarity.SSR],
        };
        foreach (var key in Enum.GetValues<SortType>())
            Console.WriteLine($"{key}: {Time(key, wide):0.00} ms, filtered {Time(key, narrow):0.00} ms");

        double Time(SortType key, FilterData filter)
        {
            var times = new double[Rounds];
            for (var round = -Rounds; round < Rounds; round++)
            {
                var start = Stopwatch.GetTimestamp();
                CardSortFilterManager.SortFilter(cards, OrderType.Descending, key, filter, null, false);
                if (round >= 0)
                    times[round] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }
            Array.Sort(times);
            return times[Rounds / 2];
        }
    }

    private static void Open(Driver driver, string where)
    {
        for (var opening = 1; opening <= Openings; opening++)
        {
            var picker = UIDialogManager.CreateSelectActor(null, null, App.UI.Front, Tag);
            driver.Rest();
            var frames = new List<double>();
            Frame(() => picker.In(2, Sys.UnitType.Lesson, 1));
            while (!picker.IsActive || frames.Count < Frames)
                Frame(null);
            frames.Sort();
            Console.WriteLine($"picker, {where}, opening {opening}: longest frame {frames[^1]:0.0} ms, the middle one " +
                $"{frames[frames.Count / 2]:0.0} ms");
            picker.Out();
            driver.Rest();
            picker.Object.Destroy();
            driver.Rest();

            void Frame(Action? before)
            {
                var start = Stopwatch.GetTimestamp();
                before?.Invoke();
                driver.Game.Frame(1 / 60.0);
                frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }
    }
}
