using K7.Server.Acts;
using K7.Server.Events;
using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;

namespace K7.Server.Lesson;

using Step = Api.Lesson.Step.Response;

/// <summary>
/// One turn of a lesson: somebody acts, and the player gains experience, mastery or a card's intimacy, tension, and perhaps a
/// drop. When tension is full, the actors are high for some turns, in which they bring half as much again.
/// </summary>
internal sealed class Turn(Call call, LessonRun run, LessonRule rule)
{
    private const int FullTension = 100, HighTurns = 5, FullLearning = 100;
    private const int SecondPartner = 10; // the position of a second partner, or of the card of a camp
    private const int PlainLesson = 1; // the type of a lesson that has one partner at most

    private static readonly int[] Thresholds = [30, 60, 100];

    private readonly Step.Main _reply = new();

    public Step.Main Play()
    {
        var status = call.Status;
        var high = status.remaining_actorshigh > 0;
        Rehearse(high);
        GainExperience(high);
        Drop();
        TellSpecialStory();
        if (_reply is { lesson_adv_flag: 0, special_lesson_adv_flag: 0 })
            BringUpAct();
        if (high)
        {
            run.actorshigh_flag = 1;
            if (--status.remaining_actorshigh == 0)
                status.tension = 0;
        }
        else
        {
            _reply.add_tension = rule.tension;
            status.tension = Math.Min(FullTension, status.tension + rule.tension);
            if (status.tension == FullTension)
            {
                _reply.actorshigh_flag = run.actorshigh_flag = 1;
                status.remaining_actorshigh = HighTurns;
            }
        }
        run.turn++;
        run.hash = LessonOperations.NewHash();

        _reply.hash = run.hash;
        _reply.next_lesson_count = run.turn + 1;
        _reply.learning = Progress.learning;
        _reply.player_exp = (int)Math.Min(int.MaxValue, status.player_exp);
        _reply.tension = status.tension;
        _reply.remaining_actorshigh = high ? status.remaining_actorshigh : 0;
        _reply.intimacy = LessonOperations.IntimacyOf<Step.Intimacy.IntimacyObject>(call, run);
        (_reply.drop_card_count, _reply.drop_item_count) = LessonOperations.CountDrops(run);
        return _reply;
    }

    private UProgramLessonObject Progress => Programs.LessonOf(call, run.program_id, run.lesson_id);

    private UEventTrainingCardObject? Camp => Camps.CardOf(call, EventRuns.OfProgram(call, run.program_id));

    private MProgramLessonSpotObject? Spot => Spots.OfLesson(call, run.program_id, run.lesson_id);

    private bool IsLast => run.turn + 1 >= LessonOperations.Find(call, run.program_id, run.lesson_id).max_lesson_count;

    // Nobody steps forward twice in a row. Cards act more often than partners, of whom a lesson has one or two at most outside
    // outings. But without any turn of theirs nothing would be learned.
    private void Rehearse(bool high)
    {
        int[] all = [.. Partners()], partners = [.. all.Where(IsAnother)];
        int[] cards = [.. Enumerable.Range(1, 5).Where(slot => run.cards?[slot - 1] > 0).Where(IsAnother)];
        var partner = cards.Length == 0 || partners.Length > 0
            && (call.Dice.Next(all.Length == 1 ? 2 : 3) == 0 || IsLast && run.partner_count == 0);
        _reply.position_no = partner ? partners.Length > 0 ? call.Dice.Pick(partners) : 0 : call.Dice.Pick(cards);
        if (Camp is not null && IsAnother(SecondPartner) && call.Dice.Chance(ChanceToReturn(call.Rules.add_training_card_appear)))
        {
            (partner, _reply.position_no) = (true, SecondPartner);
            run.cutin_count++;
        }
        run.position_no = _reply.position_no;
        run.partner_count += partner ? 1 : 0;
        var gain = partner ? Campaigns.Raise(call, Campaigns.Acting, Campaigns.Learning, rule.learning)
            : Campaigns.Raise(call, Campaigns.Acting, Campaigns.Intimacy, rule.intimacy);
        // The card may have been sold or fed since the lesson began.
        var card = partner ? null
            : Array.Find(call.User.u_card ?? [], card => card.card_no == run.cards![_reply.position_no - 1]);
        // What is full grows no more, and nobody says that it does.
        var room = partner ? FullLearning - Progress.learning : card is null ? 0 : Cards.RoomForIntimacy(call, card.card_id);
        _reply.add_point = Math.Min(gain, room);
        _reply.add_point_actorshigh = high ? Math.Min(gain / 2, room - _reply.add_point) : 0;
        gain = _reply.add_point + _reply.add_point_actorshigh;
        if (partner)
            Learn(gain);
        else if (card is not null)
            Cards.AddIntimacy(call, Cards.Kind(call, card.card_id), gain);

        bool IsAnother(int position) => position != run.position_no;
    }

    /// <summary>In how many of a hundred turns after somebody else's, to come in so many of all.</summary>
    private static int ChanceToReturn(int share) => Math.Min(100, share * 100 / Math.Max(1, 100 - share));

