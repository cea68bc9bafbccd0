/*
 * Chooses which section of the album is shown. Begin matches buttons to parts by position, hides
 * the needless ones and opens the first part that has pictures. Each later tap goes through
 * Select, which lights the button and has MenuIllustAlbumItemSet on the same object swap the
 * pictures.
 */
namespace K7.Game;

/// <summary>A tab for each part that has pictures; none while there is only one such part.</summary>
public sealed class MenuIllustAlbumTab : MonoAutoHierarchy
{
    [Part] private MenuIllustAlbumTabButton[] m_buttons = [];
    [Part] private Grid uiGrid = null!;
    private Section m_currentSection;

    public enum Section
    {
        None,
        First,
        Second,
        Third,
        Other,
    }

    protected override void Begin()
    {
        var enableTabList = AppSceneMenuIllustAlbum.Instance!.m_partList.ConvertAll(part => part.Count > 0);
        foreach (var (place, button) in m_buttons.Index())
        {
            // With 5, 0, 2 and 0 pictures, the first and third tabs show; with 5, 0, 0 and 0, none
            // does.
            button.SettingButton(Section.First + place, enableTabList[place] && enableTabList.Count(has => has) > 1);
            button.Object.OnTap(() => Select(Section.First + place), AppSound.BasicSeCue.Tab);
        }
        uiGrid.LayOut();
        // If all parts are empty, IndexOf gives -1 and the section becomes None. That equals the
        // initial m_currentSection, so Select returns at once.
        Select(Section.First + enableTabList.IndexOf(true));
    }

    private void Select(Section section)
    {
        if (section == m_currentSection)
            return;
        foreach (var (place, button) in m_buttons.Index())
            button.PushButton(Section.First + place == section);
        // Show needs the old section to know where the present pictures go back, so
        // m_currentSection changes afterwards.
        GetComponent<MenuIllustAlbumItemSet>()!.Show(section, m_currentSection);
        m_currentSection = section;
    }
}
