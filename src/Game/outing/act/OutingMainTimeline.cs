/*
 * Prepares one group of directors for the spot and one for each stage of the results, and plays
 * them when OutingMainManager asks. OnInit dresses the figures, hands the tables to the base class
 * and makes the groups, so it must run before anything is played. The Play methods note their step
 * through Begin and report their end through the callback they are given, except for the two
 * loops, which take none. The spot differs: OnInit starts and pauses it, PlaySpot only resumes it,
 * and its callback travels through m_spotFinishDel to EndSpot.
 */
using System.Collections;
using K7.Engine.Graphics;
using Group = K7.Game.PlayableDirectorHelperManager;

namespace K7.Game;

/// <summary>Plays the timelines of an outing's act: its spot's, and those of the results, which all maps share.</summary>
public sealed class OutingMainTimeline : TimelineBaseManager<OutingMainTimeline>
{
    /// <summary>
    /// Map 12 with the ending _Sudden gives the folder 012 and the file
    /// Timeline_Outing_012_Sudden.asset. The results use map 0.
    /// </summary>
    public const string SpotTimelineAsset =
        "ScriptableObject/OutingMain/TimelineCustomAsset/{0:000}/Timeline_Outing_{0:000}{1}.asset";

    private Group m_directorSpot = null!, m_directorAppearance = null!, m_directorResultClear = null!;
    private Group m_directorResultConversation = null!, m_directorResultFailure = null!;
    private Group m_directorResultClearWaitRoop = null!, m_directorResultFailureWaitRoop = null!;
    private InnerOutingMainTimeline m_innerOutingMainTimeline = null!;
    /// <summary>
    /// Only HoldSpot reads this. The Stop methods leave it as it is.
    /// </summary>
    private CurrentStep m_currentStep;
    /// <summary>
    /// Kept in a field because OnInit starts the timeline with EndSpot before there is a callback
    /// to give. Null until PlaySpot, and again after the end.
    /// </summary>
    private Action? m_spotFinishDel;

    public enum CurrentStep
    {
        None, Spot, ResultAppearance, ResultClear, ResultConversation, ResultFailure, ResultClearWaitRoop, ResultFailureWaitRoop,
    }

    /// <summary>Each figure becomes who has the sheet at its place.</summary>
    public static void Dress(IEnumerable<SceneObject> figures, IEnumerable<Texture?> sheets)
    {
        // Pairs go by position and stop at the shorter list, so a figure beyond the last sheet
        // keeps its texture.
        foreach (var (figure, sheet) in figures.Zip(sheets))
            figure.GetComponent<CharactorSdScript>()!.SetTexture(sheet);
    }

    public IEnumerator OnInit(InnerOutingMainTimeline data)
    {
        // Prepare reads this field, so it must be set before the first group is made.
        m_innerOutingMainTimeline = data;
        FillHub(data);
        Dress(data.mainCharactorObjList, data.mainTextureList);
        Dress(data.resultCharactorObjList, data.resultTextureList);

        // A sudden act's path holds no letter of a spot: a map has one such timeline for all its
        // spots.
        m_directorSpot = Prepare(data.outindId, data.isSudden ? "_Sudden" : OutingMapUtil.LetterOf(data.outingSpot));
        // Seconds become whole frames, with the fraction cut off. gaugeCalc reads the value once
        // this OnInit is over.
        AppSceneOutingMain.Instance!.spotLength = (int)(m_directorSpot.GetDuration() * Sequence.FrameRate);
        // Play hands over the two handlers, and the Pause after it holds the timeline back until
        // PlaySpot.
        m_directorSpot.Play(EndSpot, HoldSpot);
        m_directorSpot.Pause();
        // Each of these yields lets a frame pass, so the groups aren't all prepared in one.
        yield return null;
        m_directorAppearance = Prepare(0, "_0");
        yield return null;
        m_directorResultClear = Prepare(0, "_1");
        yield return null;
        m_directorResultFailure = Prepare(0, "_2");
        yield return null;
        m_directorResultConversation = Prepare(0, "_3");
        yield return null;
        m_directorResultClearWaitRoop = Prepare(0, "_10");
        yield return null;
        m_directorResultFailureWaitRoop = Prepare(0, "_20");
        yield return null;
    }

    public void PlaySpot(Action? finishDel)
    {
        m_spotFinishDel = finishDel;
        // Begin notes the step before Resume; from then on HoldSpot may resume the timeline after
        // an interruption.
        Begin(CurrentStep.Spot, m_directorSpot).Resume();
    }

    public void PlayResultAppearance(Action? finishDel)
    {
        // Copied now and not in OnInit, so that the costumes are those worn when the play is over.
        KeepCostumes(m_innerOutingMainTimeline);
        Begin(CurrentStep.ResultAppearance, m_directorAppearance).PlayImmediate(finishDel);
    }

    public void PlayResultClear(Action? finishDel) => Begin(CurrentStep.ResultClear, m_directorResultClear).Play(finishDel);

    public void PlayResultFailure(Action? finishDel) => Begin(CurrentStep.ResultFailure, m_directorResultFailure).Play(finishDel);

    public void PlayResultConversation(Action? finishDel) =>
        Begin(CurrentStep.ResultConversation, m_directorResultConversation).Play(finishDel);

    public void PlayResultClearWaitRoop() => Begin(CurrentStep.ResultClearWaitRoop, m_directorResultClearWaitRoop).PlayRoop();

