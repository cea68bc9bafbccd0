namespace K7.Server.Friend;

/// <summary>How two players stand to each other: one has asked, and the other may have said yes.</summary>
internal sealed class Tie(Tie.Side asker, Tie.Side asked)
{
    public Side Asker => asker;

    public Side Asked => asked;

    public bool AreFriends { get; set; }

    /// <summary>They have parted. The row stays for the flowers of that day, and so that a neighbour doesn't ask again.</summary>
    public bool IsOver { get; init; }

    /// <summary>When the one asked, or when they became friends.</summary>
    public DateTime Date { get; set; }

    /// <summary>When the one asked, also after they have become friends.</summary>
    public DateTime AskedOn { get; set; }

    public Side Of(uint playerId) => asker.PlayerId == playerId ? asker : asked;

    public Side Opposite(uint playerId) => asker.PlayerId == playerId ? asked : asker;

    internal sealed class Side(uint playerId)
    {
        public uint PlayerId => playerId;

        /// <summary>When this one last gave a flower, as yyyyMMdd.</summary>
        public int FlowerDay { get; set; }

        /// <summary>Until this one has seen the other in a list.</summary>
        public bool IsNew { get; set; }
    }
}
