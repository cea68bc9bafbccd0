namespace K7.Server.Tests;

using Places = Api.Mypage.Eventcheer;
using Ranking = Api.Mypage.Eventranking;
using Vote = Api.Cheer.Vote;

/// <summary>Rankings and votes in the game's own world.</summary>
public class VoteTests
{
    private const int Darling = 401, Rafe = 11;

    [Fact]
    public async Task ThePlayerStandsInTheRankingWhereTheEventsPageSays()
    {
        await using var director = await Director.OnDay(5);
        Assert.Equal((1u, 0u), await Page(0) is var first ? (first.page_no, first.self_ranking) : default);
        await director.PlayEasily(Darling, firstDay: 5, days: 1);

        var own = await Page(0);
        RankingListObject row = Assert.Single(own.ranking_list!, row => row.player_id == director.User.player_id);
        var top = await director.Do<Api.Mypage.Eventmypage.Response.Main>(
            new Api.Mypage.Eventmypage.Request.Main { event_id = Darling });
        Assert.Equal((top.self_ranking, top.participants, director.Points(Darling)),
            (row.event_ranking, own.participants, row.event_point));

        var all = new List<RankingListObject>();
        for (uint page = 1, last = (await Page(uint.MaxValue)).page_no; page <= last; page++)
            all.AddRange((await Page(page)).ranking_list!);
        Assert.Equal(Enumerable.Range(1, 1000), all.Select(row => (int)row.event_ranking));
        Assert.Equal(all.OrderByDescending(row => row.event_point), all);
        Assert.Distinct(all.Select(row => row.player_id));
        Assert.All(all, row => Assert.Contains(director.Master.m_card!, card => card.card_id == row.deck_favorite![0].card_id));

        Task<Ranking.Response.Main> Page(uint number) =>
            director.Do<Ranking.Response.Main>(new Ranking.Request.Main { event_id = Darling, page_no = number });
    }

    [Fact]
    public async Task VotesMovePointsRaiseThePlaceAndEarnTheTitleAtTheBorder()
    {
        await using var director = await Director.OnDay(5);
        await director.PlayEasily(Darling, firstDay: 5, until: () => Held() > 5000);
        var held = Held();

        var place = await Give(1);
        Assert.True(await Give(4998) < place);
        Assert.DoesNotContain(director.User.u_title!, title => title.title_id == 4011);
        await Give(1);
        Assert.Contains(director.User.u_title!, title => title.title_id == 4011);
        Assert.Equal((held - 5000, 5000), (Held(), Assert.Single(director.User.u_event_cheer_place!).cheer_point));
        Assert.Equal(Held(), Assert.Single(director.User.u_track_point!).track_point); // the result of an act reads it there
        Assert.Equal(485, await director.Client.Status(Cheer(Rafe, (uint)Held() + 1)));

        await director.ComeBack(8);
        Assert.Contains("is in the lead", await Results());
        await director.ComeBack(9);
        Assert.Equal(461, await director.Client.Status(Cheer(Rafe, 1)));
        Assert.Matches(@"(?s)has chosen.*Rafe Calloway[^\n]*\(5,000 from you\)", await Results());
        Assert.DoesNotContain("Rafe", await Results(Guid.NewGuid().ToString()));

        long Held() => director.User.u_cheer_point?.SingleOrDefault()?.cheer_point ?? 0;

        async Task<uint> Give(uint points) =>
            (await director.Do<Vote.Response.Main>(Cheer(Rafe, points)))
                .ranking_info!.Single(row => row.chara_id == Rafe).ranking;

        async Task<string> Results(string? device = null)
        {
            using var http = new HttpClient { DefaultRequestHeaders = { { "X-Uuid", device ?? director.Client.Uuid } } };
            return await http.GetStringAsync(new Uri(director.Client.Address, $"pages/cheer-result?event_id={Darling}"));
        }
    }

    [Fact]
    public async Task WhatIsNoVoteOrNotOpenIsRefused()
    {
        await using var director = await Director.OnDay(5);
        (object Request, int Status)[] cases =
        [
            (Cheer(Rafe, 0), 400), (Cheer(41, 1), 400), (Cheer(Rafe, 1), 485),
            (new Places.Request.Main { event_id = 201 }, 400),
            (new Ranking.Request.Main { event_id = 501 }, 400), (new Ranking.Request.Main { event_id = 601 }, 461),
        ];
        foreach ((var request, var status) in cases)
            Assert.Equal(status, await director.Client.Status(request));
        await director.ComeBack(13);
        Assert.Equal(461, await director.Client.Status(new Places.Request.Main { event_id = Darling }));
    }

    private static Vote.Request.Main Cheer(int charaId, uint points) =>
        new() { event_id = Darling, chara_id = charaId, cheer_point = points };
}
