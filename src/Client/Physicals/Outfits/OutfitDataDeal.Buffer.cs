namespace Client.GameData.Common;

public sealed partial record OutfitDataDeal
{
    /// <summary>One deal as a row of the catalogue, before it has been checked.</summary>
    public sealed class Buffer
    {
        public string? Category { get; set; }

        public string? Deal { get; set; }
    }
}
