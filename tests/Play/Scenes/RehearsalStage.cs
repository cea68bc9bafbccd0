/*
 * Builds the stage, lights, buttons and small figures for a staging, hands them to a sequence or
 * timeline manager, and drives the playback. The constructor fetches sounds and pictures first and
 * makes the scene objects after that. A caller then fills one hub, creates its sequences or
 * directors, and calls a Control overload last, because that wires the buttons and starts playing
 * at once. The callbacks for time and end write to labels on the same panel that holds the
 * buttons. The objects are created under the gallery's tag, which the Leave button releases.
 */
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Staging;
using K7.Engine.Ui;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Sets up a staging as a screen does: fetches it, builds stage and figures, fills a hub, and plays.</summary>
public sealed class RehearsalStage
{
    private const string Tag = Gallery.Tag;
    public const string Own = "ScriptableObject/Gallery/";
    public const string Shared = "ScriptableObject/Performance/FluxFiles/";

    /// <summary>
    /// The numbers stand in the order of the slots: a staging of three casts 1, 2 and 3. More than
    /// eleven figures make the slice in the constructor throw.
    /// </summary>
    private static readonly int[] Troupe = [1, 2, 3, 4, 5, 11, 12, 13, 14, 21, 22];

    private readonly int[] _cast;
    private readonly SceneObject _ui;
    private readonly SceneObject _narration;
    private int _ends;
    /// <summary>
    /// Starts below zero so that second 0 counts as a change and gets written.
    /// </summary>
    private int _second = -1;
    private int _length;

    public RehearsalStage(Driver driver, int figures)
    {
        _cast = Troupe[..figures];
        Fetch(driver);
        Gallery.ShowTitle(false);
        Root = AppUIManager.CreateInstancePanel("Prefab/Gallery/Staging_Stage", Tag);
        var lights = AppUIManager.CreateInstancePanel("Prefab/3D/ShowMain/RenderTex/UIRoot_RenderTex", Tag);
        AppUIManager.CreateInstance("Prefab/Gallery/Staging_Spots", lights.Find("UICamera_RenderTex/UIPanel_RenderTex")!, Tag);
        // The title, hidden with its layer, still stands on Main.
        _ui = AppUIManager.CreateInstance("Prefab/Gallery/Staging_Ui", App.UI.Footer, Tag);
        _narration = AppUIManager.CreateInstance("Prefab/UI/ShowMain/ShowMain_Narration", _ui, Tag);
        Figures = [.. Enumerable.Range(1, figures).Select(slot =>
        {
            // Slot 11 has to share the tenth prefab. The new name, SdChr11, keeps it distinct for
            // sequences whose owner paths contain a figure's name.
            var figure = AppUIManager.CreateInstance($"Prefab/3D/ShowMain/SdChr/SdChr{Math.Min(slot, 10):00}",
                Root.Find("Link_SdChr")!, Tag);
            figure.Name = $"SdChr{slot:00}";
            return figure;
        })];
        Button("Leave", () => AppTagManager.ReleaseTags(Tag));
    }

    public SceneObject Root { get; }

    public SceneObject[] Figures { get; }

    public int[] Cast => _cast;

    public Sequence CreateSequence(string name) =>
        AppUIManager.CreateInstance($"Prefab/Gallery/Sequence/{name}", Root, Tag).GetComponent<Sequence>()!;

    public void FillSequenceHub() => FillSequenceHub(Root.AddComponent<SequenceManager>());

