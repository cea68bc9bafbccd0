using System.Collections;

namespace K7.Game;

/// <summary>The pay: coins run into the purse, and then the boxes open.</summary>
public sealed class ArbeitResultMain : ArbeitPanel
{
    private const float Pause = 0.2f;

    [Authored] private CountUp coins = null!;
    [Authored] private DropRow getItem = null!;
    [Authored] private SceneObject bonusCoin = null!;
    [Authored] private SceneObject bonusItem = null!;
    [Authored] private SceneObject noItem = null!;

    /// <summary>Where boxes will stand, if there are any.</summary>
    [Authored] private SceneObject places = null!;
    [Authored] private SceneObject light = null!;

    /// <summary>Paper flies only for who has earned something.</summary>
    [Authored] private SceneObject paper = null!;

    /// <summary>What shows after a job in which balloons were caught, and after one without any.</summary>
    [Authored] private SceneObject[] success = [], failure = [];

    /// <summary>Whether a tap has asked for the end.</summary>
    public bool IsEnd { get; private set; }

    public ArbeitResultMain SetCoin(int prevCoin, int haveCoin, int getCoin)
    {
        coins.Set(prevCoin == haveCoin ? prevCoin : haveCoin - getCoin, getCoin, haveCoin);
        paper.SetActive(getCoin > 0);
        return this;
    }

    /// <param name="hasCaught">Whether there is anything to celebrate. Full pockets can make a good catch worth no coins.</param>
    public ArbeitResultMain SetSuccess(bool hasCaught)
    {
        Array.ForEach(success, part => part.SetActive(hasCaught));
        Array.ForEach(failure, part => part.SetActive(!hasCaught));
        return this;
    }

    public ArbeitResultMain SetBonusCoin(string text) => Show(bonusCoin, text);

    public ArbeitResultMain SetBonusItem(string text) => Show(bonusItem, text);

    public ArbeitResultMain SetGetItem(ItemEventInfoObject[]? itemList, string tagName)
    {
        var items = Array.FindAll(itemList ?? [], goods => goods.type != (int)Sys.ItemType.Coin);
        getItem.Set(items, tagName, "x");
        if (items.Length > 0)
            paper.SetActive(true);
        noItem.SetActive(items.Length == 0);
        places.SetActive(items.Length > 0);
        return this;
    }

    public void Run(Action finish)
    {
        endInit();

        // The light falls between the houses and the pair, so it belongs to their layer.
        light.SetLayerChildren(AppUIManager.GetLayer(App.UI.D3D), true);
        In(() => Run(Pay(finish)));
    }

    public void DoForceEnd() => IsEnd = true;

    public void endInit() => IsEnd = false;

    public void UIOut(Action? finish = null) => Out(() =>
    {
        finish?.Invoke();
        SetActive(false);
    });

    public static IEnumerator waitForSeconds(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    private IEnumerator Pay(Action finish)
    {
        var counted = coins.Play();
        yield return Wait.Until(() => IsEnd || counted.IsDone);
        coins.Finish();
        yield return Wait.Seconds(Pause);
        var opened = Wait.For(getItem.Open);
        yield return Wait.Until(() => IsEnd || opened.IsDone);
        getItem.Finish();
        finish();
        endInit();
    }

    private ArbeitResultMain Show(SceneObject line, string text)
    {
        line.SetActive(text != "");
        line.GetComponentInChildren<Label>(true)!.Text = text;
        return this;
    }
}
