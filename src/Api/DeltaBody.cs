namespace K7.Api;

/// <summary>Base of the reply bodies that tell what the operation changed of the player.</summary>
public abstract class DeltaBody
{
    public ItemSaveInfoObject? item_save_info;
}
