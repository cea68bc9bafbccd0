using K7.Server.Events;
using K7.Server.World;

namespace K7.Server.Acts;

/// <summary>
/// An act with the player's row for it. Performances, etudes and outings have three tables with much the same in them; this is
/// what they have in common, so that their rules are written once.
/// </summary>
internal abstract class Act(Call call, int programId, int number)
{
    public int ProgramId => programId;

    public int Number => number;

    protected Call Call => call;

    public ActRule Rule => Array.Find(call.Rules.acts.each ?? [], rule => rule.program_id == programId && rule.number == number)
        ?? new();

    public MEventObject? Event => EventRuns.OfProgram(call, programId);

    /// <summary>The revivals share a program, and only the chosen one's acts can be played.</summary>
    public bool IsOnOffer => Event?.Traits.IsRevival != true || number / 10 == Event.event_id;

    /// <summary>Whether it comes up after a clear, not in lessons.</summary>
    public virtual bool IsEmergency => false;

    /// <summary>Whether it stays on show, whatever is played.</summary>
    public virtual bool IsStanding => false;

    /// <summary>The team whose members bring more.</summary>
    public virtual int? Team => null;

    public int LastLevel => Levels.Last + (HasMoreLevels ? Levels.More ?? 0 : 0);

    public bool IsOnShow => Showing == 1 && !(ServerClock.Parse(Until) < call.Now);

    public abstract ref int Showing { get; }

    public abstract ref int Attribute { get; }

    public abstract ref int Level { get; }

    public abstract ref uint Need { get; }

    public abstract ref string? Until { get; }

    /// <summary>The points that earlier tries have given at this level.</summary>
    public virtual uint Given { get => 0; set { } }

    /// <summary>The spot of an outing that it is bound to.</summary>
    public virtual int? Spot { get => null; set { } }

    /// <summary>The last level, and how many more an event can open.</summary>
    protected abstract (int Last, int? More) Levels { get; }

    private bool HasMoreLevels => call.User.u_event?.Any(row =>
        row.event_id == Event?.event_id && row.add_performance_level_flag == 1) == true;

    /// <summary>A program's acts. The player has a row for each afterwards.</summary>
    public static Act[] All(Call call, int programId)
    {
        var master = call.Master;
        Act[] acts =
        [
            .. from row in master.m_program_performance ?? [] where row.program_id == programId select new Performance(call, row),
            .. from row in master.m_program_etude ?? [] where row.program_id == programId select new Etude(call, row),
            .. from row in master.m_program_outing ?? [] where row.program_id == programId select new Outing(call, row),
        ];
        foreach (var act in acts)
        {
            if (act.Level == 0)
                act.Attribute = 1 + (programId + act.Number) % 3;
            // An update may have taken the level away that the player had reached.
            if (act.Level == 0 || act.Level > act.LastLevel)
                act.SetLevel(act.Level);
        }
        return acts;
    }

    /// <summary>An act of a program that is open to the player, or a refusal.</summary>
    public static T Find<T>(Call call, int programId, int number) where T : Act =>
        (call.User.u_program?.Any(row => row.program_id == programId) == true ? All(call, programId) : [])
        .OfType<T>().FirstOrDefault(act => act.Number == number) ?? throw new Refusal(enStatusCode.BadRequest, "No such act.");

    public virtual void SetLevel(int level)
    {
        Level = Math.Clamp(level, 1, Math.Max(1, LastLevel));
        Need = ActPoints.Need(Rule.need, Tables.Number(Rule.growth) ?? 1, Level);
    }

    /// <summary>Puts an event's act on show for a while, with an attribute by chance.</summary>
    public void Open(int? spotId)
    {
        DateTime until = call.Now.AddMinutes(call.Rules.events.act_minutes), end = call.Events.RunOf(Event!.event_id).End;
        (Showing, Attribute, Spot) = (1, 1 + call.Dice.Next(3), spotId);
        Until = ServerClock.Text(until < end ? until : end);
    }

    /// <summary>Forgets the tries so far, and takes the act off the bill unless it stays there.</summary>
    public void Close()
    {
        (Given, Spot) = (0, null);
        if (!IsStanding)
            (Showing, Until) = (0, null);
    }
}
