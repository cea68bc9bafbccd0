/*
 * Shows one rookie mission and plays its flip. Init copies the player's flags and fills in the
 * labels, PlayOff sets the first look, and GetRewardItem later decides from the copied flags
 * whether the panel flips. The board then calls PlayTurn, or Off when the player cuts it short. A
 * tap does not change screens itself but hands the jump to BeforeJump.
 */
using K7.Engine.Input;
using TovarLib;
using static K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>One of the nine panels: a mission, its reward, and the way to where it is done.</summary>
public sealed class ChallengeRookiePanelMain : Component
{
    public const int Performance = 1, FriendRequest = 2, FriendScout = 3, Practice = 4, Rank = 5;
    public const int MainStory = 6, CardLevel = 7, Theater = 8, PassingCode = 9;

    [Authored] private Animator m_animeMain = null!;
    [Authored] private Label m_labelDetail = null!;
    [Authored] private Label m_labelNum = null!;
    [Authored] private Sprite m_spriteGauge = null!;
    [Authored] private Sprite m_spriteGaugeBase = null!;
    [Authored] private Picture m_item = null!;
    [Authored] private Label m_labelItem = null!;
    [Authored] private Label m_labelJump = null!;
    [Authored] private WidgetColorContainer m_colorBack = null!;
    [Authored] private WidgetColorContainer m_colorFrontLabel = null!;
    [Authored] private Sprite m_spriteFront = null!;
    [Authored] private BoxCollider m_col = null!;

    /// <summary>
    /// Both flags are taken once in Init and not read again, so they still show the state before
    /// the request when GetRewardItem uses them.
    /// </summary>
    private bool m_isCleared;
    private bool m_isReceived;
    private Sys.RewardItem? m_rewardItem;

    public ChallengeRookiePanelMain() => IsResting = true;

    /// <summary>Has the board go out, and then runs the jump that it is handed.</summary>
    public Action<Action>? BeforeJump { get; set; }

    /// <summary>Whether it flips in this visit.</summary>
    public bool IsTurn { get; private set; }

    public void Init(int task_rookie_id)
    {
        var row = SysUser.GetTaskRookieObject(task_rookie_id) ?? new();
        var task = SysMaster.GetTaskRookieObject_01(task_rookie_id) ?? new();
        (m_isCleared, m_isReceived) = (row.clear_flag == 1, row.receipt_flag == 1);

        // A mission without a maximum counts as needing one. With 3 of 5 done the gauge fills to
        // 0.6 and the label reads 3/5; with an aim of 1 the gauge base and the number are hidden.
        var aim = task.max_clear_count ?? 1;
        m_spriteGaugeBase.Object.SetActive(aim > 1);
        // The lower bound of 1 keeps an aim of 0 from dividing by zero.
        m_spriteGauge.FillAmount = (float)row.clear_count / Math.Max(1, aim);
        m_labelNum.Text = aim > 1 ? $"{row.clear_count}/{aim}" : "";
        var text = SysString.GetD_RookieText(task.task_rookie_explanation_id) ?? "";
        // The texts of these two missions are used as they are, without putting the count in.
        m_labelDetail.Text = task_rookie_id is FriendRequest or PassingCode ? text : SysString.Format(text, task.max_clear_count);

        if (task.reward?.item_event_info is [var reward, ..])
        {
            m_rewardItem = ChallengeUtil.RewardOf(reward);
            m_labelItem.Text = RewardWords.Line(reward.type, reward.num, reward.option_id);
            m_item.ShowIcon(reward.type, reward.option_id, AppSceneChallengeRookie.TagName);
        }
        m_labelJump.Text = SysString.GetCommon(task_rookie_id switch
        {
            FriendRequest => ToFriend,
            FriendScout => ToScout,
            MainStory => ToStory,
            CardLevel => ToTraining,
            PassingCode => ToMenu,
            _ => ToActing,
        });
        m_colorBack.ApplyColorIndex = m_colorFrontLabel.ApplyColorIndex = task_rookie_id - 1;
        // The 0 is fixed, so the name fits one-digit ids: mission 9 gives Ch_RookPanel_09.
        m_spriteFront.SpriteName = $"Ch_RookPanel_0{task_rookie_id}";
        // BeforeJump is read at the tap, which lets the board set it after Init. While it is null
        // a tap does nothing, and without a link no handler is attached.
        if (task.transition_link is { } link)
            m_col.Object.OnTap(() => BeforeJump?.Invoke(() => jump(AppScreen.GetScreen((ulong)link))));
    }

    /// <summary>Shows the panel, or the picture if its reward was received before, and tells which.</summary>
    public bool PlayOff()
    {
        var isOff = m_isCleared && m_isReceived;
        play(isOff ? "Off" : "On", null);
        // Has to come after play, which turns the collider off; panels still showing their mission
        // become tappable again here.
        m_col.Enabled = !isOff;
        return isOff;
    }

    /// <summary>The reward that is due, if one is; then the panel is to flip.</summary>
    public Sys.RewardItem? GetRewardItem() => (IsTurn = m_isCleared && !m_isReceived) ? m_rewardItem : null;

    /// <summary>
    /// On a panel that isn't to flip, finish is dropped and not run, so the caller must pick panels
    /// by IsTurn before handing over a callback it relies on.
    /// </summary>
    public void PlayTurn(Action? finish)
    {
        if (IsTurn)
            play("Turn", finish);
    }

    public void Off(Action? finish)
    {
        if (m_isCleared)
            play("Off", finish);
    }

    private static void jump(AppScreen.ScreenType screen)
    {
        if (screen == AppScreen.ScreenType.Acting_Main)
            AppSceneManager.Jump(screen);
        else
            AppSceneManager.Next(screen);
    }

    private void play(string state, Action? finish)
    {
        // Keeps the panel from being tapped while it moves or once it is gone.
        m_col.Enabled = false;
        AnimatorHelper.Get(m_animeMain)!.PlayInstead(state, _ => finish?.Invoke());
    }
}
