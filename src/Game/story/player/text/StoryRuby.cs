namespace K7.Game;

/// <summary>Puts each reading aid over its own letters, which are not all of one width, as soon as those are typed.</summary>
public sealed class StoryRuby : Component
{
    [Authored] private Label m_sample = null!;
    private readonly List<Label> m_labels = [];

    /// <summary>For each aid, how many letters must be shown.</summary>
    private readonly List<int> m_due = [];

    /// <param name="prefix">The colour codes that stand before the page in its label.</param>
    public void Place(Label page, string prefix, StoryRubyLayout ruby)
    {
        Clear();
        if (page.Layout is not { } layout)
            return;
        foreach (var (i, (from, to, text)) in ruby.Aids.Index())
        {
            if (i == m_labels.Count)
                m_labels.Add(m_sample.Object.Copy(Object, active: false).GetComponent<Label>()!);
            var (start, end) = (layout.CaretAt(prefix.Length + from), layout.CaretAt(prefix.Length + to));
            // Over letters that go on in the next line it stands where they begin.
            var middle = end.Y == start.Y ? (start + end) / 2 : start;
            m_labels[i].Text = text;
            m_labels[i].Object.LocalPosition = new Vector3(page.TextMiddle + middle + new Vector2(0, layout.TypeSize * 0.76f), 0);
            m_due.Add(to - ruby.Text.AsSpan(0, to).Count('\n'));
        }
    }

    public void ShowUpTo(int letters)
    {
        for (var i = 0; i < m_due.Count; i++)
            m_labels[i].Object.SetActive(letters >= m_due[i]);
    }

    public void Clear()
    {
        ShowUpTo(-1);
        m_due.Clear();
    }
}
