/*
 * Types the pages of the story one at a time, in the talk window or as a monologue on a label
 * handed in. SendText and SendTextMonologue both go through BeginPage, which lays out the whole
 * text and sets SendChar. From then on Tick calls Type, and Type calls Show with a growing count
 * of letters until the page is whole. Then the page waits for a tap or for auto mode, passes
 * through NextCommand for one tick and ends at None. IsWaitTextCommand gives the script its wait
 * from that same status.
 */
using System.Text;

namespace K7.Game;

/// <summary>Shows one page at a time: it sets the name plate, types the text at the player's speed and waits for a tap.</summary>
public sealed class StoryTextManager : StoryManager
{
    /// <summary>A letter takes this, divided by the speed, and then until the end of the frame.</summary>
    private const double WaitEndSec = 0.5;

    /// <summary>
    /// AtOnce is a mark that Type compares with, not a rate. At MonologueSpeed a letter takes at
    /// least 0.5 / 10 = 0.05 seconds.
    /// </summary>
    private const float AtOnce = 100, MonologueSpeed = 10;

    /// <summary>Set while Back shows a line again: it is there at once.</summary>
    public bool isTextSkip;

    private Label m_label = null!;
    private TextStatus m_textStatus;
    private int m_shown;
    /// <summary>
    /// Counted from the label's layout once text and size are set. It is 0 without a layout, and
    /// then the first Show already ends the page.
    /// </summary>
    private int m_length;
    private float m_speed;
    /// <summary>
    /// Seconds times speed since the last letter, so it is compared with WaitEndSec whatever the
    /// speed is.
    /// </summary>
    private double m_waitingTime;

    public enum PageStatus
    {
        None,
        SendChar,
        SendCharEnd,
        WaitInput,
        NextCommand,
    }

    public enum TextStatus
    {
        None,
        Text,
        Monologue,
    }

    public PageStatus pageStatus { get; private set; }

    private StoryMain Main => Hub.storyMain;

    private bool IsWindowPage => m_textStatus == TextStatus.Text;

    /// <summary>
    /// Lays the text out twice: with the player's name for the page and its aids, and with the
    /// token left in for the two lines of cells.
    /// </summary>
    public void SendText(StoryScenarioData row)
    {
        var (tag, plain) = WithoutTags(row.mText);
        var (written, shown) = (new StoryRubyLayout(plain), new StoryRubyLayout(plain, Hub.PlayerName));
        var prefix = StorySetting.kDefaultTextColor + tag;
        BeginPage(TextStatus.Text, Main.windowUILabel, $"{prefix}{shown.Text}[-]", row, SysOption.GetOptionTextSpeed());
        Main.windowUILabelRuby.Text = $"{prefix}{written.Line1}[-]";
        Main.windowUILabelRuby2.Text = $"{prefix}{written.Line2}[-]";
        // Comes after BeginPage, for it reads the layout of the text just set. The prefix goes
        // along because its codes shift the places of the letters.
        Main.windowRuby.Place(m_label, prefix, shown);
        Hub.story3DMain.BeginPage(row);
        SetPlate(row);
    }

    /// <summary>
    /// Only the player's name is put in here. Tags stay in the text, and plate, aids and window are
    /// left alone.
    /// </summary>
    public void SendTextMonologue(StoryScenarioData row, Label label) =>
        BeginPage(TextStatus.Monologue, label, Hub.WithPlayerName(row.mText), row, MonologueSpeed);

    public sbyte IsWaitTextCommand() =>
        WaitWhile(pageStatus is PageStatus.SendChar or PageStatus.SendCharEnd or PageStatus.WaitInput);

    /// <summary>
    /// The first tap while letters are typed shows the whole page, and the next one ends the wait.
    /// In the other states a tap does nothing.
    /// </summary>
    public void StoryInputTouch()
    {
        if (pageStatus == PageStatus.WaitInput)
        {
            pageStatus = PageStatus.NextCommand;
        }
        else if (pageStatus == PageStatus.SendChar)
        {
            Hub.historyManager.SetHistorySkipFlag(false);
            Show(m_length);
        }
    }

    public void SetPageStatusNone() => pageStatus = PageStatus.None;

