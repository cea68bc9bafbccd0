/*
 * Fills an item with one episode: its text goes to two labels, StoryLook shows whether it is open
 * or new, and a tap acts on that same episode.
 */
using static K7.Game.StorySelectUtil;
using Text = K7.Game.FixedStringAppStringStory.ID;

namespace K7.Game;

/// <summary>A backstage episode. A tap plays it, or names the card and the bond that open it.</summary>
public sealed class StoryBack02ItemMain : Component
{
    [Authored] private Label labelName = null!;
    [Authored] private Label labelTitle = null!;

    public void setBackItem02(AppSceneStory.BackStageEpisodeInfo episode)
    {
        var card = new StoryCard(episode.cardId);
        var text = Say(Text.St_Back01, card.Rarity, card.Title, SysString.GetD_StoryBack(episode.backstageEpisodeNameId));
        labelName.Write(Line(text, 0));
        labelTitle.Write(Line(text, 1));
        GetComponent<StoryLook>()!.Show(episode);
        Object.OnTap(() =>
        {
            // Read at the tap and not when the item is filled, so an episode that has opened since
            // then plays.
            if (episode.openFlag)
                AppSceneStory.Instance!.NextScene(AppSceneStory.StoryType.Back, episode.backstageId, episode.backstageEpisodeId,
                    null);
            else
                StorySelectDialogManager.InNotOpen(Say(Text.St_Dialog_Text03, card.Rarity, card.Title,
                    SysString.GetCommon(FixedStringAppStringCmn.ID.Closeness), episode.openIntimacy));
        }, AppSound.BasicSeCue.Ok);
    }
}
