/*
 * Shows one place at a time, in one of two states: open for work, with the possible hours and an
 * enabled button, or resting, with a countdown and a disabled button. SpotChange fills in the
 * place, and UpdateTime, called repeatedly while the sign is up, moves it between the states. In,
 * Out and Off keep IsDisp in step with the animation and close the button's collider while the
 * sign moves.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The sign of the place at which the pair stands: what can be found, when it hires, and the button to begin.</summary>
public sealed class ArbeitMainSpotInfo : ArbeitPanel
{
    [Authored] public CommonButton btnStart = null!;
    [Authored] private Label spotNameLabel = null!;
    [Authored] private Label timeLabel = null!;
    [Authored] private Label possibleTimeLabel = null!;
    [Authored] private Picture[] itemTextureList = [];
    /// <summary>
    /// Whole seconds last written; -1 matches no real rest, so the first countdown is written.
    /// </summary>
    private long m_seconds = -1;

    public bool IsDisp { get; private set; }

    public int SpotId { get; private set; }

    public bool IsTouch => btnStart.Enabled;

    private static ArbeitDataSpot Spots => ArbeitDataManager.Instance!.Spot;

    public void SpotChange(int spotId)
    {
        SpotId = spotId;
        if (Spots.GetSpotData(spotId) is not { } spot)
            return;
        // The name tells whether the place is new to the sign; for the same one, state and icons
        // stay and only the time is refreshed.
        if (spotNameLabel.Text != spot.spotName)
        {
            setSpotName(spot.spotName);
            (Spots.IsEnable(spotId) ? playEnable : (Action)playDisable)();
            foreach (var (i, picture) in itemTextureList.Index())
            {
                // Slots beyond the place's drops are hidden: with two drops, slots 0 and 1 stay.
                picture.Object.Parent!.SetActive(i < spot.dropItemList.Length);
                if (spot.dropItemList.ElementAtOrDefault(i) is { } drop)
                    picture.Texture =
                        AppResourceManager.Load<Texture>(SysPath.GetIcon(drop.type, drop.option_id), AppSceneArbeit.TagName);
            }
        }
        UpdateTime();
    }

    public void UpdateTime()
    {
        var rest = Spots.GetRemainTime(SpotId);
        if (rest == TimeSpan.Zero)
        {
            // The visible label tells which state is shown, so the switch happens once and not on
            // every call.
            if (timeLabel.Object.ActiveSelf)
                playEnable();
            return;
        }
        // Calls within the same second leave the text alone.
        if (m_seconds != (long)rest.TotalSeconds)
        {
            m_seconds = (long)rest.TotalSeconds;
            // Hours come from the total, so a rest longer than a day doesn't wrap: 90061 seconds
            // gives 25:01:01.
            timeLabel.Text = $"{m_seconds / 3600:00}:{rest.Minutes:00}:{rest.Seconds:00}";
        }
        if (possibleTimeLabel.Object.ActiveSelf)
            playDisable();
    }

    public new void In(Action? finish = null)
    {
        IsDisp = true;
        DisableTouch();
        base.In(() =>
        {
            // Asked only when the sign has arrived, so a place that still rests keeps its button
            // closed to touch.
            btnStart.EnableCollider(Spots.IsEnable(SpotId));
            finish?.Invoke();
        });
    }

    public new void Out(Action? finish = null)
    {
        IsDisp = false;
        DisableTouch();
        base.Out(finish);
    }

    public new void Off(Action? finish = null)
    {
        IsDisp = false;
        DisableTouch();
        base.Off(finish);
    }

    /// <summary>
    /// The button turns to its resting state only after the sign has left the screen.
    /// </summary>
    public void OutAndDisablePlay() => Out(playDisable);

    public void SetPossibleTime(string text) => possibleTimeLabel.Text = text;

    public void setSpotName(string text) => spotNameLabel.Text = text;

    public void EnableTouch() => btnStart.EnableCollider(true);

    public void DisableTouch() => btnStart.EnableCollider(false);

    private void playEnable()
    {
        possibleTimeLabel.Object.SetActive(true);
        timeLabel.Object.SetActive(false);
        btnStart.Enable();
    }

    private void playDisable()
    {
        possibleTimeLabel.Object.SetActive(false);
        timeLabel.Object.SetActive(true);
        btnStart.Disable();
    }
}
