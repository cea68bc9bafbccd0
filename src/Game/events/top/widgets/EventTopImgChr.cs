namespace K7.Game;

/// <summary>A member as one of their cards shows them.</summary>
public sealed class EventTopImgChr : CommonTextureObject
{
    public void Init(int cardId) => SetTexture(SysPath.GetCard20(cardId), AppSceneEventTop.kTagName);

    public void ReleaseTexture() => ReleaseTexture(AppSceneEventTop.kTagName);
}