    private void Learn(int points)
    {
        var progress = Progress;
        var before = progress.learning;
        progress.learning = before + points;
        // The episodes of a lesson's story open one after the other, the first at 30 percent.
        MStoryProgramLessonEpisodeObject[] episodes = [.. (call.Master.m_story_program_lesson_episode ?? [])
            .Where(row => row.program_id == run.program_id && row.lesson_id == run.lesson_id)
            .Where(row => row.lesson_episode_id != Stories.MissionEpisode).OrderBy(row => row.lesson_episode_id)];
        var reached = Array.FindIndex(Thresholds, threshold => before < threshold && threshold <= progress.learning);
        if (reached < 0 || reached >= episodes.Length)
            return;
        var episode = episodes[reached];
        // In an event that has come again it isn't new. The reward, of which a new story tells, is found like any other thing.
        if (!Stories.OpenLessonEpisode(call, episode))
        {
            Array.ForEach(rule.learning_reward?.item_event_info ?? [], AddFind);
            return;
        }
        run.episode_id = episode.lesson_episode_id;
        _reply.lesson_adv_flag = 1;
        _reply.lesson_adv_event_info = LessonOperations.Describe<Step.LessonAdvEventInfo.LessonAdvEventInfoObject>(episode);
        _reply.lesson_learning = Goods.Give(call, rule.learning_reward, "Lesson");
    }

    private void GainExperience(bool high)
    {
        _reply.add_player_exp = Campaigns.Raise(call, Campaigns.Acting, Campaigns.Experience, rule.player_exp);
        _reply.add_player_exp_actorshigh = high ? Math.Max(1, _reply.add_player_exp / 2) : 0;
        var boost = EventPoints.Boosts(call, EventRuns.Find(call, EventKind.Petit),
                from card in call.User.u_card ?? [] where run.cards!.Contains(card.card_no) select card.card_id)
            .Where(BoostCards.IsForLessons).Sum(row => row.bonus_event_point);
        _reply.add_player_exp_boost_card = boost > 0 ? boost : null;
        var experience = _reply.add_player_exp + _reply.add_player_exp_actorshigh + boost;
        run.experience += experience;
        run.boost_experience += boost;
        // Who lets a lesson run isn't to be stopped in the middle of it: new ranks come with the last turn.
        var gain = new RankGain();
        var rank = call.Status.player_rank;
        if (IsLast)
            gain = Ranks.AddExperience(call, experience);
        else
            Ranks.Approach(call, experience);
        // The player may leave before this turn has shown it.
        if (gain.Up)
        {
            run.old_rank = rank;
            Ranks.TellAtHome(call, rank, gain);
        }
        // From a certain rank on it is the experience that opens a story, so the lesson's end tells of it, and not the new rank.
        var openedByExperience = gain.OpenedStory && rank >= Stories.ExperienceRank;
        if (openedByExperience)
            run.story_open_flag = 1;
        _reply.rank_up_flag = gain.Up ? 1 : 0;
        _reply.loop_rank_up_flag = gain.Looped ? 1 : 0;
        _reply.rank_up = gain.Rewards;
        _reply.rank_up_event_info = new()
        {
            story_open_flag = gain.OpenedStory && !openedByExperience ? 1 : 0,
            program_open_flag = gain.OpenedProgram ? 1 : 0,
            spot_open_flag = gain.OpenedSpot ? 1 : 0,
            friend_open_flag = gain.OpenedFriends ? 1 : 0,
        };
    }

    private void Drop()
    {
        if (rule.drops is not { Length: > 0 } drops
            || !call.Dice.Chance(Campaigns.Raise(call, Campaigns.Acting, Campaigns.Drops, rule.drop_rate)))
            return;
        var drop = call.Dice.Pick(drops, one => one.weight);
        AddFind(new() { type = drop.type, num = drop.num, option_id = drop.option_id });
    }

    private void AddFind(ItemEventInfoObject good)
    {
        run.drops = [.. run.drops ?? [], good];
        if (good.type == (int)ItemType.Card)
            _reply.drop_card_flag = 1;
        else
            _reply.drop_item_flag = 1;
    }

    // The story of the third mission comes in the last turn of the run that is about to achieve it.
    private void TellSpecialStory()
    {
        if (!IsLast || Progress.mission3_clear_flag == 1
            || Stories.LessonEpisode(call, run.program_id, run.lesson_id, Stories.MissionEpisode) is not { } episode
            || !LessonMissions.IsAchieved(call, run, Progress.clear_count + 1, 3)
            || !Stories.OpenLessonEpisode(call, episode))
            return;
        run.special_episode_id = episode.lesson_episode_id;
        _reply.special_lesson_adv_flag = 1;
        _reply.special_lesson_adv_event_info =
            LessonOperations.Describe<Step.SpecialLessonAdvEventInfo.SpecialLessonAdvEventInfoObject>(episode);
    }

    private void BringUpAct()
    {
        switch (Bill.TurnUp(call, run.program_id, Spot?.spot_id))
        {
            case Performance act:
                _reply.performance_flag = 1;
                _reply.performance_event_info = new() { program_id = act.ProgramId, performance_id = act.Number };
                break;
            case Etude act:
                _reply.etude_flag = 1;
                _reply.etude_event_info = new() { program_id = act.ProgramId, etude_id = act.Number };
                break;
            case Outing act:
                _reply.outing_flag = 1;
                _reply.outing_event_info = new() { program_id = act.ProgramId, outing_id = act.Number, spot_id = act.Spot ?? 0 };
                break;
        }
    }

    // The places of those who act beside the deck's cards.
    private IEnumerable<int> Partners()
    {
        var lesson = LessonOperations.Find(call, run.program_id, run.lesson_id);
        if (lesson.pre_filename1 is not null)
            yield return 0;
        if (lesson is { pre_filename2: not null, lesson_type: not PlainLesson })
            yield return SecondPartner;
        foreach (var partner in Spot?.partner_ids ?? [])
        {
            if (partner.position_no is { } position)
                yield return position;
        }
    }
}
