using System.Globalization;

namespace K7.Game;

/// <summary>Says when the limited missions end, in the server's time.</summary>
public sealed class ChallengeLimit : CommonAnimatorObject
{
    [Authored] private CommonLabelObject m_label = null!;

    public void OnAwake() =>
        m_label.SetFixedString(AppSceneChallenge.Instance!.EndDate.ToString("MM/dd HH:mm", CultureInfo.InvariantCulture));
}
