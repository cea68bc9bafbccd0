namespace K7.Game;

/// <summary>The pairs who take turns at the calendar.</summary>
[Authored]
public sealed class LoginBonusNormalScriptableObject
{
    public List<LoginBonusNormalExcelCharactor> list = [];

    public void Clear() => list = [];

    public void Add(LoginBonusNormalExcelCharactor row) => list?.Add(row);
}

[Authored]
public sealed class LoginBonusNormalExcelCharactor
{
    /// <summary>The pair's turn, from 1.</summary>
    public int dayNum;
    public int cardLeftID;
    public int cardRightID;
}
