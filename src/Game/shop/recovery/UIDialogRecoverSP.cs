namespace K7.Game;

/// <summary>What refills SP, on two tabs: a video and the player's items, and gems.</summary>
public sealed class UIDialogRecoverSP : UIDialog
{
    private UIDialogRecoverSpScrollMain m_scrollMain = null!;
    private Action? _finishDel;
    private string? _tagName;

    private UIDialogRecoverManager Manager => UIDialogRecoverManager.Of(_tagName);

    /// <param name="finishDel">Runs when an act has ended.</param>
    public void Init(Action? finishDel, string? tagName)
    {
        (_finishDel, _tagName) = (finishDel, tagName);
        m_scrollMain = ui!.GetComponent<UIDialogRecoverSpScrollMain>()!;
        m_scrollMain.Init(tagName, () => Out(_ => Manager.InBuyJewel()));
    }

    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        In(0, finishDel, updateDel);

    /// <param name="useSp">How many SP the player needs; the gems on offer begin with those that reach it.</param>
    public void In(int useSp, GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        (Manager.BaseDialogSP, Manager.OnRefreshCallBack, Manager.HasRefilled) = (this, _finishDel, false);
        m_scrollMain.ResetAll(useSp);
        base.In(finishDel, updateDel);
    }

    public override void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        Manager.BaseDialogSP = null;
        base.Out(finishDel, updateDel);
    }
}