    /// <summary>
    /// Takes any flux manager closed over its own type. Figures and sheets are parallel arrays:
    /// entry n of one belongs to entry n of the other. The time callbacks go on the FluxManager
    /// instance, which has to exist by then.
    /// </summary>
    public void FillSequenceHub<M>(M manager) where M : BaseFluxManager<M>
    {
        manager.SetSdChrObject(Figures, Sheets(1));
        manager.AddMessageInfoData<FluxMessageInfoScriptableObject>(Shared + "MessageInfo/MessageInfo_001", Tag);
        manager.AddEmoIconData<FluxEmoIconScriptableObject>(Shared + "EmoIcon/EmoIcon_001", Tag);
        manager.AddShowLabelInfoData<FluxShowLabelInfoScriptableObject>(Shared + "ShowLabelInfo/ShowLabelInfo_001", Tag);
        manager.AddMessageData<FluxMessageDataScriptableObject>(Own + "Lines", Tag);
        manager.AddNarrationData<FluxNarrationScriptableObject>(Own + "Narration", Tag);
        manager.AddShowLabelData<FluxShowLabelDataScriptableObject>(Own + "Labels", Tag);
        manager.AddSoundData<FluxSoundScriptableObject>(Own + "Sounds", new SequenceCues(), Tag);
        manager.AddVoiceData<FluxVoiceScriptableObject>(_cast, Own + "Voices", new SequenceCues(), Tag);
        manager.SetLinkBalloon(_ui.Find("Link_Balloon"));
        manager.SetNarrationObj(_narration);
        var hub = FluxManager.Instance!;
        hub.SetTextureList(Sheets(2));
        (hub.OnShowTimeSetAction, hub.OnShowTimeAction) = (time => _length = (int)time.LengthTime, seconds => ShowClock(seconds));
    }

    public void FillTimelineHub()
    {
        var manager = Root.AddComponent<TimelinesManager>();
        // Several calls below take no tag of their own, so the manager is given it first.
        manager.SetTagName(Tag);
        manager.SetSdChrObject(Figures, Sheets(1));
        manager.AddMessageInfoData<TimelineMessageInfoScriptableObject>(Shared + "MessageInfo/MessageInfo_001");
        manager.AddEmoIconData<TimelineEmoIconScriptableObject>(Shared + "EmoIcon/EmoIcon_001");
        manager.AddShowLabelInfoData<TimelineShowLabelInfoScriptableObject>(Shared + "ShowLabelInfo/ShowLabelInfo_001");
        manager.AddMessageData<TimelineMessageDataScriptableObject>(Own + "Lines");
        manager.AddNarrationData<TimelineNarrationScriptableObject>(Own + "Narration", Tag);
        manager.AddShowLabelData<TimelineShowLabelDataScriptableObject>(Own + "Labels");
        manager.AddSoundData<TimelineSoundScriptableObject>(Own + "Sounds", new TimelineCues());
        manager.AddVoiceData<TimelineVoiceScriptableObject>(_cast, Own + "Voices", new TimelineCues());
        manager.SetLinkBalloon(_ui.Find("Link_Balloon"));
        manager.SetNarrationObj(_narration);
        var hub = TimelineManager.Instance!;
        (hub.OnShowTimeSetAction, hub.OnShowTimeAction) = (time => _length = (int)time.LengthTime, ShowClock);
    }

    /// <summary>Plays the sequences in step. The first one tells the end.</summary>
    public void Control(params Sequence[] sequences)
    {
        // This sequence is the reference for pause, length and position, so at least one must be
        // passed in.
        var main = sequences[0];
        main.Finished += _ => CountEnd();
        // The first sequence's state picks the action once per press, before the loop starts.
        // Asking inside the loop would give the others the opposite action as soon as the first
        // had changed.
        Button("Pause", () => Array.ForEach(sequences, main.IsPaused ? each => each.Resume() : each => each.Pause()));
        // Speed 1 becomes 3, and any other speed goes back to 1.
        Button("Speed", () => Array.ForEach(sequences, each => each.Speed = each.Speed == 1 ? 3 : 1));
        Button("Skip", () => PlayFrom(main.Length));
        Button("Again", () => PlayFrom(0));
        Button("Loop", () => Array.ForEach(sequences, each => each.Loop = !each.Loop));
        // Positions are frames, so three seconds are three times the frame rate. The target is
        // reckoned from the first sequence and given to them all, which also brings them level.
        Button("Back", () => PlayFrom(main.CurrentFrame - 3 * Sequence.FrameRate));
        Button("Next", () => PlayFrom(main.CurrentFrame + 3 * Sequence.FrameRate));
        PlayFrom(0);

        void PlayFrom(int frame)
        {
            // One stopwatch, made anew for a jump and shared by the sequences, keeps them on the
            // same clock.
            var stopwatch = new GameStopwatch();
            foreach (var sequence in sequences)
                sequence.Play(stopwatch, frame);
        }
    }

