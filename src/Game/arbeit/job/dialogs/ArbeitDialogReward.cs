using TextId = K7.Game.FixedStringAppStringArbeitMain.ID;

namespace K7.Game;

/// <summary>The thanks for the first job at a place. The window closes by itself before it reports.</summary>
public sealed class ArbeitDialogReward(string tagName) : ArbeitDialogBase
{
    private int m_itemType;
    private int m_num;
    private int? m_optionId;
    private int[] m_workers = [];

    /// <param name="workers">The cards that did the job.</param>
    public ArbeitDialogReward Set(int itemType, int num, int? optionId, int[] workers)
    {
        (m_itemType, m_num, m_optionId, m_workers) = (itemType, num, optionId, workers);
        return this;
    }

    protected override UIDialog Create(GameObjectDelegate pressed) => UIDialogManager.CreateReward(
        SysString.GetArbeitMain(TextId.Arm_Dialog_Title01), m_itemType, m_num, m_optionId, () => pressed(m_dialog!.Object),
        App.UI.Fore, tagName);

    protected override void Set()
    {
        var dialog = (UIDialogReward)m_dialog!;
        dialog.EarnedBy = m_workers;
        dialog.Additional(m_itemType, m_num, m_optionId);
    }
}
