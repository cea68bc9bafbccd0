namespace K7.Game;

/// <summary>The shop behind every gem button: gems on one tab, sets on the other.</summary>
public sealed class UIDialogBuyAndSellSet : UIDialog
{
    private UIDialogBuyAndSellSetMain _main = null!;
    private BirthdayEntry _birthday = null!;

    /// <summary>Fetches the sets, without which there is no shop, and then makes one and opens it.</summary>
    public static void Open(string? tagName, Action<UIDialogBuyAndSellSet>? made) => SysRequestShopSet.getShopList(() =>
    {
        var shop = UIDialogManager.CreateBuySell(null, null, App.UI.Front, tagName);
        made?.Invoke(shop);
        shop.In();
    });

    /// <param name="close">Makes room for a set's details.</param>
    public void Additional(Action close, string? tagName)
    {
        UIDialogBuyManager.Of(tagName).UIDialogBuyAndSellSet = this;
        _birthday = new(tagName);
        _main = ui!.GetComponent<UIDialogBuyAndSellSetMain>()!;
        _main.Init(close, tagName);
    }

    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) => _birthday.Require(() =>
    {
        UIDialogBuyManager.Of(TagName).UIDialogBuyAndSellSet = this;
        OnFilter();
        base.In(finishDel, updateDel);
    });

    public void OnFilter() => _main.ResetAll();

    public void OnFilterGem()
    {
        if (IsActive)
            _main.ResetGem();
    }

    public void OnFilterSell()
    {
        if (IsActive)
            _main.ResetSell();
    }
}
