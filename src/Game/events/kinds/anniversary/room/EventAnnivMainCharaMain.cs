/*
 * Loads the figure, feeds the timeline tables to the base class and moves the figure between floor
 * and stage. OnInit must run to its end before OnStart or a tap. Taps on the hanger or the floor
 * go through Reappear, which plays the leaving clip, changes place and dress, plays the coming
 * clip, and then hands the figure to the timelines of DressMotionCtrl. A change of step may take
 * the figure back without those clips.
 */
using System.Collections;
using Kind = K7.Game.AnnivMainMasterDataSet.kAnnivMainMasterType;
using Step = K7.Game.Anniv2ndStepPtDataSet.kAnniv2ndEventStep;

namespace K7.Game;

/// <summary>
/// The member in the anniversary's room, who potters about on the floor, or stands on the stage in a dress from the hanger.
/// In a bare room the usher stands in for them.
/// </summary>
public sealed class EventAnnivMainCharaMain : TimelineBaseManager<EventAnnivMainCharaMain>
{
    /// <summary>The one figure plays every part that a timeline can have.</summary>
    public const int Slots = 6;

    private const string m_kZurodTexturePath = "Img/SdChr/SdChr_041_001.png";
    private const string m_kStageWaitMotionPath =
        "ScriptableObject/AnnivMain/TimelineCustomAsset/000/Timeline_Anniv_Stage000_00.asset";
    private const string m_kArbeitAnimationControllerPath = "motion/small-act.motion";
    private const string PathFigure = "Prefab/3D/ShowMain/SdChr/SdChr01.prefab";
    private const string PathAngleFigure = "Prefab/3D/ShowMain/SdChr/SdChr00.prefab";
    /// <summary>
    /// Doubles as the sign that the figure is on the floor: m_dressNum is 0 there, and the number
    /// of the dress on the stage.
    /// </summary>
    private const int m_kFloorDressNum = 0;
    private const string m_kEffectFlashAnimName_In = "Flash_In";
    private const string m_kEffectFlashAnimName_Off = "Flash_Off";
    private const string m_kSdChrAngleAnimName_In = "Angle_Base_In";
    private const string m_kSdChrAngleAnimName_Out = "Angle_Base_Out";

    /// <summary>Nearer than a member, as there is nothing else to see.</summary>
    private static readonly Vector3 UsherPlace = new(-15, -109, 400);

    private readonly DressMotionCtrl m_dressMotionCtrl = new();
    private SceneObject m_sdChr = null!;
    private SceneObject m_linkSdChrFloor = null!;
    private SceneObject m_linkSdChrStage = null!;
    private CommonAnimatorObject? m_effFlash;
    private Animator m_animator = null!;
    private MotionSet? m_charaAngleAnimatorController;
    private List<AnnivMainMasterDataSet.ScriptableData> m_masterScriptableFloorMotionList = [];
    private bool m_isReturnImmediatelyFloor;
    private int m_dressNum;

    public static void Download(string tagName) => SysDownload.Download(
    [
        PathAngleFigure, PathFigure, m_kZurodTexturePath, m_kStageWaitMotionPath,
        PlayableDirectorHelperManager.PATH_DirectorPrefab, m_kArbeitAnimationControllerPath,
    ], tagName);

