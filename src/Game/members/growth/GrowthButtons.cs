namespace K7.Game;

/// <summary>The three looks of a button that spends something.</summary>
public static class GrowthButtons
{
    /// <summary>One that the player can't afford is grey but takes taps, so that it can say what is missing.</summary>
    public static void Offer(this CommonButton button, bool isOffered, bool isAffordable)
    {
        button.SetGreyedOut(!isOffered || !isAffordable);
        button.EnableCollider(isOffered);
    }
}
