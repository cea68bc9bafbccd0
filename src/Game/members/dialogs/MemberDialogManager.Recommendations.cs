using Icon = K7.Game.UIDialog.Icon;
using Text = K7.Game.FixedStringAppStringMember.ID;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>The dialogs that ask what a recommendation should look for.</summary>
public sealed partial class MemberDialogManager
{
    private UIDialog? m_unitSeasonRecommend;
    private UIDialog? m_unitEventRecommend;
    private Action<MemberUnitLesson.SelectBoost, MemberUnitLesson.SelectSeason>? m_unitSeasonRecommendOkDel;
    private Action? m_unitSeasonRecommendCancelDel;
    private UIDialog? m_unitGenreRecommend;
    private UIDialog? m_levelUpRecommended;

    /// <summary>While an event favours cards in lessons, it also asks whether those should come first.</summary>
    public void UnitSeasonRecommendDialogOpen(
        Action<MemberUnitLesson.SelectBoost, MemberUnitLesson.SelectSeason>? okDel, Action? cancelDel = null)
    {
        m_unitSeasonRecommendOkDel = okDel ?? m_unitSeasonRecommendOkDel;
        m_unitSeasonRecommendCancelDel = cancelDel ?? m_unitSeasonRecommendCancelDel;
        if (SysMaster.GetUnitTypeBoostObjList(Sys.UnitType.Lesson, Boosts).Count > 0)
        {
            m_unitEventRecommend ??=
                CancelOk(Window.Large, Icon.None, Say(Text.Mb_Dialog_Title04), "DialogContL_RecommendLesson");
            var choices = ContentOf<MemberRecommendLessonL>(m_unitEventRecommend);
            choices.Init();
            Ask(m_unitEventRecommend, Cancel, () =>
            {
                choices.SelectButtonCommit();
                Ok(choices.CurrentEventBoostButton, choices.CurrentSeasonButton);
            });
        }
        else
        {
            m_unitSeasonRecommend ??=
                CancelOk(Window.Middle, Icon.None, Say(Text.Mb_Dialog_Title04), "DialogContM_RecommendLesson");
            var choices = ContentOf<MemberRecommendLesson>(m_unitSeasonRecommend);
            choices.OnStart();
            Ask(m_unitSeasonRecommend, Cancel, () => Ok(MemberUnitLesson.SelectBoost.All, choices.OnSet()));
        }

        void Cancel() => Take(ref m_unitSeasonRecommendCancelDel)?.Invoke();

        void Ok(MemberUnitLesson.SelectBoost boost, MemberUnitLesson.SelectSeason season) =>
            Take(ref m_unitSeasonRecommendOkDel)?.Invoke(boost, season);
    }

    public void UnitGenreRecommendDialogOpen(
        Action<MemberRecommendDigest.SelectParam, MemberRecommendDigest.SelectAttribute>? okDel, Action? cancelDel = null)
    {
        if (m_unitGenreRecommend is null)
        {
            m_unitGenreRecommend = CancelOk(Window.Large, Icon.None, Say(Text.Mb_Dialog_Title04), "DialogContL_RecommendDigest");
            ContentOf<MemberRecommendDigest>(m_unitGenreRecommend).OnInit();
        }
        var choices = ContentOf<MemberRecommendDigest>(m_unitGenreRecommend);
        choices.OnStart();
        Ask(m_unitGenreRecommend, cancelDel + choices.OnCancelButton, okDel is null ? null : () => choices.OnOkButton(okDel));
    }

    /// <param name="memberButtonType">Which cards are offered at first.</param>
    /// <param name="grayedOut_">Whether the commonest cards are of no use.</param>
    public void LevelUpRecommendedDialogOpen(
        MemberLevelUpRecommended.MemberButtonType memberButtonType,
        Action<List<MemberLevelUpRecommended.RarityButtonType>, MemberLevelUpRecommended.MemberButtonType>? finishDel_,
        bool grayedOut_)
    {
        m_levelUpRecommended ??= CancelOk(Window.Large, Icon.None, Say(Text.Mb_Btn_RecommendSel), "DialogContL_RecommendLevelUp");
        var choices = ContentOf<MemberLevelUpRecommended>(m_levelUpRecommended);
        choices.Init(grayedOut_, memberButtonType);
        Ask(m_levelUpRecommended, null, () =>
        {
            choices.SelectButtonCommit();
            finishDel_?.Invoke(choices.SelectRarityButtonTypeList, choices.SelectMemberButtonType);
        });
    }
}
