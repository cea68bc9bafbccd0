namespace K7.Game;

/// <summary>A large gauge with a spark at its head, and a mark at what is to be reached.</summary>
public sealed class BrightGauge : MonoAutoHierarchy
{
    [Part("Gauge")] private Sprite m_fill = null!;
    [Part("Head")] private SceneObject m_head = null!;
    [Part("Mark")] private SceneObject m_mark = null!;

    public BrightGauge() => IsResting = true;

    /// <summary>From 0 to 1. A motion moves it as <c>BrightGauge.amount</c>.</summary>
    public float Amount
    {
        get => m_fill.FillAmount;
        set
        {
            m_fill.FillAmount = Math.Clamp(value, 0, 1);
            Put(m_head, Amount > 0 ? Amount : null);
        }
    }

    /// <param name="amount">Nothing hides the mark.</param>
    public void SetMark(float? amount) => Put(m_mark, amount);

    private void Put(SceneObject part, float? amount)
    {
        part.SetActive(amount is not null);
        part.LocalPosition = new Vector3((Math.Clamp(amount ?? 0, 0, 1) - 0.5f) * m_fill.Width, 0, 0);
    }
}
