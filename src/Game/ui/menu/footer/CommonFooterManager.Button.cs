using K7.Engine.Input;

namespace K7.Game;

public sealed partial class CommonFooterManager
{
    /// <summary>One area's button with its badge and the balloon of its campaigns.</summary>
    [Authored]
    public sealed class Button
    {
        public ButtonType buttonType;
        public BoxCollider? col;
        public Sprite? sprite;
        public SceneObject? pop;
        public Label? labelNum;
        public SceneObject? popInfo;
        public Label? labelInfo;
        public Animator? animeLabel;
        private FooterAnimation? m_anime;

        /// <summary>Which campaign's text comes next.</summary>
        public int StringCount { get; private set; }

        /// <summary>Finds the parts of the button of that type below its object.</summary>
        public static Button Bind(ButtonType type, SceneObject at)
        {
            var (pop, popInfo) = (at.FindDeep("Pop"), at.FindDeep("PopInfo"));
            return new Button
            {
                buttonType = type,
                col = at.GetComponentInChildren<BoxCollider>(includeInactive: true),
                sprite = at.FindDeep("Face")?.GetComponent<Sprite>(),
                pop = pop,
                labelNum = pop?.GetComponentInChildren<Label>(includeInactive: true),
                popInfo = popInfo,
                labelInfo = popInfo?.GetComponentInChildren<Label>(includeInactive: true),
                animeLabel = popInfo?.GetComponentInChildren<Animator>(includeInactive: true),
            };
        }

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
        }
    }
}
