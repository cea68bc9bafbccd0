namespace K7.Engine.Templates;

/// <summary>A component of a template's object: the name of its type and the fields that the template fills.</summary>
public sealed class TemplateComponent
{
    public string Type = "";
    public bool IsEnabled = true;
    public List<TemplateField> Fields = [];
}
