namespace K7.Api.User;

/// <summary>The player's counters and currencies.</summary>
public sealed class UStatusObject
{
    public int player_rank;
    public long player_exp; // all experience ever gained
    public long story_exp; // opens main-story episodes from rank 55 on
    public int lp; // stamina for lessons at the moment of the reply; may exceed the maximum
    public int lp_next_recovery_time; // seconds from the reply to the next point
    public int sp; // stamina for acts at the moment of the reply; may exceed the maximum
    public int sp_next_recovery_time; // seconds from the reply to the next point
    public int diamond_purchase; // paid diamonds
    public int diamond_free; // free diamonds
    public int coin;
    public int friend_point;
    public int tension; // 0 to 100
    public int remaining_actorshigh; // turns of the actors-high state still to come
    public int card_max; // how many cards the player may hold
    public int play_lesson_count;
    public int play_performance_count;
    public int play_theater_count;
    public int play_work_count;
}
