/*
 * Fills the head of the card detail and lets the player lock or unlock a card of his own. Wake
 * ties the lock button to OnLock once, and Init runs for each card shown, setting the texts,
 * sprites, badge and lock state. OnLock sends a request and changes Lock only when the server
 * agrees. m_lock keeps the state from Init, so IsChange can tell the closing dialog whether lists
 * need updating.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// The head of the card detail: whose card it is, what events do for it, and the lock that saves it from being used up.
/// </summary>
public sealed class UIDialogCardDetailName : MonoAutoHierarchy
{
    [Part("Class")] private Sprite? m_spriteClass;
    [Part("Label_Act")] private Label? m_labelAct;
    [Part("Label_Name")] private Label? m_labelName;
    [Part("Label_Chara")] private Label? m_labelChara;
    /// <summary>
    /// The collider and the sprite below are two components of the same part, one to be touched and
    /// one to show the state.
    /// </summary>
    [Part("Btn_Lock")] private BoxCollider? m_colLock;
    [Part("Btn_Lock")] private Sprite? m_spriteLock;
    [Part("Badge_Season")] private Animator? m_boostAnime;
    [Part("Season")] private CommonSpriteObject? m_boostNormal;
    [Part("SeasonR")] private CommonSpriteObject? m_boostRevival;
    private UCardObject? m_u_card;
    /// <summary>
    /// The state when the card was shown; OnLock leaves it alone.
    /// </summary>
    private bool m_lock;
    private Action<string>? onSuccessLock;

    /// <summary>As far as the server has confirmed it.</summary>
    public bool? Lock { get; private set; }

    /// <summary>
    /// False without an own card, as Lock is null then. Locking an unlocked card makes this true,
    /// and unlocking it again before closing makes it false, so there is nothing to pass on.
    /// </summary>
    public bool IsChange => Lock is { } isLocked && isLocked != m_lock;

    public void Init(UIDialogCardDetailValues values, Action<string>? onSuccessLock)
    {
        var card = values.Card;
        this.onSuccessLock = onSuccessLock;
        m_u_card = values.OwnCard;
        m_lock = m_u_card?.favorite_flag == 1;
        // Null means that the card can't be locked, which is different from false, an own card
        // that is unlocked. The button is hidden in the first case.
        Lock = m_u_card is null ? null : m_lock;
        m_colLock?.Object.SetActive(m_u_card is not null);
        changeSprite(m_lock);
        m_labelName?.Write(SysString.GetCardName(card.card_id));
        m_labelChara?.Write(SysString.GetCharaFullName(card.chara_id));
        m_labelAct?.Write(SysString.Format("{0} {1}", SysString.GetCommon(FixedStringAppStringCmn.ID.Act), card.section_id));
        // The team type's number completes the sprite name, so a value of 2 gives IconClass02. The
        // fixed 0 suits numbers of one digit.
        if (m_spriteClass is not null)
            m_spriteClass.SpriteName = SysString.Format("IconClass0{0}", (int)SysMaster.GetTeamType(card.chara_id));
        setSeason(values.SeasonBadges);
    }

    protected override void Wake()
    {
        // Belongs here and not in Init, which runs at each opening and would add another handler
        // every time, sending several requests for one click.
        if (m_colLock is not null)
            m_colLock.Object.GetOrAddComponent<TouchListener>().Clicked += _ => OnLock();
    }

    private void changeSprite(bool isLocked)
    {
        if (m_spriteLock is not null)
            m_spriteLock.SpriteName = isLocked ? "LockBtn_1" : "LockBtn_0";
    }

    private void setSeason(List<UICardIcon.SeasonBadge>? badges)
    {
        var (season, revival) = UICardIcon.KeysOf(badges);
        m_boostAnime?.Object.SetActive(season is not null || revival is not null);
        // With neither badge the object has just been switched off, so its old sprites can stay as
        // they are.
        if (season is null && revival is null)
            return;
        m_boostNormal?.SetSpriteStr(season);
        m_boostRevival?.SetSpriteStr(revival);
        // Both keys null was ruled out above, so the last case means a revival badge alone.
        AnimatorHelper.Get(m_boostAnime)?.Play((season, revival) switch
        {
            (not null, not null) => UICardIcon.Loop,
            (not null, null) => UICardIcon.On_Season,
            _ => UICardIcon.On_SeasonR,
        });
    }

    /// <summary>The lock shows what the server knows, so it turns when the answer is there.</summary>
    private void OnLock()
    {
        if (m_u_card is not { } u_card)
            return;
        AppBasicCueSheet.ClickPlay();
        // Both are taken now because Init may replace Lock and onSuccessLock before the answer
        // comes. The reply then still speaks of the card that was clicked.
        var (isLocked, tell) = (Lock != true, onSuccessLock);
        SysRequestCardLock.Lock(u_card.card_no, isLocked ? 1 : 0, status =>
        {
            if (status != enStatusCode.OK)
            {
                // Lock and the sprite haven't been touched yet, so a failure needs nothing undone.
                DialogNetworkError.OpenTop(status);
                return;
            }
            // By then the dialog may show another card.
            if (m_u_card == u_card)
            {
                Lock = isLocked;
                changeSprite(isLocked);
            }
            // Runs even if another card is shown by now, since the clicked card did change on the
            // server. A reply without a hash is passed on as an empty string.
            tell?.Invoke(SysRequest.Store.CardLock?.body?.hash ?? "");
        });
    }
}
