/*
 * Fills in and plays the result of a show. The setters return the object so that a caller can
 * chain them; Run then brings it in and starts the count, and resultEnd marks the end and calls
 * what Run was given. SetPt has to come before Run, which reads m_hasPoints from it. IsEnd carries
 * a tap from DoForceEnd to the callback in Run.
 */
namespace K7.Game;

/// <summary>What an event's show has earned, running into the points that the player holds.</summary>
public sealed class PerformanceResultMain : CommonAnimatorObject
{
    [Part] private CharactorSdScript[] m_cast = [];
    [Part] private CountUp m_count = null!;
    [Part("Label_Title")] private Label m_title = null!;
    [Part("PointIcon")] private Sprite m_icon = null!;
    [Part("Ctrl_Bonus")] private CommonLabelObject m_bonus = null!;

    private Action? m_resultAction;
    private bool m_hasPoints;

    /// <summary>Whether it has ended, or a tap has cut it short.</summary>
    public bool IsEnd { get; private set; }

    public PerformanceResultMain SetPt(long prevPt, long havePt, long getPt)
    {
        // When the total hasn't moved, the count starts from it. Otherwise the start is worked
        // back from the new total, so 150 held with 50 gained starts at 100 even if prevPt was 90.
        var before = prevPt == havePt ? prevPt : havePt - getPt;
        m_hasPoints = before > 0 || getPt > 0;
        m_count.Set(before, getPt, havePt);
        m_count.Gain.SetActive(false);
        return this;
    }

    /// <param name="players">Who has played. They come as they are, in their costumes.</param>
    public PerformanceResultMain SetCast(IEnumerable<CharactorSdScript> players)
    {
        // Zip stops at the shorter side, so figures without a player keep what they have on.
        foreach (var (figure, player) in m_cast.Zip(players))
        {
            figure.SetTexture(player.GetTexture());
            figure.Wear(player.GetCostume());
        }
        return this;
    }

    public PerformanceResultMain SetTitle(string? title)
    {
        m_title.Write(title);
        return this;
    }

    public PerformanceResultMain SetIcon(string? spriteName)
    {
        if (!string.IsNullOrEmpty(spriteName))
            m_icon.SpriteName = spriteName;
        return this;
    }

    public PerformanceResultMain SetTextBonus(string? text)
    {
        m_bonus.SetActive(!string.IsNullOrEmpty(text));
        m_bonus.SetLabel(text);
        return this;
    }

    /// <summary>Comes in and counts. Where there are no points at all it doesn't show itself.</summary>
    public void Run(Action? result)
    {
        (m_resultAction, IsEnd) = (result, false);
        if (!m_hasPoints)
        {
            // Ends within this call, so the callback runs before Run returns.
            resultEnd();
            return;
        }
        In(() =>
        {
            Rejoice();
            m_count.Gain.SetActive(true);
            m_count.Play(resultEnd);
            // A tap that came before the count was running has only set IsEnd, so it is honoured
            // here.
            if (IsEnd)
                m_count.Finish();
        });
    }

    public void DoForceEnd()
    {
        IsEnd = true;
        if (m_count.IsCounting)
            m_count.Finish();
    }

    public void ResultOut(Action? result) => Out(() =>
    {
        result?.Invoke();
        SetActive(false);
    });

    public void resultEnd()
    {
        IsEnd = true;
        m_resultAction?.Invoke();
    }

    private void Rejoice()
    {
        foreach (var (i, figure) in m_cast.Index())
        {
            // The second argument grows by 0.15 with each figure: 0, 0.15, 0.3.
            figure.ctrlActAnimator!.Play("Act_030_Dance_001", i * 0.15f);
            figure.ctrlFaceAnimator!.Play(i % 2 == 0 ? "Face_Laugh" : "Face_Smile");
        }
    }
}
