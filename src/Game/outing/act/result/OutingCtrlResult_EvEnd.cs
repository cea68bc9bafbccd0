using System.Collections;

namespace K7.Game;

/// <summary>The result after the event's end, when an act brings coins in place of points.</summary>
public sealed class OutingCtrlResult_EvEnd : OutingResultBoard
{
    [Authored] private CountUp m_ctrlCoin = null!;

    public void Init()
    {
        // A purse that is full takes less than the act has brought, or nothing.
        var before = Scene.DigestInfo.ResultInfo.CurrentCoin;
        m_ctrlCoin.Set(before, Scene.GetCoin, Math.Min(SysUser.Instance.u_status!.coin, (long)before + Scene.GetCoin));
        m_ctrlCoin.Gain.SetActive(false);
        setTresure();
    }

    protected override IEnumerator Count()
    {
        m_ctrlCoin.Gain.SetActive(true);
        yield return m_ctrlCoin.Play();
    }

    protected override void ShowCounted()
    {
        m_ctrlCoin.Gain.SetActive(true);
        m_ctrlCoin.Finish();
    }
}
