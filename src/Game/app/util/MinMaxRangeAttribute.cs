namespace K7.Game;

/// <summary>Notes between which values a field of a template makes sense. Nothing holds to it while the game runs.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MinMaxRangeAttribute(float minLimit, float maxLimit) : Attribute
{
    public readonly float minLimit = minLimit;
    public readonly float maxLimit = maxLimit;
}