    public void PlayResultFailureWaitRoop() =>
        Begin(CurrentStep.ResultFailureWaitRoop, m_directorResultFailureWaitRoop).PlayRoop();

    public void StopSpot() => m_directorSpot.EvaluateEndFrame();

    public void StopResultAppearance() => m_directorAppearance.EvaluateEndFrame();

    public void StopResultClear() => m_directorResultClear.EvaluateEndFrame();

    public void StopResultConversation() => m_directorResultConversation.EvaluateEndFrame();

    public void StopResultFailure() => m_directorResultFailure.EvaluateEndFrame();

    public void StopResultClearWaitRoop() => m_directorResultClearWaitRoop.EvaluateEndFrame();

    public void StopResultFailureWaitRoop() => m_directorResultFailureWaitRoop.EvaluateEndFrame();

    /// <summary>Whoever comes to hear the verdict still wears what they have played in.</summary>
    private static void KeepCostumes(InnerOutingMainTimeline data)
    {
        // Two cards of one member may have the same sheet, and parts of their own.
        var players = data.mainTextureList.Zip(data.mainCharactorObjList).ToList();
        // With sheets A, A, B in the play and A, A in the results, the first figure takes the
        // first A. That player is then removed, so the second figure gets the other A's costume
        // and not the same one again.
        foreach (var (figure, sheet) in data.resultCharactorObjList.Zip(data.resultTextureList))
        {
            // FindIndex gives -1 for a sheet that no remaining player has, and such a figure keeps
            // its own costume.
            if (players.FindIndex(player => player.First == sheet) is not (>= 0 and var place))
                continue;
            figure.GetComponent<CharactorSdScript>()!.Wear(players[place].Second.GetComponent<CharactorSdScript>()!.GetCostume());
            players.RemoveAt(place);
        }
    }

    private void FillHub(InnerOutingMainTimeline data)
    {
        SetTagName(AppSceneOutingMain.TagName);
        SetSdChrObject([.. data.mainCharactorObjList]);
        // A missing table is passed over, and the others are added all the same.
        if (data.emoIconFile is { } icons)
            AddEmoIconData(icons);
        if (data.soundFile is { } sounds)
            AddSoundData(sounds, new PerformanceTimelineCriSound());
        if (data.voiceFile is { } voices)
            AddVoiceData([.. data.charaIdList], voices, new PerformanceTimelineCriVoice());
        if (data.messageInfoFile is { } balloons)
            AddMessageInfoData(balloons);
        if (data.messageDataFile is { } lines)
            AddMessageData(lines);
        SetLinkBalloon(data.linkSdBalloon);
    }

    /// <summary>Only the tables fetch timelines. Without its table a stage stays empty, and ends at once.</summary>
    private Group Prepare(int mapId, string ending)
    {
        var (parent, path) = (m_innerOutingMainTimeline.outingTimelineAsset, SysString.Format(SpotTimelineAsset, mapId, ending));
        // The group is made even if its asset isn't downloaded, so the director fields are filled
        // after OnInit and the Play and Stop methods need no null check.
        var group = Group.CreateManager(parent, AppSceneOutingMain.TagName);
        if (AppResourceManager.IsDownloaded(path))
            group.Add(Group.Create(path, parent, AppSceneOutingMain.TagName));
        return group;
    }

    private Group Begin(CurrentStep step, Group group)
    {
        m_currentStep = step;
        return group;
    }

    /// <summary>
    /// The field is emptied before the call. A second end then calls nobody, and a callback that
    /// plays the spot again keeps the new delegate it has set.
    /// </summary>
    private void EndSpot()
    {
        (var finishDel, m_spotFinishDel) = (m_spotFinishDel, null);
        finishDel?.Invoke();
    }

    /// <summary>The spot's timeline waits paused for its turn, and a window that comes back must not start it.</summary>
    private void HoldSpot(bool isAway)
    {
        // Going away pauses in any step, but coming back resumes only in the Spot step: before it
        // the timeline waits for PlaySpot, and after it the results have taken over.
        if (isAway)
            m_directorSpot.Pause();
        else if (m_currentStep == CurrentStep.Spot)
            m_directorSpot.Resume();
    }

    /// <summary>Who plays, where, and with which tables. Any of the tables may be missing.</summary>
    public sealed class InnerOutingMainTimeline
    {
        /// <summary>
        /// Each list of figures runs parallel to its list of textures below: entry 2 of one belongs
        /// to entry 2 of the other.
        /// </summary>
        public readonly List<SceneObject> mainCharactorObjList = [], resultCharactorObjList = [];
        public readonly List<Texture?> mainTextureList = [], resultTextureList = [];
        public SceneObject outingTimelineAsset = null!; // what the directors hang on
        public SceneObject? linkSdBalloon;
        public TimelineEmoIconScriptableObject? emoIconFile;
        public TimelineSoundScriptableObject? soundFile;
        public TimelineVoiceScriptableObject? voiceFile;
        public TimelineMessageInfoScriptableObject? messageInfoFile;
        public TimelineMessageDataScriptableObject? messageDataFile;
        public int outindId; // the map's
        public Sys.OutingSpot outingSpot;
        public bool isSudden; // and has a turn of its own
        public List<int> cardIdList = [], charaIdList = [];
    }
}
