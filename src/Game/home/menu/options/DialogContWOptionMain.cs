/*
 * Runs the options dialog on a working copy, m_value. OnAwake comes first and once: it builds the
 * confirm dialog and binds the controls, while m_showButtons collects a redraw step for each bound
 * row. OnInit must follow before any control is used, and again at each opening, as it makes a
 * fresh copy. Taps change the copy and redraw the rows; volumes are also applied at once.
 * SetOptionValue stores and applies the copy, while CanselOptionValue puts the stored volumes
 * back.
 */
using static K7.Game.UIDialog;
using TextId = K7.Game.FixedStringAppStringOption.ID;

namespace K7.Game;

/// <summary>
/// The options, on three tabs. The player changes a copy of them, and hears and sees at once what can be tried out; only OK
/// stores it.
/// </summary>
public sealed partial class DialogContWOptionMain : Component
{
    private const string Tag = AppSceneMenu.TagName;
    private const string SampleEffect = "2";

    /// <summary>
    /// The index is the button's place in its row. GetValues sorts by value, so the buttons must
    /// stand in that order as well.
    /// </summary>
    private static readonly float[] TextSpeeds =
        Array.ConvertAll(Enum.GetValues<SysOption.OptionTextSpeed>(), speed => (float)speed);

    [Authored] private CommonDialogTab m_tabs = null!;
    [Authored] private SceneObject ctrlSound = null!, ctrlEnv = null!, ctrlEtc = null!;
    [Authored] private CommonButton m_defaultSound = null!, m_defaultEnv = null!, m_defaultEtc = null!;
    [Authored] private SoundOptionItem soundOptionBgm = null!, soundOptionSe = null!, soundOptionVoice = null!;
    [Authored] private OptionButtons envOptionPerformance = null!, envOptionProduction = null!;

    /// <summary>Only for devices that can be held either way up.</summary>
    [Authored] private OptionButtons? envOptionScreenRot;

    [Authored] private OptionButtons etcOptionPush = null!, etcOptionSystemVoice = null!, etcOptionVoiceDl = null!;
    [Authored] private OptionButtons etcOptionLpSp = null!, etcOptionCardLock = null!, etcOptionTextSpeed = null!;
    [Authored] private CommonButton etcOptionTitle = null!;
    [Authored] private OptionSampleText labelSSmpText = null!;
    [Authored] private UIScrollViewCamera uIScrollViewCamera = null!;

    /// <summary>
    /// Null until OnInit, which replaces it at each opening. The handlers read the field at the tap
    /// instead of capturing the object, so they reach the current copy.
    /// </summary>
    private OptionValue m_value = null!;
    private List<int> m_titleScreenIdList = [];
    private VolumeDataSet? m_voiceSamples;
    private AppCueSheet? m_effects, m_voices;
    /// <summary>
    /// One dialog serves all three tabs. Title, question and m_onYes are set anew before it opens.
    /// </summary>
    private UIDialogSimple m_confirmDialog = null!;
    private UIDialog? m_titleScreenDialog;
    private Action? m_onYes;

    /// <summary>Draws every row of buttons as the copy has it.</summary>
    private Action? m_showButtons;

    /// <summary>
    /// Returns a reference to the option's field, so one lambda serves for both reading and
    /// writing. With the value 1, place 0 is lit; a tap on place 1 writes 1 - 1 = 0, and place 1 is
    /// lit.
    /// </summary>
    private delegate ref int Switch();

    public void OnAwake(List<int> titleScreenIdList)
    {
        m_titleScreenIdList = titleScreenIdList;
        for (var i = 0; i < m_tabs.button.Length; i++)
        {
            // A for loop has a single variable for all its rounds. Without this copy, every tab
            // would hand the final value of i to ShowTab.
            var tab = i;
            m_tabs.SetDelegate(tab, _ => ShowTab(tab));
        }
        ShowTab(0);
        m_confirmDialog = UIDialogManager.CreateSimple_Ne_Po(
            Icon.Caution, "", "", ButtonLabel.Cancel, _ => m_confirmDialog.Out(),
            ButtonLabel.Yes, _ => m_confirmDialog.Out(_ => m_onYes?.Invoke()), App.UI.Fore, Tag);
        // The bindings add to m_showButtons and don't replace it, so a second run would draw every
        // row twice.
        BindSound();
        BindEnvironment();
        BindOthers();
    }

