/*
 * Shows the number of login days with the reward of the row found for it, over the day board or
 * alone. Init fills it while it is hidden, In shows it and keeps the callback, and a tap on its
 * collider runs close, which plays the way out and then calls back. CreatePrompt also serves
 * LoginBonusTapArea, so each has its own prompt.
 */
using K7.Engine.Input;
using static K7.Game.AppSceneLoginBonus;

namespace K7.Game;

/// <summary>Celebrates a round number of days, over the board.</summary>
public sealed class LoginBonusTotal : Component
{
    public const string PathTouchScreen = "Prefab/UI/Dialog/TouchScreen";

    private const int MostDays = 9999;

    /// <summary>The ones first.</summary>
    [Authored] private Sprite[] m_spriteNum = [];
    [Authored] private Table m_digits = null!;
    [Authored] private Label m_label = null!;
    [Authored] private Picture m_texture = null!;
    [Authored] private BoxCollider m_col = null!;
    [Authored] private Animator m_animeMain = null!;

    private TouchScreen m_touchScreen = null!;
    private Action? finishDel;

    public LoginBonusTotal() => IsResting = true;

    /// <summary>Only asks for a touch; it takes none.</summary>
    public static TouchScreen CreatePrompt()
    {
        var prompt = AppUIManager.CreateInstance(PathTouchScreen, App.UI.Front, TagName).GetComponent<TouchScreen>()!;
        prompt.SetActive(true);
        prompt.Off();
        return prompt;
    }

    public void Init()
    {
        // Both values must exist; LoginBonusTapArea checks the same two before it creates this.
        var days = Response.u_loginbonus_just!.login_count!.Value;
        var reward = SysMaster.GetJustNearestMoreThan(days)!;
        m_touchScreen = CreatePrompt();
        setNumber(days);
        m_texture.ShowIcon(reward.type, reward.option_id, TagName);
        m_label.Fill(RewardWords.Line(reward.type, reward.num, reward.option_id));
        m_col.Object.OnTap(close, AppSound.BasicSeCue.Ok);
    }

    public void In(Action? finish)
    {
        finishDel = finish;
        Object.SetActive(true);
        m_digits.LayOut();
        m_touchScreen.In();
        m_animeMain.Move("In");
    }

    private void close()
    {
        // Switched off first, so that a second tap can't start the way out again.
        m_col.Enabled = false;
        m_touchScreen.Off();
        // Touches wait meanwhile: the board below would take the next one and close, too.
        AnimatorHelper.Get(m_animeMain)!.PlayBlocking("Out", _ =>
        {
            finishDel?.Invoke();
            Object.SetActive(false);
        });
    }

    private void setNumber(int days)
    {
        // Beyond the limit the sprites are left as they are.
        if (days > MostDays)
            return;
        // Takes digits from the right: 120 on four sprites gives 0, 2, 1, and hides the fourth
        // because nothing is left. The first sprite stays on even for 0.
        for (var (i, rest) = (0, days); i < m_spriteNum.Length; i++, rest /= 10)
        {
            m_spriteNum[i].Object.SetActive(i == 0 || rest > 0);
            m_spriteNum[i].SpriteName = $"Num_Day_{rest % 10}";
        }
    }
}
