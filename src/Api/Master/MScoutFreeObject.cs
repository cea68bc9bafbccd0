namespace K7.Api.Master;

/// <summary>The free draws of a scout.</summary>
public sealed class MScoutFreeObject
{
    public int scout_id; // scout (m_scout) that offers free draws
    // kind of free draw, Sys.ScoutConsumeType value (FreeContinuous 5, FreeSingle 6), passed on to the draw
    public int consume_type;
    public int max_count; // free draws the scout offers
}
