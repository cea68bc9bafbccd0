/*
 * Lets the player change which pieces are listed and in what order. The choice itself is kept in
 * MenuJukeboxDataManager; this class changes the order there, shows both settings on its buttons
 * and calls rebuildList so that the list reads them again.
 */
using FilterType = K7.Game.MenuJukeboxMain.FilterType;
using SortType = K7.Game.MenuJukeboxMain.SortType;

namespace K7.Game;

/// <summary>The jukebox's buttons for filter and order. The arrow shows the order that a tap would bring.</summary>
public sealed class MenuJukeboxSortBtn : CommonAnimatorObject
{
    [Authored] private CommonButton m_btnMain = null!;
    [Authored] private CommonButton m_btnSub = null!;

    private static MenuJukeboxDataManager Data => MenuJukeboxDataManager.Instance!;

    /// <summary>
    /// All, like any value without a case of its own, gets the common text for "all".
    /// </summary>
    public static string NameOf(FilterType filter) => filter switch
    {
        FilterType.Vocal => SysString.GetJukebox(FixedStringAppStringJukebox.ID.Jb_Vocal),
        FilterType.Bgm => SysString.GetJukebox(FixedStringAppStringJukebox.ID.Jb_BGM),
        _ => SysString.GetCommon(FixedStringAppStringCmn.ID.All),
    };

    public void OnAwake(Action rebuildList)
    {
        // The filter dialog is given both follow-up steps: rebuilding the list and renewing this
        // button's label.
        m_btnMain.SetDelegate(_ => MenuJukeboxDialogManager.Instance!.InDialogMusicFilter(rebuildList, SetBtnMainLabel));
        m_btnSub.SetDelegate(_ =>
        {
            // The new order is stored before the sprite and the list are renewed, as both read it
            // from Data.
            Data.SortType = Data.SortType == SortType.Dw ? SortType.Up : SortType.Dw;
            SetBtnSubSprite();
            rebuildList();
        });
        // Without these two calls the buttons would show the template's look until the first
        // change.
        SetBtnSubSprite();
        SetBtnMainLabel();
    }

    public void SetBtnMainLabel() => m_btnMain.SetLabel(NameOf(Data.FilterBtn6Value));

    /// <summary>
    /// In the order Up the sprite is "SortBtn_Dw", because a tap would turn the order to Dw.
    /// </summary>
    public void SetBtnSubSprite() => m_btnSub.SetSprite(Data.SortType == SortType.Up ? "SortBtn_Dw" : "SortBtn_Up");
}
