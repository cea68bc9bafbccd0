using System.Collections.Concurrent;

namespace K7.Packer.Art;

/// <summary>
/// Keeps what is made once and used by many. What nobody has taken for long goes, and is made anew if somebody still wants it.
/// Any number of threads may take.
/// </summary>
internal sealed class Shelf<T>(int room)
{
    private readonly ConcurrentDictionary<object, Item> _items = [];
    private long _now;

    public T Take(object key, Func<T> make)
    {
        var item = _items.GetOrAdd(key, _ => new Item(new(make)));
        item.Taken = Interlocked.Increment(ref _now);
        if (_items.Count > room)
            Clear();
        return item.Made.Value;
    }

    /// <summary>Somebody may still be drawing what goes. So the collector frees it, who doesn't see by itself how large it is.</summary>
    private void Clear()
    {
        lock (_items)
        {
            if (_items.Count <= room)
                return;
            foreach (var (old, _) in _items.ToArray().OrderBy(one => one.Value.Taken).Take(room / 2))
                _items.TryRemove(old, out _);
        }
        GC.Collect();
    }

    private sealed class Item(Lazy<T> made)
    {
        public Lazy<T> Made { get; } = made;

        public long Taken { get; set; }
    }
}
