/*
 * Puts the texture and name of a row on display. Title009Main calls SetChara alone at the start,
 * and SetChara before PlayIn after a pick, so that the entrance already shows the new member.
 */
namespace K7.Game;

/// <summary>The member who was picked on the title, with the name.</summary>
public sealed class Title009CharaMain : CommonAnimatorObject
{
    private const string m_kInCharaAnimeName = "Chr_In";
    private const string m_kInNameAnimeName = "Name_In";

    [Part] private CommonTextureObject[] m_charaTextures = [];
    [Authored] private CommonAnimatorObject m_nameAnime = null!;
    [Authored] private CommonLabelObject m_nameLabel = null!;

    public void SetChara(Title009Main.CharaData row)
    {
        foreach (var texture in m_charaTextures)
            texture.SetTexture(row.m_pathTexture, AppSceneTitle.TagName);
        m_nameLabel.SetLabel(SysString.GetTitle(row.m_stringId));
    }

    public void PlayIn()
    {
        Play(null, m_kInCharaAnimeName);
        // The name has an animator of its own, so it must be started separately.
        m_nameAnime.Play(null, m_kInNameAnimeName);
    }
}
