using K7.Api.Codec;

namespace K7.Api;

/// <summary>How one operation of the game server is sent and answered.</summary>
/// <param name="Path">What stands between the base URL and ".msgpack".</param>
/// <param name="Gzip">Whether the reply is wanted compressed.</param>
/// <param name="Request">Codec of the request record; null when the operation is sent without a body.</param>
/// <param name="Reply">Codec of the operation's <c>Root</c>.</param>
public sealed record ApiOperation(enApiType Type, string Path, bool Gzip, MsgPackSerializer? Request, MsgPackSerializer Reply);
