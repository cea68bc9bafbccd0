/*
 * Fills one row of the list of crossings and camp stories and decides what a tap on it does.
 * StoryCtrlCross makes the row from a template and calls the Init methods of whichever part,
 * CtrlTitle or CtrlItem, is there. Both Init methods of CrossItem go through its Show, which picks
 * the visible half, the lock and new marks and the tap, and then fill in their own cards and
 * title.
 */
using static K7.Game.StorySelectUtil;
using Row = K7.Game.StoryData.OtherStories;
using StoryType = K7.Game.AppSceneStory.StoryType;
using Text = K7.Game.FixedStringAppStringStory.ID;

namespace K7.Game;

/// <summary>
/// A row of the page of crossings and camp. Its template gives it a heading, a story, or as a placeholder neither.
/// </summary>
public sealed class StoryCrossItemMain : Component
{
    [Authored] private CrossItemTitle? m_crossItemTitle;
    [Authored] private CrossItem? m_crossItem;

    public CrossItemTitle? CtrlTitle => m_crossItemTitle;

    public CrossItem? CtrlItem => m_crossItem;

    [Authored]
    public sealed class CrossItemTitle
    {
        private SceneObject m_ctrlCross = null!;
        private SceneObject m_ctrlCamp = null!;

        public void InitCross() => Show(isCamp: false);

        public void InitCamp() => Show(isCamp: true);

        private void Show(bool isCamp)
        {
            m_ctrlCross.SetActive(!isCamp);
            m_ctrlCamp.SetActive(isCamp);
        }
    }

    [Authored]
    public sealed class CrossItem
    {
        private StoryCrossItemCross m_ctrlCross = null!;
        private StoryCrossItemCamp m_ctrlCamp = null!;
        private StoryLook m_look = null!;

        public void InitCtrlCross(Row row)
        {
            Show(row, StoryType.Cross, () =>
            {
                var text = Say(Text.St_Dialog_Text13);
                return $"{Line(text, 0)}\n{Name(Line(text, 1), row.cardId1)}\n{Name(Line(text, 1), row.cardId2 ?? 0)}";
            });
            m_ctrlCross.SetCrossItem02(row);
        }

        public void InitCtrlCamp(Row row)
        {
            Show(row, StoryType.Camp, () => Name(Say(Text.St_Dialog_Text17), row.cardId1));
            // The trial's button starts CampSample, while a tap on the locked row itself still
            // explains what opens it.
            m_ctrlCamp.SetCampItem02(row, trial => trial.OnTap(() => Start(StoryType.CampSample, row), AppSound.BasicSeCue.Ok));
        }

        public void setNew(bool open, bool read) => m_look.SetNew(open && !read);

        public void setDelegate(Action action) => m_look.Object.OnTap(action, AppSound.BasicSeCue.Ok);

        // These stories have no episodes, and travel in an episode's place.
        private static void Start(StoryType type, Row row) => AppSceneStory.Instance!.NextScene(type, 0, row.storyId, null);

        private static string Name(string sentence, int cardId)
        {
            var card = new StoryCard(cardId);
            return SysString.Format(sentence, card.Rarity, card.Title, card.FullName);
        }

        private void Show(Row row, StoryType type, Func<string> whatOpensIt)
        {
            m_ctrlCross.Object.SetActive(type == StoryType.Cross);
            m_ctrlCamp.Object.SetActive(type == StoryType.Camp);
            m_look.SetOpen(row.openFlag);
            setNew(row.openFlag, row.readFlag);
            // The action is chosen from openFlag as it is now, so a row that opens later needs
            // another call to become playable.
            setDelegate(row.openFlag ? () => Start(type, row) : () => StorySelectDialogManager.InNotOpen(whatOpensIt()));
        }
    }
}
