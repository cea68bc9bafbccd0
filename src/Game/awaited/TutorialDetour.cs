using static K7.Game.AppScreen.ScreenType;
using static K7.Game.TutorialMainDef.ID;

namespace K7.Game;

// This keeps the way to the home screen open while screens on it are still to come. It goes, with its one call in
// AppSceneNotOpen, when the tutorial and the login bonus have all of theirs.

public static class TutorialDetour
{
    /// <summary>The steps at which the tutorial can be taken up, each with the scene that it begins in.</summary>
    private static readonly (TutorialMainDef.ID Step, string Scene)[] Chapters =
    [
        (Story_Episode_1, "AppSceneStory"), (Scout_Navi, "AppSceneScout"), (Acting_Navi_Before, "AppSceneActing"),
        (ArbeitUnitSel_Navi, "AppSceneArbeitUnitSel"), (Mypage_Navi_1, "AppSceneMypage"),
    ];

    /// <summary>Leads on from a screen that isn't built, if a player cannot get around it.</summary>
    public static void Take(string tag)
    {
        if (AppSceneManager.CurrentScreen == Title_LoginBonus)
            AppSceneManager.Next(Mypage_Top);
        AppUser.IsReview = false;
        TutorialMainManager.Instance?.OffFilter();
        if (AppUser.IsRequiredPlayerInfo || SysUser.TutorialClear
            || SysRequestTutorial.GetMainTutorialID() < (int)Title_Prologue_1)
            return;
        UIDialogSimple? notice = null;
        notice = UIDialogManager.CreateSimple_Ok(
            UIDialog.Icon.Info, "Mind the Paint", "This part of the tour is still being built.\nWick knows a way around it.",
            _ => notice!.Out(_ => GoOn()), App.UI.Overlay, tag);
        notice.In();
    }

    private static void GoOn()
    {
        var held = SysRequestTutorial.GetMainTutorialID();
        var next = Array.Find(Chapters, chapter => (int)chapter.Step > held && ComponentTypes.Find(chapter.Scene) is not null);
        SysUser.Instance.main_tutorial_id = (int)(next.Scene is null ? Mypage_Navi_2 : next.Step);
        SysRequestTutorial.TitleRequest(DialogNetworkError.OrTop(next.Scene is null
            ? () => SysRequestInfo.Basic(DialogNetworkError.OrTop(new TitleMain().GoMypage))
            : TitleMain.nextTutorial));
    }
}
