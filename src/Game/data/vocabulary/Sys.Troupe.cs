namespace K7.Game;

/// <summary>Who is on stage.</summary>
public static partial class Sys
{
    /// <summary>
    /// The four teams of the troupe, and those who belong to none; an ensemble plays along with its season's team.
    /// </summary>
    public enum TeamType
    {
        Spring = 1,
        Summer,
        Autumn,
        Winter,
        Others,
        SpringEnsemble,
        SummerEnsemble,
        AutumnEnsemble,
        WinterEnsemble,
    }

    /// <summary>Members, other people, and those on cards that are used up: for experience, for skills, for money.</summary>
    public enum CharaType { Main = 1, Sub, Mob, ExpOthers, SkillOthers, SellOthers }

    public enum AttrType { Comedy = 1, Action, Serious }

    public enum Rarity { N = 1, R, SR, SSR }

    public enum SeasonType { Spring = 1, Summer, Autumn, Winter }

    /// <summary>The people of the world by name.</summary>
    public enum CharaID
    {
        Juniper = 1,
        Theo = 2,
        Maribel = 3,
        Felix = 4,
        Bram = 5,
        Rafe = 11,
        Marina = 12,
        Kit = 13,
        Solveig = 14,
        Corin = 21,
        Mina = 22,
        Hugo = 23,
        Ines = 24,
        Desmond = 25,
        Elspeth = 31,
        Noel = 32,
        Ottilie = 33,
        Silas = 34,
        Wick = 41,
        Pike = 42,
        Dora = 43,
        Sloane = 44,
        Valentin = 45,
        Marchbanks = 46,
        Pip = 47,
        Hattie = 50,
        Crispin = 51,
        Nell = 71,
        Gus = 74,
        Wilma = 77,
        Otto = 80,
    }

    public static bool IsSpring(TeamType type) => type is TeamType.Spring or TeamType.SpringEnsemble;

    public static bool IsSummer(TeamType type) => type is TeamType.Summer or TeamType.SummerEnsemble;

    public static bool IsAutumn(TeamType type) => type is TeamType.Autumn or TeamType.AutumnEnsemble;

    public static bool IsWinter(TeamType type) => type is TeamType.Winter or TeamType.WinterEnsemble;

    public static bool IsOthers(TeamType type) => type == TeamType.Others;

    public static bool IsEnsemble(TeamType type) => type is >= TeamType.SpringEnsemble and <= TeamType.WinterEnsemble;

    /// <summary>The team that an ensemble plays with, and every other team itself.</summary>
    public static TeamType ConvertTeam(TeamType type)
    {
        if (IsEnsemble(type))
            return type - TeamType.SpringEnsemble + TeamType.Spring;
        if (type is >= TeamType.Spring and <= TeamType.Others)
            return type;
        App.Assert("Unexpected branch");
        return TeamType.Spring;
    }
}
