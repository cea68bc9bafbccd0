/*
 * Draws the header's rank, experience, clock and battery and opens the dialogs behind its buttons.
 * Begin finds the digit sprites, draws the rank, wires the buttons and creates the dialogs; Tick
 * then keeps the clock, the battery and the four counters up to date. ShowRank redraws gauge,
 * numbers and badge, and also serves as callback of the experience dialog. The gauge must be
 * computed before the numbers, because both rest on the experience values that expGaugeUp stores.
 * The shop dialog is made only at the first tap on the gems.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>
/// A header that a template of the home screen may carry in place of the menu's own: rank, clock, battery, stamina, gems and
/// coins. It sets itself up. Its numbers are sprites, whose names end with the digit that they show.
/// </summary>
public sealed class MypageHeader : Component
{
    private const string Tag = AppSceneMypage.TagName;

    [Authored] private LpController m_lpCont = null!;
    [Authored] private SpController m_spCont = null!;
    [Authored] private OthersController m_jewelCont = null!;
    [Authored] private OthersController m_coinCont = null!;
    [Authored] private Animator ctrlHeaderAnimation = null!;
    [Authored] private SceneObject ctrlHeaderCtrlPosCtrlDisp = null!;
    [Authored] private SceneObject ctrlHeaderCtrlPosBtnRank = null!;
    [Authored] private SceneObject ctrlHeaderCtrlPosBtnLp = null!;
    [Authored] private SceneObject ctrlHeaderCtrlPosBtnSp = null!;
    [Authored] private SceneObject ctrlHeaderCtrlPosBtnJewel = null!;
    [Authored] private Sprite ctrlHeaderCtrlPosGaugeExp = null!;
    [Authored] private SceneObject ctrlHeaderCtrlPosBatteryChg = null!;
    [Authored] private Sprite ctrlHeaderCtrlPosBattery = null!;
    [Authored] private Table ctrlHeaderCtrlPosNumRank = null!;
    [Authored] private Table ctrlHeaderCtrlPosNumExp = null!;
    [Authored] private Table ctrlHeaderCtrlPosNumClock = null!;

    /// <summary>
    /// Empty until headerTexListInit. Rank and experience hold the ones first, the clock runs from
    /// left to right.
    /// </summary>
    private Sprite[] _rankNumList = [], _expNumList = [], _clockNumList = [];
    private long _myExpValue, _myExpLimitValue;
    private UIDialogBuyAndSellSet? m_uiDialogBuyJewel;
    private UIDialogRecoverLP? m_uiDialog_LP;
    private UIDialogRecoverSP? m_uiDialog_SP;
    private UIDialogGetEXP? m_uiDialog_EXP;
    /// <summary>
    /// The level drawn last, kept so that the sprite is renamed only on a change.
    /// </summary>
    private int _batterySprite;
    /// <summary>
    /// Null before the first Tick, which makes that one draw the clock in any case.
    /// </summary>
    private (int Hour, int Minute)? _time;

    /// <summary>
    /// A limit of 0 stands for no next rank and gives 0 instead of a division by zero. The cast
    /// comes before the division, so 200 of 500 is 0.4 and not 0.
    /// </summary>
    private float ExpShare => _myExpLimitValue == 0 ? 0 : (float)_myExpValue / _myExpLimitValue;

    /// <summary>
    /// Swaps just the last character: "Rank_3" with 5 becomes "Rank_5". The name must not be empty
    /// and the digit must lie between 0 and 9.
    /// </summary>
    public static string endStringRemove(string name, int digit) => $"{name[..^1]}{digit}";

    /// <param name="digits">The ones first.</param>
    public static void headerNumListTexChange(Sprite[] digits, int number, Table table)
    {
        var count = NumberFace.CountOf(number);
        for (var i = 0; i < digits.Length; i++, number /= 10)
        {
            // Takes the number apart from the ones upward: 47 in three sprites gives 7, 4 and 0,
            // and sprites from index count on are hidden. Digits beyond the last sprite are
            // dropped, so 1234 would show as 234.
            digits[i].SpriteName = endStringRemove(digits[i].SpriteName, number % 10);
            digits[i].Object.SetActive(i < count);
        }
        table.LayOut();
    }

    public static void headerNumTimeListTexChange(Sprite[] digits, string time, Table? table)
    {
        // Pairs sprites and characters in order and stops at the shorter of the two. "0905" gives
        // 0, 9, 0, 5; the time must hold digits only, since a separator would turn into a wrong
        // name.
        foreach (var (sprite, digit) in digits.Zip(time))
            sprite.SpriteName = endStringRemove(sprite.SpriteName, digit - '0');
        table?.LayOut();
    }

    public void headerTexListInit()
    {
        _rankNumList = Sprites(ctrlHeaderCtrlPosNumRank, "Num_1", "Num_2", "Num_3");
        _expNumList = Sprites(ctrlHeaderCtrlPosNumExp, "Num_1", "Num_2", "Num_3");
        // The names mislead: the string put in is HHmm, so the two Minutes sprites show the hour
        // and the two Seconds sprites the minutes.
        _clockNumList = Sprites(ctrlHeaderCtrlPosNumClock, "Minutes_2", "Minutes_1", "Seconds_2", "Seconds_1");
    }

    public void headerTexNumInit()
    {
        headerNumListTexChange(_rankNumList, AppUser.Rank, ctrlHeaderCtrlPosNumRank);
        // Reads ExpShare, so gaugeUISettingInit has to run before. The cast cuts off the fraction:
        // 0.259 shows 25.
        headerNumListTexChange(_expNumList, (int)(ExpShare * 100), ctrlHeaderCtrlPosNumExp);
    }

    public void gaugeUISettingInit() => expGaugeUp(ctrlHeaderCtrlPosGaugeExp);

    public void expGaugeUp(Sprite gauge)
    {
        (_myExpValue, _myExpLimitValue) = (0, 0);
        // Both values stay 0 when no experience is needed or either rank is missing from the
        // master data. With ranks at 1000 and 1500 and a player at 1200, they become 200 and 500,
        // a gauge of 0.4.
        if (SysUser.NeedEXP != 0 && SysMaster.GetPlayerRankObject(AppUser.Rank) is { } rank
            && SysMaster.GetPlayerRankObject(AppUser.Rank + 1) is { } next)
            (_myExpValue, _myExpLimitValue) = (SysUser.Instance.u_status!.player_exp - rank.exp, next.exp - rank.exp);
        // A share of 1 or more wraps round, so 1.25 fills a quarter.
        gauge.FillAmount = ExpShare < 1 ? ExpShare : ExpShare - 1;
        // Without progress in this rank the gauge is hidden, not drawn empty.
        gauge.Object.SetActive(_myExpValue != 0);
    }

    public void batterySpriteChange()
    {
        ctrlHeaderCtrlPosBatteryChg.SetActive(PluginManager.BatteryState() == (int)PluginManager.SmartPhoneBatteryState.Charging);
        var level = BatteryController.GetLevel(PluginManager.BatteryPercent());
        if (level != _batterySprite)
            ctrlHeaderCtrlPosBattery.SpriteName = endStringRemove(ctrlHeaderCtrlPosBattery.SpriteName, _batterySprite = level);
    }

    /// <summary>
    /// The fields are read at the tap, so this may run before dialogInit; a tap before the dialogs
    /// exist does nothing.
    /// </summary>
    public void headerBtnDelegateSetting()
    {
        ctrlHeaderCtrlPosBtnRank.OnTap(() => m_uiDialog_EXP?.In());
        ctrlHeaderCtrlPosBtnLp.OnTap(() => m_uiDialog_LP?.In());
        ctrlHeaderCtrlPosBtnSp.OnTap(() => m_uiDialog_SP?.In());
        ctrlHeaderCtrlPosBtnJewel.OnTap(OpenShop);
    }

    /// <summary>
    /// Creates only what is missing, so a second call keeps the dialogs there are. The one for
    /// experience gets ShowRank, which redraws the header.
    /// </summary>
    public void dialogInit()
    {
        m_uiDialog_LP ??= UIDialogManager.CreateRecoverLP(null, () => m_uiDialog_LP?.Out(), App.UI.Front, Tag);
        m_uiDialog_SP ??= UIDialogManager.CreateRecoverSP(null, App.UI.Front, Tag);
        m_uiDialog_EXP ??= UIDialogManager.CreateGetEXP(ShowRank, App.UI.Front, Tag);
    }

    protected override void Wake()
    {
        // A second one would take the whole header with it.
        if (PluginManager.Instance is null)
            Object.AddComponent<PluginManager>();
    }

    protected override void Begin()
    {
        // First, because ShowRank writes into the sprites found here.
        headerTexListInit();
        ShowRank();
        headerBtnDelegateSetting();
        batterySpriteChange();
        ctrlHeaderAnimation.Play("In");
        dialogInit();
    }

    protected override void Tick()
    {
        var now = Comm.Utils.Now;
        // Hour and minute are compared, so the clock's sprites change once a minute though Tick
        // runs far more often.
        if (_time != (now.Hour, now.Minute))
            headerNumTimeListTexChange(_clockNumList, now.ToString("HHmm", CultureInfo.InvariantCulture), null);
        _time = (now.Hour, now.Minute);
        m_lpCont.OnUpdate();
        m_spCont.OnUpdate();
        m_jewelCont.OnUpdate();
        m_coinCont.OnUpdate();
        batterySpriteChange();
    }

    /// <summary>
    /// Keeps the order of the names, on which the digit methods depend.
    /// </summary>
    private static Sprite[] Sprites(Table number, params string[] names) =>
        Array.ConvertAll(names, name => number.Object.Find(name)!.GetComponent<Sprite>()!);

    /// <summary>The badge tells of items that give experience.</summary>
    private void ShowRank()
    {
        // Stores the experience values that the numbers in the next step are computed from.
        gaugeUISettingInit();
        headerTexNumInit();
        // Off during the tutorial, and also when the item list is null, since null == true is
        // false.
        ctrlHeaderCtrlPosCtrlDisp.SetActive(
            SysUser.TutorialClear && SysUser.Instance.u_item?.Any(item => item is { item_id: 8 or 9 or 10, num: not 0 }) == true);
    }

    private void OpenShop()
    {
        // The first tap fetches the shop list, then creates and opens the dialog. Later taps open
        // the same dialog without a new request.
        if (m_uiDialogBuyJewel is not null)
            m_uiDialogBuyJewel.In();
        else
            SysRequestShopSet.getShopList(() =>
                (m_uiDialogBuyJewel =
                    UIDialogManager.CreateBuySell(() => StaticMenu.Instance?.Refresh(), null, App.UI.Front, Tag)).In());
    }
}