    /// <summary>Begins again from what is stored.</summary>
    public void OnInit()
    {
        m_value = new OptionValue();
        ShowVolumes();
        // Also sets the speed of the sample text, so it comes before the restart below.
        m_showButtons?.Invoke();
        labelSSmpText.Restart();
        uIScrollViewCamera.RepositionNow();
    }

    /// <param name="finishDel">Runs when all is stored, here and on the server.</param>
    public void SetOptionValue(Action? finishDel)
    {
        // Store goes first because SetLandscape and SetFrameRate are handed no value from the
        // copy.
        m_value.Store();
        Apply(m_value);
        SysOption.SetLandscape();
        StaticMenu.Instance?.BgHighQuality(m_value.optionProduction);
        SysOption.SetFrameRate();
        // The push services are touched only on a real change. Going from 1 to 0 also cancels the
        // local notifications; going from 0 to 1 only enables the service.
        if (m_value.optionPush != m_value.optionPushOld)
        {
            GrowthPushManager.EnableGrowthPush(m_value.optionPush == 1);
            if (m_value.optionPush == 0)
                UTNotificationsManager.LocalPushCancel();
        }
        m_voices?.stop();
        // Without a change to the lock there is no request, and finishDel runs at once. Otherwise
        // it goes along with the request's handler, so the caller must not count on it having run
        // when this returns.
        if (m_value.optionCardLock == m_value.optionCardLockOld)
            finishDel?.Invoke();
        else
            SysRequestOption.Update(m_value.optionCardLock, DialogNetworkError.OrTop(finishDel));
    }

    public void CanselOptionValue()
    {
        // A new OptionValue reads what is stored, so this takes back the volumes that were tried
        // out. The other options were changed only in the copy and need no undoing.
        Apply(new OptionValue());
        m_voices?.stop();
    }

    private static AppCueSheet? Register(SysSound.CueSheetInfo sheet) =>
        AppCueSheetManager.addCueSheetList(sheet);

    private void ShowTab(int tab)
    {
        m_tabs.SelectOneButton(tab);
        ctrlSound.SetActive(tab == 0);
        ctrlEnv.SetActive(tab == 1);
        ctrlEtc.SetActive(tab == 2);
    }

    private void BindSound()
    {
        m_voiceSamples = AppResourceManager.Load<VolumeDataSet>(AppSceneMenu.PathVolume, Tag);
        (m_effects, m_voices) = (Register(SysSound.GetBasic()), Register(SysSound.GetVolumeVoice()));
        // The running music lets the player hear this volume. Effects and voices have to play a
        // sample for that.
        soundOptionBgm.Bind(AppBgmManager.ChangeVolume, volume => AppBgmManager.ChangeVolume(m_value.optionVolumeBgm = volume));
        soundOptionSe.Bind(null, volume =>
        {
            m_value.optionVolumeSe = volume;
            m_effects?.playSeOption(SampleEffect, volume, null);
        });
        soundOptionVoice.Bind(null, volume =>
        {
            m_value.optionVolumeVoice = volume;
            // Stops the sample before, so that voices don't pile up while the volume is being
            // changed.
            m_voices?.stop();
            // Next gives 0 to Count - 1, so the index fits. With no list or an empty one, the
            // volume is still kept but no voice is played.
            if (m_voiceSamples?.cueNameList is { Count: > 0 } cues)
                m_voices?.playVoiceOption(cues[AppRandom.Shared.Next(cues.Count)], volume, null);
        });
        // The volumes aren't part of m_showButtons, so this reset has to show them itself.
        OfferDefaults(m_defaultSound, TextId.Op_Dialog_Title01, TextId.Op_Dialog_Text01, () =>
        {
            m_value.DefaultSound();
            ShowVolumes();
        });
    }

    private void BindEnvironment()
    {
        Bind(envOptionPerformance, () => ref m_value.optionPerformance);
        Bind(envOptionProduction, () => ref m_value.optionProduction);
        if (envOptionScreenRot is { } turning)
            Bind(turning, () => ref m_value.optionScreenRot);
        OfferDefaults(m_defaultEnv, TextId.Op_Dialog_Title02, TextId.Op_Dialog_Text02, () => m_value.DefaultEnvironment());
    }

