namespace K7.Api.Master;

/// <summary>A timed event.</summary>
public sealed class MEventObject
{
    public int event_id; // key
    public int event_name_id; // text (D_Event)
    public int? program_id; // null: no program
    public int? event_story_id; // null: no story
    public int event_boost_id; // its set of boost cards
    public int event_ed_flag; // 1: play is over; rewards may still be open
    public string? event_ed_date; // end of play
    public string? ed_date; // end of the event as a whole, rewards and exchange included
    public int event_resource_no; // number of its picture set
    public int? loop_interval_point; // event points between two repeating rewards; null: none
    public int? event_point_name_id; // text (D_EventPointName); null: the general name
    public int? unit_name_id; // text (Cmn) of the points' unit; null: the general one
    public int? item_icon_id; // icon number of the event's point item (season events); null: none
    public int event_type; // EventKind; rows ascend by it too
    public int? rival_name_id; // text; null: none
    public int? dudiduv_explanation_id; // unused
    public string? pre_op_date; // unused
    public string? middle_report_date; // interim result of a vote event
    public string? final_report_date; // final result of a vote event
    public int? title_border_point; // points that earn the event's title; null: none
    public int? training_card_id; // training card of a camp event; null: none
    public long? training_card_reward_point; // event points that earn the training card
    public long? performance_border_point; // unused
    public int? outing_map_id; // which map an outing event has
    public int? season_type; // Sys.SeasonType of an outing event
}
