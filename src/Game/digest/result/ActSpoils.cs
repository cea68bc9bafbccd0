using ItemInfo = K7.Game.AppSceneDigestMain.ItemInfo;

namespace K7.Game;

/// <summary>What the server gave for an act, as the results show it: coins, drops, and the gift of a first clear.</summary>
public sealed class ActSpoils
{
    public ActSpoils(ItemEventInfoRootObject? clear, ItemEventInfoRootObject? firstClear)
    {
        OverFlag = clear?.over_flag ?? 0;
        foreach (var entry in clear?.item_event_info ?? [])
        {
            var type = (Sys.ItemType)entry.type;
            if (type is Sys.ItemType.ConsumeItem or Sys.ItemType.TrainingItem or Sys.ItemType.OthersItem or Sys.ItemType.Card)
                Drops.Add(new(type, entry.option_id ?? 0, entry.num));
            else if (type == Sys.ItemType.FriendPoint)
                Drops.Add(new(type, entry.type, entry.num));
            else if (type == Sys.ItemType.Coin)
                Coins = entry.num;
        }
        foreach (var entry in firstClear?.item_event_info ?? [])
            FirstClear.Add(new((Sys.ItemType)entry.type, entry.option_id ?? 0, entry.num));
    }

    public int Coins { get; }

    /// <summary>1 when something went to the present box.</summary>
    public int OverFlag { get; }

    public List<ItemInfo> Drops { get; } = [];

    public List<ItemInfo> FirstClear { get; } = [];

    public void Download(string tag) =>
        SysDownload.Download(Drops.Concat(FirstClear).Select(item => SysPath.GetIcon((int)item.itemType, item.id)), tag);

    /// <summary>A closed box for each of the first so many drops.</summary>
    public void Fill(DropRow row, int count, string tag) => row.Set(
    [
        .. Drops.Take(count).Select(drop => new ItemEventInfoObject
        {
            type = (int)drop.itemType,
            option_id = drop.id,
            num = drop.num,
        }),
    ], tag);
}
