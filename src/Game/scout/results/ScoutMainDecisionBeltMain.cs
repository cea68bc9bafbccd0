namespace K7.Game;

/// <summary>The belt that shows which card the next round promises.</summary>
public sealed class ScoutMainDecisionBeltMain : MonoAutoHierarchy
{
    [Authored] private CommonAnimatorObject? m_anime;
    [Authored] private CommonTextureObject? m_texture;

    public override void Reset()
    {
        setHierarchy(ref m_anime);
        setHierarchy(ref m_texture);
    }

    public void SetTexture(int card_id) => m_texture!.SetTexture(SysPath.GetCardIcon(card_id), AppSceneScoutMain.TagName);

    public void In(Action? onEnd) => m_anime!.In(onEnd);

    public void Out(Action? onEnd) => m_anime!.Out(onEnd);
}
