namespace K7.Game;

/// <summary>How the screens of rewards name one of them.</summary>
public static class RewardWords
{
    public static string Name(int type, int? optionId) =>
        SysString.GetRewardItem(type, optionId, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);

    /// <summary>Its name, count and unit; only the name for things of which there is just one.</summary>
    public static string Line(int type, int num, int? optionId) => SysString.GetRewardNum(type, num, optionId) is { Length: > 0 }
        ? Fill("{0} x{1}{2}", type, num, optionId)
        : Name(type, optionId);

    /// <summary>Puts name, count and unit into the three places of a text.</summary>
    public static string Fill(string? format, int type, int num, int? optionId) => SysString.Format(
        format, Name(type, optionId), SysString.GetRewardNum(type, num, optionId), SysString.GetRewardUnit(type, optionId));
}
