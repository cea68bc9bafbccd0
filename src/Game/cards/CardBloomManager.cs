namespace K7.Game;

/// <summary>
/// How far the cards that the player has had have bloomed. Reckoned anew whenever a reply brings another album.
/// </summary>
public sealed class CardBloomManager : MonoSingleton<CardBloomManager>
{
    private readonly Dictionary<int, int> m_bloomDict = [];
    private UCardAlbumObject[]? _album;

    /// <summary>The furthest bloom in the group, 0 for none.</summary>
    public static int GetBloomNum(int bloom_group_id) => Instance?.Blooms().GetValueOrDefault(bloom_group_id) ?? 0;

    private Dictionary<int, int> Blooms()
    {
        var album = SysUser.Instance.u_card_album;
        if (album == _album)
            return m_bloomDict;
        _album = album;
        m_bloomDict.Clear();
        foreach (var entry in album ?? [])
            if (entry.get_type != (int)Sys.AlbumType.OthersCard && SysMaster.GetCardObject(entry.card_id) is { } card)
                m_bloomDict[card.bloom_group_id] = Math.Max(card.bloom, m_bloomDict.GetValueOrDefault(card.bloom_group_id));
        return m_bloomDict;
    }
}
