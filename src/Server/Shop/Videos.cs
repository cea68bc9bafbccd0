using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using K7.Server.Players;
using K7.Server.Rules;

namespace K7.Server.Shop;

using Counter = Api.Mypage.Mypage.Response.Offerwall_leave.Offerwall_leaveObject;

/// <summary>
/// Rewarded videos: how many each place offers a day, and what one earns. A view is announced first and pays once.
/// </summary>
internal static class Videos
{
    private const int MissionPlace = 2, LpPlace = 3, SpPlace = 4, StoryPlace = 5;
    private const int SecondsToWatch = 60 * 60, MostAnnounced = 20;

    /// <summary>The counters of all places.</summary>
    public static Counter[] Left(Call call) => [.. (call.Rules.videos ?? []).Select(video => new Counter
    {
        place = video.place, max_cnt = video.max_cnt, item_data = video.item_data,
        leave = Math.Max(0, video.max_cnt - (call.Hidden.videos?.GetValueOrDefault(video.place) ?? 0)),
    })];

    /// <summary>The counters begin anew at midnight in Los Angeles.</summary>
    public static void BeginDay(Call call)
    {
        var day = Call.DayNumber(Renewals.Pacific(call.Now));
        if (call.Hidden.video_day == day)
            return;
        (call.Hidden.video_day, call.Hidden.videos) = (day, null);
    }

    /// <summary>Announces a view and gives its name, by which it is paid.</summary>
    public static string Announce(Call call, int place, string? storyId)
    {
        if (Array.Find(Left(call), counter => counter.place == place) is not { leave: > 0 })
            throw new Refusal(enStatusCode.BadRequest);
        CheckRoom(call, place);
        if (place == StoryPlace)
            Episode(call, storyId);
        var view = new VideoView
        {
            pseudo = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)),
            place = place,
            story_id = storyId,
            end = call.Hidden.status_time + SecondsToWatch,
        };
        call.Hidden.video_views = [.. (call.Hidden.video_views ?? []).TakeLast(MostAnnounced - 1), view];
        return view.pseudo;
    }

    /// <summary>Pays for a view that was announced.</summary>
    /// <param name="token">The view's name and a date, enciphered with the key that client and server share.</param>
    public static void Pay(Call call, string? token)
    {
        var pseudo = Decipher(call, token);
        var view = Array.Find(call.Hidden.video_views ?? [],
            row => row.pseudo == pseudo && row.end >= call.Hidden.status_time)
            ?? throw new Refusal(enStatusCode.BadRequest, "No such view.");
        call.Hidden.video_views = [.. call.Hidden.video_views!.Where(row => row != view)];
        var counter = Left(call).First(row => row.place == view.place);
        if (counter.leave <= 0)
            throw new Refusal(enStatusCode.UpperLimit);
        var used = call.Hidden.videos ??= [];
        used[view.place] = used.GetValueOrDefault(view.place) + 1;
        // The goods of the places for LP and SP are only there to be shown.
        switch (view.place)
        {
            case LpPlace:
                Stamina.AddLp(call, Items.LpOf(Items.VideoPercent, Stamina.LpMax(call)));
                return;
            case SpPlace:
                Stamina.AddSp(call, call.Rules.video_sp);
                return;
            case StoryPlace:
                (var act, var episode) = Episode(call, view.story_id);
                Stories.Open(call, act, episode);
                break;
        }
        foreach (var item in counter.item_data ?? [])
        {
            ItemEventInfoRootObject reward = new()
            {
                item_event_info = [new() { type = item.type, num = item.num, option_id = item.option_id }],
            };
            if (view.place == MissionPlace)
                Goods.Send(call, reward, "Video reward");
            else
                Goods.Give(call, reward, "Video reward");
        }
    }

    private static void CheckRoom(Call call, int place)
    {
        if (place == LpPlace && call.Status.lp >= Stamina.LpMax(call) || place == SpPlace && call.Status.sp >= Stamina.SpMax)
            throw new Refusal(enStatusCode.UpperLimit);
    }

    // The main story's next episode, which is the only one a video opens, and only in the first section.
    private static (int Act, int Episode) Episode(Call call, string? storyId)
    {
        var next = Stories.Next(call);
        if (next is null || !Stories.OpensByRank(call, next)
            || storyId != string.Create(CultureInfo.InvariantCulture, $"{next.act_id}-{next.episode_id}"))
            throw new Refusal(enStatusCode.BadRequest, "The episode isn't next.");
        return (next.act_id, next.episode_id);
    }

    private static string? Decipher(Call call, string? token)
    {
        try
        {
            using var aes = Aes.Create();
            aes.Key = call.Server.Vault.VideoKey;
            var text = aes.DecryptEcb(Convert.FromBase64String(Uri.UnescapeDataString(token ?? "")), PaddingMode.PKCS7);
            var plain = Encoding.UTF8.GetString(text);
            return plain[..Math.Max(0, plain.LastIndexOf('_'))];
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            return null;
        }
    }
}
