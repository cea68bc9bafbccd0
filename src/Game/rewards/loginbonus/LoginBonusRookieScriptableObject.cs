namespace K7.Game;

/// <summary>Who greets a new player on each of the first days, and how.</summary>
[Authored]
public sealed class LoginBonusRookieScriptableObject
{
    public List<LoginBonusRookieExcelCharactor> list = [];

    public void Clear() => list = [];

    public void Add(LoginBonusRookieExcelCharactor row) => list?.Add(row);
}
