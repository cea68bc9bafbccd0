namespace K7.Game;

/// <summary>Somebody of the troupe who marvels at what was won and is glad of it, each in their own way.</summary>
public sealed class Celebrant : MonoAutoHierarchy
{
    /// <summary>The window's, and a little for how they sway.</summary>
    private const float LeftEdge = -568 + 10;

    private static readonly PerGame<int> s_turn = new();

    [Part("Arms")] private ArmRoom m_arms = null!;
    [Part("Joy")] private Animator m_joy = null!;
    [Part("Img_Marvel")] private Picture m_marvel = null!;
    [Part("Img_Glad")] private Picture m_glad = null!;

    /// <summary>Nobody has to call them.</summary>
    [Authored] private bool m_isFirstToCome;

    public Celebrant() => IsResting = true;

    /// <summary>Whether their pictures are still to come.</summary>
    public bool IsAwaited => FetchedPicture.IsAwaited(m_marvel) || FetchedPicture.IsAwaited(m_glad);

    /// <summary>Stands there, or as far to the right of it as their arms need.</summary>
    public void StandAt(Vector3 place, float size = 1)
    {
        Object.LocalPosition = place;
        Object.LocalScale = Vector3.One * size;
        m_arms.Room = (LeftEdge - place.X) / size;
    }

    /// <summary>A card of the player's favorites, who take turns. Before there are any it is Juniper's, whom every player has met.</summary>
    public static int NextOfTroupe()
    {
        var favorites = (SysUser.GetUnitArray(Sys.UnitType.Favorite, 1) ?? []).OfType<long>()
            .Select(number => SysUser.GetCardObject(number)?.card_id ?? 0)
            .Where(card => IsOfTroupe(MemberOf(card))).DistinctBy(MemberOf).ToArray();
        return favorites.Length > 0 ? favorites[s_turn.Value++ % favorites.Length]
            : CardsOf((int)Sys.CharaID.Juniper).FirstOrDefault();
    }

    /// <summary>A member's first card, or none for somebody who isn't of the troupe.</summary>
    public static int[] CardsOf(int? member) =>
        SysMaster.Instance.m_card?.FirstOrDefault(card => card.chara_id == member && IsOfTroupe(card.chara_id)) is { } first
            ? [first.card_id] : [];

    /// <summary>Only they have such pictures.</summary>
    public static bool IsOfTroupe(int member) =>
        SysMaster.GetCharaObject(member) is { chara_type: (int)Sys.CharaType.Main };

    /// <summary>What is to be downloaded before somebody celebrates on time.</summary>
    public static string[] PicturesOf(int card) =>
        IsOfTroupe(MemberOf(card)) ? [SysPath.GetCardMarvel(card), SysPath.GetCardGlad(card)] : [];

    /// <summary>In the clothes of a card.</summary>
    /// <param name="isBehind">
    /// Whether somebody stands before them, who would hide what they hold. The troupe then have their hands free.
    /// </param>
    public void ShowCard(int card, string tag, bool isBehind = false)
    {
        m_marvel.Texture = null;
        GameRun.Current.Figures.KeepFace(m_glad, false);
        var isFree = isBehind && IsOfTroupe(MemberOf(card));
        FetchedPicture.Show(m_glad, isFree ? SysPath.GetCardGlad(card) : SysPath.GetCard20(card), tag);
        m_joy.Play("Glad");
        GameRun.Current.Figures.FeelOutcome(isWon: true, MemberOf(card));
        GameRun.Current.Figures.SeeGift();
    }

    /// <summary>
    /// Whoever a card is of, in its clothes, and beside themselves with joy, or with longing for what isn't theirs yet. Only the
    /// troupe can marvel.
    /// </summary>
    /// <param name="isAside">Whether they may still be saying something else, below.</param>
    public void ShowActor(int card, string tag, bool isLonging = false, bool isAside = false)
    {
        if (!IsOfTroupe(MemberOf(card)))
        {
            ShowCard(card, tag);
            return;
        }
        FetchedPicture.Show(m_marvel, SysPath.GetCardMarvel(card), tag);
        FetchedPicture.Show(m_glad, SysPath.GetCardGlad(card), tag);
        GameRun.Current.Figures.KeepFace(m_marvel, isAside);
        GameRun.Current.Figures.KeepFace(m_glad, isAside);
        m_joy.Play(isLonging ? "Long" : "Marvel");
        IsResting = false;
        GameRun.Current.Figures.SeeGift();
    }

    /// <summary>Now it is theirs.</summary>
    public void Rejoice() => m_joy.Play(m_marvel.Texture is null ? "Glad" : "Rejoice");

    /// <summary>They marvel until the picture of their joy has come, too: nobody vanishes in between.</summary>
    protected override void Tick()
    {
        IsResting = m_glad.Texture is not null;
        m_joy.Speed = IsResting ? 1 : 0;
    }

    private static int MemberOf(int card) => SysMaster.GetCardObject(card)?.chara_id ?? 0;

    protected override void Shown()
    {
        if (m_isFirstToCome)
            ShowActor(NextOfTroupe(), AppTag.GetParentTagName(Object), isAside: true);
    }
}
