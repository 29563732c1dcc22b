namespace Client.Screens.SetupFlow;

public sealed partial class RegionSelectPanel
{
    /// <summary>One region, as its table has it.</summary>
    public sealed class RegionCsvRow
    {
        public string id { get; set; } = "";

        public string value { get; set; } = "";

        public override string ToString() => $"{id} - {value}";
    }
}
