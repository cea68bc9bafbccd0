namespace K7.Game;

/// <summary>An amount of an event's points, put together from presets or typed. It can be more than the player has.</summary>
/// <param name="nothing">The amount once it is cleared.</param>
/// <param name="changed">Runs after every change.</param>
public sealed class PointEntry(Func<long> owned, uint most, uint? nothing, Action changed)
{
    private UIDialogUIInput? _typing;

    public uint? Amount { get; private set; }

    public bool IsTooMuch => Amount > owned();

    public bool IsGood => Amount > 0 && !IsTooMuch;

    public bool HasRoomFor(uint more) => (Amount ?? 0) + more <= Math.Min(owned(), most);

    public void Add(uint more) => Set((Amount ?? 0) + more);

    public void SetAll() => Set(owned());

    public void Clear() => Change(nothing);

    public void Set(long amount) => Change((uint)Math.Clamp(amount, 0, most));

    /// <summary>Lets the player type it, beginning with what is there.</summary>
    public void Type(Action<string> typed, string? tagName)
    {
        _typing ??= UIDialogManager.CreateInput_oneLine_Integer($"{most}".Length, typed, App.UI.Fore, tagName);
        _typing.In($"{Amount}");
    }

    /// <summary>What is no number changes nothing.</summary>
    public void Take(string text)
    {
        if (text == "")
            Clear();
        else if (uint.TryParse(text, out var amount))
            Set(amount);
    }

    private void Change(uint? amount)
    {
        Amount = amount;
        changed();
    }
}
