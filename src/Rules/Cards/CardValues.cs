namespace K7.Rules;

/// <summary>What a card can do in each kind of acting.</summary>
public readonly record struct CardValues(int Comedy, int Action, int Serious)
{
    public int Of(int attribute) => Acting.Pick(attribute, Comedy, Action, Serious, 0);
}
