/*
 * Drives a practice as a chain of steps in which the end of one motion calls the next: entrance,
 * start, run, arrival, banners, then a wait for the touch that opens the result. Wake finds the
 * scene's parts and sets all to its start; OnStart needs that done. A tap jumps to the last step
 * by way of the same methods. The scene holds the number of partners and the outcome, which decide
 * the length of the run and the banners.
 */
using static K7.Game.MemberStagingFrame;
using Row = K7.Game.MemberStagingLevelUpCard;

namespace K7.Game;

/// <summary>
/// The staging of a practice: the actor runs along the street and takes in the partners, then the banners land. The more
/// partners, the longer the run.
/// </summary>
public sealed class MemberStagingLevelUpAnimation : Component
{
    /// <summary>The rounds of the road, besides one for each row of partners.</summary>
    private const int RoadLoops = 6;

    private AppSceneMemberStaging m_scene = null!;
    private MemberStagingLevelUpMain m_main = null!;
    private Row[] m_rows = [];
    private UIDialog m_resultLevelUpDialog = null!;

    public int SelectCardCount => m_scene.m_selectCardCount;

    private AnimatorHelper AnimLevelUp => Of(m_main.ctrlAll);

    private AnimatorHelper AnimWalk => Of(m_main.ctrlWalk);

    private AnimatorHelper AnimDashline => Of(m_main.ctrlDashline);

    private AnimatorHelper AnimRoad => Of(m_scene.MemberStagingLevelUpBg!.GetComponent<MemberStagingLevelUpBg>()!.ctrlRoad);

    private AnimatorHelper AnimBg => Of(m_scene.MemberStagingLevelUpBg!.GetComponent<MemberStagingLevelUpBg>()!.ctrlBg);

    private AnimatorHelper AnimSuccess =>
        Of(m_scene.MemberStagingLevelUpSuccess!.GetComponent<MemberStagingLevelUpSuccess>()!.ctrlSuccess);

    private AnimatorHelper AnimExcellent =>
        Of(m_scene.MemberStagingLevelUpExcellent!.GetComponent<MemberStagingLevelUpExcellent>()!.ctrlExcellent);

    private AnimatorHelper AnimSkillUp =>
        Of(m_scene.MemberStagingLevelUpSkillUp!.GetComponent<MemberStagingLevelUpSkillUp>()!.ctrlSkillUp);

    private AnimatorHelper? Banner => m_scene.m_successDecision switch
    {
        0 => AnimSuccess,
        1 => AnimExcellent,
        _ => null,
    };

    /// <summary>
    /// Null when the lead skill's level is what it was before, and then the calls on it do nothing.
    /// </summary>
    private AnimatorHelper? SkillBanner => m_scene.m_skillStarLevel != m_scene.Card.StarSkillLevel ? AnimSkillUp : null;

    /// <summary>0 for a count that no practice has.</summary>
    private int RowCount =>
        SelectCardCount is >= 1 and <= LevelUp.MostMaterials ? (SelectCardCount + Row.Places - 1) / Row.Places : 0;

    /// <summary>The last level of a lead skill; 0 for none.</summary>
    public static int starSkillLevelMax(int? skillStarId) =>
        AppResourceManager.Load<SkillStarDataSet>(SysMaster.STARASSET, AppSceneMemberStaging.TagName)?.MaxLevel(skillStarId) ?? 0;

    public void OnStart()
    {
        OnTap(skipAnimation);
        AddSounds(m_main.voice);
        m_resultLevelUpDialog = CreateResult(
            UIDialog.Window.Wide, FixedStringAppStringMember.ID.Mb_Dialog_Title18,
            AppSceneMemberStaging.PathMemberStagingLevelUpResult, AppSceneMember.JumpLevelUpBaseScreen,
            AppSceneMember.JumpLevelUpPartnerScreen);
        animation02();
    }

    protected override void Wake()
    {
        m_scene = GetComponent<AppSceneMemberStaging>()!;
        m_main = m_scene.MemberStagingLevelUp!.GetComponent<MemberStagingLevelUpMain>()!;
        SceneObject?[] rows =
        [
            m_scene.MemberStagingLevelUpCard01, m_scene.MemberStagingLevelUpCard02, m_scene.MemberStagingLevelUpCard03,
            m_scene.MemberStagingLevelUpCard04,
        ];
        // The order matters: a row's index picks its motion, Card01 to Card04, and its share of
        // the partners.
        m_rows = Array.ConvertAll(rows, row => row!.GetComponent<Row>()!);
        animation01();
    }

    private static AnimatorHelper Of(SceneObject mover) => AnimatorHelper.Get(mover)!;

