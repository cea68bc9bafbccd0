/*
 * Fills the panel of partners for one place of an outing, with the team's name and sign above five
 * card pictures. UIDialogLessonPartner calls Refresh before each opening, and the two ids kept
 * here let a repeated call for the same place return at once.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The team of an outing's place, and its partners. Those who take turns in the lesson wear the team's sign.</summary>
public sealed class UIDialogLessonPartnerMain : MonoAutoHierarchy
{
    private const string IconClassName = "IconClass0{0}";
    private const int Places = 5;

    [Part("ClassIcon")] private Sprite m_iconClass = null!;
    [Part("Label_Text01")] private Label m_textClass = null!;
    [Part("Partners")] private Table m_row = null!;
    [Part("Partner_#")] private Picture[] m_cardIcons = [];
    [Part("Class_#")] private Sprite[] m_charaIconClass = [];
    private int m_programID;
    private int m_lessonID;

    public UIDialogLessonPartnerMain() => IsResting = true;

    private static string[] TeamType =>
        ["", SysString.ClassSpring, SysString.ClassSummer, SysString.ClassAutumn, SysString.ClassWinter];

    public void Refresh(int programId, int lessonId, string tagName)
    {
        // The ids are kept only at the end, so a place without a row leaves the panel as it was
        // and is looked up again next time.
        if (programId == m_programID && lessonId == m_lessonID
            || SysMaster.GetProgramLessonSpotObject(programId, lessonId) is not { } spot)
            return;
        m_textClass.Write(TeamType.ElementAtOrDefault(spot.tmp_team_type));
        // Type 2 gives IconClass02 here and the third entry of TeamType above; a type beyond 4
        // gives a null name.
        m_iconClass.SpriteName = SysString.Format(IconClassName, spot.tmp_team_type);
        for (var i = 0; i < Places; i++)
        {
            // A missing list and a short one both give null: with two partners, pictures 2 to 4
            // are switched off.
            var partner = spot.partner_ids?.ElementAtOrDefault(i);
            m_cardIcons[i].Object.SetActive(partner is not null);
            if (partner is null)
                continue;
            m_cardIcons[i].Texture =
                AppResourceManager.Load<Texture>(SysPath.GetCardIcon(partner.pre_filename, partner.post_filename), tagName);
            m_charaIconClass[i].Object.SetActive(partner.position_no is not null);
            m_charaIconClass[i].SpriteName = m_iconClass.SpriteName;
        }
        m_row.LayOutNextFrame();
        (m_programID, m_lessonID) = (programId, lessonId);
    }
}
