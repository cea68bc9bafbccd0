using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// One of the player's cards as a tall picture, for the places of a deck. One call fills it from the card's number; an empty
/// place shows a blank card. What it tells besides depends on what the deck is for.
/// </summary>
public sealed class UICard : MonoAutoHierarchy
{
    /// <summary>The number of the card in an empty place.</summary>
    public const long NoNumber = -1;

    [Part] private Picture? m_imgChr;
    [Part("Class")] private Sprite? m_classSeason;
    [Part("Type")] private Sprite? m_type;
    [Part] private CommonCardLevel? m_level;
    [Part] private CommonCardGauges? m_closeness;
    [Part("Rarity")] private SceneObject? m_rarity;
    [Part("Badge_Season")] private Animator? m_bestSeason;
    [Part("Season")] private CommonSpriteObject? m_base;
    [Part("SeasonR")] private CommonSpriteObject? m_baseR;
    [Part("Eff_Season")] private SceneObject? m_effSeason;
    private SceneObject? m_currentRarity;
    private string? m_animationName;
    private AppResourceManager.Request? m_request;

    /// <summary>Numbered unlike the ones of <see cref="UICardIcon"/>.</summary>
    public enum Season
    {
        Spring,
        Summer,
        Autumn,
        Winter,
        Other,
        None,
    }

    /// <inheritdoc cref="Season"/>
    public enum Group
    {
        Co,
        Ac,
        Sr,
        None,
    }

    /// <summary>The frame by rarity and by stage: as the card comes, its two blooms, and what comes after them.</summary>
    public enum RarityType
    {
        Rarity01A,
        Rarity01B,
        Rarity01C,
        Rarity02A,
        Rarity02B,
        Rarity02C,
        Rarity02D,
        Rarity03A,
        Rarity03B,
        Rarity03C,
        Rarity03D,
        Rarity04A,
        Rarity04B,
        Rarity04C,
        Rarity04D,
        None,
    }

    public static UserObject UserData => SysUser.Instance;

    public static MasterObject MasterData => SysMaster.Instance;

    /// <param name="cardNumber">Nothing for an empty place.</param>
    /// <param name="isSeasonEff_">Whether the badge of an event's favourite glows.</param>
    public void Init(long? cardNumber, string tagName, Sys.UnitType unitType, bool isSeasonEff_)
    {
        var u_card = SysUser.GetCardObject(cardNumber ?? NoNumber);
        SetOption(u_card, unitType, isSeasonEff_);
        SetTexture(u_card?.card_id ?? 0, true, tagName);
    }

    /// <summary>
    /// Only the picture asked for last is shown; it also arrives while the card is hidden. The first one brings the marks with it:
    /// without a picture they would hang in the air.
    /// </summary>
    public void SetTexture(int cardID, bool isLoadAsync, string tagName)
    {
        m_request?.Abort();
        if (!isLoadAsync)
        {
            ShowTexture(AppResourceManager.Load<Texture>(SysPath.GetCard05(cardID), tagName));
            return;
        }
        if (m_imgChr is { Texture: null })
            Object.Alpha = 0;
        m_request = AppResourceManager.LoadAsync<Texture>(ShowTexture, SysPath.GetCard05(cardID), tagName);
    }

    public void SetTexture(Texture? texture)
    {
        m_request?.Abort();
        ShowTexture(texture);
    }

    public void SetOption(long cardNum, Sys.UnitType unitType, bool isSeasonEff_) =>
        SetOption(SysUser.GetCardObject(cardNum), unitType, isSeasonEff_);

    public void DisableAll()
    {
        EnableCloseness(false);
        EnableClass(false);
        EnableGroup(false);
        EnableLevel(false);
        EnableLevelMax(false);
        EnableRarity(false);
        DisableBestSeason();
    }

    public void EnableCloseness(bool enable) => m_closeness?.SetActive(enable);

    public void EnableClass(bool enable) => m_classSeason?.Object.SetActive(enable);

    public void EnableGroup(bool enable) => m_type?.Object.SetActive(enable);

    public void EnableLevel(bool enable) => m_level?.SetActive(enable);

    public void EnableLevelMax(bool enable) => m_level?.EnableMax(enable);

    public void EnableRarity(bool enable)
    {
        if (m_rarity is null)
            return;
        foreach (var frame in m_rarity.Children)
            frame.SetActive(enable && frame == m_currentRarity);
    }

    /// <summary>Takes the badge away, whatever is asked: only <see cref="SetBestSeason"/> knows which to show.</summary>
    public void EnableBestSeason(bool enable) => DisableBestSeason();

    public void SetCloseness(int closeness, int rarity) =>
        m_closeness?.SetIntimacy(closeness, SysMaster.GetIntimacyMax_02(rarity));

