namespace K7.Game;

/// <summary>A card's row of steps: how close its character is, how far it is trained, how far it has bloomed.</summary>
public sealed class CommonCardGauges : MonoAutoHierarchy
{
    private const int TrainingMax = 3;

    [Part] private CommonCardGauge[] m_gauges = [];

    /// <summary>A step for every hundred.</summary>
    public void SetIntimacy(int intimacy, int intimacy_max) => Set(intimacy, intimacy_max, 100);

    public void SetTraining(int training) => Set(training, TrainingMax, 1);

    /// <param name="scale">How much fills one step.</param>
    public void Set(int value, int value_max, float scale)
    {
        var steps = (int)scale == 0 ? 0 : value_max / (int)scale;
        foreach (var gauge in m_gauges)
        {
            gauge.SetBase(gauge.Value <= steps);
            gauge.SetGauge(Math.Clamp(value / scale - (gauge.Value - 1), 0, 1));
        }
    }

    /// <summary>Some full steps, and the next one on its way.</summary>
    public void SetTraining(int fullIndex, float fillAmount)
    {
        foreach (var gauge in m_gauges)
            gauge.SetGauge(fullIndex >= gauge.Value ? 1 : fullIndex + 1 == gauge.Value ? fillAmount : 0);
    }

    /// <summary>
    /// The card's own step is deep, and so are those before it unless the player has had a card of the group that bloomed
    /// further: then all others up to that one are light.
    /// </summary>
    public void SetBloom(int deepNum, int bloom_group_id, bool isMyCard = true)
    {
        var furthest = isMyCard ? CardBloomManager.GetBloomNum(bloom_group_id) : 0;
        foreach (var gauge in m_gauges)
            gauge.SetBloom(
                gauge.Value <= Math.Max(deepNum, furthest),
                furthest <= deepNum || gauge.Value == deepNum
                    ? CommonCardGauge.ColorStrength.Deep
                    : CommonCardGauge.ColorStrength.Light);
    }
}
