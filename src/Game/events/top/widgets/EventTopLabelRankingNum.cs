namespace K7.Game;

/// <summary>Among the best how many in a hundred the player is.</summary>
public sealed class EventTopLabelRankingNum : CommonLabelObject
{
    /// <summary>Rounded up to a tenth. In single precision, 3 of 10 is 30.0 and not 30.1.</summary>
    public static float RateOf(uint place, uint participants) => MathF.Ceiling((float)place / participants * 1000) / 10;

    public void Init()
    {
        var rate = SysRequest.Store.MypageEventmypage?.body is { self_ranking: { } place, participants: > 0 and var all }
            ? RateOf(place, all)
            : 0;
        SetFixedString($"Top   {(rate > 0 ? EventWords.Tenths(rate) : "- ")}%");
    }
}
