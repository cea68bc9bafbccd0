/*
 * Fills one row of the list of rewards for points. Init takes one of two paths: a training card
 * gets a card link and a caution, while any other reward gets its icon and, in an event with a
 * map, the details of its spot. Both lead to whether the reward is reached, which then picks the
 * mark and the plate. On a map the spot's own points decide this, elsewhere the event's total.
 */
using static K7.Game.FixedStringAppStringEvent.ID;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>A reward for so many points, and whether the player has reached it.</summary>
public sealed class UIDialogRewardListItemPoint : MonoAutoHierarchy
{
    public const string Path = "Prefab/UI/Event/DialogContL_Reward_Item_Point.prefab";

    private const string m_kOnBaseSprite = "Plate02_01";
    private const string m_kOffBaseSprite = "Plate02";
    private const string m_kSpotSpriteName = "PlateTitle6_0{0}";

    /// <summary>The label of a first run's reward that has a text of its own.</summary>
    private const int ReceivedInFull = 3;

    [Part("Link_Icon")] private CommonLinkIcon m_linkIcon = null!;
    [Part("Img_Item")] private CommonTextureObject m_item = null!;
    [Part("Table")] private Table m_table = null!;
    [Part("Label_Pt")] private CommonLabelObject m_labelPt = null!;
    [Part("PtBase")] private Sprite m_ptBase = null!;
    [Authored] private SceneObject m_ctrlSpot = null!;
    [Part("Label_Spot")] private CommonLabelObject m_labelSpot = null!;
    [Part("Label_Item")] private Label m_labelItem = null!;
    [Part("Label_Num")] private Label m_labelNum = null!;
    [Part("Label_Caution")] private Label m_labelCaution = null!;
    [Part("Label_ReleaseSpot")] private CommonLabelObject m_labelReleaseSpot = null!;
    [Part("Label_NextReward")] private CommonLabelObject m_labelNextReward = null!;
    [Part("Mark")] private CommonSpriteObject m_mark = null!;
    [Part("Base")] private CommonSpriteObject m_base = null!;

    /// <param name="nameID">The unit of the points.</param>
    public void Init(int event_id, MEventPointRewardObjectExtension rewardItem, int? nameID, string tagName)
    {
        if (SysMaster.GetEventObjectPassEventId(event_id) is not { } shown)
            return;
        // The row shows just the first item. A reward without items becomes a blank one, whose
        // type 0 keeps the picture hidden.
        var good = rewardItem.reward?.item_event_info?.FirstOrDefault() ?? new();
        // Having exactly the points needed counts as reached.
        var isReached = SysUser.GetEventPoint(event_id) >= rewardItem.min_event_point;
        var isCard = TrainingCard.IsReward(good.type);
        m_linkIcon.SetActive(isCard);
        m_labelCaution.Object.SetActive(isCard);
        m_item.SetActive(!isCard && good.type != 0);
        if (isCard)
        {
            ShowTrainingCard(shown, good, isReached, tagName);
        }
        else
        {
            if (m_item.Object.ActiveSelf)
                m_item.SetTexture(SysPath.GetIcon(good.type, good.option_id), tagName);
            Name(good, good.type, good.option_id);
            // Replaces the answer drawn from the event's total, since each spot has points of its
            // own.
            if (shown.Traits.HasMap)
                isReached = ShowSpot(shown, rewardItem);
        }
        m_table.LayOut();
        m_labelPt.SetLabel(SysString.CreateSeparatedString(rewardItem.min_event_point)
            + SysString.GetEventUnitName(nameID, rewardItem.min_event_point));

        // The type is set by the revival's list, for rewards that the player got in the first run;
        // null leaves the row unmarked.
        var isMarked = shown.Traits.IsRevival && rewardItem.RevivalStringType is not null;
        // Overwrites the number that Name wrote, so it has to come after it. A story has its text
        // whatever the type; of the rest, type 3 has one text and other types share another.
        if (isMarked)
            m_labelNum.Write(EventWords.Text(good.type == (int)Sys.ItemType.EventStory ? Ev_Dialog_Text24
                : rewardItem.RevivalStringType == ReceivedInFull ? Ev_Dialog_Text33 : Ev_Dialog_Text25));
        // The mark stands for reached or marked, the plate for reached alone. A marked reward at
        // 500 points, with the player at 300, gets mark 1, the plain plate and colour 1.
        m_mark.SetSpriteInt(isReached || isMarked ? 1 : 0);
        m_base.SetSprite(isReached ? m_kOnBaseSprite : m_kOffBaseSprite);
        m_base.SetColor(isMarked && !isReached ? 1 : 0);
    }

    /// <summary>
    /// The type and id for the words are passed apart from the reward, because a training card is
    /// named as a plain card by its own card_id while its number still comes from the reward.
    /// </summary>
    private void Name(ItemEventInfoObject good, int type, int? optionId)
    {
        m_labelItem.Write(EventWords.RewardOnOneLine(type, optionId));
        m_labelNum.Write(SysString.LabelColor_Black + SysString.GetRewardNum(good.type, good.num, good.option_id)
            + SysString.GetRewardUnit(type, optionId));
    }

    private void ShowTrainingCard(MEventObject camp, ItemEventInfoObject good, bool isReached, string tagName)
    {
        var (card, hasEnded) = (TrainingCard.Of(camp.event_id), camp.event_ed_flag == 1);
        // Once the event has ended, a card that was not reached gets no caution at all; while it
        // runs, both cases have a text.
        m_labelCaution.Write(hasEnded
            ? isReached ? EventWords.Text(Ev_Dialog_Text16) : ""
            : SysString.GetDialog(isReached ? DialogId.Di_Dialog_Result_Text05 : DialogId.Di_Dialog_Result_Text04));
        card.ShowAt(m_linkIcon, tagName, hasEnded);
        Name(good, (int)Sys.ItemType.Card, card.Own.card_id);
    }

    /// <returns>Whether the points of that spot have reached it.</returns>
    private bool ShowSpot(MEventObject outing, MEventPointRewardObjectExtension row)
    {
        m_ctrlSpot.SetActive(!row.IsSpotEnable);
        m_labelSpot.SetFixedString(row.spot_id);
        var team = EventWords.TeamOfSpot(outing.program_id, row.spot_id);
        m_labelPt.SetColor(team);
        // The team that colours the points also picks the plate: team 2 gives PlateTitle6_02.
        m_ptBase.SpriteName = SysString.Format(m_kSpotSpriteName, team);
        m_labelReleaseSpot.SetActive(row.IsRewardEnd);
        m_labelReleaseSpot.SetFixedString(row.spot_id + 1);
        // Null when the player has no record of the spot. The label of what is missing then counts
        // from 0, while the comparison with null below gives false, so the row is not reached.
        var points = SysUser.GetEventOutingSpotObject(outing.event_id, row.spot_id)?.event_point;
        m_labelNextReward.SetActive(row.IsloopReardPt);
        // With 1,500 points needed and 350 gained, this shows the 1,150 still missing.
        m_labelNextReward.SetFixedString(SysString.CreateSeparatedString(row.min_event_point - (points ?? 0)));
        return points >= row.min_event_point;
    }
}
