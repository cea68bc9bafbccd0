/*
 * Drives the title through two states held in Proc.Func: waitProc during the entrance, and null
 * once idle. The scene calls Download, PlayBgm, OnAwake, Init and OnStart in turn; onEndInAnime
 * then makes the title idle, and only from then on do the menu, handover and logout respond. A tap
 * on the idle screen runs the checks in onScreenTouchScreen, which choose the way out. GoMypage
 * and beforNextTutorialRequest are chains of server requests, each sent from the callback of the
 * one before.
 */
using System.Collections;
using static K7.Game.AppScreen.ScreenType;
using static K7.Game.DialogNetworkError;
using Step = K7.Game.TutorialMainDef.ID;

namespace K7.Game;

/// <summary>
/// Runs the title from its entrance to the moment the player leaves it: into the registration, back into the tutorial, or
/// home. <see cref="GoMypage"/> needs no template, and works on one that was made with <c>new</c>.
/// </summary>
public class TitleMain : LoadingRequestObject
{
    /// <summary>
    /// This key and the next hold the values last reported to the server. GetAdID compares them
    /// with the current ones.
    /// </summary>
    private const string AdvertisingKey = "adid";
    private const string TrackingKey = "adid_flag";
    private const int TutorialProgram = 1;
    private const int TutorialLesson = 100;

    private const string EndOfService =
        "[323232FF]Thank you for playing K7!.\n\n" +
        "Updates and service for K7! is no longer being offered.\n" +
        "As such, it is no longer possible to play K7!.\n" +
        "We ask for your understanding regarding this matter.\n\n" +
        "The staff of K7! extends their heartfelt thanks to all of the users who have played and enjoyed the game since its " +
        "release.";

    /// <summary>The procedure while the entrance runs. Without a procedure the title is idle.</summary>
    private static readonly Action waitProc = () => { };

    [Authored] protected SceneObject m_btnScreen = null!;
    [Authored] private Animator m_animeMain = null!;
    [Authored] private Label m_labelVersion = null!;
    [Authored] private Label m_labelID = null!;
    [Authored] private CommonButton m_btnMenu = null!;
    [Authored] private CommonButton m_btnHandover = null!;
    private string m_initialCueName = "";
    /// <summary>
    /// Read from the store configuration in OnStart. Any value but 0 stops the normal way out in
    /// onScreenTouchScreen.
    /// </summary>
    private int m_RefundDialogFlag;
    private TitleMenuMain? m_dialogMenu;
    private TitleHandoverMain? m_dialogHandover;
    private TitleUserPolicyMain? m_dialogPolicy;
    private TitleDialogPrologueSkip? m_dialogPrologue;
    private UIDialog? m_RefundDialog;
    private UIDialog? m_finishDialog;
    private UIDialog? m_dialogLoginOut;

    /// <summary>
    /// Compares with the one static delegate, so the entrance has to be marked with waitProc itself
    /// and not with another empty lambda.
    /// </summary>
    protected bool IsEntering => Proc.Func == waitProc;

    private bool IsIdle => Proc.Func is null;

    private static int VersionCode => typeof(App).Assembly.GetName().Version?.Major ?? 1;

    /// <summary>Tells the server the advertising id, and notes that it knows.</summary>
    public static void SendAdID(Action next) =>
        SysRequestPlayer.setAdvertID(Attribution.AdvertisingId, Attribution.TrackingFlag, OrTop(() =>
        {
            // Saved in the callback and not before the request. Stored earlier, the values would
            // make GetAdID skip a report that had never been answered.
            AppSaveDataManager.SetString(AdvertisingKey, Attribution.AdvertisingId);
            Store(TrackingKey, $"{Attribution.TrackingFlag}");
            next();
        }));

    // What the scene calls, in this order ----------------------------------------------------------------------------

    public virtual void Download()
    {
    }

