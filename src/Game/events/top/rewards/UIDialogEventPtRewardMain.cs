/*
 * Shows one reward in the layout that suits its kind. Each setup method picks a layout through
 * changeCurrentType, fills its labels and ends in Show, which hands the reward to the enclosing
 * dialog as a picture. Training cards, outings and single items have layouts of their own, and
 * Setup uses Normal for the rest.
 */
using TovarLib;

namespace K7.Game;

/// <summary>The content that shows one reward, in the layout of its kind.</summary>
public sealed class UIDialogEventPtRewardMain : MonoAutoHierarchy
{
    [Part] private UIDialogEventPtRewardMainChild[] m_child = [];
    private UIDialogEventPtRewardMainChild? m_currentChild;

    /// <summary>
    /// Set this before a setup method, because Show copies it into what the dialog celebrates.
    /// </summary>
    public bool IsPromise { get; set; }

    public void Setup(string uiText, ItemEventInfoObject info, string tagName) => Setup(null, uiText, info, tagName);

    public void Setup(int? event_id, string uiText, ItemEventInfoObject info, string tagName)
    {
        if (!TrainingCard.IsReward(info.type))
        {
            var plain = changeCurrentType(UIDialogEventPtRewardMainChild.EventPtRewardType.Normal);
            plain.SetupBase(uiText, info.type, info.num, info.option_id);
            Show(info.type, info.num, info.option_id);
            return;
        }
        var layout = changeCurrentType(UIDialogEventPtRewardMainChild.EventPtRewardType.TraniningCard);
        // A given event wins. Otherwise CampOf takes the event named by a TrainingCard reward, or
        // else the event with a training card and the lowest event_ed_flag, or 0 if there is none.
        var card = TrainingCard.Of(event_id ?? CampOf(info));
        layout.OtherObjects.Get<Label>("Label_Caution")!.Write(card.JoinedText);
        // Passed on as an ordinary Card with the card's own number, since the reward's option_id
        // may be an event or empty.
        layout.SetupBase(uiText, (int)Sys.ItemType.Card, info.num, card.Own.card_id);
        Show((int)Sys.ItemType.Card, info.num, card.Own.card_id);
    }

    public void SetupOuting(string uiText, int event_id, Sys.OutingSpot spot, ItemEventInfoObject info, string tagName)
    {
        var layout = changeCurrentType(UIDialogEventPtRewardMainChild.EventPtRewardType.Outing);
        var place = layout.OtherObjects.Get<Label>(0)!;
        place.Fill((int)spot);
        // The team follows from the event's program and the spot, and colours both the widget and
        // the place name.
        var team = EventWords.TeamOfSpot(SysMaster.GetEventObjectPassEventId(event_id)?.program_id, (int)spot);
        layout.OtherObjects.Get<WidgetColorContainer>(0)!.ApplyColorIndex = team;
        place.GetComponent<UILabelColorContainer>()!.ApplyColorIndex = team;
        layout.SetupBase(uiText, info.type, info.num, info.option_id);
        Show(info.type, info.num, info.option_id);
    }

    /// <summary>
    /// Writes only the layout's own first label, without SetupBase, and always shows a count of 1.
    /// </summary>
    public void SetupItem(Sys.ItemType itemType, int? optionId, string uiText, string tagName)
    {
        var layout = changeCurrentType(UIDialogEventPtRewardMainChild.EventPtRewardType.Item);
        layout.OtherObjects.Get<Label>(0)!.Write(uiText);
        Show((int)itemType, 1, optionId);
    }

    /// <summary>Its picture stands above the dialog.</summary>
    private void Show(int type, int num, int? optionId) => Object.GetComponentInSelfOrParent<UIDialog>()?.Celebrate(
        Win.Of([new(type, num, optionId)]) with { IsPromise = IsPromise });

    /// <summary>The card itself names its camp. The promise of it names none, and is given by the one that runs.</summary>
    private static int CampOf(ItemEventInfoObject info) =>
        info is { type: (int)Sys.ItemType.TrainingCard, option_id: { } eventId }
            ? eventId
            : SysMaster.Instance.m_event?.Where(row => row.training_card_id is not null).MinBy(row => row.event_ed_flag)
                ?.event_id ?? 0;

    private UIDialogEventPtRewardMainChild changeCurrentType(UIDialogEventPtRewardMainChild.EventPtRewardType target)
    {
        // First throws if no child has the wanted type, so the hierarchy must hold a layout for
        // each type used here.
        m_currentChild = m_child.First(child => child.EventType == target);
        foreach (var child in m_child)
            child.SetActive(child == m_currentChild);
        return m_currentChild;
    }
}
