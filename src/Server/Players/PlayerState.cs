using System.Reflection;
using K7.Api.Codec;

namespace K7.Server.Players;

/// <summary>
/// A player for the length of one request. Whoever serves it simply changes the records; what has changed is found by comparing
/// them with what was read, so nothing can be forgotten when they are saved and answered. Throwing the state away undoes it all.
/// </summary>
public sealed class PlayerState
{
    // Members of the hidden record are stored under their name with this in front.
    private const string HiddenMark = ".";

    private static readonly (FieldInfo From, FieldInfo To)[] DeltaFields =
        [.. typeof(ItemSaveInfoObject).GetFields().Select(field => (typeof(UserObject).GetField(field.Name)!, field))];

    private readonly Dictionary<string, byte[]> _stored;

    /// <summary>A new player, of whom nothing is stored yet.</summary>
    internal PlayerState(uint playerId) =>
        (_stored, User, Hidden) = ([], new UserObject { player_id = playerId }, new HiddenState());

    internal PlayerState(Dictionary<string, byte[]> stored)
    {
        _stored = stored;
        var members = stored.ToLookup(member => member.Key.StartsWith(HiddenMark));
        User = Unpack<UserObject>(members[false]);
        Hidden = Unpack<HiddenState>(members[true].Select(member => KeyValuePair.Create(member.Key[1..], member.Value)));
    }

    /// <summary>What the client knows too.</summary>
    public UserObject User { get; }

    public HiddenState Hidden { get; }

    /// <summary>The members that differ from what was read, packed.</summary>
    internal Dictionary<string, byte[]> FindChanges()
    {
        var changes = new Dictionary<string, byte[]>();
        Compare("", MsgPackSerializer<UserObject>.GetSerializer().Pack(User));
        Compare(HiddenMark, MsgPackSerializer<HiddenState>.GetSerializer().Pack(Hidden));
        return changes;

        void Compare(string mark, byte[] record)
        {
            foreach ((var name, var value) in PackedRecord.Split(record))
            {
                if (!_stored.TryGetValue(mark + name, out var before) || !value.AsSpan().SequenceEqual(before))
                    changes.Add(mark + name, value);
            }
        }
    }

    /// <summary>
    /// Puts what has changed into the reply. Many replies can carry no changes, and time passes during those too; what changed
    /// then goes out with the next that can.
    /// </summary>
    /// <returns>The members to save.</returns>
    internal Dictionary<string, byte[]> Tell(Reply reply)
    {
        var changes = FindChanges();
        var before = Hidden.untold ?? [];
        (FieldInfo From, FieldInfo To)[] untold =
            [.. DeltaFields.Where(field => changes.ContainsKey(field.From.Name) || before.Contains(field.From.Name))];
        if (reply.Body is DeltaBody body && untold.Length > 0)
        {
            body.item_save_info = new();
            foreach ((var from, var to) in untold)
                to.SetValue(body.item_save_info, from.GetValue(User) ?? Empty(to));
        }
        var isTold = reply.Body is DeltaBody or Api.Info.Basic.Response.Main;
        Hidden.untold = isTold || untold.Length == 0 ? null : [.. untold.Select(field => field.From.Name)];
        return before.SequenceEqual(Hidden.untold ?? []) ? changes : FindChanges();
    }

    // Nil would leave the client its old rows.
    private static Array? Empty(FieldInfo table) =>
        table.FieldType.IsArray ? Array.CreateInstanceFromArrayType(table.FieldType, 0) : null;

    private static T Unpack<T>(IEnumerable<KeyValuePair<string, byte[]>> members) where T : class, new() =>
        MsgPackSerializer<T>.GetSerializer().Unpack(PackedRecord.Join([.. members]))!;
}
