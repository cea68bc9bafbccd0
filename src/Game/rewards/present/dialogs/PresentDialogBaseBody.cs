using TextId = K7.Game.FixedStringAppStringPresent.ID;

namespace K7.Game;

/// <summary>Base of the notices that list rewards, below a heading if they have one.</summary>
public abstract class PresentDialogBaseBody(UIDialog.Window window, UIDialog.Icon icon, TextId title, TextId? heading)
    : PresentDialogBase(window, icon, title, heading, "Prefab/UI/Dialog/DialogContM_Text")
{
    protected string m_body = "";

    private Sys.RewardItem[] m_goods = [];

    protected override string Body => base.Body is "" ? m_body : $"{base.Body}\n{m_body}";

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

    protected override void Set(UIDialog dialog)
    {
        base.Set(dialog);
        if (m_goods.Length > 0)
            dialog.ShowGoods(m_goods);
    }
}
