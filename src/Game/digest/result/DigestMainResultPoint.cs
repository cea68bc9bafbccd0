namespace K7.Game;

/// <summary>One of two counters in a result, with the note of a bonus.</summary>
public sealed class DigestMainResultPoint : MonoAutoHierarchy
{
    [Part] private CountUp m_count = null!;
    [Part] private CommonLabelObject m_ctrlInfo = null!;
    [Part("Icon")] private Sprite m_icon = null!;
    [Part("Label_Name")] private Label m_labelName = null!;
    [Part("Ctrl_Info/*")] private Label m_labelInfo = null!;
    private Action? m_finishDel;

    public DigestMainResultPoint() => IsResting = true;

    public void Init(ResultPoint resultPoint)
    {
        m_ctrlInfo.SetActive(resultPoint.seasonCharBonus);
        if (resultPoint.bonusLabel is { } words)
            m_labelInfo.Write(words);
        m_count.Set(resultPoint.currentPoint, resultPoint.getPoint, resultPoint.afterPoint);
    }

    public void SetName(string name, string icon)
    {
        m_labelName.Write(name);
        m_icon.SpriteName = icon;
    }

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
