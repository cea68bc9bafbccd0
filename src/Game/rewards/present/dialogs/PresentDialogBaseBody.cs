namespace K7.Game;

/// <summary>Base of the notices that list rewards.</summary>
public abstract class PresentDialogBaseBody : PresentDialogBase
{
    protected string m_body = "";
    protected Sys.RewardItem[] m_goods = [];

    /// <summary>What was taken, for the notices that show it too.</summary>
    public PresentDialogBaseBody Showing(params BoxItemListObject[] presents)
    {
        m_goods = Array.ConvertAll(presents, present => new Sys.RewardItem(present.type, present.num, present.option_id));
        return this;
    }

    public PresentDialogBase Set(string body)
    {
        m_body = body;
        return this;
    }
}
