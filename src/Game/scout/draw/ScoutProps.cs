namespace K7.Game;

/// <summary>What a draw's staging is put together from, for the real one and for its preview.</summary>
public static class ScoutProps
{
    public const string Folder = "Prefab/3D/ScoutMain/";
    public const string PathAll = Folder + "All/Scout_All.prefab";
    public const string PathHall = Folder + "Hall/Scout_Hall001.prefab";
    public const string PathStage = Folder + "Stage/Scout_Stage001.prefab";
    public const string PathCoach = "Prefab/3D/ShowMain/SdChr/SdChr_Zorivar.prefab";

    /// <summary>Whom the sequences of the stage are written for.</summary>
    public const string PrevOwnerPath = "Link_SdChr03/SdChr00";

    /// <summary>Whom those of the cut-ins are written for, and who plays them.</summary>
    public const string CutInPlaceholder = "Link_SdChr/SdChr00", CutInFigure = "Link_SdChr/SdChr01";

    public static readonly Sys.Rarity[] Rarities = [Sys.Rarity.N, Sys.Rarity.R, Sys.Rarity.SR, Sys.Rarity.SSR];

    /// <summary>What every figure carries: the template, and what is added to a further copy's name.</summary>
    private static readonly (string Name, string Suffix)[] Effects =
    [
        ("Eff_Glittergold", ""), ("Eff_Glittersilver", ""), ("Eff_Tornado", ""), ("Light_Spot01", ""), ("Light_Spot02", ""),
        ("Light_Spot02", "_1"), ("Light_Spot02", "_2"),
    ];

    private static readonly string[] Sequences =
    [
        .. Named("Stage", "000 010 020 021 030 031 032 033 040 041 050_1 050_2 050_3 053_1 053_2 060"),
        .. Named("CutIn", "050 051 052 053").SelectMany(Phases),
        .. Named("SdChr", "000 020 021 022 030 031 032 033 034 035 036 037 038 039 03A 040 041 042 043 044 045"),
        .. Named("SdChr", "050 051 052 053 055 056 057 058").SelectMany(Phases),
    ];

    /// <summary>The templates of all that stands and moves on the stage.</summary>
    public static IEnumerable<string> Paths =>
    [
        PathAll, PathHall, PathStage, .. Rarities.Select(CutIn), .. Enumerable.Range(1, 10).Select(Figure), PathCoach,
        .. Effects.Select(effect => Effect(effect.Name)).Distinct(), .. Sequences.Select(Sequence), .. Rarities.Select(Tornado),
    ];

    /// <summary>The sequences of the reveals: the stage's, the cut-ins' and the figures'.</summary>
    public static IEnumerable<string> RevealSequences => Sequences.Where(name => name.Contains("_05", StringComparison.Ordinal));

    public static string CutIn(Sys.Rarity rarity) => $"{Folder}Cutin/Scout_Cutin_{rarity}.prefab";

    public static string Tornado(Sys.Rarity rarity) => Effect($"Eff_Tornado_{rarity}");

    public static string Sequence(string name) => $"{Folder}Sequence/Controller/{name}.prefab";

    public static string Figure(int number) => $"Prefab/3D/ShowMain/SdChr/{FigureName(number)}.prefab";

    public static string FigureName(int slot) => $"SdChr{slot:00}";

    public static string OwnerPath(int slot) => $"Link_{FigureName(slot)}/{FigureName(slot)}";

    /// <summary>Hangs the glitter, the whirl and the lights on a figure. They go with it.</summary>
    public static void Dress(SceneObject figure, string tag)
    {
        var anchor = figure.GetComponent<CharactorSdScript>()!.linkEff01Obj!;
        foreach (var (name, suffix) in Effects)
        {
            var template = AppResourceManager.Load<SceneObject>(Effect(name), tag);
            AppUIManager.createInstance(template, anchor, anchor).Name = name + suffix;
        }
    }

    /// <summary>Starts the sequences on one stopwatch.</summary>
    public static void PlayInStep(IEnumerable<Sequence> sequences)
    {
        var stopwatch = new GameStopwatch();
        foreach (var sequence in sequences)
            sequence.Play(stopwatch);
    }

    private static string Effect(string name) => $"{Folder}Stage/{name}.prefab";

    private static IEnumerable<string> Named(string kind, string numbers) =>
        numbers.Split(' ').Select(number => $"Scout_{kind}_{number}");

    private static string[] Phases(string name) => [name + "_01", name + "_02", name + "_03"];
}
