/*
 * Writes two numbers with a slash between them, such as 3/10 for 3 and 10.
 */
namespace K7.Game;

/// <summary>So many of so many.</summary>
public sealed class EventTopLabelCurrentAndMax : CommonLabelObject
{
    private const string stringPlaceHolder = "{0}/{1}";

    public void Init(int currentNum, int maxNum) => SetLabel(SysString.Format(stringPlaceHolder, currentNum, maxNum));
}
