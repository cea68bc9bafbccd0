using System.Collections;
using TovarLib;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

/// <summary>
/// Plays a lesson from its opening to the last tap on its result. Somebody steps forward, the notebook turns its page, and what
/// the server made of the turn is written there line by line. This file sets the screen up and opens the lesson.
/// </summary>
public sealed partial class LessonMain : MonoAutoHierarchy
{
    /// <summary>From this rank on, a lesson brings experience for the story, too.</summary>
    public const int StoryExpRank = 55;

    private const string Tag = AppSceneLesson.TagName;
    private const float FadeStep = 0.05f;

    [Part("Title")] private SceneObject ctrlTitleAnimation = null!;
    [Part("Info")] private SceneObject ctrlInfoAnimation = null!;
    [Part("Fever")] private SceneObject ctrlCutinAnimation = null!;
    [Part("Start")] private SceneObject ctrlStartAnimation = null!;
    [Part("Speech")] private SceneObject ctrlBallonAnimation = null!;
    [Part("HouseLights")] private SceneObject m_houseLights = null!;
    [Part("Title/Label_Title")] private Label ctrlTitleLabelTitle = null!;
    [Part("Start/Label_Title")] private Label ctrlStartLabelTitle = null!;
    [Part("Start/Label_Name")] private Label ctrlStartLabelName = null!;
    [Part("Start/Base")] private WidgetColorContainer ctrlStartBaseColor = null!;
    [Part("Speech/Label_Balloon")] private Label ctrlBallonLabelText = null!;
    [Part("Speech/Base")] private Sprite ctrlBallonBaseColor = null!;
    private AppSceneLesson m_scene = null!;
    private bool _ballonAnimationFlag;

    /// <summary>The position of whoever is on stage.</summary>
    private int _sileInChrNumber;

    public LessonMain() => IsResting = true;

    public enum MissionType
    {
        ActorsHigh = 1,
        MultipleGroup,
        SelectCharacter,
        ClearCount,
    }

    private static Api.Lesson.Resume.Response.Main Resumed => AppSceneLesson.LessonResume!.body!;

    private static Api.Lesson.Step.Response.Main Turn => AppSceneLesson.LessonStep!.body!;

    private static UStatusObject Status => SysUser.Instance.u_status!;

    private LessonPlan Plan => m_scene.Plan;

    private TouchScreen Prompt => m_scene.touchScreen.GetComponent<TouchScreen>()!;

    private LessonCharacter? OnStage => Cast.LastOrDefault(character => character.positionNumber == _sileInChrNumber);

    private IEnumerable<LessonCharacter> Cast => [.. m_scene.partnerSpriteDecalList, .. m_scene.unitChrSpriteDecalList];

    private bool m_partnerFlag => OnStage is AppSceneLesson.partnerSpriteDecal;

    public static string endStringRemove(string text, int n) => LessonSprites.endStringRemove(text, n);

    public static string getGraffitiPath(int number) => $"Img/Graffiti/Graffiti_{number:00}.png";

    /// <summary>Not on waking: the scene gathers the cast after it has made this part.</summary>
    protected override void Begin()
    {
        if (AppSceneLesson.Instance is not { } scene)
            return;
        m_scene = scene;
        lessonInit();
    }

    private static string Text(TextId id, object? value = null) => SysString.Format(SysString.GetLessonMain(id), value);

    private void Sound(string cue) => m_scene.lessonSeCueSheet.OrNone()?.playSe(cue);

    // Setting up -------------------------------------------------------------------------------------------------------

    private void lessonInit()
    {
        AppIdleTimerDisabled.On();
        if (Plan is { RunningOuting: { } outing, Spot: { } spot })
            OutingMapUtil.SaveSelectedSpot(outing.event_id, spot.spot_id);
        var isEvent = Plan.ProgramType is >= Sys.ProgramType.EventSeason and <= Sys.ProgramType.EventOuting
            or Sys.ProgramType.EventAnniv2nd;
        ctrlTitleLabelTitle.Write(Text(isEvent ? TextId.Lsm_Title02 : TextId.Lsm_Title01));
        _lessonEndValue = Plan.Row.max_lesson_count;
        ctrlStartLabelName.Fill(SysString.GetCommon(FixedStringAppStringCmn.ID.Lesson), Plan.Name);
        ctrlStartLabelTitle.Write(Text(TextId.Lsm_Start));
        ctrlStartBaseColor.ApplyColorIndex = 0;
        eventPerformanceCheck();
        SetUpControls();

        _mastery = m_scene.userProgramLessonObject?.learning ?? 0;
        (_myTensionValue, _feverTurns) = (Status.tension, Status.remaining_actorshigh);
        ctrlMemoLabelText[0].Text = Text(TextId.Lsm_Memo_Start);
        if (m_scene.lessonReturnFlag)
            resumeSetUp();
        lessonUIGaugeInit();
        SetLessonChrNumber();
        Run(m_scene.lessonReturnFlag ? lessonStartAnimation() : lessonInitAnimation());
    }

