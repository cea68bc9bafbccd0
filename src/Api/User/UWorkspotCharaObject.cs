namespace K7.Api.User;

/// <summary>The characters who have worked at one spot.</summary>
public sealed class UWorkspotCharaObject
{
    public int workarea_id; // key with workspot_id
    public int workspot_id;
    public long workspot_chara_bit; // bit chara_id - 1 is set for each who worked there
}
