using K7.Engine.Graphics;
using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>
/// A card as lists and decks show it: its picture and, around that, every mark that a screen may want to show. It knows
/// nothing of cards; a screen sets the marks and switches them on. Marks hide by their scale and stay awake, so that an icon
/// changes its card within a list without waking anything.
/// </summary>
public sealed partial class UICardIcon : MonoAutoHierarchy
{
    public const int NoNumber = -1;
    public const string RIBBON = "Ribbon_";
    public const string PathIconClass = "Icon_Class{0:00}";
    public const string PathIconType = "Icon_Type{0:00}";

    // The states of the season badge
    public const string On_Season = "On_Season";
    public const string On_SeasonR = "On_SeasonR";
    public const string Loop = "Loop";
    public const string Off = "Off";
    public const string Loop_Season = "Loop_Season";
    public const string Loop_SeasonR = "Loop_SeasonR";

    private static readonly string[] ClassSprites = NamesOf<Season>(PathIconClass);
    private static readonly string[] TypeSprites = NamesOf<Group>(PathIconType);
    private static readonly string[] RibbonSprites = Array.ConvertAll(Enum.GetNames<Ribbon>(), name => RIBBON + name);

    [Part("Img_Chr")] private Picture? m_texture;
    [Part("CardIcon")] private BoxCollider? m_col;
    [Part("Ctrl_Indicator")] private SceneObject? m_indicator;
    [Part("SelectFrame")] private SceneObject? m_selectFrame;
    [Part("DisableFilter")] private SceneObject? m_disableFilter;
    [Part("Belt_Closeness")] private CommonCardGauges? m_closeness;
    [Part("Belt_Evolution")] private CommonCardGauges? m_evolution;
    [Part("Belt_Training")] private CommonCardGauges? m_training;
    [Part("Belt_Level")] private CommonCardLevel? m_level;
    [Part("Belt_ParamTotal")] private CommonLabelObject? m_paramTotal;
    [Part("Belt_ParamCo")] private CommonLabelObject? m_paramCo;
    [Part("Belt_ParamAc")] private CommonLabelObject? m_paramAc;
    [Part("Belt_ParamSr")] private CommonLabelObject? m_paramSr;
    [Part("Grid")] private CommonObjects? m_grid;
    [Part("Lock")] private SceneObject? m_lock;
    [Part("Ribbon")] private CommonSpriteObject? m_ribbon;
    [Part("Badge_Count")] private CommonLabelObject? m_badgeCount;
    [Part("Badge_Season")] private Animator? m_badgeSeason;
    [Part("Season")] private CommonSpriteObject? m_badgeSeasonSyun;
    [Part("SeasonR")] private CommonSpriteObject? m_badgeSeasonSyunRevival;
    [Part("Eff_Season")] private Animator? m_badgeSeasonEffect;
    [Part("New")] private Animator? m_new;
    [Part("Rarity")] private CommonObjects? m_rarity;
    [Part("Ultimate")] private CommonObjects? m_ultimateFrame;
    [Part("Join")] private CommonObjects? m_join;
    private AppResourceManager.Request? m_request;
    private string? m_tagName;
    private bool m_isIndicator;
    private string? m_currentAnimeName;

    /// <summary>What the player taps.</summary>
    public BoxCollider? col => m_col;

    /// <summary>The load of the picture that is under way, or was last.</summary>
    public AppResourceManager.Request? Request => m_request;

    /// <summary>The card that a grid shows here at the moment.</summary>
    public CardIconManager.VirtualData? VirtualData { get; set; }

    // Which marks are there ------------------------------------------------------------------------------------------

    public void EnableCloseness(bool enable) => Show(m_closeness?.Object, enable);

    public void EnableEvolution(bool enable) => Show(m_evolution?.Object, enable);

    public void EnableTraining(bool enable) => Show(m_training?.Object, enable);

    public void EnableLevel(bool enable) => Show(m_level?.Object, enable);

    public void EnableLevelMax(bool enable) => m_level?.EnableMax(enable);

