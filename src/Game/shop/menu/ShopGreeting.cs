namespace K7.Game;

/// <summary>Lets the shopkeeper's motion say when he greets.</summary>
public sealed class ShopGreeting : Component
{
    public void PlayVoice() => AppSceneShop.PlayVoice();
}
