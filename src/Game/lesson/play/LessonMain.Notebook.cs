/*
 * Keeps the page on which a lesson's lines appear: the sheet's height, its doodle and its line
 * labels. For each turn the caller runs logReset, then TurnPage, then logCreate once per log
 * index, counting from 0. The labels are used again after every six lines, and MakeRoom fits the
 * sheet to the lines and to the doodle that lies on it.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

public sealed partial class LessonMain
{
    /// <summary>The notebook's pages: they turn, some have a doodle, and the lines of a turn are written on them.</summary>
    public sealed class LessonNotebook : LessonPart<LessonNotebook>
    {
        private const int LinesOnPage = 6, LinesBesideDoodle = 3, LineHeight = 27, Edges = 26;

        /// <summary>Says that the next turn waits for a tap.</summary>
        [Part("NextTurn")] public Sprite ctrlMemoChgtxtBase = null!;

        [Part("Sheet")] private Sprite m_sheet = null!;
        [Part("Sheet/Foot")] private SceneObject m_foot = null!;
        [Part("Leaf")] private SceneObject ctrlMemoTurnAnimation = null!;
        [Part("Doodle_1")] private Picture ctrlMemoRaffiti = null!;
        [Part("Doodle_2")] private Picture ctrlMemoRaffiti2 = null!;
        [Part("Label_Line_#")] private Label[] ctrlMemoLabelText = [];

        public LessonLog Log { get; } = new();

        /// <summary>What stands there before the first turn.</summary>
        public void Greet(string line)
        {
            ctrlMemoLabelText[0].Text = line;
            MakeRoom(1);
        }

        /// <summary>Lasts until the new page lies.</summary>
        public IWait TurnPage()
        {
            var doodle = DrawDoodle();
            // The new doodle is on Doodle_2 while the leaf turns and reaches Doodle_1 only when
            // "Turn" has ended; until then MakeRoom still measures by the old one.
            ctrlMemoRaffiti2.Texture = doodle;
            Sound("se_Lesson05");
            return Wait.For(done => ctrlMemoTurnAnimation.Move("Turn", () =>
            {
                ctrlMemoRaffiti.Texture = doodle;
                ctrlMemoTurnAnimation.Move("Base");
                done();
            }));
        }

        public IEnumerator logCreate(int count)
        {
            // Index 6, the seventh line, clears the page, waits 0.4 seconds and goes on label 0.
            // Index 0 is left out because logReset has already cleared the page.
            if (count > 0 && count % LinesOnPage == 0)
            {
                ClearPage();
                yield return Wait.Seconds(0.4);
            }
            MakeRoom(count % LinesOnPage + 1);
            var label = ctrlMemoLabelText[count % LinesOnPage];
            label.Text = Log.Write(count);
            label.Object.Move("Write");
            Sound("se_Lesson12");
            yield return null;
        }

        public void logReset()
        {
            ClearPage();
            Log.BeginTurn();
        }

        private static Texture? DrawDoodle()
        {
            var doodles = Scene.GraffitiList;
            // The count is checked before the pick, so an empty list gives null, and null takes
            // the old doodle off.
            return AppRandom.Shared.Next(1, 100) < AppSceneLesson.SetActiveGraffitiCount && doodles.Count > 0
                ? AppResourceManager.Load<Texture>(getGraffitiPath(doodles[AppRandom.Shared.Next(doodles.Count)]), Tag)
                : null;
        }

        /// <summary>What hangs from the page's end stays clear of a doodle.</summary>
        private void MakeRoom(int lines)
        {
            // Beside a doodle a single line still gets the height of three: 3 * 27 + 26 = 107
            // instead of 53.
            if (ctrlMemoRaffiti.Texture is not null)
                lines = Math.Max(lines, LinesBesideDoodle);
            m_sheet.Height = lines * LineHeight + Edges;
            m_foot.LocalPosition = m_foot.LocalPosition with { Y = -m_sheet.Height };
        }

        private void ClearPage()
        {
            MakeRoom(2);
            foreach (var label in ctrlMemoLabelText)
                label.Text = "";
        }
    }
}
