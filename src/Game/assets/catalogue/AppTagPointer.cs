namespace K7.Game;

/// <summary>The tags that hold something, each once for every hold that it took.</summary>
/// <param name="finishDel">Runs whenever letting go leaves no holder, even if there was none before.</param>
public sealed class AppTagPointer(Action? finishDel)
{
    private readonly List<string> m_tags = [];

    public bool IsUse => m_tags.Count > 0;

    public bool Has(string tagName) => m_tags.Contains(tagName);

    public void Add(string tagName) => m_tags.Add(tagName);

    /// <summary>Gives one of the tag's holds back.</summary>
    public void Sub(string tagName)
    {
        m_tags.Remove(tagName);
        Finish();
    }

    /// <summary>Gives all of the tag's holds back.</summary>
    public void Clear(string tagName)
    {
        if (IsUse)
            m_tags.RemoveAll(tagName.Equals);
        Finish();
    }

    public void Clear()
    {
        m_tags.Clear();
        Finish();
    }

    private void Finish()
    {
        if (!IsUse)
            finishDel?.Invoke();
    }
}
