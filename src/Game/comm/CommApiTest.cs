namespace K7.Game;

/// <summary>What else stands on the developer's screen around <see cref="CommTest"/>.</summary>
public static class CommApiTest
{
    /// <summary>The screen itself.</summary>
    public sealed class Main : Component;

    public sealed class BtnInfoConfig : Component
    {
        public void On()
        {
        }
    }
}
