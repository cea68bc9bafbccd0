using System.Collections;

namespace K7.Game;

/// <summary>
/// The choice of a place: touches turn the town below the pair, and the sign of the place in front comes and goes, until a job
/// is open there.
/// </summary>
public sealed class ArbeitSpotChoice(ArbeitMain main, ArbeitMapMain map, ArbeitMain.TouchEvent touch)
{
    private bool m_isJobOpen;

    /// <summary>Not while the server is asked, or says that the place still rests.</summary>
    public bool IsChoosing { get; private set; }

    private static ArbeitDataSpot Spots => ArbeitDataManager.Instance!.Spot;

    private static ArbeitSoundManager Sound => ArbeitSoundManager.Instance!;

    private ArbeitMain.UI Ui => main.Ui;

    private bool IsAtPlace => ArbeitDataSpot.IsDispRange(map.CurrentAreaAngle);

    /// <summary>Lasts until <see cref="EndWithJob"/>.</summary>
    public IEnumerator spotSelectInit()
    {
        m_isJobOpen = false;
        Ui.title.In();
        Ui.jumpBtn.In();
        Ui.spotInfo.SpotChange(map.SpotId);
        Ui.jumpBtn.Control(map.SpotId);
        yield return Wait.For(Ui.spotInfo.In);
        Begin();
        while (!m_isJobOpen)
        {
            if (IsChoosing)
                updateSpotSelect();
            yield return null;
        }
    }

    public void JumpTo(int spotId)
    {
        if (!IsChoosing || !Spots.IsSpotOpen(spotId) || map.IsCurrentSpot(spotId) && IsAtPlace)
            return;
        Sound.SE.PlayWarp();
        Ui.spotInfo.Off();
        AppUICollider.While(main, done => map.SetSpotJump(spotId, done), () => Ui.jumpBtn.Control(spotId));
    }

    public void OpenJob()
    {
        if (!IsChoosing || !Spots.IsEnable(map.SpotId))
            return;
        map.Charactor.MotionStop();
        AppBasicCueSheet.OkPlay();
        End();
        ArbeitManager.Instance!.ConnectInGameStart(
            map.SpotId, EndWithJob, _ => main.Dialog.CoolTime.FinishDel(Begin).In());
    }

    /// <summary>The server has opened a job at the place in front.</summary>
    public void EndWithJob()
    {
        End();
        m_isJobOpen = true;
    }

    private void Begin()
    {
        touch.m_onPressDownFunc = map.SpotSelectOnPressDown;
        touch.m_onFlickFunc = map.SpotSelectOnFlick;
        touch.m_onDragFunc = map.SpotSelectOnDrag;
        IsChoosing = true;
    }

    private void End()
    {
        IsChoosing = false;
        touch.Disable();
    }

    private void updateSpotSelect()
    {
        map.MoveUpdate();
        if (map.Charactor.JumpState)
            return;
        var panel = Ui.spotInfo;
        if (!IsAtPlace || !Spots.IsSpotOpen(map.SpotId))
        {
            if (!panel.IsDisp)
                return;
            Ui.jumpBtn.btnEnable(0);
            panel.Out();
        }
        // A strong flick can pass all that lies between two places in one frame.
        else if (panel.IsDisp && panel.SpotId == map.SpotId)
        {
            panel.UpdateTime();
        }
        else
        {
            Sound.SE.PlayDispSpot();
            Ui.jumpBtn.Control(map.SpotId);
            panel.SpotChange(map.SpotId);
            panel.In();
        }
    }
}
