/*
 * Answers a touch with two acts in a row; only the second one's end calls then, which resumes
 * waiting.
 */
namespace K7.Game;

/// <summary>Whoever teaches skills.</summary>
internal sealed class SdZorivar(SceneObject parent, string tagName)
    : SdMascot(SysPath.SdChr.Prefab.Zorivar, "Act_Sanakaku_Wait_001", parent, tagName)
{
    protected override void Answer(Action then) => Play("Act_Sanakaku_Emotion_001", () => Play("Act_Sanakaku_Emotion_002", then));
}
