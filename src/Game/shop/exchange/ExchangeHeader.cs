namespace K7.Game;

/// <summary>The counters of what most offers are paid with.</summary>
public sealed class ExchangeHeader : CommonAnimatorObject
{
    public void Refresh()
    {
        foreach (var counter in Object.GetComponentsInChildren<OthersController>())
            counter.OnUpdate();
    }
}
