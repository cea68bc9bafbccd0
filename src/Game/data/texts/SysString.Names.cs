/*
 * Turns ids from the master tables into names for the screen. A getter looks up the row for its id
 * in SysMaster, takes the name id from that row and asks a text getter for the words; longer names
 * are then built from these short ones, often through a template filled in by Format. A missing
 * row gives an empty string and not null, so results can be joined without checks. The card names
 * and CharaNameOf also serve the reward texts. Nothing is cached, so a changed row or text shows
 * at the next call.
 */
#nullable disable annotations
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>What things and people are called. Something that the tables lack has an empty name.</summary>
public static partial class SysString
{
    // People ------------------------------------------------------------------------------------------------------------

    public static string GetCharaFirstName(int chara_id) =>
        SysMaster.GetCharaObject(chara_id) is { } chara ? GetD_FirstName(chara.chara_first_name_id) : "";

    /// <summary>
    /// Fills the Pr_InfoSet03 template with the first name as {0} and the last name as {1}, so the
    /// text decides which of them stands in front. Without a last name the template is skipped,
    /// because its separators would be left around an empty place.
    /// </summary>
    public static string GetCharaFullName(int charaId)
    {
        // A last name id of 0 or below means that there is none. The pattern also fails for an
        // unknown character, whose first name is then empty as well, so the result is "".
        var lastName = SysMaster.GetCharaObject(charaId) is { chara_last_name_id: > 0 and var id } ? GetD_LastName(id) : "";
        return string.IsNullOrEmpty(lastName)
            ? GetCharaFirstName(charaId)
            : Format(GetPresent(FixedStringAppStringPresent.ID.Pr_InfoSet03), GetCharaFirstName(charaId), lastName);
    }

    /// <summary>
    /// Only the word for birthday comes from the texts; the order and the possessive 's are fixed
    /// here.
    /// </summary>
    public static string GetBirthdayTitle(int chara_id) => $"{GetCharaFirstName(chara_id)}'s {Birthday}";

    /// <summary>The season that a team or its ensemble stands for.</summary>
    public static string GetClassString(Sys.TeamType teamType) => GetClassString((int)Sys.ConvertTeam(teamType));

    /// <summary>
    /// Takes the number as it stands, while the overload for the enum sends it through
    /// Sys.ConvertTeam first. That overload's cast to int matters: without it the call could pick
    /// itself again and never end. A team with no case here, such as a mixed one, has an empty
    /// name.
    /// </summary>
    public static string GetClassString(int teamType) => (Sys.TeamType)teamType switch
    {
        Sys.TeamType.Spring => ClassSpring,
        Sys.TeamType.Summer => ClassSummer,
        Sys.TeamType.Autumn => ClassAutumn,
        Sys.TeamType.Winter => ClassWinter,
        _ => "",
    };

    // Cards -------------------------------------------------------------------------------------------------------------

    public static string GetCardName(int card_id) =>
        SysMaster.GetCardObject(card_id) is { } card ? GetD_CardName(card.card_name_id) : "";

    /// <summary>
    /// The brackets belong to the Bracket02 template and the name goes in as {0}. An unknown card
    /// therefore still gets what the template puts around its empty name.
    /// </summary>
    public static string GetCardName_bracket(int card_id) => Format(GetCommon(CommonId.Bracket02), GetCardName(card_id));

    /// <summary>
    /// No space is added between the two names; the closing bracket is what parts them.
    /// </summary>
    public static string GetCardNameFull_oneLine(int card_id) => $"{GetCardName_bracket(card_id)}{CharaNameOf(card_id)}";

    /// <summary>
    /// The break is a bare \n, the same sign at which GetLineList splits a text.
    /// </summary>
    public static string GetCardNameFull_twoLine(int card_id) => $"{GetCardName_bracket(card_id)}\n{CharaNameOf(card_id)}";

    /// <summary>
    /// The default differs from the other switches here: a rarity without a case is shown as N and
    /// not left empty.
    /// </summary>
    public static string GetRarityName(int rarity) => GetCommon((Sys.Rarity)rarity switch
    {
        Sys.Rarity.R => CommonId.Rarity_R,
        Sys.Rarity.SR => CommonId.Rarity_SR,
        Sys.Rarity.SSR => CommonId.Rarity_SSR,
        _ => CommonId.Rarity_N,
    });

