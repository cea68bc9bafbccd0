using K7.Engine.Input;

namespace K7.Game;

public sealed partial class CommonFooterManager
{
    /// <summary>One area's button with its badge and the balloon of its campaigns.</summary>
    [Authored]
    public sealed class Button
    {
        public ButtonType buttonType;
        /// <summary>How far the picture makes room for the balloon below it.</summary>
        private const float Lift = 11;

        [Part] public BoxCollider? col;
        [Part("Disc")] public SceneObject? disc;
        [Part("Face")] public Sprite? sprite;
        [Part("Pop")] public SceneObject? pop;
        [Part("Pop/*")] public Label? labelNum;
        [Part("PopInfo")] public SceneObject? popInfo;
        [Part("PopInfo/*")] public Label? labelInfo;
        [Part("PopInfo/*")] public Animator? animeLabel;
        private FooterAnimation? m_anime;

        /// <summary>Which campaign's text comes next.</summary>
        public int StringCount { get; private set; }

        public void Init() => m_anime = FooterAnimation.Get(animeLabel);

        public void SetFace(string isOn)
        {
            if (sprite is not null)
                sprite.SpriteName = string.Format(null, SpriteNameButton, (int)buttonType, isOn);
        }

        /// <summary>Shows the texts in turn; without any the balloon goes.</summary>
        public void ShowCampaigns(List<string> texts)
        {
            // Its motion starts when it appears.
            popInfo?.SetActive(false);
            disc?.LocalPosition = default;
            StringCount = 0;
            if (popInfo is null || labelInfo is null || texts.Count == 0)
                return;
            labelInfo.Text = texts[0];
            if (texts.Count > 1)
            {
                StringCount = 1;
                labelInfo.Object.GetOrAddComponent<AnimationEventHelper>().Event = _ =>
                {
                    labelInfo.TakeTurn(texts[StringCount]);
                    StringCount = (StringCount + 1) % texts.Count;
                };
            }
            m_anime?.PlayReserve(texts.Count > 1 ? "Loop" : "On");
            popInfo.SetActive(true);
            disc?.LocalPosition = new Vector3(0, Lift, 0);
        }
    }
}
