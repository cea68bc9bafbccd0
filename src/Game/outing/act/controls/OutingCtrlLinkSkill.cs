using System.Collections;

namespace K7.Game;

/// <summary>Announces the unit's link skills before the play at a spot begins.</summary>
public sealed class OutingCtrlLinkSkill : Component
{
    private LinkSkillCutIn? m_cutIn;

    /// <param name="parent">Not used: the panels lie on the layer that their template names.</param>
    public IEnumerator OnInit(OutingCtrlLinkSkillPanel.InnerOutingLinkSkill[] skills, SceneObject? parent)
    {
        if (skills.Length == 0)
            yield break;
        m_cutIn = new(Create("OutingMain_LinkSkill_Title"));
        foreach (var (i, skill) in skills.Index())
        {
            var panel = Create("OutingMain_LinkSkill_Panel").GetComponent<OutingCtrlLinkSkillPanel>()!;
            panel.Object.Name = $"linkSkillPanel_0{i}";
            yield return panel.OnInit(skill);
            panel.Reposition();
            m_cutIn.Add(panel);
        }
        // More than fit on the screen aren't announced at all.
        if (skills.Length > LinkSkillCutIn.MostPanels)
            m_cutIn = null;
    }

    /// <summary>Ends as the panels begin to leave.</summary>
    public IEnumerator OnStart()
    {
        if (m_cutIn is null)
            yield break;
        Run(m_cutIn.Play());
        yield return Wait.Seconds(m_cutIn.SecondsShown);
    }

    private static SceneObject Create(string name) =>
        AppUIManager.CreateInstancePanel(AppSceneOutingMain.Templates + name, AppSceneOutingMain.TagName);
}