    public void EnableParamTotal(bool enable) => Show(m_paramTotal?.Object, enable);

    public void EnableParamCo(bool enable) => Show(m_paramCo?.Object, enable);

    public void EnableParamAc(bool enable) => Show(m_paramAc?.Object, enable);

    public void EnableParamSr(bool enable) => Show(m_paramSr?.Object, enable);

    public void EnableRibbon(bool enable) => Show(m_ribbon?.Object, enable);

    public void EnableCountBadge(bool enable) => Show(m_badgeCount?.Object, enable);

    public void EnableFrame(bool enable) => Show(m_selectFrame, enable);

    public void EnableLock(bool enable) => Show(m_lock, enable);

    /// <summary>Greys the whole icon out.</summary>
    public void EnableFilter(bool enable) => Show(m_disableFilter, enable);

    public void EnableRarity(bool enable) => Show(m_rarity?.Object, enable);

    public void EnableUltimateFrame(bool enable) => Show(m_ultimateFrame?.Object, enable);

    public void EnableJoin(bool enable) => Show(m_join?.Object, enable);

    public void EnableClass(bool enable) => ShowInGrid(0, enable);

    public void EnableGroup(bool enable) => ShowInGrid(1, enable);

    /// <summary>Follows <see cref="SetSeasonBadge"/>, which chooses the badge; its glow is switched off.</summary>
    public void EnableSeasonBadge(bool enable)
    {
        ShowSeasonEffect(false);
        Show(m_badgeSeason?.Object, enable);
    }

    public void EnableNew(bool enable)
    {
        if (m_new is null)
            return;
        m_new.Enabled = enable;
        // The motion may have been stopped while it was faint.
        if (!enable && m_new.GetComponent<Widget>() is { } widget)
            widget.Alpha = 1;
        Show(m_new.Object, enable);
    }

    /// <summary>Leaves nothing but the picture.</summary>
    public void DisableAll()
    {
        EnableCloseness(false);
        EnableClass(false);
        EnableCountBadge(false);
        EnableEvolution(false);
        EnableGroup(false);
        EnableLevel(false);
        EnableLevelMax(false);
        EnableNew(false);
        EnableParamAc(false);
        EnableParamCo(false);
        EnableParamSr(false);
        EnableParamTotal(false);
        EnableRibbon(false);
        EnableSeasonBadge(false);
        EnableTraining(false);
        EnableFrame(false);
        EnableLock(false);
        EnableFilter(false);
        EnableRarity(false);
        EnableUltimateFrame(false);
        EnableJoin(false);
    }

    // What they show -------------------------------------------------------------------------------------------------

    public void SetCloseness(int closenessNum, int max) => m_closeness?.SetIntimacy(closenessNum, max);

    public void SetEvolution(int evoNum, int bloom_group_id) => m_evolution?.SetBloom(evoNum, bloom_group_id);

    public void SetTraining(int traNum) => m_training?.SetTraining(traNum);

    public void SetLevel(int levelNum) => m_level?.SetLabel(levelNum);

    public void SetParamTotal(int paramNum) => m_paramTotal?.SetLabel(paramNum);

    public void SetParamCo(int paramNum) => m_paramCo?.SetLabel(paramNum);

    public void SetParamAc(int paramNum) => m_paramAc?.SetLabel(paramNum);

    public void SetParamSr(int paramNum) => m_paramSr?.SetLabel(paramNum);

    public void SetCountBadge(int countNum) => m_badgeCount?.SetLabel(countNum);

    public void SetClass(Season season) => SetInGrid(0, ClassSprites[(int)season]);

    /// <summary>An ensemble wears the sign of the season that it plays with.</summary>
    public void SetClass(Sys.TeamType teamType) => SetClass(
        teamType is >= Sys.TeamType.Spring and <= Sys.TeamType.WinterEnsemble ? (Season)Sys.ConvertTeam(teamType) : Season.None);

    public void SetGroup(Group group) => SetInGrid(1, TypeSprites[(int)group]);

