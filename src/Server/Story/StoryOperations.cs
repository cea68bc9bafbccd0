using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Story;

using Backstage = Api.Story.Backstage;
using Campbackstage = Api.Story.Campbackstage;
using Crossbackstage = Api.Story.Crossbackstage;
using Event = Api.Story.Event;
using Eventopen = Api.Story.Eventopen;
using Lessonopen = Api.Story.Lessonopen;
using Main = Api.Story.Main;

/// <summary>Episodes read to their end, which bring a reward the first time, and episodes opened with bookmarks.</summary>
internal static class StoryOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Main.Request.Main, Main.Response.Main>(StoryMain, AnswerMain);
        handlers.Add<Backstage.Request.Main, Backstage.Response.Main>(StoryBackstage, AnswerBackstage);
        handlers.Add<Event.Request.Main, Event.Response.Main>(StoryEvent, AnswerEvent);
        handlers.Add<Crossbackstage.Request.Main, Crossbackstage.Response.Main>(StoryCrossbackstage, AnswerCrossbackstage);
        handlers.Add<Campbackstage.Request.Main, Campbackstage.Response.Main>(StoryCampbackstage, AnswerCampbackstage);
        handlers.Add<Eventopen.Request.Main, Eventopen.Response.Main>(StoryEventopen, AnswerEventopen);
        handlers.Add<Lessonopen.Request.Main, Lessonopen.Response.Main>(StoryLessonopen, AnswerLessonopen);
    }

    private static Main.Response.Main AnswerMain(Call call, Main.Request.Main request)
    {
        var user = call.User;
        (var actId, var episodeId) = (request.act_id, request.episode_id);
        var episode =
            Array.Find(user.u_story_episode ?? [], row => row.act_id == actId && row.episode_id == episodeId);
        // Who quit during the opening movie gets the prologue again.
        var reward = episode is { read_flag: 1 } && Tutorial.IsAt(call, Tutorial.Prologue)
            ? new() { item_event_info = [] }
            : Read(call, ref (episode ?? throw NotOpen()).read_flag, StoryKind.Main, actId, episodeId);
        // Home says that the story is waiting, which is over once all is read.
        if (user.u_story_episode!.All(row => row.read_flag == 1))
            Notices.Of(call).story_open_flag = 0;
        Tutorial.ReadEpisode(call, actId, episodeId);
        UnlockPictures(call, actId, episodeId);
        if (call.World.LowData.story!.last!.FirstOrDefault(end => end.act_id == actId && end.episode_id == episodeId) is { } last)
            user.clear_section_id = Math.Max(user.clear_section_id, last.section_id);
        return new()
        {
            story_first_read = reward,
            u_illust_album = user.u_illust_album ?? [],
            user = new() { clear_section_id = user.clear_section_id },
        };
    }

    private static Backstage.Response.Main AnswerBackstage(Call call, Backstage.Request.Main request)
    {
        var episode = Array.Find(call.User.u_story_backstage_episode ?? [],
            row => row.backstage_id == request.backstage_id && row.backstage_episode_id == request.backstage_episode_id)
                ?? throw NotOpen();
        return new()
        {
            story_first_read = Read(call, ref episode.read_flag, StoryKind.Backstage, request.backstage_id,
                request.backstage_episode_id),
        };
    }

    private static Event.Response.Main AnswerEvent(Call call, Event.Request.Main request)
    {
        var episode = Array.Find(call.User.u_story_event_episode ?? [],
            row => row.event_story_id == request.event_story_id && row.event_story_episode_id == request.event_story_episode_id)
            ?? throw NotOpen();
        UnlockPictures(call, request.event_story_id, request.event_story_episode_id);
        return new()
        {
            story_first_read = Read(call, ref episode.read_flag, StoryKind.Event, request.event_story_id,
                request.event_story_episode_id),
            u_illust_album = call.User.u_illust_album ?? [],
        };
    }

    private static Crossbackstage.Response.Main AnswerCrossbackstage(Call call, Crossbackstage.Request.Main request)
    {
        var story = Array.Find(call.User.u_story_cross_backstage ?? [],
            row => row.cross_backstage_id == request.cross_backstage_id) ?? throw NotOpen();
        var reward = Read(call, ref story.read_flag, StoryKind.CrossBackstage, request.cross_backstage_id, 0);
        return new() { story_first_read = reward };
    }

    private static Campbackstage.Response.Main AnswerCampbackstage(Call call, Campbackstage.Request.Main request)
    {
        var story = Array.Find(call.User.u_story_camp_backstage ?? [],
            row => row.camp_backstage_id == request.camp_backstage_id) ?? throw NotOpen();
        var reward = Read(call, ref story.read_flag, StoryKind.CampBackstage, request.camp_backstage_id, 0);
        return new() { story_first_read = reward };
    }

    private static Eventopen.Response.Main AnswerEventopen(Call call, Eventopen.Request.Main request)
    {
        var episode = Array.Find(call.Master.m_story_event_episode ?? [],
            row => row.event_story_id == request.event_story_id && row.event_story_episode_id == request.event_story_episode_id)
            ?? throw NotOpen();
        var open = call.User.u_story_event_episode ?? [];
        if (open.Any(row =>
            row.event_story_id == episode.event_story_id && row.event_story_episode_id == episode.event_story_episode_id))
            return new();
        var story = call.Master.m_story_event!.First(row => row.event_story_id == episode.event_story_id);
        var order = new EventStoryOrder(call.Master, open, story.original_event_id);
        if (story.bookmark_open_flag != 1 || order.IsRevivedBy(call.User.u_event_revival_select)
            || !order.IsInTurn(episode.event_story_id, episode.event_story_episode_id))
            throw NotOpen();
        Goods.PayItem(call, episode.bookmark_item_id, episode.bookmark_consume_num);
        Stories.OpenEventEpisode(call, episode.event_story_id, episode.event_story_episode_id);
        return new();
    }

    private static Lessonopen.Response.Main AnswerLessonopen(Call call, Lessonopen.Request.Main request)
    {
        var episode = Stories.LessonEpisode(call, request.program_id, request.lesson_id,
            request.lesson_episode_id)
            ?? throw NotOpen();
        if ((call.User.u_story_program_lesson_episode ?? []).Any(row =>
            (row.program_id, row.lesson_id, row.lesson_episode_id)
                == (episode.program_id, episode.lesson_id, episode.lesson_episode_id)))
            return new();
        if (call.Master.m_program!.First(row => row.program_id == episode.program_id).bookmark_open_flag != 1)
            throw NotOpen();
        Goods.PayItem(call, episode.bookmark_item_id, episode.bookmark_consume_num);
        Stories.OpenLessonEpisode(call, episode);
        return new();
    }

    // Marks an episode as read and gives what its first reading brings.
    private static ItemEventInfoRootObject Read(Call call, ref int readFlag, StoryKind kind, int storyId, int episodeId)
    {
        if (readFlag == 1)
            throw new Refusal(enStatusCode.AlreadyFlagged);
        readFlag = 1;
        Missions.Count(call, Deed.Story);
        var rule = Array.Find(call.Rules.story_rewards ?? [], row => row.story_kind == (int)kind
            && (row.story_id == 0 || row.story_id == storyId) && (row.episode_id == 0 || row.episode_id == episodeId));
        return Goods.Give(call, rule?.reward, "Story reward");
    }

    /// <param name="storyId">A chapter or a tale; their numbers never meet.</param>
    private static void UnlockPictures(Call call, int storyId, int episodeId)
    {
        foreach (var picture in call.Master.m_illust_album ?? [])
        {
            if (picture.act_id == storyId && picture.episode_id == episodeId)
                Rows.Open(ref call.User.u_illust_album, row => row.illust_album_id,
                    new UIllustAlbumObject { illust_album_id = picture.illust_album_id, new_flag = 1 });
        }
    }

    private static Refusal NotOpen() => new(enStatusCode.BadRequest, "The episode isn't open.");
}
