namespace K7.Server;

/// <summary>All chance in one request. Handlers throw these and no others, so that a switch can fix them.</summary>
/// <param name="luck">What every <see cref="Chance"/> that could go either way comes to; null to let it be thrown.</param>
internal sealed class Dice(Random random, bool? luck)
{
    /// <summary>A number from 0 to one below the count.</summary>
    public int Next(int count) => random.Next(count);

    public bool Chance(int percent) => percent >= 100 || percent > 0 && (luck ?? random.Next(100) < percent);

    public T Pick<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];

    /// <summary>One of several, each as likely as its weight.</summary>
    public T Pick<T>(IReadOnlyList<T> choices, Func<T, int> weightOf)
    {
        var place = random.Next(Math.Max(1, choices.Sum(weightOf)));
        foreach (var choice in choices)
        {
            place -= weightOf(choice);
            if (place < 0)
                return choice;
        }
        return choices[^1];
    }

    public void Shuffle<T>(T[] things) => random.Shuffle(things);
}