    // Items -------------------------------------------------------------------------------------------------------------

    public static string GetItemName(int itemId) => SysMaster.GetItemObject(itemId) is { } item ? GetItem(item.item_name_id) : "";

    /// <summary>
    /// Reads detail_name_id through GetItemText, not item_name_id through GetItem: name and
    /// description have separate ids and getters, which must not be mixed.
    /// </summary>
    public static string GetItemDetail(int itemId) =>
        SysMaster.GetItemObject(itemId) is { } item ? GetItemText(item.detail_name_id) : "";

    /// <summary>What an item fills up.</summary>
    public static string GetItemTypeString(Sys.ItemEffectType type) => type switch
    {
        Sys.ItemEffectType.LP => Lp,
        Sys.ItemEffectType.SP => Sp,
        Sys.ItemEffectType.EXP => Exp,
        _ => "",
    };

    // Voices ------------------------------------------------------------------------------------------------------------

    /// <summary>A package of voices, by who speaks and on what occasion.</summary>
    public static string GetVoicePackageName(int voicePackageId)
    {
        // Needed although GetVoicePackageTitleName makes the same check: without it an unknown
        // package would fail at voice_type below.
        if (SysMaster.GetVoicePackageObject(voicePackageId) is not { } package)
            return "";
        // Cast voices are told by a person and the others by a team. The person is the character
        // of the package's first voice, so the order of that list matters. The list pattern also
        // fails on an empty or null list, which leaves the speaker empty.
        var speaker = package.voice_type != (int)Sys.MypageVoiceType.CastVoice ? GetClassString(package.team_type)
            : SysMaster.GetVoiceObjectList(voicePackageId) is [var first, ..] ? GetCharaFirstName(first.chara_id)
            : "";
        // A New Year package of the spring team becomes 「, the ClassSpring word, a colon and a
        // space, the Season_001 text and 」. The frame stays even when the speaker or the title is
        // empty.
        return $"「{speaker}: {GetVoicePackageTitleName(voicePackageId)}」";
    }

    /// <summary>
    /// What option_id means depends on the type: for a character's birthday it is the character. A
    /// null season or option becomes 0 and goes through the usual lookup. Types without a case have
    /// an empty title.
    /// </summary>
    public static string GetVoicePackageTitleName(int voice_package_id)
    {
        if (SysMaster.GetVoicePackageObject(voice_package_id) is not { } package)
            return "";
        return (Sys.MypageVoiceType)package.voice_type switch
        {
            Sys.MypageVoiceType.Season => GetSeasonTitle(package.season_type ?? 0),
            Sys.MypageVoiceType.CharacterBirthday => GetBirthdayTitle(package.option_id ?? 0),
            Sys.MypageVoiceType.UserBirthday => GetCommon(CommonId.ManagerBD),
            Sys.MypageVoiceType.CastVoice => GetCommon(CommonId.CastVoice),
            _ => "",
        };
    }

    /// <summary>
    /// The numbers of the text ids have gaps, with no case for 006, 009 or 011, and go on at 100
    /// for the anniversaries. So each season is matched to its text by name, and a text id can't be
    /// worked out from the season's value. A new season stays empty until it gets a case here.
    /// </summary>
    public static string GetSeasonTitle(int season_type) => (Sys.MypageSeasonType)season_type switch
    {
        Sys.MypageSeasonType.NewYear => GetCommon(CommonId.Season_001),
        Sys.MypageSeasonType.Valentine => GetCommon(CommonId.Season_002),
        Sys.MypageSeasonType.WhiteDay => GetCommon(CommonId.Season_003),
        Sys.MypageSeasonType.AprilFool => GetCommon(CommonId.Season_004),
        Sys.MypageSeasonType.ChildrensDay => GetCommon(CommonId.Season_005),
        Sys.MypageSeasonType.StarFestical => GetCommon(CommonId.Season_007),
        Sys.MypageSeasonType.SummerVacation => GetCommon(CommonId.Season_008),
        Sys.MypageSeasonType.Halloween => GetCommon(CommonId.Season_010),
        Sys.MypageSeasonType.Christmas => GetCommon(CommonId.Season_012),
        Sys.MypageSeasonType.Anniversary_1st => GetCommon(CommonId.Season_100),
        Sys.MypageSeasonType.Anniversary_2st => GetCommon(CommonId.Season_101),
        _ => "",
    };

