using System.Globalization;

namespace K7.Game;

/// <summary>
/// One row of a download's display: a bar, what it measures, and the share done. It sets texts when they change.
/// </summary>
public sealed class DownloadProgressRow : Component
{
    /// <summary>The share of the house that is there before the first file: nobody likes to wait alone.</summary>
    private const float EarlyGuests = 0.35f;

    [Part("Gauge")] private Sprite? m_spriteBar;
    [Part("Label_Title")] private Label? m_labelTitle;
    [Part("Label_Percent")] private Label? m_labelParcent;

    /// <summary>People who come in as the bar fills.</summary>
    [Authored] private Audience? m_house;

    private string? _countText;
    private float _share = -1;
    private (int, int, long) _count = (-1, 0, 0);
    private FixedStringAppStringCmn.ID? _title;

    public void SetShare(float share)
    {
        share = Math.Clamp(share, 0, 1);
        if (share == _share)
            return;
        _share = share;
        if (Alive(m_spriteBar))
            m_spriteBar.FillAmount = share;
        m_house?.Fullness = float.Lerp(EarlyGuests, 1, share);
        if (Alive(m_labelParcent))
            m_labelParcent.Text = (share * 100).ToString("f2", CultureInfo.InvariantCulture);
    }

    public void SetTitle(FixedStringAppStringCmn.ID title)
    {
        if (title == _title || !Alive(m_labelTitle))
            return;
        (_title, _count) = (title, (-1, 0, 0));
        m_labelTitle.Text = SysString.GetCommon(title);
    }

    /// <summary>Titles the row with so many of so many files, and with all their bytes, if there are any.</summary>
    public void SetCount(int now, int total, long size)
    {
        if (_count == (now, total, size) || !Alive(m_labelTitle))
            return;
        (_title, _count) = (null, (now, total, size));
        m_labelTitle.Text = size == 0
            ? $"{now}/{total}"
            : SysString.Format(_countText, now, total, SysString.CreateRoundupString(size / 1048576f, 1));
    }

    /// <summary>The title comes with the text that has places for the numbers.</summary>
    protected override void Wake()
    {
        if (Alive(m_labelTitle))
            _countText = Sys.GetFixedString(m_labelTitle);
    }
}
