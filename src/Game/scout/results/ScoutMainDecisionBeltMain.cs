namespace K7.Game;

/// <summary>The belt that shows which card the next round promises.</summary>
public sealed class ScoutMainDecisionBeltMain : MonoAutoHierarchy
{
    [Part] private CommonAnimatorObject? m_anime;
    [Part] private CommonTextureObject? m_texture;

    public void SetTexture(int card_id) => m_texture!.SetTexture(SysPath.GetCardIcon(card_id), AppSceneScoutMain.TagName);

    public void In(Action? onEnd) => m_anime!.In(onEnd);

    public void Out(Action? onEnd) => m_anime!.Out(onEnd);
}
