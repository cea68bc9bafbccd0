using System.Text;
using AngleSharp.Dom;
using AngleSharp.Html.Parser;
using Kinds = K7.Game.PageBlock.Kinds;

namespace K7.Game;

/// <summary>
/// Reads a web page as the game shows it: headings, texts, lists, pictures, links. Everything else on it is left out. May run
/// on any thread.
/// </summary>
public sealed class PageReader
{
    private readonly List<PageBlock> _blocks = [];
    private readonly List<PageLink> _links = [];
    private readonly StringBuilder _text = new();
    private readonly Uri _address;
    private readonly string _linkColor;
    private readonly string _strongColor;

    private PageReader(Uri address, string linkColor, string strongColor) =>
        (_address, _linkColor, _strongColor) = (address, linkColor, strongColor);

    /// <param name="address">The page's own, from which others on it count.</param>
    /// <param name="linkColor">The colour code of links, such as [4F6FC9].</param>
    public static List<PageBlock> Read(string html, Uri address, string linkColor, string strongColor)
    {
        var reader = new PageReader(address, linkColor, strongColor);
        if (new HtmlParser().ParseDocument(html).Body is { } body)
            reader.ReadChildren(body, Kinds.Text);
        reader.EndBlock(Kinds.Text);
        return reader._blocks;
    }

    private void ReadChildren(INode parent, Kinds kind)
    {
        foreach (var node in parent.ChildNodes)
            if (node is IText text)
                Write(text.Data);
            else if (node is IElement element)
                ReadElement(element, kind);
    }

    private void ReadElement(IElement element, Kinds kind)
    {
        switch (element.LocalName)
        {
            case "script" or "style" or "template" or "head":
                break;
            case "br":
                _text.Append('\n');
                break;
            case "a" when Resolve(element.GetAttribute("href")) is { } target:
                var from = _text.Length;
                ReadColored(element, kind, _linkColor);
                _links.Add(new PageLink(from, _text.Length, target));
                break;
            case "b" or "strong" or "em" or "th":
                ReadColored(element, kind, _strongColor);
                break;
            case "td":
                ReadChildren(element, kind);
                _text.Append("    ");
                break;
            case "img":
                EndBlock(kind);
                if (Resolve(element.GetAttribute("src")) is { } picture)
                    _blocks.Add(new PageBlock(Kinds.Picture) { Picture = picture });
                break;
            case "hr":
                EndBlock(kind);
                _blocks.Add(new PageBlock(Kinds.Rule));
                break;
            default:
                if (BlockOf(element.LocalName) is not { } own)
                {
                    ReadChildren(element, kind);
                    break;
                }
                // A paragraph within a list's item belongs to the item.
                own = own == Kinds.Text ? kind : own;
                EndBlock(kind);
                ReadChildren(element, own);
                EndBlock(own);
                break;
        }
    }

    private void ReadColored(IElement element, Kinds kind, string color)
    {
        _text.Append(color);
        ReadChildren(element, kind);
        _text.Append("[-]");
    }

    /// <summary>What an element begins; nothing for one that stays within the line.</summary>
    private static Kinds? BlockOf(string element) => element switch
    {
        "h1" or "h2" => Kinds.Heading,
        "h3" or "h4" or "h5" or "h6" or "dt" => Kinds.Subheading,
        "li" => Kinds.Item,
        "small" or "footer" => Kinds.SmallPrint,
        "p" or "div" or "section" or "article" or "header" or "main" or "nav" or "ul" or "ol" or "dl" or "dd" or "table" or "tr"
            or "blockquote" or "figure" or "figcaption" or "address" => Kinds.Text,
        _ => null,
    };

    /// <summary>Blanks and line ends in the source are one blank on the page, and none at the start of a line.</summary>
    private void Write(string data)
    {
        foreach (var c in data)
            if (!char.IsWhiteSpace(c))
                _text.Append(c);
            else if (_text.Length > 0 && _text[^1] is not (' ' or '\n'))
                _text.Append(' ');
    }

    private void EndBlock(Kinds kind)
    {
        var text = _text.ToString().TrimEnd();
        if (text != "")
            _blocks.Add(new PageBlock(kind, text) { Links = [.. _links] });
        _text.Clear();
        _links.Clear();
    }

    private Uri? Resolve(string? address) => Uri.TryCreate(_address, address, out var target) ? target : null;
}
