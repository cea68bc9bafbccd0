namespace K7.Game;

/// <summary>Draws by weights. The draw begins at 1, so weights are best written as percentages.</summary>
public static class WeightedDraw
{
    public static T? From<T>(IReadOnlyList<T>? entries, Func<T, float> weightOf) where T : class
    {
        var total = entries?.Sum(weightOf) ?? 0;
        return At(entries, weightOf, float.Lerp(1, total, AppRandom.Shared.NextSingle()));
    }

    /// <summary>The first entry at which the sum of the weights has reached the draw.</summary>
    public static T? At<T>(IReadOnlyList<T>? entries, Func<T, float> weightOf, float draw) where T : class
    {
        var sum = 0f;
        return entries?.FirstOrDefault(entry => (sum += weightOf(entry)) >= draw);
    }
}
