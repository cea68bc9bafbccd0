namespace K7.Play;

/// <summary>Content that the code names and that comes with the screens that show it. Nothing else may be missing.</summary>
public static class Awaited
{
    /// <summary>Beginnings of paths. Whoever brings the content takes its line away.</summary>
    private static readonly string[] Paths =
    [
        "Prefab/3D/AnnivMain/",
        "Prefab/UI/AnnivMain/",
        "Prefab/UI/Event/Dialog",
        "Prefab/UI/Dialog/Filter.",
        "Prefab/UI/Dialog/Next.",
        "Prefab/UI/Dialog/Result_Petit.",
        "Prefab/UI/Dialog/DialogContL_BuyJewel_",
        "Prefab/UI/Dialog/DialogContL_GetFreeJewel.",
        "Prefab/UI/Dialog/DialogContL_Item_RecoverLp.",
        "Prefab/UI/Dialog/DialogContL_RewardStatus.",
        "Prefab/UI/Dialog/DialogContL_Scroll_Recover",
        "Prefab/UI/Dialog/DialogContL_SellSetInfo.",
        "Prefab/UI/Dialog/DialogContM_ConfirmJewel.",
        "Prefab/UI/Dialog/DialogContM_LpResult.",
        "Prefab/UI/Dialog/DialogContM_RankResult.",
        "Prefab/UI/Dialog/DialogContS_JewelResult",
        "Prefab/UI/Dialog/DialogContW_Notice.",
        "Prefab/UI/Dialog/DialogContW_Scroll_",
    ];

    public static bool Has(string path) =>
        Array.Exists(Paths, awaited => path.StartsWith(awaited, StringComparison.OrdinalIgnoreCase));
}
