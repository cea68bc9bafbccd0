/*
 * Brings the picture album's screen in and takes it out again. OnStart registers outAnimation as
 * the way to leave, and back uses the same method. Leaving first reports the ids gathered in
 * m_illustFirstTimeViewId, then plays the closing animations, and then runs the step it was given.
 */
using TextId = K7.Game.FixedStringAppStringIllust.ID;

namespace K7.Game;

/// <summary>
/// The screen of the album of pictures. When it is left, the server learns which were opened for the first time.
/// </summary>
public sealed class MenuIllustAlbumMain : Component
{
    [Authored] private CommonAnimatorObject ctrl_List = null!;
    [Authored] private CommonAnimatorObject ctrl_Tab = null!;
    [Authored] private SceneObject blankTextObj = null!;

    public List<int> m_illustFirstTimeViewId { get; } = [];

    public void OnStart()
    {
        StaticMenu.Instance?.SetTitleBarText(
            SysString.GetIllust(TextId.Il_Title01), SysString.GetIllust(TextId.Il_Title01_FlowText01),
            SysString.GetIllust(TextId.Il_Title01_FlowText02), SysString.GetIllust(TextId.Il_Title01_FlowText03));
        MenuScreen.SetLeaving(outAnimation, backToHub: true);
        // The text for an empty album shows when the player's picture array is null or has no
        // entries.
        blankTextObj.SetActive(SysUser.Instance.u_illust_album is not { Length: > 0 });
        ctrl_Tab.In();
        AppUICollider.While(this, done => ctrl_List.In(done));
    }

    public void back() => outAnimation(MenuScreen.GoToHub);

    public void outAnimation(Action next)
    {
        // Input is held before the report goes out, because the screen stays up until ReportSeen
        // carries on.
        AppUICollider.UntilNextScreen(this);
        illustAlbumReadAPI(() =>
        {
            // The list's closing isn't waited for; the end of the tabs' animation is what runs
            // next.
            ctrl_List.Out();
            ctrl_Tab.Out(next);
        });
    }

    public void illustAlbumReadAPI(Action next) => MenuScreen.ReportSeen(
        m_illustFirstTimeViewId, (ids, answered) => SysRequestIllustAlbum.IllustAlbumRead([.. ids], answered), next);
}
