using static K7.Api.enApiType;

namespace K7.Server.Home;

using Cardalbum = Api.Cardalbum.Read;
using Illustalbum = Api.Illustalbum.Read;
using Music = Api.Music.Read;
using Voice = Api.Voice.Read;

/// <summary>Takes the marks off what the player has seen or heard for the first time.</summary>
internal static class CollectionOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Cardalbum.Request.Main, Cardalbum.Response.Main>(CardalbumRead, (call, request) =>
        {
            foreach (var row in Seen(call.User.u_card_album, row => row.card_id, request.card_album_id_list))
                row.new_flag = 0;
            return new();
        });
        handlers.Add<Music.Request.Main, Music.Response.Main>(MusicRead, (call, request) =>
        {
            foreach (var row in Seen(call.User.u_music, row => row.music_id, request.music_id_list))
                row.new_flag = 0;
            return new();
        });
        handlers.Add<Voice.Request.Main, Voice.Response.Main>(VoiceRead, (call, request) =>
        {
            foreach (var row in Seen(call.User.u_voice, row => row.voice_id, request.voice_id_list))
                row.new_flag = 0;
            return new();
        });
        handlers.Add<Illustalbum.Request.Main, Illustalbum.Response.Main>(IllustalbumRead, (call, request) =>
        {
            var album = call.User.u_illust_album ?? [];
            foreach (var row in Seen(album, row => row.illust_album_id, request.illust_album_id_list))
                row.new_flag = 0;
            return new() { u_illust_album = album };
        });
    }

    private static IEnumerable<T> Seen<T>(T[]? rows, Func<T, int> idOf, int[]? ids) =>
        (rows ?? []).Where(row => ids?.Contains(idOf(row)) == true);
}
