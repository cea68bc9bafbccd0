namespace K7.Game;

/// <summary>
/// How far the cards that the player has had have bloomed. It is reckoned anew at the first question after a reply.
/// </summary>
public sealed class CardBloomManager : MonoSingleton<CardBloomManager>
{
    private readonly Dictionary<int, int> m_bloomDict = [];
    private UCardAlbumObject[]? _album;

    /// <summary>The furthest bloom in the group, 0 for none.</summary>
    public static int GetBloomNum(int bloom_group_id) => Instance?.Reckoned().GetValueOrDefault(bloom_group_id) ?? 0;

    /// <summary>Has nothing to note: an album of the same length may differ too, so every reply counts.</summary>
    public void BeforeRequest()
    {
    }

    public void AfterRequest() => _album = null;

    private Dictionary<int, int> Reckoned()
    {
        var album = SysUser.Instance.u_card_album ?? [];
        if (album == _album)
            return m_bloomDict;
        _album = album;
        m_bloomDict.Clear();
        foreach (var entry in album)
            if (entry.get_type != (int)Sys.AlbumType.OthersCard && SysMaster.GetCardObject(entry.card_id) is { } card)
                m_bloomDict[card.bloom_group_id] = Math.Max(card.bloom, m_bloomDict.GetValueOrDefault(card.bloom_group_id));
        return m_bloomDict;
    }
}
