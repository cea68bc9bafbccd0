namespace K7.Game;

/// <summary>A candidate's face in the list, with a mark once the player has the title.</summary>
public sealed class EventVoteChrSelectItemMain : Component
{
    [Authored] private Sprite m_markUp = null!;
    [Authored] private Sprite m_markTitle = null!;
    [Authored] private Picture m_texture = null!;
    [Authored] private Label m_name = null!;
    [Authored] private TovarLib.WidgetColorContainer m_team = null!;

    /// <param name="parent">The place of the list, which takes the taps.</param>
    public void Set(EventVoteChrSelectData data, int idx, SceneObject parent, EventVoteChrSelectMainList.IconClickDel click)
    {
        if (data.GetChara(idx) is not { } chara)
            return;
        m_texture.Texture = data.GetIcon(chara.charaId);
        m_name.Text = SysString.GetCharaFirstName(chara.charaId);
        m_team.ApplyColorIndex = (SysMaster.GetCharaObject(chara.charaId)?.team_type ?? 1) - 1;
        m_markUp.Object.SetActive(false);
        m_markTitle.Object.SetActive(chara.getTitle);
        parent.OnTap(() => click(chara));
    }
}
