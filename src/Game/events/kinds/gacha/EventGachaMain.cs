/*
 * Drives the page on which a prize box is chosen and drawn from. OnAwake fills the three lists and
 * selects the box saved last; a tap on a tab goes through boxBtnDelegate, and the two draw buttons
 * hand over to EventGachaDialogManager with resultDelegate as the way back. The selected box is
 * held in m_selectBox, from which count, costs and list are all redrawn, so it has to be set
 * before any of them. What is left and what it costs is asked of the scene each time and not kept
 * here.
 */
using K7.Engine.Input;
using TovarLib;
using static K7.Game.FixedStringAppStringEvent.ID;
using Box = K7.Game.Sys.DudiduvBox;
using PlayType = K7.Game.AppSceneEventGacha.PlayType;

namespace K7.Game;

/// <summary>The page of the prize boxes: a tab and a list for each, what is left, and the two buttons that draw.</summary>
public sealed class EventGachaMain : MonoAutoHierarchy
{
    [Authored] private BoxTypeButton BoxA = null!;
    [Authored] private BoxTypeButton BoxB = null!;
    [Authored] private BoxTypeButton BoxC = null!;
    [Part("Btn_One")] private PlayGachaButton gachaBtnOne = null!;
    [Part("Btn_Multi")] private PlayGachaButton gachaBtnMulti = null!;
    [Authored] private Animator ctrlBtnSetAnimation = null!;
    [Authored] private Animator ctrlTurtleAnimation = null!;
    [Authored] private Animator ctrlListAnimation = null!;
    [Authored] private Animator ctrlInfoAnimation = null!;
    [Authored] private Animator ctrlCountAnimation = null!;
    [Authored] private Label ctrlInfoPtLabel = null!;
    [Authored] private Label ctrlCountLabelSNum = null!;
    [Authored] private Label ctrlCountLabelNum = null!;
    private Box m_selectBox;
    private int m_multiplePlayCount;

    private static AppSceneEventGacha Scene => AppSceneEventGacha.Instance!;

    private static EventGachaDialogManager Dialogs => EventGachaDialogManager.Instance!;

    /// <summary>
    /// Ties the tabs to objects by name: BoxA takes "Tab_1" and "Box_1", BoxB the pair with 2, BoxC
    /// the pair with 3. Renaming one of these objects breaks the tie.
    /// </summary>
    public override void Reset()
    {
        base.Reset();
        (BoxA, BoxB, BoxC) = (Tab(1), Tab(2), Tab(3));

        BoxTypeButton Tab(int number) => new()
        {
            ctrlBtn = In<BoxCollider>($"Tab_{number}"),
            ctrlBtnBase = In<Sprite>($"Tab_{number}"),
            ctrlBtnLabelColor = In<UILabelColorContainer>($"Tab_{number}"),
            ctrlListCamScrollView = Object.FindDeep($"Box_{number}")!,
            uiScrollViewCamera = In<UIScrollViewCamera>($"Box_{number}"),
        };

        // Inactive objects are searched too, as the lists of the boxes not chosen are switched
        // off.
        T In<T>(string name) where T : class => Object.FindDeep(name)!.GetComponentInChildren<T>(includeInactive: true)!;
    }

    public void OnAwake()
    {
        if (StaticMenu.Instance is { } menu)
        {
            menu.SetTitleBarText(SysString.GetEvent(Ev_Title04), SysString.GetEvent(Ev_Title08_FlowText01),
                SysString.GetEvent(Ev_Title08_FlowText02), SysString.GetEvent(Ev_Title08_FlowText03));
            // The inner call is this page's own method: the page plays its way out first, and the
            // menu finishes after that.
            menu.SetBeginDelegate(() => SetBeginDelegate(menu.Finish));
            menu.SetPageTop(() => LeaveFor(AppScreen.ScreenType.Mypage_Top));
        }
        ShowPoints();
        // The lists must be started before boxBtnDelegate below, which refreshes the chosen one.
        foreach (var box in AppSceneEventGacha.Boxes)
        {
            TabOf(box).SetScrollView(Scene.SheetOf(box).Prizes.Count, box);
            TabOf(box).ctrlBtn.Object.OnTap(() => boxBtnDelegate(box, opensDialog: true));
        }
        var saved = (Box)AppSaveDataManager.GetInt(SysString.DUDIDUV_BOX_KEY, (int)Box.Red);
        // A saved number that matches none of the boxes falls back to the red one. Opening the
        // page is no change of box by the player, so no dialog appears.
        boxBtnDelegate(AppSceneEventGacha.Boxes.Contains(saved) ? saved : Box.Red, opensDialog: false);
        // The handlers read m_selectBox at the tap, so they need no renewal when the box changes.
        gachaBtnOne.ctrlInfoBtn.Object.OnTap(() => playGachaDelegate(m_selectBox, PlayType.Singular));
        gachaBtnMulti.ctrlInfoBtn.Object.OnTap(() => playGachaDelegate(m_selectBox, PlayType.Multiple));
    }

