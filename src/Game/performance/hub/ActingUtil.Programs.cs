using ArrowType = K7.Game.CommonSortButtonSet.ArrowType;
using ProgramType = K7.Game.Sys.ProgramType;

namespace K7.Game;

// Which programs there are to choose from, and how they stand.
public static partial class ActingUtil
{
    public const string KEY_FILTER_STATE = "ACTING_KEY_FILTER_STATE";
    public const string KEY_SORT_STATE = "ACTING_KEY_SORT_STATE";

    /// <summary>Saturday and Sunday, as a program's week bits.</summary>
    public const uint Weekend = 65;

    private const int SpotCount = 4;

    public enum TabType
    {
        Main,
        Week,
        Event,
    }

    /// <summary>Whether a program has an act on, and if not, how one comes about.</summary>
    public enum PopType
    {
        OpenDigest = 1,
        OpenEventDigest,
        OpenEmergencyDigest,
        DigestByClearLesson,
        DigestByRandomLesson,
        OpenBattle,
        OpenOutingAct,
        CloseOutingAct,
        Hide,
    }

    public static bool IsEventClosed => getCountProgram(TabType.Event) == 0;

    /// <summary>From 64 on a Sunday down to 1 on a Saturday.</summary>
    public static uint TodayBit => 64u >> (int)AppUser.Date.DayOfWeek;

    public static TabType GetTabType(int program_type) => GetTabType((ProgramType)program_type);

    public static TabType GetTabType(ProgramType program_type) => program_type switch
    {
        ProgramType.Normal => TabType.Main,
        ProgramType.Week => TabType.Week,
        _ => TabType.Event,
    };

    public static TabType GetTabType(AppScreen.ScreenType screen) => screen switch
    {
        AppScreen.ScreenType.Acting_Week => TabType.Week,
        AppScreen.ScreenType.Acting_Event => TabType.Event,
        _ => TabType.Main,
    };

    /// <summary>A program's type, None for an unknown one.</summary>
    public static ProgramType TypeOf(int program_id) =>
        (ProgramType?)SysMaster.GetProgramObject(program_id)?.program_type ?? ProgramType.None;

    /// <summary>What the lessons and acts of a program are like.</summary>
    public static ProgramTraits TraitsOf(int program_id) => ProgramTraits.Of((ProgramKind)TypeOf(program_id));

    public static bool isPerformanceEvent(int program_type) => program_type == (int)ProgramType.Event;

    /// <summary>The player's programs that a tab lists, in the order of the player's record.</summary>
    public static IEnumerable<MProgramObject> ShownIn(TabType tab) =>
        from own in SysUser.Instance.u_program ?? []
        let program = SysMaster.GetProgramObject(own.program_id)
        where program is { show_flag: not 0 } && GetTabType(program.program_type) == tab
        select program;

    public static int getCountProgram(TabType tab) => ShownIn(tab).Count();

    public static List<int> GetProgramIdsWithUProgramCondition(Func<UProgramObject, bool> condition) =>
        [.. (SysUser.Instance.u_program ?? []).Where(condition).Select(row => row.program_id)];

    public static List<int> GetProgramIdsWithMProgramCondition(Func<MProgramObject, bool> condition) =>
        [.. (SysMaster.Instance.m_program ?? []).Where(condition).Select(row => row.program_id)];

    public static List<int> GetProgramIdsClear(Sys.Filter.kClear clear) =>
        GetProgramIdsWithUProgramCondition(row => clear == Sys.Filter.kClear.All || row.clear_flag == 0);

    public static List<int> GetProgramIdsAct(Sys.Filter.Act act) =>
        GetProgramIdsWithMProgramCondition(row => act == Sys.Filter.Act.All || row.section_id == (int)act);

    public static List<int> GetProgramIdsClass(Sys.Filter.Class team) =>
        GetProgramIdsWithMProgramCondition(row => team == Sys.Filter.Class.All || row.team_type == (int)team);

