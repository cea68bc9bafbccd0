/*
 * Plays the figure's motions through parts that the Init calls create: the usher's part in a bare
 * room, or else the stage and floor parts. Calls to a part that was not made fall through the null
 * checks. The floor part starts another random timeline when one ends, while the stage part falls
 * back to its waiting loop. Floor and stage each keep one current DirectorCtrl, and a pause
 * reported by their timelines is passed on to that one.
 */
using System.Collections;
using K7.Engine.Graphics;
using FloorList = System.Collections.Generic.IReadOnlyList<K7.Game.AnnivMainMasterDataSet.ScriptableData>;

namespace K7.Game;

/// <summary>Dresses the small figure in the anniversary's room and plays what it does there, each thing a timeline.</summary>
public sealed class DressMotionCtrl
{
    private FloorLoopMotionCtrl? m_floorLoopMotionCtrl;
    private StageDressMotionCtrls? m_stageDressMotionCtrls;
    /// <summary>
    /// Stays null unless OnInitStep00 ran, and OnStart picks its branch by that.
    /// </summary>
    private Step00DressMotionCtrl? m_step00DressMotionCtrl;

    /// <summary>
    /// The field is set at the call, but the list fills only as the caller runs the enumerator. A
    /// random pick before its end draws from the timelines made so far.
    /// </summary>
    public IEnumerator OnInitFloor(FloorList masterScriptableDataList, SceneObject directorObjParent, string tagName) =>
        (m_floorLoopMotionCtrl = new()).OnInit(masterScriptableDataList, directorObjParent, tagName);

    public IEnumerator OnInitStage(
        SceneObject sdChrObj, AnnivMainMotionDataSet.CharaData motionCharaData, SceneObject directorObjParent,
        string stageWaitMotionPath, string tagName) => (m_stageDressMotionCtrls = new(sdChrObj))
        .CreateStageMotionDress(motionCharaData, directorObjParent, stageWaitMotionPath, tagName);

    public void OnInitStep00(
        FloorList masterScriptableDataList, SceneObject directorObjParent, SceneObject sdChrObj, string zurodTexturePath,
        string arbeitAnimationControllerPath, string tagName) => (m_step00DressMotionCtrl = new(sdChrObj))
        .OnInit(masterScriptableDataList, directorObjParent, zurodTexturePath, arbeitAnimationControllerPath, tagName);

    public void OnStart()
    {
        if (m_step00DressMotionCtrl is null)
            FloorMotionPlay();
        else
            m_step00DressMotionCtrl.OnStart();
    }

    public void FloorMotionPlay() => m_floorLoopMotionCtrl?.PlayRandom();

    /// <summary>The figure stays where it is, until its motion is stopped.</summary>
    public void FloorMotionHold() => m_floorLoopMotionCtrl?.MotionHold();

    public void FloorMotionStop() => m_floorLoopMotionCtrl?.MotionStop();

    public void SdChrChangeDress(int dressNum) => m_stageDressMotionCtrls?.ChangeDress(dressNum);

    public void StageDressMotionPlay(int dressNum) => m_stageDressMotionCtrls?.MotionPlay(dressNum);

    public void StageMotionPlay(int dressNum) => StageDressMotionPlay(dressNum);

    public void StageMotionStop() => m_stageDressMotionCtrls?.MotionStop();

    public void StageWaitMotionPlay() => m_stageDressMotionCtrls?.WaitMotionPlay();

    /// <summary>The player of one timeline. Without a path it plays nothing.</summary>
    public sealed class DirectorCtrl
    {
        private Action? m_playFinish;
        private Action<bool>? m_onPause;
        private bool m_isLoop;
        /// <summary>
        /// Set at the first start and not cleared again, so that DirectorPlay can tell a resume
        /// from a first start.
        /// </summary>
        private bool m_isPlay;

        public PlayableDirectorHelperManager? directorHelper { get; private set; }

