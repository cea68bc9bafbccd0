/*
 * Makes a press leave the event top and, in the callback of that, open the digest.
 */
namespace K7.Game;

/// <summary>Leads to an outing's act.</summary>
public sealed class EventTopOutingButtonOutingAct : CommonButton
{
    public void Init(int programId, int outingId, int spotId) =>
        SetDelegate(_ => AppSceneEventTop.Leave(() => AppSceneDigest.Next(programId, outingId, spotId)));
}
