namespace K7.Server.Players;

/// <summary>What the server keeps of a player beside the record it shares with the client. Every field is saved.</summary>
public sealed class HiddenState
{
    public long status_time; // when u_status was true, in seconds of the server's clock
    public int day; // the day that daily counts belong to, as yyyyMMdd
    public int week; // the Monday of the week that weekly counts belong to
    public Dictionary<int, int>? deeds; // how often everything was done, by Deed
    public long last_card_no; // the highest number any card had
    public long last_box_no; // the highest number any present had
    public string[]? untold; // members of the player record that changed while the reply could carry no changes
    public int[]? untold_titles; // earned before the one that home tells next, the latest last
    public int dice_throws; // requests that threw fixed dice

    public long waiting_exp; // the player's experience that reaches the next rank as soon as one can be told
    public int login_day; // the last day that brought a login bonus
    public int login_count; // bonuses taken from the calendar
    public int login_rookie_count; // and from the one for beginners
    public int login_just_num; // the highest number of login days rewarded
    public Dictionary<int, int>? login_limited; // bonuses taken, by campaign

    public FriendTie[]? friends; // of older servers; taken over into the table of ties
    public FriendListObject[]? offered_guests; // real players as they were when they were offered as guests
    public uint[]? offered_neighbours; // the others who were; they don't change
    public int friend_support_count; // since the player last came home
    public int friend_flower_count;
    public int friend_point_gain;

    public UCardObject[]? card_storage; // cards put away, ascending by number
    public int card_storage_version; // changes whenever they do

    public int video_day; // in Los Angeles, where the counters of videos begin anew
    public Dictionary<int, int>? videos; // views used on that day, by place
    public VideoView[]? video_views; // announced, not yet watched
    public Purchase[]? purchases;
    public DiamondEntry[]? diamonds;
    public LessonRun? lesson;
    public WorkRun? work;

    public int told_day; // the day on which the client last read the tables, as yyyyMMdd
    public EventMark[]? events;
    public Dictionary<int, int>? first_runs; // the points whose cards and titles a revival doesn't give again, by event
    public CampCard[]? camp_cards; // those that wait in the present box
    public ActMark[]? cleared_acts;
    public int[]? shows_seen; // by theater_id
    public Deal? deal; // waits for the player to exchange cards
}

/// <summary>The run of an event that a player's rows belong to.</summary>
public sealed class EventMark
{
    public int event_id;
    public int slot;
    public int settled_flag; // 1 once its end has been paid out
}

/// <summary>The card of a camp as it had grown by the end.</summary>
public sealed class CampCard
{
    public int event_id;
    public UCardObject? card;
}

/// <summary>An act that was cleared once.</summary>
public sealed class ActMark
{
    public int program_id;
    public int number;
}

/// <summary>The cards dealt after an etude.</summary>
public sealed class Deal
{
    public int event_id;
    public int[]? icons;
}

/// <summary>How a player stood to a neighbour, as older servers kept it.</summary>
public sealed class FriendTie
{
    public uint player_id;
    public int kind; // FriendKind
    public string? date; // since when
    public int flower_day; // when the player last gave a flower, as yyyyMMdd
    public int new_flag; // 1 until the player has seen it in the list
}

/// <summary>A rewarded video that a player is about to watch.</summary>
public sealed class VideoView
{
    public string? pseudo; // names this view, once
    public int place;
    public string? story_id; // the episode it opens, as "act-episode"
    public long end; // until when it counts, in seconds of the server's clock
}

/// <summary>A purchase with real money, from the check on.</summary>
public sealed class Purchase
{
    public int product_id; // the pack, or 0
    public int box_id; // the set, or 0
    public string? date; // when it was credited
    public string? purchase_token; // the store's name for it
}

/// <summary>A line of the history of diamonds.</summary>
public sealed class DiamondEntry
{
    public string? date;
    public int num; // above 0 for bought diamonds, below for spent ones
    public float price;
    public int text_id; // what they were spent on
    public int? format_id;
}

/// <summary>A part-time job under way.</summary>
public sealed class WorkRun
{
    public string? hash; // the token that its end must show
    public int workarea_id;
    public int workspot_id;
    public long workers; // a bit for each of the two members
    public long start; // in seconds of the server's clock
}

/// <summary>A lesson under way.</summary>
public sealed class LessonRun
{
    public int program_id;
    public int lesson_id;
    public string? hash; // the token that the next request must show
    public int turn; // turns played
    public int position_no; // who had the last one; the teacher, who says hello, before the first
    public long[]? cards; // the deck as it was at the start; 0 for an empty place
    public ItemEventInfoObject[]? drops;
    public int experience; // the player's, in all turns
    public int boost_experience; // the part of it that a petit event's cards brought
    public int partner_count; // turns of somebody who teaches or joins in
    public int cutin_count; // turns of the camp's card
    public int actorshigh_flag; // 1 once the actors-high state has come, or was there from the start
    public int old_rank; // the player's before the last turn told of a new one, or 0
    public int story_open_flag; // 1 when the last turn's experience has opened main story
    public int episode_id; // the lesson episode that waits to be seen, or 0
    public int special_episode_id; // the same for the special one
}
