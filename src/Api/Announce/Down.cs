namespace K7.Api.Announce.Down;

public static class Request
{
    /// <summary>api/announce/down clears home-screen notices the player has seen, one flag for each.</summary>
    public sealed class Main
    {
        public int title_flag; // clears last_get_title_id of the notices
        public int task_rookie_flag; // clears last_get_task_rookie_id
        public int task_flag; // clears the notices of daily, weekly and limited missions
        public int event_finish_flag;
        public int event_reward_receipt_flag;
        public int review_tutorial_flag;
        public int story_open_flag;
        public int change_item_flag; // clears change_item
        public int rank_replace_flag; // clears rank_replace_old_rank and rank_replace_reward
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/announce/down.</summary>
    public sealed class Main : DeltaBody;
}
