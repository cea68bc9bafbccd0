/*
 * Keeps the friend, ask, wait and search lists of a visit and swaps a whole list for a new one
 * from FriendData when it is renewed. The Response methods turn a finished act into renewals of
 * the lists that it touches. Since a renewal replaces the list object, a list got earlier from
 * ListOf goes stale and has to be fetched again.
 */
using ItemType = K7.Game.AppSceneFriend.ItemType;

namespace K7.Game;

/// <summary>The four lists of a visit. After a request, those that it has changed are made anew from the data store's.</summary>
public sealed class FriendDataManager
{
    public List<FriendData> Friends { get; private set; } = [];

    /// <summary>Whom the player has asked.</summary>
    public List<FriendData> Asks { get; private set; } = [];

    /// <summary>Who waits for the player's answer.</summary>
    public List<FriendData> Waits { get; private set; } = [];

    /// <summary>Whom the server suggests.</summary>
    public List<FriendData> Searchs { get; private set; } = [];

    // These hear when their list is new.
    public Action? FriendDel { get; set; }
    public Action? WaitDel { get; set; }

    /// <summary>
    /// An unknown type gives a new empty list, so Download can loop over the result without a
    /// check.
    /// </summary>
    public List<FriendData> ListOf(ItemType type) => type switch
    {
        ItemType.Friend => Friends,
        ItemType.Ask => Asks,
        ItemType.Wait => Waits,
        ItemType.Search => Searchs,
        _ => [],
    };

    public void RenewAll()
    {
        RenewFriends();
        RenewAsks();
        RenewWaits();
        RenewInfoSearchs();
    }

    public void RenewFriends()
    {
        // The new list is in place before FriendDel runs, so a listener that reads Friends gets
        // the new entries.
        Friends = FriendData.CreateFriends();
        FriendDel?.Invoke();
    }

    public void RenewAsks() => Asks = FriendData.CreateAsks();

    public void RenewWaits()
    {
        Waits = FriendData.CreateWaits();
        WaitDel?.Invoke();
    }

    public void RenewInfoSearchs() => Searchs = FriendData.CreateInfoSearchs();

    public void ResponseDelete() => RenewFriends();

    public void ResponseCancel() => RenewAsks();

    public void ResponseDeny() => RenewWaits();

    public void ResponseAgree()
    {
        // FriendDel runs before the waits are replaced, so its listeners still find the old Waits
        // here.
        RenewFriends();
        RenewWaits();
    }

    public void ResponseRequest(uint playerId)
    {
        // The suggestions are edited in place, not renewed, so the others stay as they were.
        Searchs.RemoveAll(other => other.playerId == playerId);
        RenewFriends();
        RenewAsks();
    }

    public void ResponseInfoSearch() => RenewInfoSearchs();

    public void ResponseGood() => RenewFriends();

    public void Download(ItemType type) => ListOf(type).ForEach(other => other.Download());

    public void DownloadFriend() => Download(ItemType.Friend);

    public void DownloadAsk() => Download(ItemType.Ask);

    public void DownloadWait() => Download(ItemType.Wait);

    public void DownloadSearch() => Download(ItemType.Search);
}
