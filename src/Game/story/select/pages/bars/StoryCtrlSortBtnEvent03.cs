namespace K7.Game;

/// <summary>Counts the player's bookmarks. It stays while the pages of events and short stories follow each other.</summary>
public sealed class StoryCtrlSortBtnEvent03 : StoryBtnBase
{
    [Part] private CommonLabelObject m_label = null!;
    [Part] private CommonSpriteObject m_spriteObject = null!;

    /// <summary>Whether it is shown.</summary>
    public bool SortBtnEvent03Flag { get; set; }

    /// <param name="itemId">0 stands for the usual bookmark.</param>
    public void SetTicketLabelAndSprite(int itemId)
    {
        m_label.SetLabel(SysUser.GetItemNum(itemId == 0 ? Sys.ItemID.BookmarkItemId : itemId));
        m_spriteObject.SetSpriteStr(itemId == Sys.ItemID.kAnnivBookmark ? "2" : "");
    }
}
