/*
 * Drives the card detail dialog of a running game against its server and checks what the lock
 * button shows after an answer. Ask registers a player and loads the player's data, then the
 * dialog is opened and the nested Lock shows a card, taps the button and reads back its sprite and
 * the error state. The refused card has to come last, since its network error stays up.
 */
using K7.Engine.Ui;
using K7.Game.Tests.ui;
using K7.Play;

namespace K7.Game.Tests.cards;

/// <summary>Its own game, for what the server refuses leaves a message that only leads back to the title.</summary>
public sealed class CardLockTests(ShownGame game) : ShownTest(game)
{
    [Fact]
    public void A_lock_shows_what_the_server_has_confirmed()
    {
        Ask(answered => SysRequestPlayer.Register("Director", "Robin", null, answered));
        Ask(SysRequestInfo.Basic);
        Ask(SysRequestInfo.Low);
        SysDownload.UserCards(Gallery.Tag);
        Player.WaitUntil(() => !AppResourceManager.IsDownload, "pictures");
        var dialog = UIDialogManager.CreateCardDetail(null, App.UI.Front, Gallery.Tag);
        var own = SysUser.Instance.u_card![0];
        Assert.Equal(("LockBtn_1", false), Lock(own));
        dialog.Out();
        Player.Rest();
        Assert.Equal(1, SysUser.GetCardObject(own.card_no)!.favorite_flag);
        // No card with number 999999 is among the player's, so the server refuses and the sprite
        // stays at LockBtn_0.
        Assert.Equal(
            ("LockBtn_0", true), Lock(new() { card_no = 999999, card_id = own.card_id, card_level = 1, star_level = 1 }));

        (string Sprite, bool IsRefused) Lock(Api.User.UCardObject card)
        {
            dialog.InUserCard(card, null, null, null, null);
            Player.Tap("Btn_Lock");
            Player.WaitUntil(() => !AppConnecting.IsOn, "the answer");
            return (dialog.Object.FindDeep("Btn_Lock")!.GetComponent<Sprite>()!.SpriteName, DialogNetworkError.IsActive);
        }
    }

    private void Ask(Action<Action<Api.enStatusCode>> request)
    {
        // The callback ignores the status code, so a refusal ends the wait just as a success does.
        var isAnswered = false;
        request(_ => isAnswered = true);
        Player.WaitUntil(() => isAnswered, "the server");
    }
}
