namespace K7.Game;

/// <summary>How much more room for actors? Each place costs a gem.</summary>
public sealed class ShopExtendConfirm : Component
{
    public const int Step = 5;

    [Authored] private Label m_diamondLabel = null!;
    [Authored] private Label m_extendLabel = null!;
    [Authored] private Label m_countLabel = null!;
    [Authored] private CommonButton m_plusButton = null!;
    [Authored] private CommonButton m_minusButton = null!;

    public int ExtendCount { get; private set; } = Step;

    public string ExtendLabel => m_extendLabel.Text;

    public string DiamondLabel => m_diamondLabel.Text;

    public void Init()
    {
        m_plusButton.SetDelegate(_ => Show(ExtendCount + Step));
        m_minusButton.SetDelegate(_ => Show(ExtendCount - Step));
    }

    public void ResetAll() => Show(Step);

    private static void SetGrayout(CommonButton button, bool isGrey)
    {
        button.SetGreyedOut(isGrey);
        button.EnableCollider(!isGrey);
    }

    private void Show(int count)
    {
        ExtendCount = count;
        var (gems, room) = (SysUser.DiamondCount, SysUser.CardCountMax);
        m_countLabel.Write($"+{count}");
        m_diamondLabel.WriteWith(gems, SysString.LabelColor_Negative + (gems - count));
        m_extendLabel.WriteWith(room, SysString.LabelColor_Positive + (room + count));
        SetGrayout(m_minusButton, count == Step);
        SetGrayout(m_plusButton, gems < count + Step || room + count >= Sys.CardListCountMax);
    }
}
