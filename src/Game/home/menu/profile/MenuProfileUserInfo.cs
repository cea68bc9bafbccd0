/*
 * Fills the profile's first page, with a small class for each kind of row. Begin takes the values
 * from SysUser and the plate paths from the scene and hands each row its own; an editable row also
 * gets the dialog method that its tap opens. From then on a row works by itself: the dialog
 * receives the label's text, and its callback writes the new text to the same label. Unit looks
 * after the favourites.
 */
using System.Globalization;
using K7.Engine.Graphics;
using K7.Engine.Input;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using TextId = K7.Game.FixedStringAppStringProfile.ID;

namespace K7.Game;

/// <summary>The profile's first page: who the player is, row by row. It is filled when it first shows.</summary>
public sealed partial class MenuProfileUserInfo : Component
{
    [Authored] private Title m_title = new();
    [Authored] private Rnak m_rank = new();
    [Authored] private BirthDay m_birthDay = new();
    [Authored] private TextRow m_userName = new(), m_heroineName = new(), m_comment = new();
    [Authored] private ID m_id = new();
    [Authored] private Unit m_unit = new();

    private static MenuProfileDialogManager Dialogs => MenuProfileDialogManager.Instance!;

    public void EnableSetting(bool userInfo) => Object.SetActive(userInfo);

    protected override void Begin()
    {
        var (user, scene) = (SysUser.Instance, AppSceneMenuProfile.Instance!);
        m_title.SetTexture(scene.PathTitlePlate, scene.PathTitlePlate02);
        m_rank.Init(AppUser.Rank, SysUser.NeedEXP, SysUser.ExpFillAmount);
        // A missing birthday becomes "", which SetBtn tests on the label, so the label has to be
        // set before SetBtn is called.
        m_birthDay.SetLabel(
            string.IsNullOrEmpty(user.birthday) ? "" : Comm.Utils.ToShortDateString(SysRequest.StringToDate(user.birthday)));
        m_birthDay.SetBtn();
        m_userName.Init(user.player_name, Dialogs.UserNameChangeDialogOpen);
        m_heroineName.Init(user.heroine_name, Dialogs.HeroineNameChangeDialogOpen);
        m_comment.Init(user.self_introduction, Dialogs.CommentChangeDialogOpen);
        m_id.SetLabel(user.public_id);
        m_unit.Init(AppSceneMenuProfile.FavoriteUnit);
    }

    /// <summary>
    /// A null path gives a null texture, so a player without a second title gets an empty second
    /// plate.
    /// </summary>
    private static Texture? Load(string? path) =>
        path is null ? null : AppResourceManager.Load<Texture>(path, AppSceneMenuProfile.TagName);

    [Authored]
    public sealed class Title
    {
        public Picture texture = null!, texture02 = null!;

        public void SetTexture(string path, string? path02) => (texture.Texture, texture02.Texture) = (Load(path), Load(path02));
    }

    [Authored]
    public sealed class Rnak
    {
        public Label label = null!, exp = null!;
        public Sprite gauge = null!;

        /// <param name="needed">The experience that is missing to the next rank.</param>
        public void Init(int rank, long needed, float fill) =>
            (label.Text, exp.Text, gauge.FillAmount) = ($"{rank}", $"{needed}", fill);
    }

    /// <summary>The date shows only when the player has asked for it, on this device.</summary>
    [Authored]
    public sealed class BirthDay
    {
        /// <summary>
        /// The device's save data holds 1 under this key when the date is shown and 0 when it is
        /// hidden; a value other than 1 counts as hidden.
        /// </summary>
        private const string Key = "BRTHDAYACTIVEKEY";

        public Label label = null!;
        public CommonButton m_btnDisp = null!;

        public void SetLabel(string text) => label.Text = text;

        public void SetBtn()
        {
            // Without a birthday there is nothing to show or hide, so the button goes too.
            m_btnDisp.SetActive(label.Text != "");
            Show(AppSaveDataManager.GetInt(Key) == 1);
            m_btnDisp.SetDelegate(_ =>
            {
                // The setting is read again at each tap, so the button follows the latest choice.
                // Hiding happens at once, while showing waits until the player has closed the
                // notice.
                if (AppSaveDataManager.GetInt(Key) == 1)
                    Choose(false);
                else
                    Dialogs.BirthdayActiveDialogOpen(() => Choose(true));
            });
        }

        private void Choose(bool isShown)
        {
            // Written and saved at once, so the choice is still there when the page is next
            // filled.
            AppSaveDataManager.SetInt(Key, isShown ? 1 : 0);
            AppSaveDataManager.Save();
            Show(isShown);
        }

        private void Show(bool isShown)
        {
            // Only the object is switched. The date stays in the label, so showing it again needs
            // no new value.
            label.Object.SetActive(isShown);
            m_btnDisp.SetLabel(SysString.GetCommon(isShown ? CommonId.Btn_On : CommonId.Btn_Off));
        }
    }

    /// <summary>A text of the player's own, which a tap lets them change.</summary>
    [Authored]
    public sealed class TextRow
    {
        public Label label = null!;
        public BoxCollider col = null!;

        public void SetLabel(string? text) => label.Text = text ?? "";

        public void Init(string? text, Action<string, Action<string>?, Action?> openDialog)
        {
            SetLabel(text);
            // label.Text is read at the tap, so the dialog starts from the text the row shows now.
            // SetLabel runs only after the server has accepted a change; a cancelled or refused
            // one leaves the row as it was, which is why no cancel action is given.
            col.Object.OnTap(() => openDialog(label.Text, SetLabel, null));
        }
    }

    /// <summary>A tap copies it.</summary>
    [Authored]
    public sealed class ID
    {
        public Label label = null!;
        public BoxCollider col = null!;

        public void SetLabel(uint id)
        {
            // This text is also what gets copied, so it is written alike in every culture: 1234567
            // gives "1234567".
            label.Text = id.ToString(CultureInfo.InvariantCulture);
            col.Object.OnTap(Copy);
        }

        private void Copy()
        {
            // The dialog only informs, so it gets no action; the copying doesn't wait for it to
            // close.
            Dialogs.SimpleMiDialogOpen(
                SysString.GetProfile(TextId.Pf_Dialog_Title01), "[000000]" + SysString.GetProfile(TextId.Pf_Dialog_Text01),
                UIDialog.Icon.Edit, null);
            PluginManager.ClipboardCopy(label.Text);
        }
    }
}
