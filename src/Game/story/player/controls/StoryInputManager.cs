/*
 * Holds the story until a tap: setStatusWait arms it, StoryInputTouch moves an armed wait to
 * _kNextCommand, and only then does IsWaitInputCommand stop waiting.
 */
namespace K7.Game;

/// <summary>The wait for one tap, with which a still is looked at.</summary>
public sealed class StoryInputManager : StoryManager
{
    public enum PageStatus
    {
        _kNone,
        _kWaitInput,
        _kNextCommand,
    }

    public PageStatus pageStatus { get; private set; } = PageStatus._kWaitInput;

    public void setStatusNone() => pageStatus = PageStatus._kNone;

    public void setStatusWait() => pageStatus = PageStatus._kWaitInput;

    public void setStatusNext() => pageStatus = PageStatus._kNextCommand;

    public sbyte IsWaitInputCommand() => WaitWhile(pageStatus != PageStatus._kNextCommand);

    public void StoryInputTouch()
    {
        // Taps at _kNone or _kNextCommand change nothing, so an early tap is not saved up.
        if (pageStatus == PageStatus._kWaitInput)
            setStatusNext();
    }
}
