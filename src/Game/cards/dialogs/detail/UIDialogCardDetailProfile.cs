/*
 * Fills the profile page of the card detail. Reset looks the labels up by name, and Init writes
 * them from the profile text, the story behind the card and its flavour text, blanking what a card
 * lacks.
 */
using TovarLib;

namespace K7.Game;

/// <summary>Who the card's character is, the story behind the card, and what the character says on it.</summary>
public sealed class UIDialogCardDetailProfile : MonoAutoHierarchy
{
    /// <summary>In the order of the lines of a profile.</summary>
    private static readonly string[] Lines = ["Age", "Birthday", "Height", "Blood", "Job", "Flower", "Hobby", "Cv"];

    [Authored] private Label?[] m_labels = [];
    [Part("Label_BackStage")] private Label? m_labelBackStage;
    [Part("Label_FlavorText")] private Label? m_labelFlavorText;

    public override void Reset()
    {
        base.Reset();
        // A label that isn't found leaves a null in its slot, so index i still matches line i of
        // the text.
        m_labels = Array.ConvertAll(Lines, line => Object.FindDeep($"Label_{line}")?.GetComponent<Label>());
    }

    public void Init(MCardObject card)
    {
        var profile = SysMaster.GetCharaProfileObject(card.chara_id, card.section_id, card.profile_id);
        // The loop below runs over the labels, not the lines: with five lines, labels 5 to 7 are
        // blanked instead of keeping the previous card's text.
        var lines = profile is null ? [] : TextOf(profile).Split('\n');
        for (var i = 0; i < m_labels.Length; i++)
            m_labels[i]?.Write(i < lines.Length ? lines[i] : "");
        m_labelBackStage?.Write(card.backstage_name_id > 0 ? SysString.GetD_StoryBack(card.backstage_name_id) : "");
        m_labelBackStage?.Object.SetParentActive(card.backstage_name_id > 0);
        m_labelFlavorText?.Write(SysString.GetD_Flavor(card.flavor_id));
    }

    private static string TextOf(MCharaProfileObject profile) =>
        FixedStringManager.Instance?.GetString(FixedStringAppCategory.ID.D_Profile, profile.profile_text_id) ?? "";
}
