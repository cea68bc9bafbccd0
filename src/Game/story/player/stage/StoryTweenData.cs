using System.Text.RegularExpressions;

namespace K7.Game;

/// <summary>What a row says about a tween: its type, and pairs such as "time=0.5 x=100".</summary>
public sealed partial class StoryTweenData
{
    public const string Time = "time", Delay = "delay", Speed = "speed", X = "x", Y = "y", Z = "z", Color = "color", R = "r",
        G = "g", B = "b", A = "a", Alpha = "alpha", Islocal = "islocal", Path = "path", EaseType = "easeType";

    private static readonly string[] Colors = [Time, Delay, Color, Alpha, R, G, B, A], Swings = [Time, Delay, X, Y, Z],
        Ways = [.. Swings, Speed], Turns = [.. Ways, Islocal], Moves = [.. Turns, Path];

    /// <summary>The names that each type takes, in the order of the types.</summary>
    private static readonly string[][] ArgTbl =
    [
        Colors, Colors, Ways, Ways, Moves, Moves, Swings, Swings, Swings, Ways, Ways, Turns, Turns, Ways, Ways, Ways, Ways,
        [.. Swings, Islocal], Swings, Swings, [],
    ];

    public readonly TweenType type;

    /// <summary>Names and their values in turns.</summary>
    public readonly List<object?> hashObjects = [];

    public StoryTweenData(string typeText, string arguments, string easing, string loop)
    {
        if (Enum.GetNames<TweenType>().Contains(typeText))
        {
            type = Enum.Parse<TweenType>(typeText);
            if (type == TweenType.Stop)
                return;
            ReadPairs(arguments.Split([' ', '='], StringSplitOptions.RemoveEmptyEntries));
        }
        if (easing != "")
            hashObjects.AddRange([EaseType, easing]);
    }

    public enum TweenType
    {
        ColorFrom,
        ColorTo,
        MoveAdd,
        MoveBy,
        MoveFrom,
        MoveTo,
        PunchPosition,
        PunchRotation,
        PunchScale,
        RotateAdd,
        RotateBy,
        RotateFrom,
        RotateTo,
        ScaleAdd,
        ScaleBy,
        ScaleFrom,
        ScaleTo,
        ShakePosition,
        ShakeRotation,
        ShakeScale,
        Stop,
        Max,
    }

    /// <summary>Of a name that is given twice, the last.</summary>
    public object? this[string name]
    {
        get
        {
            for (var i = hashObjects.Count - 2; i >= 0; i -= 2)
                if (name.Equals(hashObjects[i]))
                    return hashObjects[i + 1];
            return null;
        }
    }

    public static bool CheckArg(TweenType type, string name) => ArgTbl.ElementAtOrDefault((int)type)?.Contains(name) == true;

    /// <summary>Nothing for a name that the type doesn't take, and for a value that cannot be read.</summary>
    public static object? ParseValue(TweenType type, string name, string text) => !CheckArg(type, name) ? null : name switch
    {
        Color => null,
        Islocal => bool.TryParse(text, out var isLocal) ? isLocal : null,
        Path => Points().Matches(text)
            .Select(point => Array.ConvertAll(point.Groups[1].Value.Split(','), cell => cell.AsFloat() ?? 0))
            .Where(numbers => numbers.Length >= 3).Select(numbers => new Vector3(numbers)).ToArray(),
        _ => text.AsFloat(),
    };

    /// <summary>What the row gives of x, y and z, and the rest as it is.</summary>
    public Vector3 Over(Vector3 rest) =>
        new(this[X] as float? ?? rest.X, this[Y] as float? ?? rest.Y, this[Z] as float? ?? rest.Z);

    private void ReadPairs(string[] pieces)
    {
        if (pieces.Length == 0 || pieces.Length % 2 == 1)
            return;
        for (var i = 0; i < pieces.Length; i += 2)
        {
            hashObjects.AddRange([pieces[i], ParseValue(type, pieces[i], pieces[i + 1])]);
            if (pieces[i] == Path)
                hashObjects.AddRange(["movetopath", false]);
        }
        hashObjects.AddRange([Islocal, true]);
    }

    [GeneratedRegex(@"\[(.*?)\]")]
    private static partial Regex Points();
}
