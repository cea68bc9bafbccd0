namespace K7.Game;

/// <summary>Somebody of the troupe who marvels at what was won and is glad of it, each in their own way.</summary>
public sealed class Celebrant : MonoAutoHierarchy
{
    private static readonly PerGame<int> s_turn = new();

    [Part("Joy")] private Animator m_joy = null!;
    [Part("Img_Marvel")] private Picture m_marvel = null!;
    [Part("Img_Glad")] private Picture m_glad = null!;

    /// <summary>Nobody has to call them.</summary>
    [Authored] private bool m_isFirstToCome;

    public Celebrant() => IsResting = true;

    /// <summary>The player's favorites take turns. Before there are any it is Juniper, whom every player has met.</summary>
    public static int NextOfTroupe()
    {
        var favorites = (SysUser.GetUnitArray(Sys.UnitType.Favorite, 1) ?? []).OfType<long>()
            .Select(number => SysMaster.GetCardObject(SysUser.GetCardObject(number)?.card_id ?? 0)?.chara_id ?? 0)
            .Where(IsOfTroupe).Distinct().ToArray();
        return favorites.Length == 0 ? (int)Sys.CharaID.Juniper : favorites[s_turn.Value++ % favorites.Length];
    }

    /// <summary>Only they have such pictures.</summary>
    public static bool IsOfTroupe(int member) =>
        SysMaster.GetCharaObject(member) is { chara_type: (int)Sys.CharaType.Main };

    /// <summary>What is to be downloaded before somebody celebrates on time.</summary>
    public static string[] PicturesOf(int card) =>
        IsOfTroupe(MemberOf(card)) ? [SysPath.GetCardMarvel(card), SysPath.GetCardGlad(card)] : [];

    /// <summary>In the clothes of every day, and beside themselves with joy, or with longing for what isn't theirs yet.</summary>
    public void Show(int member, string tag, bool isLonging = false) =>
        Show(SysPath.GetMarvel(member), SysPath.GetGlad(member), tag, isLonging);

    private void Show(string marvel, string glad, string tag, bool isLonging)
    {
        FetchedPicture.Show(m_marvel, marvel, tag);
        FetchedPicture.Show(m_glad, glad, tag);
        m_joy.Play(isLonging ? "Long" : "Marvel");
        GameRun.Current.Figures.SeeGift();
    }

    /// <summary>In the clothes of a card.</summary>
    public void ShowCard(int card, string tag)
    {
        m_marvel.Texture = null;
        FetchedPicture.Show(m_glad, SysPath.GetCard20(card), tag);
        m_joy.Play("Glad");
        GameRun.Current.Figures.FeelOutcome(isWon: true, MemberOf(card));
        GameRun.Current.Figures.SeeGift();
    }

    /// <summary>Whoever a card is of, in its clothes. Only the troupe can marvel.</summary>
    public void ShowActor(int card, string tag, bool isLonging = false)
    {
        if (IsOfTroupe(MemberOf(card)))
            Show(SysPath.GetCardMarvel(card), SysPath.GetCardGlad(card), tag, isLonging);
        else
            ShowCard(card, tag);
    }

    /// <summary>Now it is theirs.</summary>
    public void Rejoice() => m_joy.Play(m_marvel.Texture is null ? "Glad" : "Rejoice");

    private static int MemberOf(int card) => SysMaster.GetCardObject(card)?.chara_id ?? 0;

    protected override void Shown()
    {
        if (m_isFirstToCome)
            Show(NextOfTroupe(), AppTag.GetParentTagName(Object));
    }
}