    // Events ------------------------------------------------------------------------------------------------------------

    /// <summary>How hard an act is. Outings and etudes have names of their own for it.</summary>
    public static string GetDigestBossName(int bossType, int eventType) => (ProgramOf(eventType), bossType) switch
    {
        (ProgramKind.Outing, (int)Sys.OutingType.Easy) => GetCommon(CommonId.Easy),
        (ProgramKind.Outing, (int)Sys.OutingType.Normal) => GetCommon(CommonId.Normal),
        (ProgramKind.Outing, (int)Sys.OutingType.Hard) => GetCommon(CommonId.Hard),
        (ProgramKind.Outing, (int)Sys.OutingType.VeryHard) => GetCommon(CommonId.VeryHard),
        (ProgramKind.Etude, (int)Sys.kEtudeType.Easy) => GetCommon(CommonId.Easy),
        (ProgramKind.Etude, (int)Sys.kEtudeType.Normal) => GetCommon(CommonId.Normal),
        (ProgramKind.Etude, (int)Sys.kEtudeType.Hard) => GetCommon(CommonId.Hard),
        (ProgramKind.Outing or ProgramKind.Etude, _) => "",
        (_, (int)Sys.kDigestBossType.Easy) => GetCommon(CommonId.Matinee),
        (_, (int)Sys.kDigestBossType.Normal) => GetCommon(CommonId.Soiree),
        (_, (int)Sys.kDigestBossType.Hard) => GetCommon(CommonId.FinalPerf),
        (_, (int)Sys.kDigestBossType.Emergency) => GetCommon(CommonId.AdditionalPerf),
        _ => "",
    };

    /// <summary>What an event's points are called; without a name of their own, as everywhere.</summary>
    public static string GetEventPointName(int? eventPointNameId) =>
        eventPointNameId is { } id ? GetD_EventPointName(id) : GetEvent(FixedStringAppStringEvent.ID.Ev_EventPt);

    /// <summary>
    /// The count goes to Format as {0}, whose provider Plurals.Instance sees it too, so the text
    /// can depend on the number; a text without a place for it stays as it is. Without an id the
    /// count is ignored and the common point unit is used.
    /// </summary>
    public static string GetEventUnitName(int? unitNameId, long count = 0) =>
        unitNameId is { } id ? Format(GetCommon(id), count) : UnitPt;

    /// <summary>How much story experience the next episode still needs.</summary>
    public static string GetNeedEXPForAct2() => SysUser.GetNeedExp_2ndStory() is > 0 and var missing
        ? Format(GetDialog(DialogId.Di_Dialog_RankUp_Text06), missing)
        : GetDialog(DialogId.Di_Dialog_RankUp_Text07);

    /// <summary>
    /// Null when the kind of event has no program. In GetDigestBossName null matches neither Outing
    /// nor Etude, so such an event falls through to the names for ordinary acts.
    /// </summary>
    private static ProgramKind? ProgramOf(int eventType) => EventTraits.Of((EventKind)eventType).Program;

    /// <summary>
    /// A missing card turns into character 0, which is looked up like any other id and has an empty
    /// name when the table has no such row.
    /// </summary>
    private static string CharaNameOf(int card_id) => GetCharaFullName(SysMaster.GetCardObject(card_id)?.chara_id ?? 0);

    /// <summary>
    /// GetCharaFullName needs this category wherever a name is shown. It works on every screen
    /// because Present is listed in staticCategory, which UnloadCategory leaves alone.
    /// </summary>
    private static string GetPresent(FixedStringAppStringPresent.ID id) => Get(FixedStringAppCategory.ID.Present, (int)id);
}
