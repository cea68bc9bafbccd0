/*
 * Leads the player through jobs in one endless coroutine, JobAfterJob, whose steps each wait for
 * the one before. onAwake has to come before onStart, as it makes the choice, the talk and the
 * dialogs that the coroutine uses. The choice, the talk and the result screen share the slots of
 * m_touch, so each step must leave them fit for the next. A tutorial visit ends after one job,
 * without the walk back. Pausing is handled outside the coroutine, by Paused and the intermission,
 * which m_isPlayingArbeit keeps apart.
 */
using System.Collections;

namespace K7.Game;

/// <summary>
/// Runs one job after another: the choice of a place, the walk there, a talk, the tap game, another talk, the pay, and the
/// walk back. The steps stand in this order.
/// </summary>
public sealed partial class ArbeitMain : Component
{
    private readonly TouchEvent m_touch = new();
    [Authored] private UI m_ui = new();
    private ArbeitMapMain m_map = null!;
    private ArbeitSpotChoice m_choice = null!;
    private ArbeitTalk m_talk = null!;
    private ArbeitDialogManager m_dialog = null!;
    private Intermission m_intermission = null!;

    /// <summary>Set for the whole visit, although the tutorial moves on as soon as its job is open.</summary>
    private ArbeitTutorialMain? m_tutorialMain;
    /// <summary>
    /// True only while the loop in updateInGame runs. The intermission reads it, and Paused uses it
    /// to decide who resumes.
    /// </summary>
    private bool m_isPlayingArbeit;

    public UI Ui => m_ui;

    /// <summary>
    /// The back button works only while a place is being chosen, and not at all in a tutorial
    /// visit.
    /// </summary>
    public bool IsBackOk => m_choice.IsChoosing && m_tutorialMain is null;

    public int SpotId => m_map.SpotId;

    public Api.Work.End.Response.Main? WorkEnd => Server.WorkEnd;

    public ArbeitDialogManager Dialog => m_dialog;

    private static AppSceneArbeit Scene => AppSceneArbeit.Instance!;

    private static ArbeitManager Server => ArbeitManager.Instance!;

    private static ArbeitDataManager Data => ArbeitDataManager.Instance!;

    private static ArbeitSoundManager Sound => ArbeitSoundManager.Instance!;

    private static ArbeitFluxManager Flux => ArbeitFluxManager.Instance!;

    private ArbeitMapMainCharactor Pair => m_map.Charactor;

    public void onAwake(ArbeitMapMain map)
    {
        (m_map, m_dialog) = (map, new ArbeitDialogManager(AppSceneArbeit.TagName));
        // The map must be set by now, since Pair on the next line is read from it. Both objects
        // get the same touch slots.
        m_choice = new ArbeitSpotChoice(this, map, m_touch);
        m_talk = new ArbeitTalk(m_ui.balloon, Pair, Scene.TouchScreen.GetComponent<TouchScreen>()!, m_touch);
        m_map.MarkOnOff(Data.Spot.GetSpotOpenFlgs());
        m_ui.jumpBtn.SetActives();
    }

    public void onStart()
    {
        m_ui.jumpBtn.Regist(m_choice.JumpTo);
        Run(m_ui.title.ScrollAnimation());
        // The hold action is empty because Paused already stops the sequences and the music.
        m_intermission = Intermission.Watch(
            Object, greeted => m_dialog.Suspend.FinishDel(greeted).In(), () => m_isPlayingArbeit, static () => { }, Resume);
        TouchManager.Instance!.OnPress += m_touch.OnPress;
        // The tutorial hides the back button and listens to presses alone; drags and flicks are
        // connected only in a normal visit.
        if (ArbeitTutorialMain.IsTutorial)
        {
            m_ui.title.btnBack.SetActive(false);
            m_tutorialMain = new ArbeitTutorialMain(this);
            m_tutorialMain.onStart();
        }
        else
        {
            m_ui.title.btnBack.SetDelegate(_ =>
            {
                if (IsBackOk)
                    AppSceneArbeit.Leave();
            });
            RegitBtnStart(m_choice.OpenJob);
            TouchManager.Instance.OnDrag += m_touch.OnDrag;
            TouchManager.Instance.OnFlick += m_touch.OnFlick;
            Sound.Voice.PlayStart();
        }
        Run(JobAfterJob());
    }

    public void RegitBtnStart(Action action) => m_ui.spotInfo.btnStart.SetDelegate(_ => action());

    /// <summary>The job is open, whoever has asked for it.</summary>
    public void SetProcFuncInGameInit() => m_choice.EndWithJob();

    protected override void Paused(bool paused)
    {
        // The pause can come while the managers or the music aren't there; then there is nothing
        // to stop.
        if (ArbeitFluxManager.Instance is null || ArbeitSoundManager.Instance?.BGM is null)
            return;
        if (paused)
        {
            Flux.Pause();
            Sound.BGM.PauseGameBGM();
        }
        else if (!m_isPlayingArbeit)
        {
            // In the middle of the tap game this is left to the intermission, which was given the
            // same Resume, so that the music doesn't start before the player is back.
            Resume();
        }
    }

