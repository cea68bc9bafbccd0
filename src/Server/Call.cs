using K7.Server.Events;
using K7.Server.Friend;
using K7.Server.Http;
using K7.Server.Players;
using K7.Server.Store;
using K7.Server.World;

namespace K7.Server;

/// <summary>One request being served: who asks, when, and in which world.</summary>
internal sealed class Call(ServerContext server, RequestHeaders headers, DateTime now, PlayerState? player)
{
    public ServerContext Server => server;

    public RequestHeaders Headers => headers;

    public GameWorld World => server.World;

    /// <summary>The tables as they stand for this player now: events have their dates in them.</summary>
    public MasterObject Master =>
        Player?.User.in_date is null ? World.Master : field ??= DatedTables.Of(World.Master, Events, Now);

    /// <summary>The player's calendar of events.</summary>
    public EventCalendar Events => new(Rules.events, ServerClock.Parse(User.in_date) ?? now, now);

    public WorldRules Rules => server.World.Rules;

    public DateTime Now => now;

    /// <summary>The date as yyyyMMdd.</summary>
    public int Today => DayNumber(now);

    /// <summary>Who plays on the device; null when nobody has registered there.</summary>
    public PlayerState? Player { get; set; } = player;

    public UserObject User => (Player ?? throw new Refusal(enStatusCode.RequiredPlayerInfo)).User;

    public UStatusObject Status => User.u_status ??= new();

    public HiddenState Hidden => (Player ?? throw new Refusal(enStatusCode.RequiredPlayerInfo)).Hidden;

    /// <summary>With a seed, what a player throws follows from it and from how often they have thrown before.</summary>
    public Dice Dice => field ??= new Dice(
        server.Settings.Switches.DiceSeed is { } seed ? new Random(seed * 100_003 + NextThrow()) : Random.Shared,
        server.Settings.Switches.Luck);

    /// <summary>How the player stands to others.</summary>
    public Ties Ties => field ??= new Ties(this);

    /// <summary>Changes to the database beside the player's own records.</summary>
    public List<Statement> Changes { get; } = [];

    private int NextThrow() => server.Settings.Switches.SteadyDice
        ? Status.coin + (int)Hidden.last_card_no + (Hidden.lesson?.turn ?? 0)
        : Hidden.dice_throws++;

    /// <summary>Forgets all that the request has changed, and still answers it.</summary>
    public void Discard()
    {
        Player = null;
        Changes.Clear();
    }

    public static int DayNumber(DateTime date) => date.Year * 10_000 + date.Month * 100 + date.Day;
}
