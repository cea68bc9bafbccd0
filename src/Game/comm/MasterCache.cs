using System.Globalization;
using System.Security.Cryptography;
using K7.Api.Codec;

namespace K7.Game;

/// <summary>
/// A part of the master data on disk: the body of the last info/low or info/event reply. It counts while its digest is
/// the stored one. The file is read and written on any thread, the notes about it only on the main thread.
/// </summary>
internal sealed class MasterCache
{
    public const string SAVE_DATA_DIR_PATH = "System/SaveData/";

    private const string NoRevision = "1";
    private const string NoHash = "0123456789ABCDEF"; // no digest looks like this

    private static readonly PerGame<MasterCache> OwnLow = new(() => new("low", MsgPackSerializer_InfoLowBody.GetSerializer()));
    private static readonly PerGame<MasterCache> OwnEvent =
        new(() => new("event", MsgPackSerializer_InfoEventBody.GetSerializer()));

    private readonly string _path;
    private readonly string _keyRevision;
    private readonly string _keyHash;
    private readonly MsgPackSerializer _body;
    private string? _writtenHash;

    private MasterCache(string name, MsgPackSerializer body)
    {
        _path = $"{SAVE_DATA_DIR_PATH}info_{name}.dat";
        _keyRevision = $"revison_{name}";
        _keyHash = $"hash_revision_{name}";
        _body = body;
    }

    public static MasterCache Low => OwnLow.Value;

    public static MasterCache Event => OwnEvent.Value;

    /// <summary>The revision that the client holds; every request tells it to the server.</summary>
    public string Revision => AppSaveDataManager.GetString(_keyRevision, NoRevision);

    /// <summary>The digest that the file must have.</summary>
    public string Hash => AppSaveDataManager.GetString(_keyHash, NoHash);

    /// <summary>The cache behind an operation; most have none.</summary>
    public static MasterCache? Of(enApiType apiType) => apiType switch
    {
        enApiType.InfoLow => Low,
        enApiType.InfoEvent => Event,
        _ => null,
    };

    /// <summary>The reply that saves asking the server, or nothing when there is no file with that digest.</summary>
    public Reply? Answer(string hash)
    {
        if (hash == NoHash || new AppFileInfo(_path).ReadMD5(out var found) is not { } bytes || found != hash)
            return null;
        try
        {
            Reply? reply = _body.Unpack(bytes) switch
            {
                Api.Info.Low.Response.Main low => new Api.Info.Low.Response.Root { body = low },
                Api.Info.Event.Response.Main events => new Api.Info.Event.Response.Root { body = events },
                _ => null,
            };
            if (reply is null)
                return null;
            reply.status_code = (int)enStatusCode.OK;
            reply.reason_phrase = "OK";
            DataStore.PrepareMerge(reply);
            return reply;
        }
        catch (MsgPackException)
        {
            return null; // written by another version of the game
        }
    }

    /// <summary>Replaces the file. It counts from the next <see cref="Accept"/> on.</summary>
    public void Write(object body)
    {
        var bytes = _body.Pack(body);
        _writtenHash = new AppFileInfo(_path).Write(bytes) ? Convert.ToHexStringLower(MD5.HashData(bytes)) : null;
    }

    /// <summary>Notes the data that was just taken over. The caller saves the notes.</summary>
    public void Accept(int revision)
    {
        AppSaveDataManager.SetString(_keyRevision, revision.ToString(CultureInfo.InvariantCulture));
        AppSaveDataManager.SetString(_keyHash, _writtenHash ?? NoHash);
    }

    public void SaveRevision(string revision)
    {
        AppSaveDataManager.SetString(_keyRevision, revision);
        AppSaveDataManager.Save();
    }

    /// <summary>The server has newer data, so the next request goes there. The caller saves the note.</summary>
    public void Reset() => AppSaveDataManager.SetString(_keyHash, NoHash);
}
