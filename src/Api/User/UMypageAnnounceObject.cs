namespace K7.Api.User;

/// <summary>The home-screen notices.</summary>
public sealed class UMypageAnnounceObject
{
    public int? last_get_title_id; // title earned last and not yet announced, or null
    public int? last_get_task_rookie_id; // rookie mission achieved last and not yet announced, or null
    public int? last_get_task_daily_id; // the same for daily missions
    public int? last_get_task_weekly_id; // for weekly missions
    public int? last_get_task_limited_id; // for limited missions
    public int box_count; // presents waiting in the box
    public int news_flag; // 1 when there is news
    public int friend_flag; // 1 when there is friend news
    public int friend_accept_flag; // 1 when friend requests wait for an answer
    public int event_finish_flag; // 1 when an event the player took part in has ended
    public int event_reward_receipt_flag; // 1 when event rewards have been delivered
    public int review_tutorial_flag; // 1 when the player should be offered the tutorial review
    public int story_open_flag; // 1 when new story has opened
    public int rank_replace_old_rank; // the rank before a rank replacement
    public ItemEventInfoRootObject? rank_replace_reward; // other than null: a rank replacement to announce
    public ChangeItemObject[]? change_item; // items turned into others
}

/// <summary>One item change announced on the home screen.</summary>
public sealed class ChangeItemObject
{
    public int change_type; // 1: one item replaced by another; no other kind is shown
    public int item_id; // the item taken away
    public int change_item_id; // the item given for it
    public uint num;
}
