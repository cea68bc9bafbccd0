/*
 * Splits the words after a verb into a queue of plain values and a dictionary of keyed ones, then
 * hands them out in the types its callers ask for. The constructor reads all values at once. Next
 * takes plain values in their written order, while the keyed getters go through Find, which notes
 * each key it is asked for. End compares that note with what was given, so it belongs after the
 * last question.
 */
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Templates;
using K7.Packer.Text;

namespace K7.Packer.Stagings;

/// <summary>
/// What a line says after its verb. A preposition is a key for the value behind it: "to Door in 2" is to=Door in=2. Whatever
/// nobody asked for is a slip.
/// </summary>
internal sealed class Direction
{
    private static readonly string[] Prepositions = ["at", "to", "by", "from", "in", "for", "into", "facing"];

    private readonly Queue<TemplateValue> _plain = [];
    private readonly Dictionary<string, TemplateValue> _keyed = [];
    private readonly HashSet<string> _asked = [];

    public Direction(SourceLine line, string verb, IReadOnlyList<SourceWord> words, Scope scope)
    {
        (Line, Verb) = (line, verb);
        for (var i = 0; i < words.Count; i++)
        {
            var word = words[i];
            // Only a word without a key counts as a preposition, and it uses up the word behind
            // it: "Hi for 2" queues Hi and stores for=2. A preposition at the very end has nothing
            // to take and throws.
            if (word.Key == "" && Prepositions.Contains(word.Value))
                word = ++i < words.Count
                    ? words[i] with { Key = word.Value }
                    : throw Error($"What comes after \"{word.Value}\"?");
            var value = ValueReader.Read(word.Value, scope, line);
            if (word.Key == "")
                _plain.Enqueue(value);
            else if (!_keyed.TryAdd(word.Key, value))
                throw Error($"\"{word.Key}\" is given twice.");
        }
    }

    public SourceLine Line { get; }

    public string Verb { get; }

    public bool HasMore => _plain.Count > 0;

    public ContentException Error(string message) => Line.Error(message);

    /// <summary>The next value that stands without a key.</summary>
    public TemplateValue Next(string what) => _plain.TryDequeue(out var value) ? value : throw Error($"\"{Verb}\" needs {what}.");

    public TemplateValue? Find(string key)
    {
        // Noted even when the key is missing, so that End accepts optional keys that were looked
        // up and can offer them as spellings.
        _asked.Add(key);
        return _keyed.TryGetValue(key, out var value) ? value : null;
    }

    public TemplateValue Need(string key) => Find(key) ?? throw Error($"\"{Verb}\" needs \"{key}\".");

    public string Text(string key, string usual = "") => Find(key)?.ToString() ?? usual;

    public bool Switch(string key) => Find(key) is { Number: not 0 };

    public double? Number(string key) => Find(key) is { } value ? NumberOf(value) : null;

    public double NumberOf(TemplateValue value) =>
        value.Kind == TemplateValue.Kinds.Number ? value.Number : throw Error($"\"{value}\" is no number.");

    /// <summary>Seconds, in whole frames.</summary>
    public double Seconds(string key, double usual) =>
        (Number(key) ?? usual) is >= 0 and var seconds ? Scene.OnFrame(seconds) : throw Error("Time doesn't run backwards.");

    public float[] Numbers(TemplateValue value) =>
        value.Kind == TemplateValue.Kinds.List
            ? Array.ConvertAll(value.Items, item => (float)NumberOf(item))
            : [(float)NumberOf(value)];

    /// <summary>"x,y" or "x,y,z".</summary>
    public Vector3? Offset(string key) => Find(key) is not { } value ? null : Numbers(value) switch
    {
        [var x, var y] => new Vector3(x, y, 0),
        [var x, var y, var z] => new Vector3(x, y, z),
        _ => throw Error($"\"{key}\" takes x,y or x,y,z."),
    };

    /// <summary>
    /// A missing or empty "ease" gives the caller's usual one. A name is matched without regard to
    /// case, and an unknown one throws.
    /// </summary>
    public Ease Ease(Ease usual) => Text("ease") is not { Length: > 0 } name ? usual
        : Enum.TryParse<Ease>(name, ignoreCase: true, out var ease) ? ease
        : throw Error($"There is no ease \"{name}\".{Spelling.Hint(name, Enum.GetNames<Ease>())}");

    public void End()
    {
        // Values that no Next has taken are still in the queue; the first of them is reported
        // before any unasked key.
        if (_plain.TryPeek(out var rest))
            throw Error($"\"{Verb}\" has no use for \"{rest}\".");
        if (_keyed.Keys.FirstOrDefault(key => !_asked.Contains(key)) is { } unknown)
            throw Error($"\"{Verb}\" has no use for \"{unknown}\".{Spelling.Hint(unknown, _asked)}");
    }
}
