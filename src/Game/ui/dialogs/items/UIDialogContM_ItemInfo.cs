namespace K7.Game;

/// <summary>Tells what an item is good for, and how many the player has. Nothing opens for what is no item.</summary>
public sealed class UIDialogContM_ItemInfo : UIDialog
{
    public void In(ItemEventInfoObject info, GameObjectDelegate? finishDel = null) => In(info.type, info.option_id, finishDel);

    /// <param name="type">A <see cref="Sys.ItemType"/>.</param>
    /// <param name="finishDel">Runs once the dialog stands.</param>
    public void In(int type, int? option_id, GameObjectDelegate? finishDel = null)
    {
        if (!DialogContM_ItemInfo.IsItem(type) || option_id is not { } item)
            return;
        base.In(finishDel);
        SetTitleText(SysString.GetItemName(item));
        ui?.GetComponent<DialogContM_ItemInfo>()?.Setup(type, item, TagName);
    }
}
