namespace K7.Game;

/// <summary>The verdict on an outing's act, with the act's name. Its motion tells when the cast should answer it.</summary>
public abstract class OutingCtrlBanner : Component
{
    [Authored] protected CommonAnimatorObject m_banner = null!;
    [Authored] protected Label m_label = null!;

    public void SetResult(string spotName) => m_label.Write(spotName);

    public void SetAnimEvent(Action<int>? action) => m_banner.GetComponent<AnimationEventHelper>()!.Event = action;
}

public sealed class OutingCtrlResultClear : OutingCtrlBanner
{
    public CommonAnimatorObject ResultClear => m_banner;
}

public sealed class OutingCtrlResultFailure : OutingCtrlBanner
{
    public CommonAnimatorObject ResultFailure => m_banner;
}
