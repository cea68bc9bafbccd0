/*
 * Opens the game's voice set scroll for a single item, with no player data set up; the scenes
 * differ only in the number that Show passes as option_id.
 */
using K7.Api.Shared;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The sets of voices, as the exchange shows them.</summary>
public static class Voices
{
    public static void VoiceSetOfATeam() => Show(203);

    public static void VoiceSetOfARole() => Show(232);

    public static void VoiceSetWithoutTitle() => Show(221);

    private static void Show(int package)
    {
        UIDialogManager.CreateVoiceSetScroll(App.UI.Front, Gallery.Tag, null)
            .In(new ItemEventInfoObject { type = (int)Sys.ItemType.VoiceSet, num = 1, option_id = package });
    }
}
