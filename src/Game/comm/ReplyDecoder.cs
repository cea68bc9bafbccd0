namespace K7.Game;

/// <summary>
/// Turns the bytes of a reply into its record, on any thread, and does there what would take long later. Nothing that
/// the client holds is touched until the whole reply has proved sound.
/// </summary>
internal static class ReplyDecoder
{
    /// <summary>Nothing when the bytes are no such reply.</summary>
    public static Reply? Decode(enApiType apiType, ReadOnlySpan<byte> bytes)
    {
        try
        {
            return Read(apiType, bytes);
        }
        catch (Exception failure)
        {
            App.LogError($"{ApiOperations.Get(apiType).Path}: the reply can't be decoded: {failure.Message}");
            return null;
        }
    }

    private static Reply Read(enApiType apiType, ReadOnlySpan<byte> bytes)
    {
        var reply = (Reply?)ApiOperations.Get(apiType).Reply.Unpack(bytes) ?? throw new InvalidDataException("It is nothing.");
        if ((enStatusCode)reply.status_code != enStatusCode.OK)
            return reply;
        var lacksBody = apiType switch
        {
            enApiType.InfoBasic => reply is not Api.Info.Basic.Response.Root { body.master: not null },
            enApiType.InfoConfig or enApiType.InfoLow or enApiType.InfoEvent => reply.Body is null,
            _ => false,
        };
        if (lacksBody)
            throw new InvalidDataException("It lacks what it should bring.");
        MasterCache.Of(apiType)?.Write(reply.Body!);
        DataStore.PrepareMerge(reply);
        return reply;
    }
}
