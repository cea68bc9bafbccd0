using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ItemTextId = K7.Game.FixedStringAppStringD_ItemText.ID;

namespace K7.Game;

/// <summary>The row of gems, of coins, or of a kind of points.</summary>
public sealed class ItemListItem2 : ItemListItemBase
{
    public void Init(Sys.ItemParamCategory category)
    {
        ShowButton(category == Sys.ItemParamCategory.Diamond);
        m_button.SetDelegate(_ => ItemListDialogManager.Instance?.InConfirmJewel());
        if (category == Sys.ItemParamCategory.Track)
        {
            var events = AppSceneItemList.Anniversaries;
            var points = events is [.., var last] ? SysUser.GetTrackEventPoint(last.event_id) : 0;
            SetTrack((int)category, CommonId.TrackPt_01, ItemTextId.ItemText095, points, events.Length);
            return;
        }

        // These three have rows among the items, under their own numbers.
        Show((int)category, SysString.GetItemName((int)category), SysString.GetItemDetail((int)category));
        setCount(category switch
        {
            Sys.ItemParamCategory.Diamond => SysUser.DiamondCount,
            Sys.ItemParamCategory.Coin => SysUser.CoinCount,
            _ => SysUser.FriendPt,
        });
        ShowLimit(false, null);
    }
}
