namespace K7.Rules;

/// <summary>The three kinds of acting, by the number that cards and acts have for their attribute.</summary>
public static class Acting
{
    public const int Comedy = 1, Action = 2, Serious = 3;

    public static T Pick<T>(int attribute, T comedy, T action, T serious, T none) =>
        attribute switch { Comedy => comedy, Action => action, Serious => serious, _ => none };
}
