using System.Collections;
using Line = K7.Game.ArbeitDataChara.TalkData.Line;

namespace K7.Game;

/// <summary>
/// What the pair say to each other before and after the work: one speaks and the other answers. A tap shows both lines at once.
/// </summary>
public sealed class ArbeitTalk(
    ArbeitMainBalloon balloon, ArbeitMapMainCharactor pair, TouchScreen touchScreen, ArbeitMain.TouchEvent touch)
{
    private static ArbeitDataChara.TalkData Data => ArbeitDataManager.Instance!.Chara.Talk;

    public IEnumerator BeforeWork()
    {
        balloon.SetTalkStart();
        pair.LeftStop();
        pair.RightStop();
        return Talk([Data.Start(0), Data.Start(1)], Data.IsOrderStartFirstLeft ? 0 : 1);
    }

    public IEnumerator AfterWork()
    {
        balloon.SetTalkEnd();
        return Talk([Data.End(0), Data.End(1)], Data.IsOrderEndFirstLeft ? 0 : 1);
    }

    /// <summary>Asks for a tap anywhere, and lasts until it is there.</summary>
    public IEnumerator WaitForTap()
    {
        touchScreen.SetActive(true);
        yield return Wait.For(isIn => touchScreen.In(_ => isIn()));
        yield return Wait.For(touch.NextRelease);
        AppBasicCueSheet.ClickPlay();
    }

    /// <summary>Takes away all that talking has left on the screen.</summary>
    public void CleanUp()
    {
        pair.LeftFace(ArbeitDataChara.TalkData.GetFaceDefault(), 0, 0, null);
        pair.RightFace(ArbeitDataChara.TalkData.GetFaceDefault(), 0, 0, null);
        touchScreen.Out(_ => touchScreen.SetActive(false));
        if (Data.HasTalk)
            balloon.Out(null);
    }

    private IEnumerator Talk(Line[] lines, int first)
    {
        if (!Data.HasTalk)
            yield break;
        balloon.PutFirst(first);
        var isSkipped = false;
        touch.NextRelease(() => isSkipped = true);
        foreach (var worker in (int[])[first, 1 - first])
        {
            var hasSpoken = false;
            balloon[worker].In();
            pair[worker].Speak(lines[worker].Act, lines[worker].Face, () => hasSpoken = true);
            yield return Wait.Until(() => hasSpoken || isSkipped);
            if (isSkipped)
                break;
            pair[worker].Wait();
        }
        touch.m_onPressUpFunc = null;
        if (!isSkipped)
            yield break;
        balloon.In(1, null);
        foreach (var (worker, line) in lines.Index())
            pair.Hush(worker, line.Face);
    }
}
