namespace K7.Game;

/// <summary>The player's way through the main tutorial, and the help that single screens show once.</summary>
public static class SysRequestTutorial
{
    public static int GetMainTutorialID() => SysRequest.Store.userData.main_tutorial_id;

    /// <summary>Goes to a step at once. The server hears only of those from which a later start can go on.</summary>
    /// <param name="responseDel">May be called before this returns.</param>
    public static void SetMainTutorialID(int mainTutorialId, Action<enStatusCode>? responseDel)
    {
        SysRequest.Store.userData.main_tutorial_id = mainTutorialId;
        if (mainTutorialId is 4 or 5 or 6 or 7 or 9 or 10 or 11 or 13 or 14 or 17 or 18)
            responseDel?.Invoke(enStatusCode.OK);
        else
            TitleRequest(responseDel);
    }

    /// <summary>Sends the step as it stands.</summary>
    public static void TitleRequest(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(
            enApiType.TutorialProgress,
            responseDel,
            new Api.Tutorial.Progress.Request.Main { main_tutorial_id = GetMainTutorialID() });

    /// <summary>Whether a screen's help is still to be shown.</summary>
    public static bool IsSub(TutorialSubDef.ScreenType type) => (SysRequest.Store.userData.scene_tutorial_id & Bit(type)) == 0;

    /// <summary>Notes that a screen's help was shown. The player record learns it from the reply.</summary>
    /// <param name="responseDel">May be called before this returns.</param>
    public static void SetSub(TutorialSubDef.ScreenType type, Action<enStatusCode>? responseDel)
    {
        if (type is TutorialSubDef.ScreenType.Main_Tutorial_Acting_TOP or TutorialSubDef.ScreenType.Main_Tutorial_MyPage)
        {
            responseDel?.Invoke(enStatusCode.OK);
            return;
        }
        var shown = SysRequest.Store.userData.scene_tutorial_id | Bit(type);
        SysRequest.Request(
            enApiType.TutorialProgress,
            responseDel,
            new Api.Tutorial.Progress.Request.Main { scene_tutorial_id = shown });
    }

    private static long Bit(TutorialSubDef.ScreenType type) => 1L << (int)type;
}