    protected override void Hidden()
    {
        if (TouchManager.Instance is not { } touches)
            return;
        // Removing a handler that was never added does nothing, so this also holds for the
        // tutorial, which adds only the first.
        touches.OnPress -= m_touch.OnPress;
        touches.OnDrag -= m_touch.OnDrag;
        touches.OnFlick -= m_touch.OnFlick;
    }

    private static void Resume()
    {
        Flux.Resume();
        Sound.BGM.ResumeGameBGM();
    }

    private IEnumerator JobAfterJob()
    {
        while (true)
        {
            yield return m_choice.spotSelectInit();
            yield return updateInGameInit();
            yield return updateInGameCharaMove();
            yield return startTalkIn();
            yield return startTalkOut();
            yield return updateInGame();
            yield return updateInGameEnd();
            yield return endTalk();
            yield return inGameResult();
            Sound.BGM.StopResult();
            if (m_tutorialMain is not null)
            {
                m_tutorialMain.End();
                yield break;
            }
            yield return updateSpotSelectBack();
        }
    }

    private IEnumerator updateInGameInit()
    {
        AppUICollider.On(this); // until the talk begins
        // Data changes to the new spot in the callback, when the sheet, the props and the clock
        // are already prepared.
        yield return Scene.InGame.Ready(SpotId, () => Data.Change(SpotId));
    }

    private IEnumerator updateInGameCharaMove()
    {
        m_ui.spotInfo.OutAndDisablePlay();
        m_ui.title.Out();
        m_ui.jumpBtn.Out();
        Pair.MotionStop();
        m_map.MarkOut();
        m_map.MobOut();
        m_ui.score.Init();
        m_map.ZoomIn();
        yield return Walk(m_map.SetInGamePrevMove, m_map.InGamePrevUpdate);
    }

    private IEnumerator startTalkIn()
    {
        AppUICollider.Off(this);
        m_map.CloseUpIn();
        yield return m_talk.BeforeWork();
        yield return m_talk.WaitForTap();
        Sound.BGM.StopBGM();
    }

    private IEnumerator startTalkOut()
    {
        m_talk.CleanUp();
        m_map.CloseUpOut();
        m_map.Audience.In();
        yield return Wait.For(m_ui.score.In);
        Scene.BeltStart.Active(true);
        Scene.BeltStart.InOut();
        yield return Wait.For(Flux.PlayStart);
        Scene.BeltStart.Active(false);
    }

    private IEnumerator updateInGame()
    {
        var game = Scene.InGame;
        m_isPlayingArbeit = true;
        // Brings props home that an earlier sequence has moved, before the show begins.
        game.Reset();
        Sound.BGM.PlayGameBGM();
        Flux.PlayShow();
        // The end is tested last because Init leaves RemainTime at 0, which counts as ended until
        // the first TimeUpdate.
        do
        {
            yield return null;
            // While the game is held, TimeUpdate isn't called, so neither the clock nor the
            // targets move on.
            while (m_intermission.IsHeld)
                yield return null;
            game.TimeUpdate(AppTime.deltaTime);
            ShowCatch();
            m_ui.score.SetTime(game.Time.RemainTime);
        }
        while (!game.Time.IsEnd);
        m_isPlayingArbeit = false;
        Sound.SE.PlayGameEnd();
    }

    private void ShowCatch()
    {
        m_ui.score.SetCoin(Scene.InGame.Get.coin);
        m_ui.score.SetItem(Scene.InGame.Get.item);
    }

    private IEnumerator updateInGameEnd()
    {
        // The targets stay open to taps for one more frame, and EndTapItems closes them after it.
        yield return null;
        Scene.InGame.EndTapItems();
        Sound.BGM.StopGameBGM();
        ShowCatch(); // a tap in the very last frame counts, too
        // Whoever closes the window now has done the work, and is paid.
        if (StaticMenu.Instance is { } menu)
            menu.SetBeginDelegate(() => Server.ConnectInGameEnd(SpotId, menu.Finish, null, menu.Finish));
        Scene.BeltFinish.Active(true);
        yield return Wait.For(Scene.BeltFinish.InOut);
        Scene.BeltFinish.Active(false);
        m_map.Audience.Out();
        // The two delegates are joined, so one callback both starts the result music and ends the
        // wait.
        var scoreIsOut = Wait.For(done => m_ui.score.Out(Sound.BGM.PlayResult + done));
        yield return Wait.For(Flux.PlayEnd);
        yield return scoreIsOut;
        Flux.CurrentActive(false);
        // The props are put away only after the end sequence has played, since it may still use
        // them.
        Scene.InGame.End();
        Pair.ResetSpeakAnim();
        Pair.LeftStop();
        Pair.RightStop();
        Pair.MotionStop();
    }

