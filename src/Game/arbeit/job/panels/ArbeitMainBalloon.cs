namespace K7.Game;

/// <summary>What the two say, beside their heads.</summary>
public sealed class ArbeitMainBalloon : Component
{
    /// <summary>How much higher the first line hangs: all of it is above the second, so it is read first at either side.</summary>
    private const float Step = 120;

    [Authored] private ArbeitPanel left = null!;
    [Authored] private ArbeitPanel right = null!;

    /// <summary>Where the second line hangs.</summary>
    private float m_low;

    /// <summary>0 is the left one's.</summary>
    public ArbeitPanel this[int worker] => worker == 0 ? left : right;

    private static ArbeitDataChara.TalkData Talk => ArbeitDataManager.Instance!.Chara.Talk;

    public void SetTalkStart() => Write(Talk.StartLeftTalk, Talk.StartRightTalk);

    public void SetTalkEnd() => Write(Talk.EndLeftTalk, Talk.EndRightTalk);

    /// <param name="worker">Who speaks first.</param>
    public void PutFirst(int worker)
    {
        var (first, second) = (this[worker].Object, this[1 - worker].Object);
        first.LocalPosition = first.LocalPosition with { Y = m_low + Step };
        second.LocalPosition = second.LocalPosition with { Y = m_low };
    }

    public void In(Action? finish) => In(0, finish);

    public void In(float normalizedTime, Action? finish)
    {
        left.Anime!.Stop();
        right.Anime!.Stop();
        left.Anime.Play("In", normalizedTime);
        right.Anime.Play("In", normalizedTime, _ => finish?.Invoke());
    }

    public void Out(Action? finish)
    {
        left.Out();
        right.Out(finish);
    }

    protected override void Wake() => m_low = left.Object.LocalPosition.Y;

    private void Write(string leftText, string rightText)
    {
        left.Object.GetComponentInChildren<Label>(true)!.Text = leftText;
        right.Object.GetComponentInChildren<Label>(true)!.Text = rightText;
    }
}