    public IEnumerator OnInit(
        Step currentStep, InnerTimelineData innerTimelineData, SceneObject linkOrnamentObj, SceneObject linkSdChrFloor,
        SceneObject linkSdChrStage, string tagName)
    {
        (m_linkSdChrFloor, m_linkSdChrStage) = (linkSdChrFloor, linkSdChrStage);
        m_sdChr = AppUIManager.CreateInstance(PathFigure, App.UI.D3D, tagName);
        // Comes before the branches below, as it fills the floor motion list that both of them
        // hand on.
        yield return timelineSetting(innerTimelineData, linkOrnamentObj, tagName);

        // Timelines take the figure's own motions away, so those for coming and going are kept from another.
        m_animator = AngleOf(m_sdChr);
        var donor = AppUIManager.CreateInstance(PathAngleFigure, App.UI.D3D, tagName);
        m_charaAngleAnimatorController = AngleOf(donor).MotionSet;
        donor.DestroyNow();
        yield return null;

        if (currentStep == Step.Step0)
        {
            changeParentLinkSdChr(m_linkSdChrFloor);
            // The link is moved and not the figure, since changeParentLinkSdChr sets the figure's
            // own place to zero.
            m_linkSdChrFloor.LocalPosition = UsherPlace;
            m_dressMotionCtrl.OnInitStep00(
                m_masterScriptableFloorMotionList, Object, m_sdChr, m_kZurodTexturePath, m_kArbeitAnimationControllerPath,
                tagName);
            // No stage or floor part is made here and m_effFlash stays null, so calls to them do
            // nothing.
            yield break;
        }
        m_effFlash = AppUIManager.CreateInstance(SysPath.Prefab._3D.AnnivMain.Effect.Path_Eff_Flash, m_linkSdChrStage, tagName)
            .GetComponent<CommonAnimatorObject>();
        m_effFlash?.Play(null, m_kEffectFlashAnimName_Off);
        changeParentLinkSdChr(m_linkSdChrStage);
        yield return m_dressMotionCtrl.OnInitStage(
            m_sdChr, innerTimelineData.motionCharaData, Object, m_kStageWaitMotionPath, tagName);
        // The floor comes second, so that the figure ends on the floor link, where OnStart begins
        // its pastimes.
        changeParentLinkSdChr(m_linkSdChrFloor);
        yield return m_dressMotionCtrl.OnInitFloor(m_masterScriptableFloorMotionList, Object, tagName);
        // Needs the stage part to be filled, since that holds the textures, the one for the floor
        // among them.
        m_dressMotionCtrl.SdChrChangeDress(m_kFloorDressNum);
    }

    public void OnStart() => m_dressMotionCtrl.OnStart();

    public void OnHangerTap(int dressNum)
    {
        // Another dress may be tapped while the figure is on the stage: it goes out, changes, and
        // comes in again at the same place.
        movementSdChrStage(dressNum);
        m_dressNum = dressNum;
    }

    public void OnStageTap()
    {
        if (m_dressNum != m_kFloorDressNum)
            m_dressMotionCtrl.StageDressMotionPlay(m_dressNum);
    }

    public void OnFloorTap()
    {
        if (m_dressNum != m_kFloorDressNum)
            movementSdChrFloor();
    }

    public void OnChangeStep(Step stepNum) => movementSdChrFloorImmediately(stepNum);

    /// <summary>Who has stood on the open stage leaves it when an earlier step closes its curtain.</summary>
    public void movementSdChrFloorImmediately(Step stepNum)
    {
        // Choosing a step past Step5 sets the flag. With dress 3 on the stage, going back to Step5
        // then clears it and puts the figure on the floor at once, without the clips. When
        // m_dressNum is 0 the flag stays set and nothing moves.
        if (stepNum > Step.Step5)
        {
            m_isReturnImmediatelyFloor = true;
        }
        else if (m_dressNum != m_kFloorDressNum && m_isReturnImmediatelyFloor)
        {
            m_isReturnImmediatelyFloor = false;
            m_dressMotionCtrl.StageMotionStop();
            StandOnFloor();
            m_dressMotionCtrl.FloorMotionPlay();
        }
    }

    private static Animator AngleOf(SceneObject figure) => figure.GetComponent<CharactorSdScript>()!.ctrlAngleAnimator!;

    private static IEnumerator setlinkOrnamentObj(AnnivMainMasterDataSet.TypeData props, SceneObject link, string tagName)
    {
        foreach (var prop in props.scriptableDataList)
        {
            var made = AppUIManager.CreateInstance(prop.resourcePath, link, tagName);
            if (prop.objectName != "")
                made.Name = prop.objectName;
            yield return null;
        }
    }

    private IEnumerator timelineSetting(InnerTimelineData data, SceneObject linkOrnamentObj, string tagName)
    {
        SetTagName(tagName);
        SetSdChrObject([.. Enumerable.Repeat(m_sdChr, Slots)]);
        yield return null;
        if (data.messageDataFile is { } lines)
            AddMessageData(lines);
        if (data.messageInfoFile is { } balloons)
            AddMessageInfoData(balloons);
        yield return null;
        if (data.soundFile is { } sounds)
            AddSoundData(sounds, new PerformanceTimelineCriSound());
        yield return null;
        // The id is repeated to match the six slots given to SetSdChrObject, so that a voice on
        // any slot is this member's.
        if (data.voiceFile is { } voices)
            AddVoiceData([.. Enumerable.Repeat(data.motionCharaData.charaId, Slots)], voices, new PerformanceTimelineCriVoice());
        if (data.emoIconFile is { } icons)
            AddEmoIconData(icons);
        yield return null;
        foreach (var entry in data.masterDataSet.typeDataList)
        {
            // A later list of this kind replaces an earlier one. With none, the field keeps its
            // empty list and no pastime plays.
            if (entry.type == Kind.TimelineFloorList)
                m_masterScriptableFloorMotionList = entry.scriptableDataList;
            else if (entry.type == Kind.Link_Obj)
                yield return setlinkOrnamentObj(entry, linkOrnamentObj, tagName);
        }
    }

