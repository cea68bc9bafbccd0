namespace K7.Game;

public static partial class DigestData
{
    /// <summary>Somebody whose card can be the sixth on stage: a friend, a stranger, or the partner of a camp.</summary>
    public sealed class GuestInfo
    {
        public Sys.DigestGuestType guestType;
        public uint playerId;
        public string playerName = "";
        public int playerRank;
        public int titleId;
        public int? titleIdSub;
        public DateTime lastLogin;
        public int? addFriendPoint;

        public int attr; // the act's, for which the card was picked
        public int cardId, cardLevel;
        public int team;
        public int starSkillLevel, adlibSkillLevel;
        public int specialtraining, intimacy, ultimate;

        public bool boostFlag; // whether the event favours the card
        public double? parameterCoefficient;
        public int paramAction, paramComedy, paramSerious, paramTotal; // with the event's favour
    }
}
