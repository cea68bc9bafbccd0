namespace K7.Game;

/// <summary>The sign of an act that has fallen short, and the lead's word on that, which nobody waits for.</summary>
public sealed class DigestResultFailureMain : Component
{
    [Authored] private Animator resultFailureAnimator = null!;

    public void In(Action action) => resultFailureAnimator.Object.Move("ResultFailure_In", () =>
    {
        AppSceneDigestMain.Instance!.LeadSays("digest03");
        action();
    });
}
