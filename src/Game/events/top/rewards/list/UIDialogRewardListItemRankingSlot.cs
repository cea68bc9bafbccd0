namespace K7.Game;

/// <summary>The place of one reward in a band of the ranking.</summary>
public sealed class UIDialogRewardListItemRankingSlot : MonoAutoHierarchy
{
    [Authored] private CommonTextureObject rewardTexture = null!;
    [Authored] private Label itemLabel = null!;
    [Authored] private Label numLabel = null!;

    public override void Reset()
    {
        setHierarchy(ref rewardTexture!);
        setHierarchy(ref itemLabel!, "Label_Item", true);
        setHierarchy(ref numLabel!, "Label_Num", true);
    }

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
