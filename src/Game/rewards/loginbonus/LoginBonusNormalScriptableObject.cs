namespace K7.Game;

/// <summary>The pairs who take turns at the calendar.</summary>
[Authored]
public sealed class LoginBonusNormalScriptableObject
{
    public List<LoginBonusNormalExcelCharactor> list = [];

    public void Clear() => list = [];

    public void Add(LoginBonusNormalExcelCharactor row) => list?.Add(row);
}
