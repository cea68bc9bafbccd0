namespace K7.Game;

/// <summary>The place of one reward in a band of the ranking.</summary>
public sealed class UIDialogRewardListItemRankingSlot : MonoAutoHierarchy
{
    [Part] private CommonTextureObject rewardTexture = null!;
    [Part("Label_Item")] private Label itemLabel = null!;
    [Part("Label_Num")] private Label numLabel = null!;

    /// <param name="good">Nothing hides the place.</param>
    public void Show(ItemEventInfoObject? good, string tagName)
    {
        SetActive(good is not null);
        if (good is null)
            return;
        itemLabel.Write(EventWords.RewardOnTwoLines(good.type, good.option_id));
        numLabel.Write(
            SysString.GetRewardNum(good.type, good.num, good.option_id) + SysString.GetRewardUnit(good.type, good.option_id));
        rewardTexture.SetTexture(SysPath.GetIcon(good.type, good.option_id), tagName);
    }
}