    public virtual void PlayBgm() => AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11, true);

    public virtual void OnAwake(string initialCueName)
    {
        m_initialCueName = initialCueName;
        // Set before the taps are wired, so that a tap during the fade counts as skipping the
        // entrance and not as leaving the title.
        Proc.Func = waitProc;
        // A player inside the tutorial continues through this action, which onScreenTouchScreen
        // invokes.
        AppSceneTitle.Instance!.NextScene = beforNextTutorialRequest;
        (m_labelID.TypeSize, m_labelID.Height) = (22, 22);
        m_btnScreen.OnTap(OnScreen, AppSound.BasicSeCue.Ok);
        m_btnMenu.SetDelegate(_ => OnMenu());
        m_btnHandover.SetDelegate(_ => OnHandover());
        m_labelVersion.Text = $"{Sys.GetFixedString(m_labelVersion, App.Version)}({VersionCode})";
        setUserId();
        // Clears what an earlier visit left; nextTutorial sets it to 1 or 2 when the prologue
        // begins.
        AppGlobalManager.SetInt(AppSceneTitle.KEY_IsTutorialMovie, 0);
        StaticMenu.Instance?.FooterBadgeCheckActing();
    }

    public IEnumerator Init()
    {
        yield return null;
    }

    public void OnStart()
    {
        // Without configuration data the flag is 0 and the title behaves normally.
        m_RefundDialogFlag = SysRequest.Store.configData?.is_refund ?? 0;
        // One of these conditions is enough to hide the handover button. A player whose
        // information is no longer required, for example, loses it whatever the other three say.
        if (!AppUser.IsRequiredPlayerInfo || SysRequestTutorial.GetMainTutorialID() == (int)Step.Title_Prologue_1
            || !SysUser.TutorialClear || m_RefundDialogFlag == 1)
            m_btnHandover.SetActive(false);
        // A tap while the screen was still fading in has skipped the entrance already.
        if (IsEntering)
            AnimatorHelper.Get(m_animeMain)!.Play("In", _ => onEndInAnime());
        // The voice plays even if the entrance was skipped.
        AppSceneTitle.PlayVoice(m_initialCueName);
    }

    // What the player does -------------------------------------------------------------------------------------------

    public void OnScreen() => onScreen();

    public void OnMenu()
    {
        if (IsIdle)
            TitleDialog.Show(m_dialogMenu, del => TitleMenuMain.CreateIn(del, null), dialog => m_dialogMenu = dialog);
    }

    public void OnHandover()
    {
        // Idleness is tested first, so that CheckDevice cannot open its error during the entrance.
        // CheckDevice shows that error itself, and the caller just returns.
        if (!IsIdle || !CheckDevice())
            return;
        if (AppUser.IsRequiredPlayerInfo)
            ShowTerms();
        else
            TitleDialog.Show(m_dialogHandover, del => TitleHandoverMain.CreateIn(del, null), dialog => m_dialogHandover = dialog);
    }

    /// <summary>Makes this a new device. The account stays behind, so no title offers it.</summary>
    public void OnLoginOut()
    {
        if (!IsIdle)
            return;
        // The button callbacks read the field only when tapped, after the assignment is complete.
        // The device id is renewed in the callback given to Out, and the jump to the top follows
        // it.
        m_dialogLoginOut = m_dialogLoginOut.OrNone() ?? UIDialogManager.CreateSimple_NoYes(
            UIDialog.Icon.Caution, "LoginOut", "[FF0033]Are you sure to log out?", _ => m_dialogLoginOut!.Out(),
            _ => m_dialogLoginOut!.Out(_ =>
            {
                ApiCommManager.Instance!.RenewUuid();
                AppSceneManager.JumpTop();
            }),
            App.UI.Front, AppSceneTitle.TagName);
        m_dialogLoginOut.In();
    }

    /// <summary>Fetches what the home screen needs, and goes there or to the day's login bonus.</summary>
    public void GoMypage()
    {
        // The chain runs from the advertising id to the offerwall list, the shop list, the push
        // token, the home request and finally Leave.
        GetAdID(() => SysRequestOfferwall.List(OnOk(() =>
        {
            // The same key as StoryMain02ItemMain.FIRSTFALGE, where "1" means that a video has
            // opened an episode. Going home resets it.
            Store("StoryApplovin_Firstfalg", "0");
            SysRequestShopSet.getShopList(SendPushToken);
        })));
        // This and the next call do not wait for the requests started above.
        Store("Mypage_Applovin_Key", "");
        AppLoading.NOUI_On();

        // Wraps a step so that a failed answer first undoes NOUI_On and then goes to OrTop with
        // its status. After a success NOUI_On stays in force until Leave ends it.
        static Action<enStatusCode> OnOk(Action next) => status =>
        {
            if (status != enStatusCode.OK)
                AppLoading.NOUI_Off();
            OrTop(next)(status);
        };

        static void SendPushToken()
        {
            // The token is sent only if it has changed; both ways lead on to AskForHome.
            if (pushManager.getTokenChange())
                SysRequestPlayer.setToken(pushManager.getLocalToken()!, OnOk(AskForHome));
            else
                AskForHome();
        }

        static void AskForHome()
        {
            StaticMenu.Instance?.FooterBadgeCheckScout();
            SysRequestMypage.Mypage(OnOk(Leave));
            // Called as soon as the request is sent, without waiting for the answer that triggers
            // Leave.
            AppSceneTitle.OnScreen();
        }

        static void Leave()
        {
            // The login bonus is checked only here, after the home request has been answered. It
            // also decides which screen comes next.
            if (SysRequest.IsLoginBonus())
                Store("Mypage_Information_Key", "");
            AppLoading.NOUI_Off();
            AppSceneManager.Next(SysRequest.IsLoginBonus() ? Title_LoginBonus : Mypage_Top);
        }
    }

    /// <summary>
    /// Reached from the end of the animation or from a tap that skips it. Clearing Proc.Func makes
    /// the title idle, and the back button gets its delegate only now.
    /// </summary>
    protected virtual void onEndInAnime()
    {
        AppSceneTitle.OnAnimeFinish();
        m_animeMain.Move("On");
        Proc.Func = null;
        setAppKill();
    }

    protected virtual void onScreen()
    {
        // One tap has one effect: during the entrance it only ends the entrance, and the next one
        // leaves the title. In any other procedure taps are ignored.
        if (IsEntering)
            onEndInAnime();
        else if (IsIdle)
            onScreenTouchScreen();
    }

    protected virtual void onScreenTouchScreen()
    {
        // Comes before all other checks, so with a flag set nobody gets further. Players whose
        // information is still required see the end-of-service text, the others the refund page.
        if (m_RefundDialogFlag != 0)
        {
            (AppUser.IsRequiredPlayerInfo ? finishDialog() : refundDialog()).In();
            return;
        }
        if (!CheckDevice())
            return;
        // Registration comes first, then a finished tutorial, then the prologue. Only a player
        // past the prologue step resumes through NextScene.
        if (AppUser.IsRequiredPlayerInfo)
            ShowTerms();
        else if (SysUser.TutorialClear)
            GoMypage();
        else if (SysRequestTutorial.GetMainTutorialID() <= (int)Step.Title_Prologue_1)
            AskAboutPrologue();
        else
            AppSceneTitle.Instance!.NextScene?.Invoke();
    }

    private static void Store(string key, string value)
    {
        AppSaveDataManager.SetString(key, value);
        AppSaveDataManager.Save();
    }

    /// <summary>The device id is the player's only key: nothing is begun with one that could be lost.</summary>
    private static bool CheckDevice()
    {
        if (AppSaveDataManager.CheckUUID())
            return true;
        AppSceneTitle.OpenDialogError(SysString.Error, SysString.GetD_Error(FixedStringAppStringD_Error.ID.Error_066), null);
        return false;
    }

    /// <summary>
    /// Goes straight on when both saved values match the current ones. A change in either, say only
    /// the tracking flag, sends both again.
    /// </summary>
    private static void GetAdID(Action next)
    {
        if (AppSaveDataManager.GetString(AdvertisingKey, "00000000-0000-0000-0000-000000000001") == Attribution.AdvertisingId
            && AppSaveDataManager.GetString(TrackingKey, "2") == $"{Attribution.TrackingFlag}")
        {
            next();
            return;
        }
        SendAdID(() =>
        {
            App.Log("GetAdID OK");
            next();
        });
    }

    /// <summary>
    /// The tutorial step is read only after these requests, since nextTutorial runs last in the
    /// chain.
    /// </summary>
    private static void beforNextTutorialRequest() =>
        SysRequestOfferwall.getApplovinList(() => SysRequestTutorial.TitleRequest(OrTop(() => GetAdID(nextTutorial))));

    /// <summary>Goes to where the player's step of the tutorial begins.</summary>
    private static void nextTutorial()
    {
        StaticMenu.Instance?.FooterBadgeCheckScout();
        KeyValuePair<string, object?>[] lesson = [new("program_id", TutorialProgram), new("lesson_id", TutorialLesson)];
        var step = SysRequestTutorial.GetMainTutorialID();
        switch ((Step)step)
        {
            case Step.LessonMain:
                // The lesson is resumed on the server before the scene changes, and
                // lessonReturnFlag is added to the usual two arguments.
                SysRequestLesson.Resume(TutorialProgram, TutorialLesson, OrTop(() =>
                    AppSceneManager.Next(Acting_Lesson_Game, [.. lesson, new("lessonReturnFlag", true)])));
                break;
            case Step.LessonUnitSel_Navi:
                AppSceneManager.Next(Acting_Lesson_Top, lesson);
                break;
            case Step.Title_Prologue_1:
                AppBgmManager.PlayStop();
                // With the movie already on the device the flag is 2 and the story starts. Without
                // it the flag is 1 and the movie screen comes first.
                var hasMovie = AppResourceManager.IsDownloaded(AppSceneMovie.MoviePath);
                AppGlobalManager.SetInt(AppSceneTitle.KEY_IsTutorialMovie, hasMovie ? 2 : 1);
                AppSceneManager.Next(hasMovie ? Story_Game : Title_Movie_Game);
                break;
            // Any other step is mapped to its screen by the tutorial manager.
            default:
                AppSceneManager.Next(AppScreen.GetScreen(TutorialMainManager.GetScreenId(step)));
                break;
        }
    }

    /// <summary>
    /// CanInDialog is asked at each press of the back button, not when the delegate is set.
    /// </summary>
    private static void setAppKill() => AppAndroidBackManager.SetDelegate(() =>
    {
        if (AppAndroidBackManager.CanInDialog())
            AppAndroidBackManager.InAppKillDialog();
    });

    private void setUserId()
    {
        // The id is shown only to players whose information is complete; for the others there is
        // nothing to write.
        m_labelID.Object.SetActive(!AppUser.IsRequiredPlayerInfo);
        if (!AppUser.IsRequiredPlayerInfo)
            m_labelID.Fill($"{SysUser.Instance.public_id}"); // no amount: its digits stand together
    }

    private void ShowTerms() => TitleDialog.Show(m_dialogPolicy, TitleUserPolicyMain.CreateIn, dialog => m_dialogPolicy = dialog);

    private void AskAboutPrologue()
    {
        // Who left between the registration and its last request is a step behind, where there is no screen.
        SysUser.Instance.main_tutorial_id = (int)Step.Title_Prologue_1;
        TitleDialog.Show(m_dialogPrologue, TitleDialogPrologueSkip.CreateIn, dialog => m_dialogPrologue = dialog);
    }

    /// <summary>
    /// Built at the first call and kept, so the button callback finds the field filled when it is
    /// tapped.
    /// </summary>
    private UIDialog finishDialog() => m_finishDialog ??= UIDialogManager.CreateSimple(
        UIDialog.Window.Large, UIDialog.Icon.Info, "Information", EndOfService, UIDialog.Button.L_Mi, null, null,
        SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Cancel), _ => m_finishDialog!.Out(), null, null, App.UI.Fore,
        AppSceneTitle.TagName);

    private UIDialog refundDialog() =>
        m_RefundDialog ??= UIDialogManager.CreateWebView(null, AppWebViewManager.webViewType.refund, AppSceneTitle.TagName);
}
