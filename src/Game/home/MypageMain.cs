/*
 * Drives the home screen from its entry to its exit. Initialize wires the character, balloon,
 * banners and buttons and ends in startAnimation, which hands on to Welcome to choose between
 * tutorial, help and notices. autoLooping counts frame times for the two strips and the balloon,
 * and the callbacks wired in Initialize zero those counts, so that an automatic change waits its
 * full time after another one. Every exit here goes through SetBeginDelegate, which stops the loop
 * and runs its action once the character is out.
 */
using System.Collections;
using K7.Engine.Input;
using TovarLib;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// Runs the home screen. It comes in, lets the tutorial, the help or the day's notices have their say, and then turns its
/// banners and has the favourite talk until the player leaves.
/// </summary>
public sealed partial class MypageMain : MonoAutoHierarchy
{
    /// <summary>The places at which videos are offered.</summary>
    public const int MypageApplovinId = 1, MissionApplovinId = 2, LPApplovinId = 3, SPApplovinId = 4, StoryApplovinId = 5;

    /// <summary>
    /// In seconds; IsDue compares the summed frame times with them.
    /// </summary>
    private const float m_bannerAutoScrollTime = 5, m_subbannerAutoScrollTime = 3, m_ballonAutoChangeTime = 20;
    private const string Tag = AppSceneMypage.TagName;
    /// <summary>
    /// ReportTutorial moves the player from the first step to the second before the farewell is
    /// played. Who comes home with the second step already set gets the farewell without the guide.
    /// </summary>
    private const int TutorialAtHome = 18, TutorialFarewell = 19;

    [Authored] private Animator m_ctrlPartsLAnimation = null!;
    [Authored] private Animator m_ctrlPartsRAnimation = null!;
    [Authored] private Animator m_popInfoAnimation = null!;
    [Authored] private Label m_popLabelInfo = null!;
    [Authored] private WidgetColorContainer m_popLabelBase = null!;
    [Part] private MypageCharacter m_mypageCharacter = null!;
    [Part] private MypageBalloon m_mypageBalloon = null!;
    [Part] private MypageChangeBtn m_mypageChangeBtn = null!;
    [Part] private MypageMainBanner m_mypageMainBanner = null!;
    [Part] private MypageSubBanner m_mypageSubBanner = null!;

    private UMypageAnnounceObject? _mypageAnnounce;
    /// <summary>
    /// Keeps autoLooping alive; SetBeginDelegate clears it, and the loop ends at its next check.
    /// </summary>
    private bool m_autoFlag;
    private bool m_isLeaving;
    private float m_bannerAutoScrollCount, m_subbannerAutoScrollCount, m_ballonAutoChangeTimeCount;

    public MypageMain() => IsResting = true;

    private static AppSceneMypage Scene => AppSceneMypage.Instance!;

    // Looked up once, as the tag is written at every turn of its banner.
    private string TextEnded => field ??= SysString.GetCommon(FixedStringAppStringCmn.ID.Finish);

    private string TextNowOn => field ??= SysString.GetCommon(FixedStringAppStringCmn.ID.InSession);

    /// <summary>Whether the device's screen has a notch where the left buttons stand.</summary>
    public static bool Flag_ExternScreen() => PluginManager.DeviceModel is "Huawei Mate 20 Pro" or "Google Pixel 3 XL";

    public void Initialize()
    {
        _mypageAnnounce = SysUser.Instance.u_mypage_announce;
        // Has to come before selectCharaNumber is read for the character below.
        Scene.RestoreSelection();
        m_mypageCharacter.Initialize(Scene.selectCharaNumber, () =>
        {
            m_mypageBalloon.TapChangeMessage(Scene.selectCharaNumber);
            // Gives the new message its full 20 seconds before the loop changes it.
            m_ballonAutoChangeTimeCount = 0;
        });
        m_mypageChangeBtn.Initialize(ChangeCharacter);
        m_mypageMainBanner.Initialize(() => Follow(m_mypageMainBanner, 0, Tag), () => m_bannerAutoScrollCount = 0);
        // The empty tag matters: for an InfoView link TapBannerSceneNext then opens its own web
        // view, whereas the Tag passed by the large strip leads to the information dialog.
        m_mypageSubBanner.Initialize(() => Follow(m_mypageSubBanner, m_mypageSubBanner.GetBannerEventId(), ""), () =>
        {
            m_subbannerAutoScrollCount = 0;
            subBannerPopState();
        });

        var menu = StaticMenu.Instance!;
        // The menu's own Finish is held back until the home screen has gone out.
        menu.SetBeginDelegate(() => SetBeginDelegate(menu.Finish));
        menu.SetPageTop(null);
        SetUpButtons();
        setBlogDelegate();

        // With IsReview the entry isn't started here but handed to the request as its callback.
        if (AppUser.IsReview)
            SysRequestAnnounce.ReviewTutorialnnounceDown(MypageDialogManager.OnceCleared(startAnimation));
        else
            startAnimation();
    }

