/*
 * Holds an editable copy of the options, apart from what is stored. Creating one reads the stored
 * values; the dialog then changes the fields or resets one tab's share with a Default method.
 * Nothing lasts until Store writes the fields back. The card lock is the exception: it comes from
 * the user data, and the dialog sends it to the server itself.
 */
namespace K7.Game;

/// <summary>The options as the player has them in the open dialog.</summary>
public sealed partial class DialogContWOptionMain
{
    /// <summary>A new one holds what is stored.</summary>
    public sealed class OptionValue
    {
        public float optionVolumeBgm = SysOption.GetOptionVolumeBgm();
        public float optionVolumeSe = SysOption.GetOptionVolumeSe();
        public float optionVolumeVoice = SysOption.GetOptionVolumeVoice();
        /// <summary>
        /// The options for paired buttons must stay fields of type int. The dialog binds to them by
        /// ref, which a plain property doesn't allow.
        /// </summary>
        public int optionPerformance = SysOption.GetOptionPerformance();
        public int optionProduction = SysOption.GetOptionProduction();
        public int optionScreenRot = SysOption.GetOptionScreenRot();
        public float optionTextSpeed = SysOption.GetOptionTextSpeed();
        public int optionPush = SysOption.GetOptionPush();
        public int optionSystemVoice = SysOption.GetOptionSystemVoice();
        public int optionVoiceDl = SysOption.GetOptionVoiceDl();
        public int optionLpSp = SysOption.GetOptionLpSp();
        public int optionTitleScreenId = SysOption.GetTitleScreenId();

        /// <summary>A bit for each rarity, from N up. The server keeps this one.</summary>
        public int optionCardLock = SysUser.Instance.u_option?.auto_card_lock_bit ?? 0;

        /// <summary>
        /// Field initializers run before the constructor body, so the two old values are what was
        /// stored, not a later choice.
        /// </summary>
        public OptionValue() => (optionPushOld, optionCardLockOld) = (optionPush, optionCardLock);

        /// <summary>
        /// Has no setter, so it keeps the starting value. The dialog compares it with optionPush to
        /// tell whether notifications must be switched.
        /// </summary>
        public int optionPushOld { get; }

        public int optionCardLockOld { get; }

        public void DefaultSound() => optionVolumeBgm = optionVolumeSe = optionVolumeVoice = SysOption.optionVolumeDefault;

        /// <summary>
        /// In the dialog's button pairs 1 is the first button and 0 the second. So this lights the
        /// second for performance and the first for the other two.
        /// </summary>
        public void DefaultEnvironment() => (optionPerformance, optionProduction, optionScreenRot) = (0, 1, 1);

        public void DefaultOthers()
        {
            // The cast gives exactly the float that the dialog's speed table holds, so its
            // comparison with == finds the matching button.
            optionTextSpeed = (float)SysOption.OptionTextSpeed.Normal;
            (optionPush, optionVoiceDl, optionSystemVoice, optionLpSp) = (1, 1, 1, 0);
            (optionCardLock, optionTitleScreenId) = (SysOption.optionCardLockDefault, SysOption.optionTitleScreenDefault);
        }

        /// <summary>
        /// Leaves out optionCardLock, which the server keeps. Calling this alone would lose a
        /// change to it.
        /// </summary>
        public void Store()
        {
            AppSaveDataManager.SetFloat(SysOption.localKeyVolumeBgm, optionVolumeBgm);
            AppSaveDataManager.SetFloat(SysOption.localKeyVolumeSe, optionVolumeSe);
            AppSaveDataManager.SetFloat(SysOption.localKeyVolumeVoice, optionVolumeVoice);
            AppSaveDataManager.SetFloat(SysOption.localKeyTextSpeed, optionTextSpeed);
            AppSaveDataManager.SetInt(SysOption.localKeyPerformance, optionPerformance);
            AppSaveDataManager.SetInt(SysOption.localKeyProduction, optionProduction);
            AppSaveDataManager.SetInt(SysOption.localKeyScreenRot, optionScreenRot);
            AppSaveDataManager.SetInt(SysOption.localKeyPush, optionPush);
            AppSaveDataManager.SetInt(SysOption.localKeySystemVoice, optionSystemVoice);
            AppSaveDataManager.SetInt(SysOption.localKeyVoiceDl, optionVoiceDl);
            AppSaveDataManager.SetInt(SysOption.localKeyTitleScreen, optionTitleScreenId);
            AppSaveDataManager.SetInt(SysOption.localKeyLpSp, optionLpSp);
            // Comes after the last setter, so that one Save covers them all.
            AppSaveDataManager.Save();
        }
    }
}
