namespace K7.Game;

// The verdict on an act, and the lead's word on it, which nobody waits for.

public sealed class DigestResultClearMain : Component
{
    [Authored] private Animator resultCearAnimator = null!;

    public void In(Action action) => resultCearAnimator.Object.Move("ResultClear_In", () =>
    {
        AppSceneDigestMain.Instance!.LeadSays("digest04");
        action();
    });
}

public sealed class DigestResultFailureMain : Component
{
    [Authored] private Animator resultFailureAnimator = null!;

    public void In(Action action) => resultFailureAnimator.Object.Move("ResultFailure_In", () =>
    {
        AppSceneDigestMain.Instance!.LeadSays("digest03");
        action();
    });
}
