namespace K7.Game;

/// <summary>Base of the notices of a reward. Their second button leads to where it is now.</summary>
public abstract class MenuTitleListDialogBaseReward : MenuTitleListDialogBase
{
    private Action? m_moveDel;
    private ItemEventInfoObject[] m_goods = [];

    protected abstract string MoveLabel { get; }

    /// <summary>What shines above the notice.</summary>
    public void Goods(ItemEventInfoObject[] goods) => m_goods = goods;

    /// <param name="move">Runs when the notice has gone.</param>
    public void MoveDel(Action move) => m_moveDel = move;

    protected override UIDialog create(GameObjectDelegate close) => UIDialogManager.CreateSimple_LMi_LPo(
        UIDialog.Icon.Reward, SysString.GetTitleList(FixedStringAppStringTitleList.ID.Tl_Dialog_Title03), "", SysString.Close,
        close, MoveLabel, _ => Out(m_moveDel), App.UI.Fore, Tag);

    protected override void set(UIDialog dialog) => dialog.ShowGoods(m_goods);
}
