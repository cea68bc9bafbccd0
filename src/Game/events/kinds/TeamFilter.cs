using Class = K7.Game.Sys.Filter.Class;
using Group = K7.Game.UIDialogFilterScroll.State.Item;

namespace K7.Game;

/// <summary>The choice among the four teams by which lists of members are narrowed down.</summary>
public static class TeamFilter
{
    /// <summary>For a filter dialog of the middle size.</summary>
    public static UIDialogFilterScroll.State State() => new(
        new Group(typeof(Class), SysString.GetCommon(FixedStringAppStringCmn.ID.DispCondition), 1, true, true,
            Button(Class.Spring), Button(Class.Summer), Button(Class.All), Button(Class.Autumn), Button(Class.Winter), null));

    /// <summary>The name of the one that is chosen, or the word for several.</summary>
    public static string Label(IEnumerable<Enum> chosen) => chosen.OfType<Class>().ToArray() switch
    {
        [] => "",
        [var team] => NameOf(team),
        _ => SysString.Mix,
    };

    /// <summary>Whoever is in none of the teams counts as spring.</summary>
    public static bool Lets(IEnumerable<Enum> chosen, int teamType) => chosen.OfType<Class>()
        .Any(team => team == Class.All || team == AppSceneEventAnnivUnitSel.GetFilterClass(teamType));

    private static Group.Button Button(Class team) => new(team, NameOf(team), IsAll: team == Class.All);

    private static string NameOf(Class team) => team switch
    {
        Class.All => SysString.All,
        Class.Spring => SysString.ClassSpring,
        Class.Summer => SysString.ClassSummer,
        Class.Autumn => SysString.ClassAutumn,
        Class.Winter => SysString.ClassWinter,
        _ => "",
    };
}
