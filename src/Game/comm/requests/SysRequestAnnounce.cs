/*
 * Sends one operation, AnnounceDown, with a single flag set to 1 in a new record; the flag tells
 * the server which notice is meant. The public methods differ in that flag alone and share Send,
 * which wraps the caller's callback to deal with a refusal first.
 */
namespace K7.Game;

/// <summary>
/// Taking down the notices that the title and home screens have shown. Should the server refuse, the way leads back to
/// the title, and the caller hears of it all the same.
/// </summary>
public static class SysRequestAnnounce
{
    public static void Down(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { title_flag = 1 }, responseDel);

    public static void RookieAnnounceDown(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { task_rookie_flag = 1 }, responseDel);

    public static void ChallengeAnnounceDown(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { task_flag = 1 }, responseDel);

    public static void EventFinishAnnounceDown(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { event_finish_flag = 1 }, responseDel);

    public static void EventRewardReceiptAnnounceDown(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { event_reward_receipt_flag = 1 }, responseDel);

    public static void ChangeItemAnnounceDown(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { change_item_flag = 1 }, responseDel);

    public static void ReviewTutorialnnounceDown(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { review_tutorial_flag = 1 }, responseDel);

    public static void StoryOpenAnnounceDown(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { story_open_flag = 1 }, responseDel);

    public static void RankReplaceAnnounceDown(Action<enStatusCode>? responseDel) =>
        Send(new Api.Announce.Down.Request.Main { rank_replace_flag = 1 }, responseDel);

    /// <summary>
    /// The caller's callback is wrapped rather than passed on, because SysRequest leaves the game's
    /// own conditions to the callback and opens no dialog for them.
    /// </summary>
    private static void Send(Api.Announce.Down.Request.Main notice, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(
            enApiType.AnnounceDown,
            status =>
            {
                // Statuses that SysRequest itself leads back to the title don't reach this
                // callback, so the dialog isn't opened twice.
                if (status != enStatusCode.OK)
                    SysRequest.OpenTop(status);
                // Runs after a refusal too, so the caller must look at the status before it counts
                // the notice as gone.
                responseDel?.Invoke(status);
            },
            notice);
}
