using K7.Server.Friend;
using K7.Server.Rules;
using K7.Server.Shop;
using static K7.Api.enApiType;

namespace K7.Server.Home;

using Mypage = Api.Mypage.Mypage.Response;

/// <summary>The way to the home screen.</summary>
internal static class MypageOperations
{
    private const int ManyPresents = Presents.Most * 4 / 5, ManyDiamonds = 90_000;

    public static void AddTo(Handlers handlers) => handlers.Add(MypageMypage, AnswerMypage);

    private static Mypage.Main AnswerMypage(Call call)
    {
        var rules = call.Rules;
        var reply = new Mypage.Main
        {
            m_loginbonus = rules.loginbonus,
            m_loginbonus_rookie = rules.loginbonus_rookie,
            m_loginbonus_just = rules.loginbonus_just,
            m_loginbonus_limited = LoginBonus.Limited(call),
        };
        Tutorial.OfferReview(call);
        LoginBonus.Give(call, reply);
        Profiles.NoteVisit(call);

        var hidden = call.Hidden;
        reply.friend_flower_count = hidden.friend_flower_count;
        reply.friend_support_count = hidden.friend_support_count;
        reply.total_friend_point =
            (uint)Goods.Hold(call, new() { type = (int)ItemType.FriendPoint, num = hidden.friend_point_gain });
        (hidden.friend_flower_count, hidden.friend_support_count, hidden.friend_point_gain) = (0, 0, 0);

        reply.box_alert_flag = call.User.u_box?.Length >= ManyPresents ? 1 : 0;
        reply.diamond_alert_flag = call.Status.diamond_free + call.Status.diamond_purchase >= ManyDiamonds ? 1 : 0;
        // There is always something on the board; whether the player has read it, only their device knows.
        Notices.Of(call).news_flag = 1;
        reply.offerwall_leave = Videos.Left(call);
        return reply;
    }
}
