namespace K7.Game;

/// <summary>
/// Holds the one dialog that shows cards in detail, for every screen. What a screen wants to know of it is forgotten when
/// the screen changes. Without a holder nothing opens.
/// </summary>
public sealed class StaticDialog : MonoSingleton<StaticDialog>
{
    private const string TagName = "StaticDialog";
    private const App.UI CardDetailLayer = App.UI.Fore;

    /// <summary>What the dialog is made of.</summary>
    public static readonly string[] Templates =
        [SysPath.Prefab.UI.Dialog.Path_DialogContW_CardInfo, SysPath.SdChr.Prefab.SdChr];

    private UIDialogCardDetail? m_cardDetail;
    private Action? CardDetail_OnOut;
    private GameObjectDelegate? CardDetail_OnIn;

    /// <param name="cardNum">The number of a card that the player has.</param>
    /// <param name="OnIn">Runs once the dialog stands.</param>
    /// <param name="OnOut">Runs once it is closed.</param>
    /// <param name="parameter_coefficient">What an event multiplies the card's values by.</param>
    public static void CardDetail_InUserCard(
        long cardNum, GameObjectDelegate? OnIn = null, Action? OnOut = null, double? parameter_coefficient = null,
        List<UICardIcon.SeasonBadge>? seasonBadges = null) =>
        Open(OnIn, OnOut)?.InUserCard(cardNum, OnEntered, null, parameter_coefficient, seasonBadges);

    /// <inheritdoc cref="CardDetail_InUserCard(long, GameObjectDelegate?, Action?, double?, List{UICardIcon.SeasonBadge}?)"/>
    public static void CardDetail_InUserCard(
        UCardObject u_card, GameObjectDelegate? OnIn = null, Action? OnOut = null, double? parameter_coefficient = null,
        List<UICardIcon.SeasonBadge>? seasonBadges = null) =>
        Open(OnIn, OnOut)?.InUserCard(u_card, OnEntered, null, parameter_coefficient, seasonBadges);

    public static void CardDetail_InUserStorageCard(
        UCardObject u_card, GameObjectDelegate? OnIn = null, Action? OnOut = null, double? parameter_coefficient = null,
        List<UICardIcon.SeasonBadge>? seasonBadges = null) =>
        CardDetail_InUserStorageCard(u_card, null, OnIn, OnOut, parameter_coefficient, seasonBadges);

    /// <param name="onSuccessLock">Told the server's word when the player has locked or unlocked the card.</param>
    public static void CardDetail_InUserStorageCard(
        UCardObject u_card, Action<string>? onSuccessLock, GameObjectDelegate? OnIn = null, Action? OnOut = null,
        double? parameter_coefficient = null, List<UICardIcon.SeasonBadge>? seasonBadges = null) =>
        Open(OnIn, OnOut)?.InUserStorageCard(u_card, OnEntered, null, onSuccessLock, parameter_coefficient, seasonBadges);

    public static void CardDetail_InAlbumCard(
        int cardID, GameObjectDelegate? OnIn = null, Action? OnOut = null, List<UICardIcon.SeasonBadge>? seasonBadges = null) =>
        Open(OnIn, OnOut)?.InAlbumCard(cardID, SysUser.GetCardAlbumObject(cardID)?.ultimate ?? 0, OnEntered, null, seasonBadges);

    public static void CardDetail_InScoutCard(
        int cardID, GameObjectDelegate? OnIn = null, Action? OnOut = null, List<UICardIcon.SeasonBadge>? seasonBadges = null) =>
        Open(OnIn, OnOut)?.InScoutCard(cardID, OnEntered, null, seasonBadges);

    /// <summary>Another player's card.</summary>
    public static void CardDetail_InOtherCard(
        int cardID, int cardLevel, int numIntimacy, int ultimate, int numSpecialTraining, int numStarSkillLevel,
        int numAdlibSkillLevel, GameObjectDelegate? OnIn = null, Action? OnOut = null, double? parameter_coefficient = null,
        List<UICardIcon.SeasonBadge>? seasonBadges = null) =>
        Open(OnIn, OnOut)?.InOtherCard(
            cardID, cardLevel, numIntimacy, ultimate, numSpecialTraining, numStarSkillLevel, numAdlibSkillLevel, OnEntered, null,
            parameter_coefficient, seasonBadges);

    /// <summary>Nothing to fetch: all of it comes with the other dialogs.</summary>
    public static void Download()
    {
    }

    /// <summary>Forgets what the old screen wanted to know.</summary>
    public static void UnloadDelegate()
    {
        if (Instance is { } holder)
            (holder.CardDetail_OnIn, holder.CardDetail_OnOut) = (null, null);
    }

    public static void UnloadResource()
    {
        UnloadDelegate();
        AppTagManager.ReleaseTags(TagName);
        Instance?.Object.Destroy();
    }

    /// <summary>Remembers who wants to know, in place of whoever opened the dialog before.</summary>
    private static UIDialogCardDetail? Open(GameObjectDelegate? OnIn, Action? OnOut)
    {
        if (Instance is not { } holder)
            return null;
        (holder.CardDetail_OnIn, holder.CardDetail_OnOut) = (OnIn, OnOut);
        return holder.m_cardDetail;
    }

    private static void OnEntered(SceneObject target) => Instance?.CardDetail_OnIn?.Invoke(target);

    protected override void onAwake()
    {
        m_cardDetail = UIDialogManager.CreateCardDetail(() => CardDetail_OnOut?.Invoke(), CardDetailLayer, TagName);
        m_cardDetail.Object.SetActive(false);
    }
}
