/*
 * Builds one figure over several frames and keeps the motion sets it starts with, so that they can
 * be put back after something else has used the animators. Create must run to its end first:
 * Script and Motion are null until then, and the animators are reached through Script. The motion
 * itself is left to ArbeitMapMainCharactorMotion, which gets the animators from here.
 */
using System.Collections;
using K7.Engine.Graphics;
using Path = K7.Game.AppSceneArbeit.Path;

namespace K7.Game;

public sealed partial class ArbeitMapMainCharactor
{
    /// <summary>One of the two: a small figure in the clothes of its card.</summary>
    public sealed class SdChr(ArbeitMapMain map, int cardId, string path, SceneObject parent, string tagName)
    {
        private MotionSet? defAngle;
        private MotionSet? defAct;
        private MotionSet? defFace;

        public CharactorSdScript Script { get; private set; } = null!;

        public ArbeitMapMainCharactorMotion Motion { get; private set; } = null!;

        /// <summary>
        /// Read when the figure is constructed, before any walk moves the anchor, so it stays the
        /// height from which the walk to work starts.
        /// </summary>
        public float DefPosY { get; } = parent.LocalPosition.Y;

        public Animator Angle => Script.ctrlAngleAnimator!;

        public Animator Act => Script.ctrlActAnimator!;

        public Animator Face => Script.ctrlFaceAnimator!;

        public IEnumerator Create()
        {
            Script = AppUIManager.CreateInstance(path, parent, tagName).GetComponent<CharactorSdScript>()!;
            yield return null;
            Motion = new ArbeitMapMainCharactorMotion(map, this);
            Act.MotionSet = AppResourceManager.Load<SceneObject>(Path.ArbeitSdChr, tagName)?.GetComponent<Animator>()?.MotionSet
                ?? Act.MotionSet;
            (defAngle, defAct, defFace) = (Angle.MotionSet, Act.MotionSet, Face.MotionSet);
            yield return null;
            Script.SetTexture(AppResourceManager.Load<Texture>(SysPath.GetSdChr(cardId), tagName));
            yield return null;
            Motion.InitWait(new() { ["Emo07"] = CreateIcon(Path.Emo07), ["Emo12"] = CreateIcon(Path.Emo12) });
        }

        public void MotionSE(bool isOn) => Motion.SE(isOn);

        public void MotionStop()
        {
            // Stopping the idle play resets the face and hides the icon but leaves the body, so
            // Wait has to bring that back.
            Motion.WaitStop();
            Motion.Wait();
        }

        public void MotionReset() => Motion.WaitReset();

        public void ResetAngleAnimator() => (Angle.MotionSet, Angle.Enabled) = (defAngle, true);

        public void ResetSpeakAnimator() =>
            (Act.MotionSet, Act.Enabled, Face.MotionSet, Face.Enabled) = (defAct, true, defFace, true);

        public void ResetAllAnimator()
        {
            ResetAngleAnimator();
            ResetSpeakAnimator();
        }

        private EmoIconScript CreateIcon(string iconPath)
        {
            var icon = AppUIManager.CreateInstance(iconPath, Script.linkEmoObj!, tagName);
            // Hidden until MotionWait comes to the step that shows it.
            icon.SetActive(false);
            return icon.GetComponent<EmoIconScript>()!;
        }
    }
}