    private void resumeSetUp()
    {
        var left = Resumed;
        (_eventSceneType, var greeting) = left switch
        {
            { lesson_adv_flag: 1, lesson_adv_event_info: not null } => (EventSceneNextType.kLessonAdv, TextId.Lsm_Message021),
            { special_lesson_adv_flag: 1, special_lesson_adv_event_info: not null } => (EventSceneNextType.kSpecialLessonAdv,
                Plan.RunningOuting is null ? TextId.Lsm_Message022 : TextId.Lsm_Message027),
            _ => (EventSceneNextType.kNone, TextId.Lsm_Message020),
        };
        ctrlMemoLabelText[0].Text = Text(greeting);
        if (left.next_lesson_count == 0)
            return;
        (_dropCardCount, _dropItemCount) = (left.drop_card_count, left.drop_item_count);
        (_myRestLessonValue, _mastery) = (left.next_lesson_count - 1, left.learning);
        (_myTensionValue, _feverTurns) = (left.tension, left.remaining_actorshigh);
    }

    /// <summary>Where there are several teachers, any of them may open the lesson.</summary>
    private void SetLessonChrNumber()
    {
        var partners = m_scene.partnerSpriteDecalList;
        if ((Plan.HasTwoTeachers || Plan.Type == Sys.ProgramType.EventOuting) && partners.Count > 0)
            _sileInChrNumber = partners[AppRandom.Shared.Next(partners.Count)].positionNumber;
    }

    // The opening ------------------------------------------------------------------------------------------------------

    private IEnumerator lessonInitAnimation()
    {
        m_houseLights.Move("Up");
        yield return Wait.Seconds(2);
        foreach (var member in m_scene.unitChrSpriteDecalList)
            ctrlStartAnimation.Part<Picture>($"Img_Pupil_{member.positionNumber}").Texture = member.texture;
        ctrlStartAnimation.Move("In");
        Sound("se_Lesson09");
        yield return Wait.Seconds(1);
        ctrlStartAnimation.Move("Out");
        yield return Wait.Seconds(1);
        Run(lessonStartAnimation());
    }

    private IEnumerator lessonStartAnimation()
    {
        var isResumed = m_scene.lessonReturnFlag;
        MovePanels("In");
        BringOnStage(() =>
        {
            if (isResumed)
                return;
            WriteBalloon(OnStage?.LessonStartWord);
            if (SysUser.TutorialClear)
                Speak("lesson04");
            else if (TutorialMainManager.Instance is { } guide)
                guide.InNavi(TutorialMainDef.ID.LessonMain, inNaviDelegate);
            else
                inNaviDelegate();
        });
        if (SysUser.TutorialClear || isResumed)
            Run(lessonMainLoop());
        yield return null;
    }

    private void inNaviDelegate()
    {
        TutorialMainManager.Instance?.OffFilter();
        Speak("lesson04", () => Run(lessonMainLoop()));
    }

    private void MovePanels(string state)
    {
        ctrlTitleAnimation.Move(state);
        ctrlInfoAnimation.Move(state);
        ctrlMemoAnimation.Move(state);
    }

    // Who is on stage --------------------------------------------------------------------------------------------------

    private IEnumerator charactorSlideIn()
    {
        yield return Wait.For(BringOnStage);
        if (OnStage is { } character)
            WriteBalloon(character.AnySlideInWord());
        yield return Wait.For(done => Speak($"lesson0{AppRandom.Shared.Next(1, 4)}", done));
        yield return null;
    }

    private void BringOnStage(Action arrived)
    {
        Sound("se_Lesson06");
        LessonChr.instance.lessonChr.Texture = OnStage?.texture;
        m_scene.lessonChr.Move("In", arrived);
    }

    /// <summary>Partners and members have balloons of their own colours.</summary>
    private void WriteBalloon(string? line)
    {
        ctrlBallonBaseColor.ShowVariant(m_partnerFlag ? 1 : 2);
        ctrlBallonLabelText.GetComponent<UILabelColorContainer>()!.ApplyColorIndex = m_partnerFlag ? 0 : 1;
        ctrlBallonLabelText.Text = line ?? "";
    }

    private void Speak(string cue, Action? spoken = null) => ctrlBallonAnimation.Move("In", () =>
    {
        _ballonAnimationFlag = true;
        OnStage?.appCueSheet.OrNone()?.playVoice(cue);
        spoken?.Invoke();
    });

    private void HideBalloon()
    {
        if (_ballonAnimationFlag)
            ctrlBallonAnimation.Move("Out");
        _ballonAnimationFlag = false;
    }

    private static IEnumerator gameObjectUISpriteFadeIn(Widget sprite)
    {
        while (sprite.Alpha < 1)
        {
            sprite.Alpha = Math.Min(1, sprite.Alpha + FadeStep);
            yield return null;
        }
    }

    private static IEnumerator gameObjectUISpriteFadeOut(Widget sprite)
    {
        while (sprite.Alpha > 0)
        {
            sprite.Alpha = Math.Max(0, sprite.Alpha - FadeStep);
            yield return null;
        }
        yield return null;
    }

    // Leaving ----------------------------------------------------------------------------------------------------------

    private void Leave(AppScreen.ScreenType screen, params KeyValuePair<string, object?>[] args)
    {
        stopBGM();
        removeSeVoice();
        AppSceneManager.Next(screen, args.Length == 0 ? null : args);
    }

    private static void stopBGM() => AppBgmManager.PlayStop();

    private void removeSeVoice()
    {
        AppCueSheetManager.removeCueSheet(SysSound.GetLessonSe().cueSheetName);
        AppCueSheetManager.removeCueSheet(SysSound.GeResultSe().cueSheetName);
        foreach (var character in Cast)
            AppCueSheetManager.removeCueSheet(character.charaVoice.cueSheetName);
    }
}
