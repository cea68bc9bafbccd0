/*
 * Runs the visible part of the card album, from entry to exit. OnStart sets the title, the ways
 * out and the count, blocks touches and starts the buttons; these have the grid built, which then
 * calls inAnimation. Leaving goes through outAnimation, which reports the new cards before it
 * plays the exit.
 */
using Source = K7.Game.AlbumSortFilterManager.GetCardData;
using TextId = K7.Game.FixedStringAppStringAlbum.ID;

namespace K7.Game;

/// <summary>The screen of the album of cards. All that was new counts as seen when it is left.</summary>
public sealed class MenuAlbumMain : Component
{
    [Authored] private CommonAnimatorObject ctrlSortBtn = null!;
    [Authored] private CommonAnimatorObject ctrlList = null!;
    [Authored] private CommonAnimatorObject ctrlCardNum = null!;
    [Authored] private Label labelCardNum = null!;

    public void OnStart()
    {
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetAlbum(TextId.Al_Title01), SysString.GetAlbum(TextId.Al_Title01_FlowText01),
            SysString.GetAlbum(TextId.Al_Title01_FlowText02), SysString.GetAlbum(TextId.Al_Title01_FlowText03));
        MenuScreen.SetLeaving(outAnimation, backToHub: true);
        // The player's list also holds cards merely seen, so it is filtered by state. With 12
        // owned of 300 the label reads "12/300".
        var owned = Cards(Source.User).Count(id => MenuAlbumCardSet.StateOf(id) == Sys.AlbumType.OwnCard);
        labelCardNum.Text = $"{owned}/{Cards(Source.Master).Count}";
        AppUICollider.On(this); // until the cards are there and have come in
        ctrlSortBtn.Object.Children[0].GetComponent<MenuAlbumBtn>()!.OnStart(inAnimation);
    }

    public void back() => outAnimation(MenuScreen.GoToHub);

    public void inAnimation()
    {
        ctrlSortBtn.In();
        ctrlList.In();
        // Touches come back when the count has come in, so this callback must not be lost.
        ctrlCardNum.In(() => AppUICollider.Off(this));
    }

    public void outAnimation(Action next)
    {
        AppUICollider.UntilNextScreen(this);
        // The exit waits for the server's answer, and the next screen for the end of the last
        // animation. With nothing new, no request is sent and the exit starts at once.
        albumReadAPI(() =>
        {
            ctrlSortBtn.Out();
            ctrlList.Out();
            ctrlCardNum.Out(next);
        });
    }

    public static void albumReadAPI(Action next) => MenuScreen.ReportSeen(
        (SysUser.Instance.u_card_album ?? []).Where(entry => entry.new_flag == 1).Select(entry => entry.card_id),
        (ids, answered) => SysRequestCardAlbum.CardAlbumRead([.. ids], answered), next);

    /// <summary>
    /// The callers just count the result, so the sort type given here doesn't matter.
    /// </summary>
    private static List<int> Cards(Source source) =>
        AlbumSortFilterManager.MemberAlbumSortFilter(SortFilterCommon.SortType.AttrType, source);
}
