namespace K7.Game;

/// <summary>Which characters the card filter shows under which team.</summary>
public static class UIDialogCardFilterCharaMain
{
    public static List<int> GetSpring(List<int> list) => getList(Sys.TeamType.Spring, list);

    public static List<int> GetSummer(List<int> list) => getList(Sys.TeamType.Summer, list);

    public static List<int> GetAutumn(List<int> list) => getList(Sys.TeamType.Autumn, list);

    public static List<int> GetWinter(List<int> list) => getList(Sys.TeamType.Winter, list);

    public static List<int> GetOthers(List<int> list) => getList(Sys.TeamType.Others, list);

    /// <summary>Those of the characters who are in the team, in the order given.</summary>
    public static List<int> getList(Sys.TeamType team, List<int> list) => list.FindAll(CharactersOf(team).Contains);

    public static List<int> CharactersOf(Sys.TeamType team) => SysMaster.GetCharactorIdList_ExceptMaterial(team) ?? [];
}
