/*
 * Runs one tap game in steps that its caller drives. Ready has to be run through first, because it
 * draws the sheet and brings in the sequences; then TimeUpdate comes once a frame until the clock
 * ends, and EndTapItems and End clear up. Pooled targets report a hit to hitCallBack, which adds
 * to the totals in Get and shows the effect. The totals stay readable after End and go back to
 * zero at the next Ready.
 */
using System.Collections;

namespace K7.Game;

/// <summary>
/// The tap game: targets rise by a sheet while the clock runs down, and each that is tapped gives coins or a box.
/// </summary>
public sealed class ArbeitInGame
{
    private const float EffectSeconds = 1;

    private readonly ArbeitInGameData m_data;
    private readonly ArbeitInGameTapItem m_tapItems;

    public ArbeitInGame(int areaId, SceneObject tapItemLink, SceneObject fluxLink, SceneObject fluxItemLink, string tagName)
    {
        m_data = new ArbeitInGameData(areaId, fluxLink, fluxItemLink, tagName);
        Time = new ArbeitInGameTime(m_data.Master);
        m_tapItems = new ArbeitInGameTapItem(tapItemLink, tagName) { hitCallBack = hitCallBack };
    }

    public sealed class InGameGet
    {
        public int coin;
        public int item;
    }

    public ArbeitInGameTime Time { get; }

    public InGameGet Get { get; } = new();

    private static ArbeitSoundManager Sound => ArbeitSoundManager.Instance!;

    public IEnumerator Ready(int spotId, Action result)
    {
        // This must finish before m_data.Ready, which looks up the props of the set chosen here.
        yield return m_data.Change(spotId);
        Time.Init();
        Get.coin = Get.item = 0;
        m_tapItems.Effect.Init();
        m_data.Ready();
        ArbeitFluxManager.Instance!.CurrentActive(true);
        result();
    }

    public void TimeUpdate(float delta)
    {
        Time.Update(delta);
        // The clock moves first, so targets due by the new time are placed now and take their
        // first step in the Update below.
        m_tapItems.Setting(m_data.SheetData.TargetSpot(Time.CurrentTime));
        if (Time.IsCountDownMoment && Time.IsCountDownStart)
            Sound.Voice.PlayCountDown();
        // From five seconds down this ticks at 5, 4, 3, 2 and 1. Zero is a moment too, but IsEnd
        // keeps it silent.
        if (Time.IsCountDownMoment && !Time.IsEnd)
            Sound.SE.PlayCountDown();
        m_tapItems.Update(delta);
    }

    public void EndTapItems() => m_tapItems.End();

    public void End() => m_data.End();

    public void Reset() => m_data.Flux.Reset();

    public void Destroy()
    {
    }

    private void hitCallBack(SceneObject target, int coin, int itemCount)
    {
        if (coin > 0)
        {
            Get.coin += coin;
            m_tapItems.Effect.CoinEffect(target.LocalPosition).SetLifeTime(EffectSeconds).Run(null);
            Sound.SE.PlayGetCoin();
        }
        else if (itemCount > 0)
        {
            Get.item += itemCount;
            m_tapItems.Effect.ItemEffect(target.LocalPosition).SetLifeTime(EffectSeconds).Run(null);
            Sound.SE.PlayGetItem();
        }
        // Hiding the target also gives it back to the pool.
        target.SetActive(false);
    }
}
