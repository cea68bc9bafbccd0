namespace K7.Game;

/// <summary>A button for each open place. That of the place where the pair stands is greyed out.</summary>
public sealed class ArbeitMainJumpBtn : ArbeitPanel
{
    [Part] private CommonButton[] btnJump = [];

    private static ArbeitDataSpot Spots => ArbeitDataManager.Instance!.Spot;

    public void Open(Action? finish = null) => Off(finish);

    public void Regist(Action<int> jump)
    {
        foreach (var (i, button) in btnJump.Index())
        {
            if (Spots.GetSpotDataForIdx(i) is not { } spot)
                continue;
            button.SetLabel(spot.spotName);
            button.SetDelegate(_ => jump(spot.spotId));
        }
    }

    public void SetActives()
    {
        foreach (var (i, button) in btnJump.Index())
            button.SetActive(i < Spots.OpenCnt);
    }

    /// <summary>All but that of the place can be pressed.</summary>
    public void Control(int spotId) => Enable(index => index != spotId - 1);

    /// <summary>Only that of the place can be pressed; with 0 all can.</summary>
    public void btnEnable(int spotId) => Enable(index => spotId < 1 || index == spotId - 1);

    private void Enable(Predicate<int> isEnabled)
    {
        foreach (var (i, button) in btnJump.Index())
        {
            if (isEnabled(i))
                button.Enable();
            else
                button.Disable();
        }
    }
}
