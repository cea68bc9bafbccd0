using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>One view in a snapshot.</summary>
public sealed class HistoryObjectData
{
    public bool _historySetActive;
    public Color _historyColor;
    public StoryTweenPlayer.AfterTransform _historyTransform;

    // Of a figure
    public string _historyFaceSprite = "";
    public bool _historyIsGreyedOut;
    public float _historyDefaultZ;

    // Of a still
    public Color _historyFilterColor;

    // Of an effect
    public StoryEffectMain.EffectAnimeTypeEnum _historyAnimeType;
    public int _historyAnimeNameHAsh;
    public float _historyNormalizedTime;
    public bool _historyAnimePlaying;
    public bool _historyFilter;
    public string? historySubAnimeName;
    public string? historyPlayAnimeName;
}
