using System.Collections;
using TovarLib;

namespace K7.Game;

/// <summary>After a cleared act two of the unit may have a word for each other. This chooses them, and lets them talk.</summary>
public sealed class OutingCtrlBalloon : Component
{
    public const string TalkPath = "ScriptableObject/OutingMain/Talk/talk.asset";
    public const string MotionsPath = "Prefab/3D/ArbeitMain/Obj/Arbeit_SdChr01.prefab";
    public const string MotionClip = "Act_601_Arbeit_Speak_{0:000}", MotionWaitClip = "Act_001_Wait_001";
    public const int CharaLength = 6;

    private const string MusicCue = "1", Tag = AppSceneOutingMain.TagName;
    private const int Colours = 5;
    private const float AnswerDelay = 3;

    /// <summary>The seconds in which somebody who walked or talked comes to stand in their own way.</summary>
    private const float Settling = 0.4f;

    [Authored] private CommonAnimatorObject m_ctrlBalloonL = null!, m_ctrlBalloonR = null!;
    [Authored] private Label m_labelBalloonL = null!, m_labelBalloonR = null!;
    [Authored] private ColorContainer m_balloonLContainer = null!, m_balloonRContainer = null!;

    /// <summary>How each of the troupe waits, by their names.</summary>
    [Authored] private MotionSet m_waits = null!;

    private CharactorSdScript[] m_talkSdScript = [];
    private MotionSet? m_leftDefFace, m_rightDefFace;
    private MotionSet[] m_DefActArray = [];
    private MEventSdTalkObject? m_mEventSdTalkObj;
    private TalkData? m_talkData;

    public enum TalkChara { Left, Right, Other }

    public enum FaceType
    {
        Face_Base = 1, Face_Base2, Face_Close, Face_Smile, Face_Smile2, Face_Surprise, Face_Confusion, Face_Pain, Face_Anger,
        Face_Cry, Face_Close2 = 14, Face_Surprise2, Face_Confusion2, Face_Pain2, Face_Anger2, Face_Cry2, Face_HappyCry,
        Face_HappyCry2, Face_AngerSmile1 = 35, Face_AngerSmile2,
    }

    public bool IsConversation => m_talkData is not null;

    private static AppSceneOutingMain Scene => AppSceneOutingMain.Instance!;

    /// <param name="figures">The cast of the results. The first two will speak.</param>
    public void SetCharactorSdScript(List<SceneObject> figures)
    {
        var acts = AppResourceManager.Load<SceneObject>(MotionsPath, Tag)?.GetComponent<Animator>()?.MotionSet;
        m_talkSdScript = [.. figures.Take(CharaLength).Select(figure => figure.GetComponent<CharactorSdScript>()!)];
        m_DefActArray = Array.ConvertAll(m_talkSdScript, figure => acts ?? figure.ctrlActAnimator!.MotionSet!);
        if (m_talkSdScript is [var left, var right, ..])
            (m_leftDefFace, m_rightDefFace) = (left.ctrlFaceAnimator!.MotionSet, right.ctrlFaceAnimator!.MotionSet);
    }

    /// <param name="cardIds">The five of the unit, then the guest, who has no part in it.</param>
    public void ConversationDecision(int eventId, List<int> cardIds)
    {
        var groups = cardIds.SkipLast(1).Select(GroupOf).ToList();
        var talks = SysMaster.GetOutingSdTalkList(eventId).FindAll(row =>
            groups.Contains(row.bloom_group_id1) && groups.Contains(row.bloom_group_id2)
            && AppRandom.Shared.Next(1000) < row.talk_rate);
        if (talks.Count == 0 || m_talkSdScript.Length < 2)
            return;
        m_mEventSdTalkObj = talks[AppRandom.Shared.Next(talks.Count)];
        createConversationData(SysMaster.GetEventObjectPassEventId(eventId)?.outing_map_id, m_mEventSdTalkObj, cardIds);
    }

    /// <summary>Moves the two speakers to the front of the very list, which then tells who is where.</summary>
    public List<int> GetConversationCardList(List<int> cardIds)
    {
        int[] speakers =
        [
            cardIds.Find(card => GroupOf(card) == m_mEventSdTalkObj!.bloom_group_id1),
            cardIds.Find(card => GroupOf(card) == m_mEventSdTalkObj!.bloom_group_id2),
        ];
        Array.ForEach(speakers, card => cardIds.Remove(card));
        cardIds.InsertRange(0, speakers);
        GiveOwnWaits(cardIds);
        return cardIds;
    }

    public void shadowSet(int teamType, TalkChara chara)
    {
        if (chara != TalkChara.Other)
            (chara == TalkChara.Left ? m_balloonLContainer : m_balloonRContainer).ApplyColorIndex =
                teamType is >= 1 and <= 9 ? teamType % Colours : 0;
    }

