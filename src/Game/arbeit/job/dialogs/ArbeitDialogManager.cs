namespace K7.Game;

/// <summary>The notices of a job. Each is made when it is first needed, and kept for the visit.</summary>
public sealed class ArbeitDialogManager(string tagName)
{
    public ArbeitDialogBelt Belt { get; } = new(tagName);

    public ArbeitDialogReward Reward { get; } = new(tagName);

    public ArbeitDialogCoolTime CoolTime { get; } = new(tagName);

    public ArbeitDialogInJustice Injustice { get; } = new(tagName);

    public AtbeitDialogSuspend Suspend { get; } = new(tagName);
}
