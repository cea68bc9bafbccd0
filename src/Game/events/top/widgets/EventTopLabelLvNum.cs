/*
 * Init loads the level's text once and SetLevel puts the number into it, so Init comes first.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>A level.</summary>
public sealed class EventTopLabelLvNum : CommonLabelObject
{
    private string m_placeHolder = "";

    public void Init() => m_placeHolder = SysString.GetCommon(CommonId.LevelNum);

    public void SetLevel(int lvNum) => SetLabel(SysString.Format(m_placeHolder, lvNum));
}
