namespace K7.Game;

public sealed partial class AppSceneEventVoteChrMain
{
    /// <summary>How the player stands to the candidate, and what the small figures do about it.</summary>
    public sealed class EventData
    {
        public const string EventAnimeNameAngle = "Angle_Base";
        public const string EventAnimeNameShadow = "Shadow_On";

        public const string EventCutInAnimeNameAngleIn = "Angle_Base";
        public const string EventCutInAnimeNameAngleOn = "Angle_Base";
        public const string EventCutInAnimeNameAngleOut = "Angle_Base_Out";
        public const string EventCutInAnimeNameAngleOff = "Angle_Base_Off";
        public const string EventCutInAnimeNameShadowIn = "Shadow_Off";
        public const string EventCutInAnimeNameShadowOn = "Shadow_Off";
        public const string EventCutInAnimeNameShadowOut = "Shadow_Off";
        public const string EventCutInAnimeNameShadowOff = "Shadow_Off";
        public const string EventCutInAnimeNameActIn = "Act_801_Support_Cut_00";
        public const string EventCutInAnimeNameActOn = "Act_801_Support_Cut_01";
        public const string EventCutInAnimeNameActOff = "Act_801_Support_Cut_02";
        public const string EventCutInAnimeNameFaceIn = "Face_Support_Cut00";
        public const string EventCutInAnimeNameFaceOn = "Face_Support_Cut01";
        public const string EventCutInAnimeNameFaceOff = "Face_Support_Cut02";

        private readonly AppSceneData m_sceneData;
        private MotionSet? m_baseSdChrAnimator;
        private bool _hasVoted;

        public EventData(AppSceneData sceneData)
        {
            m_sceneData = sceneData;
            ChangeEventStatus(EnumEventStatus.VoteBefore);
            IsEventVoteFavorite = VoteSection == Sys.VoteSection.End
                && SysUser.GetEventVoteFavorite(sceneData.EventId)?.chara_id == sceneData.CharaId;
        }

        public enum EnumEventStatus { VoteBefore, VoteAfter, VoteEndVoted, VoteEndNoVote }

        public EnumEventStatus EventStatus { get; private set; }

        /// <summary>The vote is over, and the player cheered for nobody more.</summary>
        public bool IsEventVoteFavorite { get; }

        public Sys.VoteSection VoteSection => SysMaster.GetEventVoteSection(m_sceneData.EventId);

        /// <summary>What is left to give.</summary>
        public long HaveCheerPoint => SysUser.GetVoteEventPoint(m_sceneData.EventId);

        /// <summary>What the player has given this candidate.</summary>
        public long CheerPoint => SysUser.GetEventVoteChara(m_sceneData.EventId, m_sceneData.CharaId)?.cheer_point ?? 0;

        /// <summary>The player's place among the candidate's supporters, or 0.</summary>
        public long YellRanking => (_hasVoted
            ? VoteReply?.ranking_info?.FirstOrDefault(place => place.chara_id == m_sceneData.CharaId)?.ranking
            : ListReply?.ranking_info?.FirstOrDefault(place => place.chara_id == m_sceneData.CharaId)?.ranking) ?? 0;

        /// <summary>When the places were counted; the zero date when nobody has said.</summary>
        public DateTime RankingDate =>
            SysRequest.StringToDate(_hasVoted ? VoteReply?.self_ranking_date : ListReply?.self_ranking_date);

        public bool TitleAlreadyGet => !(CheerPoint < m_sceneData.EventObject.title_border_point);

        public string UpToTitleEarn => TitleAlreadyGet ? "-" : $"{m_sceneData.EventObject.title_border_point - CheerPoint:#,0}";

        /// <summary>How much of the way to the title is done, from 0 to 1.</summary>
        public float TitleProgress => TitleAlreadyGet ? 1 : (float)CheerPoint / m_sceneData.EventObject.title_border_point!.Value;

        public string EventAnimeNameAct => $"Act_801_Support_Ui_{Mood:00}";

        public string EventAnimeNameFace => $"Face_Support_Ui{Mood:00}";

        /// <summary>The acts that small figures know only here.</summary>
        public MotionSet? SdRuntimeAnimatorController => m_baseSdChrAnimator ??= AppUIManager
            .CreateInstance(PathData.Path_BaseSdChr, App.UI.Main, TagName).GetComponent<Animator>()?.MotionSet;

        private static Api.Cheer.Vote.Response.Main? VoteReply => SysRequest.Store.CheerVote?.body;

        private static Api.Mypage.Eventcheer.Response.Main? ListReply => SysRequest.Store.MypageEventcheer?.body;

        private int Mood => EventStatus switch
        {
            EnumEventStatus.VoteBefore => 1,
            EnumEventStatus.VoteAfter => 2,
            _ => 3,
        };

        /// <summary>After the end, only whether the player has cheered counts.</summary>
        public void ChangeEventStatus(EnumEventStatus status) => EventStatus = VoteSection != Sys.VoteSection.End ? status
            : CheerPoint >= 1 ? EnumEventStatus.VoteEndVoted : EnumEventStatus.VoteEndNoVote;

        /// <summary>From now on the place is that of the vote's reply, whether a cut-in follows or not.</summary>
        public void NoteVote() => _hasVoted = true;
    }
}
