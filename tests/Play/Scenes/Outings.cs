/*
 * Shows an outing's stagings through three players: a sequence manager, a timeline manager and
 * OutingMainFlux, which plays a whole act. Each scene starts with a Stage, whose constructor waits
 * for sounds and figure sheets, then builds the spot, its players and a wagon that is switched
 * off. The scene adds its player to the stage's Holder and feeds it loaded files along with
 * sequences, directors or figures. ShowWagon swaps the spot's players for the wagon; the timeline
 * scenes switch the wagon on themselves and leave the players visible.
 */
using System.Collections;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Staging;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The three players with which an outing's stagings are looked at, without a unit or a server before them.</summary>
public static class Outings
{
    private const string Tag = Gallery.Tag, Files = "ScriptableObject/OutingMain/Files/", Sets = "Prefab/3D/OutingMain/";
    private const string Icons = RehearsalStage.Shared + "EmoIcon/EmoIcon_001";

    /// <summary>
    /// Each number picks a sheet, 11 giving SdChr_011_001.png, while the figure's prefab goes by
    /// position: member 11 stands sixth and uses figure 6.
    /// </summary>
    private static readonly int[] Members = [1, 2, 3, 4, 5, 11];

    /// <summary>The wagon comes and the cast rejoices; the failure between them is switched off.</summary>
    public static void OutingSequences(Driver driver)
    {
        var stage = new Stage(driver, "Market");
        stage.ShowWagon();
        var preview = stage.Holder.AddComponent<OutingMainFluxManager>();
        preview.m_soundFile = Load<FluxSoundScriptableObject>(Files + "Sounds");
        preview.m_sequenceList = [Entry("_0"), Entry("_2", plays: false), Entry("_1"), Entry("_3")];

        // Formats the sequence's path with 0 and the ending and puts the instance below the
        // Holder. With plays false the entry stays in the list, but its m_play is off.
        OutingMainFluxManager.SequenceInfo Entry(string ending, bool plays = true) => new()
        {
            m_play = plays,
            m_mainSequence = AppUIManager.CreateInstance(
                SysString.Format(OutingMainFlux.SpotSequence, 0, ending), stage.Holder, Tag).GetComponent<Sequence>(),
        };
    }

    /// <summary>The play in the park and the wagon; at the side of its waiting loop, two step forward.</summary>
    public static void OutingTimelines(Driver driver) => Preview(driver, "Park", "C");

    public static void OutingSudden(Driver driver) => Preview(driver, "Tram", "_Sudden");

    private static void Preview(Driver driver, string set, string turn)
    {
        var stage = new Stage(driver, set);
        // The constructor left the wagon off. It is switched on here with its veil transparent and
        // the inner wagon at x 1150, before the timelines take over.
        stage.Wagon.SetActive(true);
        stage.Wagon.FindDeep("Veil")!.Alpha = 0;
        stage.Wagon.FindDeep("Wagon")!.LocalPosition = new(1150, 0, 0);
        var preview = stage.Holder.AddComponent<OutingMainTimelineManager>();
        preview.m_charactorObjs = [.. stage.Players.Select(figure => new TimelineGameObject { gameObject = figure })];
        preview.m_linkBaloonObj.gameObject = AppUIManager.CreateInstance(App.UI.Footer, Tag);
        preview.m_emoIconFile = Load<TimelineEmoIconScriptableObject>(Icons);
        preview.m_soundFile = Load<TimelineSoundScriptableObject>(Files + "Sounds");
        preview.m_messageInfoFile =
            Load<TimelineMessageInfoScriptableObject>(RehearsalStage.Shared + "MessageInfo/MessageInfo_001");
        preview.m_messageDataFile = Load<TimelineMessageDataScriptableObject>(Files + "Lines");
        // The caller's turn goes only into the first entry, with map 1; the others are the same
        // for both scenes, with map 0. The second is created but has isPlay off, and the last
        // carries "_3" as a sub-director of "_10".
        preview.m_timelineAssetInfo =
        [
            new() { mainPlayableDirector = Director(1, turn) },
            new() { mainPlayableDirector = Director(0, "_2"), isPlay = false },
            new() { mainPlayableDirector = Director(0, "_0") },
            new() { mainPlayableDirector = Director(0, "_10"), subPlayableDirector = [Director(0, "_3")] },
        ];

        PlayableDirectorHelper Director(int map, string ending) => PlayableDirectorHelperManager.Create(
            SysString.Format(OutingMainTimeline.SpotTimelineAsset, map, ending), stage.Holder, Tag);
    }

