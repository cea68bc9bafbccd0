using System.Collections;

namespace K7.Game;

/// <summary>A counter in the result of an etude, which ticks in every second frame.</summary>
public sealed class EtudePoint : Component
{
    private CountUp Count => GetComponent<CountUp>()!;

    public bool IsPointEffect => Count.IsCounting;

    public IEnumerator OnInit()
    {
        yield return null;
    }

    public IEnumerator PointEffect(Action playSe, long getPoint, long nowPoint, long afterPoint)
    {
        var frame = 0;
        Count.Set(nowPoint, getPoint, afterPoint);
        Count.Counted = _ =>
        {
            if (frame++ % 2 == 0)
                playSe();
        };
        yield return Count.Play();
    }

    public void SetPoint(long getPoint, long nowPoint, long afterPoint)
    {
        Count.Counted = null;
        Count.Set(nowPoint, getPoint, afterPoint);
        Count.Finish();
    }

    public void SetNumPt(long addPoint, long point) => Count.Set(point, addPoint, point + addPoint);

    /// <param name="index">1 for a gain that has been counted.</param>
    public void SetColorContainer(int index) => Count.Settle(index == 1);
}
