/*
 * Checks a loaded GameWorld and returns its faults as sentences instead of throwing at the first.
 * Check builds one checker, whose constructor collects the keys of the main tables, and then runs
 * the checks one after another; each appends to the shared list of complaints. CheckOrder compares
 * neighbouring rows, CheckReferences walks master tables and rules by reflection, and the
 * remaining checks hold rules for single tables. A fault doesn't stop the later checks, so they
 * must cope with missing tables, null fields and keys that lead nowhere.
 */
using System.Collections;

namespace K7.Server.World;

/// <summary>
/// Looks for faults in a world that would show only in play, if at all: clients halve most tables to find a row, so one out of
/// order hides others, and a row that names a missing one shows nothing. Takes some milliseconds for a whole world.
/// </summary>
public sealed class WorldChecker
{
    /// <summary>
    /// Rarities and attributes count from 1 up to these numbers. Characters with a type below
    /// MaterialType must have cards in all bloom stages, and the rank table must go beyond
    /// RankWithExperience.
    /// </summary>
    private const int Rarities = 4, Attributes = 3, MaterialType = 4, RankWithExperience = 55;

    private readonly GameWorld _world;
    private readonly List<string> _complaints = [];
    /// <summary>
    /// From the ending of a field's name to the keys such a field may hold. Filled in the
    /// constructor, before any check reads it.
    /// </summary>
    private readonly Dictionary<string, HashSet<int>> _known;
    private readonly HashSet<int> _titles; // other fields that end in title_id name texts

    private WorldChecker(GameWorld world)
    {
        _world = world;
        var master = world.Master;
        _titles = Keys(master.m_title, row => row.title_id);
        // Fields named like this, or so with something in front, hold keys of these tables.
        _known = new()
        {
            ["card_id"] = Keys(master.m_card, row => row.card_id),
            ["chara_id"] = Keys(master.m_chara, row => row.chara_id),
            ["item_id"] = Keys(master.m_item, row => row.item_id),
            ["program_id"] = Keys(master.m_program, row => row.program_id),
            ["event_id"] = Keys(master.m_event, row => row.event_id),
            ["act_id"] = Keys(master.m_story_act, row => row.act_id),
            ["bloom_group_id"] = Keys(master.m_card, row => row.bloom_group_id),
            ["skill_star_id"] = Keys(master.m_skill_star, row => row.skill_star_id),
            ["skill_adlib_id"] = Keys(master.m_skill_adlib, row => row.skill_adlib_id),
            ["event_story_id"] = Keys(master.m_story_event, row => row.event_story_id),
            ["voice_package_id"] = Keys(master.m_voice_package, row => row.voice_package_id),
            ["scout_id"] = Keys(master.m_scout, row => row.scout_id),
        };
    }

    /// <summary>What is wrong, a sentence each. An empty list means that the world can be played.</summary>
    public static IReadOnlyList<string> Check(GameWorld world)
    {
        var checker = new WorldChecker(world);
        checker.CheckOrder();
        // With an empty place, complaints start at the name of the table, such as
        // "m_card[3].chara_id".
        checker.CheckReferences(world.Master, "");
        checker.CheckReferences(world.Rules, "");
        checker.CheckRanks();
        checker.CheckCards();
        checker.CheckPrograms();
        checker.CheckEvents();
        checker.CheckScouts();
        checker.CheckRules();
        return checker._complaints;
    }

