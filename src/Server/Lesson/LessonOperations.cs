using System.Security.Cryptography;
using K7.Server.Acts;
using K7.Server.Events;
using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Lesson;

using Advend = Api.Lesson.Advend;
using Destruction = Api.Lesson.Destruction.Response;
using End = Api.Lesson.End;
using Resume = Api.Lesson.Resume;
using Start = Api.Lesson.Start;
using Step = Api.Lesson.Step;

/// <summary>Lessons, played turn by turn on the server. A run survives anything but its end and its destruction.</summary>
internal static class LessonOperations
{
    private const int AllDayTicket = 63;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Start.Request.Main, Start.Response.Main>(LessonStart, AnswerStart);
        handlers.Add<Step.Request.Main, Step.Response.Main>(LessonStep, AnswerStep);
        handlers.Add<End.Request.Main, End.Response.Main>(LessonEnd, AnswerEnd);
        handlers.Add<Resume.Request.Main, Resume.Response.Main>(LessonResume, AnswerResume);
        handlers.Add<Advend.Request.Main, Advend.Response.Main>(LessonAdvend, AnswerAdvend);
        handlers.Add(LessonDestruction, AnswerDestruction);
    }

    public static string NewHash() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));

    public static MProgramLessonObject Find(Call call, int programId, int lessonId) =>
        Array.Find(call.Master.m_program_lesson ?? [], row => row.program_id == programId && row.lesson_id == lessonId)
        ?? throw new Refusal(enStatusCode.BadRequest, "No such lesson.");

    /// <summary>The intimacy of the deck's cards as it is now.</summary>
    public static T IntimacyOf<T>(Call call, LessonRun run) where T : Step.Response.Intimacy.IntimacyObject, new()
    {
        int[] values = [.. (run.cards ?? new long[5]).Select(cardNo =>
            Array.Find(call.User.u_card ?? [], card => card.card_no == cardNo) is { } card
                ? Cards.IntimacyWith(call, card.card_id) : 0)];
        return new()
        {
            card_no_1 = values[0],
            card_no_2 = values[1],
            card_no_3 = values[2],
            card_no_4 = values[3],
            card_no_5 = values[4],
        };
    }

    public static T Describe<T>(MStoryProgramLessonEpisodeObject episode)
        where T : Step.Response.LessonAdvEventInfo.LessonAdvEventInfoObject, new() => new()
        {
            program_id = episode.program_id,
            lesson_id = episode.lesson_id,
            lesson_episode_id = episode.lesson_episode_id,
            lesson_episode_name_id = episode.lesson_episode_name_id,
        };

    public static (int Cards, int Items) CountDrops(LessonRun run)
    {
        var cards = (run.drops ?? []).Count(drop => drop.type == (int)ItemType.Card);
        return (cards, (run.drops?.Length ?? 0) - cards);
    }

    /// <summary>
    /// Ends a lesson early. What was found in it goes to the present box, a rank that it reached comes now, and the visits of a
    /// camp's card count. Tells whether there was any find.
    /// </summary>
    public static bool Drop(Call call)
    {
        var finds = call.Hidden.lesson?.drops ?? [];
        if (call.Hidden.lesson is { } run)
            Camps.Train(call, EventRuns.OfProgram(call, run.program_id), cutIns: run.cutin_count);
        Stop(call);
        Ranks.CatchUp(call);
        Goods.Send(call, new() { item_event_info = finds }, "From your last lesson");
        return finds.Length > 0;
    }

    private static void Stop(Call call)
    {
        call.Hidden.lesson = null;
        call.User.u_continue = new UContinueObject();
    }

    private static Start.Response.Main AnswerStart(Call call, Start.Request.Main request)
    {
        if (call.Hidden.lesson is not null)
            throw new Refusal(enStatusCode.Conflict, "A lesson is under way.");
        var lesson = Find(call, request.program_id, request.lesson_id);
        if (!IsOpen(call, lesson))
            throw new Refusal(enStatusCode.Closed);
        var deck = Array.Find(call.User.u_deck_lesson ?? [], row => row.deck_no == request.use_deck_no)
            ?? throw new Refusal(enStatusCode.BadRequest, "No such deck.");
        long[] cards = [deck.card_no_1 ?? 0, deck.card_no_2 ?? 0, deck.card_no_3 ?? 0, deck.card_no_4 ?? 0, deck.card_no_5 ?? 0];
        if (cards.Contains(0))
            throw new Refusal(enStatusCode.BadRequest, "The deck has a gap.");
        if (request.item_id is { } item)
        {
            if (item != AllDayTicket)
                throw new Refusal(enStatusCode.BadRequest);
            Goods.PayItem(call, item, 1);
        }
        Stamina.AddLp(call, -LessonYield.Lp(lesson, Campaigns.Runs(call, Campaigns.Acting, Campaigns.HalfLp)));

        call.Hidden.lesson = new LessonRun
        {
            program_id = lesson.program_id,
            lesson_id = lesson.lesson_id,
            cards = cards,
            hash = NewHash(),
        };
        call.User.u_continue = new UContinueObject
        {
            continue_main = new()
            {
                program_id = lesson.program_id,
                lesson_id = lesson.lesson_id,
                use_deck_no = deck.deck_no,
                all_day_ticket_flag = request.item_id is null ? 0 : 1,
            },
        };
        Tutorial.Reach(call, Tutorial.InLesson);
        return new() { hash = call.Hidden.lesson.hash };
    }

    private static Step.Response.Main AnswerStep(Call call, Step.Request.Main request)
    {
        var run = Running(call, request.program_id, request.lesson_id, request.hash, request.lesson_count);
        if (run.turn >= Find(call, run.program_id, run.lesson_id).max_lesson_count)
            throw new Refusal(enStatusCode.Conflict, "All turns are played.");
        return new Turn(call, run, RuleOf(call, run)).Play();
    }

    private static End.Response.Main AnswerEnd(Call call, End.Request.Main request)
    {
        var run = Running(call, request.program_id, request.lesson_id, request.hash, request.lesson_count);
        var lesson = Find(call, run.program_id, run.lesson_id);
        if (run.turn < lesson.max_lesson_count)
            throw new Refusal(enStatusCode.Conflict, "Turns are left.");
        Ranks.BeTold(call, run);
        var rule = RuleOf(call, run);
        var progress = Programs.LessonOf(call, run.program_id, run.lesson_id);
        // Clients show all that lies among the finds, and nothing else; so the gift for the first clear does, too.
        var first = progress.lesson_clear_flag == 0 ? rule.first_clear : null;
        var answer = new End.Response.Main
        {
            lesson_first_clear = first,
            lesson_clear = Goods.Give(call, new()
            {
                item_event_info =
                    [.. run.drops ?? [], .. rule.clear?.item_event_info ?? [], .. first?.item_event_info ?? []],
            }, "Lesson"),
        };

        progress.clear_count++;
        progress.lesson_clear_flag = 1;
        Achieve(call, run, progress, rule, answer);
        foreach (var cardNo in run.cards ?? [])
        {
            if (Array.Find(call.User.u_card ?? [], card => card.card_no == cardNo) is not { } card)
                continue;
            var kind = Cards.Kind(call, card.card_id);
            (card.card_level, card.card_exp) = CardGrowth.After(call.Rules.card, kind, card, LessonYield.CardExp(lesson));
            Cards.AddIntimacy(call, kind, LessonYield.Intimacy);
        }
        Programs.NoteFinished(call, run.program_id);
        Bill.PutUp(call, run.program_id);

        // The result compares these with what the client held before, so none of it may come with a turn.
        Camps.Train(call, EventRuns.OfProgram(call, run.program_id), cutIns: run.cutin_count);
        answer.event_point_achievement = EventPoints.AddExperience(call, run.experience);
        answer.boost_event_player_exp = run.boost_experience > 0 ? run.boost_experience : null;
        answer.rank_exp_story_open_flag = run.story_open_flag;

        call.Status.play_lesson_count++;
        Missions.Count(call, Deed.Lesson);
        Tutorial.Reach(call, Tutorial.LessonOver);
        Stop(call);
        return answer;
    }

    private static Resume.Response.Main AnswerResume(Call call, Resume.Request.Main request)
    {
        var run = Running(call, request.program_id, request.lesson_id);
        run.hash = NewHash();
        (var cards, var items) = CountDrops(run);
        var answer = new Resume.Response.Main
        {
            hash = run.hash,
            next_lesson_count = run.turn == 0 ? 0 : run.turn + 1,
            learning = Programs.LessonOf(call, run.program_id, run.lesson_id).learning,
            tension = call.Status.tension,
            remaining_actorshigh = call.Status.remaining_actorshigh,
            drop_card_count = cards,
            drop_item_count = items,
            intimacy = IntimacyOf<Resume.Response.Intimacy.IntimacyObject>(call, run),
        };
        if (Stories.LessonEpisode(call, run.program_id, run.lesson_id, run.episode_id) is { } episode)
        {
            answer.lesson_adv_flag = 1;
            answer.lesson_adv_event_info = Describe<Resume.Response.LessonAdvEventInfo.LessonAdvEventInfoObject>(episode);
        }
        if (Stories.LessonEpisode(call, run.program_id, run.lesson_id, run.special_episode_id) is { } special)
        {
            answer.special_lesson_adv_flag = 1;
            answer.special_lesson_adv_event_info =
                Describe<Resume.Response.SpecialLessonAdvEventInfo.SpecialLessonAdvEventInfoObject>(special);
        }
        return answer;
    }

    private static Advend.Response.Main AnswerAdvend(Call call, Advend.Request.Main request)
    {
        var run = Running(call, request.program_id, request.lesson_id);
        if (request.lesson_episode_id == run.episode_id)
            run.episode_id = 0;
        else if (request.lesson_episode_id == run.special_episode_id)
            run.special_episode_id = 0;
        else
            throw new Refusal(enStatusCode.BadRequest, "No such episode waits.");
        return new();
    }

    private static Destruction.Main AnswerDestruction(Call call)
    {
        if (call.Hidden.lesson is { } run)
            EventPoints.AddExperience(call, run.experience, isTold: false);
        Drop(call);
        return new();
    }

    private static void Achieve(Call call, LessonRun run, UProgramLessonObject progress, LessonRule rule,
        End.Response.Main answer)
    {
        var before = progress.mission1_clear_flag + progress.mission2_clear_flag + progress.mission3_clear_flag;
        if (LessonMissions.IsAchieved(call, run, progress.clear_count, 1))
            progress.mission1_clear_flag = 1;
        if (LessonMissions.IsAchieved(call, run, progress.clear_count, 2))
            progress.mission2_clear_flag = 1;
        if (LessonMissions.IsAchieved(call, run, progress.clear_count, 3))
            progress.mission3_clear_flag = 1;
        var after = progress.mission1_clear_flag + progress.mission2_clear_flag + progress.mission3_clear_flag;
        if (after == before)
            return;
        answer.lesson_mission_achievement = Goods.Give(call, rule.mission, "Lesson mission", after - before);
        if (after == 3)
            answer.lesson_mission_all_achievement = Goods.Give(call, rule.all_missions, "Lesson missions");
    }

    private static LessonRule RuleOf(Call call, LessonRun run) => LessonRule.Of(call.Rules, run.program_id, run.lesson_id);

    // The run, if the request goes on from its last answer.
    private static LessonRun Running(Call call, int programId, int lessonId, string? hash, int lessonCount)
    {
        var run = Running(call, programId, lessonId);
        return hash == run.hash && lessonCount == run.turn + 1 ? run
            : throw new Refusal(enStatusCode.Conflict, "The request doesn't follow the last one.");
    }

    private static LessonRun Running(Call call, int programId, int lessonId) =>
        call.Hidden.lesson is { } run && run.program_id == programId && run.lesson_id == lessonId ? run
            : throw new Refusal(enStatusCode.Conflict, "No such lesson is under way.");

    private static bool IsOpen(Call call, MProgramLessonObject lesson)
    {
        if (!(call.User.u_program ?? []).Any(row => row.program_id == lesson.program_id))
            return false;
        if (lesson is { program_id: 1, lesson_id: Tutorial.Lesson } && call.User.main_tutorial_clear_flag == 1)
            return false;
        if (ServerClock.Parse(lesson.op_date) > call.Now || ServerClock.Parse(lesson.ed_date) <= call.Now)
            return false;
        var program = Array.Find(call.Master.m_program!, row => row.program_id == lesson.program_id)!;
        var of = EventRuns.OfProgram(call, program.program_id);
        return (ProgramKind)program.program_type switch
        {
            ProgramKind.Normal => true,
            ProgramKind.Week => Renewals.IsHeld(program.week_bit, call.Now),
            _ => Programs.IsDue(call, program) && of is not null
                && (Spots.OfLesson(call, lesson.program_id, lesson.lesson_id) is not { } spot
                    || Spots.IsOpen(call, of, spot.spot_id)),
        };
    }
}
