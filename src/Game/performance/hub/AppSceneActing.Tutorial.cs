/*
 * Chains the guide's pages and cursors on this screen, each step passing the next as its callback.
 * ActingMain starts a chain when a list or a program has come in, picking it by TutorialStep or
 * AppUser.IsReview. Where the player has to choose something, the chain stops and ActingMain takes
 * it up again in the next state. Without a guide, the steps that need one do nothing.
 */
using Spot = K7.Game.TutorialMainDef.CursorType;
using Step = K7.Game.TutorialMainDef.ID;

namespace K7.Game;

// What the guide shows here: to a new player, to one who comes back after a long time, and on first sight of a tab.
public sealed partial class AppSceneActing
{
    public static Step TutorialStep => (Step)SysUser.GetMainTutorialID();

    private static TutorialMainManager? Guide => TutorialMainManager.Instance;

    public static void OffCursorFilter() => Guide?.OffFilter();

    public static void In_SubTutorialMain(Action? finishDel) => Instance?.m_subTutorialInMain?.In(finishDel);

    /// <summary>
    /// If IsSub says no, finishDel is not called either, so nothing that must happen may hang on
    /// it.
    /// </summary>
    public static void In_SubTutorialTop(Action? finishDel)
    {
        if (SysRequestTutorial.IsSub(SubTutorialTop))
            Instance?.m_subTutorialTop?.In(finishDel);
    }

    public static void In_SubTutorialWeek(Action? finishDel)
    {
        if (SysRequestTutorial.IsSub(SubTutorialWeek))
            Instance?.m_subTutorialWeek?.In(finishDel);
    }

    // On the way to the first lesson

    public static void StartTutorial15() => Guide?.InNavi(Step.Acting_Navi_Before, StartTutorial16);

    /// <summary>
    /// Also serves the round for those who come back. The list's scrolling is stopped before the
    /// cursor points at its large entry.
    /// </summary>
    public static void StartTutorial16()
    {
        Instance?.m_actingMain.DisableScrollView_ActSelect();
        Guide?.InCursor(Spot.ActingActList, Instance?.m_actingMain.LargeEntry);
    }

    public static void StartTutorial17()
    {
        // Needs a current panel, which in_ModeSelect has set before this is called.
        Instance?.m_actingMain.DisableScrollView_ModeSelect();
        Guide?.OnCursor(Spot.ActingLessonList);
    }

    // After it

    public static void StartTutorial24() => Guide?.InNavi(TutorialStep, StartTutorial25);

    /// <summary>
    /// The next step is requested only when the sub tutorial has finished, and StartTutorial26 only
    /// when that request has succeeded.
    /// </summary>
    public static void StartTutorial25()
    {
        Guide?.OffCursor();
        In_SubTutorialMain(() => ActingUtil.RequestNextTutorial(StartTutorial26));
    }

    /// <summary>
    /// Reached from StartTutorial25, or directly from ActingMain when a program opens at
    /// Acting_Navi_Growth, so a player who left in between picks up here.
    /// </summary>
    public static void StartTutorial26() => Guide?.InNavi(TutorialStep, StartTutorial27);

    public static void StartTutorial27() => Guide?.InCursor(Spot.FooterArbeit);

    // The round for those who come back

    public static void StartTutorial_review_Navi01() => Guide?.InNavi(Step.Review_Acting_1, StartTutorial_review_Spot01);

    /// <summary>
    /// Ends this part of the round. Choosing the entry opens a program, and ActingMain then goes on
    /// with StartTutorial_review_Spot02.
    /// </summary>
    public static void StartTutorial_review_Spot01() => StartTutorial16();

    public static void StartTutorial_review_Spot02() => Light(Spot.ActingLessonPrep, StartTutorial_review_Navi02);

    public static void StartTutorial_review_Navi02() => Explain(Step.Review_Acting_2, StartTutorial_review_Spot03);

    public static void StartTutorial_review_Spot03() => Light(Spot.ActingDigestPrep, StartTutorial_review_Navi03);

    public static void StartTutorial_review_Navi03() => Explain(Step.Review_Acting_3, StartTutorial_review_Spot04);

    public static void StartTutorial_review_Spot04() => Light(Spot.ActingShowPrep, StartTutorial_review_Navi04);

    public static void StartTutorial_review_Navi04() => Explain(Step.Review_Acting_4, StartTutorial_review_NextMypage);

    public static void StartTutorial_review_NextMypage()
    {
        // Cleared before leaving, so that checks made from here on no longer see a review.
        AppUser.IsReview = false;
        OffCursorFilter();
        EndScreen(ActingUtil.Next_Acting_MypageTop);
    }

    /// <summary>A spot that is only looked at: nothing can be touched until the guide speaks again.</summary>
    private static void Light(Spot spot, Action next)
    {
        if (Guide is { } guide)
            AppUICollider.While(Instance!, seen => guide.InCursor(spot, seen), next);
    }

    private static void Explain(Step pages, Action next)
    {
        // The cursor of the spot before is taken away before the pages come in.
        Guide?.OffCursor();
        Guide?.InNavi(pages, next);
    }
}
