/*
 * Runs the rookie board from set-up to the reward dialog. Init builds the panels and counts those
 * already received, Request asks the server and then calls Play, and playAnimeChack collects what
 * is due. From there control goes through playAnime, afterFlips and openDialog, each step started
 * by the callback of the one before. m_phase tells onScreen which animation a tap may cut short,
 * and the sum of m_rewardList and m_offCount tells whether the board is complete.
 */
using static K7.Game.FixedStringAppStringRookie.ID;

namespace K7.Game;

/// <summary>
/// Nine panels over a picture. Those that were cleared since the last visit flip away, and after the last one the whole board
/// turns. A tap cuts either short.
/// </summary>
public sealed class ChallengeRookieMain : Component
{
    public const int ChallengeNum = 9;
    public const int FirstRewardIndex = 0;

    private const string Tag = AppSceneChallengeRookie.TagName;

    [Authored] private SceneObject[] m_linkItem = [];
    [Authored] private Animator m_animePanelTurn = null!;
    [Authored] private CommonAnimatorObject m_board = null!;
    [Authored] private Guide m_chr = null!;
    [Authored] private Speech m_message = null!;
    [Authored] private Picture m_panel = null!;

    /// <summary>The missions of every day go on beside these nine, and home leads here.</summary>
    [Authored] private CommonButton m_daily = null!;

    private readonly List<ChallengeRookiePanelMain> m_panelMain = [];
    private readonly List<Sys.RewardItem> m_rewardList = [];
    private AppCueSheet? m_se;
    private Phase m_phase;

    /// <summary>How many were received before this visit.</summary>
    private int m_offCount;

    public ChallengeRookieMain() => IsResting = true;

    private enum Phase
    {
        None,
        Flipping,
        Turning,
    }

    /// <summary>Covers the board until the rewards are told.</summary>
    public TouchScreen TouchScreen { get; set; } = null!;

    private ChallengeRookieDialogManager Dialogs => GetComponent<ChallengeRookieDialogManager>()!;
    private AnimatorHelper Turn => AnimatorHelper.Get(m_animePanelTurn)!;

