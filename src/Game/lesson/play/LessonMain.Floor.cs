using K7.Engine.Graphics;

namespace K7.Game;

public sealed partial class LessonMain
{
    /// <summary>
    /// The floor behind whoever has the turn, where all five of the unit rehearse what the lesson is about. They practise it
    /// together, and with each turn one of them tries it before the others.
    /// </summary>
    public sealed class LessonFloor : LessonPart<LessonFloor>
    {
        public const string PathFloor = "Prefab/3D/LessonMain/Lesson_Floor.prefab";

        private const string Everybody = "All";
        private const string Found = "Lesson_Found", Given = "Lesson_Given", High = "Lesson_High", Over = "Lesson_Over";
        private const int Tries = 4;
        private const float HighSpeed = 1.5f;

        /// <summary>The stagings' names for them. The others are called from the left to the right.</summary>
        private static readonly string[] Roles = ["Lead", "Second", "Third", "Fourth", "Fifth"];

        [Part("SdChr_#")] private CharactorSdScript[] m_figures = [];
        [Part("Warmth")] private SceneObject m_warmth = null!;
        private string m_staging = "";
        private Sequence? m_sequence;
        private SceneObject[] m_props = [];
        private int m_try;
        private bool m_isHigh;

        private static string Exercise => Scene.Exercise;

        private static string Together => $"{Exercise}_{Everybody}";

        /// <summary>Whoever teaches may be in the unit as well, with another card.</summary>
        private CharactorSdScript? MemberOnStage
        {
            get
            {
                var (unit, onStage) = (Scene.unitChrSpriteDecalList, Stage.OnStage);
                var member = unit.Find(member => member == onStage) ?? unit.Find(member => member.charaId == onStage?.charaId);
                return member is null ? null : m_figures[unit.IndexOf(member)];
            }
        }

        public static IEnumerable<string> Stagings(string exercise) =>
        [
            PathOf(Found), PathOf(Given), PathOf(High), PathOf(Over), PathOf($"{exercise}_{Everybody}"),
            .. Enumerable.Range(1, Tries).Select(number => PathOf($"{exercise}_{number}")),
        ];

        public void Gather()
        {
            var manager = LessonFluxManager.Instance!;
            manager.SetSdChrObject([.. m_figures.Select(figure => figure.Object)], [.. Scene.unitChrSpriteDecalList
                .Select(member => AppResourceManager.Load<Texture>(SysPath.GetSdChr(member.cardID), Tag))]);
            manager.AddEmoIconData<FluxEmoIconScriptableObject>(AppSceneDigestMain.FeelingsPath, Tag);
            Rehearse();
        }

        /// <summary>All of them work on it, each for themselves, until something else comes.</summary>
        public void Rehearse() => Play(Together);

        /// <summary>A member shows how far they are. For a teacher the work goes on.</summary>
        public void StepForward()
        {
            if (MemberOnStage is not null)
                Play($"{Exercise}_{m_try++ % Tries + 1}");
            else if (m_staging != Together)
                Rehearse();
        }

        /// <summary>Whoever has the turn has found it. When that is a teacher, nobody steps forward on the floor.</summary>
        public void ShowFind() => Play(MemberOnStage is null ? Given : Found);

        /// <summary>An act turns up, and the ribbon that says so would hide what they work on.</summary>
        public void BeGlad() => Play(Given);

        public void TakeBow()
        {
            SetHigh(false);
            Play(Over);
        }

        public void BeginHigh()
        {
            Play(High);
            SetHigh(true);
        }

        public void Leave() => Object.Move("Gone", () => SetActive(false));

        /// <summary>As long as it lasts the room is warm, and everybody works faster.</summary>
        public void SetHigh(bool isHigh)
        {
            m_isHigh = isHigh;
            m_warmth.Move(isHigh ? "On" : "Off");
            m_sequence!.Speed = isHigh ? HighSpeed : 1;
        }

        private static string PathOf(string name) => $"Prefab/3D/LessonMain/Sequence/{name}.prefab";

        private static float PlaceOf(CharactorSdScript figure) => figure.Object.LocalPosition.X;

        /// <summary>Whoever has the turn leads, or else the one who is nearest to the front.</summary>
        private void Play(string name)
        {
            foreach (var prop in m_props)
                prop.Destroy();
            m_sequence?.Stop();
            m_sequence?.Object.Destroy();

            m_staging = name;
            m_sequence = AppUIManager.CreateInstance(PathOf(name), Object, Tag).GetComponent<Sequence>()!;
            // Some of them will be in somebody's hands by the end.
            m_props = [.. m_sequence.Object.Children];
            var lead = MemberOnStage ?? m_figures.MinBy(PlaceOf)!;
            foreach (var (role, figure) in Roles.Zip([lead, .. m_figures.Where(other => other != lead).OrderBy(PlaceOf)]))
                m_sequence.ReplaceOwner(role, figure.Object);
            m_sequence.Speed = m_isHigh ? HighSpeed : 1;
            m_sequence.Finished += _ => Rehearse();
            m_sequence.Play();
        }
    }
}
