/*
 * Draws one member's row and leads the giving of points from the press of a button to the
 * refreshed list. InsideCallBack binds the row to a member id and fills its labels, gauge and
 * buttons. A press on the points button opens the input, then the confirmation, then sends the
 * request; its success shows the result and, if a step was climbed, the notice of a changed stage.
 * The member id and amount travel along this chain as arguments, while the step count waits in a
 * field.
 */
using K7.Engine.Graphics;
using TovarLib;
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>A member in the anniversary's list: what they were given, the way to their room, and the giving of more.</summary>
public sealed class EventAnnivUnitSelItem : CommonCamScrollViewItem
{
    /// <summary>
    /// One climbed step is enough for the notice, whereas the warning in the confirmation starts at
    /// two.
    /// </summary>
    private const int m_kStageIllustChangedCount = 1;

    [Part("Img_Chr")] private Picture m_imgChr = null!;
    [Part("Label_Name")] private Label m_labelName = null!;
    [Part("Label_PtNum")] private Label m_labelPtNum = null!;
    [Part("Label_GetTitle")] private Label m_labelGetTitle = null!;
    [Part("Gauge")] private Sprite m_gauge = null!;
    [Part("Color")] private WidgetColorContainer m_color = null!;
    [Part("Btn_Stage")] private CommonButton m_btnStage = null!;
    [Part("Btn_Pt")] private CommonButton m_btnPt = null!;
    private int m_charaId;
    private int m_eventId;
    private int m_changedStepCount;

    private static AppSceneEventAnnivUnitSel Scene => AppSceneEventAnnivUnitSel.Instance!;

    private static EventAnnivUnitSelDialogManager Dialogs => EventAnnivUnitSelDialogManager.Instance!;

    public override void InsideCallBack(int id)
    {
        (m_charaId, m_eventId) = (id, Scene.eventId);
        if (SysMaster.GetEventAnniv2ndStageObject(m_eventId, id) is null)
            App.AssertFatal("GetEventAnniv2ndStageObjectがNullです");
        var points = Scene.PointsOf(id);
        m_labelName.Text = SysString.GetCharaFullName(id);
        m_imgChr.Texture = AppResourceManager.Load<Texture>(SysPath.GetVoteIcon(id), AppSceneEventAnnivUnitSel.kTagName);
        m_labelPtNum.Text = SysString.Format(
            SysString.GetEvent(Ev_TotalExpendTrackPtNum), SysString.CreateSeparatedStringOrhyphen(points));
        if (SysMaster.GetEventObjectPassEventId(m_eventId)?.title_border_point is { } border)
        {
            // With a border of 1000 and 250 points the gauge stands at 0.25 and the label asks for
            // 750 more. Zero points are handled apart, which also avoids 0 divided by 0; the cast
            // keeps the division from being cut to whole numbers.
            m_gauge.FillAmount = points == 0 ? 0 : (float)points / border;
            m_labelGetTitle.Text = points >= border
                ? SysString.GetEvent(Ev_AlreadyGetTitle)
                : SysString.Format(SysString.GetEvent(Ev_GetTitleRestNum), $"{border - points:#,0}");
        }
        if (SysMaster.GetCharaObject(id) is { } chara)
        {
            m_color.ApplyColorIndex = chara.team_type - 1;
            m_gauge.SpriteName = $"Ev_Gauge01_{(int)AppSceneEventAnnivUnitSel.GetFilterClass(chara.team_type)}";
        }
        m_btnStage.SetDelegate(_ => Scene.SceneNextToAnnivStageMain(id));
        m_btnPt.SetDelegate(_ => onPressConsumePtButton());
    }

    public override void OutsideCallBack(int id)
    {
    }

    private static void inStageIllustChangedDialog(int charaId, bool isChanged)
    {
        if (isChanged)
            Dialogs.InStageIllustChangedDialog(charaId, Scene.Refresh, () => Scene.SceneNextToAnnivStageMain(charaId));
        else
            Scene.Refresh();
    }

    private void onPressConsumePtButton()
    {
        // Without points there is nothing to enter, so a notice takes the place of the input.
        if (SysUser.GetTrackEventPoint(m_eventId) == 0)
            Dialogs.InNothingTrackPointDialog();
        else
            Dialogs.InTrackPointInputDialog(m_eventId, Scene.PointsOf(m_charaId), inConfirmTrackPtDialog);
    }

    private void inConfirmTrackPtDialog(uint amount)
    {
        // Copied because the callbacks run later, when the row's field may have been bound to
        // another member.
        var charaId = m_charaId;
        // Counted before the request goes out, while the member's points do not yet include the
        // amount.
        m_changedStepCount = Scene.GetStageIllustChangedStepCount(charaId, amount);
        Dialogs.InConfirmTrackPtDialog(charaId, amount, m_changedStepCount, () => requestAnniv2ndStage(charaId, amount));
    }

    private void requestAnniv2ndStage(int charaId, uint amount) =>
        SysRequestAnniv2nd.Stage(m_eventId, charaId, amount,
            DialogNetworkError.OrTop(() => inTrackPtResultDialog(charaId, amount)));

    private void inTrackPtResultDialog(int charaId, uint amount)
    {
        // Makes the scene look for the ranking in the answer to this gift first, before the page's
        // older answer.
        Scene.HasGiven = true;
        // A count of 0 goes straight to a refresh once the result closes; 1 or more opens the
        // notice, whose close button refreshes and whose stage button enters the room.
        Dialogs.InTrackPtResultDialog(
            m_eventId, charaId, () => inStageIllustChangedDialog(charaId, m_changedStepCount >= m_kStageIllustChangedCount));
    }
}