    /// <summary>Everything is at its start, and nothing waits for an end.</summary>
    private void animation01()
    {
        // PlayInstead also drops ends still waited for, which skipAnimation relies on; otherwise a
        // cut motion could start the next step later.
        AnimLevelUp.PlayInstead("All_01_Off");
        AnimWalk.PlayInstead("Walk_Off");
        AnimDashline.PlayInstead("Dashline_Off");
        AnimBg.PlayInstead("Bg_On");
        AnimRoad.PlayInstead("Road_On");
        AnimSuccess.PlayInstead("Off");
        AnimExcellent.PlayInstead("Off");
        AnimSkillUp.PlayInstead("Off");
        foreach (var (i, row) in m_rows.Index())
            Of(row.ctrlCard).PlayInstead($"Card{i + 1:00}_Off");
    }

    /// <summary>The entrance</summary>
    private void animation02() => AnimLevelUp.Play("All_01_In", _ => animation03());

    /// <summary>The start of the run</summary>
    private void animation03()
    {
        // The end of this start, not of the motions below, leads on to the run.
        AnimRoad.Play("Road_Start", _ => animation04());
        AnimLevelUp.Play("All_01_On");
        m_main.actors.Play("Run");
        AnimDashline.Play("Dashline_In");
        // The first row moves even when RowCount is 0.
        foreach (var (i, row) in m_rows.Take(Math.Max(1, RowCount)).Index())
        {
            Of(row.ctrlCard).Play($"Card{i + 1:00}_InOut");
            // Seven partners make two rows: the first gets min(7, 5) = 5, the second min(7 - 5, 5)
            // = 2. With none, the row gets 0 and stays silent.
            row.CardCheck(Math.Min(SelectCardCount - Row.Places * i, Row.Places));
        }
        if (RowCount > 0)
            AnimBg.Play($"Bg_Loop_{RowCount:00}");
    }

    /// <summary>The run</summary>
    private void animation04()
    {
        // Seven partners give 6 + 2 = 8 rounds. Zero rounds are over as soon as the helper finds
        // the state playing.
        var loops = RowCount > 0 ? RoadLoops + RowCount : 0;
        MemberStagingLevelUpLoopHelper.Get(AnimWalk.Object)!.Play("Walk_Loop", loops);
        // Walk and road go the same number of rounds, but the road's end alone calls the arrival.
        MemberStagingLevelUpLoopHelper.Get(AnimRoad.Object)!.Play("Road_Loop", loops, _ => animation05());
    }

    /// <summary>The arrival</summary>
    private void animation05()
    {
        AnimWalk.Play("Walk_Off");
        AnimDashline.Play("Dashline_Out");
        AnimRoad.Play("Road_Stop");
        Arrive();
        AnimLevelUp.Play("All_02_In", _ => animation06());
    }

    /// <summary>The banners</summary>
    private void animation06()
    {
        // Whatever they have just said of it
        GameRun.Current.Figures.FeelOutcome(isWon: true, m_scene.Card.CharaId);
        // The outcome's banner leads on; the skill banner plays beside it and nothing waits for
        // it.
        Banner?.Play("In", _ => animation07());
        SkillBanner?.Play("In");
    }

    private void animation07()
    {
        Banner?.Play("On");
        SkillBanner?.Play("On");
        // This also hides the tap area, so skipAnimation can no longer be reached.
        WaitForTouch(dialogOpen);
        AnimBg.Play("On");
        AnimLevelUp.Play("All_02_On");
    }

    /// <summary>All are out of breath, and a great success has a star.</summary>
    private void Arrive()
    {
        var isGreat = m_scene.m_successDecision == 1;
        m_main.actors.Play(isGreat ? "Star" : "Rest");
        // Passes over the first of Company and takes at most one; with fewer than two, no friend
        // is shown.
        var friends = isGreat ? m_scene.Company.Skip(1).Take(1) : [];
        m_main.star.SetActive(isGreat);
        m_main.friend.SetActive(friends.Any());
        foreach (var card in friends)
            m_main.friend.ShowCard(card, AppSceneMemberStaging.TagName, isBehind: true);
        if (isGreat)
            m_main.star.ShowActor(m_scene.Card.CardId, AppSceneMemberStaging.TagName);
    }

    private void skipAnimation()
    {
        // The reset must come first: after animation07 it would put the banners back to Off.
        // Arrive is called because the step that does so is skipped.
        animation01();
        Arrive();
        animation07();
    }

    private void dialogOpen()
    {
        var (card, result) = (m_scene.Card, m_resultLevelUpDialog.ui!.GetComponent<MemberStagingResultLevelUp>()!);
        // Once More goes dark only when both level and lead skill are at their top; room in either
        // keeps it.
        if (card.CardLevel >= card.CardMaxLevel && card.StarSkillLevel >= card.StarSkillMaxLevel)
            m_resultLevelUpDialog.button.EnableRight(false);
        // Init comes before the entrance so that the old values show and a tap can already end the
        // count, which starts once the dialog is in.
        result.Init(card.CardNum);
        m_resultLevelUpDialog.In(_ => result.OnInFInish());
    }
}
