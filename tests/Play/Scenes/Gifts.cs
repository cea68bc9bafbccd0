/*
 * Shows the boards of the login bonus and some rare dialogs without the circumstances that lead to
 * them. Board asks for the day's gifts, lets its caller alter the answer, loads the login scene's
 * resources and creates the board from its prefab. The caller then calls Init and In, through Open
 * for boards of the common base. The dialogs are built and shown directly.
 */
using K7.Engine.Scene;
using K7.Game;
using K7.Server.World;
using Reply = K7.Api.Mypage.Mypage.Response.Main;

namespace K7.Play.Scenes;

/// <summary>The boards of the login bonus, and the dialogs of presents and friends that are hard to come by.</summary>
public static class Gifts
{
    public static void LoginRookie(Driver driver) => Open(Board<LoginBonusRookie>(
        driver, AppSceneLoginBonus.PathRookie, reply => reply.u_loginbonus_rookie = new() { login_count = 7 }));

    public static void LoginCalendar(Driver driver) => Open(Board<LoginBonusNormal>(
        driver, AppSceneLoginBonus.PathNormal, reply => reply.u_loginbonus = new() { login_count = 9 }));

    public static void LoginSpecial(Driver driver)
    {
        var special = Board<LoginBonusSpecial>(driver, AppSceneLoginBonus.PathSpecial, reply =>
        {
            // The server tells a new player of none yet.
            reply.m_loginbonus_limited = GameWorld.Load(GameSettings.Current.ContentFolder).Rules.loginbonus_limited!;
            // All the limited bonuses get the same span of dates, in place of those in the rules
            // just loaded.
            foreach (var day in reply.m_loginbonus_limited)
                (day.op_date, day.ed_date) = ("2027-01-05 00:00:00", "2027-04-19 23:59:59");
            reply.u_loginbonus_limited = [new() { loginbonus_limited_id = 2, login_count = 6 }];
        });
        // This board's Init takes an argument, so it can't go through Open.
        special.Init(null);
        special.In();
    }

    public static void LoginTotal(Driver driver)
    {
        var total = Board<LoginBonusTotal>(
            driver, AppSceneLoginBonus.PathDialog, reply => reply.u_loginbonus_just = new() { login_count = 365 });
        total.Init();
        total.In(null);
    }

    public static void PresentExpired() => new PresentDialogExpired().Set("Coins x3465\nItems x2").In();

    public static void PresentNoRoom() => new PresentDialogLimitAll().In();

    public static void PresentNoRoomForGems() => new PresentDialogLimitDiamond().In();

    public static void PresentNoRoomForPoints() => new PresentDialogLimitFriendPoint().In();

    public static void PresentNoRoomForActors() => new PresentDialogLimitCard().In();

    public static void PresentNoRoomForPractice() => new PresentDialogLimitCardStock().In();

    /// <summary>As the result of an act asks it, without the friends' screen.</summary>
    public static void FriendGuest()
    {
        // The last login is counted back from the app's own date, so it stays three hours ago
        // whenever the scene is played.
        var guest = new FriendData { name = "[Clementine]", rank = 12, dateLogin = AppUser.Date.AddHours(-3) };
        guest.favorite.cards = [new() { id = 1010, lv = 17, team = 1, attr = 1 }];
        // CreateIn shows the dialog itself, so the guest is filled in through the callback and no
        // call of In follows.
        FriendDialogConfirm.CreateIn(
            "A Fine Guest!", "Ask them to be friends?", Gallery.Tag, null, dialog => dialog.Setup(guest));
    }

    private static void Open(LoginBonusBoard board)
    {
        board.Init();
        board.In();
    }

    private static T Board<T>(Driver driver, string path, Action<Reply> today) where T : Component
    {
        // The callback sets this flag, and the wait below plays on until it is set.
        var isAnswered = false;
        SysRequest.Request(Api.enApiType.MypageMypage, _ => isAnswered = true);
        driver.WaitUntil(() => isAnswered, "the day's gifts");
        // Changes the shared answer after it has come, or the answer would replace the change, and
        // before the scene that shows it is created.
        today(AppSceneLoginBonus.Response);
        var scene = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag).AddComponent<AppSceneLoginBonus>();
        var downloads = scene.Run(scene.DownloadResource());
        driver.WaitUntil(() => downloads.IsDone && !AppResourceManager.IsDownload, "the boards");
        // The background is created first, so that the board follows it in the same layer.
        AppUIManager.CreateInstance(AppSceneLoginBonus.PathBg01, App.UI.Front, Gallery.Tag);
        return AppUIManager.CreateInstance(path, App.UI.Front, Gallery.Tag).GetComponent<T>()!;
    }
}