    public void Init()
    {
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetRookie(Rk_Title01), SysString.GetRookie(Rk_Title01_FlowText01),
            SysString.GetRookie(Rk_Title01_FlowText02), SysString.GetRookie(Rk_Title01_FlowText03));
        StaticMenu.SetLeaving(endScreen);
        createItemInit();
        // The present-box button runs OnClose and then this, so the cover is already lifted when
        // the board goes out.
        Dialogs.OnJump = () => endScreen(() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Pressent_List));
        Dialogs.OnClose = () => TouchScreen.SetActive(false);
        // Hides the cover's own animation but keeps its collider, which is what catches the taps
        // for onScreen.
        TouchScreen.Anime!.Object.SetActive(false);
        TouchScreen.Collider!.Enabled = true;
        TouchScreen.Collider.Object.OnTap(onScreen);
        m_daily.SetDelegate(_ => endScreen(() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Mission_Daily)));
        m_chr.ShowPicture(Tag);
        m_panel.Show(AppSceneChallengeRookie.PathPicture, Tag);
        // Needs m_offCount, so it has to come after createItemInit.
        say(m_offCount == ChallengeNum ? Rk_AllDone : Rk_Greeting);
        m_se = AppCueSheetManager.addCueSheetList(SysSound.GetChallengeRookieSe());
    }

    public void Request() => SysRequestChallengeRookie.InitRequest(DialogNetworkError.OrTop(Play));

    public void Play()
    {
        m_chr.In();
        AppUICollider.While(this, done => m_board.In(done), () =>
        {
            if (AppSceneChallengeRookie.Instance!.subTutorial is { } help)
                help.In(playAnimeChack, true);
            else
                playAnimeChack();
        });
    }

    /// <summary>The panels keep the rows as they are before the request; afterwards nothing would be left to flip.</summary>
    private void createItemInit()
    {
        foreach (var (i, link) in m_linkItem.Index())
        {
            var panel = AppUIManager.CreateInstance(AppSceneChallengeRookie.PathPanel, link, Tag)
                .GetComponent<ChallengeRookiePanelMain>()!;
            // Mission ids start at 1 and the links at 0.
            panel.Init(i + 1);
            panel.BeforeJump = endScreen;
            m_offCount += panel.PlayOff() ? 1 : 0;
            m_panelMain.Add(panel);
        }
        if (m_offCount == ChallengeNum)
            Turn.PlayInstead("Off");
    }

    private void playAnimeChack()
    {
        m_chr.Speak("0");
        // GetRewardItem also sets IsTurn on each panel. AddRange runs through them all here,
        // before playAnime picks the panels by that flag.
        m_rewardList.AddRange(m_panelMain.Select(panel => panel.GetRewardItem()).OfType<Sys.RewardItem>());
        // With 6 received before and 3 due now, 3 + 6 = 9, so the reward for the whole board joins
        // the list if the response holds one.
        if (m_rewardList.Count + m_offCount == ChallengeNum
            && SysRequest.Store.TaskRookie?.body?.task_rookie_all_achievement?.item_event_info is [var forAll, ..])
            m_rewardList.Add(ChallengeUtil.RewardOf(forAll));
        if (m_rewardList.Count == 0)
            TouchScreen.SetActive(false);
        else
            playAnime(true);
    }

    /// <param name="play">Off, the panels are gone at once.</param>
    private void playAnime(bool play)
    {
        m_phase = play ? Phase.Flipping : Phase.None;
        if (play)
            m_se?.playSe("flip");
        // The first flipping panel alone carries the callback, so afterFlips runs once however
        // many flip.
        Action? finish = afterFlips;
        foreach (var panel in m_panelMain.Where(panel => panel.IsTurn))
        {
            if (play)
                panel.PlayTurn(finish);
            else
                panel.Off(finish);
            finish = null;
        }
        // Nobody took the callback if no panel flips, as when the reward for the whole board is
        // the only one; the sequence must still go on.
        finish?.Invoke();
    }

    private void afterFlips()
    {
        // The extra 1 is the reward for the whole board: 4 rewards and 6 received before make 10,
        // and the board turns. Otherwise the dialog opens straight away.
        if (m_rewardList.Count + m_offCount != ChallengeNum + 1)
        {
            openDialog();
            return;
        }
        m_phase = Phase.Turning;
        m_se?.playSe("complete");
        say(Rk_AllDone);
        Turn.PlayInstead("Turn", _ => openDialog());
    }

    private void openDialog()
    {
        // From here taps on the cover do nothing. The list is not empty, since playAnimeChack
        // starts the sequence only with at least one reward.
        m_phase = Phase.None;
        if (m_rewardList.Count == 1)
            Dialogs.InReward(m_rewardList[FirstRewardIndex]);
        else
            Dialogs.InRewardMany([.. m_rewardList]);
    }

    private void onScreen()
    {
        (var phase, m_phase) = (m_phase, Phase.None);
        // The phase was cleared just above, so a second tap finds None and is ignored. A tap
        // during the flips may still lead to the turn, which a further tap can then cut short.
        if (phase == Phase.Flipping)
            playAnime(false);
        else if (phase == Phase.Turning)
            Turn.PlayInstead("Off", _ => openDialog());
    }

    private void say(FixedStringAppStringRookie.ID line) =>
        m_message.Say(SysString.GetRookie(line), SysString.GetCommon(FixedStringAppStringCmn.ID.Manager));

    /// <summary>
    /// Shared by the menu, the daily button, the present-box jump and the panels; next is run by
    /// way of the board's exit.
    /// </summary>
    private void endScreen(Action next)
    {
        m_chr.Hush();
        AppUICollider.UntilNextScreen(this);
        m_chr.Out();
        m_board.Out(next);
    }
}
