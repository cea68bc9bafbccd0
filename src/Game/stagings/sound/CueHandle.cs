using K7.Engine.Audio;

namespace K7.Game;

/// <summary>
/// One event's or clip's hold on its cue. Start and fades wait here and go to the sheet with the play itself, since many
/// handles share a sheet. One that never played acts on the cue by its name; one without a sheet does nothing.
/// </summary>
public abstract class CueHandle
{
    public AppCueSheet? cueSheet;
    protected PlayData? m_playData;
    protected Playback? m_playBack;
    private float m_volume = 1;
    private float m_seek;
    private float m_fadeIn;
    private float m_fadeOut;

    public enum PlayType { NONE, SE, BGM, VOICE }

    /// <summary>A name that is none of the four plays nothing.</summary>
    protected PlayType TableType =>
        Enum.TryParse<PlayType>(m_playData?.playType, ignoreCase: true, out var type) ? type : PlayType.NONE;

    protected string CueName => m_playData?.cueName ?? "";

    protected PlaybackState State => m_playBack?.State ?? cueSheet!.getCueState(CueName);

    public bool cueSheetCheck() => Alive(cueSheet);

    public bool isCueName() => cueSheetCheck() && cueSheet!.IsCueName(CueName);

    /// <param name="type">NONE for the type that the table gives.</param>
    public void Play(PlayType type)
    {
        if (!isCueName())
            return;
        var sheet = cueSheet!;
        sheet.SetStatus(m_volume, false, m_fadeIn, m_fadeOut);
        sheet.setSeek(m_seek);
        m_playBack = (type == PlayType.NONE ? TableType : type) switch
        {
            PlayType.VOICE => sheet.playVoiceFlux(CueName, m_volume, null),
            PlayType.BGM => sheet.playBgmFlux(CueName, m_volume, null),
            PlayType.SE => sheet.playSeFlux(CueName, m_volume, null),
            _ => m_playBack,
        };
        sheet.resetSeek();
        sheet.InitStatus();
        InitStatus();
    }

    public void SetVolume(float v) => m_volume = v;

    public void SetSeek(float seconds) => m_seek = seconds;

    public void SetFadeIn(float seconds) => m_fadeIn = seconds;

    public void SetFadeOut(float seconds) => m_fadeOut = seconds;

    public void InitStatus() => m_seek = m_fadeIn = m_fadeOut = 0;

    /// <summary>Sets volume, start and fades for the next play.</summary>
    public void Prepare(in CueOrder order) =>
        (m_volume, m_seek, m_fadeIn, m_fadeOut) = (order.Volume, order.Start, order.FadeIn, order.FadeOut);

    public void Stop(bool force)
    {
        if (!isCueName())
            return;
        if (m_playBack is { } own)
            cueSheet!.stop(own, force);
        else
            cueSheet!.stop(CueName, force);
    }

    public void Pause()
    {
        if (!isCueName())
            return;
        if (m_playBack is { } own)
            cueSheet!.pause(own);
        else
            cueSheet!.pause(CueName);
    }

    public void Resume()
    {
        if (!isCueName())
            return;
        if (m_playBack is { } own)
            cueSheet!.resume(own);
        else
            cueSheet!.resume(CueName);
    }

    public abstract void ChangeVolume(float v);

    internal void Bind(PlayData? playData, in CueOrder order)
    {
        if (playData is null)
            return;
        (m_playData, cueSheet) = (playData, AppCueSheetManager.getCueSheet(playData.cueSheet));
        Prepare(order);
    }
}