    private void BindOthers()
    {
        Bind(etcOptionTextSpeed, place => m_value.optionTextSpeed == TextSpeeds[place], place =>
        {
            // Looks at the old speed, so it must stand before the assignment. The sample starts
            // over when the player leaves the last speed in the table.
            if (m_value.optionTextSpeed == TextSpeeds[^1])
                labelSSmpText.Restart();
            m_value.optionTextSpeed = TextSpeeds[place];
        });
        m_showButtons += () => labelSSmpText.Speed = m_value.optionTextSpeed;
        Bind(etcOptionPush, () => ref m_value.optionPush);
        Bind(etcOptionSystemVoice, () => ref m_value.optionSystemVoice);
        Bind(etcOptionVoiceDl, () => ref m_value.optionVoiceDl);
        Bind(etcOptionLpSp, () => ref m_value.optionLpSp);
        // Each button flips its own bit, so several can be lit. With the lock at 5, buttons 0 and
        // 2 are lit; a tap on 1 gives 7, and then a tap on 0 gives 6.
        Bind(etcOptionCardLock, bit => (m_value.optionCardLock & 1 << bit) != 0, bit => m_value.optionCardLock ^= 1 << bit);

        // While the server names the title screen, there is nothing to choose.
        etcOptionTitle.SetDelegate(_ => ChooseTitleScreen());
        if (SysMaster.Instance.m_title_background is { Length: > 0 } || m_titleScreenIdList.Count <= 1)
            etcOptionTitle.Disable();
        OfferDefaults(m_defaultEtc, TextId.Op_Dialog_Title03, TextId.Op_Dialog_Text03, () =>
        {
            m_value.DefaultOthers();
            labelSSmpText.Restart();
        });
    }

    /// <summary>The first button stands for 1, the second for 0.</summary>
    private void Bind(OptionButtons pair, Switch option) =>
        Bind(pair, place => option() == 1 == (place == 0), place => option() = 1 - place);

    /// <summary>
    /// The common base of the rows: isChosen tells for a place whether it is lit, and choose
    /// changes the copy.
    /// </summary>
    private void Bind(OptionButtons row, Func<int, bool> isChosen, Action<int> choose)
    {
        m_showButtons += () => row.Show(isChosen);
        // The choice runs before the redraw, or the old state would be drawn. The lambda reads
        // m_showButtons at the tap, so it also includes rows that are bound later.
        row.OnTap(choose + (_ => m_showButtons()));
    }

    private void OfferDefaults(CommonButton button, TextId title, TextId question, Action reset) => button.SetDelegate(_ =>
    {
        // Joined at the tap, when all the rows are bound. The reset runs first and the redraw then
        // shows its result, both only after Yes has closed the dialog.
        m_onYes = reset + m_showButtons;
        m_confirmDialog.SetTitleText(SysString.GetOption(title));
        m_confirmDialog.Text = SysString.GetOption(question);
        m_confirmDialog.In();
    });

    private void ShowVolumes()
    {
        Apply(m_value);
        soundOptionBgm.Show(m_value.optionVolumeBgm);
        soundOptionSe.Show(m_value.optionVolumeSe);
        soundOptionVoice.Show(m_value.optionVolumeVoice);
    }

    /// <summary>
    /// Takes the volumes as an argument, so it serves both the working copy and the stored values.
    /// A cue sheet that is null is skipped.
    /// </summary>
    private void Apply(OptionValue volumes)
    {
        AppBgmManager.ChangeVolume(volumes.optionVolumeBgm);
        m_effects?.volume(volumes.optionVolumeSe);
        m_voices?.volume(volumes.optionVolumeVoice);
    }

    private void ChooseTitleScreen()
    {
        // The list is built only the first time. Later openings pass the copy's id again, which
        // drops a choice that was cancelled in between.
        if (m_titleScreenDialog is null)
        {
            // Decision only puts the id into the copy; it is stored with the other options on OK.
            m_titleScreenDialog = UIDialogManager.Create(
                Window.Wide, Icon.None, SysString.GetOption(TextId.Op_Dialog_Title10), AppSceneMenu.PathTitleScreenScroll,
                Button.L_Ne_Po, SysString.Cancel, _ => m_titleScreenDialog!.Out(),
                SysString.GetCommon(FixedStringAppStringCmn.ID.Decision),
                _ => m_titleScreenDialog!.Out(_ => Screens().OnRegist(id => m_value.optionTitleScreenId = id)), App.UI.Fore, Tag);
            m_titleScreenDialog.Object.Name = "DialogTitleScreen";
            // Screens goes through the field, so this can only come after the dialog has been
            // assigned.
            Screens().OnAwake(m_value.optionTitleScreenId, m_titleScreenIdList);
        }
        else
        {
            Screens().OnFilter(m_value.optionTitleScreenId);
        }
        m_titleScreenDialog.In();

        DialogContWTitleScreenScroll Screens() => m_titleScreenDialog!.ui!.GetComponent<DialogContWTitleScreenScroll>()!;
    }
}
