namespace K7.Api.User;

/// <summary>Intimacy of one bloom group.</summary>
public sealed class UCardIntimacyObject
{
    public int bloom_group_id; // key; the cards of a bloom group share their intimacy
    public int intimacy; // 0 to 300
}
