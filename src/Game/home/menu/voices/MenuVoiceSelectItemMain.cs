/*
 * Draws one team's page: the team's name and colour, and a panel for each member with portrait and
 * badge. Change looks the team up in the data; for an unknown team it hides every panel. The
 * panels come with the page, so a redraw shows, hides and refills them and creates none.
 */
using System.Globalization;
using K7.Engine.Graphics;
using TovarLib;
using VoiceId = K7.Game.FixedStringAppStringVoice.ID;

namespace K7.Game;

/// <summary>A team's page in the gallery: its name, and a panel for each member with the number of unheard lines.</summary>
public sealed class MenuVoiceSelectItemMain : MonoAutoHierarchy
{
    /// <summary>
    /// Lies past the four names, so teamType leaves the label as it was and sets only the colour,
    /// at index 4.
    /// </summary>
    private const int NoTeam = 5;

    private static readonly VoiceId[] TeamNames =
        [VoiceId.Vo_MemberSpring, VoiceId.Vo_MemberSummer, VoiceId.Vo_MemberAutumn, VoiceId.Vo_MemberWinter];

    [Authored] private Title m_title = null!;
    [Authored] private Table m_row = null!;
    [Part("Member_#")] private Panel[] m_panels = [];

    public void Change(int team, MenuVoiceDataSelect data, Action<MenuVoiceDataSelect.ItemData> result)
    {
        if (data.Select.TryGetValue(team, out var members))
        {
            teamType(team);
            panelSet(members, result);
        }
        else
        {
            panelOff(-1);
        }
    }

    private void teamType(int team)
    {
        // Teams count from 1 and the arrays from 0: team 2 takes TeamNames[1] and colour index 1.
        if (team >= 1 && team <= TeamNames.Length)
            m_title.text.Write(SysString.GetVoice(TeamNames[team - 1]));
        m_title.color.ApplyColorIndex = team - 1;
    }

    /// <param name="index">-1 for all.</param>
    private void panelOff(int index)
    {
        if (index == -1)
            foreach (var panel in m_panels)
                panel.btn.SetActive(false);
        teamType(NoTeam);
    }

    private void panelSet(
        OrderedDictionary<int, MenuVoiceDataSelect.ItemData> members, Action<MenuVoiceDataSelect.ItemData> result)
    {
        // Walks the panels and not the members, so surplus ones are hidden: with 6 panels and 4
        // members the last two go off.
        for (var i = 0; i < m_panels.Length; i++)
        {
            m_panels[i].btn.SetActive(i < members.Count);
            if (i < members.Count)
                m_panels[i].Set(members.GetAt(i).Value, result);
        }
        // Comes after the loop, because the layout depends on which panels are now active.
        m_row.LayOut();
    }

    [Authored]
    private sealed class Title
    {
        public Label text = null!;
        public WidgetColorContainer color = null!;
    }

    [Authored]
    private sealed class Panel
    {
        [Part] public SceneObject btn = null!;
        [Part] private Picture img = null!;
        [Part("Label_Num")] private Label pop = null!;

        public void Set(MenuVoiceDataSelect.ItemData item, Action<MenuVoiceDataSelect.ItemData> result)
        {
            // Hides the whole badge, the label's parent, when nothing is unheard: 0 hides it, 1
            // shows it.
            pop.Object.Parent!.SetActive(item.newNum >= 1);
            pop.Text = item.newNum.ToString(CultureInfo.InvariantCulture);
            btn.Name = SysString.GetCharaFirstName(item.charaId);
            // Loaded at the first drawing and kept in the item, so later redraws reuse it.
            img.Texture = item.texture ??= AppResourceManager.Load<Texture>(
                SysString.Format(MenuVoiceDataSelect.PathPanel, item.charaId), AppSceneMenuVoice.TagName);
            btn.OnTap(() => result(item));
        }
    }
}
