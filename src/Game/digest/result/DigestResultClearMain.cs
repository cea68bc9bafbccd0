namespace K7.Game;

/// <summary>The banner of an act that has made it, and the lead's word on that, which nobody waits for.</summary>
public sealed class DigestResultClearMain : Component
{
    [Authored] private Animator resultCearAnimator = null!;

    public void In(Action action) => resultCearAnimator.Object.Move("ResultClear_In", () =>
    {
        AppSceneDigestMain.Instance!.LeadSays("digest04");
        action();
    });
}