    public void SetLevel(int level) => m_level?.SetLabel(level);

    public void SetClass(Season season)
    {
        if (m_classSeason is not null)
            m_classSeason.SpriteName = season == Season.None ? "" : SysString.Format(UICardIcon.PathIconClass, (int)season + 1);
    }

    public void SetGroup(Group group)
    {
        if (m_type is not null)
            m_type.SpriteName = group == Group.None ? "" : SysString.Format(UICardIcon.PathIconType, (int)group + 1);
    }

    public void SetRarity(RarityType type) => m_currentRarity = type == RarityType.None ? null : m_rarity?.Find(type.ToString());

    /// <summary>Shows what events do for the card, as far as it counts for such a deck.</summary>
    public void SetBestSeason(long cardNum_, Sys.UnitType unitType_, bool isEff)
    {
        var card_id = SysUser.GetCardObject(cardNum_)?.card_id ?? 0;
        var badges = SysMaster.GetSeasonBadgeList([.. SysMaster.Instance.m_event_boost_card ?? []], card_id);
        badges.RemoveAll(badge => unitType_ switch
        {
            Sys.UnitType.Lesson => !IsForLessons(badge),
            Sys.UnitType.Performance => IsForLessons(badge),
            _ => true,
        });
        // In lessons the better one counts, in acts the later one.
        if (unitType_ == Sys.UnitType.Lesson)
            badges.Sort((a, b) => b.CompareTo(a));
        var (season, revival) = UICardIcon.KeysOf(badges);
        if (season is null && revival is null)
        {
            DisableBestSeason();
            return;
        }
        m_base?.SetSpriteStr(season);
        m_baseR?.SetSpriteStr(revival);
        m_effSeason?.SetActive(isEff && unitType_ == Sys.UnitType.Performance);
        Play((season, revival) switch
        {
            (not null, not null) => UICardIcon.Loop,
            (not null, null) => UICardIcon.On_Season,
            _ => UICardIcon.On_SeasonR,
        });
    }

    protected override void Shown()
    {
        if (m_animationName is { } state)
            Play(state);
    }

    private static bool IsForLessons(UICardIcon.SeasonBadge badge) =>
        badge is UICardIcon.SeasonBadge.BestSeasonLesson or UICardIcon.SeasonBadge.PutiSeasonLesson;

    private static Season SeasonOf(int teamType) =>
        (Sys.TeamType)teamType is >= Sys.TeamType.Spring and <= Sys.TeamType.WinterEnsemble and var team
            ? (Season)(Sys.ConvertTeam(team) - Sys.TeamType.Spring)
            : Season.None;

    private static RarityType RarityOf(MCardObject card, int ultimate)
    {
        var stage =
            card.bloom == Sys.BloomCountMax && ultimate > 0 && card.rarity > (int)Sys.Rarity.N ? card.bloom + 1 : card.bloom;
        return card.bloom is >= 0 and <= Sys.BloomCountMax
            && Enum.TryParse<RarityType>($"Rarity0{card.rarity}{(char)('A' + stage)}", out var type)
                ? type
                : RarityType.None;
    }

    private void SetOption(UCardObject? u_card, Sys.UnitType unitType, bool isSeasonEff_)
    {
        DisableAll();
        if (u_card is null || SysMaster.GetCardObject(u_card.card_id) is not { } card
            || SysMaster.GetCharaObject(card) is not { } chara)
            return;
        SetClass(SeasonOf(chara.team_type));
        SetGroup(card.attr_type is >= (int)Sys.AttrType.Comedy and <= (int)Sys.AttrType.Serious
            ? (Group)(card.attr_type - 1)
            : Group.None);
        SetLevel(u_card.card_level);
        EnableLevelMax(SysMaster.IsCardLevelMax(card.card_id, u_card.ultimate, u_card.card_level));
        SetCloseness(SysUser.GetIntimacy(card.card_id), card.rarity);
        SetRarity(RarityOf(card, u_card.ultimate));
        EnableCloseness(unitType == Sys.UnitType.Lesson);
        SetBestSeason(u_card.card_no, unitType, isSeasonEff_);
        EnableClass(true);
        EnableGroup(true);
        EnableRarity(true);
        EnableLevel(true);
    }

    private void ShowTexture(Texture? texture)
    {
        if (m_imgChr.OrNone() is not { } picture)
            return;
        picture.Texture = texture;
        Object.Alpha = 1;
    }

    private void DisableBestSeason()
    {
        m_effSeason?.SetActive(false);
        Play(UICardIcon.Off);
    }

    private void Play(string state)
    {
        m_animationName = state;
        AnimatorHelper.Get(m_bestSeason)?.Play(state);
    }
}
