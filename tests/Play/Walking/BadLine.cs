using System.Collections.Concurrent;
using K7.Engine.Scene;
using K7.Game;
using K7.Server;

namespace K7.Play.Walking;

/// <summary>
/// A line on which one answer in five comes to harm, and a device that dies now and then, both by the dice of a seed. It also
/// does what the player then must: taps Retry where that is offered, and else goes back to the title.
/// </summary>
public sealed class BadLine
{
    private const int OneIn = 5, KillsOneAnswerIn = 25, SecondsBetweenKills = 150, LongestDelay = 8;

    private readonly ConcurrentDictionary<string, Random> _fileDice = [];
    private readonly Session _session;
    private readonly int _seed;
    private readonly Random _answerDice, _dice;
    private volatile TaskCompletionSource<Mishap>? _held;
    private bool _isAnswering;

    /// <param name="seed">With 0 nothing goes wrong, but the dice of game and server fall as with any other.</param>
    public BadLine(Session session, int seed)
    {
        (_session, _seed, _answerDice, _dice) = (session, seed, new Random(seed), new Random(~seed));
        session.Switches.SteadyDice = true;
        session.Switches.Line = seed == 0 ? null : Befall;
    }

    /// <summary>How often each kind of trouble has come.</summary>
    public ConcurrentDictionary<string, int> Troubles { get; } = [];

    private Driver Driver => _session.Driver;

    /// <summary>To be called after every frame.</summary>
    /// <exception cref="Interruption">The script can't go on where it is.</exception>
    public void Meddle()
    {
        if (ApiCommManager.Instance is { isRunningStopwatch: true } requests)
        {
            AwaitAnswer(requests);
            // A job's pay hangs on the game's own dice, which must not tell how often it was begun.
            AppRandom.Shared = new Random(1);
            MayKill(KillsOneAnswerIn, "killed before it read an answer");
        }
        MayKill((int)(SecondsBetweenKills / Driver.FrameSeconds), "killed");
        if (!_isAnswering && (DialogNetworkError.IsActive || DialogResourceError.IsActive))
            AnswerDialog();
    }

    /// <summary>On the server's threads. Files are fetched side by side, in any order, so each has dice of its own.</summary>
    private Task<Mishap> Befall(string path)
    {
        var isFile = !path.StartsWith("api/", StringComparison.Ordinal);
        var dice = isFile
            ? _fileDice.GetOrAdd(path, _ => new(path.Aggregate(_seed, (sum, letter) => sum * 31 + letter)))
            : _answerDice;
        if (dice.Next(OneIn) > 0)
            return Task.FromResult(Mishap.None);
        if (!isFile && dice.Next(2) == 0)
            return (_held = new(TaskCreationOptions.RunContinuationsAsynchronously)).Task;
        var mishap = dice.Next(2) == 0 ? Mishap.Dropped : Mishap.Cut;
        Count($"{(isFile ? "file" : "answer")} {mishap}".ToLowerInvariant());
        return Task.FromResult(mishap);
    }

    /// <summary>
    /// An answer that is held back comes some seconds late, or after the game has given up. The game counts its patience in real
    /// seconds, so it is told here when that ends.
    /// </summary>
    private void AwaitAnswer(ApiCommManager requests)
    {
        while (!Background.Wait(TimeSpan.FromMilliseconds(2)) && _held is null)
        {
        }
        if (Interlocked.Exchange(ref _held, null) is not { } held)
            return;
        var (patience, isTooLate) = (requests.Watchdog, _dice.Next(2) == 0);
        Count(isTooLate ? "answer too late" : "answer late");
        requests.Watchdog = TimeSpan.MaxValue;
        for (var frames = _dice.Next((int)(LongestDelay / Driver.FrameSeconds)); frames > 0; frames--)
            Driver.Game.Frame(Driver.FrameSeconds, isShown: false);
        if (isTooLate)
        {
            requests.Watchdog = TimeSpan.Zero;
            Driver.Game.Frame(0, isShown: false);
        }
        requests.Watchdog = patience;
        held.SetResult(isTooLate ? Mishap.Dropped : Mishap.None);
    }

    private void MayKill(int oneIn, string how)
    {
        if (_seed == 0 || Driver.HasPendingInput || _dice.Next(oneIn) > 0)
            return;
        Background.Wait(TimeSpan.FromMinutes(1));
        Count(how);
        _session.Restart();
        throw new Interruption(how);
    }

    private void AnswerDialog()
    {
        const string Retry = "Dialog*Error > Retry", Top = "Dialog*Error > Top";
        if (Driver.HasPendingInput || Sight.FindTouchable($"{Retry} | {Top}") is null)
            return;
        var canRetry = Sight.Find(Retry) is not null;
        _isAnswering = true;
        try
        {
            Driver.Aside(() =>
            {
                Driver.Tap(canRetry ? Retry : Top);
                Driver.PlayUntil(() => !DialogNetworkError.IsActive && !DialogResourceError.IsActive, 1);
            });
        }
        finally
        {
            _isAnswering = false;
        }
        if (!canRetry)
            throw new Interruption("back to the title");
    }

    private void Count(string trouble) => Troubles.AddOrUpdate(trouble, 1, (_, count) => count + 1);
}
