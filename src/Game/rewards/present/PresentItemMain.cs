/*
 * Fills one row of the list from an ItemData, for the box and the history alike. Change writes
 * every part of the row, so nothing of an earlier present remains when the row gets another one.
 * The button reads the present held at the moment of the press, so BtnEvent doesn't have to be
 * called again after Change.
 */
using static K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>A present, in the box or in the history.</summary>
public sealed class PresentItemMain : Component
{
    [Authored] private Picture m_img = null!;
    [Authored] private Label m_name = null!;
    [Authored] private Label m_limit = null!;
    [Authored] private Label m_msg = null!;
    [Authored] private Label m_getDate = null!;
    [Authored] private Label m_getDateTitle = null!;
    [Authored] private CommonButton m_btn = null!;
    [Authored] private SceneObject m_iconNew = null!;

    private PresentData.ItemData? m_data;

    public PresentItemMain() => IsResting = true;

    public void BtnEvent(Action<long>? getEvent) => m_btn.SetDelegate(_ =>
    {
        if (m_data is not null)
            getEvent?.Invoke(m_data.presentId);
    });

    public void Change(PresentData.ItemData data)
    {
        m_data = data;
        // A reward without a number text shows its name alone, on one line; others put name and
        // number into a template.
        m_name.Text = SysString.GetRewardNum(data.itemType, data.num, data.optionId) == ""
            ? RewardWords.Name(data.itemType, data.optionId).Replace("\n", "")
            : RewardWords.Fill(PresentString.Get(Pr_InfoSet01), data.itemType, data.num, data.optionId);
        m_limit.Text = TimeLeft(data.remainDate);
        m_getDate.Text = SysString.Format(
            PresentString.Get(Pr_InfoSet03), Comm.Utils.ToLocalDateString(data.getDate),
            Comm.Utils.ToLocalTimeString(data.getDate));
        m_getDateTitle.Text = data.btnDisp ? SysString.GetCommon(FixedStringAppStringCmn.ID.GetDate) : PresentString.Get(Pr_Take);
        m_msg.Text = data.message ?? "";
        // The texture is kept in the data and not in the row, so the icon is fetched once per
        // present.
        m_img.Texture = data.texture ??= PresentString.Reward.GetIcon(data.itemType, data.optionId, AppScenePresent.TagName);
        m_iconNew.SetActive(data.newFlg);
        m_btn.SetLabel(PresentString.Get(Receive));
        m_btn.SetActive(data.btnDisp);
    }

    /// <summary>
    /// Empty for the history, whose rows have no DateData.
    /// </summary>
    private static string TimeLeft(PresentData.DateData? left)
    {
        if (left is null)
            return "";
        // Has to come before the unit is asked for: a present without limit gives Unit.None too,
        // and would end up with an empty text.
        if (left.IsNone())
            return PresentString.Get(Limit_Off_02);
        return left.getMaxUnitType() == PresentData.DateData.Unit.None
            ? ""
            : SysString.Format(
                PresentString.Get(Pr_InfoSet02), left.GetMaxUnitNum(), SysString.GetCommon(left.GetMaxUnitFixedId()));
    }
}
