/*
 * Fills the labels of a result dialog once a recovery item, diamonds or an experience item has
 * been used. Init lets setDiamond or setItem write what was spent and return the gain, then
 * subtracts that gain from the current LP or SP to get the old value. The user's LP, SP and
 * diamonds must therefore be up to date before Init runs.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using UseItemInfo = K7.Game.UIDialogRecoverManager.UseItemInfo;

namespace K7.Game;

/// <summary>Before and after, of what was used and of what it brought. It counts back from what the player has now.</summary>
public sealed class UIDialogResultItem : Component
{
    [Authored] private Label m_labelText = null!;
    [Authored] private Label m_labelHave = null!;
    [Authored] private Label m_labelHaveNum = null!;
    [Authored] private Label m_labelRecoverType = null!;
    [Authored] private Label m_labelRecoverNum = null!;

    public void Init(UseItemInfo item)
    {
        var isLp = item.effectType == Sys.ItemEffectType.LP;
        var gain = item.recoverType == Sys.RecoverType.Diamond ? setDiamond(item, isLp) : setItem(item, isLp);
        var now = isLp ? AppUser.Lp : AppUser.Sp;
        m_labelRecoverType.Write(item.typeString);
        // With 80 LP now and a gain of 30 this shows 50, then 80 in the positive colour, then
        // (+30).
        m_labelRecoverNum.Fill(now - gain, SysString.LabelColor_Positive + now, $"(+{gain})");
    }

    public void InitForExpItem(UseItemInfo item)
    {
        m_labelText.Write(ShopText.Of(DialogId.Di_Dialog_Exp_Text04, item.itemName));
        ShowOwned(item.haveNum, item.haveNum - item.count);
        m_labelRecoverNum.Write($"{SysString.LabelColor_Positive}+{item.value * item.count}");
    }

    private int setItem(UseItemInfo item, bool isLp)
    {
        m_labelText.Write(ShopText.Of(DialogId.Di_Dialog_Recov_Text04, item.itemName, item.typeString));
        m_labelHave.Write(SysString.GetCommon(CommonId.HaveNumber));
        // haveNum is taken as the number before use: 5 owned and 2 used show 5 and 3.
        ShowOwned(item.haveNum, item.haveNum - item.count);
        return isLp ? UIDialogRecoverManager.LpOf(item.value) : item.value * item.count;
    }

    private int setDiamond(UseItemInfo item, bool isLp)
    {
        var now = SysUser.DiamondCount;
        // For SP the count before is the manager's TempDiamondValue; without a manager it equals
        // now, and the gain comes out as 0.
        var before =
            isLp ? now + UIDialogRecoverLP.DefaultDiamondUsage : UIDialogRecoverManager.Instance?.TempDiamondValue ?? now;
        m_labelText.Write(ShopText.Of(DialogId.Di_Dialog_Recov_Text05, item.typeString));
        m_labelHave.Write(SysString.GetCommon(CommonId.HaveDiamond));
        ShowOwned(before, now);
        // For SP each diamond spent counts as one point: 120 before and 100 now give 20.
        return isLp ? AppUser.LpMax : before - now;
    }

    private void ShowOwned(int before, int now) => m_labelHaveNum.Fill(before, ShopText.Spent(now));
}
