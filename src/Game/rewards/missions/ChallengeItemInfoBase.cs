/*
 * Fills the parts that a list row and the info dialog have in common. setupBase looks up the
 * mission, or the videos' data, and sets text and gauge; setupReward checks the number of rewards
 * and hands them to the subclass's setReward, which chooses the places. RewardItemInfo then writes
 * icon and label, worded differently for a row and a dialog.
 */
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;
using VideoReward = K7.Api.Mypage.Mypage.Response.Offerwall_leave_Item_data.Item_dataObject;

namespace K7.Game;

/// <summary>What a row and the dialog about it both show of a mission: what it asks, how far it is, and its rewards.</summary>
public abstract class ChallengeItemInfoBase : Component
{
    /// <summary>
    /// The goal of a weekly mission that has no MaxCount of its own; on other tabs that goal is 1.
    /// </summary>
    public const int MaxWeekDay = 7;
    public const int MaxCtrlNum = 2;

    [Authored] protected RewardItemInfo[] m_rewardItemInfos = [];
    [Authored] private Label m_labelMain = null!;
    [Authored] private SceneObject? m_limitBase;
    [Authored] private Sprite m_gaugeSprite = null!;
    [Authored] private Label m_gaugeLabel = null!;

    protected ChallengeItemInfoBase() => IsResting = true;

    public void setupBase(ChallengeType type, int task_id)
    {
        m_limitBase?.SetActive(type == ChallengeType.Limited);
        // For videos, task_id is compared with the number left: with leave 2, row 2 shows 0/1 and
        // row 3 shows 1/1.
        if (type == ChallengeType.Videos && ChallengeUtil.Videos is { } videos)
        {
            m_labelMain.Text = $"{SysString.LabelColor_Black}Watch Video";
            setGauge(videos.leave < task_id ? 1 : 0, 1);
            setRewardApplovin(videos.item_data ?? [], false);
        }
        else if (ChallengeMission.Find(type, task_id) is { } mission)
        {
            m_labelMain.Text = mission.Description;
            var all = ChallengeMission.All(type);
            // Such a mission counts the others and leaves itself out: with five on the tab and
            // three of the others cleared it shows 3/4. Taking off just 1 presumes a single such
            // mission per tab.
            if (mission.AsksForAll)
                setGauge(all.Count(other => other is { AsksForAll: false, Row.clear_flag: 1 }), all.Count - 1);
            else
                setGauge(mission.Row?.clear_count ?? 0, mission.MaxCount ?? (type == ChallengeType.Weekly ? MaxWeekDay : 1));
            setupReward(Array.ConvertAll(mission.Rewards, ChallengeUtil.RewardOf), type == ChallengeType.Limited);
        }
    }

    public void setGauge(int numCurrent, int numMax)
    {
        // The cast keeps the fraction, as 3 of 4 would be 0 in whole numbers instead of 0.75. A
        // goal of 0 shows a full gauge and avoids dividing by zero.
        m_gaugeSprite.FillAmount = numMax > 0 ? (float)numCurrent / numMax : 1;
        m_gaugeLabel.Text = $"{numCurrent}/{numMax}";
    }

    public void setupReward(Sys.RewardItem[]? rewards, bool isLimit)
    {
        // With null, no rewards or more than two, setReward isn't called and the places keep what
        // they showed.
        if (rewards is { Length: > 0 and <= MaxCtrlNum })
            setReward(rewards, isLimit);
    }

    /// <summary>
    /// Called through setupReward, so rewards holds one or two entries and can be used to pick a
    /// place by its length.
    /// </summary>
    protected abstract void setReward(Sys.RewardItem[] rewards, bool isLimit);

    protected void setRewardApplovin(VideoReward[] videoRewards, bool isLimit) =>
        setupReward([.. videoRewards.Select(item => new Sys.RewardItem(item.type, item.num, item.option_id))], isLimit);

    /// <summary>Places for one reward or two.</summary>
    [Authored]
    public sealed class RewardItemInfo
    {
        public Picture[] m_texture = [];
        public Label[] m_label = [];

        /// <summary>Says until when a reward keeps, in a dialog.</summary>
        public Label? m_limitLabel;

        public void Setup(Sys.RewardItem item, int ctrlIndex, bool isDialog, bool isLimit)
        {
            setTexture(item, ctrlIndex);
            setLabel(item, ctrlIndex, isDialog, isLimit);
        }

        /// <summary>Shows or hides the second place.</summary>
        public void SetActive(bool show)
        {
            // Does nothing unless there are exactly two pictures and two labels, as places for one
            // reward have no second to hide.
            if (m_texture is not [_, var picture] || m_label is not [_, var label])
                return;
            picture.Object.SetActive(show);
            label.Object.SetActive(show);
        }

        /// <summary>
        /// An index without a picture is passed over.
        /// </summary>
        public void setTexture(Sys.RewardItem item, int ctrlIndex) =>
            m_texture.ElementAtOrDefault(ctrlIndex)?.ShowIcon(item.type, item.option_id, AppSceneChallenge.TagName);

        public void setLabel(Sys.RewardItem item, int ctrlIndex, bool isDialog, bool isLimit)
        {
            if (ctrlIndex >= m_label.Length)
                return;
            // Something that expires is told in two ways: a row adds a mark behind the number, a
            // dialog shows m_limitLabel with the end date. Only the limited tab passes isLimit as
            // true.
            var expires = isLimit && Sys.IsLimitItem(item);
            var name = isDialog ? RewardWords.Name(item.type, item.option_id) : "";
            var mark = expires && !isDialog ? $"{SysString.LabelColor_Warning}(Limited Time)" : "";
            m_label[ctrlIndex].Text = $"{SysString.LabelColor_Black}{name} x{item.num}{mark}";

            // The second reward mustn't take away what the first has to say.
            if (ctrlIndex == 0 || expires)
                m_limitLabel?.Object.SetActive(expires && isDialog);
            if (expires)
                m_limitLabel?.Text =
                    SysString.LabelColor_Warning + Comm.Utils.ToLocalDateTimeString(AppSceneChallenge.Instance!.EndDate);
        }
    }
}
