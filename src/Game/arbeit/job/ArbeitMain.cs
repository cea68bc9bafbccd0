using System.Collections;
using Line = K7.Game.ArbeitDataChara.TalkData.Line;

namespace K7.Game;

/// <summary>
/// Runs one job after another: the choice of a place, the walk there, a talk, the tap game, another talk, the pay, and the
/// walk back. The steps stand in this order.
/// </summary>
public sealed partial class ArbeitMain : Component
{
    private readonly Procedure m_proc = new();
    private readonly TouchEvent m_touch = new();
    [Authored] private UI m_ui = new();
    private TouchScreen m_touchScreen = null!;
    private ArbeitMapMain m_map = null!;
    private ArbeitDialogManager m_dialog = null!;

    /// <summary>Set for the whole visit, although the tutorial moves on as soon as its job is open.</summary>
    private ArbeitTutorialMain? m_tutorialMain;
    private bool m_isPlayingArbeit;
    private bool m_isChoosing;

    public UI Ui => m_ui;

    public bool IsBackOk => m_isChoosing && m_tutorialMain is null;

    public int SpotId => m_map.SpotId;

    public Api.Work.End.Response.Main? WorkEnd => Server.WorkEnd;

    public ArbeitDialogManager Dialog => m_dialog;

    private static AppSceneArbeit Scene => AppSceneArbeit.Instance!;

    private static ArbeitManager Server => ArbeitManager.Instance!;

    private static ArbeitDataManager Data => ArbeitDataManager.Instance!;

    private static ArbeitSoundManager Sound => ArbeitSoundManager.Instance!;

    private static ArbeitFluxManager Flux => ArbeitFluxManager.Instance!;

    private ArbeitMapMainCharactor Pair => m_map.Charactor;

    private bool IsAtPlace => ArbeitDataSpot.IsDispRange(m_map.CurrentAreaAngle);

    public void onAwake(ArbeitMapMain map)
    {
        (m_map, m_dialog) = (map, new ArbeitDialogManager(AppSceneArbeit.TagName));
        m_touchScreen = Scene.TouchScreen.GetComponent<TouchScreen>()!;
        m_map.MarkOnOff(Data.Spot.GetSpotOpenFlgs());
        m_ui.jumpBtn.SetActives();
    }

