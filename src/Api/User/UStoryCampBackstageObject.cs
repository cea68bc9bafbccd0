namespace K7.Api.User;

/// <summary>A camp backstage story.</summary>
public sealed class UStoryCampBackstageObject
{
    public int camp_backstage_id; // key
    public int read_flag; // 1 once read
}
