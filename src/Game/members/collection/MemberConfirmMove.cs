/*
 * Fills a confirmation view with the cards that are about to move and with two counts as they will
 * stand afterwards. OnStart takes the direction from the DialogType and hands each label to the
 * helper for a gain or the one for a loss. It adds the move to MemberManager's counts itself, so
 * it has to run before those counts include the move.
 */
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>Shows which cards are about to change rooms, and how full the troupe and the waiting room will be.</summary>
public sealed class MemberConfirmMove : Component
{
    /// <summary>
    /// {0} colours both the count and the change. With a count of 53, a capacity of 100 and 3 cards
    /// gained it reads 53/100(+3).
    /// </summary>
    public const string commonLabel = "{0}{1}[323232FF]/{2}({0}{3}{4}[323232FF])";

    [Authored] private Label m_labelText = null!;
    [Authored] private Label m_labelMemberNum = null!;
    [Authored] private Label m_labelStorageNum = null!;
    [Authored] private MemberCardGrid m_cards = null!;

    /// <summary>Where the cards come from.</summary>
    public enum DialogType
    {
        MemberList,
        StorageList,
    }

    /// <summary>
    /// The count is expected as it will be after the move; moved is only printed, not added here.
    /// </summary>
    public static void cardCountSetPosi(Label label, int count, int capacity, int moved) =>
        label.Write(SysString.Format(commonLabel, SysString.LabelColor_Positive, count, capacity, "+", moved));

    public static void cardCountSetNega(Label label, int count, int capacity, int moved) =>
        label.Write(SysString.Format(commonLabel, SysString.LabelColor_Negative, count, capacity, "-", moved));

    public void OnStart(List<UCardObject> cards, DialogType dialogType)
    {
        var (manager, moved) = (MemberManager.Instance!, cards.Count);
        if (dialogType == DialogType.StorageList)
        {
            m_labelText.Write(SysString.GetMember(Text.Mb_Text06));
            cardCountSetPosi(m_labelMemberNum, manager.MemberCardCount + moved, manager.MaxPossessionMember, moved);
            cardCountSetNega(m_labelStorageNum, manager.StorageCardCount - moved, manager.MaxPossessionStorage, moved);
        }
        else
        {
            m_labelText.Write(SysString.GetMember(Text.Mb_Text05));
            cardCountSetNega(m_labelMemberNum, manager.MemberCardCount - moved, manager.MaxPossessionMember, moved);
            cardCountSetPosi(m_labelStorageNum, manager.StorageCardCount + moved, manager.MaxPossessionStorage, moved);
        }
        m_cards.Show(cards);
    }
}