    /// <summary>The exit. Whatever leads away from home is handed to it, and runs when the screen has gone out.</summary>
    public void SetBeginDelegate(Action? finishDel)
    {
        AppUICollider.UntilNextScreen(this);
        (m_autoFlag, m_isLeaving) = (false, true);
        if (AppUser.IsReview)
            TutorialMainManager.Instance?.OffFilter();
        m_ctrlPartsLAnimation.Move("Out");
        m_ctrlPartsRAnimation.Move("Out");
        // The tag may not be in, as a banner without a pop type never brings it, so only a visible
        // one is sent out.
        if (m_popInfoAnimation.CurrentName == "In")
            m_popInfoAnimation.Move("Out");
        m_mypageMainBanner.Out(null);
        m_mypageChangeBtn.Out(null);
        m_mypageBalloon.Out(null);
        // Only the character's exit carries the continuation; the other parts go out alongside and
        // nobody waits for them. The voice cue sheet is removed before finishDel runs, and
        // finishDel may be null.
        m_mypageCharacter.Out(() =>
        {
            MypageVoiceManager.Instance?.RemoveCueSheet();
            finishDel?.Invoke();
        });
    }

    /// <summary>Has the tag on the small banner tell whether that banner's event is on.</summary>
    public void subBannerPopState()
    {
        // The banner's own type is just the fallback. If its event is in the master data,
        // event_ed_flag decides: nonzero means Close, 0 means Open.
        var pop = m_mypageSubBanner.GetPopType();
        if (SysMaster.GetEventObjectPassEventId(m_mypageSubBanner.GetBannerEventId()) is { } shown)
            pop = shown.event_ed_flag != 0 ? AppSceneMypage.PopType.Close : AppSceneMypage.PopType.Open;
        // Guards both moves, so going from one banner with a tag to another changes only text and
        // colour, and going from one without to another without does nothing.
        var isShown = m_popInfoAnimation.CurrentName == "In";
        if (pop == AppSceneMypage.PopType.None)
        {
            if (isShown)
                m_popInfoAnimation.Move("Out");
            return;
        }
        var isOver = pop == AppSceneMypage.PopType.Close;
        m_popLabelInfo.Write(isOver ? TextEnded : TextNowOn);
        m_popLabelBase.ApplyColorIndex = isOver ? 1 : 0;
        if (!isShown)
            m_popInfoAnimation.Move("In");
    }

    /// <summary>
    /// Run only one at a time: two loops would add to the same counts and halve the waiting times.
    /// </summary>
    public IEnumerator autoLooping()
    {
        m_autoFlag = true;
        while (m_autoFlag)
        {
            // A strip that the player holds isn't pulled from their hand.
            if (IsDue(ref m_bannerAutoScrollCount, m_bannerAutoScrollTime) && !m_mypageMainBanner.IsHeld)
                m_mypageMainBanner.Auto();
            // IsDue stands first and zeroes its count even if the strip is held. A held strip
            // therefore misses its turn and waits another full period, instead of jumping as soon
            // as it is let go.
            if (IsDue(ref m_subbannerAutoScrollCount, m_subbannerAutoScrollTime) && !m_mypageSubBanner.IsHeld)
                m_mypageSubBanner.Auto();
            if (IsDue(ref m_ballonAutoChangeTimeCount, m_ballonAutoChangeTime))
                m_mypageBalloon.Auto();
            ShowPresents();
            yield return null;
        }
        yield return null;
    }

