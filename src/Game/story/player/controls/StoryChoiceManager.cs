/*
 * Runs a choice through one status that taps and the polled wait both read. AddAnswer builds a
 * button and sets the wait for input, a tap jumps and sets _kClear, and the next
 * IsWaitChoiceCommand sees that and starts Clear. The story goes on only at _kNone, which is set
 * once the buttons are gone and, unless "Out" was given, the menu is back.
 */
namespace K7.Game;

/// <summary>Builds the buttons of a choice, sends the story where the first tap says, and clears them away.</summary>
public sealed class StoryChoiceManager : StoryManager
{
    private string _arg2 = "";

    public enum ChoiceStatus
    {
        _kNone,
        _kWaitInput,
        _kClear,
        _kNextCommand,
    }

    public ChoiceStatus choiceStatus { get; private set; } = ChoiceStatus._kWaitInput;

    public void AddAnswer(StoryScenarioData row, Vector3 position)
    {
        setSelectionStatusWaitInupt();
        Hub.story3DMain.AskPlayer();
        // The template is switched off and copied inactive, so a button shows only after it has
        // its name and place.
        Hub.storyMain.choiceBtn.SetActive(false);
        var answer = Hub.storyMain.choiceBtn.Copy(Hub.storyMain.choiceBase, active: false).GetComponent<StoryChoiceMain>()!;
        (answer.Object.Name, answer.Object.LocalPosition) = (row.mText, position);
        answer.Object.SetActive(true);
        answer.choiesUILabel.Text = Hub.WithPlayerName(row.mText);
        // An argument that is no number keeps the template's type size.
        answer.choiesUILabel.TypeSize = row.mArg7.AsInt() ?? answer.choiesUILabel.TypeSize;
        answer.choies.OnTap(() =>
        {
            // The first tap changes the status, so a second one, on any button, cannot jump again.
            if (choiceStatus != ChoiceStatus._kWaitInput)
                return;
            Hub.scenarioPlayer.JumpScenarioLabel(row.mArg1.AsLabel());
            setChoiceStatusClear();
        });
        Hub.choiceList.Add(answer);
    }

    public sbyte IsWaitChoiceCommand()
    {
        if (choiceStatus != ChoiceStatus._kClear)
            return WaitWhile(choiceStatus != ChoiceStatus._kNone);
        // Clear leaves _kClear at once, so the next poll does not start the "Out" move again.
        Clear();
        return StorySetting.kWait;
    }

    public void Clear()
    {
        setChoiceStatusNextCommand();
        Hub.animationManager.Play(StorySetting.WaitType.Wait, Hub.storyMain.choiceAnimator, "Out", () =>
        {
            DestroyAnswers();
            if (_arg2 == StorySetting.Out)
                setChoiceStatusNone();
            else
                Hub.storyUIManager.BringControlsBack(setChoiceStatusNone);
        });
    }

    /// <summary>Takes a choice away unanswered.</summary>
    public void Dismiss()
    {
        // No jump is made here; the wait ends because the status is already _kNone.
        setChoiceStatusNone();
        DestroyAnswers();
        Hub.animationManager.Stop(Hub.storyMain.choiceAnimator);
        Hub.storyMain.choiceAnimator.Play("Off");
    }

    /// <param name="arg2">"Out" when window and menu are to stay away after the answer.</param>
    public void SetSelectionEnd(string arg2) => _arg2 = arg2;

    public void setChoiceStatusNone() => choiceStatus = ChoiceStatus._kNone;

    public void setSelectionStatusWaitInupt() => choiceStatus = ChoiceStatus._kWaitInput;

    public void setChoiceStatusClear() => choiceStatus = ChoiceStatus._kClear;

    public void setChoiceStatusNextCommand() => choiceStatus = ChoiceStatus._kNextCommand;

    private void DestroyAnswers()
    {
        Hub.choiceList.ForEach(answer => StoryEngine.DestroyGameObject(answer.Object));
        Hub.choiceList.Clear();
    }
}