    public void SetGroup(Sys.AttrType attrType) =>
        SetGroup(attrType is >= Sys.AttrType.Comedy and <= Sys.AttrType.Serious ? (Group)attrType : Group.None);

    public void SetRibbon(Ribbon ribbon) => m_ribbon?.SetSprite(RibbonSprites[(int)ribbon]);

    /// <param name="badgeTypes">
    /// A later badge takes the place of an earlier one; one of a revival stands beside the other.
    /// </param>
    /// <param name="isEffect">Whether the badge comes in and glows, or is simply there.</param>
    public void SetSeasonBadge(List<SeasonBadge> badgeTypes, bool isEffect)
    {
        var (season, revival) = KeysOf(badgeTypes);
        var state = (season, revival) switch
        {
            (not null, not null) => Loop,
            (not null, null) => isEffect ? On_Season : Loop_Season,
            (null, not null) => isEffect ? On_SeasonR : Loop_SeasonR,
            _ => Off,
        };
        m_badgeSeasonSyun?.SetSpriteStr(season);
        m_badgeSeasonSyunRevival?.SetSpriteStr(revival);
        m_currentAnimeName = state == Off ? null : state;
        PlaySeason(state);
        ShowSeasonEffect(isEffect);
    }

    /// <summary>The marks of a card that has bloomed, and of one that was evolved after its last bloom.</summary>
    public void SetRarity(Sys.Rarity rarity, int evolutionNum, int ultimate)
    {
        var (first, second, last) = (
            m_rarity?.Get<CommonSpriteObject>(0), m_rarity?.Get<CommonSpriteObject>(1), m_rarity?.Get<CommonSpriteObject>(2));
        Show(first?.Object, evolutionNum > 0);
        Show(second?.Object, evolutionNum > 1);
        first?.SetSpriteInt((int)rarity);
        // The full bloom of the rarest cards has a colour of its own.
        second?.SetSpriteInt(rarity == Sys.Rarity.SSR && evolutionNum == 2 ? (int)rarity + 1 : (int)rarity);
        Show(last?.Object, ultimate > 0);
        EnableUltimateFrame(ultimate > 0);
        last?.SetSpriteInt((int)rarity);
        SetUltimateFrame(rarity, ultimate);
    }

    /// <summary>Chooses the frame of an evolved card; <see cref="EnableUltimateFrame"/> shows it.</summary>
    public void SetUltimateFrame(Sys.Rarity rarity, int ultimate) => SetUltimateFrame((int)rarity, ultimate);

    /// <inheritdoc cref="SetUltimateFrame(Sys.Rarity, int)"/>
    public void SetUltimateFrame(int rarity, int ultimate)
    {
        if (ultimate <= 0)
            return;
        var look = rarity == (int)Sys.Rarity.R ? (int)Sys.Rarity.SR : rarity;
        m_ultimateFrame?.Get<CommonSpriteObject>(0)?.SetSpriteInt(look);
        m_ultimateFrame?.Get<CommonSpriteObject>(1)?.SetSpriteInt(look);
    }

    /// <summary>Whether the card takes part in an event, or did.</summary>
    public void SetJoin(JoinType type)
    {
        if (type is < JoinType.NotJoin or > JoinType.EventEnd_Joined)
            return;
        m_join?.Get<Label>(0)?.Write(SysString.GetCommon(FixedStringAppStringCmn.ID.NotJoin + (int)type));
        if (m_join?.Get<WidgetColorContainer>(0) is { } colors)
            colors.ApplyColorIndex = type >= JoinType.Joined ? 1 : 0;
    }

    // The picture ----------------------------------------------------------------------------------------------------

    /// <param name="cardID">A card; 0 for an empty place.</param>
    /// <param name="isLoadAsync">Whether an indicator turns until the picture is there.</param>
    public void SetTexture(int cardID, bool isLoadAsync, string tagName) =>
        SetTexture(SysPath.GetCardIcon(cardID), isLoadAsync, tagName);