    protected override void Wake()
    {
        if (!Flag_ExternScreen())
            return;
        // The shift is added to the parent's position, so a second run would move the buttons 88
        // instead of 44.
        foreach (var button in (ReadOnlySpan<BoxCollider>)[m_btnMessage, m_btnPresent])
            button.Object.Parent!.LocalPosition += new Vector3(44, 0, 0);
    }

    /// <summary>
    /// Adds this frame's time and says true once the limit is exceeded; reaching it exactly isn't
    /// enough. With a limit of 3, a count of 2.75 plus a frame of 0.5 gives true, and counting
    /// restarts at 0, not at 0.25.
    /// </summary>
    private static bool IsDue(ref float count, float seconds)
    {
        count += AppTime.deltaTime;
        if (count <= seconds)
            return false;
        count = 0;
        return true;
    }

    private void LeaveFor(ScreenType screen) => SetBeginDelegate(() => AppSceneManager.Next(screen));

    /// <summary>
    /// Hands over the fields of the banner in the middle, with SetBeginDelegate as the exit. For
    /// links to screens the exit is only called when the target is valid, so a dead link leaves
    /// home running.
    /// </summary>
    private void Follow(MypageBannerBase strip, int eventId, string tagName) => strip.TapBannerSceneNext(
        strip.GetTapBannerTransitionType(), strip.GetTapBannerTransitionLink(), strip.GetTapBannerUrl(), strip.GetTapBannerID(),
        SetBeginDelegate, eventId, null, tagName);

    /// <summary>
    /// The character's animation decides when each callback runs. Zeroing the count as the balloon
    /// goes out keeps the loop from changing its message in the middle of the switch.
    /// </summary>
    private void ChangeCharacter() => m_mypageCharacter.chrChangeAnimation(
        Scene.selectCharaNumber,
        action: () => m_mypageChangeBtn.Enable(true),
        ballonInAction: () => m_mypageBalloon.ChangeCharacter(Scene.selectCharaNumber),
        ballonOutAction: () =>
        {
            m_mypageBalloon.Out(null);
            m_ballonAutoChangeTimeCount = 0;
        });

    private void startAnimation()
    {
        subBannerPopState();
        m_ctrlPartsRAnimation.Move("In");
        m_ctrlPartsLAnimation.Move("In");
        m_mypageMainBanner.In(null);
        m_mypageChangeBtn.In(null);
        AppUICollider.While(this, m_mypageCharacter.In, Welcome);
    }

    /// <summary>
    /// Just one branch runs, and main tutorial steps win over the sub help. The help gets
    /// myPageStartInformation as its continuation, so the notices follow it; otherwise they come
    /// directly, unless IsReview leads to the guide and its footer cursor.
    /// </summary>
    private void Welcome()
    {
        var (step, guide) = (SysRequestTutorial.GetMainTutorialID(), TutorialMainManager.Instance);
        if (step == TutorialFarewell)
            EndTutorial();
        else if (step == TutorialAtHome)
            guide!.InNavi(step, () => Scene.subManager!.In(ReportTutorial));
        else if (SysRequestTutorial.IsSub(TutorialSubDef.ScreenType.MyPage))
            Scene.subManager!.In(myPageStartInformation);
        else if (!AppUser.IsReview)
            myPageStartInformation();
        else
            guide!.InNavi(TutorialMainDef.ID.Review_Mypage_1, () => guide.InCursor(TutorialMainDef.CursorType.FooterActing));
    }

    /// <summary>
    /// EndTutorial is passed on through OrTop as the continuation of the request, not called here.
    /// </summary>
    private void ReportTutorial() =>
        SysRequestTutorial.SetMainTutorialID(TutorialFarewell, DialogNetworkError.OrTop(EndTutorial));

    /// <summary>Wick's farewell and two dialogs. Then the game starts anew, with all that is open now.</summary>
    private void EndTutorial() => TutorialMainManager.Instance!.InNavi(TutorialFarewell, () =>
        Dialogs.CreateTutorialSecondDialog(() => Dialogs.CreateTutorialSecondFinishDialog(() =>
        {
            // JumpTop waits for the exit, while the two calls below run at once. SetBeginDelegate
            // turns the filter off only with IsReview, hence the separate call.
            SetBeginDelegate(AppSceneManager.JumpTop);
            TutorialMainManager.Instance?.OffFilter();
            Pelora.Common.AdUtility.TrackEndTutorial();
        })));
}
