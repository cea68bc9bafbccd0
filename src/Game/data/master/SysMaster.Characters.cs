namespace K7.Game;

/// <summary>Characters by their teams.</summary>
public static partial class SysMaster
{
    /// <summary>The numbers of a team's characters, its ensemble among them. An ensemble alone can't be asked for.</summary>
    /// <param name="target_teamType">A season's team or the others; nothing for everybody.</param>
    /// <param name="except_charaType">Who is left out.</param>
    public static List<int>? GetCharactorIdList(Sys.TeamType? target_teamType, IReadOnlyList<Sys.CharaType>? except_charaType)
    {
        if (target_teamType is not { } team || !Sys.IsEnsemble(team))
            return IdsOf(target_teamType, except_charaType);
        App.Assert("Only Spring, Summer, Autumn, Winter and Others can be given.");
        return null;
    }

    /// <summary>Nobody who is only on cards that are fed to others.</summary>
    public static List<int>? GetCharactorIdList_ExceptMaterial(Sys.TeamType? teamType = null) =>
        GetCharactorIdList(teamType, CharaType_Material);

    public static List<int> GetSpringCharactorIdList_ExceptMaterial() => IdsOf(Sys.TeamType.Spring, CharaType_Material);

    public static List<int> GetSummerCharactorIdList_ExceptMaterial() => IdsOf(Sys.TeamType.Summer, CharaType_Material);

    public static List<int> GetAutumnCharactorIdList_ExceptMaterial() => IdsOf(Sys.TeamType.Autumn, CharaType_Material);

    public static List<int> GetWinterCharactorIdList_ExceptMaterial() => IdsOf(Sys.TeamType.Winter, CharaType_Material);

    public static List<int> GetOthersCharactorIdList_ExceptMaterial() => IdsOf(Sys.TeamType.Others, CharaType_Material);

    /// <summary>The team that a character plays with; no team for a character that isn't there.</summary>
    public static Sys.TeamType GetTeamType(int chara_id) =>
        GetCharaObject(chara_id) is { } chara ? Sys.ConvertTeam((Sys.TeamType)chara.team_type) : default;

    private static List<int> IdsOf(Sys.TeamType? team, IReadOnlyList<Sys.CharaType>? except) =>
    [
        .. from row in Instance.m_chara ?? []
           where team is null || Sys.ConvertTeam((Sys.TeamType)row.team_type) == team
           where except?.Contains((Sys.CharaType)row.chara_type) != true
           select row.chara_id,
    ];
}
