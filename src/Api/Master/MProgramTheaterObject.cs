namespace K7.Api.Master;

/// <summary>A theater play with its formal cast.</summary>
public sealed class MProgramTheaterObject
{
    public int program_id; // rows ascend by it too
    public int theater_id; // key
    public int synopsis_title_id; // text (D_Theater)
    public int synopsis_body_id; // text (D_TheaterTitle)
    public int[]? cast_types; // Sys.TheaterCasttypes of each place: Lead 1, Sublead 2, Support 3
    public CastDetailIdsObject[]? cast_detail_ids;
    public CastFormalCardIdsObject[]? cast_formal_card_ids;
    public int ticket_item_id; // item that pays for it
    public int ticket_consume_num; // how many
}

/// <summary>The description of one role.</summary>
public sealed class CastDetailIdsObject
{
    public int cast_detail_title; // text (D_CastTitle)
    public int cast_detail_body; // text (D_CastText)
}

/// <summary>A card of the formal cast.</summary>
public sealed class CastFormalCardIdsObject
{
    public int card_id;
    public int position; // the place it fills, from 1
}
