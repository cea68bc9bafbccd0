namespace K7.Game;

/// <summary>Says when the limited missions end.</summary>
public sealed class ChallengeLimit : CommonAnimatorObject
{
    [Authored] private CommonLabelObject m_label = null!;

    public void OnAwake() => m_label.SetFixedString(Comm.Utils.ToLocalString(AppSceneChallenge.Instance!.EndDate, "MM/dd HH:mm"));
}
