namespace K7.Game;

/// <summary>Two who hold up the calendar.</summary>
[Authored]
public sealed class LoginBonusNormalExcelCharactor
{
    /// <summary>The pair's turn, from 1.</summary>
    public int dayNum;
    public int cardLeftID;
    public int cardRightID;
}