    /// <summary>
    /// Tables listed twice must ascend by both fields. For m_event that means ids rise through the
    /// whole table while the types stay in blocks: types 1, 1, 2 pass, but 1, 2, 1 doesn't.
    /// </summary>
    private void CheckOrder()
    {
        var master = _world.Master;
        Ascends(master.m_chara, row => row.chara_id);
        Ascends(master.m_card, row => row.card_id);
        Ascends(master.m_skill_star, row => row.skill_star_id);
        Ascends(master.m_skill_adlib, row => row.skill_adlib_id);
        Ascends(master.m_skill_link, row => row.skill_link_id);
        Ascends(master.m_skill_link_special, row => row.skill_link_special_id);
        Ascends(master.m_story_act, row => row.act_id);
        Ascends(master.m_illust_album, row => row.illust_album_id);
        Ascends(master.m_story_event, row => row.event_story_id);
        Ascends(master.m_program, row => row.program_id);
        Ascends(master.m_program_theater, row => row.program_id);
        Ascends(master.m_program_theater, row => row.theater_id);
        Ascends(master.m_item, row => row.item_id);
        Ascends(master.m_title, row => row.title_id);
        Ascends(master.m_music, row => row.music_id);
        Ascends(master.m_task_rookie, row => row.task_rookie_id);
        Ascends(master.m_task_rookie, row => row.task_rookie_type);
        Ascends(master.m_task_daily, row => row.task_daily_id);
        Ascends(master.m_task_weekly, row => row.task_weekly_id);
        Ascends(master.m_task_limited, row => row.task_limited_id);
        // Stricter than ascending: ranks must run 1, 2, 3 without a gap. CheckRanks counts on this
        // when it gives the number of rows as the last rank.
        Numbered(master.m_player_rank, row => row.player_rank);
        Ascends(master.m_event, row => row.event_id);
        Ascends(master.m_event, row => row.event_type, repeats: true);
        Ascends(master.m_exchange, row => row.exchange_id);
        Ascends(master.m_event_revival, row => row.event_id);
        Ascends(master.m_story_backstage, row => row.chara_id, repeats: true);
        Ascends(master.m_story_backstage, row => row.backstage_id);
        Ascends(master.m_story_backstage_episode, row => row.backstage_id, repeats: true);
        Ascends(master.m_story_cross_backstage, row => row.cross_backstage_id);
        Ascends(master.m_workspot, row => row.workarea_id, repeats: true);
        // The cast to int loses nothing for ids that CheckRules accepts, as those are below
        // 10,000.
        Ascends(_world.Rules.neighbours, row => (int)row.player_id);
        Ascends(_world.Rules.loginbonus_just, row => row.just_num);
        Numbered(_world.Rules.loginbonus, row => row.login_normal_count);
        Numbered(_world.Rules.loginbonus_rookie, row => row.login_normal_count);
    }

    // Follows every field of every row, so that a table added later is checked too.
    private void CheckReferences(object record, string place)
    {
        // A good gets its own check because the meaning of option_id depends on its type, which
        // the field's name can't tell. Its fields are still walked below.
        if (record is ItemEventInfoObject good)
            CheckGood(good, place);
        // Sees public fields only, not properties. The walk doesn't remember where it has been, so
        // records must not refer back to one that holds them.
        foreach (var field in record.GetType().GetFields())
        {
            var value = field.GetValue(record);
            var where = place.Length == 0 ? field.Name : $"{place}.{field.Name}";
            if (value is int or int[])
            {
                // Brings names to the form of the keys in _known: ticket_item_id2 becomes
                // ticket_item_id, which ends in _item_id, and performance_cards becomes
                // performance_card_id.
                var name = field.Name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9').Replace("cards", "card_id");
                // The first run of an event may be long gone.
                if (name.StartsWith("original_"))
                    continue;
                // A picture may open with a tale in place of a chapter.
                if (record is MIllustAlbumObject { act_id: { } tale } && _known["event_story_id"].Contains(tale))
                    continue;
                // Titles match by the full name only; the others also match by their ending. When
                // nothing matches, the default pair has a null Value, and the field is left
                // unchecked.
                var known = name == "title_id" ? _titles
                    : _known.FirstOrDefault(table => name == table.Key || name.EndsWith("_" + table.Key)).Value;
                // A single number is wrapped in an array so that both forms share the loop. A
                // nullable field without a value doesn't get here, as it is boxed to null.
                foreach (var key in value as int[] ?? [(int)value])
                {
                    // 0 stands for no reference and is passed over.
                    if (known is not null && key != 0 && !known.Contains(key))
                        Complain($"{where} names {key}, which isn't there.");
                }
            }
            else if (value is IDictionary or string or null)
                continue;
            else if (value is Array rows)
            {
                for (var i = 0; i < rows.Length; i++)
                {
                    var row = rows.GetValue(i);
                    // Applies to arrays of strings as well, while strings and plain numbers that
                    // are there aren't walked any further.
                    if (row is null)
                        Complain($"{where}[{i}] is empty.");
                    else if (row.GetType().IsClass && row is not string)
                        CheckReferences(row, $"{where}[{i}]");
                }
            }
            else if (value.GetType().IsClass)
                CheckReferences(value, where);
        }
    }

