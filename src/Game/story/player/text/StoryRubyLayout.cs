using System.Text;

namespace K7.Game;

/// <summary>
/// Takes the small reading aids out of a page, which are written "{base:ruby}". Beside the page there are two lines of cells,
/// two for each letter, as the backlog keeps them, and the places of the aids for who shows them.
/// </summary>
public sealed class StoryRubyLayout
{
    private const char WHITESPACE = '\u3000';

    private static readonly string Blank = new(WHITESPACE, 3);

    private readonly StringBuilder m_text = new(), m_line1 = new(), m_line2 = new();

    /// <param name="playerName">
    /// Takes the place of the token for it. It comes in here, for a name may have signs that mean something on a page.
    /// </param>
    public StoryRubyLayout(string page, string playerName = StorySetting.kReplacePlayerName)
    {
        for (var i = 0; i < page.Length; i++)
        {
            if (page.AsSpan(i).StartsWith(StorySetting.kReplacePlayerName))
            {
                foreach (var letter in playerName)
                    Add(letter);
                i += StorySetting.kReplacePlayerName.Length - 1;
            }
            else if (page[i] == '{' && page.IndexOf('}', i) is > 0 and var end)
            {
                var parts = page[(i + 1)..end].Split(':');
                Add(parts[0].Replace(StorySetting.kReplacePlayerName, playerName), string.Concat(parts[1..]));
                i = end;
            }
            else
            {
                Add(page[i]);
            }
        }
    }

    public string Text => m_text.ToString();

    public string Line1 => m_line1.ToString();

    /// <summary>Half a letter to the left of the first, for aids of one and of three letters.</summary>
    public string Line2 => m_line2.ToString();

    /// <summary>Each aid with the letters of <see cref="Text"/> that it stands over.</summary>
    public List<(int From, int To, string Ruby)> Aids { get; } = [];

    private void Add(char letter)
    {
        m_text.Append(letter);
        if (letter == '\n')
        {
            m_line1.Append('\n');
            m_line2.Append('\n');
            return;
        }
        m_line1.Append(WHITESPACE, 2);
        Spread(Blank);
    }

    private void Add(string letters, string ruby)
    {
        Aids.Add((m_text.Length, m_text.Length + letters.Length, ruby));
        m_text.Append(letters);
        var isOdd = ruby.Length is 1 or 3;
        m_line1.Append(isOdd ? Blank[..2] : ruby);
        Spread(!isOdd ? Blank : ruby.Length == 1 ? $"{WHITESPACE}{ruby}{WHITESPACE}" : ruby);
    }

    /// <summary>Three cells, of which the first is shared with the letter before.</summary>
    private void Spread(string piece)
    {
        if (m_line2.Length == 0 || m_line2[^1] == '\n')
            m_line2.Append(piece);
        else if (piece[0] == WHITESPACE)
            m_line2.Append(piece, 1, 2);
        else
            m_line2.Remove(m_line2.Length - 1, 1).Append(piece);
    }
}
