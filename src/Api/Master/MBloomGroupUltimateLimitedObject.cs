namespace K7.Api.Master;

/// <summary>A bloom group whose ultimate evolution is still withheld.</summary>
public sealed class MBloomGroupUltimateLimitedObject
{
    public int bloom_group_id; // its cards can't take the ultimate evolution yet
    public string? op_date;
}