    private void CheckGood(ItemEventInfoObject good, string place)
    {
        var master = _world.Master;
        // A missing option becomes 0, which the types that look up a key then report unless the
        // table has a row 0.
        var id = good.option_id ?? 0;
        // Types without an option pass at once, and those of event stories, votes and tracks pass
        // with any option. A type not listed here counts as missing, so a new ItemType needs a
        // line of its own.
        var exists = (ItemType)good.type switch
        {
            ItemType.FreeDiamond or ItemType.Coin or ItemType.FriendPoint or ItemType.TrainingCardTicket => true,
            ItemType.Card => _known["card_id"].Contains(id),
            ItemType.ConsumeItem or ItemType.TrainingItem or ItemType.OthersItem => _known["item_id"].Contains(id),
            ItemType.Music => master.m_music?.Any(row => row.music_id == id) == true,
            ItemType.Title => _titles.Contains(id),
            ItemType.EventStory or ItemType.VotePoint or ItemType.TrackPoint => true,
            ItemType.VoiceSet => _known["voice_package_id"].Contains(id),
            ItemType.TrainingCard => _known["event_id"].Contains(id),
            _ => false,
        };
        ComplainIf(!exists, $"{place} is of type {good.type} with option {id}, which isn't there.");
        ComplainIf(good.num < 1, $"{place} is {good.num} of something.");
    }

    private void CheckRanks()
    {
        var ranks = _world.Master.m_player_rank ?? [];
        // At least 56 rows are needed. A missing table counts as empty and is reported here too.
        ComplainIf(ranks.Length <= RankWithExperience,
            $"m_player_rank ends at rank {ranks.Length}, before story experience counts.");
        for (var i = 1; i < ranks.Length; i++)
        {
            // The experience must rise strictly: 100, 250, 250 brings a complaint about the third
            // rank.
            ComplainIf(ranks[i].exp <= ranks[i - 1].exp,
                $"m_player_rank {ranks[i].player_rank} asks for no more experience than the rank before.");
        }
    }

    private void CheckCards()
    {
        foreach (var chara in _world.Master.m_chara ?? [])
        {
            ComplainIf(chara.team_type is < 1 or > 9 || chara.chara_type is < 1 or > 6,
                $"m_chara {chara.chara_id} has an unknown type.");
        }
        foreach (var group in (_world.Master.m_card ?? []).GroupBy(card => card.bloom_group_id))
        {
            foreach (var card in group)
            {
                ComplainIf(card.rarity is < 1 or > Rarities || card.attr_type is < 1 or > Attributes,
                    $"m_card {card.card_id} has an unknown rarity or attribute.");
            }
            // The first card's character decides for the whole group. If that character is
            // missing, the comparison with null is false and the stages aren't checked;
            // CheckReferences reports the missing key.
            var blooms = _world.Chara(group.First().chara_id)?.chara_type < MaterialType;
            // Sorted first, so the order of the rows doesn't matter, but a stage that is missing
            // or there twice does: 0, 1, 1, 2 fails.
            ComplainIf(blooms && !group.Select(card => card.bloom).Order().SequenceEqual([0, 1, 2]),
                $"The cards of bloom group {group.Key} aren't the stages 0, 1 and 2.");
        }
        // May be null, as may each step below it. The tables then come out as null, and each is
        // reported by name instead of ending the check with an exception.
        var growth = _world.Rules.card;
        foreach ((var name, var table) in new[]
        {
            ("param.level_max", growth?.param?.level_max), ("param.intimacy_max", growth?.param?.intimacy_max),
            ("param.levelup_param_add", growth?.param?.levelup_param_add),
            ("param.levelup_exp.basic_val", growth?.param?.levelup_exp?.basic_val),
            ("param.levelup_exp.level_coefficient", growth?.param?.levelup_exp?.level_coefficient),
            ("selftraining.exp.basic_val", growth?.selftraining?.exp?.basic_val),
            ("selftraining.exp.exclusive", growth?.selftraining?.exp?.exclusive),
            ("sales.basic_val", growth?.sales?.basic_val),
        })
        {
            // Asks for the keys 1 to 4; further keys do no harm.
            ComplainIf(!Enumerable.Range(1, Rarities).All(rarity => table?.ContainsKey(rarity) == true),
                $"card.{name} lacks a rarity.");
        }
        // Only the stages 1 and 2 need an entry; 0 isn't asked for.
        ComplainIf(growth?.bloom?.add_level is not { } levels || !levels.ContainsKey(1) || !levels.ContainsKey(2),
            "card.bloom.add_level lacks a stage.");
    }

