/*
 * Leads the player through the guided job: onStart hooks the start button and brings in the guide,
 * whose cursor follows by way of Point. A press asks the server for a job, and success starts the
 * game and moves the tutorial on to its next step. End then goes to the Mypage_Top screen.
 */
namespace K7.Game;

/// <summary>A new player's one guided job, after which the way leads home.</summary>
public sealed class ArbeitTutorialMain(ArbeitMain main)
{
    public const int TutorialId = 17;
    public const int TutorialIdNext = 18;
    public const int AreaId = 1;

    private bool btnClick;

    public static bool IsTutorial => SysUser.Instance.main_tutorial_id == TutorialId;

    private static TutorialMainManager Guide => TutorialMainManager.Instance!;

    /// <summary>
    /// Reads the first deck only; a missing or empty workspace gives two zeros, so callers can
    /// count on two entries.
    /// </summary>
    public static long[] GetCardNums() =>
        SysUser.Instance.u_deck_workspot is [var deck, ..] ? [deck.card_no_1, deck.card_no_2] : [0, 0];

    public void onStart()
    {
        main.RegitBtnStart(OpenJob);
        Guide.InNavi(TutorialId, Point);
    }

    public void End() => AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top);

    private static void Point() => Guide.InCursor(TutorialMainDef.CursorType.Arbeit);

    private void OpenJob()
    {
        if (btnClick)
            return;
        // Set before the request goes out, so that a second press can't open another job; closing
        // the cool time dialog clears it.
        btnClick = true;
        AppBasicCueSheet.OkPlay();
        ArbeitManager.Instance!.ConnectInGameStart(main.SpotId, Begin, _ =>
        {
            Guide.OffFilter();
            main.Dialog.CoolTime.FinishDel(() => btnClick = false).In();
        });
    }

    private void Begin()
    {
        Guide.OffFilter();
        main.SetProcFuncInGameInit();
        SysRequestTutorial.SetMainTutorialID(TutorialIdNext, null);
    }
}
