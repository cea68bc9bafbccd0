namespace K7.Play;

/// <summary>Content that the code names and that comes with the screens that show it. Nothing else may be missing.</summary>
public static class Awaited
{
    /// <summary>Beginnings of paths. Whoever brings the content takes its line away.</summary>
    private static readonly string[] Paths =
    [
        "Prefab/UI/Dialog/Filter.",
        "Prefab/UI/Dialog/Next.",
        "Prefab/UI/Dialog/DialogContL_GetFreeJewel.",
        "Prefab/UI/Dialog/DialogContW_Notice.",
        "Prefab/UI/Dialog/DialogContW_Scroll_",
    ];

    public static bool Has(string path) =>
        Array.Exists(Paths, awaited => path.StartsWith(awaited, StringComparison.OrdinalIgnoreCase));
}
