namespace K7.Game;

/// <summary>Who brings the gift on one of a new player's days, and what they say.</summary>
[Authored]
public sealed class LoginBonusRookieExcelCharactor
{
    public int dayNum;
    public int cardID;
    public string message = "";
}
