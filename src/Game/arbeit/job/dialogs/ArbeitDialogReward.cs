using TextId = K7.Game.FixedStringAppStringArbeitMain.ID;

namespace K7.Game;

/// <summary>The thanks for the first job at a place. The window closes by itself before it reports.</summary>
public sealed class ArbeitDialogReward(string tagName) : ArbeitDialogBase
{
    private int m_itemType;
    private int m_num;
    private int? m_optionId;

    public ArbeitDialogReward Set(int itemType, int num, int? optionId)
    {
        (m_itemType, m_num, m_optionId) = (itemType, num, optionId);
        return this;
    }

    protected override UIDialog Create(GameObjectDelegate pressed) => UIDialogManager.CreateReward(
        SysString.GetArbeitMain(TextId.Arm_Dialog_Title01), m_itemType, m_num, m_optionId, () => pressed(m_dialog!.Object),
        App.UI.Fore, tagName);

    protected override void Set() => ((UIDialogReward)m_dialog!).Additional(m_itemType, m_num, m_optionId);
}