    public void StartAnimation() => AppUICollider.While(this, done => PlayAll("In", done));

    /// <summary>The page goes out.</summary>
    public void SetBeginDelegate(Action? next)
    {
        AppUICollider.UntilNextScreen(this);
        PlayAll("Out", next);
    }

    /// <summary>
    /// The screen changes in the callback, so the page's way out is played before the next screen
    /// is asked for.
    /// </summary>
    public void LeaveFor(AppScreen.ScreenType screen) => SetBeginDelegate(() =>
    {
        StaticMenu.Instance?.Finish();
        AppSceneManager.Next(screen);
    });

    /// <summary>Shows what a draw has left.</summary>
    public void resultDelegate()
    {
        // The player's data tell of the next boxes already, which come only after the notice that these are empty.
        if (Scene.boxAllCompleteFlag)
        {
            // Turns "3/120" into "0/120", keeping the total already on the screen. It needs the
            // text written by boxCount; without a slash the range would throw.
            ctrlCountLabelNum.Text = "0" + ctrlCountLabelNum.Text[ctrlCountLabelNum.Text.IndexOf('/')..];
            TabOf(m_selectBox).ShowCapsules(0);
        }
        else
        {
            ShowPoints();
            boxCount();
            gachaPt();
        }
        RefreshList();
    }

    /// <summary>
    /// Red has no case of its own and falls to BoxA, as does any other value.
    /// </summary>
    private BoxTypeButton TabOf(Box box) => box switch { Box.Blue => BoxB, Box.Yellow => BoxC, _ => BoxA };

    private void PlayAll(string state, Action? finished)
    {
        foreach (var part in new[] { ctrlListAnimation, ctrlInfoAnimation, ctrlCountAnimation, ctrlTurtleAnimation })
            AnimatorHelper.Get(part)!.PlayInstead(state);
        // Only the button set reports its end, so it times the step for all five; the others start
        // with it but are not waited for.
        AnimatorHelper.Get(ctrlBtnSetAnimation)!.PlayInstead(state, _ => finished?.Invoke());
    }

    private void ShowPoints() => ctrlInfoPtLabel.Fill($"{Scene.Points:#,0}");

    private void RefreshList() => TabOf(m_selectBox).uiScrollViewCamera.OnFilter(Scene.SheetOf(m_selectBox).Prizes.Count, false);

    private void boxBtnDelegate(Box box, bool opensDialog)
    {
        // The chosen tab gets its own box and the others None, which closes the former one without
        // remembering which it was.
        foreach (var each in AppSceneEventGacha.Boxes)
            TabOf(each).Show(each == box ? box : Box.None);
        ctrlCountLabelSNum.Text = AppSceneEventGacha.NameOf(box);
        // Must stand before the calls below, which read the selection from this field.
        m_selectBox = box;
        RefreshList();
        // OnAwake reads this number on the next visit to open the same box.
        AppSaveDataManager.SetInt(SysString.DUDIDUV_BOX_KEY, (int)box);
        AppSaveDataManager.Save();
        boxCount();
        gachaPt();
        if (opensDialog)
            Dialogs.ChengeBoxTypeDialog(box);
    }

    private void boxCount()
    {
        var left = Scene.CopiesLeft(m_selectBox);
        // The slash is also what resultDelegate looks for when it sets the count to zero.
        ctrlCountLabelNum.Text = $"{left}/{SysMaster.GetMaxGachaCount(Scene.eventId, m_selectBox)}";
        TabOf(m_selectBox).ShowCapsules(left);
    }

