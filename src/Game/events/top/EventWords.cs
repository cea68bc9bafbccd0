using System.Globalization;

namespace K7.Game;

/// <summary>The words and numbers that all pages and dialogs of events write alike.</summary>
internal static class EventWords
{
    public static string Text(FixedStringAppStringEvent.ID id, params ReadOnlySpan<object?> values) =>
        values.IsEmpty ? SysString.GetEvent(id) : SysString.Format(SysString.GetEvent(id), values);

    public static string Tenths(float number) => number.ToString("#,0.0", CultureInfo.InvariantCulture);

    /// <summary>
    /// Among the best how many in a hundred a place is, rounded up to a tenth. Every step has single precision.
    /// </summary>
    public static float TopPercent(uint ranking, uint participants) => MathF.Ceiling((float)ranking / participants * 1000) / 10;

    /// <summary>Cards and titles take two lines.</summary>
    public static string RewardOnTwoLines(int type, int? optionId) => SysString.GetRewardItem(
        type, optionId, SysString.CardNameType.CardName_CharaName_twoLine, SysString.TitleNameType.TwoLine);

    public static string RewardOnOneLine(int type, int? optionId) => SysString.GetRewardItem(
        type, optionId, SysString.CardNameType.CardName_CharaName_oneLine, SysString.TitleNameType.OneLine);

    public static string ProgramName(int? programId) => SysMaster.GetProgramObject(programId ?? 0) is { } program
        ? SysString.GetD_Program(program.program_name_id).Replace('\n', ' ')
        : "";

    /// <summary>The team whose colour a spot of an outing has.</summary>
    public static int TeamOfSpot(int? programId, int spot) =>
        SysMaster.GetProgramLessonSpotObjectBySpotId(programId ?? 0, spot)?.tmp_team_type ?? (int)Sys.TeamType.Spring;
}
