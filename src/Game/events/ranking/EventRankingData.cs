/*
 * Presents one row of the server's reply to the list. Most values are read through from the
 * reply's row, with missing texts turned into empty ones, while the place, titles, leader and
 * ownership are settled once in the constructor. The data manager gathers the picture paths from
 * here before the row is shown.
 */
namespace K7.Game;

/// <summary>A player in the ranking.</summary>
public sealed class EventRankingData(int place, RankingListObject row, uint? participants)
{
    /// <summary>On the page, from 0.</summary>
    public int index { get; } = place;

    public uint playerId => row.player_id;

    public uint publicId => row.public_id;

    public string name => row.player_name ?? "";

    /// <summary>The rank that comes with experience.</summary>
    public int rank => row.player_rank;

    public string profile => row.self_introduction ?? "";

    public Title title { get; } = new(row.title_id, row.title_id2);

    /// <summary>
    /// Only the first favourite counts. A missing or empty list leaves the leader null, and
    /// PathIcon then asks for card -1.
    /// </summary>
    public Favorite favorite { get; } = new(row.deck_favorite is [var first, ..] ? new(first.card_id, first.ultimate) : null);

    /// <summary>
    /// Decides the row's frame, and where the list scrolls to for the player's own page.
    /// </summary>
    public bool myself { get; } = row.player_id == SysUser.Instance.player_id;

    public uint ranking => row.event_ranking;

    public long point => row.event_point;

    public uint? maxparticipants { get; } = participants;

    public string PathIcon => SysPath.GetCardIcon(favorite.leader?.id ?? -1);

    public string PathTitleMain => SysPath.GetTitle(title.main);

    /// <summary>Empty without a second title.</summary>
    public string PathTitleSub => title.sub is { } sub ? SysPath.GetTitle(sub) : "";

    public sealed record Title(int main, int? sub);

    public sealed record Favorite(Leader? leader);

    public sealed record Leader(int id, int ultimate);
}
