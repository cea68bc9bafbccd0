using System.Collections;
using K7.Engine.Graphics;
using TovarLib;

namespace K7.Game;

public sealed partial class LessonMain
{
    /// <summary>Whoever has the turn, with their figure, their balloon and their voice.</summary>
    public sealed class LessonStage : LessonPart<LessonStage>
    {
        /// <summary>From the moment in which all lights go out to the leap.</summary>
        private const double Breath = 0.2;

        [Part("Speech")] private SceneObject ctrlBallonAnimation = null!;
        [Part("Speech/Label_Balloon")] private Label ctrlBallonLabelText = null!;
        [Part("Speech/Base")] private Sprite ctrlBallonBaseColor = null!;
        private bool _ballonAnimationFlag;
        private int _sileInChrNumber;

        public LessonCharacter? OnStage => Cast.LastOrDefault(character => character.positionNumber == _sileInChrNumber);

        public IEnumerable<LessonCharacter> Cast => [.. Scene.partnerSpriteDecalList, .. Scene.unitChrSpriteDecalList];

        /// <summary>Whether it is somebody who teaches or joins in, and not of the unit.</summary>
        public bool m_partnerFlag => OnStage is AppSceneLesson.partnerSpriteDecal;

        /// <summary>Whether it is the card that a camp trains.</summary>
        public bool IsTrained => Plan.Company == LessonCompany.Trainee && _sileInChrNumber == LessonPlan.SecondPosition;

        /// <summary>Where there are several teachers, any of them may open the lesson.</summary>
        public void SetLessonChrNumber()
        {
            var partners = Scene.partnerSpriteDecalList;
            if (Plan.Company is LessonCompany.TwoTeachers or LessonCompany.Troupe && partners.Count > 0)
                Call(partners[AppRandom.Shared.Next(partners.Count)].positionNumber);
        }

        /// <summary>Says who comes next; they are not there yet.</summary>
        public void Call(int position) => _sileInChrNumber = position;

        public IEnumerator charactorSlideIn()
        {
            yield return Wait.For(BringOnStage);
            if (OnStage is { } character)
                WriteBalloon(character.AnySlideInWord());
            yield return Wait.For(done => Speak($"lesson0{AppRandom.Shared.Next(1, 4)}", done));
            yield return null;
        }

        public void BringOnStage(Action arrived)
        {
            Sound("se_Lesson06");
            LessonChr.instance.lessonChr.Texture = OnStage?.texture;
            Scene.lessonChr.Move("In", arrived);
        }

        /// <summary>Partners and members have balloons of their own colours.</summary>
        public void WriteBalloon(string? line)
        {
            ctrlBallonBaseColor.ShowVariant(m_partnerFlag ? 1 : 2);
            ctrlBallonLabelText.GetComponent<UILabelColorContainer>()!.ApplyColorIndex = m_partnerFlag ? 0 : 1;
            ctrlBallonLabelText.Text = line ?? "";
        }

        public void Speak(string cue, Action? spoken = null) => ctrlBallonAnimation.Move("In", () =>
        {
            _ballonAnimationFlag = true;
            OnStage?.appCueSheet.OrNone()?.playVoice(cue);
            spoken?.Invoke();
        });

        public void HideBalloon()
        {
            if (_ballonAnimationFlag)
                ctrlBallonAnimation.Move("Out");
            _ballonAnimationFlag = false;
        }

        public IEnumerator Clear()
        {
            var figure = LessonChr.instance.lessonChr;
            Scene.lessonChr.Move("Back");
            yield return gameObjectUISpriteFadeOut(figure);
            Scene.lessonChr.Move("Off");
            (figure.Texture, figure.Alpha) = (null, 1);
        }

        /// <summary>
        /// It is an actor's high: in a flash their arms fly up, their eyes fall shut, and so they stay until somebody else's turn.
        /// </summary>
        public void Leap()
        {
            Scene.lessonChr.Move("High");
            if (OnStage is not { } character)
                return;
            GameRun.Current.Figures.Feel(character.charaId, "laugh");
            if (Celebrant.IsOfTroupe(character.charaId))
                LessonChr.instance.Run(ThrowArmsUp(character));
        }

        /// <summary>Something good has turned up, and whoever has the turn is as glad of it as those behind them.</summary>
        public void Cheer()
        {
            if (OnStage is { } character)
                GameRun.Current.Figures.FeelOutcome(isWon: true, character.charaId);
        }

        private IEnumerator ThrowArmsUp(LessonCharacter character)
        {
            var figure = LessonChr.instance.lessonChr;
            var (before, high) = (figure.Texture, AppResourceManager.Load<Texture>(character.High, Tag));
            yield return Wait.Seconds(Breath);
            if (figure.Texture == before && OnStage == character)
                figure.Texture = high;
            GameRun.Current.Figures.Feel(character.charaId, "laugh");
        }

        /// <summary>When the lesson is over, the light is all theirs.</summary>
        public void TakeBow()
        {
            WriteBalloon(OnStage?.LessonEndWord);
            Scene.lessonChr.Move("Away");
            LessonChr.instance.glory.Move("In");
        }
    }
}