    public IEnumerator StartConversation()
    {
        var (talk, left, right, music) = (m_talkData!, m_talkSdScript[0], m_talkSdScript[1], Scene.appCueSheetBGM);
        foreach (var (figure, acts) in m_talkSdScript.Zip(m_DefActArray))
            (figure.ctrlActAnimator!.Blend, figure.ctrlActAnimator.MotionSet) = (Settling, acts);
        (left.ctrlFaceAnimator!.MotionSet, right.ctrlFaceAnimator!.MotionSet) = (m_leftDefFace, m_rightDefFace);
        music?.playBgm(MusicCue);
        foreach (var (place, listener) in m_talkSdScript.Index().Skip(2))
        {
            listener.ctrlActAnimator!.Play(MotionWaitClip, 0.3f);
            listener.ctrlFaceAnimator!.MotionSet = m_leftDefFace;
            // Nobody blinks together with somebody else.
            listener.ctrlFaceAnimator.Play(nameof(FaceType.Face_Smile), (double)place / CharaLength);
        }

        yield return Say(left, m_ctrlBalloonL, talk.leftMotion, talk.leftFace, 0);
        yield return Say(right, m_ctrlBalloonR, talk.rightMotion, talk.rightFace, AnswerDelay);

        yield return Wait.For(Scene.AskForTouch);
        music?.setFadeOutTime(2);
        music?.stop(MusicCue, false);
    }

    private static int GroupOf(int cardId) => SysMaster.GetCardObject(cardId)?.bloom_group_id ?? 0;

    private static FaceType getFaceMotion(string face) =>
        int.TryParse(face, out var number) ? (FaceType)number : FaceType.Face_Base;

    /// <summary>Ends when the balloon has come. A tap shows it at once, and the speaker stands still from then on.</summary>
    private IEnumerator Say(CharactorSdScript speaker, CommonAnimatorObject balloon, string motion, string face, float delay)
    {
        var (limbs, isSkipped) = (speaker.ctrlActAnimator!, false);
        var line = Run(Speak());
        Scene.ArmTapArea(() => isSkipped = true);
        yield return Wait.Until(() => isSkipped || line.IsDone);
        Scene.ArmTapArea(null);
        if (!isSkipped)
            yield break;
        line.Stop();
        MakeFace();
        Hold(speaker.ctrlFaceAnimator!);
        Hold(limbs);
        balloon.On(null, false, false);

        IEnumerator Speak()
        {
            yield return Wait.Seconds(delay);
            limbs.Move(SysString.Format(MotionClip, motion), () => limbs.Move(MotionWaitClip));
            MakeFace();
            yield return Wait.For(done => balloon.In(done, false, false));
        }

        void MakeFace()
        {
            if (getFaceMotion(face) is var look && Enum.IsDefined(look))
                speaker.ctrlFaceAnimator!.Move(look.ToString());
        }
    }

    /// <summary>Stops a motion where it is, but not halfway from the one before.</summary>
    private static void Hold(Animator part)
    {
        part.PoseAt(part.CurrentName, part.NormalizedTime * part.Length);
        AnimatorHelper.Get(part)!.Stop();
    }

    /// <summary>
    /// Each waits in their own way. Whoever has none, or is there a second time, borrows that of somebody who isn't there.
    /// </summary>
    private void GiveOwnWaits(List<int> cardIds)
    {
        var cast = cardIds.ConvertAll(card => $"{(Sys.CharaID)(SysMaster.GetCardObject(card)?.chara_id ?? 0)}");
        var free = new Queue<Motion>(m_waits.Motions.Where(wait => !cast.Contains(wait.Name)));
        for (var i = 0; i < m_DefActArray.Length; i++)
            m_DefActArray[i] = m_DefActArray[i].With(
                MotionWaitClip, cast.IndexOf(cast[i]) == i && m_waits.Find(cast[i]) is { } own ? own : free.Dequeue());
    }

    /// <summary>A talk whose words are missing doesn't take place.</summary>
    private void createConversationData(int? mapId, MEventSdTalkObject row, List<int> cardIds)
    {
        m_talkData = AppResourceManager.Load<OutingTalkScriptableObject>(TalkPath, Tag)?.Find(mapId, row.talk_id);
        if (m_talkData is null)
            return;
        m_labelBalloonL.Write(m_talkData.leftTalk);
        m_labelBalloonR.Write(m_talkData.rightTalk);
        foreach (var card in cardIds.Select(id => SysMaster.GetCardObject(id)).OfType<MCardObject>())
            shadowSet(SysMaster.GetCharaObject(card.chara_id)?.team_type ?? 0,
                card.bloom_group_id == row.bloom_group_id1 ? TalkChara.Left
                : card.bloom_group_id == row.bloom_group_id2 ? TalkChara.Right
                : TalkChara.Other);
    }
}