    private void gachaPt()
    {
        var (one, several) = (Scene.CostOf(m_selectBox, PlayType.Singular), Scene.CostOf(m_selectBox, PlayType.Multiple));
        gachaBtnOne.ShowCost(one);
        gachaBtnMulti.ShowCost(several);
        // The number of draws is worked out from the two costs: 100 for one and 700 for several
        // make 7. A cost of 0 gives 0 and avoids the division.
        m_multiplePlayCount = one == 0 ? 0 : (int)(several / one);
        gachaBtnMulti.ctrlInfoBtnLabelSInfo.Text = SysString.Format(SysString.GetEvent(Ev_Play11), m_multiplePlayCount);
        playGachaBtnFilter();
    }

    private void playGachaBtnFilter()
    {
        gachaBtnOne.Allow(Scene.PlayGachaFlag(m_selectBox, PlayType.Singular));
        gachaBtnMulti.Allow(Scene.PlayGachaFlag(m_selectBox, PlayType.Multiple));
    }

    /// <summary>
    /// The count goes along for the single draw too, where it has no effect on the request.
    /// </summary>
    private void playGachaDelegate(Box box, PlayType playType) =>
        Dialogs.Draw(resultDelegate, box, playType, m_multiplePlayCount);

    [Authored]
    public sealed class BoxTypeButton
    {
        public BoxCollider ctrlBtn = null!;
        public Sprite ctrlBtnBase = null!;
        public UILabelColorContainer ctrlBtnLabelColor = null!;
        public SceneObject ctrlListCamScrollView = null!;
        public UIScrollViewCamera uiScrollViewCamera = null!;

        /// <summary>
        /// The callback looks the sheet up through the scene whenever a row is filled, so a
        /// replaced sheet shows without starting the list again.
        /// </summary>
        public void SetScrollView(int itemNum, Box box) => uiScrollViewCamera.OnStart(
            AppSceneEventGacha.GACHA_ITEM_PATH, itemNum, AppSceneEventGacha.TagName,
            (index, row) => row.GetComponent<EventGachaItem>()!.Init(Scene.eventId, box, index), null);

        /// <summary>The heap on the box goes down from its top, which stands first.</summary>
        public void ShowCapsules(int left)
        {
            var heap = ctrlListCamScrollView.Find("Heap")!.Children;
            // With 5 capsules in the heap and 2 copies left, only the children 3 and 4 stay. Five
            // copies or more show the whole heap, and 0 hides it.
            for (var i = 0; i < heap.Count; i++)
                heap[i].SetActive(heap.Count - i <= left);
        }

        /// <param name="chosen">Its own box while that is the chosen one, else none.</param>
        public void Show(Box chosen)
        {
            ctrlBtnBase.SpriteName = $"Ev_BtnBox_{(int)chosen:00}";
            // The open tab takes no taps, so choosing the same box again cannot bring up the
            // dialog.
            ctrlBtn.Enabled = chosen == Box.None;
            ctrlBtnLabelColor.ApplyColorIndex = chosen == Box.None ? 0 : 1;
            ctrlListCamScrollView.SetActive(chosen != Box.None);
        }
    }

    [Authored]
    public sealed class PlayGachaButton
    {
        [Part] public BoxCollider ctrlInfoBtn = null!;
        [Part] public Label ctrlInfoBtnLabelSInfo = null!;
        [Part] public Table ctrlInfoBtnTable = null!;
        [Part("Cost/*")] public Label ctrlInfoBtnLabelNum = null!;
        [Part("Filter")] public SceneObject ctrlInfoBtnFilter = null!;

        public void ShowCost(long cost)
        {
            ctrlInfoBtnLabelNum.Text = $"{cost:#,0}";
            // Laid out after the text is set, since the width of the number may have changed.
            ctrlInfoBtnTable.LayOut();
        }

        public void Allow(bool isAllowed)
        {
            // The filter only shows that the button is barred; switching off the collider is what
            // stops the tap.
            ctrlInfoBtnFilter.SetActive(!isAllowed);
            ctrlInfoBtn.Enabled = isAllowed;
        }
    }
}
