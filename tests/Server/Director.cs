using System.Reflection;
using K7.Server.Players;
using K7.Server.World;

namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using End = Api.Lesson.End;
using Etude = Api.Etude.Start;
using Lesson = Api.Lesson.Start;
using Outing = Api.Outing.Start;
using Performance = Api.Performance.Start;
using Step = Api.Lesson.Step;
using Support = Api.Performance.Support.Response;

/// <summary>An act on show, as a client sees it.</summary>
internal sealed record Shown(int Program, int Id, int Attribute, int Level, uint Need, uint Given, int? Team, int? Spot);

/// <summary>
/// A new player in the game's own world, with a server and a clock of their own. Like a client they know only what replies told
/// them, and reckon an act's points from that.
/// </summary>
internal sealed class Director : IAsyncDisposable
{
    public static readonly GameWorld World = GameWorld.Load(
        typeof(Director).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(one => one.Key == "Content").Value!);

    private readonly StillClock _clock = new();
    private readonly ServerFixture _fixture;

    private Director() => _fixture = new ServerFixture(World, _clock);

    public Client Client { get; private set; } = null!;

    public ServerSwitches Switches => _fixture.Switches;

    public UserObject User { get; private set; } = null!;

    public MasterObject Master { get; private set; } = null!;

    /// <summary>Registers on 4 January 2027, and comes back on a day counted from that one as 1.</summary>
    public static async Task<Director> OnDay(int day, bool skipTutorial = true)
    {
        var director = new Director();
        (director.Switches.SkipTutorial, director.Switches.DiceSeed) = (skipTutorial, 1);
        director.Client = await director._fixture.Register();
        await director.ComeBack(day);
        return director;
    }

    public Task Prepare(Action<PlayerState> change) => _fixture.Prepare(Client, change);

    public void SetClock(int day, double hour) => _clock.Now = StillClock.Midnight.AddDays(day - 1).AddHours(hour);

    public async Task ComeBack(int day, double hour = 9)
    {
        SetClock(day, hour);
        var basic = await Client.Do<Basic.Main>();
        (User, Master) = (basic.user!, basic.master!);
    }

    public async Task<T> Do<T>(object? request = null) where T : class
    {
        var answer = await Client.Do<T>(request);
        foreach (var field in typeof(ItemSaveInfoObject).GetFields())
        {
            if (answer is DeltaBody { item_save_info: { } delta } && field.GetValue(delta) is { } rows)
                typeof(UserObject).GetField(field.Name)!.SetValue(User, rows);
        }
        return answer;
    }

    public long Points(int eventId) => User.u_event?.SingleOrDefault(row => row.event_id == eventId)?.event_point ?? 0;

    /// <summary>Plays a lesson to its end, whatever turns up in it.</summary>
    public async Task<End.Response.Main> Rehearse(int program, int lesson = 1)
    {
        var hash = (await Do<Lesson.Response.Main>(
            new Lesson.Request.Main { program_id = program, lesson_id = lesson, use_deck_no = 1 })).hash;
        return await GoOn(program, lesson, hash);
    }

    /// <summary>Plays a lesson that has begun.</summary>
    public async Task<End.Response.Main> GoOn(int program, int lesson, string? hash)
    {
        var turns = Master.m_program_lesson!.Single(row => row.program_id == program && row.lesson_id == lesson).max_lesson_count;
        for (var turn = 1; turn <= turns; turn++)
        {
            hash = (await Do<Step.Response.Main>(
                new Step.Request.Main { program_id = program, lesson_id = lesson, hash = hash, lesson_count = turn })).hash;
        }
        return await Do<End.Response.Main>(
            new End.Request.Main { program_id = program, lesson_id = lesson, hash = hash, lesson_count = turns + 1 });
    }

    public Shown? OnShow(int program)
    {
        IEnumerable<Shown> acts =
        [
            .. from row in User.u_program_performance ?? []
               where Is(row.program_id, row.showing_flag, row.performance_limited_date)
               let kind = Master.m_program_performance!.Single(one =>
                   one.program_id == program && one.performance_id == row.performance_id)
               select new Shown(program, row.performance_id, row.attr_type, row.performance_level, row.need_satisfy_point,
                   row.performed_satisfy_point, kind.team_type, null),
            .. from row in User.u_program_etude ?? []
               where Is(row.program_id, row.showing_flag, row.etude_limited_date)
               select new Shown(program, row.etude_id, row.attr_type, row.etude_level, row.need_clear_point, 0, null, null),
            .. from row in User.u_program_outing ?? []
               where Is(row.program_id, row.showing_flag, row.outing_limited_date)
               select new Shown(program, row.outing_id, row.attr_type, row.outing_level, row.need_satisfy_point,
                   row.outed_satisfy_point, Master.m_program_outing![0].team_type, row.spot_id ?? 1),
        ];
        return acts.SingleOrDefault();

        bool Is(int owner, int showing, string? until) =>
            owner == program && showing == 1 && !(ServerClock.Parse(until) < _clock.Now.DateTime);
    }

