/*
 * Shows larger controls of the kits with sample values. The three scenes with a Driver go through
 * Open, which loads cards and sounds, creates a screen from the gallery's prefabs and lets a guide
 * speak if the screen has one; the scene then fills the controls it finds there. The other two do
 * without Open: one chains two notices in a kept dialog, the other watches a show through a pause
 * of the world.
 */
using K7.Api.Shared;
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The larger pieces of the kits, alive.</summary>
public static class Pieces
{
    public static void KitControls(Driver driver)
    {
        var screen = Open(driver, "Controls");
        screen.GetComponentInChildren<Speech>()!.Say("Mind the third frog. It has lines tonight.", "Wick");
        screen.FindDeep("Loud")!.GetComponent<Slider>()!.Value = 0.7f;
        screen.FindDeep("Soft")!.GetComponent<Slider>()!.Value = 0.25f;
        var drums = screen.GetComponentsInChildren<Drum>().ToArray();
        drums[0].Show(1900, 2025, 1990);
        drums[1].Show(1, 12, 2);
        drums[2].Show(1, 31, 31);
    }

    public static void KitUnits(Driver driver)
    {
        // The range needs at least six cards and throws on fewer.
        var cards = SysUser.Instance.u_card![..6];
        // Only started here; the wait inside Open covers this download too.
        SysDownload.Download(cards.Select(card => SysPath.GetCard05(card.card_id)), Gallery.Tag);
        var next = 0;
        // Cards go round across the rows: the first row's five slots take cards 0 to 4, the second
        // row begins with 5 and goes on with 0.
        foreach (var row in Open(driver, "Units").GetComponentsInChildren<UnitRow>())
            for (var slot = 1; slot <= 5; slot++)
                row.In<UICard>(slot)!.Init(cards[next++ % 6].card_no, Gallery.Tag, Sys.UnitType.Lesson, false);
    }

    public static void KitResult(Driver driver)
    {
        var screen = Open(driver, "Result");
        var (points, gauge) = (screen.GetComponentInChildren<CountUp>()!, screen.GetComponentInChildren<BrightGauge>()!);
        var drops = screen.GetComponentInChildren<DropRow>()!;
        ItemEventInfoObject[] dropped =
        [
            new() { type = (int)Sys.ItemType.Coin, num = 1200 }, new() { type = (int)Sys.ItemType.FreeDiamond, num = 5 },
            new() { type = (int)Sys.ItemType.ConsumeItem, num = 3, option_id = Sys.ItemID.Onigiri },
            new() { type = (int)Sys.ItemType.FriendPoint, num = 20 },
            new() { type = (int)Sys.ItemType.Card, num = 1, option_id = SysUser.Instance.u_card![0].card_id },
        ];
        drops.Set(dropped, Gallery.Tag);
        gauge.SetMark(0.7f);
        points.Set(9_400, 38_810, 48_210);
        // The gauge follows the count: a share of 0.5 puts it at 0.435, and it passes the mark at
        // 0.7 when the share is about 0.8. Set before Play, so the count's start is not missed.
        points.Counted = share => gauge.Amount = share * 0.87f;
        points.Play(() => drops.Open());
    }

    /// <summary>Two notices from one kept dialog, with a pause between them.</summary>
    public static void KitChain()
    {
        Action? closed = null;
        // Declared before it is built because the button's lambda refers to it. That lambda reads
        // closed at the press, so it finds the follow-up of the text shown last.
        KeptDialog<UIDialogSimple> notice = null!;
        notice = new(() => UIDialogManager.CreateSimple_Ok(
            UIDialog.Icon.Info, "Notes from the Wings", "", _ => notice.Out(closed), App.UI.Front, Gallery.Tag));
        new DialogChain()
            .Add(next => Say("The curtain rises in five minutes. Has anybody seen the third frog?", next))
            .AddWait(AppUser.Instance!, 0.5)
            .Add(next => Say("Found it.", next))
            .Start();

        // Text and follow-up are set before In. The follow-up goes to Out when the button is
        // pressed, which lets the chain move on.
        void Say(string text, Action next)
        {
            (notice.Dialog.Text, closed) = (text, next);
            notice.In();
        }
    }

    public static void KitIntermission()
    {
        var show = AppUIManager.CreateInstance(App.UI.Main, Gallery.Tag);
        var greeting = new PerformanceDialogManager.SuspendDialog(
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Pause_Title01),
            "The troupe has waited for you. On with the show!", Gallery.Tag);
        // The watch is set up before the world pauses, or it would miss the pause that the next
        // two lines begin and end. Pace 0 halts the show and 1 lets it run.
        Intermission.Watch(show, greeting.In, () => true, () => show.Pace = 0, () => show.Pace = 1);
        World.Current.Pause(true);
        World.Current.Pause(false);
    }

    private static SceneObject Open(Driver driver, string name)
    {
        var sounds = SysSound.GeResultSe();
        Guide.Download(Gallery.Tag);
        SysDownload.UserCards(Gallery.Tag);
        SysDownload.Download(sounds.cueSheetAcbDownloadPath, Gallery.Tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "pictures and sounds");
        // Registered after the wait, when the sheet has been downloaded.
        AppCueSheetManager.addCueSheetList(sounds.cueSheetName, false, sounds.cueSheetPath, null);
        Gallery.ShowTitle(false);
        var screen = AppUIManager.CreateInstance("Prefab/Gallery/" + name, App.UI.Front, Gallery.Tag);
        if (screen.GetComponentInChildren<Guide>() is { } guide)
        {
            guide.ShowPicture(Gallery.Tag);
            guide.In(() => guide.Speak("3"));
        }
        return screen;
    }
}
