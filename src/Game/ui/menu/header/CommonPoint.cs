using System.Collections;
using TovarLib;

namespace K7.Game;

/// <summary>A total and what is being added to it, which flows from one to the other with a sound.</summary>
public sealed class CommonPoint : Component
{
    private const float PauseSeconds = 0.5f;
    private const float CountSeconds = 1.5f;

    [Authored] private NumPt m_numPt = new();
    [Authored] private NumPlusPt m_numPlusPt = new();
    private bool m_isPointEffect;

    /// <summary>Whether points are flowing.</summary>
    public bool IsPointEffect => m_isPointEffect;

    public void SetNumPt(long addPoint, long point)
    {
        m_numPt.Write(point);
        m_numPlusPt.Write(addPoint);
    }

    /// <summary>Shows how it ends.</summary>
    public void SetPoint(long getPoint, long nowPoint, long afterPoint)
    {
        SetNumPt(nowPoint == afterPoint ? getPoint : 0, afterPoint);
        SetColorContainer(1);
    }

    public void SetColorContainer(int index)
    {
        if (m_numPlusPt.m_colorContainer is { } colors)
            colors.ApplyColorIndex = index;
    }

    public IEnumerator OnInit()
    {
        yield return null;
    }

    /// <summary>Lets the points flow, a step each frame, for as long as the caller goes on.</summary>
    /// <param name="isRoop">Plays the cue again and again, in place of once for the whole way.</param>
    public IEnumerator PointEffect(
        AppCueSheet? playSe, string cueName, bool isRoop, long getPoint, long nowPoint, long afterPoint)
    {
        m_isPointEffect = true;
        for (var waited = 0f; waited < PauseSeconds; waited += AppTime.deltaTime)
            yield return null;
        if (nowPoint != afterPoint)
        {
            playSe?.playSe(cueName);
            var time = 0f;
            var frame = 0;
            long flowed;
            do
            {
                yield return null;
                time = Math.Min(time + AppTime.deltaTime, CountSeconds);
                flowed = time < CountSeconds ? (long)(getPoint * (double)time / CountSeconds) : getPoint;
                SetNumPt(getPoint - flowed, nowPoint + flowed);
                if (isRoop && ++frame % 2 == 0)
                    playSe?.playSe(cueName);
            }
            while (flowed < getPoint);
            if (!isRoop)
                playSe?.stop(cueName, false);
        }
        SetColorContainer(1);
        m_isPointEffect = false;
    }

    /// <summary>A number with its separators.</summary>
    [Authored]
    public class NumPt
    {
        public Table? m_table;
        public Sprite?[] m_numList = [];
        public Sprite?[] m_commaList = [];

        public void Write(long number)
        {
            NumberFace.ShowCommas(m_commaList, NumberFace.Points.Write(m_numList, number));
            m_table?.LayOut();
        }
    }

    [Authored]
    public sealed class NumPlusPt : NumPt
    {
        public WidgetColorContainerMaster? m_colorContainer;
    }
}
