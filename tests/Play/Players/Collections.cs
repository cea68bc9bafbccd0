using System.Globalization;
using K7.Api.User;
using K7.Game;
using K7.Server;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Players who have something to look at behind the menu.</summary>
internal static class Collections
{
    /// <summary>The titles are earned and their rewards wait. The notice of it has been seen.</summary>
    public static void Honoured(Call call, string titles)
    {
        foreach (var title in titles.Split('+'))
            Server.Rules.Titles.Earn(call, int.Parse(title, CultureInfo.InvariantCulture), isTold: true);
    }

    /// <summary>The title was earned just now, and home has yet to tell of it.</summary>
    public static void Earned(Call call, int title) => Server.Rules.Titles.Earn(call, title);

    /// <summary>The helps of titles and jukebox have been seen.</summary>
    public static void Collector(Call call) =>
        call.User.scene_tutorial_id |= 1L << (int)TutorialSubDef.ScreenType.Title | 1L << (int)TutorialSubDef.ScreenType.Jukebox;

    /// <summary>So many pictures are in the album, and new.</summary>
    public static void Pictures(Call call, int count) => call.User.u_illust_album =
    [
        .. call.Master.m_illust_album!.Take(count)
            .Select(picture => new UIllustAlbumObject { illust_album_id = picture.illust_album_id, new_flag = 1 }),
    ];

    /// <summary>A guest has brought this card along.</summary>
    public static void Met(Call call, int cardId) =>
        Rows.Open(ref call.User.u_card_album, row => row.card_id, new() { card_id = cardId, get_type = 2 });
}
