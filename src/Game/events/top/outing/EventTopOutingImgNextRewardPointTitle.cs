namespace K7.Game;

/// <summary>The plate below a spot's name.</summary>
public sealed class EventTopOutingImgNextRewardPointTitle : CommonSpriteObject
{
    public void Init(int teamType) => SetSpriteInt(teamType);
}
