namespace K7.Game;

/// <summary>One reward with a line of text: the next one of an event, or one that was just reached.</summary>
public sealed class UIDialogEventPtReward : UIDialog
{
    private UIDialogEventPtRewardMain? m_main;

    /// <summary>A reward that is still to be reached isn't celebrated.</summary>
    public bool IsPromise { get; set; }

    private UIDialogEventPtRewardMain Main => m_main ??= ui!.GetComponent<UIDialogEventPtRewardMain>()!;

    public void In(string uiText, ItemEventInfoObject info, GameObjectDelegate? finishDel = null) =>
        In(null, uiText, info, finishDel);

    /// <param name="event_id">The camp whose card is shown, if that is the reward.</param>
    public void In(int? event_id, string uiText, ItemEventInfoObject info, GameObjectDelegate? finishDel = null)
    {
        Main.Setup(event_id, uiText, info, TagName);
        Open(finishDel);
    }

    public void In(
        string uiText, int event_id, Sys.OutingSpot spot, ItemEventInfoObject info, GameObjectDelegate? finishDel = null)
    {
        Main.SetupOuting(uiText, event_id, spot, info, TagName);
        Open(finishDel);
    }

    private void Open(GameObjectDelegate? finishDel)
    {
        if (!IsPromise)
            ShowGoods(Main.Goods);
        In(finishDel);
    }
}
