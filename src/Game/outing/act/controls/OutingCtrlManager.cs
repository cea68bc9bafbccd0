/*
 * Gathers the panels of an act in one component, so that whoever holds it reaches each through a
 * property. It has no logic of its own, and a property reads as null until it has been set.
 */
namespace K7.Game;

/// <summary>The panels of an outing's act, for its flow to find.</summary>
public sealed class OutingCtrlManager : Component
{
    public OutingCtrlMain CtrlMain { get; set; } = null!;

    public OutingCtrlStartMask StartMask { get; set; } = null!;

    public OutingCtrlResultClear ResultClear { get; set; } = null!;

    public OutingCtrlResultFailure ResultFilure { get; set; } = null!;

    public OutingCtrlCutIn CutIn { get; set; } = null!;

    public OutingCtrlLinkSkill LinkSkill { get; set; } = null!;

    public OutingCtrlResult Result { get; set; } = null!;

    public OutingCtrlBalloon Balloon { get; set; } = null!;

    public OutingCtrlResult_EvEnd ResultEvEnd { get; set; } = null!;
}
