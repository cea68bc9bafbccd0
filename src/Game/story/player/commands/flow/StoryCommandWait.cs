namespace K7.Game;

/// <summary>Waits for so many half seconds.</summary>
public sealed class StoryCommandWait(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => ResetTimer();

    public override sbyte Wait() => WaitSeconds((Row.mArg6.AsFloat() ?? 0) * 0.5f);
}
