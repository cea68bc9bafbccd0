using K7.Engine.Input;
using Step = K7.Game.Anniv2ndStepPtDataSet.kAnniv2ndEventStep;

namespace K7.Game;

/// <summary>Where the anniversary's room can be tapped: its stage, its floor and its walls.</summary>
public sealed class EventAnnivMainTapArea : Component
{
    [Authored] private BoxCollider m_disableCol = null!;
    [Authored] private BoxCollider m_stageCol = null!;
    [Authored] private BoxCollider m_wallCenterCol = null!;
    [Authored] private BoxCollider m_wallLeftCol = null!;
    [Authored] private BoxCollider m_wallRightCol = null!;
    [Authored] private BoxCollider m_floorCol = null!;

    public void OnInit(Step step, Action onStageTap, Action onWallDoubleTap, Action onFloorTap)
    {
        SetStageCollider(step);
        m_stageCol.Object.OnSilentTap(onStageTap);
        m_floorCol.Object.OnSilentTap(onFloorTap);
        foreach (var wall in new[] { m_wallCenterCol, m_wallLeftCol, m_wallRightCol })
        {
            wall.Object.GetOrAddComponent<TouchListener>().DoubleClicked = _ =>
            {
                AppBasicCueSheet.ClickPlay();
                onWallDoubleTap();
            };
        }
    }

    /// <summary>Covers all of them, or lays them open.</summary>
    public void GeneralEnable(bool isCovered) => m_disableCol.Enabled = isCovered;

    /// <summary>There is a stage once its boards are laid.</summary>
    public void SetStageCollider(Step step) => m_stageCol.Enabled = step > Step.Step2;
}
