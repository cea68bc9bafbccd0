using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using ExchangeId = K7.Game.FixedStringAppStringExchange.ID;

namespace K7.Game;

/// <summary>How the shop's screens put values into texts.</summary>
public static class ShopText
{
    public static string Of(DialogId id, params ReadOnlySpan<object?> values) =>
        SysString.Format(SysString.GetDialog(id), values);

    public static string Of(ExchangeId id, params ReadOnlySpan<object?> values) =>
        SysString.Format(SysString.GetExchange(id), values);

    /// <summary>The text that the label's template named, with the values in it.</summary>
    public static string With(this Label label, params ReadOnlySpan<object?> values) => Sys.GetFixedString(label, values) ?? "";

    /// <summary>What is left after spending.</summary>
    public static string Spent(int left) => SysString.LabelColor_Negative + left + SysString.LabelColor_Black;
}
