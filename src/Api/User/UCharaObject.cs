namespace K7.Api.User;

/// <summary>One character of the troupe.</summary>
public sealed class UCharaObject
{
    public int chara_id;
}
