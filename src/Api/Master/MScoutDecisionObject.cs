namespace K7.Api.Master;

/// <summary>The card that a scout guarantees at a certain draw.</summary>
public sealed class MScoutDecisionObject
{
    public int scout_id; // decision scout (m_scout); its rows are read sorted by decision_count
    public int decision_count; // number of draws at which the card is guaranteed
    public int card_id; // guaranteed card (m_card)
}
