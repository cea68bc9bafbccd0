using System.Globalization;
using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>The sentences that several of the tryouts' screens and dialogs have in common.</summary>
internal static class ScoutTexts
{
    public static string Of(Sc id, params ReadOnlySpan<object?> values) => SysString.Format(SysString.GetScout(id), values);

    public static string Of(Cmn id, params ReadOnlySpan<object?> values) => SysString.Format(SysString.GetCommon(id), values);

    public static string Number(long? number) => number?.ToString(CultureInfo.InvariantCulture) ?? "";

    public static string ItemName(int? itemId) => itemId is { } id ? SysString.GetItemName(id) : "";

    public static string CardName(MCardObject card) =>
        $"{SysString.GetCardName_bracket(card.card_id)}{SysString.GetCharaFullName(card.chara_id)}";

    /// <summary>The team that a birthday medal is for.</summary>
    public static string Season(int? medalId) => medalId switch
    {
        ScoutManager.SpringMedalId => SysString.GetCommon(Cmn.ClassSpring),
        ScoutManager.SpringMedalId + 1 => SysString.GetCommon(Cmn.ClassSummer),
        ScoutManager.SpringMedalId + 2 => SysString.GetCommon(Cmn.ClassAutumn),
        ScoutManager.SpringMedalId + 3 => SysString.GetCommon(Cmn.ClassWinter),
        _ => "",
    };

    /// <summary>The item that a confirmation announces as a draw's bonus, if there is one.</summary>
    public static ItemEventInfoObject? FirstItem(ItemEventInfoRootObject? bonus) =>
        bonus?.item_event_info?.FirstOrDefault(good => good.option_id is not null);

    public static string Points(string name, int num) => Of(Sc.Sc_Dialog_Text16, name, num, SysString.UnitPt, name);
}
