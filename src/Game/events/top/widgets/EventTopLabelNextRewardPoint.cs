namespace K7.Game;

/// <summary>The points to the next reward, or a hyphen.</summary>
public sealed class EventTopLabelNextRewardPoint : CommonLabelObject
{
    public void Init(long nextRewardPoint) => SetFixedString(SysString.CreateSeparatedStringOrhyphen(nextRewardPoint));
}
