namespace K7.Api.Card.Selftraining.Request
{
    /// <summary>api/card/selftraining levels a card up by feeding it other cards.</summary>
    public sealed class Main
    {
        public long base_card_no; // the card that levels up
        public long[]? material_card_list; // card numbers of the cards consumed
        public MaterialCardMaterialList.MaterialCardMaterialListObject[]? material_card_material_list; // material cards taken from stacks
    }
}

namespace K7.Api.Card.Selftraining.Request.MaterialCardMaterialList
{
    /// <summary>Material cards taken from a stack.</summary>
    public sealed class MaterialCardMaterialListObject
    {
        public int card_id;
        public int num;
    }
}

namespace K7.Api.Card.Selftraining.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/card/selftraining.</summary>
    public sealed class Main : DeltaBody
    {
        public int great_success_flag; // 1: great success
    }
}
