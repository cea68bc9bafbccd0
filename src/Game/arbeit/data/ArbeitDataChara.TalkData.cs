/*
 * Gives the words, motion and face of each worker before and after the game, from the relation and
 * the talk that ArbeitDataChara sets here. Start and End take the request half for the worker who
 * opens and the response half for the other, and Read turns the numbers into clip and face names.
 * charaIds must hold two ids, the left one first. While no talk is set, an empty one stands in,
 * which gives empty words, clip 1 and the base face.
 */
namespace K7.Game;

public sealed partial class ArbeitDataChara
{
    /// <summary>The pair's talks at one place, by who stands left and who stands right.</summary>
    public sealed class TalkData(int[] charaIds)
    {
        /// <summary>
        /// The number is padded to three digits: motion 7 becomes Act_601_Arbeit_Speak_007.
        /// </summary>
        public const string MotionClip = "Act_601_Arbeit_Speak_{0:000}";

        private ArbeitTalkRelationData? m_currentRelationData;
        private ArbeitTalkSpotData? m_currentTalkData;

        /// <summary>
        /// The talk data holds the numbers and Read hands out the names, so neither the order nor
        /// the spelling can change without the data and the faces changing too.
        /// </summary>
        public enum FaceType
        {
            Face_Base = 1,
            Face_Base2,
            Face_Close,
            Face_Smile,
            Face_Smile2,
            Face_Surprise,
            Face_Confusion,
            Face_Pain,
            Face_Anger,
            Face_Cry,
        }

        /// <summary>What one of them says, and how.</summary>
        public readonly record struct Line(string Talk, string Act, string? Face);

        public int PairId => m_currentRelationData?.pairId ?? 0;

        public bool IsExsitRelationData => m_currentRelationData is not null;

        public bool HasTalk => m_currentTalkData is not null;

        public int StartRequestCharaId => m_currentTalkData?.startRequestCharaId ?? 0;

        public int EndRequestCharaId => m_currentTalkData?.endRequestCharaId ?? 0;

        /// <summary>
        /// Without a talk the opening id is 0, so this is false for a left worker with any other
        /// id.
        /// </summary>
        public bool IsOrderStartFirstLeft => charaIds[0] == StartRequestCharaId;

        public bool IsOrderEndFirstLeft => charaIds[0] == EndRequestCharaId;

        public string StartLeftTalk => Start(0).Talk;

        public string StartRightTalk => Start(1).Talk;

        public string EndLeftTalk => End(0).Talk;

        public string EndRightTalk => End(1).Talk;

        public string StartLeftAct => Start(0).Act;

        public string StartRightAct => Start(1).Act;

        public string EndLeftAct => End(0).Act;

        public string EndRightAct => End(1).Act;

        public string? StartLeftFace => Start(0).Face;

        public string? StartRightFace => Start(1).Face;

        public string? EndLeftFace => End(0).Face;

        public string? EndRightFace => End(1).Face;

        public static string GetFaceDefault() => nameof(FaceType.Face_Base);

        public void SetRelationData(ArbeitTalkRelationData? relation) => m_currentRelationData = relation;

        public void SetTalkData(ArbeitTalkSpotData? talk) => m_currentTalkData = talk;

        /// <param name="worker">0 is the left one.</param>
        public Line Start(int worker) => (m_currentTalkData ?? new()) is var talk && charaIds[worker] == talk.startRequestCharaId
            ? Read(talk.startTalkRequest, talk.startMotionRequest, talk.startMotionFaceRequest)
            : Read(talk.startTalkResponse, talk.startMotionResponse, talk.startMotionFaceResponse);

        /// <inheritdoc cref="Start"/>
        public Line End(int worker) => (m_currentTalkData ?? new()) is var talk && charaIds[worker] == talk.endRequestCharaId
            ? Read(talk.endTalkRequest, talk.endMotionRequest, talk.endMotionFaceRequest)
            : Read(talk.endTalkResponse, talk.endMotionResponse, talk.endMotionFaceResponse);

        /// <summary>
        /// Text that isn't a number falls back to clip 1 or Face_Base. A face number outside the
        /// enum gives null instead: "4" is Face_Smile, "11" is null.
        /// </summary>
        private static Line Read(string talk, string motion, string face) => new(
            talk,
            SysString.Format(MotionClip, int.TryParse(motion, out var act) ? act : 1),
            int.TryParse(face, out var look) ? Enum.GetName((FaceType)look) : GetFaceDefault());
    }
}
