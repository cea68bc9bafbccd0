namespace K7.Game;

/// <summary>Among the best how many in a hundred the player is.</summary>
public sealed class EventTopLabelRankingNum : CommonLabelObject
{
    public void Init()
    {
        var rate = SysRequest.Store.MypageEventmypage?.body is { self_ranking: { } place, participants: > 0 and var all }
            ? EventWords.TopPercent(place, all)
            : 0;
        SetFixedString($"Top   {(rate > 0 ? EventWords.Tenths(rate) : "- ")}%");
    }
}