    /// <summary>The programs that pass one of the chosen values in each of the three groups.</summary>
    public static List<int> GetProgramIdList(List<Enum> enumList) =>
    [
        .. enumList.OfType<Sys.Filter.kClear>().SelectMany(GetProgramIdsClear)
            .Intersect(enumList.OfType<Sys.Filter.Act>().SelectMany(GetProgramIdsAct))
            .Intersect(enumList.OfType<Sys.Filter.Class>().SelectMany(GetProgramIdsClass)),
    ];

    public static List<int> GetProgramIds_inMainWindow() => GetProgramIdList(GetFilterEnumList());

    /// <summary>A program's place among the entries of its tab, from 1; the last place if it isn't among them.</summary>
    public static int GetPageNum(int program_id)
    {
        var shown = ShownIn(GetTabType(TypeOf(program_id))).ToList();
        return shown.FindIndex(program => program.program_id == program_id) is >= 0 and var index ? index + 1 : shown.Count;
    }

    /// <summary>Whether it may be opened today.</summary>
    public static bool IsProgram(int program_id) =>
        SysMaster.GetProgramObject(program_id) is not { program_type: (int)ProgramType.Week, week_bit: var days }
        || days == TodayBit || days == Weekend && (TodayBit & Weekend) != 0;

    public static PopType GetPopType(int program_id) => TraitsOf(program_id).Acts switch
    {
        ActForm.Standing when SysUser.GetProgramPerformanceObjectNormal(program_id) is { showing_flag: 1 } =>
            PopType.OpenDigest,
        ActForm.Etude =>
            SysUser.GetEventEtudeProgramObject(program_id) is null ? PopType.DigestByRandomLesson : PopType.OpenBattle,
        ActForm.Outing =>
            SysUser.GetProgramOutingObject(program_id, SysMaster.GetEventObject(program_id) is { event_ed_flag: 1 }) is null
                ? PopType.CloseOutingAct
                : PopType.OpenOutingAct,
        ActForm.Passing when TypeOf(program_id) == ProgramType.EventRevival
            && SysUser.Instance.u_event_revival_select is null or { start_level_flag: 0 } or { clear_flag: 1 } =>
            PopType.Hide,
        ActForm.Passing => PopOfEvent(program_id),
        _ => PopType.DigestByClearLesson,
    };

    /// <summary>Whether there is no act to be played.</summary>
    public static bool IsLocked(PopType pop) =>
        pop is PopType.DigestByClearLesson or PopType.DigestByRandomLesson or PopType.Hide;

    public static (int Released, int All) GetSpotReleaseRateNumPair(int event_id) =>
        (SysUser.GetEventOutingSpotList(event_id).Count, SpotCount);

    // Filter and order of the main tab last until the title is shown again.

    public static List<Enum> GetFilterEnumList() => AppGlobalManager.GetObject(KEY_FILTER_STATE, null) as List<Enum>
        ?? [Sys.Filter.kClear.All, Sys.Filter.Act.All, Sys.Filter.Class.All];

    public static void SetFilterEnumList(List<Enum> list) => AppGlobalManager.SetObject(KEY_FILTER_STATE, list);

    public static ArrowType GetArrowType() => (ArrowType)AppGlobalManager.GetInt(KEY_SORT_STATE, (int)ArrowType.Down);

    public static void SetArrowType(ArrowType arrow) => AppGlobalManager.SetInt(KEY_SORT_STATE, (int)arrow);

    public static void DeleteGlobalData()
    {
        AppGlobalManager.DeleteObject(KEY_FILTER_STATE);
        AppGlobalManager.DeleteInt(KEY_SORT_STATE);
    }

    private static PopType PopOfEvent(int program_id) => SysUser.GetEventProgramObject(program_id) is not { } act
        ? PopType.DigestByRandomLesson
        : (Sys.DigestType?)SysMaster.GetProgramPerformanceObject(program_id, act.performance_id)?.performance_type switch
        {
            Sys.DigestType.Event => PopType.OpenEventDigest,
            Sys.DigestType.Emergency => PopType.OpenEmergencyDigest,
            _ => PopType.DigestByClearLesson,
        };
}
