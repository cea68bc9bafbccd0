namespace K7.Api.Codec;

/// <summary>The bytes aren't a record of the wanted type: cut short, of the wrong shape, or out of proportion.</summary>
public sealed class MsgPackException(string message) : Exception(message);
