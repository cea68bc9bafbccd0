/*
 * Shows the player's favorite with a title, a balloon and a voice line. SetUp fills the panel and
 * registers the cue sheet, playVoice speaks after the entrance and on taps, and Remove stops the
 * voice and takes the sheet away again. m_voice stays null for a favorite without a voice, and the
 * other methods go by that.
 */
using K7.Engine.Graphics;
using K7.Engine.Input;

namespace K7.Game;

/// <summary>Whom the player has cheered for most, with a line that a tap lets them say again.</summary>
public sealed class EventVoteChrSelectMainFavorite : EventVoteChrSelectMainBase
{
    [Authored] private Picture m_texture = null!;
    [Authored] private BoxCollider m_charactor = null!;
    [Authored] private Title m_title = null!;
    [Authored] private BalloonText m_balloon = null!;
    private VoiceData? m_voice;
    private bool _hasTitle;

    private AppCueSheet? Sheet => m_voice is null ? null : AppCueSheetManager.getCueSheet(m_voice.m_cueSheet);

    public override void SetUp(EventVoteChrSelectData data)
    {
        var favorite = data.Favorite;
        // An ended vote has its title switched off here, and In and Out then leave it alone so
        // that it doesn't come back.
        _hasTitle = data.Section != Sys.VoteSection.End;
        if (!_hasTitle)
            m_title.Off();
        if (!data.IsMember)
            m_title.label.Text = SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Vo_NoFavorite);
        (m_balloon.name.Text, m_balloon.text.Text) = (SysString.GetCharaFirstName(favorite.charaId), favorite.text);
        m_balloon.plateColor.ApplyColorIndex = data.IsMember ? 1 : 0;
        m_texture.Texture = AppResourceManager.Load<Texture>(SysPath.GetCard20(favorite.cardId), data.TagName);
        // The usher can't be tapped, so a line of his is heard just once, after the entrance.
        m_charactor.Enabled = data.IsMember;
        m_charactor.Object.OnSilentTap(playVoice);
        if (favorite.voiceCueSheet == "")
            return;
        m_voice = new(favorite.voiceType, favorite.voiceCueSheet, favorite.voiceCueName);
        AppCueSheetManager.addCueSheetList(m_voice.m_cueSheet, false, $"{m_voice.m_type}/{m_voice.m_cueSheet}", null);
    }

    public override void In(Action? finishDel = null)
    {
        if (_hasTitle)
            m_title.In();
        m_balloon.In();
        base.In(finishDel);
    }

    public override void Out(Action? finishDel = null)
    {
        if (_hasTitle)
            m_title.Out();
        m_balloon.Out();
        base.Out(finishDel);
    }

    /// <summary>
    /// The figure nods even when there is no voice to play.
    /// </summary>
    public void playVoice()
    {
        GameRun.Current.Figures.Nod(m_texture);
        if (Sheet is not { } sheet)
            return;
        // Stops the line first, so that quick taps restart it instead of laying it over itself.
        sheet.stop(m_voice!.m_cueName, true);
        sheet.setFadeInTime(0);
        sheet.setFadeOutTime(0);
        sheet.playVoice(m_voice.m_cueName, 0, null);
    }

    public new void Remove()
    {
        if (m_voice is null)
            return;
        // The voice is stopped while its sheet can still be looked up; after the removal there
        // would be nothing to stop it through.
        Sheet?.stop(m_voice.m_cueName, true);
        AppCueSheetManager.removeCueSheet(m_voice.m_cueSheet);
    }

    [Authored]
    public sealed class Title : AnimatorObject
    {
        public Label label = null!;
    }

    [Authored]
    public sealed class BalloonText : AnimatorObject
    {
        public Label name = null!;
        public Label text = null!;
        public TovarLib.WidgetColorContainer plateColor = null!;
    }

    private sealed record VoiceData(string m_type, string m_cueSheet, string m_cueName);
}
