/*
 * Takes the card's picture between Small and Large, with Move as the state while an animation
 * plays. Setup attaches the taps, and Init puts in a card at its small size; it must come before
 * the first tap, because loading a picture needs m_card. ZoomIn starts only from Small and ZoomOut
 * only from Large, so a tap during the animation is dropped. Both hand over to Play, which sets
 * the next state and the marks when the animation ends.
 */
using K7.Engine.Input;

namespace K7.Game;

/// <summary>The picture of the card. A tap makes it as large as the screen, and one beside it puts it back.</summary>
public sealed class UIDialogCardDetailZoom : MonoAutoHierarchy
{
    /// <summary>
    /// {0} takes the number of a CardSize and {1} the rarity: small at rarity 4 gives
    /// Plus02_Rarity04. Changing the enum's numbers changes which sprites are asked for.
    /// </summary>
    private const string m_kSpriteNamePlus = "Plus0{0}_Rarity0{1}";
    private const string m_kSpriteNamePlusFrame = "Plus0{0}Frame_Rarity0{1}";

    [Part] private CommonTextureObject? m_texture;
    [Part("Card")] private BoxCollider? m_colCard;
    [Part("Filter")] private BoxCollider? m_colFilter;
    [Part] private Animator? m_animeMain;
    [Part] private UITransformTransition? m_transition;
    [Part("Plus")] private Sprite? m_plus;
    [Part("PlusFrame")] private Sprite? m_plusFrame;
    private CurrentState m_currentState;
    private MCardObject? m_card;
    private int m_ultimate;

    public enum CurrentState
    {
        Small,
        Move,
        Large,
    }

    /// <summary>Its numbers are part of the names of the marks.</summary>
    public enum CardSize
    {
        Small = 2,
        Large = 3,
    }

    /// <summary>The picture begins to grow.</summary>
    public Action? OnStart { get; set; }

    /// <summary>The picture is back in its place.</summary>
    public Action? OnEnd { get; set; }

    /// <summary>Called once.</summary>
    public void Setup()
    {
        OnClick(m_colCard, ZoomIn);
        OnClick(m_colFilter, ZoomOut);
    }

    public void Init(MCardObject card, int ultimate)
    {
        (m_card, m_ultimate, m_currentState) = (card, ultimate, CurrentState.Small);
        // The filter takes taps only from the start of ZoomIn to the end of ZoomOut.
        if (m_colFilter is not null)
            m_colFilter.Enabled = false;
        Load(CardSize.Small);
        SetMarks(CardSize.Small);
    }

    private static void OnClick(BoxCollider? collider, Action action)
    {
        // An existing listener is reused, but each call adds one more handler to it.
        if (collider is not null)
            collider.Object.GetOrAddComponent<TouchListener>().Clicked += _ => action();
    }

    private void ZoomIn()
    {
        if (m_currentState != CurrentState.Small)
            return;
        m_colFilter!.Enabled = true;
        AppBasicCueSheet.ClickPlay();
        OnStart?.Invoke();
        m_transition?.OnInit();
        // The picture is requested before the animation starts, while the marks change only at its
        // end.
        Load(CardSize.Large);
        Play("In", CurrentState.Large, CardSize.Large);
    }

    private void ZoomOut()
    {
        if (m_currentState != CurrentState.Large)
            return;
        AppBasicCueSheet.ClickPlay();
        Load(CardSize.Small);
        Play("Out", CurrentState.Small, CardSize.Small, () =>
        {
            OnEnd?.Invoke();
            m_colFilter!.Enabled = false;
        });
    }

    private void Play(string state, CurrentState next, CardSize size, Action? then = null)
    {
        // Set before playing, so that a second tap is turned away at once. It still holds while
        // the callback runs `then`, so OnEnd is told before another zoom can begin.
        m_currentState = CurrentState.Move;
        var anime = AnimatorHelper.Get(m_animeMain);
        anime?.Stop();
        anime?.Play(state, _ =>
        {
            then?.Invoke();
            m_currentState = next;
            SetMarks(size);
        });
    }

    private void Load(CardSize size) => m_texture?.SetTextureAsync(
        size == CardSize.Small ? SysPath.GetCard02(m_card!.card_id) : SysPath.GetCard03(m_card!.card_id),
        UIDialogCardDetail.CardTextureTagName);

    /// <summary>A card in full bloom wears a flower, one that was evolved after it a frame.</summary>
    private void SetMarks(CardSize size)
    {
        if (m_plus is not null)
            m_plus.SpriteName =
                m_card!.bloom == Sys.BloomCountMax ? SysString.Format(m_kSpriteNamePlus, (int)size, m_card.rarity) : "";
        if (m_plusFrame is null)
            return;
        // Hiding the object is what removes the frame; unlike the bloom mark, its sprite name is
        // set either way.
        m_plusFrame.Object.SetActive(m_ultimate > 0);
        m_plusFrame.SpriteName = SysString.Format(m_kSpriteNamePlusFrame, (int)size, m_card!.rarity);
    }
}