    // What the screens of a lesson have room for
    private void CheckLesson(MProgramLessonObject lesson)
    {
        var name = $"Lesson {lesson.program_id}-{lesson.lesson_id}";
        ComplainIf(lesson.max_lesson_count < 1, $"{name} has no turns.");
        ComplainIf(lesson.max_lesson_count > 99, $"{name} has more than 99 turns.");
        // The places of all partners at this lesson's spots, without those that have no
        // position_no.
        int[] locals = [.. from spot in _world.Master.m_program_lesson_spot ?? []
                           where spot.program_id == lesson.program_id && spot.lesson_id == lesson.lesson_id
                           from partner in spot.partner_ids ?? []
                           where partner.position_no is not null
                           select partner.position_no!.Value];
        // Compares two truths, so it complains when both kinds of partner are missing and also
        // when both are there. Exactly one of them must be given.
        ComplainIf(lesson.pre_filename1 is null == (locals.Length == 0), $"{name} needs either a partner or those of a spot.");
        ComplainIf(locals.Any(position => position is >= 1 and <= 5), $"{name} has a partner in a place of the unit.");

        var rule = LessonRule.Of(_world.Rules, lesson.program_id, lesson.lesson_id);
        // A lesson can't use more drops than it has turns. With 6 drops, 4 turns and 3 things for
        // the clear it is 4 + 3 = 7, which fits; with 6 turns it would be 9.
        var kinds = Math.Min(rule.drops?.Length ?? 0, lesson.max_lesson_count) + (rule.clear?.item_event_info?.Length ?? 0);
        ComplainIf(kinds > 8, $"{name} can leave more than eight kinds of things behind.");
    }

    private void CheckPrograms()
    {
        var master = _world.Master;
        foreach (var lesson in master.m_program_lesson ?? [])
        {
            CheckLesson(lesson);
            var missions = (master.m_program_lesson_mission ?? [])
                .Where(row => row.program_id == lesson.program_id && row.lesson_id == lesson.lesson_id)
                .Select(row => row.mission_id);
            // The rows may stand in any order, but a lesson with a fourth mission or one given
            // twice fails as well.
            ComplainIf(!missions.Order().SequenceEqual([1, 2, 3]),
                $"Lesson {lesson.program_id}-{lesson.lesson_id} hasn't the missions 1 to 3.");
        }
        foreach (var mission in master.m_program_lesson_mission ?? [])
        {
            // The pattern needs at least two characters, the first and the last being the
            // brackets. "[]" passes, while null and "[" don't.
            ComplainIf(mission.mission_option is not ['[', .., ']'],
                $"Mission {mission.program_id}-{mission.lesson_id}-{mission.mission_id} has no bracketed option.");
        }
        foreach (var etude in master.m_program_etude ?? [])
        {
            ComplainIf(etude.sdchara_resource_list?.Length != 5,
                $"Etude {etude.program_id}-{etude.etude_id} hasn't five extras.");
        }
        var attributes = (master.m_etude_emotion ?? []).Select(row => row.attr_type).Distinct().Count();
        // Emotions are needed only where there are etudes; a world without any may leave the table
        // out.
        ComplainIf(master.m_program_etude is { Length: > 0 } && attributes < Attributes, "m_etude_emotion lacks an attribute.");
        foreach (var offer in master.m_exchange ?? [])
        {
            ComplainIf(ServerClock.Parse(offer.ed_date) is null, $"m_exchange {offer.exchange_id} has no end, which hides it.");
        }
        var products = master.m_product ?? [];
        for (var i = 0; i < products.Length; i++)
        {
            // Looks only at the rows before this one, so a product that names itself or a later
            // one is reported.
            ComplainIf(products[i].target_product_id is { } target && !products[..i].Any(row => row.product_id == target),
                $"m_product {products[i].product_id} takes the place of a product that doesn't come before it.");
        }
    }

