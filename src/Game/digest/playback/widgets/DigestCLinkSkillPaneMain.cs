namespace K7.Game;

/// <summary>A link skill in the cut-in of an act.</summary>
public sealed class DigestCLinkSkillPaneMain : LinkSkillPanel
{
    public void OnAwake(SysUser.SkillParamator skill, List<DigestMain.IdList> idList) =>
        Show(skill, idList, AppSceneDigestMain.Instance!.masterDigestAttribute, AppSceneDigestMain.TagName);
}