    private IEnumerator endTalk()
    {
        m_map.CloseUpIn();
        yield return m_talk.AfterWork();
        // From here the job is reported by the line below, so the menu's own report is taken away
        // first; otherwise closing the menu could send it a second time.
        StaticMenu.Instance?.SetBeginDelegate(null);
        // Refused doesn't call done, so a refused job doesn't go on to the result from there: its
        // dialog leads to the title screen instead.
        yield return Wait.For(done => Server.ConnectInGameEnd(SpotId, done, null, Refused));
        // Comes after the server's answer, so the spot's data is renewed with the job already
        // reported.
        Data.DataUpdate(SpotId);
    }

    private void Refused() => m_dialog.Injustice.FinishDel(() =>
    {
        Sound.BGM.StopResult();
        AppSceneManager.Next(AppScreen.ScreenType.Title_Top);
    }).In();

    private IEnumerator inGameResult()
    {
        var firstClear = WorkEnd?.work_first_clear?.item_event_info?.FirstOrDefault();
        // Gathers the icons of the drops and of the first-clear reward. Either may be missing, and
        // OfType drops the null that Append then adds.
        var icons = (Server.GetDropItemList() ?? []).Append(firstClear).OfType<ItemEventInfoObject>()
            .Select(goods => SysPath.GetIcon(goods.type, goods.option_id));
        // The icons are fetched before the result is built, and goods with an empty path are
        // skipped.
        yield return new DownloadWait().Add(icons.Where(path => path != ""), AppSceneArbeit.TagName);

        // The job is a success if anything was caught: 5 coins and no box will do, and only zero
        // of both fails.
        var result = Scene.Result
            .SetSuccess(Scene.InGame.Get is not { coin: 0, item: 0 })
            .SetCoin(Server.PrevCoin, Server.TotalCoin, Server.GetCoin)
            .SetBonusCoin(m_tutorialMain is null ? Data.Campaign.GetStringBonusCoin() : "")
            .SetBonusItem(m_tutorialMain is null ? Data.Campaign.GetStringBonusItem() : "")
            .SetGetItem(Server.GetDropItemList(), AppSceneArbeit.TagName);
        // A release during the count ends it early.
        m_touch.NextRelease(result.DoForceEnd);
        if (Array.Exists(Server.GetDropItemList() ?? [], goods => goods.num > 0))
            Pair.Rejoice();
        yield return Wait.For(result.Run);
        // If nobody cut the count short, the slot is still filled; it is emptied so that a later
        // release doesn't force the end again.
        m_touch.m_onPressUpFunc = null;
        yield return execClearReward(firstClear);
        yield return m_talk.WaitForTap();
    }

    private IEnumerator execClearReward(ItemEventInfoObject? firstClear)
    {
        if (WorkEnd?.work_clear?.over_flag >= 1)
        {
            var pocketsAreFull = SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Belt_Reword_Text001);
            yield return Wait.For(m_dialog.Belt.Set(pocketsAreFull).In);
        }
        // The reward window comes after the belt has gone, and only if the server sent a
        // first-clear item.
        if (firstClear is not null)
            yield return Wait.For(
                m_dialog.Reward.Set(firstClear.type, firstClear.num, firstClear.option_id, Data.Chara.CardIds).In);
    }

    private IEnumerator updateSpotSelectBack()
    {
        Sound.Voice.PlayEnd();
        Sound.BGM.PlayBGM();
        m_talk.CleanUp();
        Scene.Result.UIOut();
        m_map.CloseUpOut();
        Pair.MotionStop();
        Pair.ResetAngleAnim();
        Pair.MotionReset();
        m_map.MobIn();
        m_map.ZoomOut();
        // The way back uses the same Walk as the way there, with the map's other pair of methods.
        yield return Walk(m_map.SetSelectPrevMove, m_map.SelectPrevUpdate);
        // The marks were taken out before the walk to work and return only when the pair has
        // arrived.
        m_map.MarkIn();
    }

    /// <summary>Has the pair walk to their work or back.</summary>
    private static IEnumerator Walk(Action<Action> begin, Action step)
    {
        var hasArrived = false;
        begin(() => hasArrived = true);
        // The step runs once before the first wait and then once a frame, so a walk that arrives
        // at once costs no frame. The callback given to begin is the only thing that ends the
        // loop.
        for (step(); !hasArrived; step())
            yield return null;
    }

    [Authored]
    public sealed class UI
    {
        public ArbeitMainTitle title = null!;
        public ArbeitMainSpotInfo spotInfo = null!;
        public ArbeitMainBalloon balloon = null!;
        public ArbeitMainJumpBtn jumpBtn = null!;
        public ArbeitMainScore score = null!;
        public SceneObject tapLink = null!;
    }
}
