namespace K7.Game;

/// <summary>What one row of a scenario does. It is run once, and then asked every frame whether it is still busy.</summary>
public abstract class StoryCommandBase(StoryScenarioData row)
{
    protected readonly StoryEngine m_engine = StoryEngine.Instance!;
    protected readonly StoryDataLoader m_dataLoader = StoryDataLoader.Instance!;
    private float m_time;

    public StoryScenarioData GetScenarioData => Row;

    /// <summary>Commands read their rows and never change them: Back runs them again.</summary>
    protected StoryScenarioData Row { get; } = row;

    protected StoryUIManager UI => m_engine.storyUIManager;

    protected bool IsAuto => m_engine.scenarioPlayer.isAuto;

    protected bool IsWaitedFor => Row.mPageCtrl == StorySetting.WaitType.Wait;

    protected float FadeTime => Row.mArg6.AsFloat() ?? StorySetting.kDefaultFade;

    /// <summary>The row's voices, if the episode is played with them.</summary>
    protected string HeardVoice => m_engine.Scene.isStorySoundDL != 0 ? Row.mVoice : "";

    /// <summary>
    /// Where the row puts something: on its layer, unless it gives x or y itself. Nothing without such a layer.
    /// </summary>
    protected Vector3? Position => m_dataLoader.layerDatas.GetValueOrDefault(Row.mArg3)?.Position() is { } layer
        ? new Vector3(Row.mArg4.AsFloat() ?? layer.X, Row.mArg5.AsFloat() ?? layer.Y, layer.Z)
        : null;

    protected StoryTextureData? TextureRow => m_dataLoader.textureDatas.GetValueOrDefault(Row.mArg1);

    /// <summary>Some rows before its turn: loads the large pictures, which take a few frames to arrive.</summary>
    public virtual void Prepare()
    {
    }

    public abstract void DoCommand();

    /// <summary><see cref="StorySetting.kNoWait"/> when it is done.</summary>
    public virtual sbyte Wait() => StorySetting.kNoWait;

    /// <summary>The name of the block that the row opens.</summary>
    public virtual string? GetScenarioLabel() => null;

    /// <summary>Whether Back can return to it.</summary>
    public virtual bool IsHistory() => false;

    /// <summary>The voices that the log can play again.</summary>
    public virtual string GetVoice() => "";

    public bool IsClearCommand() => this is StoryCommandStoryClear or StoryCommandStoryContinue or StoryCommandStoryEnd;

    protected static sbyte WaitWhile(bool isBusy) => isBusy ? StorySetting.kWait : StorySetting.kNoWait;

    protected sbyte WaitForFades() => IsWaitedFor ? m_engine.fadeManager.WaitAllWaitFade(Row.mPageCtrl) : StorySetting.kNoWait;

    protected sbyte WaitForAnimations() => IsWaitedFor ? m_engine.animationManager.WaitAllWaitAnime() : StorySetting.kNoWait;

    protected void ResetTimer() => m_time = 0;

    /// <summary>Counts this frame, and is busy until so many seconds were counted.</summary>
    protected sbyte WaitSeconds(float seconds) => WaitWhile((m_time += AppTime.deltaTime) < seconds);
}
