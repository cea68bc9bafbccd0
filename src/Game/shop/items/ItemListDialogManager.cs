namespace K7.Game;

/// <summary>Keeps the item list's one dialog, the gem balance.</summary>
public sealed class ItemListDialogManager : MonoSingleton<ItemListDialogManager>
{
    private readonly KeptDialog<UIDialogConfirmJewel> _balance =
        new(() => UIDialogManager.CreateConfirmJewel(App.UI.Front, AppSceneItemList.TagName, null));

    public void InConfirmJewel()
    {
        _balance.Dialog.Refresh();
        _balance.In();
    }
}
