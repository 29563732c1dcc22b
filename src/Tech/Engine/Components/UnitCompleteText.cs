/// <summary>A placeholder for the text that ends a unit. It has no behaviour of its own.</summary>
public sealed class UnitCompleteText;