    private void CheckEvents()
    {
        var master = _world.Master;
        foreach (var row in master.m_event ?? [])
        {
            (var id, var kind, var traits) = (row.event_id, row.Kind, row.Traits);
            // Reported once for each event of the kind, so two petit events give two complaints.
            ComplainIf(kind is EventKind.Petit or EventKind.Anniversary
                && master.m_event!.Count(other => other.Kind == kind) > 1,
                $"Event {id} isn't the only one of its kind.");
            var spots = (master.m_event_point_reward ?? []).Where(reward => reward.event_id == id)
                .ToLookup(reward => reward.spot_id);
            // Counts the spots that have rewards, not the rewards: four for an event with a map,
            // otherwise one group for all. An event without any has 0 and fails either way.
            ComplainIf(spots.Count != (traits.HasMap ? 4 : 1), $"Event {id} lacks point rewards.");
            // Compares neighbours within each spot in the order of the table. 100, 200, 200 fails,
            // as two rewards may not share their points.
            ComplainIf(spots.Any(
                spot => spot.Zip(spot.Skip(1)).Any(two => two.First.min_event_point >= two.Second.min_event_point)),
                $"The point rewards of event {id} don't ascend.");
            // A null interval fails like 0. Etudes and revivals are exempt.
            ComplainIf(traits.Program is not (ProgramKind.Etude or ProgramKind.Revival) && row.loop_interval_point is not > 0,
                $"Event {id} has no rewards that come round.");
            ComplainIf(traits.HasTrainee && (row.training_card_id is null || row.training_card_reward_point is null),
                $"Camp {id} has no card that joins.");
            // The event id is the performance id without its last digit: 120 to 129 belong to
            // event 12. A missing table gives null, which isn't 4 either.
            ComplainIf(traits.IsRevival && master.m_program_performance?.Count(act => act.performance_id / 10 == id) != 4,
                $"Revival {id} hasn't four acts.");
        }
    }

    // Each kind of panel reads its own fields without asking whether they are there.
    private void CheckScouts()
    {
        foreach (var scout in _world.Master.m_scout ?? [])
        {
            var type = scout.scout_type;
            var rule = Array.Find(_world.Rules.scouts ?? [], row => row.scout_id == scout.scout_id);
            // Counts different rarities, not cards. A choice whose card is missing adds null as
            // one more, and a scout without a rule has 0.
            var rarities = (rule?.choices ?? []).Select(cardId => _world.Card(cardId)?.rarity).Distinct().Count();
            // Each entry says for which types something is needed, whether it is there and what to
            // call it. A type may appear in several: type 3 needs a price in paid gems, a medal
            // and choices. When a panel starts to read another field, its type belongs in that
            // field's entry.
            foreach ((var isNeeded, var isThere, var what) in new[]
            {
                (type is 1 or 2 or 4 or 10, scout is { consume_once: not null, consume_continuously: not null },
                    "its two prices"),
                (type is 1 or 4 or 10, scout.card_resources is { Length: > 0 }, "cards to show"),
                (type is 3 or 5 or 6, scout.purchase_consume is not null, "a price in paid gems"),
                (type is 3 or (>= 6 and <= 9), scout is { ticket_item_id1: not null, ticket_consume_num1: not null }, "a medal"),
                (type is 7, scout is { ticket_item_id2: not null, ticket_item_id3: not null }, "a medal for each rarity"),
                (type is 3 or 6, rarities is 1 or 3, "choices of one rarity or of three"),
                (type is 7 or 8, rarities > 0, "choices"),
                (type is 8 or 9, ServerClock.Parse(scout.early_ed_date) is not null, "an early end"),
            })
            {
                ComplainIf(isNeeded && !isThere, $"m_scout {scout.scout_id} lacks {what}.");
            }
        }
    }

