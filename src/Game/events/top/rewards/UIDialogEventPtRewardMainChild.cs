/*
 * Holds the labels of one reward layout and the type by which UIDialogEventPtRewardMain finds it.
 * SetupBase skips a label that the layout lacks; parts found in one layout only are reached
 * through OtherObjects.
 */
namespace K7.Game;

/// <summary>One of the layouts in which a reward is shown.</summary>
public sealed class UIDialogEventPtRewardMainChild : MonoAutoHierarchy
{
    [Part("Label_Get")] private Label? m_getReward;
    [Part("Label_Item")] private Label? m_item;
    [Part("Label_Num")] private Label? m_num;
    [Part] private CommonObjects? m_otherObjects;
    [Authored] private EventPtRewardType m_eventType;

    public enum EventPtRewardType
    {
        None,
        Normal,
        TraniningCard,
        Item,
        Outing,
    }

    public EventPtRewardType EventType => m_eventType;

    /// <summary>What only this layout has.</summary>
    public CommonObjects OtherObjects => m_otherObjects!;

    public void SetupBase(string uiText, int type, int num, int? option_id)
    {
        m_getReward?.Write(uiText);
        m_item?.Write(EventWords.RewardOnTwoLines(type, option_id));
        var count = SysString.GetRewardNum(type, num, option_id);
        // A count of "3" reads "x 3", while a blank count is followed by the reward's unit
        // instead.
        m_num?.Write(string.IsNullOrWhiteSpace(count) ? count + SysString.GetRewardUnit(type, option_id) : "x " + count);
    }
}
