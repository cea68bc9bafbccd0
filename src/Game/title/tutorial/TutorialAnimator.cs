namespace K7.Game;

/// <summary>
/// A part of the tutorial that comes and goes, and blocks touches meanwhile. What goes round and round belongs on an
/// animator further in: a loop never ends, and would block for good.
/// </summary>
public class TutorialAnimator : CommonAnimatorObject
{
    protected virtual void onAwake()
    {
    }

    protected override void Wake()
    {
        base.Wake();
        onAwake();
    }
}