    /// <summary>The request that plays an act with the deck of its attribute and a guest, the first one unless another is named.</summary>
    /// <param name="boost">Null for the least that clears it, or else all that the player can pay.</param>
    public async Task<object> Entry(Shown act, int? boost = null, FriendListObject? guest = null)
    {
        guest ??= (await Do<Support.Main>()).guest_list![0];
        GuestCard lent = guest.deck_performance![act.Attribute - 1];
        var deck = User.u_deck_performance![act.Attribute - 1];
        UCardObject[] unit = [.. new[] { deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5 }
            .Select(cardNo => User.u_card!.Single(card => card.card_no == cardNo))];
        MCardObject[] cards = [.. unit.Select(card => card.card_id).Append(lent.card_id).Select(id => World.Card(id)!)];
        var running = Master.m_event!.FirstOrDefault(row => row.program_id == act.Program
            && (act.Id < 10 || row.event_id == act.Id / 10));
        var rule = new ActPoints(World.Rules.card, World.Skills, act.Attribute, act.Team,
            [.. Master.m_event_boost_card!.Where(row => row.event_boost_id == running?.event_boost_id)]);
        IEnumerable<(double Factor, bool)> links =
        [
            .. World.Skills.EventLinks.Where(link => link.mSkillEventID / 10 == act.Program && LinkSkills.Has(cards, link))
                .Select(link => (Acting.Pick(act.Attribute, link.mComedy, link.mAction, link.mSerious, 0), true)),
            .. LinkSkills.Of(cards, World.Skills.Links, default, _ => true)
                .Select(link => (Acting.Pick(act.Attribute, link.mComedy, link.mAction, link.mSerious, 0), false)),
        ];
        var cast = new ActCast([.. unit.Select(Own)], Of(lent.card_id, lent.card_level, lent.specialtraining, lent.star_level),
            rule.Supporters(User.u_card!.Except(unit).Select(Own)),
            [.. LinkSkills.Counting(links, link => link.Factor, link => link.Item2, false).Select(link => link.Factor)]);
        var isEtude = running?.Kind == EventKind.Etude;
        var once = (long)(isEtude ? rule.Etude(cast).Sure : rule.Digest(cast));
        var sp = boost ?? 1;
        while (boost is null && sp < Math.Min(5, User.u_status!.sp) && once * ActPoints.Boosts[sp] + act.Given < act.Need)
            sp++;

        object request = isEtude ? new Etude.Request.Main { etude_id = act.Id, get_gauge_point = once * ActPoints.Boosts[sp] }
            : act.Spot is { } spot
                ? new Outing.Request.Main { outing_id = act.Id, spot_id = spot, satisfy_point = once * ActPoints.Boosts[sp] }
                : new Performance.Request.Main { performance_id = act.Id, satisfy_point = once * ActPoints.Boosts[sp] };
        dynamic any = request;
        (any.program_id, any.use_sp, any.used_deck_no) = (act.Program, sp, deck.deck_no);
        (any.support_friend_id, any.card_id) = (guest.player_id, lent.card_id);
        return request;

        Performer Own(UCardObject card) => Of(card.card_id, card.card_level, card.specialtraining, card.star_level);

        Performer Of(int cardId, int level, int trainings, int star) =>
            new(World.Card(cardId)!, World.Chara(World.Card(cardId)!.chara_id)!.team_type, level, trainings, star);
    }

    /// <summary>Three short visits a day, in which LP and SP are spent on a program and no item is used.</summary>
    public async Task PlayEasily(int program, int firstDay, int days = 4, Func<bool>? until = null)
    {
        foreach (var visit in Enumerable.Range(0, days * 3))
        {
            await ComeBack(firstDay + visit / 3, hour: 9 + visit % 3 * 6);
            while (until?.Invoke() != true)
            {
                var spot = await OpenSpot(program);
                if (program > 100 && User.u_status!.sp > 0 && OnShow(program) is { } act)
                    await Play(await Entry(act));
                else if (User.u_status!.lp >= 8 && (program < 100 || User.u_status.sp > 0))
                    await Rehearse(program, spot);
                else
                    break;
            }
        }
    }

    public async ValueTask DisposeAsync()
    {
        Client.Dispose();
        await _fixture.DisposeAsync();
        Assert.Empty(_fixture.Log);
    }

    private async Task Play(object request) => Assert.Equal(0, request switch
    {
        Etude.Request.Main => (await Do<Etude.Response.Main>(request)).injustice_flag,
        Outing.Request.Main => (await Do<Outing.Response.Main>(request)).injustice_flag,
        _ => (await Do<Performance.Response.Main>(request)).injustice_flag,
    });

    // The newest spot of an outing, which has the lesson of the same number.
    private async Task<int> OpenSpot(int program)
    {
        if (User.u_event_outing_spot?.LastOrDefault(row => row.event_id == program) is not { } spot)
            return 1;
        if (spot is { clear_flag: 0 } or { spot_id: 4 })
            return spot.spot_id;
        var opened = await Do<Api.Outing.Open.Response.Main>(
            new Api.Outing.Open.Request.Main { event_id = program, spot_id = spot.spot_id + 1 });
        Assert.NotEmpty(opened.outing_spot_open!.item_event_info!);
        return spot.spot_id + 1;
    }
}
