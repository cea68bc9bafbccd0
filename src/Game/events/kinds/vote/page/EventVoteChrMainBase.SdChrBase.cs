/*
 * Wraps the small figure's script so that panels can dress it and play its four animators by state
 * name. The constructor makes the figure under a given parent, and a subclass overrides In, On,
 * Out or Off to choose the states, usually through Play. Since the constructor reads Data, the
 * page's data has to be set before a figure is made.
 */
using K7.Engine.Graphics;

namespace K7.Game;

public abstract partial class EventVoteChrMainBase
{
    /// <summary>The candidate's small figure, on a layer of the interface.</summary>
    public abstract class SdChrBase
    {
        private readonly CharactorSdScript m_sdScript;
        private SceneObject? m_body;
        private SceneObject? m_eff01;

        protected SdChrBase(SceneObject parent, App.UI ui)
        {
            var figure = AppUIManager.CreateInstance(AppSceneEventVoteChrMain.PathData.Path_SdChr01, parent, Tag);
            figure.Name = "SdChr01";
            // The whole figure goes onto the layer of the given interface part, children included.
            figure.SetLayerChildren(AppUIManager.GetLayer(ui), true);
            m_sdScript = figure.GetComponent<CharactorSdScript>()!;
            // The act animator gets its motion set here, before a subclass can play an act from
            // it.
            m_sdScript.ctrlActAnimator!.MotionSet = Data.SdRuntimeAnimatorController;
        }

        /// <summary>
        /// The four hooks are empty here, so a figure whose class doesn't override them stays as it
        /// is.
        /// </summary>
        public virtual void In()
        {
        }

        public virtual void On()
        {
        }

        public virtual void Out()
        {
        }

        public virtual void Off()
        {
        }

        public void SetTexture(Texture? texture) => m_sdScript.SetTexture(texture);

        public Texture? GetTexture() => m_sdScript.GetTexture();

        public void SetActive(bool enable) => m_sdScript.SetActive(enable);

        /// <summary>Gives it something to wear; the first thing stays.</summary>
        public SceneObject SetBody(string path) =>
            m_body ??= AppUIManager.CreateInstance(path, m_sdScript.ctrlPelvis!.Find("Ctrl_Body")!, Tag);

        /// <summary>Puts an effect above its head; the first one stays.</summary>
        public SceneObject SetEff01(string path) => m_eff01 ??= AppUIManager.CreateInstance(path, m_sdScript.linkEff01Obj!, Tag);

        /// <summary>
        /// A missing animator is passed over without an error, here and in the three methods below.
        /// </summary>
        public void PlayAngle(string name) => AnimatorHelper.Get(m_sdScript.ctrlAngleAnimator)?.PlayInstead(name);

        public void PlayAct(string name) => AnimatorHelper.Get(m_sdScript.ctrlActAnimator)?.PlayInstead(name);

        public void PlayFace(string name) => AnimatorHelper.Get(m_sdScript.ctrlFaceAnimator)?.PlayInstead(name);

        /// <summary>
        /// The shadow has no field of its own in the script; it is looked up by name under the
        /// angle object on each call, and nothing plays if it isn't found.
        /// </summary>
        public void PlayShadow(string name) => AnimatorHelper.Get(m_sdScript.ctrlAngleObj?.Find("Shadow"))?.PlayInstead(name);

        protected void Play(string angle, string shadow, string act, string face)
        {
            PlayAngle(angle);
            PlayShadow(shadow);
            PlayAct(act);
            PlayFace(face);
        }
    }
}
