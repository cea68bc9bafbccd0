namespace K7.Game;

/// <summary>Something that the store sells, with its receipt once it is paid.</summary>
public sealed record StoreProduct(string Id, string Title, decimal LocalizedPrice, string IsoCurrencyCode, string Receipt = "");
