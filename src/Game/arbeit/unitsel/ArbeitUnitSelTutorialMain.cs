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
        main.AddBtnStartEvent(type == TutorialType.New ? GoToWork : () => { });
        main.UIIn(type == TutorialType.New ? PointAtStart : PointAtSlots);
    }

    private static void PointAtStart()
    {
        AppUICollider.Off();
        Guide.InNavi(TutorialId, () => Guide.InCursor(TutorialMainDef.CursorType.ArbeitStart));
    }

    private void GoToWork()
    {
        AppUICollider.On();
        var pair = ArbeitTutorialMain.GetCardNums();
        ArbeitUnitSelManager.Instance!.ConnectArbeitStart(pair, Leave, () => AppUICollider.Off());

        void Leave()
        {
            Guide.OffFilter();
            SysRequestTutorial.SetMainTutorialID(TutorialIdNext, null);
            AppSceneArbeit.Open(main.AreaId, pair);
        }
    }

    /// <summary>Touches stay blocked as long as the pointer shows.</summary>
    private void PointAtSlots() => Guide.InCursor(TutorialMainDef.CursorType.ArbeitMember, () =>
    {
        AppUICollider.Off();
        Guide.OffCursor();
        Guide.InNavi(TutorialMainDef.ID.Review_Arbeit_1, GoHome);
    });

    private void GoHome()
    {
        AppUser.IsReview = false;
        Guide.OffFilter();
        main.UIOut(() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top));
    }
}
