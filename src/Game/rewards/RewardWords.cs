namespace K7.Game;

/// <summary>How the screens of rewards name one of them.</summary>
public static class RewardWords
{
    public static string Name(int type, int? optionId) =>
        SysString.GetRewardItem(type, optionId, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);

    /// <summary>Its name, count and unit.</summary>
    public static string Line(int type, int num, int? optionId) => Fill("{0} x{1}{2}", type, num, optionId);

    /// <summary>
    /// Puts name, count and unit into the three places of a text. Things of which there is only one have no count of their own, and
    /// the text would end in a bare "x".
    /// </summary>
    public static string Fill(string? format, int type, int num, int? optionId) => SysString.Format(
        format, Name(type, optionId), SysString.GetRewardNum(type, num, optionId) is { Length: > 0 } count ? count : "1",
        SysString.GetRewardUnit(type, optionId));
}
