/*
 * Fills the body of the confirmation dialog with the member's name, picture, team colour and the
 * amount, and shows a warning when the gift would climb two steps or more.
 */
using K7.Engine.Graphics;
using TovarLib;

namespace K7.Game;

/// <summary>Asks whether a member is really to get so many of the anniversary's points.</summary>
public sealed class DialogContMConfirmTrackPt : MonoAutoHierarchy
{
    private const int m_kCautionStepCount = 2;

    [Part("Color")] private WidgetColorContainer m_team = null!;
    [Part("Img_Chr")] private Picture m_imgChr = null!;
    [Part("Label_Text")] private Label m_labelText = null!;
    [Part("Ctrl_ExclMarkText")] private Label m_exclMarkText = null!;

    public void Initialize(int charaId, long amount, int changedStepCount)
    {
        m_labelText.Text = SysString.Format(
            SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Dialog_Text37), SysString.GetCharaFirstName(charaId),
            $"{amount:#,0}");
        // Team types count from 1 and colour indexes from 0: team 3 gives index 2, and an unknown
        // member is treated as team 1.
        m_team.ApplyColorIndex = (SysMaster.GetCharaObject(charaId)?.team_type ?? 1) - 1;
        m_imgChr.Texture = AppResourceManager.Load<Texture>(SysPath.GetVoteIcon(charaId), AppSceneEventAnnivUnitSel.kTagName);
        // A rise of one step passes without the warning.
        m_exclMarkText.Object.SetActive(changedStepCount >= m_kCautionStepCount);
    }
}
