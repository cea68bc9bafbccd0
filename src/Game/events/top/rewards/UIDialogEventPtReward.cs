namespace K7.Game;

/// <summary>One reward with a line of text: the next one of an event, or one that was just reached.</summary>
public sealed class UIDialogEventPtReward : UIDialog
{
    private UIDialogEventPtRewardMain? m_main;

    /// <summary>Whether the reward is still to be reached.</summary>
    public bool IsPromise { get; set; }

    private UIDialogEventPtRewardMain Main => m_main ??= ui!.GetComponent<UIDialogEventPtRewardMain>()!;

    public void In(string uiText, ItemEventInfoObject info, GameObjectDelegate? finishDel = null) =>
        In(null, uiText, info, finishDel);

    /// <param name="event_id">The camp whose card is shown, if that is the reward.</param>
    public void In(int? event_id, string uiText, ItemEventInfoObject info, GameObjectDelegate? finishDel = null)
    {
        Main.IsPromise = IsPromise;
        Main.Setup(event_id, uiText, info, TagName);
        In(finishDel);
    }

    public void In(
        string uiText, int event_id, Sys.OutingSpot spot, ItemEventInfoObject info, GameObjectDelegate? finishDel = null)
    {
        Main.IsPromise = IsPromise;
        Main.SetupOuting(uiText, event_id, spot, info, TagName);
        In(finishDel);
    }
}
