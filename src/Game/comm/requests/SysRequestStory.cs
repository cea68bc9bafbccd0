/*
 * Sends one request for each kind of story, with the ids that name the episode in that kind's own
 * terms. The ids are all plain ints and nothing checks them here, so the method chosen must fit
 * the story that the ids come from. Success or failure reaches the caller only through the status.
 */
namespace K7.Game;

/// <summary>Stories: opening them, and noting that one was read.</summary>
public static class SysRequestStory
{
    /// <summary>
    /// An ordinary method in spite of its name: with these parameters it can't be the program's
    /// entry point.
    /// </summary>
    public static void Main(int actId, int episodeId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.StoryMain, responseDel, new Api.Story.Main.Request.Main
        {
            act_id = actId,
            episode_id = episodeId,
        });

    /// <summary>
    /// The episode number goes along with its backstage id; the camp and cross kinds below do with
    /// one id.
    /// </summary>
    public static void Backstage(int backstageId, int backstageEpisodeId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.StoryBackstage, responseDel, new Api.Story.Backstage.Request.Main
        {
            backstage_id = backstageId,
            backstage_episode_id = backstageEpisodeId,
        });

    /// <summary>
    /// A single id is enough here, as no episode is sent.
    /// </summary>
    public static void Campbackstage(int campBackstageId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.StoryCampbackstage, responseDel, new Api.Story.Campbackstage.Request.Main
        {
            camp_backstage_id = campBackstageId,
        });

    /// <summary>
    /// Also takes one id, but a cross backstage id, which the compiler can't tell from a camp one.
    /// </summary>
    public static void Crossbackstage(int crossBackstageId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.StoryCrossbackstage, responseDel, new Api.Story.Crossbackstage.Request.Main
        {
            cross_backstage_id = crossBackstageId,
        });

    /// <summary>
    /// Takes the same two ids as Eventopen but goes to another endpoint, so the two calls don't
    /// replace each other.
    /// </summary>
    public static void Event(int eventStoryId, int eventStoryEpisodeId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.StoryEvent, responseDel, new Api.Story.Event.Request.Main
        {
            event_story_id = eventStoryId,
            event_story_episode_id = eventStoryEpisodeId,
        });

    /// <summary>
    /// Only the endpoint and the body type set this apart from Event.
    /// </summary>
    public static void Eventopen(int eventStoryId, int eventStoryEpisodeId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.StoryEventopen, responseDel, new Api.Story.Eventopen.Request.Main
        {
            event_story_id = eventStoryId,
            event_story_episode_id = eventStoryEpisodeId,
        });

    /// <summary>
    /// Sends the same three ids as SysRequestLesson.Advend, but to the story endpoint; a lesson
    /// that is waiting goes on through Advend.
    /// </summary>
    public static void StoryLessonOpen(int programId, int lessonId, int lessonEpisodeId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.StoryLessonopen, responseDel, new Api.Story.Lessonopen.Request.Main
        {
            program_id = programId,
            lesson_id = lessonId,
            lesson_episode_id = lessonEpisodeId,
        });
}
