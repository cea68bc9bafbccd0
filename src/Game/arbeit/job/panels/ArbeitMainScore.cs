/*
 * Shows three numbers and rewrites a label only when its number changes, since each write also
 * plays the landing animation. Init has to run before each game: it resets the numbers, the
 * clock's colour and the warning.
 */
using System.Globalization;
using TovarLib;

namespace K7.Game;

/// <summary>The coins and boxes caught so far, and the seconds that are left.</summary>
public sealed class ArbeitMainScore : ArbeitPanel
{
    [Authored] private Label coin = null!;
    [Authored] private Label item = null!;
    [Authored] private Label time = null!;
    [Authored] private UILabelColorContainer color = null!;
    [Authored] private Animator warning = null!;
    private int m_coin;
    private int m_item;
    private int m_remainTime;

    public void Init()
    {
        // Goes past the comparison in SetCoin, which would skip the write when the count is
        // already 0.
        setCoin(0);
        setItem(0);
        // Forgets the last second shown; otherwise a new game that begins at the same number would
        // leave the clock unwritten.
        m_remainTime = 0;
        SetTime((int)AppSceneArbeit.Instance!.InGame.Time.GameTime);
        color.ApplyColorIndex = 0;
        warning.Play("Off");
    }

    public void SetCoin(int count)
    {
        if (count != m_coin)
            setCoin(count);
    }

    public void SetItem(int count)
    {
        if (count != m_item)
            setItem(count);
    }

    public void SetTime(int seconds)
    {
        if (seconds == m_remainTime)
            return;
        Write(time, m_remainTime = seconds);
        // The colour index doubles as a flag: once it is 1, the warning isn't started again on
        // each later second.
        if (seconds > ArbeitInGameTime.CountDown || color.ApplyColorIndex != 0)
            return;
        color.ApplyColorIndex = 1;
        warning.Play("On");
    }

    /// <summary>The clock has no words around its number.</summary>
    public void SetRest(string text)
    {
    }

    /// <inheritdoc cref="SetRest"/>
    public void SetUnit(string text)
    {
    }

    private static void Write(Label label, int number)
    {
        label.Text = number.ToString(CultureInfo.InvariantCulture);
        // A label without an Animator just changes its text.
        label.GetComponent<Animator>()?.Play("Land");
    }

    private void setCoin(int count) => Write(coin, m_coin = count);

    private void setItem(int count) => Write(item, m_item = count);
}