    private void CheckRules()
    {
        var rules = _world.Rules;
        // Ids without a card are dropped here, so they lower the counts that the next checks
        // compare.
        MCardObject[] cards = [.. (rules.new_player?.cards ?? []).Select(_world.Card).OfType<MCardObject>()];
        ComplainIf(cards.Length < 6, "new_player has fewer than the six cards that every player must keep.");
        ComplainIf(cards.DistinctBy(card => card.attr_type).Count() < Attributes, "new_player lacks an attribute.");
        // WorkOperations refuses two cards of the same character, so a new player needs at least
        // two characters.
        ComplainIf(cards.DistinctBy(card => card.chara_id).Count() < 2, "new_player has no pair for a job.");
        ComplainIf(rules.new_player?.title_id is not > 0, "new_player wears no title.");
        foreach (var neighbour in rules.neighbours ?? [])
        {
            // A card that isn't there becomes attribute 0, which breaks the sequence 1, 2, 3 and
            // so gets reported.
            var attributes = (neighbour.performance_cards ?? []).Select(cardId => _world.Card(cardId)?.attr_type ?? 0);
            ComplainIf(!attributes.SequenceEqual([1, 2, 3]),
                $"Neighbour {neighbour.player_id} hasn't one card for each attribute, in their order.");
            ComplainIf(neighbour.player_id >= 10_000 || neighbour.public_id >= 100_000_000,
                $"Neighbour {neighbour.player_id} has a real player's number.");
        }
        foreach (var video in rules.videos ?? [])
        {
            ComplainIf(video.place is < 1 or > 5, $"There is no place {video.place} for videos.");
        }
    }

    /// <summary>
    /// Callers leave out table and member: the compiler fills in the text of the arguments, such as
    /// "master.m_card" and "row =&gt; row.card_id", and the complaint uses what follows the last
    /// dot.
    /// </summary>
    private void Ascends<T>(T[]? rows, Func<T, int?> key, bool repeats = false,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(rows))] string table = "",
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(key))] string member = "")
    {
        var last = 0;
        foreach (var row in rows ?? [])
        {
            var value = key(row) ?? 0;
            // Keys start at 1, so a null, read as 0, fails even in the first row. With repeats, 1,
            // 2, 2 passes; without, it fails at the second 2.
            if (value < last || value == last && !repeats || value < 1)
            {
                Complain($"{table[(table.LastIndexOf('.') + 1)..]} doesn't ascend by " +
                    $"{member[(member.LastIndexOf('.') + 1)..]} at {value}.");
                // Stops at the first fault, as one misplaced row could make those after it look
                // wrong too.
                return;
            }
            last = value;
        }
    }

    private void Numbered<T>(T[]? rows, Func<T, int> key,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(rows))] string table = "")
    {
        // The comparison with a null length is false, so a missing table passes.
        for (var i = 0; i < rows?.Length; i++)
        {
            if (key(rows[i]) == i + 1)
                continue;
            Complain($"{table[(table.LastIndexOf('.') + 1)..]} has {key(rows[i])} where {i + 1} should be.");
            return;
        }
    }

    private void Complain(string complaint) => _complaints.Add(complaint);

    /// <summary>
    /// The text is built before the call, whether there is a fault or not. What callers put into it
    /// is therefore evaluated for sound rows too and must not throw there.
    /// </summary>
    private void ComplainIf(bool fault, string complaint)
    {
        if (fault)
            Complain(complaint);
    }

    /// <summary>
    /// A missing table gives an empty set, so each reference into it other than 0 is reported.
    /// </summary>
    private static HashSet<int> Keys<T>(T[]? rows, Func<T, int> key) => [.. (rows ?? []).Select(key)];
}
