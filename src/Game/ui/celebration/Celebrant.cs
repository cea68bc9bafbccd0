using K7.Engine.Ui;

namespace K7.Game;

/// <summary>Somebody of the troupe who is glad of what was won, each in their own way.</summary>
public sealed class Celebrant : MonoAutoHierarchy
{
    private static readonly PerGame<int> s_turn = new();

    [Part] private Picture m_picture = null!;

    /// <summary>Nobody has to call them.</summary>
    [Authored] private bool m_isFirstToCome;

    public Celebrant() => IsResting = true;

    /// <summary>The player's favorites take turns. Before there are any it is Juniper, whom every player has met.</summary>
    public static int NextOfTroupe()
    {
        var favorites = (SysUser.GetUnitArray(Sys.UnitType.Favorite, 1) ?? []).OfType<long>()
            .Select(number => SysMaster.GetCardObject(SysUser.GetCardObject(number)?.card_id ?? 0)?.chara_id ?? 0)
            .Where(who => SysMaster.GetCharaObject(who) is { chara_type: (int)Sys.CharaType.Main }).Distinct().ToArray();
        return favorites.Length == 0 ? (int)Sys.CharaID.Juniper : favorites[s_turn.Value++ % favorites.Length];
    }

    /// <summary>In the clothes of every day, and beside themselves with joy.</summary>
    public void Show(int member, string tag) => Show(SysPath.GetGlad(member), member, tag);

    /// <summary>In the clothes of a card.</summary>
    public void ShowCard(int card, string tag) =>
        Show(SysPath.GetCard20(card), SysMaster.GetCardObject(card)?.chara_id ?? 0, tag);

    protected override void Shown()
    {
        if (m_isFirstToCome)
            Show(NextOfTroupe(), AppTag.GetParentTagName(Object));
    }

    private void Show(string picture, int member, string tag)
    {
        FetchedPicture.Show(m_picture, picture, tag);
        GameRun.Current.Figures.FeelOutcome(isWon: true, member);
    }
}
