/*
 * Shows the campaign texts above the list and hides itself when there are none.
 */
namespace K7.Game;

/// <summary>The ticker above the places: it tells of one campaign, or of several in turn.</summary>
public sealed class PopInfo : Component
{
    [Authored] private Label label = null!;
    [Authored] private Animator labelAnimator = null!;

    public void Setting(ArbeitUnitSelData.ArbeitData data)
    {
        var (count, index) = (data.GetCampaignCount(), 0);
        Object.SetActive(count > 0);
        SetLabel(data.GetCampaignString(0));
        // The animation's event brings the next text. The captured index survives between events
        // and wraps round: with three campaigns it runs 0, 1, 2, 0.
        labelAnimator.Object.GetOrAddComponent<AnimationEventHelper>().Event =
            _ => SetLabel(data.GetCampaignString(index = (index + 1) % count));
        labelAnimator.Play(count > 1 ? "Loop" : "On");
    }

    public void Enable() => Object.SetActive(true);

    public void Disable() => Object.SetActive(false);

    public void SetLabel(string text) => label.TakeTurn(text);
}
