namespace Client.GameData.Common;

public sealed partial class OutfitData
{
    /// <summary>One outfit as a row of the catalogue, before it has been checked.</summary>
    public sealed class Buffer
    {
        public string? Category { get; set; }

        public string? Type { get; set; }

        public int Cost { get; set; }

        public string? Suit { get; set; }

        public string? Asset { get; set; }

        /// <inheritdoc cref="OutfitData.Param1"/>
        public string? Param1 { get; set; }

        /// <inheritdoc cref="OutfitData.Param2"/>
        public string? Param2 { get; set; }

        /// <summary>A column for the catalogue's authors, which the program ignores.</summary>
        public string? Completed { get; set; }
    }
}
