using static K7.Api.Info.Event.Response;

namespace K7.Api.Codec;

/// <summary>For the body of api/info/event as the client keeps it on disk: only the outermost record has keys.</summary>
public static class MsgPackSerializer_InfoEventBody
{
    private static readonly MsgPackSerializer<Main> Serializer = new(new HashSet<Type> { typeof(Main) });

    public static MsgPackSerializer<Main> GetSerializer() => Serializer;
}
