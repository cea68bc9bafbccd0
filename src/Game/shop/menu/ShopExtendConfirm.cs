/*
 * Lets the player choose how much room to buy, in steps of five. Both buttons go through Show,
 * which stores the amount, rewrites the labels and decides which buttons stay usable. Those greyed
 * buttons are what keep the amount within its limits, as Show itself does not check it.
 */
namespace K7.Game;

/// <summary>How much more room for actors? Each place costs a gem.</summary>
public sealed class ShopExtendConfirm : Component
{
    /// <summary>
    /// Must equal ShopDialogManager.DiamondConsumption, since a place costs one gem and that
    /// constant is the price of this step.
    /// </summary>
    public const int Step = 5;

    [Authored] private LabelObject m_diamondLabelObject = new();
    [Authored] private LabelObject m_extendLabelObject = new();
    [Authored] private ButtonObject m_plusButtonObject = new();
    [Authored] private ButtonObject m_minusButtonObject = new();
    [Authored] private Label m_countLabel = null!;

    public int ExtendCount { get; private set; } = Step;

    public string ExtendLabel => m_extendLabelObject.GetLabel();

    public string DiamondLabel => m_diamondLabelObject.GetLabel();

    public void Init()
    {
        m_plusButtonObject.SetClickDel(() => Show(ExtendCount + Step));
        m_minusButtonObject.SetClickDel(() => Show(ExtendCount - Step));
    }

    public void ResetAll() => Show(Step);

    private void Show(int count)
    {
        ExtendCount = count;
        var (gems, room) = (SysUser.DiamondCount, SysUser.CardCountMax);
        m_countLabel.Write($"+{count}");
        // With 23 gems and a count of 10, the label shows 23 and then 13.
        m_diamondLabelObject.SetLabel(gems, SysString.LabelColor_Negative + (gems - count));
        m_extendLabelObject.SetLabel(room, SysString.LabelColor_Positive + (room + count));
        m_minusButtonObject.SetGrayout(count == Step);
        // Looks one step ahead. With 23 gems, plus works at 15, as 20 is affordable, but not at
        // 20, as 25 is not. Room that would land exactly on the maximum is still allowed.
        m_plusButtonObject.SetGrayout(gems < count + Step || room + count + Step > Sys.CardListCountMax);
    }

    /// <summary>A number as it is, and as it will be.</summary>
    [Authored]
    public sealed class LabelObject
    {
        private Label m_label = null!;

        public void SetLabel(int beforeCount, string afterText) => m_label.Fill(beforeCount, afterText);

        public string GetLabel() => m_label.Text;
    }

    /// <summary>Plus or minus.</summary>
    [Authored]
    public sealed class ButtonObject
    {
        private CommonButton m_button = null!;

        public void SetClickDel(Action click) => m_button.SetDelegate(_ => click());

        public void SetGrayout(bool on) => m_button.SetAvailable(!on);
    }
}
