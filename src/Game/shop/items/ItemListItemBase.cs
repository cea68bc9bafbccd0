/*
 * Writes the parts that all rows of the item list share. Rows of items go through setItem, which
 * looks up both the item's master data and what the player holds. Rows of currencies and points
 * use Show, setCount and ShowLimit, or SetTrack, with values from elsewhere. Since rows are used
 * again, each path sets picture, texts, count and limit anew.
 */
using K7.Engine.Graphics;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ItemTextId = K7.Game.FixedStringAppStringD_ItemText.ID;

namespace K7.Game;

/// <summary>Base of the item list's rows: picture, name, what it is for, how many, until when, and a button.</summary>
public abstract class ItemListItemBase : Component
{
    private const string ItemCountFormat = "{0:#####}/{1:#####}";

    [Authored] protected CommonButton m_button = null!;
    [Authored] private Picture m_ItemIcon = null!;
    [Authored] private Label m_itemName = null!;
    [Authored] private Label m_itemLabel = null!;
    [Authored] private Label m_itemCount = null!;
    [Authored] private Label m_itemLimit = null!;
    [Authored] private SceneObject m_itemLimitPrefab = null!;

    public void setItem(int itemId)
    {
        // Either may be null, for an unknown item or one not held. The numbers then fall back to
        // 0, and without master data the limit stays hidden.
        var (kind, held) = (SysMaster.GetItemObject(itemId), SysUser.GetItemObject(itemId));
        Show(itemId, SysString.GetItemName(itemId), SysString.GetItemDetail(itemId));
        m_itemCount.Write(SysString.Format(ItemCountFormat, held?.num ?? 0, kind?.num_max_limit ?? 0));
        ShowLimit(kind is { limit_flag: 1 }, held?.consume_date);
    }

    /// <summary>
    /// When the item's own picture can't be loaded, the default one takes its place.
    /// </summary>
    public void textureLoad(int iconNumber) => m_ItemIcon.Texture =
        AppResourceManager.Load<Texture>(SysPath.GetItem(iconNumber), AppSceneItemList.TagName)
        ?? AppResourceManager.Load<Texture>(SysPath.GetItem01_Default(), AppSceneItemList.TagName);

    /// <summary>
    /// The bare number, without the upper limit that setItem adds.
    /// </summary>
    public void setCount(long count) => m_itemCount.Write($"{count}");

    /// <summary>The anniversary's points, which last as long as it does.</summary>
    public void SetTrack(int iconNumber, CommonId name, ItemTextId about, long count, int eventCount)
    {
        Show(iconNumber, SysString.GetCommon(name), SysString.GetItemText(about));
        setCount(count);
        // The count guards the index: with no anniversary there is no first row to read, and the
        // date is null.
        ShowLimit(true, eventCount > 0 ? AppSceneItemList.Anniversaries[0].ed_date : null);
    }

    protected void Show(int iconNumber, string name, string about)
    {
        textureLoad(iconNumber);
        m_itemName.Write(name);
        m_itemLabel.Write(about);
    }

    /// <summary>Rows are used again for other items, so the number finds its place anew.</summary>
    protected void ShowButton(bool leadsOn)
    {
        m_button.SetActive(leadsOn);
        // Runs after the button is switched, so that the table arranges what is now visible. A
        // parent without a table is left as it is.
        m_button.Object.Parent?.GetComponent<Table>()?.LayOut();
    }

    /// <summary>
    /// The date is written even when the limit is hidden, so that no earlier item's date stays
    /// behind.
    /// </summary>
    protected void ShowLimit(bool expires, string? date)
    {
        m_itemLimitPrefab.SetActive(expires);
        m_itemLimit.Fill(Comm.Utils.ToLocalString(date, "yyyy/MM/dd HH:mm:ss"), "");
    }
}