        public DirectorCtrl CreateDirector(
            string motionPath, SceneObject directorParent, Action<bool> onPause, string tagName, Action? playFinish, bool isLoop)
        {
            m_onPause = onPause;
            // An empty path leaves directorHelper null, so the other methods do nothing and
            // playFinish is never called.
            if (motionPath == "")
                return this;
            (m_isLoop, m_playFinish) = (isLoop, playFinish);
            directorHelper = PlayableDirectorHelperManager.CreateManager(directorParent, tagName);
            directorHelper.Add(PlayableDirectorHelperManager.Create(motionPath, directorParent, tagName));
            return this;
        }

        public void DirectorPlay()
        {
            if (directorHelper is not { } player)
                return;
            // A loop that was started once is resumed from then on. A single run is resumed when
            // it waits unfinished, and is otherwise played anew with its callbacks. A dress motion
            // that DirectorStop broke off halfway thus begins at its first frame again.
            if (m_isPlay && (m_isLoop || player is { IsPause: true, isFinished: false }))
                player.Resume();
            else if (m_isLoop)
                player.PlayRoop(m_onPause);
            else
                player.Play(m_playFinish, m_onPause);
            m_isPlay = true;
        }

        /// <summary>One that runs goes back to its first frame, and waits there.</summary>
        public void DirectorStop()
        {
            // A paused timeline is left where it is. To set back one that is already held, call
            // Rewind, as the floor part does.
            if (directorHelper is { IsPause: false })
                Rewind();
        }

        /// <summary>The timeline waits, but not the figure: a mere pause would hold all that moves on it, too.</summary>
        public void Hold()
        {
            DirectorPause();
            directorHelper?.SetSpeed(1);
        }

        public void Rewind()
        {
            Hold();
            directorHelper?.Evaluate(0, true);
        }

        public void DirectorResume() => directorHelper?.Resume();

        public void DirectorPause() => directorHelper?.Pause();

        public void SetPaused(bool isPaused) => (isPaused ? DirectorPause : (Action)DirectorResume)();
    }

    /// <summary>On the floor one pastime follows another, by chance.</summary>
    private sealed class FloorLoopMotionCtrl
    {
        private readonly List<DirectorCtrl> m_directorCtrlList = [];
        private DirectorCtrl? m_currentDirector;

        public IEnumerator OnInit(FloorList motions, SceneObject parent, string tagName)
        {
            foreach (var motion in motions)
            {
                // PlayRandom is the finish callback, so the end of one pastime starts the next
                // without a caller. The yield after each timeline spreads the loading.
                m_directorCtrlList.Add(
                    new DirectorCtrl().CreateDirector(motion.resourcePath, parent, onPause, tagName, PlayRandom, isLoop: false));
                yield return null;
            }
        }

        public void PlayRandom()
        {
            // An empty list gives null here, and nothing plays. The last pastime is not left out
            // of the draw, so with three timelines it can follow itself one time in three.
            m_currentDirector = m_directorCtrlList.ElementAtOrDefault(AppRandom.Shared.Next(m_directorCtrlList.Count));
            m_currentDirector?.DirectorPlay();
        }

        public void MotionHold() => m_currentDirector?.Hold();

        public void MotionStop()
        {
            // Rewind and not DirectorStop, because on the way to the stage MotionHold has paused
            // the timeline already, and DirectorStop passes over a paused one. Clearing the field
            // then keeps later pause callbacks from resuming it.
            m_currentDirector?.Rewind();
            m_currentDirector = null;
        }

        private void onPause(bool isPaused) => m_currentDirector?.SetPaused(isPaused);
    }

    /// <summary>On the stage the figure waits, performs the number of its dress, and waits again.</summary>
    private sealed class StageDressMotionCtrls(SceneObject m_sdChrObj)
    {
        /// <summary>
        /// Entry 0 is the dress for the floor, and 1 to 5 are those of the hanger, whose types
        /// count from 1. Further entries are ignored.
        /// </summary>
        private const int m_kMotionDataListLength = 6;

