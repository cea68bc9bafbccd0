namespace K7.Game;

/// <summary>
/// Something that is shown as long as anybody still wants it: every <see cref="On"/> is matched by one <see cref="Off"/>.
/// </summary>
public sealed class SmartPointerObject : Component
{
    private int m_count;

    public int Count => m_count;

    public bool IsOn => m_count > 0;

    public void On()
    {
        m_count++;
        Object.SetActive(true);
    }

    public void Off(int count = 1)
    {
        m_count = Math.Max(0, m_count - count);
        if (m_count == 0)
            Object.SetActive(false);
    }

    public void ForceOff()
    {
        m_count = 0;
        Object.SetActive(false);
    }
}
