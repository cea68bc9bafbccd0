using System.Collections;

namespace K7.Game;

/// <summary>The points of a spot, with the gain that runs into them. It stands on a count-up.</summary>
public sealed class OutingMainPoint : Component
{
    public bool IsPointEffect => Counter.IsCounting;

    private CountUp Counter => GetComponent<CountUp>()!;

    /// <summary>As it stands after the counting.</summary>
    public void SetPoint(long getPoint, long nowPoint, long afterPoint)
    {
        Counter.Set(nowPoint, getPoint, afterPoint);
        Counter.Finish();
    }

    /// <summary>As it stands before.</summary>
    public void SetNumPt(long addPoint, long point) => Counter.Set(point, addPoint, point + addPoint);

    public IEnumerator PointEffect(long getPoint, long nowPoint, long afterPoint)
    {
        Counter.Set(nowPoint, getPoint, afterPoint);
        yield return Counter.Play();
    }
}
