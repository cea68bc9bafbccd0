using K7.Engine.Scene;
using K7.Game;
using K7.Play.Walking;

namespace K7.Play.Regulars;

/// <summary>Writes a line for each of the regular's days, from which the balance can be read, and notes what is off.</summary>
internal sealed class Diary
{
    public const int SlotDays = 4;

    /// <summary>How many taps the way home may take, and how many windows may follow a lesson or an act: once, and as a rule.</summary>
    private const int MostTapsHome = 8, MostWindows = 4, UsualWindows = 2;

    /// <summary>After how many days at most the main story goes on, up to its end.</summary>
    private const int MostDaysBetweenEpisodes = 4;

    private readonly List<(long Power, long Need)> _acts = [];
    private readonly List<string> _windows = [];
    private int _day, _lessons, _lp, _sp, _lpUsed, _spUsed, _tapsHome, _mostWindows, _stagings, _longOnes, _lastRead;

    public List<string> Complaints { get; } = [];

    /// <summary>From 1 to 4.</summary>
    public int DayOfSlot => (_day - 1) % SlotDays + 1;

    /// <summary>Acts that were called off, most of them as they asked more than the SP at hand could bring.</summary>
    public int GivenUp { get; set; }

    private static Api.User.UStatusObject Status => SysUser.Instance.u_status!;

    /// <param name="wayHome">What he has tapped away on it.</param>
    public void Open(int day, IReadOnlyList<string> wayHome)
    {
        if (_day == 0)
        {
            Console.WriteLine("day home told min rank lessons  LP acts off  SP   unit hardest food honey  gems   coins read events");
            _lastRead = day;
        }
        (_day, _lessons, _lp, _sp) = (day, Status.play_lesson_count, Status.lp, Status.sp);
        (_lpUsed, _spUsed, GivenUp, _tapsHome, _mostWindows) = (0, 0, 0, wayHome.Count, 0);
        _acts.Clear();
        if (_tapsHome > MostTapsHome)
            Complain($"the way home takes {_tapsHome} taps: {string.Join(", ", wayHome)}");
    }

    /// <summary>To be called after every frame.</summary>
    public void Watch()
    {
        (_lpUsed, _spUsed) = (_lpUsed + Math.Max(0, _lp - Status.lp), _spUsed + Math.Max(0, _sp - Status.sp));
        (_lp, _sp) = (Status.lp, Status.sp);
    }

    /// <summary>To be called before a tap that only puts something away.</summary>
    public void PutAway(SceneObject thing)
    {
        if (thing.GetComponentInSelfOrParent<UIDialog>() is not null)
            _windows.Add(WayHome.WindowOf(thing));
    }

    /// <summary>To be called before a lesson or an act.</summary>
    public void BeginStaging() => _windows.Clear();

    public void EndStaging()
    {
        _mostWindows = Math.Max(_mostWindows, _windows.Count);
        _stagings++;
        _longOnes += _windows.Count > UsualWindows ? 1 : 0;
        if (_windows.Count > MostWindows)
            Complain($"{_windows.Count} windows followed each other: {string.Join(", ", _windows)}");
    }

    /// <summary>To be called for each episode of the main story.</summary>
    public void Read()
    {
        AskForStory(_day);
        _lastRead = _day;
    }

    /// <summary>To be called when all days are over.</summary>
    public void Conclude()
    {
        if (_longOnes * 10 > _stagings)
            Complain($"more than {UsualWindows} windows have followed {_longOnes} of {_stagings} lessons and acts");
        // It can't go on before tomorrow, unless he has read it all.
        if (SysUser.Instance.u_story_episode!.Count(episode => episode.read_flag == 1)
            < SysRequest.Store.masterData.m_story_episode!.Length)
            AskForStory(_day + 1);
    }

    /// <param name="power">What the cast scores without a boost.</param>
    public void Met(long power, long need) => _acts.Add((power, need));

    public void Complain(string what) => Complaints.Add($"Day {_day}: {what}.");

    public void Close(double seconds)
    {
        var (goals, acts) = (Goal.Running(), _acts.DefaultIfEmpty());
        Console.WriteLine($"{_day,3} {_tapsHome,4} {_mostWindows,4} {seconds / 60,3:0} {Status.player_rank,4} "
            + $"{Status.play_lesson_count - _lessons,7} {_lpUsed,3} {_acts.Count,4} {GivenUp,3} {_spUsed,3} {acts.Average(act => act.Power),6:0} "
            + $"{acts.Max(act => act.Need),7} {Pantry.Buns,4} {Pantry.Honey,5} {SysUser.DiamondCount,5} {Status.coin,7} "
            + $"{SysUser.Instance.u_story_episode!.Count(episode => episode.read_flag == 1),4} "
            + string.Join(", ", goals.Select(goal => $"{goal.Id}: {goal.Points} ({Math.Floor(goal.Progress * 100)}%)")));
        if (DayOfSlot == 1 && goals.All(goal => goal.IsReached))
            Complain("the events have nothing left to give");
        foreach (var goal in goals.Where(goal => DayOfSlot == SlotDays && !goal.IsReached))
            Complain($"event {goal.Id} ends before its last reward");
    }

    private void AskForStory(int nextDay)
    {
        if (nextDay - _lastRead > MostDaysBetweenEpisodes)
            Complain($"the main story was silent for {nextDay - _lastRead} days");
    }
}
