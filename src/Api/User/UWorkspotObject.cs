namespace K7.Api.User;

/// <summary>A work spot open to the player.</summary>
public sealed class UWorkspotObject
{
    public int workarea_id; // key with workspot_id
    public int workspot_id;
    public int new_flag; // 1 while the spot is new
    public string? limited_date; // from when the spot can be used again; null or empty: now
}
