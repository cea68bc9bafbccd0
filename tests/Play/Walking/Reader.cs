using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Game;
using static K7.Game.AppSceneStoryMain;

namespace K7.Play.Walking;

/// <summary>Starts episodes by their keys, such as "main_001_002", and reads them as a quick player would.</summary>
public sealed class Reader(Driver driver)
{
    private const int PagesOnASheet = 15, Columns = 3;

    /// <summary>Where no button is, and the sparks of a tap spoil no picture.</summary>
    private static Vector2 Corner => Sight.MiddleOf(Engine!.storyTapAreaMain.tapArea) * new Vector2(0.02f, 0.02f);

    private static StoryEngine? Engine => StoryEngine.Instance is { scenarioPlayer: not null } engine ? engine : null;

    /// <summary>
    /// Goes to the player's screen as a list would. Words after the key: "mute", and "lesson" for one that a lesson starts.
    /// </summary>
    public void Start(string words)
    {
        var key = words.Split(' ')[0];
        var ids = key.Replace("StoryMini", "_").TrimEnd('s').Split('_')[1..].Select(int.Parse).ToArray();
        var kind = key.StartsWith("StoryMini") ? "Mini" : key.EndsWith('s') ? "CampSample" : key.Split('_')[0];
        AppSceneManager.Next(AppScreen.ScreenType.Story_Game,
        [
            new(Key_storyType, (int)Enum.Parse<AppSceneStory.StoryType>(kind, ignoreCase: true)),
            new(Key_storyProgramId, ids.Length > 2 ? ids[0] : null),
            new(Key_storyId, ids.Length > 1 ? ids[^2] : 0),
            new(Key_storyEpisodeId, ids[^1]),
            new(Key_storySoundDL, words.Contains(" mute") ? 0 : 1),
            new(Key_storyReturn, words.Contains(" lesson") ? "lesson" : null),
        ]);
        driver.WaitForScreen(AppScreen.ScreenType.Story_Game);
    }

    /// <summary>Shows an episode in the viewer, which fetches nothing itself, in front of the gallery.</summary>
    public void View(string key)
    {
        var path = $"{(key.StartsWith("StoryMini", StringComparison.OrdinalIgnoreCase) ? Key_mini : key.Split('_')[0])}/{key}";
        var files = AssetPaths(path);
        DownloadPlayer();
        SysDownload.Download(files, TagName);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the episode");
        var boot = new SceneObject(nameof(SceneStoryBoot));
        var loader = boot.AddComponent<StoryDataLoader>();
        if (!loader.Init(files[0], files[1], files[2]))
            throw new WalkFailure($"There is no episode {key}.");
        loader.Download();
        loader.Remove();
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "its pictures and sounds");

        foreach (var layer in new[] { App.UI.Main, App.UI.D3D })
            foreach (var shown in AppUIManager.GetPanel(layer)!.Object.Children.ToArray())
                if (shown.ActiveSelf)
                {
                    shown.SetActive(false);
                    boot.AddComponent<Afterwards>().Do = () => shown.SetActive(true);
                }
        var scene = new SceneObject("Viewer", boot);
        scene.SetActive(false);
        boot.AddComponent<Afterwards>().Do = scene.AddComponent<AppSceneStoryMain>().UnloadResource;
        scene.GetComponent<AppSceneStoryMain>()!.path = path;
        boot.AddComponent<SceneStoryBoot>().m_scene = scene;
        AppTagManager.Attach(boot, Gallery.Tag);
        driver.WaitUntil(() => Engine is not null, "the viewer");
    }

    /// <summary>Reads on until something holds or the episode is over.</summary>
    /// <param name="answer">Which answer is given at every choice, counted from 0; the last one where there are fewer.</param>
    /// <param name="look">Called for every page, when it is whole.</param>
    public void Read(Func<bool> isFarEnough, int answer = 0, Action? look = null)
    {
        var asked = new Dictionary<StoryCommandBase, int>();
        for (var pages = 0; NextPage() is { } command; pages++)
        {
            if (pages > 2000)
                throw new WalkFailure("The episode doesn't end.");
            if (Engine!.textManager.pageStatus == StoryTextManager.PageStatus.SendChar)
                Tap();
            driver.Play(command switch
            {
                StoryCommandMonologue { GetScenarioData.mArg1: not "typing" } => 2.1,
                StoryCommandEnding or StoryCommandTitle => 1.8,
                StoryCommandInste or StoryCommandInsteOn or StoryCommandLimeOn => 1.3,
                StoryCommandSpeech or StoryCommandText => look is null ? 0.05 : 0.3,
                _ => 0.6,
            });
            if (Engine?.scenarioPlayer.CurrentCommand != command)
                continue;
            look?.Invoke();
            if (isFarEnough())
                return;
            if (command is StorycommandChoiceEnd)
            {
                // A choice that comes again gets another answer.
                asked[command] = asked.TryGetValue(command, out var last)
                    ? last + 1
                    : Math.Min(answer, Engine.choiceList.Count - 1);
                driver.Tap(Sight.MiddleOf(Engine.choiceList[asked[command] % Engine.choiceList.Count].Object));
            }
            else
            {
                Tap();
            }
            driver.WaitUntil(() => Engine?.scenarioPlayer.CurrentCommand != command, "the story to go on");
        }
    }

    /// <summary>Reads the episode that is shown, and saves its pages side by side: NAME-1.png, NAME-2.png and so on.</summary>
    public void SaveSheets(string name, int answer)
    {
        var pages = new List<(string, PixelImage)>();
        Read(() => false, answer, () => pages.Add(($"{pages.Count + 1}", ContactSheet.Shrink(driver.Capture()))));
        foreach (var (i, sheet) in pages.Chunk(PagesOnASheet).Index())
        {
            ContactSheet.Of(sheet, Columns).SavePng($"{name}-{i + 1}.png");
            Console.WriteLine($"{name}-{i + 1}.png");
        }
    }

    private void Tap()
    {
        driver.WaitUntil(() => !AppUICollider.IsOn, "input");
        driver.Tap(Corner);
    }

    /// <summary>Plays on to the next command that waits for the player. Nothing when the episode is over.</summary>
    private StoryCommandBase? NextPage()
    {
        driver.WaitUntil(() => Engine?.scenarioPlayer.CurrentCommand is not { } command || command.IsHistory()
            || command is StorycommandChoiceEnd or StoryCommandStill or StoryCommandEnding, "the next page", 30);
        return Engine?.scenarioPlayer.CurrentCommand;
    }

    private sealed class Afterwards : Component
    {
        public Action? Do { get; set; }

        protected override void Destroyed() => Do?.Invoke();
    }
}
