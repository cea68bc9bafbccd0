/*
 * Replaces the ordinary start of the screen for a guided player. In the New course the guide
 * points at the start button, which sends a fixed pair to work and moves the tutorial on. In the
 * Review course the guide points at the slots, explains, and leads back to the home screen. Both
 * use the panels of ArbeitUnitSelMain.
 */
namespace K7.Game;

/// <summary>The guide's part in the choice of the pair: for a new player, and for one who is shown around again.</summary>
public sealed class ArbeitUnitSelTutorialMain(ArbeitUnitSelMain main)
{
    public const int TutorialId = 16;
    public const int TutorialIdNext = 17;

    public enum TutorialType
    {
        New,
        Review,
    }

    public static bool IsTutorial => SysUser.Instance.main_tutorial_id == TutorialId;

    private static TutorialMainManager Guide => TutorialMainManager.Instance!;

    public void onStart(TutorialType type)
    {
        // A player who is only shown around can press the button without sending anybody to work.
        main.AddBtnStartEvent(type == TutorialType.New ? GoToWork : () => { });
        if (type == TutorialType.New)
            AppUICollider.While(main, main.UIIn, PointAtStart);
        else
            AppUICollider.While(main, PointAtSlots, Explain);
    }

    private static void PointAtStart() =>
        Guide.InNavi(TutorialId, () => Guide.InCursor(TutorialMainDef.CursorType.ArbeitStart));

    private void GoToWork()
    {
        AppUICollider.UntilNextScreen(main);
        // The pair comes from the tutorial, whatever the slots hold.
        var pair = ArbeitTutorialMain.GetCardNums();
        ArbeitUnitSelManager.Instance!.ConnectArbeitStart(pair, Leave, () => AppUICollider.Off(main));

        void Leave()
        {
            Guide.OffFilter();
            // Sent after the start has succeeded; until then the stored id stays at TutorialId and
            // the guide would begin again.
            SysRequestTutorial.SetMainTutorialID(TutorialIdNext, null);
            AppSceneArbeit.Open(main.AreaId, pair);
        }
    }

    private void PointAtSlots(Action shown) =>
        main.UIIn(() => Guide.InCursor(TutorialMainDef.CursorType.ArbeitMember, shown));

    private void Explain()
    {
        Guide.OffCursor();
        Guide.InNavi(TutorialMainDef.ID.Review_Arbeit_1, GoHome);
    }

    private void GoHome()
    {
        // Cleared on leaving, or ArbeitUnitSelMain.onStart would take the guided course at the
        // next visit.
        AppUser.IsReview = false;
        Guide.OffFilter();
        main.UIOut(() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top));
    }
}