    public void onStart()
    {
        m_ui.jumpBtn.Regist(JumpTo);
        Run(m_ui.title.ScrollAnimation());
        Intermission.Watch(
            Object, greeted => m_dialog.Suspend.FinishDel(greeted).In(), () => m_isPlayingArbeit, () => m_proc.Func = null, () =>
            {
                m_proc.Func = updateInGame;
                Resume();
            });
        m_proc.Func = spotSelectInit;
        TouchManager.Instance!.OnPress += m_touch.OnPress;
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
            RegitBtnStart(OpenJob);
            TouchManager.Instance.OnDrag += m_touch.OnDrag;
            TouchManager.Instance.OnFlick += m_touch.OnFlick;
            Sound.Voice.PlayStart();
        }
    }

    public void RegitBtnStart(Action action) => m_ui.spotInfo.btnStart.SetDelegate(_ => action());

    public void SetProcFuncInGameInit()
    {
        EndChoosing();
        m_proc.Func = updateInGameInit;
    }

    protected override void Tick() => m_proc.Update();

    protected override void Paused(bool paused)
    {
        if (ArbeitFluxManager.Instance is null || ArbeitSoundManager.Instance?.BGM is null)
            return;
        if (paused)
        {
            Flux.Pause();
            Sound.BGM.PauseGameBGM();
        }
        else if (!m_isPlayingArbeit)
        {
            Resume();
        }
    }

    protected override void Hidden()
    {
        if (TouchManager.Instance is not { } touches)
            return;
        touches.OnPress -= m_touch.OnPress;
        touches.OnDrag -= m_touch.OnDrag;
        touches.OnFlick -= m_touch.OnFlick;
    }

    private static void Resume()
    {
        Flux.Resume();
        Sound.BGM.ResumeGameBGM();
    }

    private void spotSelectInit()
    {
        m_proc.Func = null;
        m_ui.title.In();
        m_ui.jumpBtn.In();
        m_ui.spotInfo.SpotChange(SpotId);
        m_ui.jumpBtn.Control(SpotId);
        m_ui.spotInfo.In(BeginChoosing);
    }

    private void BeginChoosing()
    {
        m_touch.m_onPressDownFunc = m_map.SpotSelectOnPressDown;
        m_touch.m_onFlickFunc = m_map.SpotSelectOnFlick;
        m_touch.m_onDragFunc = m_map.SpotSelectOnDrag;
        m_isChoosing = true;
        m_proc.FuncUpdate = updateSpotSelect;
    }

    private void EndChoosing()
    {
        (m_proc.Func, m_isChoosing) = (null, false);
        m_touch.Disable();
    }

    private void updateSpotSelect()
    {
        m_map.MoveUpdate();
        if (Pair.JumpState)
            return;
        var panel = m_ui.spotInfo;
        if (!IsAtPlace || !Data.Spot.IsSpotOpen(SpotId))
        {
            if (!panel.IsDisp)
                return;
            m_ui.jumpBtn.btnEnable(0);
            panel.Out();
        }
        // A strong flick can pass all that lies between two places in one frame.
        else if (panel.IsDisp && panel.SpotId == SpotId)
        {
            panel.UpdateTime();
        }
        else
        {
            Sound.SE.PlayDispSpot();
            m_ui.jumpBtn.Control(SpotId);
            panel.SpotChange(SpotId);
            panel.In();
        }
    }

    private void JumpTo(int spotId)
    {
        if (!m_isChoosing || !Data.Spot.IsSpotOpen(spotId) || m_map.IsCurrentSpot(spotId) && IsAtPlace)
            return;
        Sound.SE.PlayWarp();
        m_ui.spotInfo.Off();
        AppUICollider.While(this, done => m_map.SetSpotJump(spotId, done), () => m_ui.jumpBtn.Control(spotId));
    }

    private void OpenJob()
    {
        if (!m_isChoosing || !Data.Spot.IsEnable(SpotId))
            return;
        Pair.MotionStop();
        AppBasicCueSheet.OkPlay();
        EndChoosing();
        Server.ConnectInGameStart(SpotId, SetProcFuncInGameInit, _ => m_dialog.CoolTime.FinishDel(BeginChoosing).In());
    }

    private void updateInGameInit()
    {
        AppUICollider.On(this); // until the talk begins
        m_proc.Func = null;
        Run(Scene.InGame.Ready(SpotId, () =>
        {
            Data.Change(SpotId);
            m_proc.Func = updateInGameCharaMove;
        }));
    }

    private void updateInGameCharaMove()
    {
        m_ui.spotInfo.OutAndDisablePlay();
        m_ui.title.Out();
        m_ui.jumpBtn.Out();
        Pair.MotionStop();
        m_map.MarkOut();
        m_map.MobOut();
        m_map.SetInGamePrevMove(() =>
        {
            m_proc.Func = null;
            startTalkIn();
        });
        m_ui.score.Init();
        m_proc.FuncUpdate = m_map.InGamePrevUpdate;
        m_map.ZoomIn();
    }

    private void startTalkIn()
    {
        AppUICollider.Off(this);
        var talk = Data.Chara.Talk;
        m_map.CloseUpIn();
        m_ui.balloon.SetTalkStart();
        Pair.LeftStop();
        Pair.RightStop();
        Talk([talk.Start(0), talk.Start(1)], talk.IsOrderStartFirstLeft ? 0 : 1, () => WaitForTap(() =>
        {
            Sound.BGM.StopBGM();
            startTalkOut();
        }));
    }

    private void startTalkOut()
    {
        EndTalkLook();
        m_map.CloseUpOut();
        m_map.Audience.In();
        m_ui.score.In(() =>
        {
            Scene.BeltStart.Active(true);
            Scene.BeltStart.InOut();
            Flux.PlayStart(() =>
            {
                Scene.BeltStart.Active(false);
                (m_proc.Func, m_isPlayingArbeit) = (updateInGame, true);
                Scene.InGame.Reset();
                Sound.BGM.PlayGameBGM();
                Flux.PlayShow();
            });
        });
    }

    private void updateInGame()
    {
        var game = Scene.InGame;
        game.TimeUpdate(AppTime.deltaTime);
        m_ui.score.SetCoin(game.Get.coin);
        m_ui.score.SetItem(game.Get.item);
        m_ui.score.SetTime(game.Time.RemainTime);
        if (!game.Time.IsEnd)
            return;
        (m_proc.Func, m_isPlayingArbeit) = (updateInGameEnd, false);
        Sound.SE.PlayGameEnd();
    }

    private void updateInGameEnd()
    {
        m_proc.Func = null;
        Scene.InGame.EndTapItems();
        Sound.BGM.StopGameBGM();

        // A tap in the very last frame counts, too.
        m_ui.score.SetCoin(Scene.InGame.Get.coin);
        m_ui.score.SetItem(Scene.InGame.Get.item);
        Run(WindUp());
    }

    private IEnumerator WindUp()
    {
        Scene.BeltFinish.Active(true);
        yield return Wait.For(Scene.BeltFinish.InOut);
        Scene.BeltFinish.Active(false);
        m_map.Audience.Out();
        var scoreIsOut = Wait.For(done => m_ui.score.Out(Sound.BGM.PlayResult + done));
        yield return Wait.For(Flux.PlayEnd);
        yield return scoreIsOut;
        Flux.CurrentActive(false);
        Scene.InGame.End();
        Pair.ResetSpeakAnim();
        Pair.LeftStop();
        Pair.RightStop();
        Pair.MotionStop();
        endTalk();
    }

    private void endTalk()
    {
        var talk = Data.Chara.Talk;
        m_map.CloseUpIn();
        m_ui.balloon.SetTalkEnd();
        Talk([talk.End(0), talk.End(1)], talk.IsOrderEndFirstLeft ? 0 : 1, () =>
            Server.ConnectInGameEnd(SpotId, () => Run(inGameResult()), null, Refused));
    }

    private void Refused() => m_dialog.Injustice.FinishDel(() =>
    {
        Sound.BGM.StopResult();
        AppSceneManager.Next(AppScreen.ScreenType.Title_Top);
    }).In();

    private IEnumerator inGameResult()
    {
        Data.DataUpdate(SpotId);
        var firstClear = WorkEnd?.work_first_clear?.item_event_info?.FirstOrDefault();
        var icons = (Server.GetDropItemList() ?? []).Append(firstClear).OfType<ItemEventInfoObject>()
            .Select(goods => SysPath.GetIcon(goods.type, goods.option_id));
        yield return new DownloadWait().Add(icons.Where(path => path != ""), AppSceneArbeit.TagName);

        var result = Scene.Result
            .SetCoin(Server.PrevCoin, Server.TotalCoin, Server.GetCoin)
            .SetBonusCoin(m_tutorialMain is null ? Data.Campaign.GetStringBonusCoin() : "")
            .SetBonusItem(m_tutorialMain is null ? Data.Campaign.GetStringBonusItem() : "")
            .SetGetItem(Server.GetDropItemList(), AppSceneArbeit.TagName);
        OnRelease(result.DoForceEnd);
        Pair.Rejoice();
        yield return Wait.For(result.Run);
        m_touch.m_onPressUpFunc = null;
        yield return execClearReward(firstClear);
        WaitForTap(() => m_proc.Func = updateSpotSelectBack);
    }

    private IEnumerator execClearReward(ItemEventInfoObject? firstClear)
    {
        if (WorkEnd?.work_clear?.over_flag >= 1)
        {
            var pocketsAreFull = SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Belt_Reword_Text001);
            yield return Wait.For(m_dialog.Belt.Set(pocketsAreFull).In);
        }
        if (firstClear is not null)
            yield return Wait.For(m_dialog.Reward.Set(firstClear.type, firstClear.num, firstClear.option_id).In);
    }

    private void updateSpotSelectBack()
    {
        Sound.BGM.StopResult();
        m_proc.Func = null;
        if (m_tutorialMain is not null)
        {
            m_tutorialMain.End();
            return;
        }
        Sound.Voice.PlayEnd();
        Sound.BGM.PlayBGM();
        EndTalkLook();
        Scene.Result.UIOut();
        m_map.CloseUpOut();
        Pair.MotionStop();
        Pair.ResetAngleAnim();
        m_map.SetSelectPrevMove(() =>
        {
            m_map.MarkIn();
            m_proc.FuncUpdate = spotSelectInit;
        });
        Pair.MotionReset();
        m_map.MobIn();
        m_map.ZoomOut();
        m_proc.FuncUpdate = m_map.SelectPrevUpdate;
    }

    /// <summary>One speaks and the other answers. A tap shows both lines at once.</summary>
    private void Talk(Line[] lines, int first, Action finish)
    {
        if (!Data.Chara.Talk.HasTalk)
        {
            finish();
            return;
        }
        OnRelease(() =>
        {
            m_ui.balloon.In(1, null);
            foreach (var (worker, line) in lines.Index())
                Pair.Hush(worker, line.Face);
            finish();
        });
        Speak(first, () => Speak(1 - first, () =>
        {
            m_touch.m_onPressUpFunc = null;
            finish();
        }));

        void Speak(int worker, Action spoken)
        {
            m_ui.balloon[worker].In();
            Pair[worker].Speak(lines[worker].Act, lines[worker].Face, () =>
            {
                Pair[worker].Wait();
                spoken();
            });
        }
    }

    private void EndTalkLook()
    {
        Pair.LeftFace(ArbeitDataChara.TalkData.GetFaceDefault(), 0, 0, null);
        Pair.RightFace(ArbeitDataChara.TalkData.GetFaceDefault(), 0, 0, null);
        m_touchScreen.Out(_ => m_touchScreen.SetActive(false));
        if (Data.Chara.Talk.HasTalk)
            m_ui.balloon.Out(null);
    }

    private void WaitForTap(Action tapped)
    {
        m_touchScreen.SetActive(true);
        m_touchScreen.In(_ => OnRelease(AppBasicCueSheet.ClickPlay + tapped));
    }

    /// <summary>For the next release alone.</summary>
    private void OnRelease(Action action) => m_touch.m_onPressUpFunc = (_, _) =>
    {
        m_touch.m_onPressUpFunc = null;
        action();
    };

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