    protected override void Tick()
    {
        switch (pageStatus)
        {
            case PageStatus.SendChar:
                Type();
                break;
            // Reached by a monologue in auto mode, or when auto mode comes on during the wait. A
            // window page typed in auto mode skips WaitInput in Show.
            case PageStatus.WaitInput when IsAuto:
                pageStatus = PageStatus.NextCommand;
                break;
            case PageStatus.NextCommand:
                pageStatus = PageStatus.None;
                if (IsWindowPage)
                    Main.windowChgtxt.SetActive(false);
                break;
        }
    }

    /// <summary>Only the first tag counts, for the whole page. One that is never closed hides the rest.</summary>
    private static (string Tag, string Plain) WithoutTags(string text)
    {
        // "[ff0000]Hi[-] you" gives the tag "[ff0000]" and the plain text "Hi you".
        var (tag, plain) = ((string?)null, new StringBuilder());
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] is not ('[' or ']'))
            {
                plain.Append(text[i]);
                continue;
            }
            var end = text.IndexOf(']', i);
            if (end < 0)
                break;
            tag ??= text[i..(end + 1)];
            i = end;
        }
        return (tag ?? "", plain.ToString());
    }

    private void BeginPage(TextStatus kind, Label label, string text, StoryScenarioData row, float speed)
    {
        (m_textStatus, m_label, m_speed, pageStatus) = (kind, label, speed, PageStatus.SendChar);
        // The whole text is set at once and uncovered letter by letter, so no word jumps to the next line while it grows.
        label.Text = text;
        // IsWindowPage reads m_textStatus, so the kind must be set before this. The row's own size
        // goes first.
        label.TypeSize = row.mArg7.AsInt()
            ?? (IsWindowPage ? StorySetting.kDefaultFontSize : StorySetting.kDefaultMonologueFontSize);
        (label.VisibleCharacters, m_shown, m_waitingTime) = (0, 0, 0);
        m_length = label.Layout?.Characters ?? 0;
        if (IsWindowPage)
            Main.windowChgtxt.SetActive(false);
    }

    /// <summary>
    /// A character's id in mArg1 brings its colour, and its name unless mArg2 gives another.
    /// Without an id, mArg2 is the name, and the player's token brings the player's own colour.
    /// </summary>
    private void SetPlate(StoryScenarioData row)
    {
        var (name, color) = (row.mArg2, (string?)null);
        if (row.mArg1 != "")
        {
            var chara = Hub.dataLoader.charaDatas.GetValueOrDefault(row.mArg1);
            (name, color) = (name != "" ? name : chara?.mNameText ?? "", chara?.mNameBoxColor);
        }
        else if (name == StorySetting.kReplacePlayerName)
        {
            (name, color) = (Hub.PlayerName, StorySetting.kPlayerColor);
        }
        else if (name != "")
        {
            color = StorySetting.kPlayerDefaultColor;
        }
        Main.windowName.SetActive(row.mArg1 != "" || row.mArg2 != "");
        Main.windowNameUILabel.Text = name;
        Main.windowNameUISprite.SpriteName = "PlateName01";
        // If no colour comes out, the plate keeps the one it had.
        if (color.AsColor() is { } plate)
            Main.windowNameUISprite.Color = plate;
    }

    private void Type()
    {
        if (isTextSkip)
        {
            Hub.historyManager.SetHistorySkipFlag(false);
            Show(m_length);
        }
        else if (m_speed == AtOnce)
        {
            Show(m_length);
        }
        else if ((m_waitingTime += World.Current.Time.UnscaledDelta * m_speed) >= WaitEndSec)
        {
            // Starts from 0 and drops what was left over, so a frame shows one letter at most. At
            // speed 10 and 0.04 seconds a frame the sum goes 0.4, 0.8, which is a letter every
            // second frame.
            m_waitingTime = 0;
            Show(m_shown + 1);
        }
    }

    private void Show(int letters)
    {
        m_shown = letters;
        var isWhole = letters >= m_length;
        m_label.VisibleCharacters = isWhole ? int.MaxValue : letters;
        if (IsWindowPage)
            Main.windowRuby.ShowUpTo(letters);
        if (!isWhole)
            return;
        if (IsWindowPage)
            Main.windowChgtxt.SetActive(true);
        // Set last and only for a whole page, so Tick goes on typing until then.
        pageStatus = IsAuto && IsWindowPage ? PageStatus.NextCommand : PageStatus.WaitInput;
    }
}
