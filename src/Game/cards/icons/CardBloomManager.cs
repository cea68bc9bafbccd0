namespace K7.Game;

/// <summary>
/// How far the cards that the player has had have bloomed. It is reckoned anew at the first question after a reply.
/// </summary>
public static class CardBloomManager
{
    private static readonly Dictionary<int, int> Blooms = [];
    private static UCardAlbumObject[]? _album;

    /// <summary>The furthest bloom in the group, 0 for none.</summary>
    public static int GetBloomNum(int bloom_group_id)
    {
        var album = SysUser.Instance.u_card_album;
        if (album != _album)
        {
            _album = album;
            Reckon(album ?? []);
        }
        return Blooms.GetValueOrDefault(bloom_group_id);
    }

    /// <summary>Has nothing to note: an album of the same length may differ too, so every reply counts.</summary>
    public static void BeforeRequest()
    {
    }

    public static void AfterRequest()
    {
        _album = null;
        Blooms.Clear();
    }

    private static void Reckon(UCardAlbumObject[] album)
    {
        Blooms.Clear();
        foreach (var entry in album)
            if (entry.get_type != (int)Sys.AlbumType.OthersCard && SysMaster.GetCardObject(entry.card_id) is { } card)
                Blooms[card.bloom_group_id] = Math.Max(card.bloom, Blooms.GetValueOrDefault(card.bloom_group_id));
    }
}
