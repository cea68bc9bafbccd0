namespace K7.Game;

/// <summary>A member at the anniversary, who has another line on its last day and after it.</summary>
public sealed class EventTopAnniv2ndButtonCharaVoice : EventTopButtonCharaVoice
{
    private const int m_kCueSheetNoOnOpen = 1;
    private const int m_kCueSheetNoOnOneDayBeforeClose = 2;
    private const int m_kCueSheetNoOnClose = 3;

    public static SysSound.CueSheetInfo GetCueScheetInfo(bool isOpen, DateTime eventEdDate) => SysSound.GetAnniv2ndEventTopVoice(
        !isOpen ? m_kCueSheetNoOnClose
        : AppUser.Date.AddDays(1) < eventEdDate ? m_kCueSheetNoOnOpen
        : m_kCueSheetNoOnOneDayBeforeClose);
}
