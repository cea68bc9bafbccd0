/*
 * Makes the choices of the voice tab's filter dialog in three groups: year, kind, and what is
 * still missing. Each group has an enum type of its own, and that is how AppSceneExchange tells
 * the groups apart in the one mixed list of selected values.
 */
using Button = K7.Game.UIDialogFilterScroll.State.Item.Button;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ExchangeId = K7.Game.FixedStringAppStringExchange.ID;
using Group = K7.Game.UIDialogFilterScroll.State.Item;
using Kind = K7.Game.Sys.Filter.VoiceType;
using Missing = K7.Game.Sys.Filter.ObtainStateSeason;
using Year = K7.Game.Sys.Filter.AnnivYear;

namespace K7.Game;

/// <summary>What the voice tab can be filtered by.</summary>
public static class ExchangeVoiceFilter
{
    /// <summary>
    /// Holds one value from each group on purpose. The filter intersects the three groups, so one
    /// without a value would let nothing through.
    /// </summary>
    public static List<Enum> Everything => [Year.All, Kind.All, Missing.All];

    /// <summary>
    /// In the last group Yet fits a category where any of the teams 1 to 4 has a set left, while a
    /// season's choice asks for one team, using the enum value as the team's number.
    /// </summary>
    public static UIDialogFilterScroll.State Choices() => new(
        new Group(
            typeof(Year), SysString.GetCommon(CommonId.ReleaseYear), 1, true, true,
            Of(Year.y1, CommonId.Year1), Of(Year.y2, CommonId.Year2), null, null, All(Year.All)),
        new Group(
            typeof(Kind), SysString.GetExchange(ExchangeId.VoiceContent), 1, true, true,
            Of(Kind.Season, CommonId.Season), Of(Kind.Birthday, CommonId.Birthday), Of(Kind.Cast, CommonId.Cast), null,
            All(Kind.All)),
        new Group(
            typeof(Missing), SysString.GetCommon(CommonId.GetSituation), 2, true, true,
            Of(Missing.Yet, CommonId.All_NotGet) with { IsSelectAll = true }, null, null, null, null,
            Of(Missing.SpringYet, ExchangeId.ClassSpring_NotGet), Of(Missing.SummerYet, ExchangeId.ClassSummer_NotGet),
            Of(Missing.AutumnYet, ExchangeId.ClassAutumn_NotGet), Of(Missing.WinterYet, ExchangeId.ClassWinter_NotGet),
            All(Missing.All)));

    private static Button Of(Enum value, CommonId text) => new(value, SysString.GetCommon(text));

    /// <summary>
    /// As above, but with the text from the exchange's own strings.
    /// </summary>
    private static Button Of(Enum value, ExchangeId text) => new(value, SysString.GetExchange(text));

    private static Button All(Enum value) => Of(value, CommonId.All) with { IsAll = true };
}
