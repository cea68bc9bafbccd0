using K7.Api.User;
using K7.Engine.Scene;
using K7.Game;
using K7.Play.Walking;
using static K7.Game.AppScreen;

namespace K7.Play.Regulars;

/// <summary>
/// A sensible player who comes for half an hour a day and buys nothing. He looks at the game's records to make up his mind, but
/// all that he does is done with a finger. The world's numbers are tuned against him.
/// </summary>
/// <param name="play">Plays steps of the script.</param>
internal sealed partial class Regular(Session session, Action<string> play)
{
    private const double Visit = 30 * 60;

    /// <summary>Long frames make the walk quick. A lesson takes some frames for each line, and would drag in those.</summary>
    private const double LongFrame = 1 / 6.0, LessonFrame = 1 / 15.0;

    /// <summary>What puts away a dialog or a staging that has nothing to ask.</summary>
    private const string Onward = "CloseHelp | OK | Close | TouchScreen | TapArea";

    private const string Notice = "CloseHelp | Close | Cancel | Belt | TutorialDialog";

    private readonly Diary _diary = new();

    private static UserObject User => SysUser.Instance;

    private static ScreenType Screen => AppSceneManager.CurrentScreen;

    private Driver Driver => session.Driver;

    /// <summary>The seconds since the game was started.</summary>
    private double Played => Driver.Seconds;

    /// <summary>Lives through the days from today, when he is at home already, up to this one.</summary>
    public void Live(int lastDay)
    {
        session.Stride = LongFrame;
        for (var (first, day) = (session.Clock.Day, session.Clock.Day); day <= lastDay; day++)
        {
            if (day > first)
                play($"day {day}; restart");
            _diary.Open(day, day > first ? WayHome.Take(Driver) : []);
            Driver.Stepped += Watch;
            Spend();
            Driver.Stepped -= Watch;
            _diary.Close(Played);
        }
        if (!User.u_card!.Any(card => KindOf(card).bloom > 0))
            _diary.Complain("no card has bloomed yet");
        _diary.Conclude();
        if (_diary.Complaints is not [])
            throw new WalkFailure(string.Join('\n', _diary.Complaints));
    }

    private void Spend()
    {
        if (_diary.DayOfSlot == 1)
            Array.ForEach(Goal.Running(), LookAt);
        if (_diary.DayOfSlot % 2 == 1)
        {
            TryOut();
            Train();
        }
        Work();
        ReadOn();
        // The daily missions are done after some lessons, and what they bring is of use today.
        RehearseUntil(Visit * 0.6);
        Collect();
        if (!RehearseUntil(Visit - 60))
            _diary.Complain($"nothing is left to do after {Played / 60:0} minutes");
        // What isn't claimed by midnight is lost.
        if (User.u_task_daily?.Any(task => task is { clear_flag: 1, receipt_flag: 0 }) == true)
            Collect();
    }

    /// <summary>Tells whether his strength has lasted.</summary>
    private bool RehearseUntil(double seconds)
    {
        while (Played < seconds)
            if (!Rehearse())
                return false;
        return true;
    }

    private void Watch(double seconds)
    {
        if (Screen == ScreenType.Title_Top)
            throw new WalkFailure("The player was thrown to the title.");
        if (Played > Visit * 1.5)
            throw new WalkFailure("The player goes round in circles.");
        session.Stride = Screen == ScreenType.Acting_Lesson_Game ? LessonFrame : LongFrame;
        _diary.Watch();
    }

    /// <summary>Goes on by the footer, as soon as nothing lies over it.</summary>
    private void GoTo(string place)
    {
        Until(() => CanTap($"CommonFooter* > {place}"), $"{Notice} | OK");
        play($"tap CommonFooter* > {place}; play 1; past-help");
    }

    private void GoHome()
    {
        if (Screen != ScreenType.Mypage_Top)
            GoTo("Home");
        play("screen Mypage_Top; play 1");
        Until(() => Sight.Find("Label_Line") is not null && CanTap("Btn_Prizes"), Notice);
    }

    /// <summary>Taps the first of these things that he can reach, at a calm pace, until something holds.</summary>
    private void Until(Func<bool> isDone, string things, double seconds = 240)
    {
        for (var end = Driver.Seconds + seconds; !isDone(); Driver.Play(0.6))
        {
            if (Driver.Seconds > end)
                throw new WalkFailure($"Tapping \"{things}\" has led nowhere for {seconds} s.");
            if (Sight.FindTouchable(things) is { } thing)
            {
                _diary.PutAway(thing);
                Tap(thing);
            }
        }
    }

    private void Tap(SceneObject thing) => Driver.Tap(Sight.PointOn(thing)!.Value);

    private bool CanTap(string thing)
    {
        Driver.Settle();
        return Sight.FindTouchable(thing) is not null;
    }
}
