/*
 * Runs the screen on which a pair is chosen and sent to work. onAwake makes the dialogs and the
 * deck, Create fills the list and the slots, and onStart picks between the guided and the ordinary
 * course. A tap on a slot opens the picker, whose answer comes back through Choose; that updates
 * slot and deck, and changeReration then refreshes whatever depends on the pair. Starting work
 * sends the card numbers and opens the next scene on success.
 */
namespace K7.Game;

/// <summary>The places on the left; on the right the pair, how they get along, and the way to work.</summary>
public sealed partial class ArbeitUnitSelMain : Component
{
    private const int m_currentAreaId = 1;

    private readonly Procedure m_proc = new();
    private readonly SelectedMember m_selected = new();
    [Authored] private ArbeitPanel spotList = null!;
    [Authored] private ArbeitPanel member = null!;
    [Authored] private PopInfo pop = null!;
    [Authored] private UIScrollViewCamera scroll = null!;
    [Authored] private SceneObject[] iconList = [];
    [Authored] private Label[] charaName = [];
    [Authored] private Label relation = null!;
    [Authored] private CommonButton btnSupport = null!;
    [Authored] private CommonButton btnStart = null!;
    /// <summary>
    /// The first slot's character, whose talks the support button opens.
    /// </summary>
    private int m_firstCharaId = -1;
    private string m_tagName = AppSceneArbeitUnitSel.TagName;

    public int AreaId => m_currentAreaId;

    public UserDeck Deck { get; private set; } = null!;

    public ArbeitUnitSelDialogManager Dialog { get; private set; } = null!;

    public void onAwake() => (Dialog, Deck) = (new ArbeitUnitSelDialogManager(m_tagName), new UserDeck());

    public void Create(string tagName)
    {
        m_tagName = tagName;
        ArbeitUnitSelItemManager.Instance!.CreateSpotList(m_currentAreaId, scroll, tagName);
        // Has to precede the loop, as CreateSlot stores into this array.
        m_selected.CreateIconList(iconList.Length);
        for (var slot = 0; slot < iconList.Length; slot++)
            CreateSlot(slot);
        pop.Setting(ArbeitUnitSelDataManager.Instance!.Data.Arbeit);
        // The character is read at the press, so the dialog follows later changes of the pair.
        btnSupport.SetDelegate(_ => Dialog.TalkComp.In(m_currentAreaId, m_firstCharaId));
        Dialog.Member.ClickEvent = Choose;
        // Last, since it reads all slots and sets the start button for the pair loaded from the
        // deck.
        changeReration();
    }

    public void onStart()
    {
        // The guide sets its own action on the start button and its own way in. Returning here
        // also leaves m_proc without a function, so the clocks don't run on during the guide.
        if (ArbeitUnitSelTutorialMain.IsTutorial || AppUser.IsReview)
        {
            pop.Disable();
            new ArbeitUnitSelTutorialMain(this).onStart(ArbeitUnitSelTutorialMain.IsTutorial
                ? ArbeitUnitSelTutorialMain.TutorialType.New
                : ArbeitUnitSelTutorialMain.TutorialType.Review);
            return;
        }
        AddBtnStartEvent(GoToWork);
        m_proc.Func = ArbeitUnitSelItemManager.Instance!.onUpdate;
        AppUICollider.While(this, UIIn, () => AppSceneArbeitUnitSel.Instance!.TutorialSub.In(null));
    }

    /// <summary>
    /// Both panels move at once, but finish is handed to the member panel alone.
    /// </summary>
    public void UIIn(Action? finish)
    {
        spotList.In();
        member.In(finish);
    }

    public void UIOut(Action? finish)
    {
        AppUICollider.UntilNextScreen(this);
        spotList.Out();
        member.Out(finish);
    }

    public void AddBtnStartEvent(Action action) => btnStart.SetDelegate(_ => action());

    protected override void Tick() => m_proc.Update();

    private void CreateSlot(int slot)
    {
        var icon = AppUIManager.CreateInstance(ArbeitUnitSelDataManager.Instance!.IconPrefab, iconList[slot], m_tagName);
        // The number must be stored before ShowSlot, which reads it back to find the card.
        m_selected.Set(slot, icon, Deck.GetCardNo(slot));
        ShowSlot(slot);
        var touched = icon.GetComponent<UICardIcon>()!.col!.Object;
        LongTapHelper.Get(touched).OnLongTap = () =>
        {
            // An empty slot has no card to show details of.
            if (m_selected.GetCardId(slot) > 0)
                StaticDialog.CardDetail_InUserCard(m_selected.GetCardNo(slot));
        };
        touched.OnTap(() =>
        {
            // Choose reads this when the picker answers, so it is set before the dialog opens.
            m_selected.SelectedIdx = slot;
            Dialog.Member.In(m_selected.GetCardNo(slot));
        });
    }

    private void ShowSlot(int slot)
    {
        var cardId = m_selected.GetCardId(slot);
        m_selected.SetCard(slot, cardId, true, m_tagName);
        charaName[slot].Text = cardId < 1 ? "" : SysString.GetCharaFullName(m_selected.GetCharaIdList()[slot]);
    }

    /// <summary>
    /// Puts the picked card into the selected slot. If the other slot already holds it, the two
    /// trade places: with cards 5 and 8, picking 8 for the first slot gives 8 and 5. If the first
    /// slot was empty, the second becomes empty.
    /// </summary>
    private void Choose(long cardNo)
    {
        if (cardNo == UserDeck.NoNumber)
            return;
        var slot = m_selected.SelectedIdx;
        // Read before setIcon overwrites it, for the trade below.
        var old = m_selected.GetCardNo(slot);
        setIcon(slot, cardNo);
        if (m_selected.GetSearchIdxFromCardNo(slot) is >= 0 and var other)
            setIcon(other, old);
        changeReration();
    }

    /// <summary>
    /// Keeps slot, stored deck and picture in step; changing one alone would let the screen differ
    /// from the deck that opens the work scene.
    /// </summary>
    private void setIcon(int slot, long cardNo)
    {
        m_selected.SetCardNo(slot, cardNo);
        Deck.SetCardNo(slot, cardNo);
        ShowSlot(slot);
    }

    private void changeReration()
    {
        var charaIds = m_selected.GetCharaIdList();
        // Assumes at least one slot.
        m_firstCharaId = charaIds[0];
        ArbeitUnitSelItemManager.Instance!.Change(m_currentAreaId, charaIds);
        relation.Text = ArbeitUnitSelDataManager.Instance!.Data.GetRelationText(charaIds) ?? "";
        // Id 0 marks a slot without a known card, and work can't start until both are filled.
        if (charaIds.Contains(0))
            btnStart.Disable();
        else
            btnStart.Enable();
    }

    private void GoToWork()
    {
        AppUICollider.UntilNextScreen(this);
        // The request takes its numbers from the slots and the work scene from the deck; setIcon
        // keeps them equal.
        ArbeitUnitSelManager.Instance!.ConnectArbeitStart(
            m_selected.GetCardNoList(), () => AppSceneArbeit.Open(m_currentAreaId, [Deck.GetCardNo(0), Deck.GetCardNo(1)]), null);
    }
}
