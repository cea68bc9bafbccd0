namespace K7.Game;

/// <summary>One of two counters in a result, with the note of a bonus.</summary>
public sealed class DigestMainResultPoint : MonoAutoHierarchy
{
    [Authored] private CountUp m_count = null!;
    [Authored] private CommonLabelObject m_ctrlInfo = null!;
    [Authored] private Label m_labelName = null!, m_labelInfo = null!;
    private Action? m_finishDel;

    public DigestMainResultPoint() => IsResting = true;

    public override void Reset()
    {
        setHierarchy(ref m_count!);
        setHierarchy(ref m_ctrlInfo!);
        setHierarchy(ref m_labelName!, "Label_Name", true);
        setHierarchy(m_ctrlInfo.Object, ref m_labelInfo!);
    }

    public void Init(ResultPoint resultPoint)
    {
        m_ctrlInfo.SetActive(resultPoint.seasonCharBonus);
        if (resultPoint.bonusLabel is { } words)
            m_labelInfo.Write(words);
        m_count.Set(resultPoint.currentPoint, resultPoint.getPoint, resultPoint.afterPoint);
    }

    public void SetName(string name) => m_labelName.Write(name);

    public void OnStart(Action finishDel)
    {
        m_finishDel = finishDel;
        m_count.Play(() => m_finishDel?.Invoke());
    }

    /// <summary>Shows the end, and tells nobody.</summary>
    public void OnSkip()
    {
        m_finishDel = null;
        m_count.Finish();
    }

    /// <param name="bonusLabel">Without one the note keeps its template's words.</param>
    public sealed record ResultPoint(long getPoint, long currentPoint, long afterPoint, bool seasonCharBonus, string? bonusLabel);
}