        private readonly List<StageDressMotionCtrl> m_stageDressMotionCtrlList = [];
        private readonly DirectorCtrl m_stageWaitMotion = new();
        private DirectorCtrl? m_currentDirector;

        public IEnumerator CreateStageMotionDress(
            AnnivMainMotionDataSet.CharaData chara, SceneObject parent, string waitMotionPath, string tagName)
        {
            m_stageWaitMotion.CreateDirector(waitMotionPath, parent, onPause, tagName, null, isLoop: true);
            yield return null;
            // The place in the list becomes the dress number, so the order of motionDataList must
            // match the hanger's dresses.
            foreach (var (number, dress) in chara.motionDataList.Take(m_kMotionDataListLength).Index())
            {
                m_stageDressMotionCtrlList.Add(new(
                    number,
                    dress.doressPath == "" ? null : AppResourceManager.Load<Texture>(dress.doressPath, tagName),
                    new DirectorCtrl().CreateDirector(
                        dress.motionPath, parent, onPause, tagName, WaitMotionPlay, isLoop: false)));
                yield return null;
            }
        }

        public void ChangeDress(int dressNum)
        {
            if (dressNum == 0)
                m_currentDirector?.DirectorStop();
            // An unknown number and a dress without a texture path both hand null to SetTexture.
            m_sdChrObj.GetComponent<CharactorSdScript>()!.SetTexture(getStageDressMotion(dressNum)?.dressTexture);
        }

        public void MotionPlay(int dressNum)
        {
            // The old motion is rewound before the new one starts, since both move the same
            // figure. Tapping the same dress twice thus begins it again from the first frame. A
            // number that is not in the list leaves no current motion.
            m_currentDirector?.DirectorStop();
            m_currentDirector = getStageDressMotion(dressNum)?.directorHelper;
            m_currentDirector?.DirectorPlay();
        }

        /// <summary>
        /// Does not stop the motion before it: it is called as the finish of a dress's motion, or
        /// after MotionStop.
        /// </summary>
        public void WaitMotionPlay() => (m_currentDirector = m_stageWaitMotion).DirectorPlay();

        public void MotionStop()
        {
            m_currentDirector?.DirectorStop();
            m_currentDirector = null;
        }

        private StageDressMotionCtrl? getStageDressMotion(int dressNum) =>
            m_stageDressMotionCtrlList.Find(dress => dress.dressNumber == dressNum);

        private void onPause(bool isPaused) => m_currentDirector?.SetPaused(isPaused);
    }

    private sealed record StageDressMotionCtrl(int dressNumber, Texture? dressTexture, DirectorCtrl directorHelper);

    /// <summary>The usher of a bare room says his piece, and then passes the time.</summary>
    private sealed class Step00DressMotionCtrl(SceneObject sdChrObj)
    {
        private const string m_kMotionClipName = "Act_601_Arbeit_Speak_002";

        private readonly CharactorSdScript m_charactorSdScript = sdChrObj.GetComponent<CharactorSdScript>()!;
        private readonly DirectorCtrl m_directorHelper = new();

        public void OnInit(FloorList motions, SceneObject parent, string texturePath, string actsPath, string tagName)
        {
            m_charactorSdScript.SetTexture(AppResourceManager.Load<Texture>(texturePath, tagName));
            // Just the first motion of the list is used, as a loop. An empty list gives an empty
            // path, and then nothing follows the speech.
            var first = motions is [var motion, ..] ? motion.resourcePath : "";
            m_directorHelper.CreateDirector(first, parent, m_directorHelper.SetPaused, tagName, null, isLoop: true);
            m_charactorSdScript.ctrlActAnimator!.MotionSet = AppResourceManager.Load<MotionSet>(actsPath, tagName);
        }

        /// <summary>
        /// The looping timeline starts from the callback of the clip, so that it does not cut the
        /// speech short.
        /// </summary>
        public void OnStart() => AnimatorHelper.Get(m_charactorSdScript.ctrlActAnimator)!
            .Play(m_kMotionClipName, _ => m_directorHelper.DirectorPlay());
    }
}