    /// <summary>All stages of an act in a row. A tap skips the one that plays.</summary>
    public static void OutingWholeAct(Driver driver)
    {
        var stage = new Stage(driver, "Ferry");
        var act = stage.Holder.AddComponent<OutingMainFlux>();
        var screen = AppUIManager.CreateInstance(AppSceneOutingMain.Templates + "OutingMain_TapArea", App.UI.Fore, Tag);
        screen.GetComponent<Engine.Input.BoxCollider>()!.Enabled = true;
        // Play runs as a coroutine of the act, so the scene method returns while the stages are
        // still to come.
        act.Run(Play());

        IEnumerator Play()
        {
            // Yielded first, so that the act is initialised before the tap and PlaySpot use it.
            yield return act.OnInit(new()
            {
                outingSequence = stage.Holder,
                outindId = 1,
                outingSpot = Sys.OutingSpot.First,
                emoIconFile = Load<FluxEmoIconScriptableObject>(Icons),
                soundFile = Load<FluxSoundScriptableObject>(Files + "Sounds"),
                mainCharactorObjList = stage.Players,
            });
            screen.OnTap(act.StopSpot);
            yield return act.PlaySpot();
            stage.ShowWagon();
            // Pairs each result stage with the method that stops it. The skip is handed to the
            // screen before its stage starts, so a tap can reach the stage from its first step.
            foreach (var (play, skip) in new (Func<IEnumerator>, Action)[]
            {
                (act.PlayResultAppearance, act.StopResultAppearance), (act.PlayResultClear, act.StopResultClear),
                (act.PlayResultConversation, act.StopResultConversation), (act.PlayResultFailure, act.StopResultFailure),
            })
            {
                screen.OnTap(skip);
                yield return play();
            }
            // The name changes only after the last stage has ended, which marks the end in the
            // scene's tree.
            screen.Name = "Over";
        }
    }

    private static T? Load<T>(string path) where T : class => AppResourceManager.Load<T>(path, Tag);

    /// <summary>A spot and the wagon, each with six figures.</summary>
    private sealed class Stage
    {
        public Stage(Driver driver, string set)
        {
            string[] sheets = [.. Members.Select(member => $"Img/SdChr/SdChr_{member:000}_001.png")];
            string[] sounds = ["sound/sound003/", "sound/sound012/"];
            var paths = AppResourceManager.AssetManager!.Assets.Keys.Where(path => Array.Exists(sounds, path.StartsWith));
            SysDownload.Download(paths.Concat(sheets), Tag);
            driver.WaitUntil(() => !AppResourceManager.IsDownload, "the sounds and figures of an outing", 60);
            Gallery.ShowTitle(false);
            Holder = AppUIManager.CreateInstance(Sets + "Stage", App.UI.D3D, Tag);
            AppUIManager.CreateInstance(Sets + "Set/" + set, Holder.FindDeep("Link_Spot")!, Tag);
            Wagon = AppUIManager.CreateInstance(Sets + "Wagon", App.UI.Footer, Tag);
            Players = Figures(Holder.FindDeep("Link_SdChr")!, "SdChr");
            // These six stay out of Players, so ShowWagon does not hide them; they show and vanish
            // with the wagon.
            Figures(Wagon.FindDeep("Deck")!, "ResultChr");
            Wagon.SetActive(false);

            List<SceneObject> Figures(SceneObject parent, string name) => [.. sheets.Select((sheet, i) =>
            {
                var figure = AppUIManager.CreateInstance(AppSceneDigestMain.FigurePath(i + 1), parent, Tag);
                // Numbers have two digits and start at 1: SdChr01 to SdChr06 at the spot,
                // ResultChr01 to ResultChr06 on the wagon. The prefix keeps the two casts apart.
                figure.Name = $"{name}{i + 1:00}";
                figure.GetComponent<CharactorSdScript>()!.SetTexture(Load<Texture>(sheet));
                return figure;
            })];
        }

        public SceneObject Holder { get; }

        public SceneObject Wagon { get; }

        public List<SceneObject> Players { get; }

        public void ShowWagon()
        {
            Players.ForEach(figure => figure.SetActive(false));
            Wagon.SetActive(true);
        }
    }
}
