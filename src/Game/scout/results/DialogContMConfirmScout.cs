/*
 * Fills the question before another draw; the caller decides by canPay whether it shows the gems
 * left over or the caution. The dialog can be shown again for either draw button, so Show sets
 * both states each time.
 */
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>What another draw costs in gems, or that there are too few.</summary>
public sealed class DialogContMConfirmScout : Component
{
    [Authored] private Label labelText = null!;
    [Authored] private Label ctrlLabelSJewel = null!;
    [Authored] private Label ctrlLabelNum = null!;
    [Authored] private Label ctrlAfterLabelNum = null!;
    [Authored] private SceneObject ctrlJewelAfter = null!;
    [Authored] private SceneObject ctrlArrow = null!;
    [Authored] private SceneObject ctrlCaution = null!;
    [Authored] private Label ctrlCautionLabelCaution = null!;

    public void Show(string text, long gems, int? cost, bool canPay)
    {
        labelText.Write(text);
        ctrlLabelSJewel.Write(SysString.Diamond);
        ctrlLabelNum.Fill(gems);
        // Goes below zero when gems fall short, say 30 - 50, which is the case where
        // ctrlJewelAfter is off.
        ctrlAfterLabelNum.Fill(gems - cost);
        ctrlArrow.SetActive(canPay);
        ctrlJewelAfter.SetActive(canPay);
        ctrlCaution.SetActive(!canPay);
        ctrlCautionLabelCaution.Write(ScoutTexts.Of(Sc.Sc_Dialog_Text07));
    }
}