    public void Control(PlayableDirectorHelperManager root)
    {
        // The cast gives the conditional its delegate type.
        Button("Pause", () => (root.isPlaying ? root.Pause : (Action)root.Resume)());
        Button("Speed", () => root.SetSpeed(root.Speed == 1 ? 3 : 1));
        Button("Skip", root.EvaluateEndFrame);
        Button("Again", () => root.PlayImmediate(CountEnd));
        Button("Loop", () => root.isLoop = !root.isLoop);
        // The step shrinks near the start: at time 10 it is -3, at time 2 it is -2, so it does not
        // reach below zero.
        Button("Back", () => root.OnChangeSeekBar(-Math.Min(3, root.VirtualTime)));
        // Moves on by a whole director, where the overload for sequences moves by three seconds.
        Button("Next", root.ToNextDirector);
        root.PlayImmediate(CountEnd);
    }

    /// <summary>
    /// Member 11 with card 2 gives Img/SdChr/SdChr_011_002.png.
    /// </summary>
    private static string SheetOf(int member, int card) => $"Img/SdChr/SdChr_{member:000}_{card:000}.png";

    private void Fetch(Driver driver)
    {
        string[] sounds = ["sound/sound003/", "sound/sound012/", "sound/sound020/sound020_000"];
        // The entries are prefixes: two take in whole folders, the third just the paths that begin
        // with sound020_000.
        var paths = AppResourceManager.AssetManager!.Assets.Keys.Where(path => Array.Exists(sounds, path.StartsWith));
        SysDownload.Download(paths.Concat(_cast.SelectMany(member => new[] { SheetOf(member, 1), SheetOf(member, 2) })), Tag);
        // Holds the constructor until the downloads are over, because Sheets loads these pictures
        // by path later on.
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the staging's sounds and figures", 60);
    }

    /// <summary>
    /// Keeps the order of the cast, so that entry n fits figure n. An entry may be null.
    /// </summary>
    public Texture?[] Sheets(int card) =>
        Array.ConvertAll(_cast, member => AppResourceManager.Load<Texture>(SheetOf(member, card), Tag));

    public void Button(string name, Action action) =>
        _ui.FindDeep(name)!.GetComponent<CommonButton>()!.SetDelegate(_ => action());

    private void Write(string label, string text) => _ui.FindDeep(label)!.GetComponent<Label>()!.Text = text;

    private void CountEnd() => Write("Ends", $"Ended {++_ends}");

    /// <summary>
    /// Cuts the time to whole seconds and writes when that number changes: 2.1 and 2.9 both count
    /// as 2. The assignment inside the text remembers the new second.
    /// </summary>
    private void ShowClock(double seconds)
    {
        if (_second != (int)seconds)
            Write("Clock", $"{_second = (int)seconds} of {_length} s");
    }

    /// <summary>
    /// Adds no members; closing the generic base over itself gives a concrete type that can be
    /// added as a component.
    /// </summary>
    private sealed class SequenceManager : BaseFluxManager<SequenceManager>;

    private sealed class TimelinesManager : TimelineBaseManager<TimelinesManager>;

    private sealed class SequenceCues : FluxCriSoundBase;

    private sealed class TimelineCues : TimelineCriSoundBase;
}
