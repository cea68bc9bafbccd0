namespace K7.Game;

/// <summary>How far the card of a camp has come. It is filled once, and shows the same whenever it opens again.</summary>
public sealed class UIDialogRewardStatus : UIDialog
{
    private UIDialogRewardStatusMain? main;
    private bool initialize;

    /// <param name="atty_type">With the attribute of a unit, the lead skill tells what it does for that unit.</param>
    public void In(int event_id, Sys.AttrType? atty_type, GameObjectDelegate? finishDel = null)
    {
        In(finishDel);
        if (initialize)
            return;
        initialize = true;
        main = ui!.GetComponent<UIDialogRewardStatusMain>()!;
        main.Setup(event_id, atty_type, TagName);
    }
}
