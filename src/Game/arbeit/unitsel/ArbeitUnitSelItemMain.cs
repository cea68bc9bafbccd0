/*
 * Draws one row of the list of places and keeps its cool-down current. Set fills the whole row for
 * a place and a pair; after that ArbeitUnitSelItemManager calls onUpdate at intervals, which
 * touches the clock and the two hiring marks and nothing else.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A place in the list: whether it is hiring, what can be found there, and whether the pair was heard there.</summary>
public sealed class ArbeitUnitSelItemMain : Component
{
    [Authored] private Label spotName = null!;
    [Authored] private Sprite spotPicture = null!;
    [Authored] private SceneObject spotNew = null!;
    [Authored] private SceneObject spotClear = null!;
    [Authored] private SceneObject possibleObj = null!;
    [Authored] private SceneObject unlockTimeObj = null!;
    [Authored] private Label unlockTimeLabel = null!;
    [Authored] private Picture[] itemTextureList = [];
    private ArbeitUnitSelData.ArbeitData.SpotData? m_spotData;
    /// <summary>
    /// Minutes now on the label. It starts at -1 so that the first SetTime writes the text even
    /// when no time is left.
    /// </summary>
    private long m_minutes = -1;

    public void Set(ArbeitUnitSelData.ArbeitData.SpotData spot, int[] charaIds, string tagName, Action<ItemEventInfoObject> touch)
    {
        m_spotData = spot;
        spotName.Text = spot.spotName;
        spotPicture.SpriteName = $"Town_Place{spot.spotId:00}";
        // Shows the clock at once instead of at the manager's next look; m_spotData must already
        // be set.
        onUpdate();
        spotNew.SetActive(!spot.clearFlg);
        spotClear.SetActive(ArbeitUnitSelData.IsClearPair(spot.areaId, spot.spotId, charaIds));
        foreach (var (i, picture) in itemTextureList.Index())
        {
            // Pictures beyond the number of rewards are hidden along with their frames.
            picture.Object.Parent!.SetActive(i < spot.itemList.Length);
            if (spot.itemList.ElementAtOrDefault(i) is not { } drop)
                continue;
            picture.Texture = AppResourceManager.Load<Texture>(SysPath.GetIcon(drop.type, drop.option_id), tagName);
            picture.Object.OnTap(() => touch(drop));
        }
    }

    public void onUpdate()
    {
        if (m_spotData is not null)
            SetTime(m_spotData.enableTime);
    }

    private void SetTime(DateTime enableTime)
    {
        var rest = CoolDown.Until(enableTime);
        possibleObj.SetActive(rest == TimeSpan.Zero);
        unlockTimeObj.SetActive(rest > TimeSpan.Zero);
        if (m_minutes == (long)rest.TotalMinutes)
            return;
        // Hours aren't capped at a day: 125 minutes read 02:05 and 1500 read 25:00. Seconds are
        // cut off, so the last minute reads 00:00 while the place is still locked.
        m_minutes = (long)rest.TotalMinutes;
        unlockTimeLabel.Text = $"{m_minutes / 60:00}:{m_minutes % 60:00}";
    }
}