    /// <summary>Only the picture asked for last is ever shown.</summary>
    public void SetTexture(string path, bool isLoadAsync, string tagName)
    {
        m_request?.Abort();
        m_tagName = tagName;
        if (!isLoadAsync)
        {
            SetTexture(AppResourceManager.Load<Texture>(path, tagName));
            return;
        }
        m_request = AppResourceManager.LoadAsync<Texture>(ShowTexture, path, tagName);
        EnableIndicator(true);
    }

    public void SetTexture(Texture? texture)
    {
        m_request?.Abort();
        ShowTexture(texture);
    }

    private void ShowTexture(Texture? texture)
    {
        EnableIndicator(false);
        if (m_texture is not null)
            m_texture.Texture = texture;
    }

    /// <summary>Turns while the picture is on its way.</summary>
    public void EnableIndicator(bool enable)
    {
        if (enable == m_isIndicator || enable && m_request is null or { IsDone: true })
            return;
        m_isIndicator = enable;
        m_indicator?.SetActive(enable);
    }

    /// <summary>Gives the picture back to the tag that it was loaded under.</summary>
    public void ReleaseTexture() => AppResourceManager.Release(m_texture?.Texture, m_tagName);

    // Touches --------------------------------------------------------------------------------------------------------

    /// <summary>What happens when the icon is held for a second.</summary>
    public void SetLongTap(Action? longTap) => LongTapHelper.Get(Object).OnLongTap = longTap;

    /// <summary>For an icon that stands by itself: dragging it moves no list.</summary>
    public void DisabledScrollViewItem()
    {
        if (GetComponent<UIDragCamera>() is { } forwarder)
            forwarder.Enabled = false;
    }

    protected override void Shown()
    {
        if (m_currentAnimeName is { } state)
            PlaySeason(state);
    }

    /// <summary>What the names of the badges for acts and for revivals end in; nothing for a badge that isn't there.</summary>
    internal static (string? Season, string? Revival) KeysOf(List<SeasonBadge>? badges)
    {
        string? season = null, revival = null;
        foreach (var badge in badges ?? [])
            switch (badge)
            {
                case SeasonBadge.BestSeason:
                    season = "";
                    break;
                case SeasonBadge.PutiSeason:
                    season = "2";
                    break;
                case SeasonBadge.BestSeasonLesson:
                    season = "L";
                    break;
                case SeasonBadge.PutiSeasonLesson:
                    season = "L2";
                    break;
                case SeasonBadge.BestSeasonRevival:
                    revival = "R";
                    break;
                case SeasonBadge.PutiSeasonRevival:
                    revival = "R2";
                    break;
            }
        return (season, revival);
    }

    private static string[] NamesOf<T>(string pattern) where T : struct, Enum =>
        Array.ConvertAll(Enum.GetValues<T>(), value => SysString.Format(pattern, Convert.ToInt32(value)));

    private static void Show(SceneObject? mark, bool enable)
    {
        if (mark is null)
            return;
        if (enable)
            mark.SetActive(true);
        mark.LocalScale = enable ? Vector3.One : Vector3.Zero;
    }

    private void ShowInGrid(int index, bool enable)
    {
        if (m_grid is null)
            return;
        Show(m_grid.Object, true);
        if (m_grid.Get<Sprite>(index)?.Object is not { } icon || icon.ActiveSelf == enable)
            return;
        icon.SetActive(enable);
        m_grid.GetComponent<ChildLayout>()?.LayOut();
    }

    private void SetInGrid(int index, string spriteName)
    {
        if (m_grid?.Get<Sprite>(index) is { } icon)
            icon.SpriteName = spriteName;
    }

    /// <summary>What nobody sees doesn't move.</summary>
    private void ShowSeasonEffect(bool enable)
    {
        if (m_badgeSeasonEffect is null)
            return;
        m_badgeSeasonEffect.Enabled = enable;
        Show(m_badgeSeasonEffect.Object, enable);
    }

    private void PlaySeason(string state)
    {
        if (AnimatorHelper.Get(m_badgeSeason) is not { } anime)
            return;
        anime.Play(state);
        m_badgeSeason!.GetComponent<LoopAnimation>()?.Synchronism(state);
    }
}