    private void movementSdChrStage(int dressNum)
    {
        m_effFlash?.Play(null, m_kEffectFlashAnimName_Off);
        // A stroll turns the figure by the animator that is to take it away.
        m_dressMotionCtrl.FloorMotionHold();
        Reappear(m_dressMotionCtrl.StageWaitMotionPlay, meanwhile: () =>
        {
            // Rewinding applies the first frame of the floor timeline, so it comes before the new
            // parent resets the figure's place. The dress changes here too, while the figure is
            // out.
            m_dressMotionCtrl.FloorMotionStop();
            changeParentLinkSdChr(m_linkSdChrStage);
            m_dressMotionCtrl.SdChrChangeDress(dressNum);
            m_effFlash?.Play(null, m_kEffectFlashAnimName_In);
        });
    }

    private void movementSdChrFloor() => Reappear(m_dressMotionCtrl.FloorMotionPlay, meanwhile: StandOnFloor);

    /// <summary>
    /// The figure goes out where it is, comes in where it was put meanwhile, and is left to the timelines again.
    /// </summary>
    private void Reappear(Action then, Action meanwhile)
    {
        // The angle animator needs its MotionSet back for the two clips. The stage motion is
        // stopped before they play, or both would move the figure at once.
        m_animator.MotionSet = m_charaAngleAnimatorController;
        m_dressMotionCtrl.StageMotionStop();
        animHelper(m_kSdChrAngleAnimName_Out, () =>
        {
            meanwhile();
            AppSceneEventAnnivMain.Instance?.ResetNextEffectSeSeek();
            animHelper(m_kSdChrAngleAnimName_In, () =>
            {
                // Clearing the set gives the animator back to the timelines, so it comes before
                // then(), which starts one.
                m_animator.MotionSet = null;
                then();
            });
        });
    }

    private void animHelper(string clipName, Action animFinish)
    {
        // An inactive figure would not show the clip, so it is switched on before the clip plays.
        if (clipName == m_kSdChrAngleAnimName_In)
            m_sdChr.SetActive(true);
        AnimatorHelper.Get(m_animator)!.PlayBlocking(clipName, _ => animFinish());
    }

    /// <summary>
    /// Shared by the slow way back and the immediate one, so that place, m_dressNum and texture
    /// change together. Both stop the stage motion before they call it.
    /// </summary>
    private void StandOnFloor()
    {
        changeParentLinkSdChr(m_linkSdChrFloor);
        m_dressNum = m_kFloorDressNum;
        m_dressMotionCtrl.SdChrChangeDress(m_kFloorDressNum);
    }

    private void changeParentLinkSdChr(SceneObject link)
    {
        // The local values are set after SetParent, so that they count from the new link and the
        // figure stands exactly on it.
        m_sdChr.SetParent(link);
        (m_sdChr.LocalPosition, m_sdChr.LocalRotation, m_sdChr.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    /// <summary>What the scene has fetched for the timelines. Any of the tables may be missing.</summary>
    public sealed class InnerTimelineData
    {
        /// <summary>
        /// The two data sets start empty and are read without a null check. A null among the tables
        /// makes timelineSetting skip that table.
        /// </summary>
        public AnnivMainMasterDataSet masterDataSet = new();
        public AnnivMainMotionDataSet.CharaData motionCharaData = new();
        public TimelineSoundScriptableObject? soundFile;
        public TimelineVoiceScriptableObject? voiceFile;
        public TimelineMessageInfoScriptableObject? messageInfoFile;
        public TimelineMessageDataScriptableObject? messageDataFile;
        public TimelineEmoIconScriptableObject? emoIconFile;
    }
}
