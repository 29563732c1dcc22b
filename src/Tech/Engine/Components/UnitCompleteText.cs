/// <summary>An empty class. Not used at present.</summary>
public sealed class UnitCompleteText;
